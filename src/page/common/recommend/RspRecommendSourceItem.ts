import {TextUtils} from '../../../core/utils/TextUtils';
import {placeName} from '../waybill/placeName';

/** An order that the platform suggests to the carrier. Times are milliseconds in digits. */
export class RspRecommendSourceItem {
  static readonly hasTextsOnly = true;
  orderId?: string;
  /** The order set, when the order belongs to one. */
  setId?: string;
  /** "2": a big load that is picked in parts. */
  sourceType?: string;
  /** "0": taken at the shipper's price; "1": by offer. */
  orderModel?: string;
  /** "0": the price is for the whole truck, else for a unit. */
  freightType?: string;
  /** "1": counted in tons, "2": in cubic metres. */
  cargoCategory?: string;
  /** "1": counted in boxes; "2": less than a truckload. */
  goodsSource?: string;
  goodsDescription?: string;
  orderMark?: string;

  price?: string;
  priceIncreaseFlag?: string;
  /** Set once the offer period is over. */
  passValidity: string | boolean = false;
  /** "1": meant for this carrier alone. */
  specifyFlag?: string;

  /** The back end's clock. */
  nowTime?: string;
  validityTime?: string;
  delistOrderCountDown?: string;
  expectTime?: string;

  /** The loading period. Some services fill the shorter names. */
  despatchStartTime?: string;
  despatchStart?: string;
  despatchEndTime?: string;
  despatchEnd?: string;

  despatchPro?: string;
  despatchCity?: string;
  despatchDis?: string;
  despatchPlace?: string;
  deliverPro?: string;
  deliverCity?: string;
  deliverDis?: string;
  deliverPlace?: string;
  /** Kilometres to the loading place. */
  distance?: string;
  /** Kilometres of the whole route. */
  totalDistance?: string;

  recommendFlag?: string;
  returnSourceFlag?: string;
  priorSelectFlag?: string;
  bulkCargoFlag?: string;
  /** "1" to "3": part of the freight is paid in energy. */
  oilCardType?: string;
  /** "1": paid against the receipt. */
  receiptFlag?: string;
  advanceFlag?: string;
  /** Percent. */
  advanceRatio?: string;

  /** How much of a big load is picked, in percent. */
  delistWeightProportion?: string;
  remainWeightDescription?: string;
  remainWeight?: string;
  /** What the user's certification still lacks for this order; empty: nothing. */
  examineType?: string;

  formatStartAddress() {
    return placeName(this.despatchPro, this.despatchCity, this.despatchDis);
  }

  formatEndAddress() {
    return placeName(this.deliverPro, this.deliverCity, this.deliverDis);
  }

  isBatch() {
    return TextUtils.equals(this.sourceType, '2');
  }

  isOffer() {
    return TextUtils.equals(this.orderModel, '1');
  }

  /** Whether it is taken at the shipper's price. */
  isPick() {
    return TextUtils.equals(this.orderModel, '0');
  }

  /** When it can no longer be taken; 0 when nothing says so. */
  endTime() {
    if (this.isBatch()) return 0;
    if (this.isOffer()) return timeOf(this.expectTime);
    if (!this.isPick()) return 0;
    const pickEnd = timeOf(this.delistOrderCountDown);
    return timeOf(this.nowTime) < pickEnd ? pickEnd : timeOf(this.validityTime);
  }
}

/** Some services send the flags as numbers. */
export const isOn = (flag?: string) => TextUtils.equals(flag, '1');

const timeOf = (digits?: string) => Number.parseInt(String(digits), 10) || 0;
