import {SETTLED, isLeftToCarrier} from '../breachStates';

/** The part of a state's text that leads to the online customer service. */
export const BREACH_ONLINE_SERVICE_LABEL = '在线客服';

/** These texts say more than those in the lists. */
const states: Record<string, string> = {
  1: '待货主处理',
  2: `平台已介入，可联系${BREACH_ONLINE_SERVICE_LABEL}咨询进度`,
  3: '待承运方处理',
  6: '已取消',
  7: '已取消',
  8: '待提交',
  9: '待调度处理',
};

const applicants: Record<string, string> = {
  1: '(已认证货主)',
  2: '(个体司机)',
  3: '(已认证物流企业)',
  4: '(已认证个体船舶会员)',
  5: '(已认证单位船舶会员)',
  6: '(待认证货主)',
  7: '(待认证个体司机)',
  8: '(待认证船舶会员)',
  9: '(已认证经纪人)',
  10: '(已认证车老板)',
  11: '(待认证物流企业)',
  12: '(待认证车老板)',
  13: '(已认证加盟商)',
  14: '(待认证加盟商)',
  15: '(个体编外)',
  16: '(企业编外)',
};

interface Proof {
  picUrl?: string;
  fileUrl?: string;
}

interface LogEntry {
  recordName?: string;
  recordTime?: string;
  recordContent?: string;
}

/** An application of one side of a waybill to cancel it, or to be paid for a breach. */
export class RspQueryBreachApplyDetail {
  breachApplyId = '';
  breachApplyNumber = '';
  orderId = '';
  state = '';
  applyUserName = '';
  applyUserType = '';
  breachUserName = '';
  leafBreachTypeName = '';
  reasonDescription = '';
  /** "2": the carrier's side is liable. */
  breachType = '';
  /** "1": the application cancels the waybill. */
  isStop = '';
  /** "2": a TMS order. */
  orderSource = '';
  /** "0": the waybill has not been shipped. */
  deliverFlag = '';
  /** "1" and "2": it is about a deposit, and nobody is liable for anything else. */
  modeType = '';
  depositAmount?: number;
  /** "1": refundable, "2": not refundable. */
  depositType = '';
  depositFlowDirectionContent = '';
  /** "1": both sides agreed on a lower sum. Absent where that can't be. */
  consensusFlag?: string;
  consensusContent = '';

  /** What the liable party pays in all, and for the breach itself. */
  breachMoney?: number;
  orginBreachMoney?: number;
  /** The fees for protections: of the cargo, of the freight, of the driver. */
  breachPolicyMoney?: number;
  freightLossPolicyMoney?: number;
  personalAccidentPolicyMoney?: number;
  /** "1": the fee for the cargo protection is shown. */
  isShowMoney = '';
  /** "1": the driver's protection can be given back. */
  canRefundFlag = '';
  /** "1": it is given back, "0": it is kept. */
  cancelPersonalInsuranceFlag = '';

  exemptionContent = '';
  tipContent = '';
  remark = '';
  files: Proof[] = [];
  records: LogEntry[] = [];
  /** "1": the user may take it back. */
  haveAllowedRetract = '';
  /** "1": it can't be refused. */
  breachApplyType = '';
  timeoutPlatformInterveneFlag = '';
  dealUserType = '';
  consignorMobile = '';
  consignorUserName = '';

  formatBreachState() {
    return states[this.state] ?? SETTLED;
  }

  formatApplyUserName() {
    return applicants[this.applyUserType] ?? '';
  }

  formatIsStop() {
    return this.isStop === '1' ? '是' : '否';
  }

  isHandel() {
    return this.state === '3';
  }

  /** The platform has left the decision to the carrier's side. */
  isAgree() {
    return isLeftToCarrier(this);
  }

  isDecidable() {
    return this.isHandel() || this.isAgree();
  }

  isTMS() {
    return this.orderSource === '2';
  }

  isAboutDeposit() {
    return ['1', '2'].includes(this.modeType);
  }

  isCarrierLiable() {
    return this.breachType === '2';
  }

  /** Whether the user would decide the same as on `other`: what has happened meanwhile may change his mind. */
  isSameMatter(other: RspQueryBreachApplyDetail) {
    return decisive(this) === decisive(other);
  }
}

const decisive = (breach: RspQueryBreachApplyDetail) =>
  JSON.stringify([
    breach.state,
    breach.isAgree(),
    breach.haveAllowedRetract,
    breach.isStop,
    breach.breachType,
    breach.breachMoney,
    breach.orginBreachMoney,
    breach.breachPolicyMoney,
    breach.freightLossPolicyMoney,
    breach.personalAccidentPolicyMoney,
    breach.canRefundFlag,
  ]);
