import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {type Bill, ReqBillConfirm, ReqBillReject} from './billRequests';

const decisions = {
  confirm: {question: '账单已核对无误？', Request: ReqBillConfirm, done: '账单已确认'},
  reject: {question: '是否确定驳回此账单？', Request: ReqBillReject, done: '账单已驳回'},
};

interface Deciding {
  bill: Bill;
  decision: keyof typeof decisions;
  /** Loads the list anew. */
  reload: () => void;
}

/** Confirms or rejects a bill, and that only once: the carrier is paid by it. */
export const decideBill = (page: BaseCommPage, deciding: Deciding) =>
  Run.start(page, `bill ${deciding.bill.checkId}`, [asked, decide], deciding, deciding.bill);

const asked: Step<Deciding> = run =>
  run.ask({msg: decisions[run.form.decision].question, ok: '确定', cancel: '取消'});

const decide: Step<Deciding> = async run => {
  const {bill, decision, reload} = run.form;
  const {Request, done} = decisions[decision];
  const reply = await run.send(new Request({checkId: bill.checkId ?? ''}));
  if (reply?.isSuccess()) return run.accept(done, [showRest]);
  if (reply) return run.refuse({msg: reply.getMsg()});
  // The list knows what has become of it.
  reload();
  return false;
};

const showRest: Step<Deciding> = ({form}) => {
  form.reload();
  return true;
};
