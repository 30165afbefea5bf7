/*
 * Lets the carrier say whether an agreement with the shipper waives the fee. It keeps no state:
 * the owner passes the chosen flag in and has to store the new one.
 */
import {StyleSheet, Text, View} from 'react-native';
import {FormOptions} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';

interface AgreeProps {
  /** "1": used, "0": not used. */
  chosen?: string;
  /**
   * Gets '1' or '0', the value of the chosen option.
   */
  onChoose: (flag: string) => void;
}

/** Both sides may have agreed that the carrier pays nothing. */
export const AgreeReduceBreachFeeTogether = ({chosen, onChoose}: AgreeProps) => (
  <View style={styles.section}>
    <Text style={styles.label}>双方协商一致减免违约金</Text>
    <FormOptions
      options={[
        {label: '使用', value: '1'},
        {label: '不使用', value: '0'},
      ]}
      selected={chosen}
      onChange={onChoose}
    />
  </View>
);

const styles = StyleSheet.create({
  section: {paddingHorizontal: 14, paddingTop: 14, backgroundColor: colour.card},
  label: {fontSize: 16, color: colour.text},
});
