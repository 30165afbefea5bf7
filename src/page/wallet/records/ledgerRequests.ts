import {optional, number, pagedService, text, texts} from '../../../core/http/service';

/** What came into or went out of a wallet. All texts are ready to be shown. */
export class TradeRecord {
  tradeTime?: string;
  /** The serial number of the entry, by a name that the service has chosen. */
  imei?: string;
  /** Income or expense, in words. */
  financeTypeDesc?: string;
  operateRemark?: string;
  moneyStr?: string;
  orderId?: string;
  abstractRemark?: string;
}

export class ReqQueryRevenueRecord extends pagedService(
  'pps-app/passport/account/ordList',
  {
    nowPage: number,
    pageSize: number,
    accountDateS: text,
    accountDateE: text,
    ...texts('bookNo', 'orderId'),
  },
  TradeRecord,
) {}

/** What is frozen on a wallet. All texts are ready to be shown. */
export class FreezeRecord {
  freezeTime?: string;
  /** The serial number of the entry, by a name that the service has chosen. */
  imei?: string;
  operateRemark?: string;
  moneyStr?: string;
  orderId?: string;
  abstractRemark?: string;
}

export class ReqQueryFreezeList extends pagedService(
  'pps-app/passport/account/freezeList',
  {
    nowPage: number,
    pageSize: number,
    ...texts('bookNo', 'orderId'),
    accountDateS: text,
    accountDateE: text,
    channelType: optional(text),
  },
  FreezeRecord,
) {}
