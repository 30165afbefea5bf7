/*
 * Takes the amount that the user has received, cleans it at each keystroke, and has it compared in
 * a run of two steps under the card's key. The first step holds the run to the amount entered; the
 * second loads the user's name and sends it with the amount and the card's id. A success and the
 * last failed try each open a result page and call `callBack`. Other answers become a warning in
 * the sheet, or a dialog when the sheet is gone.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {REFUSED} from '../../../core/words';
import {ReqQueryUserBriefInfo} from '../../common/account/ReqQueryUserBriefInfo';
import {holdTo} from '../../widget/form/firstSteps';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {useStillOpen} from '../../widget/page/useStillOpen';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import type {RsqBankList} from './bankCards';
import {cardKey} from './cardChanges';
import {ReqVerifyPaymentResult} from './cardRequests';

interface WalletBankVerifyDialogProps {
  page: BaseCommPage;
  item: RsqBankList;
  /** The card is verified, or will never be. */
  callBack: () => void;
  closeCallBack: () => void;
}

/** No further try is left. */
const FAILED = '0001';
const ENTERPRISE = '3';

/** The bank has paid a small amount into a card: the user who can name it owns the card. There are two tries. */
export const WalletBankVerifyDialog = ({
  page,
  item,
  callBack,
  closeCallBack,
}: WalletBankVerifyDialogProps) => {
  const [amount, setAmount] = useState('');
  // Kept in step with `amount` by `change`. The steps of a run outlive the render that started
  // them and would see that render's state; the ref gives them the amount as it is now.
  const entered = useRef(amount);
  const [warning, setWarning] = useState('');
  const stillOpen = useStillOpen();

  const change = (text: string) => {
    entered.current = cleanAmount(text);
    setAmount(entered.current);
  };

  const compare: Step = async run => {
    const user = await run.load(new ReqQueryUserBriefInfo());
    // Asked before the amount goes out, because sending it can cost one of the two tries. A sheet
    // closed while the name was loading ends the run without that cost.
    if (!user || !(await stillOpen())) return false;
    const realName = TextUtils.equals(user.userType, ENTERPRISE) ? user.businessLicenseName : user.memberName;
    // For a request whose outcome is unknown: the try may have counted. So the sheet does not stay
    // for another one; `callBack` leads back to the reloaded list, where the card's state can be
    // seen.
    const lost = () => {
      Method.showDialogToast('网络异常，暂时无法确认认证结果。请先在银行卡列表中查看该卡是否已认证。');
      callBack();
    };
    const request = new ReqVerifyPaymentResult({cardId: item.cid, realName, validateAmt: entered.current});
    const reply = await run.send(request, {lost});
    if (!reply) return false;
    const {resultCode, resultMsg} = reply.data ?? {};
    // This code decides the page before success does. Any other unsuccessful code, such as "1111",
    // falls to the last branch and leaves the sheet open for a further try.
    const isFailed = TextUtils.equals(resultCode, FAILED);
    if (reply.isSuccess() || isFailed) {
      openPage(isFailed ? 'WalletBankVerifyFailedPage' : 'WalletBankVerifySuccessPage', {item});
      callBack();
    } else {
      setWarning(resultMsg ?? '');
      // The dialog covers two cases: a reply without `resultMsg`, which leaves the warning line
      // empty, and a sheet closed meanwhile, where nobody would see the warning.
      if (!resultMsg || !(await stillOpen())) Method.showDialogToast(reply.getMsg() || REFUSED);
    }
    return reply.isSuccess();
  };

  return (
    <UIPopup
      showSubTitle
      canBack={false}
      subTitle="确定"
      title="金额校验"
      onClose={closeCallBack}
      onSubCallBack={() => void Run.start(page, cardKey(item), [holdTo(() => entered.current), compare])}
    >
      <View style={styles.content}>
        <Text style={look.label}>
          请输入您收到的金额数字（如：0.01元，则输入“0.01” ），您有 2 次验证机会，若金额输入错误超过 2
          次须重新认证
        </Text>
        <View style={styles.row}>
          <Text style={look.text}>金额验证：</Text>
          <TextInput
            accessibilityLabel="金额验证"
            keyboardType="numeric"
            placeholder="请输入金额数字"
            placeholderTextColor={colour.hint}
            style={[look.box, styles.input]}
            value={amount}
            onChangeText={change}
          />
          <Text style={look.text}>元</Text>
        </View>
        {warning !== '' && (
          <View style={styles.row}>
            <UIImage source="invoice_icon_5" style={styles.icon} />
            <Text style={styles.warning}>{warning}</Text>
          </View>
        )}
      </View>
    </UIPopup>
  );
};

/**
 * Counts the point as well. The cut comes after the leading zeros are gone: "000.28" first becomes
 * "0.28" and keeps its last digit, while an earlier cut would leave "000.2".
 */
const LONGEST = 5;

/** An amount below one yuan, whatever was typed or pasted. */
export const cleanAmount = (text: string) => {
  const digits = text.replace(/[^\d.]/g, '');
  const lastPoint = digits.lastIndexOf('.');
  // With more than one point the last is dropped, which while typing at the end is the new one:
  // "1.2." has points at 1 and 3, loses the one at 3 and reads "1.2".
  const isExtra = digits.indexOf('.') !== lastPoint;
  return (isExtra ? digits.slice(0, lastPoint) + digits.slice(lastPoint + 1) : digits)
    .replace(/^0+(?=\d)/, '')
    .replace(/^\./, '0.')
    .slice(0, LONGEST);
};

const styles = StyleSheet.create({
  content: {gap: 14, paddingHorizontal: 14, paddingVertical: 10},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  input: {flex: 1, minWidth: 0, height: 44, color: colour.text, fontSize: 16},
  icon: {width: 16, height: 16},
  warning: {...look.text, flex: 1, color: colour.waiting},
});
