/*
 * Asks several services about the driver and vehicle picked on the form and turns their answers
 * into dialogs. `noteVehicle` starts two checks on the vehicle alone, its documents and its
 * licence; `noteDriving` checks driver and vehicle together, first for missing papers and then for
 * risks. The requests are quiet, and a missing reply ends the check. Only the risk dialogs can
 * change the form, by clearing its vehicle.
 */
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {UserType} from '../../common/login/UserType';
import type {EVehicle} from '../../common/pick/EVehicle';
import {query, quiet} from '../../widget/page/exchange';
import type {PickForm} from '../form/PickForm';
import {licenceNotice, ReqCarrierLicenseTransitionPeriod} from './licenceNotice';
import {
  ReqCheckDeListOrderDocumentExpire,
  ReqQueryUserAndVehicleDelistRiskStates,
  ReqQueryUserAndVehicleStates,
  type ReqUserAndVehicleStates,
} from './vehicleRequests';

/** What the user hears about a vehicle that he has chosen. None of it takes the vehicle away. */
export const noteVehicle = (form: PickForm, vehicle: EVehicle) => {
  // Neither check is awaited, so the caller isn't held up and the order of the two dialogs depends
  // on which reply comes first.
  void noteDocuments(vehicle);
  noteLicence(form, vehicle);
};

const noteLicence = (form: PickForm, {vehicleId, plateNumber}: EVehicle) => {
  // The user's own id goes along only if he is a carrier; otherwise the driver is sent as an empty
  // string.
  const driverUserId = UserType.isCarrier() ? Method.getLogin().userId : '';
  void licenceNotice(
    form,
    new ReqCarrierLicenseTransitionPeriod({
      driverUserId,
      vehicleId,
      plateNumber,
      checkDelistType: '1',
      orderId: form.record.orderId,
    }),
  );
};

export const noteDocuments = async ({vehicleId}: EVehicle) => {
  const reply = await query(new ReqCheckDeListOrderDocumentExpire({vehicleId}), quiet);
  if (!reply?.isSuccess() || reply.data.vehicleDocumentExpire !== '1') return;
  Method.showDialog({message: reply.getMsg(), hideCancel: true, okText: '我知道了', cancelable: false});
};

/** Tells what driver and vehicle lack for the order, unless another vehicle was chosen since. A risk may take it away. */
export const noteDriving = async (
  {record, choices}: PickForm,
  driverUserId: string | undefined,
  vehicleId: string | undefined,
) => {
  const driving = {orderId: record.orderId, driverUserId, vehicleId};
  // Reads the form's current choice on each call, not the one at the start. Without this, a slow
  // reply could speak of a vehicle that the user has since replaced.
  const isChosen = () => choices.now.vehicle?.vehicleId === vehicleId;
  const reply = await query(new ReqQueryUserAndVehicleStates(driving), quiet);
  if (!reply || !isChosen()) return;
  // Risks are asked for only once the papers are in order. The choice is checked again after this
  // second wait, since it may have changed meanwhile.
  if (reply.isSuccess()) {
    const risk = await query(new ReqQueryUserAndVehicleDelistRiskStates(driving), quiet);
    if (risk?.isSuccess() && isChosen()) noteRisk(risk.data, () => choices.put({vehicle: undefined}));
    return;
  }
  // Of the refusals, only code 1111 is explained to the user. `String` makes the comparison hold
  // whether the code is a number or a string.
  if (String(reply.getCode()) !== '1111') return;
  const {userErrorState, vehicleErrorState, userVehicleType} = reply.data ?? {};
  const message = reply.getMsg();
  const complete = (okAction: () => void) => Method.showDialog({message, okText: '去完善', okAction});
  // The order of the cases matters, as one dialog is shown at most. What the user can complete
  // comes before what needs customer service: driver "2" with vehicle "1" opens the vehicle's
  // page, and driver "1" hides any fault of the vehicle until the next check.
  if (userErrorState === '1') {
    complete(() => {
      if (userVehicleType === '2') openPage('DriverEmploymentRiskPage');
      else void RouterUtils.skipRouter(RouterUrl.UserAuthentRouter);
    });
  } else if (vehicleErrorState === '1') {
    complete(() => void RouterUtils.skipRouter(RouterUrl.CarrierCarRiskV1Router, {vehicleId}));
  } else if (userErrorState === '2' || vehicleErrorState === '2') {
    Method.showDialog({message, hideCancel: true, okText: '联系客服', okAction: Method.openLineServer});
  }
};

/**
 * Chooses among three dialogs by whether the user can complete his papers and whether he may still
 * pick. `forget` clears the vehicle from the form.
 */
const noteRisk = (risk: ReqUserAndVehicleStates, forget: () => void) => {
  if (risk.userAndVehicleRiskStates !== '1') return;
  const {isOperation, riskLimitationDelistFlag, resultMsg: message} = risk;
  const mayPick = riskLimitationDelistFlag === '0';
  const common = {message, cancelable: false};
  if (isOperation === '1') {
    Method.showDialog({
      ...common,
      cancelText: '完善资料',
      // Going off to complete the papers leaves the vehicle on the form.
      cancelAction: () => openPage('CertificateManagerPage'),
      okText: mayPick ? '继续提交' : '我知道了',
      // With flag "0" this button means going on, so the vehicle stays. With "1" it merely
      // acknowledges the refusal, and the vehicle is dropped.
      okAction: () => {
        if (riskLimitationDelistFlag === '1') forget();
      },
    });
  } else if (mayPick) {
    // Here the user decides: going on keeps the vehicle, the other button drops it.
    Method.showDialog({...common, cancelText: '我知道了', cancelAction: forget, okText: '继续提交'});
  } else {
    Method.showDialog({...common, hideCancel: true, okText: '我知道了', okAction: forget});
  }
};
