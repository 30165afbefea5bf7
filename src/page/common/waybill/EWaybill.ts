import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';
import {TextUtils} from '../../../core/utils/TextUtils';

/** An order as the host's order screens and the offline zone hand it on. */
export class EWaybill extends ResultData {
  static readonly hasTextsOnly = true;
  orderId?: string;
  sourceId?: string;
  setId?: string;
  consignorUserId?: string;
  /** "1" weighed in tons, "2" measured in cubic metres. */
  cargoCategory?: string;
  /** "1": the price is one per unit, else one for the whole vehicle. */
  freightType?: string;
  displayMoney?: string;
  weight?: string;
  /** The quantity per vehicle. */
  vehicleWeight = '';
  /** The shipper's own figure for it, which the user cannot change. */
  vehicleWeightStr?: string;
  yardId?: string;
  orderSourceType?: string;
  goodsSource?: string;
  priorSelectFlag = '';
  /** "0": the price is one without an invoice. */
  haveInvoice = '';
  /** The highest price that may be offered. */
  blockMoney = '';
  modeType?: string;
  /** "2": the shipment has to be confirmed again. */
  advanceState?: string;
  despatchCity?: string;
  despatchDis?: string;
  deliverCity?: string;
  deliverDis?: string;
  deliverPlace?: string;

  isBatchOrder() {
    return TextUtils.isNoEmpty(this.yardId) || TextUtils.equals(this.orderSourceType, '2');
  }

  getAddressStart() {
    return [this.despatchCity, this.despatchDis].join(' ');
  }

  getAddressEnd() {
    return [this.deliverCity, this.deliverDis].join(' ');
  }

  getAddressEndInfo() {
    return [this.deliverCity, this.deliverDis, this.deliverPlace].join('');
  }
}

export class ReqQueryOrderInfoForAppSkip extends service(
  'oms-app/display/queryOrderInfoForAppSkip',
  {orderId: optional(text), sourceId: optional(text)},
  EWaybill,
) {}
