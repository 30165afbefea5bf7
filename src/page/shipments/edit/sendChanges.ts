import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import type {EShipmentsSuccess} from '../form/deliverRequests';
import {refreshWaybill, refuseBy, toldAndLeft} from '../form/ending';
import {LOST, type ShipmentRun} from '../form/outcome';
import type {ShipmentUI} from '../form/ShipmentUI';
import {changesOf} from './EditPage';
import {ReqUpdateDeliverInfoBeforeReceive, ReqUpdateDeliverLTLInfoBeforeReceive} from './editRequests';

/** What a correction says when no answer came, and when the service has no words for its success. */
export const CORRECTED = {...LOST, done: '修改成功'};

/** Whether the order shares its vehicle: then it is corrected by a service of its own. */
export const isShared = ({shipmentsEGoodInfo}: ShipmentUI) => Boolean(shipmentsEGoodInfo?.orderCarpoolingId);

/** Sends the correction of an order of the platform's own, with whatever differs from the form. */
export const sendChanges = (
  run: ShipmentRun,
  more: Partial<ReturnType<typeof changesOf>> = {},
): Promise<BaseResponse<EShipmentsSuccess> | undefined> => {
  const changes = {...changesOf(run), ...more};
  return isShared(run.form)
    ? run.send(new ReqUpdateDeliverLTLInfoBeforeReceive(changes), CORRECTED)
    : run.send(new ReqUpdateDeliverInfoBeforeReceive(changes), CORRECTED);
};

/** The carrier reads what the platform says to it, and the screen set closes. */
export const toldAndFinished = (run: ShipmentRun, reply?: BaseResponse<ResultData>, refreshes = false) => {
  if (!reply) return false;
  if (!reply.isSuccess()) return refuseBy(run, reply);
  if (refreshes) refreshWaybill();
  return toldAndLeft(run, reply.getMsg(), page => page._finish());
};
