import {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {list, number, service, text} from '../../../core/http/service';

/** What lies on one layer of the truck: slabs or coils are loaded in an order that counts. */
export class EOrderBatchNo {
  /** From "1", at the bottom or in front. */
  stackLayerNo = '';
  batchNo = '';
  goodsName = '';
}

export class RspQueryOrderBatchNo extends ResultData {
  rootArray: EOrderBatchNo[] = [];

  static nested = {rootArray: EOrderBatchNo};
}

export class ReqQueryOrderBatchNo extends service(
  'oms-app/order/deliver/queryOrderBatchNo',
  {orderId: text},
  RspQueryOrderBatchNo,
) {}

type BatchNoItemDto = Pick<EOrderBatchNo, 'goodsName' | 'batchNo' | 'stackLayerNo'>;

export class ReqSaveBatchNo extends service(
  'oms-app/order/deliver/saveBatchNo',
  {orderId: text, batchItems: list<BatchNoItemDto>()},
  ResultData,
) {}

export type BatchNo = Pick<EOrderBatchNo, 'batchNo' | 'goodsName'>;

export class ReqQueryBatchNoPage extends service(
  'oms-app/order/deliver/queryBatchNoPage',
  {orderId: text, batchNo: text, nowPage: number, pageSize: number},
  PageList<BatchNo>,
) {}
