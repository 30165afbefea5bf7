/*
 * Compares the second entry of a password with the first and, when they agree, sends its digest
 * together with the token from the code check. `compare` runs each time the cells are filled, so a
 * wrong entry can be corrected on the spot. The first entry and the token come as page parameters
 * from SettingPayPasswordTwo.
 */
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {finish} from '../../widget/page/finish';
import {submit} from '../../widget/page/Run';
import {PasswordEntry} from './PasswordEntry';
import {ReqSetPayPwd} from './passwordRequests';

/** Neither field goes into any log. */
interface FirstEntry {
  /**
   * The digits of the first entry as typed, not their digest: `compare` needs them.
   */
  code?: string;
  token?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SettingPayPasswordThree: FirstEntry;
  }
}

/** The second entry of a new pay password: when both agree, it is set. */
export class SettingPayPasswordThree extends BaseCommPage<{showError: boolean}> {
  state = {showError: false};

  private readonly params = this.getParams<FirstEntry>();

  compare = (entry: string) => {
    // Without a first entry nothing typed can be equal, so nothing is sent.
    const showError = entry !== this.params.code;
    // Set on agreement too, which takes away the message of an earlier mismatch.
    this.setState({showError});
    if (!showError) void this.setPayPassword(entry);
  };

  private async setPayPassword(entry: string) {
    const {token} = this.params;
    const done = await submit(
      this,
      'pay password',
      new ReqSetPayPwd({userPwd: TextUtils.md5(entry), token}),
      {refused: 'toast', lost: () => Method.showDialogToast(UNKNOWN)},
    );
    // After a refusal or a lost answer the page stays open.
    if (done) finish(this, {sayIfAway: '支付密码设置成功'});
  }

  render() {
    return (
      <PasswordEntry page={this} text="请再次输入" onFilled={this.compare}>
        {this.state.showError && <Text style={styles.error}>两次输入密码不一致，请重新输入</Text>}
      </PasswordEntry>
    );
  }
}

/**
 * Read only when an answer is lost, by which time the module has been evaluated, so it may stand
 * below the class.
 */
const UNKNOWN = '网络异常，暂时无法确认支付密码是否设置成功。请返回后重新操作，或稍后用新密码尝试。';

const styles = StyleSheet.create({error: {...look.text, color: colour.refused, textAlign: 'center'}});
