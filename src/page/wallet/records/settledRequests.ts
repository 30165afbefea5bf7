import {number, pagedService, text, texts} from '../../../core/http/service';

/** The freight of a waybill. All texts are ready to be shown. */
export class SettledListInfo {
  consignorSettleTimeStr?: string;
  orderId?: string;
  plateNumber?: string;
  consignorName?: string;
  despatchPlaceStr?: string;
  deliverPlaceStr?: string;
  cargoName?: string;
  orderUnitStr?: string;
  carrierSettleMoneyStr?: string;
  /** How and when the shipper has paid, while the driver has not got it yet. */
  payChannelStr?: string;
  payTimeStr?: string;
}

/** What `tabTag` says. */
export const SETTLED = 1;
export const TO_BE_SETTLED = 2;

export class ReqQuerySettledList extends pagedService(
  'ams-app/process/querySettledList',
  {
    nowPage: number,
    pageSize: number,
    ...texts('orderId'),
    startTime: text,
    endTime: text,
    ...texts('plateNumber', 'shipperName', 'cargoName'),
    tabTag: number,
  },
  SettledListInfo,
) {}
