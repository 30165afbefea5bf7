/*
 * Holds the steps by which a user decides, takes back or hands in an application. One step
 * compares the application on screen with a fresh load, one has the sums confirmed, and the rest
 * are built by `sent`, which turns a description of a request into a step that sends it and deals
 * with the reply. All of them read the same matter, the application and the refund choice, from
 * the form of the run.
 */
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import {asText} from '../../../core/utils/objectMapper';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellRefusal} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import type {Step} from '../../widget/page/Run';
import {fireRefreshEvent} from '../breachStates';
import {payCodes, payFirst} from '../payFirst';
import {ReqRetractBreachApply, ReqRetractBreachApplyFor, type Retraction} from '../retraction';
import {
  type Decision,
  ReqDecideBreach,
  ReqDecideBreachFor,
  type ReqQueryBreachApplyDetail,
  ReqSubmitBreachApply,
} from './detailRequests';
import {sumsToConfirm} from './liability';
import type {RspQueryBreachApplyDetail} from './RspQueryBreachApplyDetail';
import {SumsToConfirm} from './SumsToConfirm';

/**
 * `refund` is "1" to give the protection back and "0" to keep it; an empty text means that nothing
 * is chosen.
 */
interface Matter {
  breach: RspQueryBreachApplyDetail;
  refund: string;
}

interface BreachPage extends BaseCommPage {
  detailRequest: () => ReqQueryBreachApplyDetail;
  show: (breach: RspQueryBreachApplyDetail) => void;
}

export type BreachStep = Step<Matter, BreachPage>;

/** The other side may have acted since the screen was opened: the user sees that, and decides anew. */
export const upToDate: BreachStep = async run => {
  const {page, form} = run;
  // A failed load ends the step with false, so an application that could not be compared does not
  // count as unchanged.
  const latest = await run.load(page.detailRequest(), {refused: 'toast'});
  if (!latest) return false;
  if (latest.isSameMatter(form.breach)) return true;
  // The fresh application is shown before the refusal is told, so the user finds the new state
  // behind the message.
  page.show(latest);
  return run.refuse('该申请刚刚有了变化，本次操作未提交，请核对后再处理。');
};

export const sumsConfirmed: BreachStep = run =>
  run.ask({
    views: <SumsToConfirm sums={sumsToConfirm(run.form.breach, run.form.refund)} />,
    cancel: '取消',
  });

interface Sending {
  request: {request: () => Promise<BaseResponse<ResultData>>};
  refused: 'toast' | 'dialog';
  /** The refusals that lead to the wallet. */
  payable?: string[];
}

/** True: nothing is left to ask the user here. */
const sent =
  (describe: (matter: Matter) => Sending): BreachStep =>
  async run => {
    const {page, form} = run;
    const {request, refused, payable = []} = describe(form);
    // The payable codes are handed to the sending as well, because the code of the reply is looked
    // at again below.
    const reply = await run.send(request, {codes: payable, onSent: fireRefreshEvent});
    if (reply?.isSuccess()) finish(page, {say: '处理成功'});
    if (!reply || reply.isSuccess()) return Boolean(reply);
    if (payable.includes(String(reply.getCode()))) {
      // The wallet is not waited for. The step counts as done, but the page is not finished, so
      // the application can be decided again after paying.
      void payFirst(page, reply);
      return true;
    }
    tellRefusal(page, reply, refused);
    return false;
  };

/**
 * Turns null into undefined before the conversion; an amount of 100 goes out as the text "100".
 */
const amountText = (money?: number) => asText(money ?? undefined) as string | undefined;

export const decideBreach = (decision: {decide: Decision; rejectReason?: string}) =>
  sent(({breach, refund}) => {
    // The refund choice counts only with canRefundFlag "1": then "1" is sent as "1" and an empty
    // choice as "0". With canRefundFlag "2" the flag is "0" whatever was chosen.
    const {breachApplyId, orderId, isStop, breachMoney, canRefundFlag} = breach;
    return {
      request: new ReqDecideBreach({
        breachApplyId,
        breachMoney: amountText(breachMoney),
        orderId,
        isStop,
        // A carrier who is not asked keeps his protection.
        cancelPersonalInsuranceFlag: (canRefundFlag === '1' && refund) || '0',
        canRefundFlag: canRefundFlag || undefined,
        ...decision,
      }),
      refused: 'toast',
      payable: ['500001', ...payCodes],
    };
  });

/**
 * Takes no reason and names no payable codes, so each refusal by the service is told in a dialog.
 */
export const decideBreachFor = (decide: Decision) =>
  sent(({breach: {orderId, isStop, breachApplyId}}) => ({
    request: new ReqDecideBreachFor({orderId, decide, isStop, breachApplyId}),
    refused: 'dialog',
  }));

export const retracted = (reason: Retraction) =>
  sent(({breach}) => {
    // orderSource goes only into the TMS request; the other one gets just the two ids and the
    // reason.
    const {orderId, breachApplyId, orderSource} = breach;
    const retraction = {orderId, breachApplyId, ...reason};
    return {
      request: breach.isTMS()
        ? new ReqRetractBreachApplyFor({...retraction, orderSource})
        : new ReqRetractBreachApply(retraction),
      refused: 'toast',
    };
  });

export const submitted = sent(({breach: {breachApplyId, orderSource}}) => ({
  request: new ReqSubmitBreachApply({breachApplyId, orderSource}),
  refused: 'dialog',
  payable: payCodes,
}));
