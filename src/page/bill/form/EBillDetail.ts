import {ResultData} from '../../../core/http/ResultData';
import {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import {ESDKInfoObj, EWater, ShipmentsImgObj} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import {EGoodInfo} from '../../shipments/goods/EGoodInfo';

/** The unit of a receipt's total: whatever is not weighed is measured. */
export const receiptUnit = (cargoCategory: string) => (cargoCategory === '1' ? '吨' : '方');

/** A container that was shipped. */
class ShippedContainer {
  containerListNo = '';
  containerListWeight = '';
}

class DeliverContainerInfo {
  containerName = '';
  /** For each container, in yuan. */
  containerUnitMoney = '';
  rootArray: ShippedContainer[] = [];

  static nested = {rootArray: ShippedContainer};
}

/** What the outcome of a receipt shows of the order. */
export interface OutcomeFields {
  /** "1": a sum is held back until the shipper has the receipt on paper, which goes to `mailingAddress`. */
  orderReceiptFlag: string;
  orderReceiptMoney: string;
  /** "1": the address has changed. */
  orderReceiptChangeFlag: string;
  mailingAddress: string;
  /** "1": the carrier enters the express shipment of the paper. */
  expressEntry: string;
  /** "1": the carrier may declare that he has handed it over. */
  offlineSendExpress: string;
  /** In tons. */
  vehicleLoad: string;
}

export const outcomeOf = (order: OutcomeFields): OutcomeFields => ({
  orderReceiptFlag: order.orderReceiptFlag,
  orderReceiptMoney: order.orderReceiptMoney,
  orderReceiptChangeFlag: order.orderReceiptChangeFlag,
  mailingAddress: order.mailingAddress,
  expressEntry: order.expressEntry,
  offlineSendExpress: order.offlineSendExpress,
  vehicleLoad: order.vehicleLoad,
});

/**
 * An order that is to be received, or has been: what was loaded, and what the form asks for. Flags are "1" or another
 * text.
 */
export class EBillDetail extends ResultData implements OutcomeFields {
  orderId = '';
  /** "1" containers, else goods. */
  goodsSource = '';
  orderSource = '';
  orderStartCityDis = '';
  orderEndCityDis = '';
  /** The consignee has to confirm the receipt first. */
  deliverConfirmFlag = '';
  /** Why an earlier receipt was sent back. */
  backRejectReason = '';
  isRollBackReceive = '';
  plateType = '';
  receivePicConfig = '';
  haveOpenSdk = '';
  sdkInfoObj?: ESDKInfoObj;
  /** "1" tons, "2" cubic metres. */
  cargoCategory = '';
  /** "1" net weights, "2" theoretical ones. */
  calcType = '';
  /** "4": paid by theoretical weight. */
  settleBasisType = '';
  uploadInvoiceConfig = '';
  uploadGrossAndTareWeightFlag = '';
  lossRiseRuleFlag = '';

  // What was loaded.
  deliverWeight = '';
  rootArray: EGoodInfo[] = [];
  /** What was loaded can be corrected now. */
  deliverUpdateInfoFlag = '';
  /** The shipper has corrected it. */
  consignorUpdateDeliverWeightFlag = '';
  showBatchNoFlag = '';
  deliverContainerInfo?: DeliverContainerInfo;
  /** The carrier tells which containers have arrived. */
  areContainersChosen = true;
  deliverImageJsonObjArr: EWater[] = [];
  deliverOrderImageJsonArr: EWater[] = [];
  deliverOpenPlatformPicJsonArr: EWater[] = [];
  deliverOrderImageUploadRequire?: ShipmentsImgObj;
  deliverPeopleVehicleImageUploadRequire?: ShipmentsImgObj;

  // What is unloaded.
  receiveWeight = '';
  receiveCargoArray: EGoodInfo[] = [];
  /** '' and "1": the receipt can be entered; else it only shows. */
  receiveUpdateInfoFlag = '';
  /** "2": the shipper has corrected it. */
  consignorUpdateReceiveWeightFlag = '';
  unloadCompulsionWriteGrossTonnageSwitch = '';
  receiveOutStageFlag = '';
  outStageTime = '';
  receiveImageJsonObjArr: EWater[] = [];
  receiveOrderImageJsonArr: EWater[] = [];
  receiveTrailerImageJsonArr: EWater[] = [];
  receiveOpenPlatformPicJsonArr: EWater[] = [];
  receiveVideoJsonArr: PeopleVehicleVideoArr[] = [];
  carrierReceiveRemark = '';
  /** No documents are needed. */
  receiveOrderPicOfEREM = '';
  orderImgObj?: ShipmentsImgObj;
  receivePageUploadRequire?: ShipmentsImgObj;
  peopleVehicleImgObj?: ShipmentsImgObj;
  trailerImageObj?: ShipmentsImgObj;

  /** "0": the carrier has no Alipay account yet, which `unbindPaytypePromptModel` "1" demands, and "2" ignores. */
  alipayBindFlag = '';
  unbindPaytypePromptModel = '';
  /** The share of the freight that the government pays, in percent. */
  guaranteeRatio = '';

  // From the shipper's own system.
  customerNumber = '';
  qrPlateNumber = '';
  lossTonnage = '';

  orderReceiptFlag = '';
  orderReceiptMoney = '';
  orderReceiptChangeFlag = '';
  mailingAddress = '';
  expressEntry = '';
  offlineSendExpress = '';
  vehicleLoad = '';
  /** Not empty: the carrier has to take goods back, "2" if he wants to. */
  roundTripCargoFlag = '';
  modeType = '';

  static nested = {
    sdkInfoObj: ESDKInfoObj,
    rootArray: EGoodInfo,
    receiveCargoArray: EGoodInfo,
    deliverContainerInfo: DeliverContainerInfo,
    deliverImageJsonObjArr: EWater,
    deliverOrderImageJsonArr: EWater,
    deliverOpenPlatformPicJsonArr: EWater,
    deliverOrderImageUploadRequire: ShipmentsImgObj,
    deliverPeopleVehicleImageUploadRequire: ShipmentsImgObj,
    receiveImageJsonObjArr: EWater,
    receiveOrderImageJsonArr: EWater,
    receiveTrailerImageJsonArr: EWater,
    receiveOpenPlatformPicJsonArr: EWater,
    receiveVideoJsonArr: PeopleVehicleVideoArr,
    orderImgObj: ShipmentsImgObj,
    receivePageUploadRequire: ShipmentsImgObj,
    peopleVehicleImgObj: ShipmentsImgObj,
    trailerImageObj: ShipmentsImgObj,
  };

  getCargoCategoryUI() {
    return receiptUnit(this.cargoCategory);
  }

  /** Nobody checks the documents of the shipment. */
  noCheckFile() {
    return this.uploadInvoiceConfig !== '1' && !['1', '3'].includes(this.settleBasisType);
  }

  isHaveOpenSdk() {
    return this.haveOpenSdk === '1';
  }

  /** The carrier may correct what was loaded. */
  mayCorrectShipment() {
    return this.deliverUpdateInfoFlag === '1';
  }

  mayEdit() {
    return ['', '1'].includes(this.receiveUpdateInfoFlag);
  }

  isContainerOrder() {
    return this.goodsSource === '1';
  }

  /** The form does not ask for what its request does not take. */
  askFor({fields}: {fields: object}) {
    if (!('outStageTime' in fields)) this.receiveOutStageFlag = '';
    if (!('deliverDataObj' in fields)) this.deliverUpdateInfoFlag = '';
    if (!('receiveTrailerImageJsonArr' in fields)) this.trailerImageObj = undefined;
    this.areContainersChosen = 'containerNoJsonArray' in fields;
  }

  /** Keeps what was loaded before the user types over it: he is told what he has changed. */
  keepWeights() {
    for (const goods of this.rootArray) {
      if (!this.isContainerOrder()) goods.beforeDeliverCargoWeight ||= goods.weight;
      goods.oldBeforeDeliverCargoWeight = goods.beforeDeliverCargoWeight;
    }
  }
}
