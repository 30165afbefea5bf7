import {amount, shortest} from '../../../core/utils/NumUtil';
import type {EGoodInfo, TypedWeights} from './EGoodInfo';

/** Of a quantity that may be missing in some of them: 45.4 for 20.1 and 25.3, which a computer adds up to a trifle more. */
export const sumOf = <Field extends string>(records: Record<Field, string>[], quantity: Field) =>
  Number(shortest(records.reduce((sum, record) => sum + amount(record[quantity]), 0)));

export const totalWeight = (goods: EGoodInfo[]) => String(sumOf(goods, 'beforeDeliverCargoWeight'));

/** How the goods of an order are weighed. */
export interface Weighing {
  /** On a weighbridge: the net weight follows from two others. */
  grossAndTare: boolean;
  /** The packages are counted, too. */
  showQuantityShippedNumsFlag: boolean;
  /** Which weight is meant. */
  calcTypeTxt: string;
  /** Every weight will do. */
  isMulti?: boolean;
  /** What was loaded is corrected when it is unloaded. */
  isAtReceipt?: boolean;
  /** As many as can be typed. */
  decimals?: number;
}

interface WeighedOrder {
  uploadGrossAndTareWeightFlag?: string;
  orderSource?: string;
  calcType?: string;
}

/** The order sources whose packages are counted. */
const COUNTED = ['16', '17', '19', '20'];

export const weighingOf = ({
  uploadGrossAndTareWeightFlag,
  orderSource,
  calcType,
}: WeighedOrder): Weighing => ({
  grossAndTare: uploadGrossAndTareWeightFlag === '1',
  showQuantityShippedNumsFlag: COUNTED.includes(orderSource ?? ''),
  calcTypeTxt: {1: '按照净重吨位填写', 2: '按照理重吨位填写'}[calcType ?? ''] ?? '',
});

export interface WeightFault {
  goods: EGoodInfo;
  field: keyof TypedWeights;
  message: string;
}

/** The most that may be entered for these goods, if there is a limit. */
export const mostOf = ({unit, weightOrientationLimit, shippingOrientationMargin}: EGoodInfo) =>
  ({1: weightOrientationLimit, 2: shippingOrientationMargin})[unit] || undefined;

/** What is wrong with the weights of these goods, if anything. */
const faultOf = (
  goods: EGoodInfo,
  {grossAndTare, isMulti, isAtReceipt}: Weighing,
): Omit<WeightFault, 'goods'> | undefined => {
  const {cargoName} = goods;
  const {
    beforeDeliverCargoWeight: net,
    beforeDeliverGrossWeight: gross,
    beforeDeliverTareWeight: tare,
  } = goods;
  if (grossAndTare) {
    if (!gross) return {field: 'beforeDeliverGrossWeight', message: `请输入[${cargoName}]货物毛重`};
    if (!tare) return {field: 'beforeDeliverTareWeight', message: `请输入[${cargoName}]货物皮重`};
    if (Number(gross) < Number(tare)) {
      const message = `[${cargoName}]货物,毛重不能小于皮重，请重新确认！`;
      return {field: 'beforeDeliverGrossWeight', message};
    }
  }
  const field = 'beforeDeliverCargoWeight';
  if (!net) return {field, message: `请输入[${cargoName}]货物重量`};
  if (isMulti) return undefined;
  if (!(Number(net) > 0)) {
    const quantity = isAtReceipt ? '发货量' : '货物计量';
    return {field, message: `[${cargoName}]货物,${quantity}不能小于等于0，请重新确认！`};
  }
  const limit = mostOf(goods);
  if (limit && Number(net) > Number(limit)) {
    const which = isAtReceipt ? '' : `${cargoName}货物，`;
    return {field, message: `${which}货物计量不能大于${limit}，请重新确认`};
  }
  return undefined;
};

export const firstFault = (all: EGoodInfo[], weighing: Weighing): WeightFault | undefined => {
  for (const goods of all) {
    const fault = faultOf(goods, weighing);
    if (fault) return {goods, ...fault};
  }
  return undefined;
};
