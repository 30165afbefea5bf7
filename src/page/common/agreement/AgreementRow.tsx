import {type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {colour, look} from '../../widget/look';

interface AgreementRowProps {
  /** What stands before the links. */
  words?: string;
  links: {title: string; open: () => void}[];
  checked: boolean;
  onCheck: (checked: boolean) => void;
  /** False: no bubble asks for the tick. */
  bubble?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** "I have read", with a tick and a link for each agreement. `AgreementView` loads them as well. */
export const AgreementRow = ({
  words = '我已阅读',
  links,
  checked,
  onCheck,
  bubble = true,
  style,
}: AgreementRowProps) => {
  const turnOver = () => onCheck(!checked);
  return (
    <View style={[bubble && styles.frame, style]}>
      {/* The bubble of the check box stands here, and lets taps through. */}
      {bubble && !checked && (
        <TouchableOpacity accessible={false} style={styles.bubble} testID="tickHint" onPress={turnOver} />
      )}
      <View style={styles.row}>
        <UICheckBox checked={checked} setBubble={bubble} size={15} style={styles.box} onChange={onCheck} />
        <Text style={styles.text}>
          <Text onPress={turnOver}>{words}</Text>
          {links.map(({title, open}, position) => (
            <Text key={position} accessibilityRole="link" style={styles.link} onPress={open}>
              {title}
            </Text>
          ))}
        </Text>
      </View>
    </View>
  );
};

const BUBBLE_HEIGHT = 40;
const LINE_HEIGHT = 20;

const styles = StyleSheet.create({
  // The room for the bubble stays once it has gone: the links must not move under the driver's finger.
  frame: {paddingTop: BUBBLE_HEIGHT},
  bubble: {position: 'absolute', top: 0, left: 0, width: 75, height: BUBBLE_HEIGHT},
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  box: {height: LINE_HEIGHT},
  text: {...look.label, flex: 1, marginLeft: 6, lineHeight: LINE_HEIGHT},
  link: {color: colour.action},
});
