/*
 * Carries out what a user can do with a row of a breach list: open its details, take the
 * application back, or call in the platform. Both changes run under the key that `breachKey` makes
 * from the application's id, and hand over the row itself as well. The calling list decides by
 * `refused` how messages appear, and by `reload` what happens to its rows afterwards.
 */
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {Run, type Step, submit} from '../../widget/page/Run';
import {breachKey} from '../breachStates';
import {ReqRetractBreachApply, type Retraction} from '../retraction';
import {RetractSheet} from '../RetractSheet';
import {ReqApplyPlatformIntervention} from './listRequests';
import type {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

export const openBreach = ({breachApplyId}: RspQueryAllBreachApply) =>
  openPage('OrderViolateDetailApplyingPage', {breachApplyId});

/**
 * The keys double as the values allowed for `refused`, so one choice covers both the refusal and
 * the success message of an intervention.
 */
const tellers = {host: Method.showDialogToast, toast: Method.showToast};

interface RetractOptions {
  refused: keyof typeof tellers;
  /** Called after each attempt. */
  reload: (isRetracted: boolean) => void;
  /**
   * A list may send another request, provided it is built from these same fields.
   */
  Request?: new (application: Retraction & {orderId: string; breachApplyId: string}) => ReqRetractBreachApply;
  Sheet?: typeof RetractSheet;
}

const RETRACTED = '取消申请成功';

/**
 * The page may have been left while the request ran; the toast is then skipped, but the step still
 * counts as done.
 */
const told: Step<Retraction> = ({page}) => {
  if (isShown(page)) page._showToast(RETRACTED);
  return true;
};

/** Asks why the application is taken back, and does so. */
export const retractBreach = (
  page: BaseCommPage,
  breach: RspQueryAllBreachApply,
  {refused, reload, Request = ReqRetractBreachApply, Sheet = RetractSheet}: RetractOptions,
) => {
  const {orderId, breachApplyId} = breach;
  // A refused request yields nothing, so `&&` stops here with false and no success is told.
  const retracted: Step<Retraction> = async run =>
    Boolean(await run.submit(new Request({orderId, breachApplyId, ...run.form}), {refused})) &&
    run.accept(RETRACTED, [told]);
  const send = async (reason: Retraction) => {
    const isRetracted = await Run.start(page, breachKey(breachApplyId), [retracted], reason, breach);
    reload(isRetracted);
    // The sheet needs the outcome: after false it stays open with the words typed so far.
    return isRetracted;
  };
  void page.askView(close => <Sheet onClose={() => close()} onConfirm={send} />);
};

/** Hands the application to the platform, and tells by a dialog of the host or by a toast what came of it. */
export const applyIntervention = async (
  page: BaseCommPage,
  breach: RspQueryAllBreachApply,
  refused: keyof typeof tellers,
  reload?: () => void,
) => {
  const {breachApplyId} = breach;
  const request = new ReqApplyPlatformIntervention({breachApplyId});
  const done = await submit(page, breachKey(breachApplyId), request, {
    refused,
    row: breach,
    done: '已申请平台介入',
    reload,
  });
  if (done) tellers[refused](done.resultMsg);
};
