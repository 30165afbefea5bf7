import {useReducer} from 'react';
import {StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {FormPlace} from '../../widget/form/FormPlace';
import {useCheck} from '../../widget/form/useCheck';
import {useFollowed} from '../../widget/form/useFollowed';
import {colour, look} from '../../widget/look';
import type {EGoodInfo, TypedWeights} from './EGoodInfo';
import {type Weighing, type WeightFault} from './weights';

export interface GoodsInfoViewProps {
  detail: EGoodInfo;
  weighing: Weighing;
  editInput?: boolean;
  /** Tells the goods of an order apart. */
  indexCode?: string;
  /** Stands at the right of the head, in place of the name alone. */
  name?: string;
  /** What was found wrong last. */
  fault?: WeightFault;
  onTextChangedListener?: (detail: EGoodInfo) => void;
}

/** A check leads the user to the goods that are wrong by this name. */
export const placeOf = ({cargoId}: EGoodInfo) => `货物${cargoId}`;

/** What was loaded of one kind of goods. What is typed goes into its record at once. */
export const GoodsInfoView = ({
  detail,
  weighing: {grossAndTare, showQuantityShippedNumsFlag, calcTypeTxt, isAtReceipt, decimals},
  editInput = true,
  indexCode = '',
  name = detail.cargoName,
  fault,
  onTextChangedListener,
}: GoodsInfoViewProps) => {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const unit = detail.getUnitTxt();
  const loaded = isAtReceipt ? `实际发货${unit}数` : '实际发货吨位';

  const row = (label: string, field: keyof TypedWeights, more: Partial<WeightRowProps> = {}) => (
    <WeighbillRow
      accessibilityLabel={indexCode && `${label}${indexCode}`}
      decimals={decimals}
      error={fault?.goods === detail && fault.field === field}
      isEditable={editInput}
      label={label}
      unit={unit}
      value={detail[field]}
      onChangeText={text => {
        detail.weigh({[field]: text});
        draw();
        onTextChangedListener?.(detail);
      }}
      {...more}
    />
  );

  const isWeighed = editInput || detail.beforeDeliverCargoWeight !== '';
  return (
    <FormPlace name={placeOf(detail)} style={styles.goods}>
      <GoodsHead detail={detail} indexCode={indexCode} name={name} />
      {isWeighed && grossAndTare && (
        <>
          {row(`${loaded}(毛重)`, 'beforeDeliverGrossWeight', {note: '录入吨位须与发货磅单一致。'})}
          {row(`${loaded}(皮重)`, 'beforeDeliverTareWeight', {note: '录入吨位须与发货磅单一致。'})}
          {row(`${loaded}(净重)`, 'beforeDeliverCargoWeight', {isEditable: false})}
        </>
      )}
      {isWeighed && !grossAndTare && (
        <>
          {row(loaded, 'beforeDeliverCargoWeight', {note: '录入吨位须与发货磅单一致'})}
          {editInput && <RowHint text={calcTypeTxt} />}
        </>
      )}
      {showQuantityShippedNumsFlag &&
        row('发货数量', 'packagesNumber', {
          unit: '支',
          decimals: 2,
          isOptional: true,
          isEditable: editInput && !isAtReceipt,
        })}
    </FormPlace>
  );
};

/** Which goods these are. */
export const GoodsHead = ({
  detail: {cargoVersion},
  indexCode,
  name,
}: Pick<GoodsInfoViewProps, 'detail' | 'indexCode' | 'name'>) => (
  <>
    <FormRow label={LanguageType.getTxt('货物明细') + indexCode} labelStyle={look.name}>
      <FormValue icon={null} value={name} />
    </FormRow>
    {cargoVersion !== '' && (
      <FormRow label="规格型号">
        <FormValue icon={null} value={cargoVersion} />
      </FormRow>
    )}
  </>
);

export interface WeightRowProps {
  label: string;
  value: string;
  unit: string;
  isEditable: boolean;
  isOptional?: boolean;
  decimals?: number;
  note?: string;
  error?: boolean;
  errorText?: string;
  accessibilityLabel?: string;
  onChangeText: (text: string) => void;
}

/** A quantity that the user reads off a weighbill. */
export const WeighbillRow = ({
  label,
  unit,
  isEditable,
  isOptional = false,
  decimals = 6,
  note,
  error,
  errorText,
  accessibilityLabel,
  value,
  onChangeText,
}: WeightRowProps) => {
  const [typed, setTyped] = useFollowed(value);
  // The freight is paid by this weight: what is corrected after the press must not get lost.
  useCheck(() => true, {holds: () => isEditable && typed});
  return (
    <FormRow
      error={error}
      errorText={errorText}
      label={label}
      note={isEditable ? note : undefined}
      required={isEditable && !isOptional ? 'after' : undefined}
    >
      <FormInput
        number={{decimals, digits: 10}}
        accessibilityLabel={accessibilityLabel || undefined}
        editable={isEditable}
        style={!isEditable && styles.readOnly}
        value={typed}
        onChangeText={text => {
          setTyped(text);
          onChangeText(text);
        }}
      />
      <Text style={styles.unit}>{unit}</Text>
    </FormRow>
  );
};

/** What the user should know of the row above, if anything. */
export const RowHint = ({text}: {text?: string}) => (text ? <Text style={styles.hint}>{text}</Text> : null);

const styles = StyleSheet.create({
  goods: {gap: 1},
  hint: {
    ...look.text,
    // It belongs to the row above: no line parts them.
    marginTop: -1,
    padding: 14,
    paddingTop: 0,
    color: colour.waiting,
    backgroundColor: colour.card,
  },
  readOnly: {color: colour.label},
  unit: {marginLeft: 6, fontSize: 16, color: colour.text},
});
