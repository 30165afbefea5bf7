import {ResultData} from '../../../core/http/ResultData';
import {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import {EGoodInfo} from '../goods/EGoodInfo';

/** An uploaded picture, and the same without its watermark. */
export class EWater {
  picUrl = '';
  etag?: string;
  picOrgUrl?: string;
  orgEtag?: string;
}

/** Which photos of one kind the platform wants. */
export class ShipmentsImgObj {
  static readonly hasTextsOnly = true;
  /** "1": any at all. */
  showUploadFlag = '';
  /** "1": at least one. */
  uploadFlag = '';
  /** "1": from the camera alone. */
  takePhotoFlag = '';
  /** "1": with a watermark. */
  waterMarkFlag = '';
  limitCount?: string;
  minLimitCount?: string;
  title?: string;
  warningMsg?: string;
}

class AddressInfoObj {
  /** Where it is unloaded. */
  endAddress?: string;
}

const textOf = (text?: string) => (text?.trim() ? text : '');

/** A shipment as the shipping-note service knows it. */
class ShippingNoteInfo {
  shippingNoteNumber?: string;
  serialNumber?: string = '0000';
  startLocationText?: string;
  startCountrySubdivisionCode?: string;
  startLongitude?: string;
  startLatitude?: string;
  endLocationText?: string;
  endCountrySubdivisionCode?: string;
  endLongitude?: string;
  endLatitude?: string;
  vehicleNumber?: string;
  driverName?: string;

  getShippingNoteNumber = () => textOf(this.shippingNoteNumber);
  getSerialNumber = () => textOf(this.serialNumber);
  getStartCountrySubdivisionCode = () => textOf(this.startCountrySubdivisionCode);
  getEndCountrySubdivisionCode = () => textOf(this.endCountrySubdivisionCode);
}

/** What the host reports to the shipping-note service. It gets the record as it came. */
export class ESDKInfoObj {
  orderId?: string;
  startLocationText?: string;
  despatchDisCode?: string;
  startLongitude?: string;
  startLatitude?: string;
  endLocationText?: string;
  deliverDisCode?: string;
  endLongitude?: string;
  endLatitude?: string;
  vehicleNumber?: string;
  driverName?: string;

  getShippingNoteInfo(): ShippingNoteInfo {
    const {orderId, despatchDisCode, deliverDisCode, ...same} = this;
    return Object.assign(new ShippingNoteInfo(), same, {
      shippingNoteNumber: orderId,
      startCountrySubdivisionCode: despatchDisCode,
      endCountrySubdivisionCode: deliverDisCode,
    });
  }
}

/** Protection of the goods, offered with the shipment. */
export class DeliverPolicyInfo {
  static readonly hasTextsOnly = true;
  /** "1": on offer. */
  canBuyPolicy?: string;
  guaranteeFee?: string;
  /** There is one as long as the fee is reduced. */
  reduceGuaranteeFee?: string;
  leftGuaranteeFee?: string;
  /** What is covered, in yuan. */
  cargoMoney?: string;
  buyPolicyCouponId?: string;
  deductibleDesc?: string;
}

/** What the shipper and the platform ask of the driver. */
export interface LoadingRequirements {
  /** "1": to be shown. */
  promptFlag?: string;
  consignorPrompt?: string;
  platFormCargoPrompt?: string;
  /** In hours. */
  despatchQueueWaitTime?: string;
}

/** An order that is to be shipped, or has been: its goods, and what the form asks for. Flags are "1" or another text. */
export class ShipmentsEGoodInfoRsp extends ResultData implements LoadingRequirements {
  orderId = '';
  detailId = '';
  /** "2": the prepayment was refused. */
  advanceState = '';
  advanceReason = '';
  /** Not empty for an order that shares its vehicle with others. */
  orderCarpoolingId = '';

  /** "0" ordinary goods, "1" containers, "2" goods that share a vehicle. */
  goodsSource = '';
  orderSource = '';
  /** "1" net weights, "2" theoretical ones. */
  calcType = '';
  /** "0": one price for all containers, "1": one for each. */
  freightType = '';
  pbCarrierMoney = '';
  pbCarrierUnitMoney = '';
  /** In kilometres. */
  distance = 0;
  cargoMoney = '';
  highCargoMoneyFlag = '';
  orderStartCityDis = '';
  orderEndCityDis = '';
  addressInfoObj?: AddressInfoObj;

  rootArray: EGoodInfo[] = [];
  deliverWeight = '';
  uploadGrossAndTareWeightFlag = '';
  /** "1": all goods have the quantity `LTTotalMoney`, which the carrier cannot change. */
  LTCantUpdate = '';
  LTTotalMoney = '';
  despatchDocumentNumber = '';

  orderImgObj?: ShipmentsImgObj;
  peopleVehicleImgObj?: ShipmentsImgObj;
  trailerImageObj?: ShipmentsImgObj;
  /** The fewest photos of driver, vehicle and goods. */
  minLimitCount = '';
  imageJsonObjArr: EWater[] = [];
  imageJsonObjArr2: EWater[] = [];
  trailerImageJsonObjArr: EWater[] = [];
  /** Those of a confirmed shipment. */
  pageImageJsonObjArr: EWater[] = [];
  deliverImageJsonObjArr: EWater[] = [];
  /** From a partner's system. */
  deliverOpenPlatformPicJsonArr: EWater[] = [];
  peopleVehicleVideoArr: PeopleVehicleVideoArr[] = [];
  deliverVideoJsonArr: PeopleVehicleVideoArr[] = [];
  carrierDeliverRemark = '';

  haveAuthorize = '';
  faceIdentifyFlag = '';
  floodSafeTipFlag = '';
  bulkCargoTipFlag = '';
  deliverOutStageFlag = '';
  showBatchNo = '';
  chooseBatchNo = '';
  autoGuidFlag = '';
  haveOpenSdk = '';
  sdkInfoObj?: ESDKInfoObj;
  deliverPicConfig?: string;
  /** After a refused prepayment: new photos are needed. */
  checkDeliverImage = '';
  checkPeopleVehicle = '';

  promptFlag = '';
  consignorPrompt = '';
  platFormCargoPrompt = '';
  despatchQueueWaitTime = '';
  /** How far from the address it may be unloaded, in kilometres. */
  receiveFenceDistance = '';

  orderPolicyFlag = '';
  orderPolicyMoney = '';
  deliverPolicyInfo?: DeliverPolicyInfo;

  /** Of a confirmed shipment: "1" when it was prepaid, and in which way. */
  advanceFlag = '';
  advanceType = '';

  static nested = {
    rootArray: EGoodInfo,
    orderImgObj: ShipmentsImgObj,
    peopleVehicleImgObj: ShipmentsImgObj,
    trailerImageObj: ShipmentsImgObj,
    imageJsonObjArr: EWater,
    imageJsonObjArr2: EWater,
    trailerImageJsonObjArr: EWater,
    pageImageJsonObjArr: EWater,
    deliverImageJsonObjArr: EWater,
    deliverOpenPlatformPicJsonArr: EWater,
    deliverVideoJsonArr: PeopleVehicleVideoArr,
    peopleVehicleVideoArr: PeopleVehicleVideoArr,
    sdkInfoObj: ESDKInfoObj,
    addressInfoObj: AddressInfoObj,
    deliverPolicyInfo: DeliverPolicyInfo,
  };

  /** Containers are shipped by a service of their own, which takes less than that for goods. */
  isContainerOrder() {
    return this.goodsSource === '1';
  }

  /** For an order that is to be shipped. What has been shipped keeps its own weights. */
  fixWeights(all = this.rootArray) {
    if (this.LTCantUpdate !== '1') return;
    for (const goods of all) goods.beforeDeliverCargoWeight = this.LTTotalMoney;
  }

  numberDocument(number: string) {
    this.despatchDocumentNumber = number;
  }

  /** Keeps what was loaded before the user types over it: forms tell him what he has changed. */
  keepWeights() {
    for (const goods of this.rootArray) goods.oldBeforeDeliverCargoWeight = goods.beforeDeliverCargoWeight;
  }
}
