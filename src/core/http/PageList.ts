import type {Class} from '../utils/objectMapper';
import {ResultData} from './ResultData';

/** One page of a paged reply. Its rows come in `rootArray`, with some services in `list`. */
export class PageList<T = Record<string, unknown>> extends ResultData {
  nowPage?: number;
  pageSize?: number;
  totalSize?: number;
  totalPage?: number;
  rootArray?: T[];
  list?: T[];
  // Plain records, but without the empty entries of some services.
  static nested: Record<string, Class<object>[]> = {rootArray: [Object], list: [Object]};
}
