import {SETTLED, isLeftToCarrier} from '../breachStates';

const states: Record<string, string> = {
  1: '待货主处理',
  2: '平台介入中',
  3: '待承运方处理',
  6: '已撤回申请',
  7: '已撤回申请',
  8: '预付还款中',
  9: '待调度处理',
};

/** An application of one side of a waybill to cancel it, or to be paid for a breach, as the lists show it. */
export class RspQueryAllBreachApply {
  breachApplyId = '';
  breachApplyNumber = '';
  orderId = '';
  applyTime = '';
  /** Who is liable. */
  breachUserName = '';
  breachTypeName = '';
  /** What the liable side pays. */
  breachMoney?: number;
  state = '';
  /** "1" and "2" withhold the platform's intervention. */
  specifyFlag = '';
  timeoutPlatformInterveneFlag = '';
  dealUserType = '';
  /** "1": a TMS order. */
  modeType = '';

  formatBreachState() {
    return states[this.state] ?? SETTLED;
  }

  /** The carrier's side must act now. */
  isHandel() {
    return this.state === '3' || isLeftToCarrier(this);
  }

  /** Someone must still act. */
  isShowHandel() {
    return ['1', '3', '8', '9'].includes(this.state) || isLeftToCarrier(this);
  }

  /** The platform may be asked to intervene. */
  isShowApply() {
    return this.state === '1' && !['1', '2'].includes(this.specifyFlag);
  }

  isTMS() {
    return this.modeType === '1';
  }
}
