/*
 * Checks a code sent by text message before a pay password may be set or reset. CodeLink calls
 * `sendVerifyCode`, which may ask for the digits of a picture and then send again. The button
 * calls `checkVerifyCode`, and the token from its answer goes on to SettingPayPasswordTwo. Both
 * requests carry the same `moduleType`, fixed when the page is made.
 */
import {StyleSheet, View} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {NumUtil} from '../../../core/utils/NumUtil';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, tellLoss, tellRefusal} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {UIButton} from '../../widget/UIButton';
import {CodeLink} from '../code/CodeLink';
import {CodePurpose, sendVerifyCode} from '../code/sendVerifyCode';
import {ReqCheckCodeQuarro} from './passwordRequests';
import {SMSCodeImageDialog} from './SMSCodeImageDialog';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    /** 1: a forgotten password is reset. */
    SettingPayPasswordOne: {type?: number};
  }
}

/** The service sends no further code before the user has read a picture. */
const PICTURE_WANTED = ['MI300042', 'MI300043'];

/** A code by text message proves who sets the pay password. */
export class SettingPayPasswordOne extends BaseCommPage<{smsCode: string}> {
  /**
   * Empty until something is typed, and as long as it is empty the button is disabled.
   */
  state = {smsCode: ''};

  /**
   * `Number` lets the type come as a number or as text: 1 and '1' mean a reset, while 0, '0' and a
   * missing type (NaN) mean that a password is set.
   */
  private readonly moduleType = Number(this.getParams<{type?: number | string}>().type)
    ? CodePurpose.resetPayPassword
    : CodePurpose.setPayPassword;

  /** True: a code is on its way. */
  sendVerifyCode = async (imageIdentifyCode?: string): Promise<boolean> => {
    // Belongs to one attempt: each call starts with false, and `failed` raises it while the
    // request is awaited.
    let isPictureWanted = false;
    // Without a reply there is nothing to read a code from. A wish for a picture is not told as a
    // refusal, because the dialog below answers it; other refusals appear as a toast.
    const failed = (reply?: BaseResponse<object>) => {
      if (!reply) return;
      isPictureWanted = PICTURE_WANTED.includes(String(reply.getCode()));
      if (!isPictureWanted) tellRefusal(this, reply, 'toast');
    };
    // The imported function, not this method. The method calls itself through `this` further down.
    const isSent = await sendVerifyCode({moduleType: this.moduleType, imageIdentifyCode}, failed);
    if (!isPictureWanted) return isSent;
    const {mobile} = Method.getLogin();
    // Cancelling gives undefined, confirming gives the digits that were typed.
    const imageCode = await this.askView<string>(give => (
      <SMSCodeImageDialog cancel={give} confirm={give} mobile={mobile} />
    ));
    // A wrong picture code can bring the same refusal again, and then the next round shows a new
    // dialog. This goes on until a code is sent, another failure ends it or the user cancels. The
    // result of the last round is what CodeLink gets.
    return imageCode === undefined ? false : this.sendVerifyCode(imageCode);
  };

  /**
   * A refusal is shown as a toast and leaves the typed code in its field, so that the user can
   * correct it. A lost answer is told as well, and in both cases the page stays.
   */
  checkVerifyCode = async () => {
    const {moduleType} = this;
    const checked = await submit(
      this,
      'pay password',
      new ReqCheckCodeQuarro({moduleType, verifyCode: this.state.smsCode}),
      {refused: 'toast', lost: () => tellLoss()},
    );
    // The user may have left while the check was under way, and the next page must not open over
    // another screen.
    if (checked && isShown(this)) this._openPageExit2('SettingPayPasswordTwo', {token: checked.token});
  };

  render() {
    const {smsCode} = this.state;
    return (
      <PageFrame page={this} title="验证手机号码">
        <FormScroll>
          <FormRow label="手机号">
            <FormValue icon={null} placeholder="" value={NumUtil.hideMobile(Method.getLogin().mobile)} />
          </FormRow>
          <FormRow label="验证码">
            <FormInput
              keyboardType="numeric"
              maxLength={6}
              placeholder="请输入验证码"
              value={smsCode}
              onChangeText={code => this.setState({smsCode: code})}
            />
            <View style={styles.link}>
              <CodeLink
                send={this.sendVerifyCode}
                text="获取验证码"
                waitingText={left => `${left}秒后重新获取`}
              />
            </View>
          </FormRow>
          <UIButton
            enabled={Boolean(smsCode)}
            style={styles.next}
            text="下一步"
            onPress={this.checkVerifyCode}
          />
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  link: {justifyContent: 'center', marginLeft: 12},
  next: {marginHorizontal: 14, marginTop: 30},
});
