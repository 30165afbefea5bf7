/*
 * Asks the service for the licence states of one driver and vehicle and, when they call for it,
 * shows a dialog that leads to the page for updating the papers or lets the user go on. A missing
 * or failed reply ends it in silence. The message itself is the key kept in the form's `notices`,
 * so two vehicles with the same text lead to a single dialog.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {query, quiet} from '../../widget/page/exchange';
import type {PickForm} from '../form/PickForm';

export class RspLicenseTransitionPeriod extends ResultData {
  vehicleAndCarrierLimitationState = '';
  nonferrousMetalsLimitationState = '';
  operationFlag = '';
  isVehicleAndCarrier = '';
}

/** Whether a licence of the driver or the vehicle is in its transition period. */
export class ReqCarrierLicenseTransitionPeriod extends service(
  '/oms-app/carrier/common/queryCarrierStates',
  {...texts('driverUserId', 'vehicleId', 'plateNumber', 'checkDelistType'), orderId: text},
  RspLicenseTransitionPeriod,
) {}

/** Tells of such a licence, once on each form. It holds nobody back. */
export const licenceNotice = async ({notices}: PickForm, request: ReqCarrierLicenseTransitionPeriod) => {
  const reply = await query(request, quiet);
  if (!reply?.isSuccess()) return;
  const {vehicleAndCarrierLimitationState: state, resultMsg: message = '', ...licence} = reply.data;
  // Both conditions must hold: state "1" with "0" for nonferrous metals goes on, while an empty
  // value in either field stops here.
  if (['', '0'].includes(state) || licence.nonferrousMetalsLimitationState !== '0') return;
  if (notices.has(message)) return;
  // No await lies between the check and this line, so two replies that arrive close together can't
  // both show the same message.
  notices.add(message);
  const update = () => {
    const {vehicleId} = request.params;
    if (licence.isVehicleAndCarrier === '1' || !vehicleId) openPage('CertificateManagerPage');
    else openPage('VehicleIdCardManagerPage', {vehicleId});
  };
  // Operation flag "1" with state "1" offers the update; with state "2" the same button just
  // closes the dialog.
  const canUpdate = licence.operationFlag === '1' && state !== '2';
  Method.showDialog({
    message,
    cancelText: canUpdate ? '去更新' : '关闭',
    cancelAction: canUpdate ? update : undefined,
    okText: '继续摘单',
  });
};
