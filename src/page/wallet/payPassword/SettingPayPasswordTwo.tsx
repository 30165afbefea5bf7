/*
 * Takes the first entry of a new password and hands it to SettingPayPasswordThree, along with the
 * token that came from the code check. Nothing is sent from here: the digits are needed for the
 * comparison, the token for the request after it.
 */
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PasswordEntry} from './PasswordEntry';

interface Permission {
  token?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SettingPayPasswordTwo: Permission;
  }
}

/** The first entry of a new pay password. */
export class SettingPayPasswordTwo extends BaseCommPage {
  private readonly params = this.getParams<Permission>();

  repeat = (code: string) => this._openPageExit2('SettingPayPasswordThree', {code, token: this.params.token});

  render() {
    return <PasswordEntry page={this} text="请输入支付密码，用于交易资金转出" onFilled={this.repeat} />;
  }
}
