/*
 * Holds the checks and questions between the submit button and a sent application, and the sending
 * itself. Each step resolves to whether the user may go on, so false ends the attempt. `sent` has
 * to come last, since it alone submits; a success closes the page, while a lack of money leads on
 * to the wallet.
 */
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {finish} from '../../widget/page/finish';
import {openTransferIn, payCodes, payFirst} from '../payFirst';
import {checkHandleConsultation, checkOrderChangeInfo} from './applyRequests';
import type {Application, ApplyStep, BreachFormPage} from './BreachFormPage';

interface GeneralPage extends BreachFormPage {
  postAddViolate: (application: Application) => Promise<BaseResponse<ResultData>>;
  showApplications: () => void;
}

type GeneralStep = ApplyStep<GeneralPage>;

export const notHandledYet: GeneralStep = async run => {
  const {modeType} = run.form.config;
  const found = await run.load(checkHandleConsultation({orderId: run.page.orderId, modeType}), {
    refused: 'host',
  });
  // An answer without the flag lets the user pass, but a failed request yields no answer and must
  // stop him; a plain true would let both through.
  if (!found?.flag) return Boolean(found);
  return run.ask({
    msg: '该运单已在平台违约处理中，是否仍要发起违约申请？',
    cancel: '暂不发起',
    ok: '仍要发起',
  });
};

export const notBeingChanged: GeneralStep = async run => {
  const {config, form} = run.form;
  const found = await run.load(
    checkOrderChangeInfo({
      orderId: run.page.orderId,
      modeType: config.modeType,
      stopFlag: form.isStop === '1',
    }),
    {refused: 'host'},
  );
  if (TextUtils.equals(found?.flag, '1')) {
    Method.showDialogToast('运单承运人变更中，无法发起违约申请!');
    return false;
  }
  // '2' leaves the decision to the user and other flags pass. Without an answer the result is
  // false, as above.
  return TextUtils.equals(found?.flag, '2')
    ? run.ask({msg: '运单信息变更中，运单取消后将无法变更运单信息！', cancel: '取消'})
    : Boolean(found);
};

/**
 * Just a real `true` raises the question; a null `person` or a string passes at once.
 */
export const protectionMayEnd: GeneralStep = run =>
  run.form.config.person?.personalAccidentPolicyMoneyFlag !== true ||
  run.ask({
    msg: '此运单已购买人身安全保障服务，摘单6小时内发起取消运单服务会自动终止，请确认是否发起',
    cancel: '取消',
  });

/** The account lacks money. */
const NO_MONEY = '3333';

export const sent: GeneralStep = async run => {
  const {page} = run;
  const reply = await run.send(() => page.postAddViolate(run.form), {
    done: '提交成功',
    codes: [NO_MONEY, ...payCodes],
  });
  // Refusals with codes other than those listed end here; the listed ones come back as a reply, to
  // be dealt with below.
  if (!reply) return false;
  const code = String(reply.getCode());
  if (reply.isSuccess()) {
    finish(page, {say: reply.getMsg()});
    return true;
  }
  if (code === NO_MONEY) {
    return run.refuse({msg: reply.getMsg(), cancel: '取消', ok: '去转入', onOk: openTransferIn});
  }
  if (payCodes.includes(code)) {
    // Not awaited: the step reports at once that nothing was sent, and paying goes its own way.
    void payFirst(page, reply, page.showApplications);
  } else {
    Method.showDialogToast(reply.getMsg() || '提交失败');
  }
  return false;
};
