import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {amount, shortest} from '../../../core/utils/NumUtil';

/** The advance on the freight that the platform offers vehicle owners. */
export class DelistPrePayStatus extends ResultData {
  /** "1" on offer, "2" shown, but not to be had; anything else: none. */
  preStatus = '';
  preRatio = '';
  serviceMoney = '';
  pbCarrierUnitMoney = '';
  serviceCoefficient = '';
  pbCarrierMoney = '';
  weight = '';
  freightType = '';
}

export class ReqBossDelistPrePayStatus extends service(
  'oms-app/carrier/common/bossDelistPrePayStatus',
  {orderId: text, orderType: text},
  DelistPrePayStatus,
) {}

/** 18 percent a year on what is paid in advance, and one yuan. */
export const serviceFee = (
  {serviceMoney, pbCarrierUnitMoney, preRatio, serviceCoefficient}: DelistPrePayStatus,
  heavy?: string,
) => {
  if (!heavy || !pbCarrierUnitMoney) return serviceMoney || '--';
  const advance = amount(pbCarrierUnitMoney) * ((amount(heavy) * amount(preRatio)) / 100);
  return shortest(1 + ((advance * 0.18) / 360) * amount(serviceCoefficient));
};
