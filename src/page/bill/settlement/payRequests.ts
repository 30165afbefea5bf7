import {ResultData} from '../../../core/http/ResultData';
import {pagedService, service, text} from '../../../core/http/service';

/** How the freight is paid. */
export const PayTypes = {
  /** By the platform's ledger, where the carrier asks for it. */
  PAY_TYPE_HYB: '1',
  PAY_TYPE_LINE: '2',
  PAY_TYPE_BANK: '3',
  PAY_TYPE_ALIPAY: '4',
} as const;

export class PayType {
  payType = '';
  name = '';
  /** The Alipay account: its id, and as it is shown. */
  cardId = '';
  cardName = '';
}

/** How the freight of an order may be paid. */
export class ReceivePayType extends ResultData {
  payTypeList: PayType[] = [];
  payMentShowFlag = '';
  defaultPayType = '';
  carrierSettleShowMsg = '';
  /** "1": the first bank card is taken. */
  anticorrelationEntryFlag = '';

  static nested = {payTypeList: PayType};

  isShowPayMent() {
    return this.payMentShowFlag === '1';
  }

  getPayType(code: string) {
    return this.payTypeList.find(({payType}) => payType === code);
  }

  getDefaultPayType() {
    return this.defaultPayType === '' ? undefined : this.getPayType(this.defaultPayType);
  }
}

export class ReqQueryReceivePayTypeShowConfig extends service(
  'oms-app/order/receive/queryReceivePayTypeShowConfig',
  {
    orderId: text,
    /** "1" a receipt, "2" a renewed one, "3" its correction. */
    scene: text,
  },
  ReceivePayType,
) {}

/** A bank card of the carrier. */
export class EBank {
  cid = '';
  bankName = '';
  bankCardNo = '';
  cardType = '';
  logo = '';
}

export class ReqQueryOwnerCardList extends pagedService(
  'pps-app/account/bankCard/queryCardListOutRelative',
  {},
  EBank,
) {}

class EUserAccountFlag extends ResultData {
  /** "1": the carrier is in debt. */
  carryUserAccountFlag = '';
}

export class ReqCheckCarryUserAccount extends service(
  'oms-app/order/receive/checkCarryUserAccount',
  {orderId: text},
  EUserAccountFlag,
) {}

class ECheckReceiveUserInfo extends ResultData {
  /** "3" complete, "2" and "4" not, else under review. */
  examineNewType = '';
  /** "4": the carrier's face has to be recognised. */
  userinfoFlag = '';
}

export class ReqCheckReceiveUserInfo extends service(
  'oms-app/order/receive/checkReceiveUserInfo',
  {orderId: text},
  ECheckReceiveUserInfo,
) {}

/** Whether a card can be added now. */
export class ReqQueryBCACDictConfig extends service(
  'mms-app/dictConfig/queryBCACDictConfig',
  {orderId: text},
  ResultData,
) {}
