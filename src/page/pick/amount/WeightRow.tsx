import {StyleSheet, Text, View} from 'react-native';
import {amount} from '../../../core/utils/NumUtil';
import {CalmInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {NO_LIMIT} from './amountRequests';

interface WeightRowProps {
  label: string;
  note?: string;
  unit: string;
  value: string;
  most: string;
  /** Why it was refused. */
  refusal?: string;
  /** It cannot be typed. */
  isLocked?: boolean;
  /** The shipper has said how much it is. */
  isFixed?: boolean;
  /** It is chosen elsewhere. */
  onPress?: () => void;
  onChange: (text: string) => void;
}

/** The message for a user who wants more than he may take. */
export const excessOver = (most: string, value: string, unit: string) =>
  amount(value) > amount(most) ? `不得超过${most}${unit}` : undefined;

/** The hint before the user types, such as "不得超过49吨". Undefined where nothing limits him. */
export const limitNote = (words: string, most: string, unit: string) =>
  most && amount(most) < Number(NO_LIMIT) ? `${words}${most}${unit}` : undefined;

/** How much of a batch order the user takes. */
export const WeightRow = ({
  label,
  note,
  unit,
  value,
  most,
  refusal,
  isLocked = false,
  isFixed = false,
  onPress,
  onChange,
}: WeightRowProps) => {
  const isTyped = !onPress && !isLocked && !isFixed;
  const error = refusal ?? (isTyped ? excessOver(most, value, unit) : undefined);
  return (
    <View>
      <FormRow error={Boolean(error)} errorText={error} label={label} note={note} onPress={onPress}>
        {!isTyped ? (
          <FormValue icon={onPress ? undefined : null} value={value && `${value} ${unit}`} />
        ) : (
          <>
            <CalmInput
              // The field takes too large a number, and the press refuses it: without its last digit 45 would become 4.
              number={{decimals: 4, most: Number(NO_LIMIT)}}
              value={value}
              onChangeText={onChange}
            />
            <Text style={[look.text, styles.unit]}>{unit}</Text>
          </>
        )}
      </FormRow>
      {isFixed ? <Text style={styles.fixed}>货主要求承运吨位，不可修改</Text> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  unit: {marginLeft: 6},
  fixed: {...look.hint, paddingHorizontal: 14, paddingBottom: 8, backgroundColor: colour.card},
});
