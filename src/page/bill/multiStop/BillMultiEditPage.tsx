/*
 * Reuses the receipt screen of a single stop for correcting it: loading, form and layout are
 * inherited, while the steps shrink to one update request, without a position, a check by the back
 * end or a settlement card.
 */
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {toldAndLeft} from '../../shipments/form/ending';
import {LOST} from '../form/BillDto';
import {BillMultiPage, lineOf, type LineStep} from './BillMultiPage';
import {ReqUpdateMultiReceive} from './multiReceipt';

const changed: LineStep = async run => {
  // Without a reply the step yields false.
  const done = await run.submit(new ReqUpdateMultiReceive(lineOf(run)), LOST);
  return Boolean(done) && toldAndLeft(run, done?.resultMsg);
};

/** Corrects what was unloaded at one of several stops. */
export class BillMultiEditPage extends BillMultiPage {
  isRepeatable = true;
  protected readonly texts = {title: '回单信息修改', button: '确认卸货'};
  protected readonly steps = [changed];
  protected readonly gate = [];
  protected readonly isPaid = false;
  protected tellRefused = (reply: BaseResponse<object>) => this._showMsgDialog(reply.getMsg());
  protected leaveId = '';
  protected leaveQuestion = '确认收货未完成修改，您确认要离开？';
}
