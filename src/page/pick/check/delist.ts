import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {openPage} from '../../../core/navigation/openPage';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import {TextUtils} from '../../../core/utils/TextUtils';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {Question} from '../../widget/page/DialogBuilder';
import {query, quiet} from '../../widget/page/exchange';
import {showInstead} from '../../widget/page/showInstead';
import {
  ReqBigCarrierHugeOrderDelist,
  ReqPickBossCyrOrderDelist,
  ReqPickBossHugeOrderDelist,
  ReqPickCyrHugeOrderDelist,
  ReqPickCyrOrderDelist,
  ReqPickCysOrderDelist,
  type RspEOrderID,
} from './delistRequests';
import type {Pick, PickRun, PickStep} from './Pick';
import {sendFields, type SentFields} from './sendFields';

class SendCargoShareOrderReward extends service(
  'ims-app/activity/sendCargoShareOrderReward',
  {cargoType: '1', shareUserId: text, orderId: text},
  ResultData,
) {}

/** Has the person rewarded who shared the order with the user, and tells the host of the pick or bid. */
export const tellOthers = ({record: {shareUserId, orderId}, isBid}: Pick) => {
  if (shareUserId) void query(new SendCargoShareOrderReward({shareUserId, orderId}), quiet);
  OrderPickReactExtension.orderPickEvent(isBid ? 0 : 1);
};

/** What the success screen opens with. */
const outcomeOf = ({record}: Pick, {orderId, receiveAddressFenceFlag, fenceDistance}: RspEOrderID) => ({
  orderId: orderId || record.orderId,
  carrierPolicyFlag: record.carrierPolicyFlag,
  activityShowFlag: '',
  activityInfo: '',
  pickData: JSON.stringify(record),
  endAddress: record.endAddress,
  isVoluntary: record.delistMethod === '0',
  distance: receiveAddressFenceFlag === '1' ? fenceDistance : '-1',
});

export type PickOutcome = ReturnType<typeof outcomeOf>;

/** The deal stands, whatever fails after it. Its outcome takes the place of the form. */
export const acceptDeal = <Name extends ScreenName>(
  run: PickRun,
  told: string,
  screen: Name,
  outcome: DataOf<Name>,
  before: PickStep[] = [],
) => {
  run.form.isAccepted = true;
  return run.accept(told, [now => now.untilShown(), ...before, showInstead(screen, outcome)]);
};

/** The words for certain refusals, in place of the common ones. False: the failure screen tells of it. */
export type Refusal<Data> = (reply: BaseResponse<Data>, pick: Pick) => Question | false | undefined;

const commonRefusal = <Data>(reply: BaseResponse<Data>, {isBid}: Pick): Question | undefined => {
  const msg = reply.getMsg();
  if (!isBid && TextUtils.equals(reply.getCode(), 'OD023058')) return {msg};
  return TextUtils.equals(reply.getCode(), '6666') ? {title: '成交失败', msg, ok: '关闭'} : undefined;
};

/** Tells why the order was not taken. The form stays beneath, with all that was entered. */
export const refuseDeal = <Data>(run: PickRun, reply: BaseResponse<Data>, refusal?: Refusal<Data>) => {
  const question = refusal?.(reply, run.form) ?? commonRefusal(reply, run.form);
  if (question) return run.refuse(question);
  const {pressed, premium} = run.form;
  // The user may leave it to pay what was missing.
  const callBack = () => pressed.keepAttempt(premium);
  openPage('OrderPickOfferFailPage', {title: reply.getMsg(), code: reply.getCode()}, {callBack});
  return false;
};

interface DelistOptions {
  refusal?: Refusal<RspEOrderID>;
  /** Steps between the acceptance and the success screen. */
  after?: (outcome: PickOutcome) => PickStep[];
  /** What the success screen gets beside the usual data. */
  outcome?: DataOf<'OrderPickSuccessPage'>;
}

/** Takes the order. The service depends on the login, and so is chosen last. */
export const delist =
  (
    requestFor: (pick: Pick) => {request: ReqPickCyrOrderDelist['request']},
    options: DelistOptions = {},
  ): PickStep =>
  async run => {
    const reply = await run.send(() => requestFor(run.form).request());
    if (!reply) return false;
    if (!reply.isSuccess()) return refuseDeal(run, reply, options.refusal);
    tellOthers(run.form);
    const outcome = outcomeOf(run.form, reply.data);
    const shown = {...outcome, ...options.outcome};
    return acceptDeal(run, '抢单成功', 'OrderPickSuccessPage', shown, options.after?.(outcome));
  };

/** A carrier, in his own name or for the vehicle owner for whom he drives. */
export const carrierDelist = (pick: Pick, fields: SentFields = sendFields(pick)) => {
  if (pick.drivesForOwner()) return ownerDelist(pick, fields);
  return pick.record.batchType ? new ReqPickCyrHugeOrderDelist(fields) : new ReqPickCyrOrderDelist(fields);
};

export const ownerDelist = (pick: Pick, fields: SentFields = sendFields(pick)) =>
  pick.record.batchType ? new ReqPickBossHugeOrderDelist(fields) : new ReqPickBossCyrOrderDelist(fields);

export const enterpriseDelist = (pick: Pick) => {
  const fields = sendFields(pick);
  return pick.record.batchType ? new ReqBigCarrierHugeOrderDelist(fields) : new ReqPickCysOrderDelist(fields);
};
