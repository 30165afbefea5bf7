import {amount} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {EBreachUserName} from '../EBreachUserName';
import type {BreachForm} from './BreachForm';

/** On some orders no money is charged for a breach. */
export const isXJ = ({orderOpenTag}: EBreachUserName) => ['16', '17'].includes(String(orderOpenTag));

/** The waybill is settled: only a fee can still be asked for. */
export const isSettled = ({settleState}: EBreachUserName) => Boolean(settleState);

const isNotShipped = ({deliverFlag}: EBreachUserName) => TextUtils.equals(deliverFlag, '0');

/** For keeping a vehicle waiting, more can be asked than for anything else. */
const isSpecialCarFee = (config: EBreachUserName, {breachTypeName}: BreachForm) =>
  TextUtils.equals(config.modeType, '0') && breachTypeName === '压车费' && !isSettled(config);

export const mostCompensation = (config: EBreachUserName, form: BreachForm) =>
  isSpecialCarFee(config, form) ? 2000 : 500;

export const isFreeDingjin = ({person}: EBreachUserName) =>
  TextUtils.equals(person?.depositType, '3') ||
  (person?.depositAmount !== undefined && Number(person.depositAmount) === 0);

export const hasDeposit = ({modeType}: EBreachUserName) => ['1', '2'].includes(String(modeType));

/** What the breach costs, and whom. A carpool's child order has no protections of its own but the driver's. */
export const compensationOf = (config: EBreachUserName, form: BreachForm, isCarpoolChild: boolean) => {
  const person = config.person ?? {};
  const {breachType, cancelPersonalInsuranceFlag: refund} = form;
  const isByShipper = breachType === '1';
  const money = isXJ(config) ? 0 : amount(form.breachMoney);
  const cargoFee =
    TextUtils.equals(config.isShowMoney, '1') && !isCarpoolChild ? amount(person.breachPolicyMoney) : 0;
  const freightFee = isCarpoolChild ? 0 : amount(person.freightLossPolicyMoney);
  const premium = amount(person.personalAccidentPolicyMoney);
  const keptPremium = refund === '1' ? 0 : premium;
  const ownPremium = refund === '0' ? premium : 0;
  const liable = isByShipper ? '货主' : '承运方';
  return {
    isByShipper,
    liable,
    cargoFee,
    freightFee,
    premium,
    /** Who pays for the driver's protection. */
    premiumBearer: isNotShipped(config) ? '承运方' : liable,
    /** Before the shipment each side has a sum of its own, afterwards there is one for all. */
    isSplit: isNotShipped(config),
    total: form.isStop === '1' ? money + cargoFee + freightFee + keptPremium : money,
    carrierTotal: (isByShipper ? 0 : money) + ownPremium,
    shipperTotal: isByShipper ? money : 0,
  };
};
