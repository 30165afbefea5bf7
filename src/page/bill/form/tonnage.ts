import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {REFUSED} from '../../../core/words';
import type {Run, Step} from '../../widget/page/Run';
import type {BillPage} from './BillPage';
import type {BillUI} from './BillUI';
import {enterAnew} from './enterAnew';
import {correctedShipment} from './fieldsOf';
import {ReqCheckReceiveAndDeliveryTonnage} from './receiveRequests';

/** A screen may lead to the photos of the shipment. */
export interface ReceiptPage extends BillPage {
  openBillPhoto?: () => void;
}

export type ReceiptRun = Run<BillUI, ReceiptPage>;
export type ReceiptStep = Step<BillUI, ReceiptPage>;

/** The photos of the shipment have to be mended. */
export const photosWanted = async (run: ReceiptRun, reply: BaseResponse<object>) => {
  await run.refuse(reply.getMsg() || '请检查发货照片');
  if (run.page.isUIWorking()) run.page.openBillPhoto?.();
  return false;
};

/** What a check before the receipt says when no answer came. */
export const CHECK_LOST = {lost: '收货异常,请重试！'};

/** Compares what was unloaded with what was loaded. Where they differ, the carrier decides. */
export const tonnageRight =
  (refused: 'toast' | 'dialog'): ReceiptStep =>
  async run => {
    const {form} = run;
    const check = new ReqCheckReceiveAndDeliveryTonnage({
      detailId: form.detailId,
      receiveWeight: form.receiveWeight,
      deliverDataObj: correctedShipment(form),
    });
    const reply = await run.query(check, CHECK_LOST);
    if (!reply || reply.isSuccess()) return Boolean(reply);
    const msg = reply.getMsg() || REFUSED;
    if (reply.getCode() === '300') {
      return run.ask({msg, cancel: '重新输入', onCancel: enterAnew, ok: '确认无误'});
    }
    if (reply.getCode() === '21386') return photosWanted(run, reply);
    if (refused === 'dialog') return run.refuse(msg);
    Method.showToast(msg);
    return false;
  };
