import {useReducer} from 'react';
import {StyleSheet} from 'react-native';
import type {EGoodInfo, ReceivedWeights} from '../../shipments/goods/EGoodInfo';
import {
  GoodsHead,
  placeOf,
  RowHint,
  WeighbillRow,
  type WeightRowProps,
} from '../../shipments/goods/GoodsInfoView';
import {FormPlace} from '../../widget/form/FormPlace';

interface ReceivedLineProps {
  goods: EGoodInfo;
  /** Tells the goods of an order apart. */
  indexCode?: string;
  name?: string;
  /** Its weight is typed here, and not only that of the whole order. */
  isWeighed?: boolean;
  required?: boolean;
  /** On a weighbridge: its weight follows from two others. */
  grossAndTare?: boolean;
  /** What it weighs as the only goods of a receipt whose whole weight is known. */
  fixedWeight?: string;
  /** Which weight is meant. */
  hint?: string;
  /** The packages are counted, too. */
  isCounted?: boolean;
  decimals?: number;
  /** Shows that the weight is missing. */
  isRefused?: boolean;
  /** A weight has changed. */
  onChange?: () => void;
}

/** What was unloaded of one kind of goods. What is typed goes into its record at once. */
export const BillNewGoodInfoView = ({
  goods,
  indexCode = '',
  name = goods.getTitle(),
  isWeighed = false,
  required = false,
  grossAndTare = false,
  fixedWeight,
  hint,
  isCounted = false,
  decimals,
  isRefused = false,
  onChange,
}: ReceivedLineProps) => {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const change = (typed: Partial<ReceivedWeights>) => {
    goods.receive(typed);
    draw();
    if (!('packagesNumber' in typed)) onChange?.();
  };
  const unit = goods.getUnitTxt();
  const label = `实际卸货${unit}数`;
  const weight = fixedWeight ?? goods.beforeReceiveCargoWeight;
  const row = (name: string, field: keyof ReceivedWeights, more: Partial<WeightRowProps> = {}) => (
    <WeighbillRow
      isEditable
      accessibilityLabel={name + indexCode}
      decimals={decimals}
      isOptional={!required}
      label={name}
      note={required ? '录入吨位须与卸货磅单一致' : undefined}
      unit={unit}
      value={goods[field]}
      onChangeText={text => change({[field]: text})}
      {...more}
    />
  );
  return (
    <FormPlace name={placeOf(goods)} style={styles.goods}>
      <GoodsHead detail={goods} indexCode={indexCode} name={name} />
      {grossAndTare && (
        <>
          {row(`${label}(毛重)`, 'beforeReceiveGrossWeight')}
          {row(`${label}(皮重)`, 'beforeReceiveTareWeight')}
        </>
      )}
      {isWeighed &&
        row(grossAndTare ? `${label}(净重)` : label, 'beforeReceiveCargoWeight', {
          isEditable: !grossAndTare && fixedWeight === undefined,
          error: isRefused && !weight,
          errorText: '请输入卸货量',
          value: weight,
        })}
      <RowHint text={hint} />
      {isCounted &&
        row('卸货数量', 'packagesNumber', {unit: '支', decimals: 2, isOptional: true, note: undefined})}
    </FormPlace>
  );
};

const styles = StyleSheet.create({
  goods: {gap: 1},
});
