import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {submit} from '../../widget/page/Run';
import {breachKey} from '../breachStates';
import {ReqApplyPlatformIntervention} from './listRequests';
import type {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

export const openBreach = ({breachApplyId}: RspQueryAllBreachApply) =>
  openPage('OrderViolateDetailApplyingPage', {breachApplyId});

const tellers = {host: Method.showDialogToast, toast: Method.showToast};

/** Hands the application to the platform, and tells by a dialog of the host or by a toast what came of it. */
export const applyIntervention = async (
  page: BaseCommPage,
  {breachApplyId}: RspQueryAllBreachApply,
  refused: keyof typeof tellers,
) => {
  const request = new ReqApplyPlatformIntervention({breachApplyId});
  const done = await submit(page, breachKey(breachApplyId), request, {refused});
  if (done) tellers[refused](done.resultMsg || '已申请平台介入');
};
