import {shortest} from '../../../core/utils/NumUtil';
import type {EGoodInfo} from '../../shipments/goods/EGoodInfo';
import {mostOf, sumOf} from '../../shipments/goods/weights';
import type {EBillGoodWeight} from './BillUI';

/** How a weight is sent that was taken back. */
const TAKEN_BACK = '0.0';

export const receivedSum = (goods: EGoodInfo[]) => sumOf(goods, 'beforeReceiveCargoWeight');

/** A sum as it stands in the form: as short as can be, or with that many decimals if it has no more. */
export const sumText = (sum: number, decimals?: number) => {
  const exact = shortest(sum);
  const padded = sum.toFixed(decimals ?? 0);
  return decimals !== undefined && Number(padded) === Number(exact) ? padded : exact;
};

/** The weight of all goods together; '' while none is weighed. */
export const receivedTotal = (goods: EGoodInfo[], decimals?: number) => {
  const sum = receivedSum(goods);
  return sum > 0 ? sumText(sum, decimals) : '';
};

/** What is wrong with the weight of a whole receipt, if anything. The first goods name the most. */
export const totalFault = (weight: string, first?: EGoodInfo) => {
  if (weight === '') return undefined;
  if (!(Number(weight) > 0)) return '货物计量不能小于等于0，请重新确认！';
  const most = first && mostOf(first);
  return most && Number(weight) > Number(most) ? `货物计量不能大于${most}，请重新确认` : undefined;
};

/** What was unloaded of each kind of goods, as it is sent. */
export const weightList = (goods: EGoodInfo[]): EBillGoodWeight[] =>
  goods.map(({cargoId, beforeReceiveCargoWeight: weight, isTakenBack, packagesNumber, cargoVersion}) => ({
    cargoId,
    cargoWeight: weight || (isTakenBack ? TAKEN_BACK : ''),
    beforeReceiveGrossWeight: '',
    beforeReceiveTareWeight: '',
    packagesNumber,
    cargoVersion,
  }));
