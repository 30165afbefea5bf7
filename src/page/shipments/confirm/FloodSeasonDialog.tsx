/*
 * Shows a dialog with fixed advice on keeping valuable goods dry in the flood season. It keeps no
 * state: the button calls onNext, closing calls onClose, and the caller decides what follows.
 */
import {StyleSheet, Text} from 'react-native';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {DialogPanel} from '../../widget/page/DialogPanel';

/**
 * Words between asterisks are set in bold and in the waiting colour, so the asterisks have to come
 * in pairs. Each rule is also its own React key and must not occur twice.
 */
const rules = [
  '雨季天气多变，尽可能*在库内或雨棚下完成装卸货作业。*',
  '装货前应*检查雨布、车底板有无积水和破损。*',
  '无论天气好坏，都要做好防雨防潮工作，*货物顶部、车底板加封防水布。*',
  '卸货时，需抵达卸货现场后并确认开始卸货时才可以揭开雨布，*揭篷布注意积水不要酒落在货物上。*',
];

interface FloodSeasonDialogProps {
  onNext: () => void;
  onClose: () => void;
}

/** How valuable goods stay dry. */
export const FloodSeasonDialog = ({onNext, onClose}: FloodSeasonDialogProps) => (
  <DialogPanel actions={[{text: '我知道了', onPress: onNext}]} title="汛期安全运输提醒" onClose={onClose}>
    <Text style={[look.tag, styles.tag]}>高货值货物</Text>
    <MarkedText
      markStyle={styles.marked}
      style={styles.text}
      text="汛期是货物运输造成货损的高发季节,承运方起到对货物的监装义务，*请您按照以下防护要求作业:*"
    />
    {rules.map(rule => (
      <MarkedText key={rule} markStyle={styles.marked} style={styles.text} text={`• ${rule}`} />
    ))}
  </DialogPanel>
);

const styles = StyleSheet.create({
  tag: {alignSelf: 'flex-start'},
  text: {...look.text, lineHeight: 20},
  marked: {fontWeight: 'bold', color: colour.waiting},
});
