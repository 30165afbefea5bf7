import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {UserType} from '../../common/login/UserType';
import type {EVehicle} from '../../common/pick/EVehicle';
import {query, quiet} from '../../widget/page/exchange';
import {licenceNotice, ReqCarrierLicenseTransitionPeriod} from './licenceNotice';
import {
  ReqCheckDeListOrderDocumentExpire,
  ReqQueryUserAndVehicleDelistRiskStates,
  ReqQueryUserAndVehicleStates,
} from './vehicleRequests';

/** What the user hears about a vehicle that he has chosen. None of it takes the vehicle away. */
export const noteVehicle = ({vehicleId, plateNumber}: EVehicle, orderId?: string) => {
  void noteDocuments(vehicleId);
  const driverUserId = UserType.isCarrier() ? Method.getLogin().userId : '';
  void licenceNotice(
    new ReqCarrierLicenseTransitionPeriod({
      driverUserId,
      vehicleId,
      plateNumber,
      checkDelistType: '1',
      orderId,
    }),
  );
};

const noteDocuments = async (vehicleId?: string) => {
  const reply = await query(new ReqCheckDeListOrderDocumentExpire({vehicleId}), quiet);
  if (!reply?.isSuccess() || reply.data.vehicleDocumentExpire !== '1') return;
  Method.showDialog({message: reply.getMsg(), hideCancel: true, okText: '我知道了', cancelable: false});
};

interface Driving {
  orderId: string | undefined;
  driverUserId: string | undefined;
  vehicleId: string | undefined;
}

/** Tells what driver and vehicle lack for the order. `forget` takes the vehicle away again. */
export const noteDriving = async (driving: Driving, forget: () => void) => {
  const reply = await query(new ReqQueryUserAndVehicleStates(driving), quiet);
  if (!reply) return;
  if (reply.isSuccess()) {
    await noteRisk(driving, forget);
    return;
  }
  if (String(reply.getCode()) !== '1111') return;
  const {userErrorState, vehicleErrorState, userVehicleType} = reply.data ?? {};
  const message = reply.getMsg();
  const complete = (okAction: () => void) => Method.showDialog({message, okText: '去完善', okAction});
  if (userErrorState === '1') {
    complete(() => {
      if (userVehicleType === '2') openPage('DriverEmploymentRiskPage');
      else void RouterUtils.skipRouter(RouterUrl.UserAuthentRouter);
    });
  } else if (vehicleErrorState === '1') {
    complete(
      () => void RouterUtils.skipRouter(RouterUrl.CarrierCarRiskV1Router, {vehicleId: driving.vehicleId}),
    );
  } else if (userErrorState === '2' || vehicleErrorState === '2') {
    Method.showDialog({message, hideCancel: true, okText: '联系客服', okAction: Method.openLineServer});
  }
};

const noteRisk = async (driving: Driving, forget: () => void) => {
  const reply = await query(new ReqQueryUserAndVehicleDelistRiskStates(driving), quiet);
  if (!reply?.isSuccess() || reply.data.userAndVehicleRiskStates !== '1') return;
  const {isOperation, riskLimitationDelistFlag, resultMsg: message} = reply.data;
  const mayPick = riskLimitationDelistFlag === '0';
  const common = {message, cancelable: false};
  if (isOperation === '1') {
    Method.showDialog({
      ...common,
      cancelText: '完善资料',
      cancelAction: () => openPage('CertificateManagerPage'),
      okText: mayPick ? '继续提交' : '我知道了',
      okAction: () => {
        if (riskLimitationDelistFlag === '1') forget();
      },
    });
  } else if (mayPick) {
    Method.showDialog({...common, cancelText: '我知道了', cancelAction: forget, okText: '继续提交'});
  } else {
    Method.showDialog({...common, hideCancel: true, okText: '我知道了', okAction: forget});
  }
};
