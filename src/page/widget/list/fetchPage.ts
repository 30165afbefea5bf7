import {reportError} from '../../../core/errorReport';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {http, type ReplyEnvelope} from '../../../core/http/http';
import {NativeHttpRequest} from '../../../core/http/NativeHttpRequest';
import {PageList} from '../../../core/http/PageList';
import {type Class, entriesOf, mapList} from '../../../core/utils/objectMapper';
import {NO_NETWORK} from '../../../core/words';
import {LOAD_FAILED} from './Empty';
import {dateRows, nextMoment} from '../page/rowAge';
import type {LoadedPage} from './usePages';

type PageData<Row> = Partial<PageList<Row>> | null | undefined;
/** A page, or a service that answers with the bare rows. */
type PageReply<Row> = BaseResponse<PageList<Row>> | BaseResponse<Row>;

/** Where a list gets its pages: by a request for each, or from a path. */
export interface PageSource<Row> {
  /** `nowPage => new ReqBills({state, nowPage})` */
  load?: (
    nowPage: number,
    pageSize: number,
  ) => {request: () => Promise<PageReply<Row>>} | Promise<PageReply<Row>>;
  /** The service that answers the pages. */
  path?: string;
  /** A base address other than the host's service address. */
  url?: string;
  params?: object;
  /** The field that names the page to the service. */
  pageField?: 'nowPage' | 'pageNum';
  pageSize?: number;
  /** Makes real instances of the rows. */
  itemClass?: Class<Row>;
  /** Reads the page from a reply of another form, also from one that is no success. */
  transform?: (reply: ReplyEnvelope) => PageData<Row>;
  /**
   * "short": the service doesn't count its pages, and one that isn't full is the last. "uncountedShort": the same, but only
   * for replies that don't count them.
   */
  ends?: 'short' | 'uncountedShort';
  /** The service doesn't count its pages, and an unfilled one may have others behind it: only an empty one is the last. */
  endless?: boolean;
}

export const fetchPage = async <Row extends object>(
  source: PageSource<Row>,
  pageNo: number,
  extra?: object,
): Promise<LoadedPage<Row>> => {
  const {load, transform, itemClass, pageSize = 10, ends, endless = false} = source;
  const moment = nextMoment();
  try {
    const reply = load ? await answerOf(load(pageNo, pageSize)) : await askPath(source, pageNo, extra);
    const page = transform ? transform(reply) : pageOf<Row>(reply);
    const found: unknown = page?.rootArray?.length ? page.rootArray : (page?.list ?? page?.rootArray);
    const rows = itemClass ? mapList(itemClass, found) : entriesOf<Row>(found);
    dateRows(rows, moment);
    // Some services that are asked by `load` send rows without the code of a success.
    const isLoaded = transform || http.success(reply) || (load && rows.length > 0);
    if (!isLoaded) return {failure: http.msg(reply) || LOAD_FAILED};

    // Some services always name the first page.
    const nowPage = Math.max(pageNo, wholeNumber(page?.nowPage));
    const hasMore = endless ? rows.length > 0 : rows.length >= pageSize;
    const counted = wholeNumber(page?.totalPage);
    const isUncounted = endless || ends === 'short' || (ends === 'uncountedShort' && counted <= 0);
    return Object.assign(new PageList<Row>(), page, {
      rootArray: rows,
      nowPage,
      pageSize: wholeNumber(page?.pageSize ?? pageSize),
      totalPage: isUncounted ? nowPage + Number(hasMore) : counted,
    });
  } catch (failure) {
    reportError(failure);
    return {failure: NO_NETWORK};
  }
};

const askPath = <Row>(
  {path = '', url, params, pageField = 'nowPage', pageSize = 10}: PageSource<Row>,
  pageNo: number,
  extra?: object,
): Promise<ReplyEnvelope> =>
  new NativeHttpRequest(path)
    .setUrl(url)
    .setParams({...params, [pageField]: pageNo, ...extra, pageSize})
    .sendRequest();

const answerOf = async <Row>(
  asked: ReturnType<NonNullable<PageSource<Row>['load']>>,
): Promise<ReplyEnvelope> => ('request' in asked ? asked.request() : asked);

const pageOf = <Row>(reply: ReplyEnvelope & {dataArray?: Row[]}) =>
  reply.dataArray ? {rootArray: reply.dataArray} : (reply.data as PageData<Row>);

/** Some services send their numbers as texts. */
const wholeNumber = (value: unknown) => parseInt(String(value), 10) || 0;
