/*
 * Declares the requests of the edit pages, each made from a path, a table of its fields and the
 * class of its reply. The tables build on each other: a common core, a wider one for the
 * platform's own orders, and single fields added where one service takes more. Both queries answer
 * with the same class, so the pages can show either order with the same views.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, service, text} from '../../../core/http/service';
import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import {type DeliverWeightArray, EShipmentsSuccess} from '../form/deliverRequests';
import {type EWater, ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';

export class ReqQueryOrderDataBeforeUpdateDeliverInfo extends service(
  'oms-app/order/deliver/queryOrderDataBeforeUpdateDeliverInfo',
  {orderId: text, detailId: text},
  ShipmentsEGoodInfoRsp,
) {}

/**
 * Shared by all three corrections: a field added here goes into each of them.
 */
const change = {
  orderId: text,
  detailId: text,
  weightDetails: text,
  signalType: text,
  orderPicArray: list<EWater>(),
  carPeoplePicArray: list<EWater>(),
  remark: text,
  deliverVideoArray: list<PeopleVehicleVideoArr>(),
};
/**
 * Weighing details and the document number belong to the platform's own orders, and the TMS
 * correction does without them.
 */
const ownChange = {
  ...change,
  grossWeightDetails: text,
  tareWeightDetails: text,
  despatchDocumentNumber: text,
  deliverWeightArray: list<DeliverWeightArray>(),
};

/**
 * The trailer photos are added here and not in ownChange, because the service for shared vehicles
 * uses that table as it is and takes none.
 */
export class ReqUpdateDeliverInfoBeforeReceive extends service(
  'oms-app/order/deliver/updateDeliverInfoBeforeReceive',
  {...ownChange, trailerPicUrlsJsonArr: list<EWater>()},
  EShipmentsSuccess,
) {}

/** Corrects the shipment of an order that shares a vehicle. */
export class ReqUpdateDeliverLTLInfoBeforeReceive extends service(
  'oms-app/order/deliver/updateDeliverLTLInfoBeforeReceive',
  ownChange,
  EShipmentsSuccess,
) {}

export class ReqQueryOrderDataBeforeUpdateDeliverInfoTMS extends service(
  'oms-app/order/deliverOfTms/queryOrderDataBeforeUpdateDeliverInfo',
  {orderId: text, detailId: text, sourceId: text},
  ShipmentsEGoodInfoRsp,
) {}

/**
 * Built on change, not ownChange, and answered by a plain ResultData.
 */
export class ReqUpdateDeliverInfoBeforeReceiveTMS extends service(
  'oms-app/order/deliverOfTms/updateDeliverInfoBeforeReceive',
  {...change, sourceId: text, trailerPicUrlsJsonArr: list<EWater>()},
  ResultData,
) {}
