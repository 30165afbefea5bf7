/*
 * Offers one row, whose press closes the supervision account in a chain of steps: confirm, send,
 * tell, leave. The page's parameters become the form of the run and from there fill the request.
 * The service reports the outcome in a field of its own, which decides between refusal and
 * success. Other screens hear of the closing as soon as it is confirmed, before the user has
 * answered the last dialog.
 */
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UserType} from '../../common/login/UserType';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {ACCOUNT, accountChanges} from '../opening/account';

class RspAccountClosure extends ResultData {
  isSuccessful?: string;
}

/**
 * The values are defaults, and the run's form replaces `channelType` and `subsidiaryId` where it
 * has them. The login fields are functions because the user is not fixed when the module loads.
 */
class ReqAccountClosure extends service(
  'ams-app/process/regulatoryAccountClosure',
  {
    channelType: '2',
    userType: () => (UserType.isBoss() ? '10' : '2'),
    subsidiaryId: '',
    operUserId: () => Method.getLogin().userId,
    operUserType: () => Method.getLogin().userType,
    operUserName: () => Method.getLogin().userName,
    operUserMobile: () => Method.getLogin().mobile,
    operRealName: () => Method.getLogin().userName,
  },
  RspAccountClosure,
) {
  /** This service tells the outcome by `isSuccessful`, and may leave out the result code. */
  override handleResponse({data}: BaseResponse<RspAccountClosure>) {
    // Nothing to translate: the result code stays as it came.
    if (!data || TextUtils.isEmpty(data.isSuccessful)) return;
    // Fills in a missing code only: '1' gives '0000', '0' gives 'refused'. A reply with '0000' and
    // `isSuccessful` '0' keeps its '0000', which is why `closed` looks at the field again.
    data.resultCode ||= TextUtils.equals(data.isSuccessful, 1) ? '0000' : 'refused';
  }
}

interface SettingParams {
  subsidiaryId?: string;
  channelType?: string;
}

/**
 * Adds the parameters to the shared type of the screens, so that the compiler knows them under
 * this page's name.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WalletSetting: SettingParams;
  }
}

/** Closes the supervision account. */
export class WalletSetting extends BaseCommPage {
  private readonly params = this.getParams<SettingParams>();

  /**
   * The steps are constants further down. That works because the arrow function reads them on the
   * press, when the module has been evaluated.
   */
  onDestroy = () => Run.start(this, ACCOUNT, [agreed, closed], this.params);

  render() {
    return (
      <PageFrame page={this} title="迅捷货廊结算舟设置">
        <FormRow label="监管账户注销申请" onPress={this.onDestroy}>
          <FormValue placeholder="" />
        </FormRow>
      </PageFrame>
    );
  }
}

/**
 * The answer is the result of the step, so a user who cancels ends the run before anything is
 * sent.
 */
const agreed: Step = run =>
  run.ask({
    title: '注销确认',
    msg: '监管账户注销后，您后续将不能在 [迅捷货廊] 专区发布运单，请确认是否继续申请注销？',
    cancel: '取消',
    ok: '确认注销',
  });

const closed: Step<SettingParams> = async run => {
  // A refusal, too, comes as a success. Without a message it must not be told as one.
  const reply = await run.send(new ReqAccountClosure(run.form), {done: ''});
  if (!reply) return false;
  // A reply without data has no `isSuccessful`, and so counts as a refusal with the general text.
  const {isSuccessful, resultMsg} = reply.data ?? {};
  if (!TextUtils.equals(isSuccessful, 1)) {
    return run.refuse({title: '暂不能注销', msg: resultMsg || '操作失败', ok: '知道了'});
  }
  // Comes before the last dialog, so that the wallet home reloads even if the user has already
  // gone back to it.
  accountChanges.tell();
  return run.accept(CLOSED, [told]);
};

/**
 * Used twice: as the message of the accepted run, and in the dialog for a user who is still on the
 * page.
 */
const CLOSED = '您的监管账户已成功注销！';

/**
 * Leaves after the dialog is answered, otherwise the message would go with the page.
 */
const told: Step = async run => {
  await run.ask({msg: CLOSED, ok: '知道了'});
  leave(run.page);
  return true;
};
