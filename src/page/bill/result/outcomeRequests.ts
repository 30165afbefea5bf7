import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text, texts} from '../../../core/http/service';
import {RspRecommendSourceItem} from '../../common/recommend/RspRecommendSourceItem';
import {OilPercent} from '../../pick/energy/EOilInfo';

/** The carrier wants to take goods back. */
export class ReqChooseRoundTripAftReceive extends service(
  'oms-app/order/receive/chooseRoundTripAftReceive',
  {orderId: text},
  ResultData,
) {}

/** How the receipt on paper goes to the shipper: `type` "0" by hand. */
export class ReqCarrierExpressSaveForMobile extends service(
  'oms-app/order/express/carrierExpressSaveForMobile',
  {orderId: text, type: text, ...texts('expressNum', 'expressCompany', 'phoneLastNumber')},
  ResultData,
) {}

export class ReqQueryRecommendSourceReturn extends pagedService(
  'oms-app/order/source/queryCarrierRecommendOrder',
  {currentLon: text, currentLat: text},
  RspRecommendSourceItem,
) {}

// ---- A part of the freight in oil or gas ----

/** How that part is named: in percent, or in yuan. */
export const OilCalculateType = {Ratio: 1, Fixed: 2} as const;

export class RnloadOil extends ResultData {
  /** "1": it is on offer. */
  selectionOilFlag = '';
  /** "1" oil, "2" gas. */
  oilCardRealTypeFlag = '';
  /** "1": the platform adds to it. */
  configOilPlan = '';
  oilPercents: OilPercent[] = [];
  gasPercents: OilPercent[] = [];
  /** "1": an amount can be named. */
  oilFixedQuotaSwitch = '';
  gasFixedQuotaSwitch = '';
  /** What the stations take off, in percent. */
  minDiscountPercent = '';
  maxDiscountPercent = '';

  static nested = {oilPercents: OilPercent, gasPercents: OilPercent};
}

class ReqUnloadingSelectionOil extends service(
  'oms-app/order/receive/unloadingSelectionOil',
  {orderId: text},
  RnloadOil,
) {}

export const unloadingSelectionOil = (orderId: string) => new ReqUnloadingSelectionOil({orderId});

class DefaultOilCardRatio extends ResultData {
  defaultOilCardRatio = '';
}

class ReqCarrierOilConsumeInfo extends service(
  'oms-app/order/receive/queryCarrierOilConsumeInfo',
  {orderId: text},
  DefaultOilCardRatio,
) {}

export const queryCarrierOilConsumeInfo = (orderId: string) => new ReqCarrierOilConsumeInfo({orderId});

class AwardOilCardMoney extends ResultData {
  /** "1": there is more freight for it. */
  awardOilCardState = '';
  rewarGasdRatioMoney = '';
}

const choice = {orderId: text, fixedQuotaMoney: text, oilGasCardRatio: text, oilCalculateType: number};

class ReqAwardOilCardMoney extends service(
  'oms-app/order/receive/queryAwardOilCardMoneyFun',
  choice,
  AwardOilCardMoney,
) {}

export const queryAwardOilCardMoneyFun = (chosen: ReqAwardOilCardMoney['params']) =>
  new ReqAwardOilCardMoney(chosen);

class ReqUnloadingAddOil extends service(
  'oms-app/order/receive/unloadingAddOil',
  {...choice, oilCardRealTypeFlag: text, configOilPlan: text},
  ResultData,
) {}

export const unloadingAddOil = (chosen: ReqUnloadingAddOil['params']) => new ReqUnloadingAddOil(chosen);
