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
import {EMPTIED, isEntered} from './receivedWeights';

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
  /** Which weight is meant. */
  hint?: string;
  /** The packages are counted, too. */
  isCounted?: boolean;
  decimals?: number;
  /** Shows that the weight is missing. */
  isRefused?: boolean;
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
    onChange?.();
  };
  const unit = goods.getUnitTxt();
  const label = `实际卸货${unit}数`;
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
          isEditable: !grossAndTare,
          error: isRefused && !isEntered(goods),
          errorText: '请输入卸货量',
          value: isEntered(goods) ? goods.beforeReceiveCargoWeight : '',
          onChangeText: text => change({beforeReceiveCargoWeight: text || EMPTIED}),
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
