/*
 * Tells the driver that the chosen address does not match and offers help before he leaves. The
 * link is a text within the text, so it flows with the sentence; it opens the customer service and
 * leaves the dialog up, while the button runs `onFinish`.
 */
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {UIDialog} from '../../widget/page/UIDialog';
import {hotline} from '../hotline';
import {colour} from '../../widget/look';

/** The driver has taken a wrong address for the real one. Only the button leads on. */
export const AddressMismatchDialog = ({onFinish}: {onFinish?: () => void}) => (
  <UIDialog
    canBack={false}
    model={1}
    okTxt="我知道了"
    rightOnClick={onFinish}
    title="提示"
    views={
      <Text style={styles.text}>
        您当前选择的地址与栖木衡远平台真实卸货地址不匹配，无法成功发货，请您再次确认，如需帮助可
        <Text accessibilityRole="link" style={styles.link} onPress={() => Method.openLineServer()}>
          点击联系在线客服
        </Text>
        或致电平台客服：{hotline.customerService}
      </Text>
    }
  />
);

const styles = StyleSheet.create({
  text: {fontSize: 17, lineHeight: 25, color: '#4A4A4A'},
  link: {color: colour.action},
});
