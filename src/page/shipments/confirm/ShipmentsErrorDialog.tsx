/*
 * Shows the given message above two fixed steps that tell the driver to check the loaded weight or
 * have the shipper top up the deposit. Its one button and the closing of the panel both call
 * onClose, so nothing is sent from here.
 */
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {DialogPanel} from '../../widget/page/DialogPanel';

interface ShipmentsErrorDialogProps {
  content: string;
  onClose: () => void;
}

/** More was loaded than the shipper has paid a deposit for. */
export const ShipmentsErrorDialog = ({content, onClose}: ShipmentsErrorDialogProps) => (
  <DialogPanel
    actions={[{text: '返回核对修改', outlined: true, onPress: onClose}]}
    title="提示"
    onClose={onClose}
  >
    <Text style={[look.text, styles.content]}>{content}</Text>
    <View style={[look.box, styles.steps]}>
      <Text style={look.state}>请按以下步骤操作以确保顺利结算</Text>
      <MarkedText markStyle={styles.marked} style={styles.text} text="1. 立即*核对实际装货吨数；*" />
      <MarkedText
        markStyle={styles.marked}
        style={styles.text}
        text="2. 如果吨位准确，您无需任何操作，*请联系货主*在平台*补足订金*再操作。"
      />
    </View>
  </DialogPanel>
);

/**
 * lineHeight and color stand after the spread look.text where both are used, so they win over its
 * values.
 */
const styles = StyleSheet.create({
  content: {textAlign: 'center'},
  steps: {gap: 6},
  text: {...look.text, lineHeight: 20},
  marked: {color: colour.refused},
});
