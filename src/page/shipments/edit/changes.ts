import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import type {Step} from '../../widget/page/Run';
import {refreshWaybill} from '../confirm/openingNotice';
import type {EShipmentsSuccess} from '../form/deliverRequests';
import type {FormPage} from '../form/FormPage';
import {LOST, type ShipmentRun} from '../form/outcome';
import type {ShipmentUI} from '../form/ShipmentUI';
import {changesOf} from './EditPage';
import {ReqUpdateDeliverInfoBeforeReceive, ReqUpdateDeliverLTLInfoBeforeReceive} from './editRequests';

/** Whether the order shares its vehicle: then it is corrected by a service of its own. */
export const isShared = ({shipmentsEGoodInfo}: ShipmentUI) => Boolean(shipmentsEGoodInfo?.orderCarpoolingId);

/** Sends the correction of an order of the platform's own, with whatever differs from the form. */
export const sendChanges = (
  run: ShipmentRun,
  more: Partial<ReturnType<typeof changesOf>> = {},
): Promise<BaseResponse<EShipmentsSuccess> | undefined> => {
  const changes = {...changesOf(run), ...more};
  return isShared(run.form)
    ? run.send(new ReqUpdateDeliverLTLInfoBeforeReceive(changes), LOST)
    : run.send(new ReqUpdateDeliverInfoBeforeReceive(changes), LOST);
};

/** The carrier reads what the platform says to it, and the screen set closes. */
export const toldAndFinished = (
  run: ShipmentRun,
  reply?: BaseResponse<ResultData>,
  refreshes = false,
): boolean | Promise<boolean> => {
  if (!reply) return false;
  if (!reply.isSuccess()) return run.refuse(reply.getMsg() || '操作失败，请稍后重试！');
  if (refreshes) refreshWaybill();
  const msg = reply.getMsg() || '修改成功';
  const finished: Step<ShipmentUI, FormPage> = ({page}) => {
    page._finish();
    return true;
  };
  return run.accept(msg, [next => next.ask({msg, canBack: false}), finished]);
};
