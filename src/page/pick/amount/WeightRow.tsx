import {StyleSheet, Text, View} from 'react-native';
import {numberTyped} from '../../../core/utils/NumUtil';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';

interface WeightRowProps {
  label: string;
  note: string;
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
}: WeightRowProps) => (
  <View>
    <FormRow error={Boolean(refusal)} errorText={refusal} label={label} note={note} onPress={onPress}>
      {onPress || isLocked || isFixed ? (
        <FormValue icon={onPress ? undefined : null} value={value && `${value} ${unit}`} />
      ) : (
        <>
          <FormInput
            accepts={numberTyped({decimals: 4, most: Number(most)})}
            keyboardType="numeric"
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

const styles = StyleSheet.create({
  unit: {marginLeft: 6},
  fixed: {...look.hint, paddingHorizontal: 14, paddingBottom: 8, backgroundColor: colour.card},
});
