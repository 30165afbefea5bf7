import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../../core/language/LanguageType';
import {colour, look} from '../../../widget/look';
import {UIImage} from '../../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../../widget/UITouchableOpacity';

const options = [
  {value: '1', label: '是', description: '自有车辆，可自行摘单，运费结算给自己'},
  {value: '0', label: '否', description: '他人指派运单，运费结算给车老板、物流企业'},
];

interface ChooseTypeCardProps {
  chooseType: string;
  onChoose: (chooseType: string) => void;
}

/** Does the driver pick orders himself? What else he has to give depends on that. */
export const ChooseTypeCard = ({chooseType, onChoose}: ChooseTypeCardProps) => (
  <View style={styles.card}>
    <Text style={look.name}>
      {LanguageType.getTxt('是否需要自主摘单')}
      <Text style={look.hint}> (必填)</Text>
    </Text>
    <View style={styles.options}>
      {options.map(({value, label, description}) => (
        <UITouchableOpacity
          key={value}
          accessibilityRole="radio"
          accessibilityState={{checked: value === chooseType}}
          style={[styles.option, value === chooseType && styles.chosen]}
          onPress={() => onChoose(value)}
        >
          <View style={styles.head}>
            <Text style={look.name}>{LanguageType.getTxt(label)}</Text>
            <UIImage
              source={value === chooseType ? 'lease_checked' : 'lease_unchecked'}
              style={styles.mark}
            />
          </View>
          <Text style={look.label}>{description}</Text>
        </UITouchableOpacity>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {gap: 8, marginHorizontal: 10, marginTop: 14},
  options: {flexDirection: 'row', gap: 10},
  option: {
    flex: 1,
    gap: 6,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colour.line,
    backgroundColor: colour.card,
  },
  chosen: {borderColor: colour.action, backgroundColor: colour.chosen},
  head: {flexDirection: 'row', justifyContent: 'space-between'},
  mark: {width: 16, height: 16},
});
