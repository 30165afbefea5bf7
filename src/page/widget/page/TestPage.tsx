/*
 * One press on the pay button does two things in a fixed order: it opens the success screen with a
 * made-up order, then runs a one-step payment with the typed token. The token lives in the state,
 * which the input writes and `pay` reads at the press.
 */
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {colour, look} from '../look';
import {UIButton} from '../UIButton';
import {UITouchableOpacity} from '../UITouchableOpacity';
import {BaseCommPage} from './BaseCommPage';
import {PageFrame} from './PageFrame';
import {Run, type Step} from './Run';

const testOrder = {orderId: '102506120831045001', endAddress: '测试地址'};

/** For developers: the bank's payment app with a token typed in by hand, and two screens that need an order. */
export class TestPage extends BaseCommPage<{token: string}> {
  state = {token: ''};
  /** Not used, but reading them writes to the log what the host sent. */
  params = this.getParams();

  pay = async () => {
    const {token} = this.state;
    // Opened ahead of the token check, so an empty token still shows the success screen. The
    // payment's dialog then appears over it.
    openPage('ShipmentsSuccessPage', testOrder);
    if (TextUtils.isEmpty(token)) return;

    // An answer with a failure code counts as an answer too: code 9999 is shown as
    // "code=9999,msg=…" and the step gives true. Without an answer nothing is shown here and the
    // step gives false.
    const paid: Step = async run => {
      const answer = await run.send(() => Method.startPayBankABC(token));
      if (answer) Method.showDialogToast(`code=${answer.code},msg=${answer.msg}`);
      return Boolean(answer);
    };
    await Run.start(this, 'test payment', [paid]);
  };

  render() {
    return (
      <PageFrame page={this} style={styles.page} title="测试页面">
        <View style={styles.content}>
          <TextInput
            placeholder="请输入农行TOKENID"
            style={styles.input}
            value={this.state.token}
            onChangeText={token => this.setState({token})}
          />
          <UIButton text="支付提交" width={150} onPress={this.pay} />
          <UITouchableOpacity activeOpacity={0.8} onPress={() => openPage('BreachStart')}>
            <Text>违约发起</Text>
          </UITouchableOpacity>
        </View>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  content: {gap: 15, padding: 15},
  input: {...look.text, height: 45, borderWidth: 1, borderColor: colour.label},
});
