/*
 * Lets the user type the amount of a small transfer and hands it to useApplication as
 * randomAmount. A refusal comes back as a text in the error state, and the popup stays open for
 * another try. That one state also decides which wording the popup, its help link and the help
 * dialog show.
 */
import {useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {tailOf} from '../cards/bankCards';
import {useApplication} from './useApplication';

interface ABCBankMoenyVerifyDialogProps {
  page: BaseCommPage;
  bank?: {bankCardNo?: string};
  onClose: () => void;
}

/**
 * Shown as long as no attempt has been refused: the user is then presumed to be still looking for
 * the transfer.
 */
const NOT_RECEIVED = {
  title: '未收到打款原因',
  reasons: [
    '1.请检查银行账户交易明细，查看小额入账。',
    '2.打款可能略有延迟，请稍等片刻再试。',
    '3.您可以尝试重新发送验证打款。',
  ],
};
/**
 * Takes the place of NOT_RECEIVED once there is an error text.
 */
const WRONG = {
  title: '失败原因',
  reasons: [
    '1.输入金额有误，请核对银行收支明细。',
    '2.银行账户信息（名称/账号）有误。',
    '3.打款尚未到账，请稍后再试。',
  ],
};

/** The bank verifies the user by a small amount that it has paid into his card. */
export const ABCBankMoenyVerifyDialog = ({page, bank, onClose}: ABCBankMoenyVerifyDialogProps) => {
  // Kept as text and sent as typed: an entry of 0.28 goes out as the string "0.28", not as a
  // number or in cents.
  const [amount, setAmount] = useState('');
  // Empty means that nothing has been refused yet. useApplication gets setError as its handler, so
  // a reason such as "金额不符" replaces the explanation with the red row.
  const [error, setError] = useState('');
  const [isHelpOpen, setHelpOpen] = useState(false);
  const apply = useApplication({page, onClose, refused: setError});
  // Chosen anew at each render, so a refusal that arrives while the help is open changes its title
  // and reasons too.
  const help = error ? WRONG : NOT_RECEIVED;
  return (
    <UIPopup title="输入打款验证金额" onClose={onClose}>
      <View style={styles.content}>
        {error ? (
          <View style={styles.row}>
            <UIImage source="red_wh_icon" style={styles.icon} />
            <Text style={styles.error}>{error}</Text>
          </View>
        ) : (
          <Text style={look.text}>
            {`为验证您尾号[${tailOf(bank?.bankCardNo)}]的银行账户，监管行已向该账户发起了一笔小额打款（<1元），预计1-5分钟内到账`}
          </Text>
        )}
        <Text style={look.name}>
          请输入您收到的打款金额<Text style={look.label}>（精确到分）</Text>
          <Text style={look.star}>*</Text>
        </Text>
        <Text style={styles.example}>请按小数填写，例如：0.28</Text>
        <TextInput
          accessibilityLabel="打款金额"
          keyboardType="numeric"
          placeholder="请输入金额数字"
          placeholderTextColor={colour.hint}
          style={[look.box, styles.input]}
          value={amount}
          onChangeText={setAmount}
        />
        <UITouchableOpacity style={styles.row} onPress={() => setHelpOpen(true)}>
          <UIImage source="base_blue_question" style={styles.icon} />
          <Text style={look.link}>{error ? '失败原因' : '未收到打款'}</Text>
        </UITouchableOpacity>
        <UIButton text="提交验证" width="100%" onPress={() => apply({randomAmount: amount})} />
      </View>
      {isHelpOpen && (
        <DialogPanel
          actions={[{text: '我知道了', onPress: () => setHelpOpen(false)}]}
          title={help.title}
          onClose={() => setHelpOpen(false)}
        >
          {help.reasons.map(reason => (
            <Text key={reason} style={look.text}>
              {reason}
            </Text>
          ))}
        </DialogPanel>
      )}
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  content: {gap: 12, paddingHorizontal: 14, paddingVertical: 10},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 15, height: 15},
  error: {...look.text, flex: 1, color: colour.refused},
  example: {...look.text, color: colour.waiting},
  input: {height: 46, fontSize: 16, color: colour.text},
});
