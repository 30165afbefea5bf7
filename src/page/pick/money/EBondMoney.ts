import {ResultData} from '../../../core/http/ResultData';
import {service, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

/** The earnest money that a pick or a bid freezes. */
export class EBondMoney extends ResultData {
  bondMoney = '';
  /** As the order has it, without what waives it. */
  bondConfigMoney = '';
  /** "1" the shipper waives it, "2" the user's credit; "4" it is due, and the vehicle owner has no credit score. */
  sceneType = '';
  /** "1": the user has to see it before he goes on. */
  showDialog = '';
  /** "1": the newer of the two dialogs. */
  newModelFlag = '';
  /** "1": the order has cargo protection, of which the user bears a part if he breaches. */
  policyFlag = '';
  isCreditScore = '';
  haveBondMoneyOrderFlag = '';
  /** When the freight is paid: "2" within `cycle` days after unloading, "1" expected to be. */
  isCycle = '';
  cycle = '';
  title = '';
  link = '';
}

const login = () => Method.getLogin();

export class ReqCarrierBondMoney extends service(
  'oms-app/carrier/common/queryCarrierBondMoney',
  {
    ...texts('orderId', 'heavy', 'carrierBidingMoney'),
    userId: () => login().userId,
    userType: () => login().userType,
    bossCarrierId: () => login().bossCarrierId,
    riskAudit: () => login().riskAudit,
    ...texts('setId', 'specialOrderDelistType', 'driverUserId'),
  },
  EBondMoney,
) {}

/** In how many days the freight is paid. */
export const termOf = ({isCycle, cycle}: Partial<EBondMoney> = {}) =>
  isCycle === '2' || (isCycle === '1' && cycle) ? `${cycle}天内` : '';
