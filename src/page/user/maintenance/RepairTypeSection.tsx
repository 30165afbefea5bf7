/*
 * Lets the user pick one of the ways of repair. The cards know only codes, so the pressed code is
 * looked up in `repairTypes` to hand the caller the whole entry. The lookup may not fail, which
 * holds while the cards are built from that same array.
 */
import {StyleSheet, View} from 'react-native';
import {FormRow} from '../../widget/form/FormRow';
import {OptionCards} from '../../widget/form/OptionCards';
import {colour} from '../../widget/look';
import {type RepairType, repairTypes} from './repairTypes';

interface RepairTypeSectionProps {
  chosen?: RepairType;
  onChoose: (type: RepairType) => void;
}

export const RepairTypeSection = ({chosen, onChoose}: RepairTypeSectionProps) => (
  <View style={styles.section}>
    <FormRow label="选择维修类型" required="before" />
    <View style={styles.types}>
      <OptionCards
        sideBySide
        chosen={chosen?.value}
        options={repairTypes}
        onChoose={code => onChoose(repairTypes.find(({value}) => value === code)!)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: {backgroundColor: colour.card},
  types: {paddingHorizontal: 14, paddingBottom: 14},
});
