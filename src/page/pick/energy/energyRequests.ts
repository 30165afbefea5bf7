import {ResultData} from '../../../core/http/ResultData';
import {number, optional, service, text, texts} from '../../../core/http/service';
import {EVehicle} from '../../common/pick/EVehicle';
import {EOilInfo, SupplementOilRate} from './EOilInfo';

export class ReqQueryOrderConfig extends service(
  'oms-app/carrier/common/queryOrderConfig',
  {orderId: '', heavy: '', setId: ''},
  EOilInfo,
) {}

/** The terms of the energy share for light vehicles. */
export class ReqQueryStrongOilFlag extends service(
  'oms-app/carrier/common/queryStrongOilFlag',
  {orderId: ''},
  EOilInfo,
) {}

/** With which vehicle the user is expected to bid once more after he cancelled. */
export class ReqQueryExpectVehicle extends service(
  'oms-app/carrier/common/queryExpectVehicle',
  {orderId: '', setId: ''},
  EVehicle,
) {}

export interface OilCoupon {
  oilCouponName?: string;
  oilCouponTitle1?: string;
  oilCouponTitle2?: string;
  oilCouponTitle3?: string;
  oilCouponTitle4?: string;
}

/** What the user gets for taking the share: a coupon, or points. */
export class RspQueryCarrierAdvanceOilCouponInfo extends ResultData {
  policyId = '';
  oilCouponInfo?: OilCoupon;
  gasCouponInfo?: OilCoupon;
  /** "1": points. */
  awardIntegralFlag = '';
  integralNum = '';
}

export class ReqQueryCarrierAdvanceOilCouponInfo extends service(
  'oms-app/carrier/common/queryCarrierAdvanceOilCouponInfo',
  {orderId: text},
  RspQueryCarrierAdvanceOilCouponInfo,
) {}

/** What a ton earns at one ratio; with "0", without any share. */
export class OilCardRebateItem {
  oilCardPercent = '';
  oilRebateMoney = '';
}

class RspCarrierOilCardRewardInfo extends ResultData {
  static nested = {rebateList: OilCardRebateItem};
  rebateList: OilCardRebateItem[] = [];
}

export class ReqQueryCarrierOilCardRewardInfo extends service(
  'oms-app/carrier/oilCard/queryCarrierOilCardRewardInfo',
  {
    ...texts('orderId', 'carrierBidingMoney', 'heavy', 'setId'),
    oilCardRealType: number,
    ...texts('dispatchMoney'),
  },
  RspCarrierOilCardRewardInfo,
) {}

class RewarGasdRatio extends ResultData {
  rewarGasdRatio = '';
  rewarGasdRatioMoney = '';
  /** "1": there is a reward. */
  awardOilCardState = '';
}

export class ReqAwardOilCard extends service(
  'oms-app/carrier/common/queryAwardOilCardMoneyFun',
  {
    orderId: '',
    carrierBidingMoney: '',
    heavy: '',
    fuelType: '',
    sdOilCardFlag: '',
    sdOilCardOfferRatio: '',
    sdOilCardRatio: '',
    oilCardOrGas: '',
    sdGasCardRatio: '',
    oilCalculateType: '',
    oilFixedCredit: '',
    gasFixedCredit: '',
    setId: '',
    dispatchMoney: '',
  },
  RewarGasdRatio,
) {}

class RspQueryPayOilCount extends ResultData {
  driverNum = '';
}

/** How many users have taken a share so far. */
export class ReqQueryPayOilCount extends service(
  'oms-app/carrier/common/queryCarrierOrderOilCardCount',
  {},
  RspQueryPayOilCount,
) {}

class CheckCarrierOrderOilCar extends ResultData {
  /** "1": the user has to confirm it. */
  carrierOrderOilCardType = '';
}

export class ReqCheckCarrierOrderOilCard extends service(
  'oms-app/carrier/common/queryCheckDelistOrderOilCard',
  {
    orderId: text,
    ...texts(
      'sdOilCardFlag',
      'oilCalculateType',
      'oilCardOrGas',
      'sdOilCardRatio',
      'sdGasCardRatio',
      'oilFixedCredit',
      'gasFixedCredit',
      'heavy',
      'carrierBidingMoney',
    ),
  },
  CheckCarrierOrderOilCar,
) {}

export class RspQueryFuelTypeOilGasControl extends ResultData {
  /** "0": such a vehicle can take oil or gas. */
  fuelTypeOilGasState = '';
}

export class ReqQueryFuelTypeOilGasControl extends service(
  'oms-app/carrier/common/queryFuelTypeOilGasControl',
  {fuelType: text},
  RspQueryFuelTypeOilGasControl,
) {}

/** The part that is paid as electricity, or as another new energy. Each type: "2" there is one. */
export class RspQueryOrderCardConfig extends ResultData {
  static nested = {supplementOilRateConfigs: SupplementOilRate};
  electricityType = '';
  electricityCalculateType = '';
  electricityRatio = '';
  electricityMoney = '';
  newEnergyType = '';
  newEnergyCalculateType = '';
  newEnergyRatio = '';
  newEnergyMoney = '';
  supplementOilRateConfigs: SupplementOilRate[] = [];
}

export class ReqQueryOrderCardConfig extends service(
  'oms-app/carrier/common/queryOrderCardConfig',
  {orderId: text},
  RspQueryOrderCardConfig,
) {}

class OrderOilCardToSave extends ResultData {
  /** "1": the share is suggested. */
  isOrderOilCardToSave = '';
  oilCardOrGas = '';
  retentionOilPercent = '';
  retentionGasPercent = '';
  rewarGasdRatioMoney = '';
}

export class ReqQueryCheckOrderOilCardToSave extends service(
  'oms-app/carrier/common/queryCheckOrderOilCardToSave',
  {
    orderId: text,
    sdOilCardRatio: optional(text),
    sdGasCardRatio: optional(text),
    ...texts('carrierBidingMoney', 'heavy', 'fuelType', 'oilCardOrGas'),
  },
  OrderOilCardToSave,
) {}

class RspQueryCarrierOilConsumeInfo extends ResultData {
  defaultOilCardRatio = '';
}

/** The ratio that the user usually takes. */
export class ReqQueryCarrierOilConsumeInfo extends service(
  'oms-app/carrier/common/queryCarrierOilConsumeInfo',
  {orderId: text},
  RspQueryCarrierOilConsumeInfo,
) {}
