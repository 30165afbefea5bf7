/*
 * Shows a popup that asks for an Alipay account and sends it to the platform. The typed text is
 * kept in `account` until `bind` sends it; accepting and declining both end in `close`, which
 * tells the caller through `onClose` whether an account was bound. The popup itself keeps nobody
 * from unloading: `forceBlock` changes the label of one button, and what follows is up to the
 * caller.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {ButtonRow} from '../../widget/Card';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {submit} from '../../widget/page/Run';
import {useVisit} from '../../widget/page/useVisit';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';

class ReqBindAlipayAccount extends service('pps-app/alipayAccount/bind', {alipayAccount: text}, ResultData) {}

interface BillAliPayBindDialogProps {
  orderId: string;
  /** "1": nothing can be unloaded without it. */
  forceBlock: string;
  /**
   * Gets true once the platform has accepted the account, and false when the user declines. A
   * failed try does not call it.
   */
  onClose: (bound: boolean) => void;
}

/**
 * Keeps the visit and the presses of this popup under the same id.
 */
const pageId = 'zfyfzdtc';

/**
 * The parts between asterisks are the marked ones, drawn bold. Each line is also its own React
 * key, so no two lines may be alike.
 */
const STEPS = [
  '1、打开*支付宝APP*，点击右下角*【我的】*',
  '2、点击左上角*头像*',
  '3、点击*支付宝账号*，将完整的*支付宝账号*复制',
  '4、回到*栖木衡远APP*，进行粘贴或直接输入',
];

/** Asks the carrier for the Alipay account to which his freight can be paid. */
export const BillAliPayBindDialog = ({orderId, forceBlock, onClose}: BillAliPayBindDialogProps) => {
  // The input is given no `value`: it keeps its own text and this state follows it. Trimming for
  // the request therefore changes nothing on the screen.
  const [account, setAccount] = useState('');
  const requestParam = {orderid: orderId};
  useVisit(pageId, requestParam);

  const close = (bound: boolean) => {
    onClose(bound);
    onEvent({pageId, tableId: 'zfyfzdtc_zbbd', requestParam});
  };

  const bind = async () => {
    onEvent({pageId, tableId: 'zfyfzdtc_tjbd', requestParam});
    // Pasted text may bring blanks along: " a1 " goes out as "a1". Blanks alone count as no
    // account and end in a toast, without a request.
    const alipayAccount = account.trim();
    if (!alipayAccount) {
      Method.showToast('请输入支付宝账号');
      return;
    }
    const done = await submit(undefined, 'alipay account', new ReqBindAlipayAccount({alipayAccount}), {
      refused: reply => Method.showToast(reply.getMsg() || '绑定失败，请重试'),
      // To bind it twice does no harm.
      lost: () => Method.showToast('网络异常，请重试'),
    });
    // Without an accepted account the popup stays open with the text still in the field, so the
    // user can correct it and press again.
    if (!done) return;
    Method.showToast('绑定成功');
    close(true);
  };

  return (
    <UIPopup disableScrollView canBack={false} showLeftClose={false} title="绑定支付宝提示">
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <Text style={[look.text, styles.text]}>
          按监管要求，请绑定您的支付宝账号，后续运单运费支持结算至您的支付宝账户，具体支付情况以实际到账为准。
        </Text>
        <FormRow label="支付宝账号" required="before">
          <FormInput
            autoCorrect={false}
            maxLength={100}
            placeholder="请输入或粘贴支付宝账号"
            onChangeText={setAccount}
          />
        </FormRow>
        <View style={styles.help}>
          <Text style={look.name}>支付宝账号查询方式</Text>
          {STEPS.map(step => (
            <MarkedText key={step} markStyle={styles.bold} style={look.text} text={step} />
          ))}
          <Text style={look.name}>支付宝APP操作示意</Text>
          <UIImage resizeMode="stretch" source={http.imagUrl(pictures.alipayGuide)} style={styles.guide} />
        </View>
      </ScrollView>
      <ButtonRow
        actions={[
          {
            text: forceBlock === '1' ? '暂不绑定，退出卸货' : '暂不绑定，继续卸货',
            outlined: true,
            // The press does the same in both cases. With `forceBlock` "1" the label warns
            // beforehand that declining ends the unloading.
            onPress: () => close(false),
          },
          {text: '提交绑定', onPress: bind},
        ]}
      />
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  // The buttons stay within reach.
  scroll: {flexShrink: 1},
  text: {paddingHorizontal: 14, paddingBottom: 10, lineHeight: 20},
  help: {gap: 10, padding: 14},
  bold: {fontWeight: 'bold'},
  guide: {width: '100%', height: 670},
});
