import {StyleSheet, Text, View} from 'react-native';
import {FormRow} from '../../widget/form/FormRow';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type RepairType, repairTypes} from './repairTypes';
import {colour, look} from '../../widget/look';

interface RepairTypeSectionProps {
  chosen?: RepairType;
  onChoose: (type: RepairType) => void;
}

export const RepairTypeSection = ({chosen, onChoose}: RepairTypeSectionProps) => (
  <View style={styles.section}>
    <FormRow label="选择维修类型" required="before" />
    <View style={styles.types}>
      {repairTypes.map(type => (
        <UITouchableOpacity
          key={type.value}
          accessibilityRole="radio"
          accessibilityState={{checked: type === chosen}}
          style={styles.type}
          onPress={() => onChoose(type)}
        >
          <UIImage
            source={type === chosen ? 'base_check_select' : 'base_check_unselect'}
            style={styles.mark}
          />
          <View style={styles.words}>
            <Text style={look.text}>{type.name}</Text>
            <Text style={look.hint}>{type.note}</Text>
          </View>
        </UITouchableOpacity>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: {backgroundColor: colour.card},
  types: {flexDirection: 'row', gap: 10, paddingHorizontal: 14, paddingBottom: 14},
  type: {flex: 1, flexDirection: 'row', gap: 6},
  mark: {width: 16, height: 16, marginTop: 2},
  words: {flex: 1, gap: 4},
});
