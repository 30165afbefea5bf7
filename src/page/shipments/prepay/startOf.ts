import {Method} from '../../../core/Method';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {AdvanceInfoRsp} from './AdvanceInfoRsp';

/** The host keeps "1" under this name for a carrier who wants no prepayments. */
const NONE_WANTED = 'Shipment_pay_select';

interface Start {
  /** What becomes of the switch; absent when it stays as the screen gave it. */
  isOn?: boolean;
  /** The carrier cannot do without. */
  isForced: boolean;
  /** The user is told that the way is long. */
  isFarHinted: boolean;
  told?: string;
}

/** How the prepayment of an order begins, before the carrier has chosen anything. */
export const startOf = (
  {distance}: ShipmentsEGoodInfoRsp,
  {isAdvance, forceAdvanceFlag, disableDisappointPrepaySwitch}: AdvanceInfoRsp,
  scene: number,
  isOn: boolean,
): Start => {
  const isShipment = scene === 0;
  if (scene === 2 || (isShipment && forceAdvanceFlag === '1')) {
    return {isOn: true, isForced: true, isFarHinted: false};
  }
  const isFarHinted = isShipment && isAdvance === '1' && distance > 500;
  const isUnwanted = Method.getStringExtra(NONE_WANTED) === '1' || disableDisappointPrepaySwitch === '2';
  // A carrier who applies for one on purpose wants it.
  if (isShipment && isUnwanted) return {isOn: false, isForced: false, isFarHinted};
  const told = isFarHinted && isOn ? '本次运距较大，已为您开启预付服务，减轻运费压力' : undefined;
  return {isForced: false, isFarHinted, told};
};
