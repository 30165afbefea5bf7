import {BaseResponse} from '../../../core/http/BaseResponse';
import {PageList} from '../../../core/http/PageList';

/** For a list whose service answers all rows at once, beside other things. */
export const asPage = <Reply extends object, Row>(reply: BaseResponse<Reply>, rows: Row[] = []) =>
  Object.assign(new BaseResponse<PageList<Row>>(), reply, {
    data: Object.assign(new PageList<Row>(), reply.data, {rootArray: rows}),
  });
