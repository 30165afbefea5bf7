import {ResultData} from '../../../../core/http/ResultData';
import {list, number, optional, pagedService, service, text} from '../../../../core/http/service';

/** Something that the carrier can rate about the service on a waybill. */
export class EvaluationItemConfigDetailDto {
  itemId = '';
  itemName = '';
  /** "1": with stars, "2": as good, middling or bad, "0": not at all. */
  evaluateType = '';
  // "1": the item has a remark, takes pictures, shows its tags from the start.
  commentFlag = '';
  fileFlag = '';
  smartTagFlag = '';
  tagConfigDtoList: {tagCode: string; tagName: string; tagScore: string | number}[] = [];
}

class RspToEvaluationAdd extends ResultData {
  static nested = {evaluationItemConfigDetailList: EvaluationItemConfigDetailDto};
  evaluationItemConfigDetailList: EvaluationItemConfigDetailDto[] = [];
}

export class ReqToEvaluationAdd extends service(
  'oms-app/order/evaluation/toEvaluationAdd',
  {orderId: text},
  RspToEvaluationAdd,
) {}

/** The rating of one item. What the carrier has not touched is absent. */
export interface EvaluationItemList {
  configItemId: string;
  score?: number;
  /** 0 good, 1 middling, 2 bad. */
  level?: number;
  comment?: string;
  evaluationFileList?: {fileType: 0; fileUrl: string; configItemId: string}[];
  evaluationTagList?: {tagCode: string; configItemId: string}[];
}

export class ReqEvaluationAdd extends service(
  'oms-app/order/evaluation/evaluationAdd',
  {businessId: text, evaluationItemList: list<EvaluationItemList>()},
  ResultData,
) {}

/** An item as it was rated. */
export class BusinessEvaluationItemList {
  itemName = '';
  /** Empty when the item was not rated with stars. */
  itemScore = '';
  /** Empty when it was not rated as good, middling or bad. */
  level = '';
  itemComment = '';
  fileDtoList: {fileUrl: string}[] = [];
  tagDtoList: {tagName: string}[] = [];
}

class EvaluationInfo {
  static nested = {businessEvaluationItemList: BusinessEvaluationItemList};
  businessEvaluationItemList: BusinessEvaluationItemList[] = [];
}

class RspToEvaluationPage extends ResultData {
  static nested = {data: EvaluationInfo};
  data?: EvaluationInfo;
}

export class ReqToEvaluationPage extends service(
  'oms-app/order/evaluation/toEvaluationPage',
  {orderId: text},
  RspToEvaluationPage,
) {}

/** A waybill that is rated, or can be. */
export class EvaluationBean {
  orderId = '';
  despatchCity = '';
  deliverCity = '';
  plateNumbers = '';
  allCargoName = '';
  /** "2": one of several loads on a vehicle. */
  goodsSource = '';
  /** Empty or "0": the carrier has not rated it. */
  carrierHaveEvaluate = '';
}

export class ReqEvaluationList extends pagedService(
  'oms-app/order/evaluation/toEvaluationList',
  {nowPage: number, pageSize: 10, isEvaluation: text, remark: optional(text)},
  EvaluationBean,
) {}

class RspTotalSize extends ResultData {
  totalSize = 0;
}

/** How many waybills wait for a rating. */
export class ReqCountEvaluation extends service(
  'oms-app/order/evaluation/countEvaluation',
  {isEvaluation: '0'},
  RspTotalSize,
) {}
