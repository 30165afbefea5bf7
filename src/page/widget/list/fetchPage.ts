import {reportError} from '../../../core/errorReport';
import {http, type ReplyEnvelope} from '../../../core/http/http';
import {NativeHttpRequest} from '../../../core/http/NativeHttpRequest';
import {type Class, entriesOf, mapList} from '../../../core/utils/objectMapper';
import {PageList} from '../../../core/http/PageList';
import type {LoadedPage} from './usePages';

/** Where a list gets its pages. */
export interface PageSource<Row> {
  /** The service that answers the pages. */
  path: string;
  /** A base address other than the host's service address. */
  url?: string;
  params?: object;
  /** The field that names the page to the service. */
  pageField?: 'nowPage' | 'pageNum';
  pageSize?: number;
  /** Makes real instances of the rows. */
  itemClass?: Class<Row>;
  /** Reads the page from a reply of another form, also from one that is no success. */
  transform?: (reply: ReplyEnvelope) => Partial<PageList<Row>> | null | undefined;
}

export const fetchPage = async <Row extends object>(
  {path, url, params, pageField = 'nowPage', pageSize = 10, itemClass, transform}: PageSource<Row>,
  pageNo: number,
  extra?: object,
): Promise<LoadedPage<Row>> => {
  try {
    const reply = await new NativeHttpRequest(path)
      .setUrl(url)
      .setParams({...params, [pageField]: pageNo, ...extra, pageSize})
      .sendRequest();
    if (!transform && !http.success(reply)) return {failure: http.msg(reply)};

    const page = transform ? transform(reply) : (reply.data as PageList<Row>);
    const rows: unknown = page?.rootArray;
    return Object.assign(new PageList<Row>(), page, {
      rootArray: itemClass ? mapList(itemClass, rows) : entriesOf<Row>(rows),
      nowPage: wholeNumber(page?.nowPage ?? pageNo),
      pageSize: wholeNumber(page?.pageSize ?? pageSize),
      totalPage: wholeNumber(page?.totalPage),
    });
  } catch (failure) {
    reportError(failure);
    return {failure: '暂无数据'};
  }
};

/** Some services send their numbers as texts. */
const wholeNumber = (value: unknown) => parseInt(String(value), 10) || 0;
