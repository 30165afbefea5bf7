import {ResultData} from '../../../core/http/ResultData';
import {TextUtils} from '../../../core/utils/TextUtils';

/** A percentage of the freight that the user may choose. */
export class OilPercent {
  value = '';
}

/** What was agreed for one kind of energy, which the user then cannot change. */
export class SupplementOilRate {
  oilType = '';
  /** "1": the rate is shown. */
  supplementFlag = '';
  supplementRate = '';
}

const isNoList = (list: unknown) => list !== undefined && TextUtils.isEmpty(list);

/** The part of an order's freight that can be, or has to be, paid as oil or gas. Ratios are percentages. */
export class EOilInfo extends ResultData {
  static nested = {
    oilPercents: [OilPercent],
    gasPercents: [OilPercent],
    supplementOilRateConfigs: SupplementOilRate,
  };
  static readonly nullable = ['oilPercents', 'gasPercents'];

  /** "0" none, "1" the user may take it, "2" and "3" he has to. */
  sdOilCardFlag = '';
  /** "3": the platform has fixed it for the order. */
  oilCardType = '';
  /** A line that recommends the share. */
  oilcardCopywritin = '';
  /** "1": vehicles that carry no more than `oilFlagLoad` have rules of their own. */
  strongOilFlag = '';
  oilFlagLoad = '';
  sdOilCardOfferRatio = '';
  /** "1" a ratio, "2" an amount, "3" a ratio for gas and an amount for oil. */
  oilCalculateType = '';
  /** "2": the fixed share is gas. */
  oilCardOrGas = '1';
  /** "2": an amount can be chosen in place of a ratio. */
  oilFixedQuotaSwitch = '';
  oilFixedCredit = '';
  sdOilCardRatio = '';
  /** Null or '': there is none to choose, which an empty list does not say. */
  oilPercents?: OilPercent[] | null;
  gasFixedQuotaSwitch = '';
  gasFixedCredit = '';
  sdGasCardRatio = '0';
  gasPercents?: OilPercent[] | null;
  /** "1": with a ratio that is chosen beforehand. */
  recommendOilCardFlag = '';
  recommendOilCardRatio = '';
  recommendGasCardRatio = '';
  /** The amount to begin with. */
  defaultOilCardMoneyStr = '';
  /** "1" a promotion whose ratio the user may change, "2" one with a fixed value. */
  businessPromotionOilType = '';
  businessPromotionDefaultOilCard = '';
  minDiscountPercent = '';
  maxDiscountPercent = '';
  /** The user's group in the trial in which the share is chosen after the pick. */
  oilStatus = '';
  /** "1": even a share that has to be taken leaves the ratio to the user. */
  isCompulsoryOilGasSelect = '';
  supplementOilRateConfigs: SupplementOilRate[] = [];

  haveSupportSdOilCard() {
    return this.sdOilCardFlag === '1' || this.force();
  }

  force() {
    return ['2', '3'].includes(this.sdOilCardFlag);
  }

  haveOilListIsEmpty() {
    return isNoList(this.oilPercents);
  }

  haveGasListIsEmpty() {
    return isNoList(this.gasPercents);
  }

  /** The user is free to take a share, and how much. */
  isOptional() {
    const isPromoted = ['1', '2'].includes(this.businessPromotionOilType);
    return this.sdOilCardFlag === '1' && this.oilCardType !== '3' && !isPromoted;
  }

  /** The user is offered the share after the pick, not on the form. */
  isAskedLater() {
    return this.sdOilCardFlag === '1' && ['', '0'].includes(this.oilStatus);
  }

  /** The user chooses the share at the press, by what it earns him. */
  isAskedAtPress() {
    return this.sdOilCardFlag === '1' && this.oilStatus === '1';
  }
}
