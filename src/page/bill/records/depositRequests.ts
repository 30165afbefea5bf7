import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';
import {amount, NumUtil} from '../../../core/utils/NumUtil';
import {placeName} from '../../common/waybill/placeName';
import {colour} from '../../widget/look';
import type {CardState} from '../../widget/Card';

// The receipt on paper, and the sum that the shipper holds back until he has it.

/** "0": still to be entered, "1": entered. */
export type ExpressTab = '0' | '1';

const sent: Record<string, string> = {1: '快递送达', 2: '线下送达'};

const signed: Record<string, CardState> = {
  0: {text: '未签收', color: colour.action},
  1: {text: '已签收', color: colour.label},
  3: {text: '待录入', color: colour.action},
  4: {text: '已打回', color: colour.waiting},
  5: {text: '已签收', color: colour.label},
};

/** A receipt on its way to the shipper. */
export class RspCarrierExpressData {
  orderId = '';
  /** "1": a sum is held back. */
  depositState = '';
  /** "0" not signed, "1" and "5" signed, "3" to be entered, "4" sent back. */
  signState = '';
  /** "1" by express, "2" by hand. */
  sendType = '';
  /** "1": the driver still has to enter it. */
  tipState = '';
  /** "1": it is handed over, and never sent. */
  offlineSendExpress = '';
  allCargoName = '';
  vehicleType = '';
  vehicleLength = '';
  despatchPro = '';
  despatchCity = '';
  despatchDis = '';
  deliverPro = '';
  deliverCity = '';
  deliverDis = '';
  /** "1": it shares its vehicle with others. */
  LTLOrderFlag = '';
  consignorCompany = '';
  plateNumber = '';
  /** "承运方" or "关联车老板"; nothing is told of others. */
  bigCarrierUserType = '';
  carrierCustomerName = '';
  bigCarrierCompanyName = '';
  bigCarrierMobile = '';

  formatGoodsInfo() {
    const demands = [this.vehicleType, this.vehicleLength].filter(demand => demand && demand !== '不限');
    return [this.allCargoName, ...demands].join('|');
  }

  formatStartAddress() {
    return placeName(this.despatchPro, this.despatchCity, this.despatchDis);
  }

  formatEndAddress() {
    return placeName(this.deliverPro, this.deliverCity, this.deliverDis);
  }

  formatCarrierInfo() {
    const kinds: Record<string, string[]> = {
      承运方: [this.carrierCustomerName, this.plateNumber],
      关联车老板: [this.bigCarrierCompanyName, this.bigCarrierMobile],
    };
    const known = (kinds[this.bigCarrierUserType] ?? []).filter(Boolean);
    return known.length ? `${this.bigCarrierUserType}: ${known.join('|')}` : '';
  }

  /** How it was sent, as far as that matters in a tab. */
  formatState(tab: ExpressTab): CardState {
    if (tab === '0' && this.signState !== '4') {
      return this.tipState === '1' ? {text: '待司机录入', color: colour.waiting} : {};
    }
    return {text: sent[this.sendType], color: colour.label};
  }

  formatSign(tab: ExpressTab): CardState {
    return tab === '1' || this.signState === '4' ? (signed[this.signState] ?? {}) : {};
  }
}

export class ReqCarrierExpressListForMobile extends pagedService(
  'oms-app/order/express/carrierExpressListForMobile',
  {searchType: text, currentPage: number, pageSize: 10},
  RspCarrierExpressData,
) {}

const claims: Record<string, CardState> = {
  0: {text: '待申请', color: colour.waiting},
  1: {text: '平台介入中', color: colour.waiting},
  2: {text: '已驳回', color: colour.refused},
  3: {text: '待承运方同意', color: colour.waiting},
  4: {text: '待结算', color: colour.waiting},
  5: {text: '已追回', color: colour.done},
};

/** A sum of which the shipper wants to keep a part. */
export class RspDepositManageList {
  orderId = '';
  applyState = '';
  despatchCity = '';
  deliverCity = '';
  LTLOrderFlag = '';
  allCargoName = '';
  consignorCompany = '';
  receiptMoney = '';
  /** The part. */
  consignorDeposit = '';
  claimReason = '';
  /** "1": the carrier has to answer. */
  agreeAdjustFlag = '';

  formatState(): CardState {
    return claims[this.applyState] ?? {};
  }

  showReceiptMoney() {
    return `押金总额：${this.receiptMoney || 0}元`;
  }

  showConsignorDeposit() {
    return `货主扣款：${this.consignorDeposit || 0}元`;
  }

  /** What the carrier gets back. */
  getMoney() {
    return NumUtil.round(amount(this.receiptMoney) - amount(this.consignorDeposit));
  }
}

export class ReqDepositManageList extends pagedService(
  'oms-app/order/carrier/deposit/depositManageList',
  {takeBackFlag: text, nowPage: number, pageSize: 10},
  RspDepositManageList,
) {}

/** Has the platform decide. */
export class ReqCarrierAdjust extends service(
  'oms-app/order/carrier/deposit/carrierAdjust',
  {orderId: text},
  ResultData,
) {}

export class ReqCarrierAgree extends service(
  'oms-app/order/carrier/deposit/carrierAgree',
  {orderId: text},
  ResultData,
) {}
