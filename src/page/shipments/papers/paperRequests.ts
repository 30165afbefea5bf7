/*
 * Declares the requests behind the four paper pages and the replies they read. Each request class
 * joins a path, the fields it sends and the class of its reply, so a page creates one and passes
 * it to `load` or `submit`. The replies start with empty strings and lists, which lets a page draw
 * one before any data has come.
 */
import {ResultData} from '../../../core/http/ResultData';
import {list, optional, service, text} from '../../../core/http/service';
import {type EWater, ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';

// ---- Documents that are added to a shipment ----

/** A document that was sent before. */
export class BeforeDeliverPic {
  picUrl = '';
  /** The picture without its watermark. */
  orgPicUrl = '';
}

export class RspQueryBeforeDeliverPage extends ResultData {
  orderStartCityDis = '';
  orderEndCityDis = '';
  dataList: BeforeDeliverPic[] = [];

  /**
   * Names the class of the entries, because the element type of `dataList` no longer exists at run
   * time.
   */
  static nested = {dataList: BeforeDeliverPic};
}

export class ReqQueryBeforeDeliverPage extends service(
  'oms-app/order/deliver/queryBeforeDeliverPage',
  {orderId: text},
  RspQueryBeforeDeliverPage,
) {}

/**
 * The path is an agreement with the platform, its spelling included; renaming the class must not
 * alter it.
 */
export class ReqSupplemenbtaryDeliverPage extends service(
  'oms-app/order/deliver/supplemenbtaryDeliverPage',
  {orderId: text, dataList: list<EWater>()},
  ResultData,
) {}

// ---- Photos that are stored before the shipment ----

export class ReqQueryPreDepositImgBfConfirmDel extends service(
  'oms-app/order/deliver/queryPreDepositImgBfConfirmDel',
  {orderId: text, detailId: text},
  ShipmentsEGoodInfoRsp,
) {}

/**
 * One list per kind of photo: documents, people with vehicle, trailer. A kind without photos goes
 * out as an empty list.
 */
export class ReqSavePreDepositImgBfConfirmDel extends service(
  'oms-app/order/deliver/savePreDepositImgBfConfirmDel',
  {
    longitude: text,
    latitude: text,
    orderId: text,
    detailId: text,
    picUrlsJsonArrayObj: list<EWater>(),
    picUrls2JsonArrayObj: list<EWater>(),
    trailerPicUrlsJsonArr: list<EWater>(),
  },
  ShipmentsEGoodInfoRsp,
) {}

// ---- An order of the offline zone ----

class CargoList {
  cargoId = '';
  cargoName = '';
}

export class OffLineShipmentsEGoodInfo extends ResultData {
  /** "1": the quantity is fixed. */
  LTCantUpdate = '';
  /**
   * Whatever the name suggests, the offline page uses this as the weight in tonnes: as a fixed
   * value or as a proposal the driver may change.
   */
  LTTotalMoney = '';
  cargoList: CargoList[] = [];

  static nested = {cargoList: CargoList};

  /**
   * An empty result means that the driver may type the weight. "1" with "12.5" gives "12.5"; any
   * other flag gives "". A fixed but empty quantity also gives "", so the field stays editable.
   */
  getFixedWeight() {
    return this.LTCantUpdate === '1' ? this.LTTotalMoney : '';
  }
}

export class ReqOffLineBeforeDeliverCargoQuery extends service(
  'oms-app/order/tenderDeliver/beforeDeliverCargoQuery',
  {orderId: text},
  OffLineShipmentsEGoodInfo,
) {}

/**
 * `picUrlsJsonArr` is the one optional field, since the page omits it when no photo was taken.
 */
export class ReqConfirmOrderDeliverOffLine extends service(
  'oms-app/order/tenderDeliver/doConfirmDeliver',
  {orderId: text, detailId: text, deliverWeight: text, picUrlsJsonArr: optional(list<EWater>())},
  ResultData,
) {}

// ---- An appeal against what the platform has judged ----

export class AppealInfo extends ResultData {
  /** "3": it can no longer be changed. */
  auditState = '';
  rejectReason = '';
  actualStartTime = '';
  appealReason = '';
  /**
   * Bare addresses, unlike the `picJsonList` of objects with which an appeal is sent.
   */
  urlList: string[] = [];
}

class ReqQuerySupplementaryAppeal extends service(
  'oms-app/order/deliver/querySupplementaryAppeal',
  {orderId: text},
  AppealInfo,
) {}

class ReqCarrierSupplementaryAppeal extends service(
  'oms-app/order/deliver/carrierSupplementaryAppeal',
  {
    orderId: text,
    actualStartTime: text,
    appealReason: text,
    picJsonList: list<EWater>(),
    longitude: text,
    latitude: text,
  },
  ResultData,
) {}

export const querySupplementaryAppeal = (orderId?: string) => new ReqQuerySupplementaryAppeal({orderId});

/**
 * The type of this parameter is also the form type of the appeal page, so a change to the
 * request's fields reaches that page through here.
 */
export const carrierSupplementaryAppeal = (appeal: ReqCarrierSupplementaryAppeal['params']) =>
  new ReqCarrierSupplementaryAppeal(appeal);
