/*
 * Asks the platform whether the receipt can go ahead and turns its answer into a yes or no for the
 * run. A refusal either goes on through another path, by its code, or is told and ends the run. A
 * success can still carry a warning about the distance, which the carrier has to confirm; his
 * consent is remembered on the page, so the next submit passes at once.
 */
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {tellOfAccount} from '../../common/account/tellOfAccount';
import {LoadUnloadCargoModal} from '../../shipments/confirm/LoadUnloadCargoModal';
import {tellRefusedToHost} from '../../shipments/form/ending';
import {filed} from '../form/BillDto';
import {RENEWED} from '../form/BillPage';
import {fieldsOf} from '../form/fieldsOf';
import {ReqCheckMoneyIsEnough} from '../form/receiveRequests';
import type {ReceiptPage, ReceiptRun} from '../form/tonnage';
import type {Run} from '../../widget/page/Run';
import type {BillUI} from '../form/BillUI';
import {CHECK_LOST} from '../form/tonnage';
import {ShipAccountAbnormalMessageText} from './ShipAccountAbnormalMessageText';

/**
 * What this step needs of its page beyond ReceiptPage: the tag, and a flag that it both reads and
 * sets.
 */
interface FarawayPage extends ReceiptPage {
  params: {tag?: string};
  /** The carrier has said why he is far away: it is asked once. */
  hasSubmittedFarawayReason: boolean;
}

/** The photos can be stored until the receipt is possible. */
const mayStore = (run: ReceiptRun, msg: string) => {
  // The images of the form go along to the reservation page, so the carrier needn't take them
  // again.
  const {orderId, images} = run.form;
  return run.refuse({
    msg,
    views: Method.isShipAccountAbnormalMessage(msg) ? (
      <ShipAccountAbnormalMessageText msg={msg} />
    ) : undefined,
    cancel: '知道了',
    ok: '回单预存',
    onOk: () => run.page._openPageExit2('BillReceiptReservationPage', {orderId, images}),
  });
};

/** Whether the shipper can pay, and the vehicle is where it should be. */
export const moneyEnough = async (run: Run<BillUI, FarawayPage>) => {
  const {page, form} = run;
  if (page.hasSubmittedFarawayReason) return true;
  // No reply stops the run; CHECK_LOST is what is passed for that case.
  const reply = await run.query(new ReqCheckMoneyIsEnough(fieldsOf(run)), CHECK_LOST);
  if (!reply) return false;
  if (!reply.isSuccess()) {
    const msg = reply.getMsg() ?? '';
    // These two codes have their own way on and return before the general refusal below, so
    // neither the host nor tellOfAccount is told of them here.
    if (reply.getCode() === '21173') return filed(run);
    if (reply.getCode() === '3999') return mayStore(run, msg);
    tellRefusedToHost(reply, form.detailId, '2');
    tellOfAccount(page, msg);
    return false;
  }
  // Only a flag of '1' is a warning, and a receipt that is sent again passes even then.
  if (reply.data.distanceWarningFlag !== '1' || page.params.tag === RENEWED) return true;

  const goesOn = await run.askView<true>(give => (
    <LoadUnloadCargoModal
      action="Unload"
      orderId={form.orderId}
      onCancel={give}
      onConfirm={() => give(true)}
    />
  ));
  // Both answers are tracked, told apart by the tableId.
  onEvent({pageId: 'BillNormalPage', tableId: goesOn ? '#tv_end_unbill_ok' : '#tv_end_unbill_cancel'});
  // `||=` only ever turns the flag on: a cancel leaves it as it was, and the question comes again
  // with the next submit.
  page.hasSubmittedFarawayReason ||= Boolean(goesOn);
  return Boolean(goesOn);
};
