/*
 * Draws a required yes-or-no question as two cards side by side. It keeps no answer itself: the
 * present one comes in as chooseType, and a press only reports a value through onChoose, so the
 * parent may still refuse or delay the change.
 */
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../../core/language/LanguageType';
import {OptionCards} from '../../../widget/form/OptionCards';
import {look} from '../../../widget/look';

/**
 * An unanswered question arrives as an empty string, which equals neither value.
 */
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
    <OptionCards
      sideBySide
      chosen={chooseType}
      options={options.map(option => ({...option, label: LanguageType.getTxt(option.label)}))}
      onChoose={onChoose}
    />
  </View>
);

const styles = StyleSheet.create({card: {gap: 8, marginHorizontal: 10, marginTop: 14}});
