import {StyleSheet, Text, View} from 'react-native';
import {webPage} from '../../../core/http/webPage';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {look} from '../../widget/look';

interface ElectronicHelpProps {
  text?: string;
  /** The number of the picture that shows how. */
  type: number;
  /** Above the pictures the text begins at the left, as others do there. */
  isAbove?: boolean;
}

/** Where the user finds the electronic form of a licence. */
export const ElectronicHelp = ({
  text = '您可以在道路运政一网通办小程序上查询驾驶',
  type,
  isAbove = false,
}: ElectronicHelpProps) => (
  <View style={styles.help}>
    <Text style={[look.label, isAbove ? styles.above : styles.below]}>{LanguageType.getTxt(text)}</Text>
    <Text
      accessibilityRole="link"
      style={[look.link, styles.link]}
      onPress={() => Method.openWeb('如何查询电子版', webPage('h5_mobile', `imageDisplay?type=${type}`))}
    >
      如何查询电子版？
    </Text>
  </View>
);

const styles = StyleSheet.create({
  help: {alignItems: 'center'},
  above: {alignSelf: 'flex-start'},
  below: {textAlign: 'center'},
  link: {padding: 8},
});
