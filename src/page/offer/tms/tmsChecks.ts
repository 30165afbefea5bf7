/*
 * Asks the services whether a vehicle, a driver and an account are fit for an order of a shipper's
 * own system, and whether the order can still be had. Each step reads the form from its run and
 * resolves to true to let the pick go on or to false to stop it. A refusal is shown as a dialog,
 * with a button to mend the matter where the service allows that. The account step is built from
 * further steps and runs them itself, which is how canBeTaken comes to be asked only once an
 * account is known to exist.
 */
import {ResultData} from '../../../core/http/ResultData';
import {optional, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {hotline} from '../../common/hotline';
import {UserReactExtension} from '../../common/login/UserReactExtension';
import {type PickRun, type PickStep, when} from '../../pick/check/Pick';
import {ReqQueryDeistExtractCommissionMoney} from './feeRequests';

/**
 * A vehicleSubjectSwitchFlag of "1" stops the pick. Only then does operationFlag count: "1" adds a
 * button that leads to the update page, anything else leaves the bare message.
 */
class RspVehicleSubjectSwitch extends ResultData {
  vehicleSubjectSwitchFlag = '';
  operationFlag = '';
}

class ReqQueryCarrierVehicleSubjectSwitchOld extends service(
  'oms-app/carrier/common/queryCarrierVehicleSubjectSwitch',
  {orderId: text, setId: text, vehicleId: text, sourceId: text, consignorUserId: text},
  RspVehicleSubjectSwitch,
) {}

/** The vehicle may have to be registered for another business. */
export const queryCarrierVehicleSubjectSwitchTms = when(
  ({vehicleId}) => vehicleId !== '',
  async run => {
    const {record, vehicleId} = run.form;
    const {orderId, setId, sourceId, consignorUserId} = record;
    const request = {orderId, setId, vehicleId, sourceId, consignorUserId};
    const check = await run.load(new ReqQueryCarrierVehicleSubjectSwitchOld(request));
    // Without an answer this gives false and the pick stops. With an answer whose flag is "0" or
    // empty it gives true.
    if (check?.vehicleSubjectSwitchFlag !== '1') return Boolean(check);
    const {resultMsg: msg, operationFlag} = check;
    if (operationFlag !== '1') return run.refuse({msg});
    const update = () => openPage('ExpiredTransportBusinessUpdatePage', {vehicleId});
    return run.refuse({msg, cancel: '取消', ok: '去处理', onOk: update});
  },
);

class RspTmsUserAndVehicleState extends ResultData {
  /** "1": something is wrong with the papers. */
  userAndVehicleState = '';
  /** "1": the user can mend it. */
  operationFlag = '';
  /** "2": the papers of the vehicle, else the driver's own. */
  userAndVehicleType = '';
}

class ReqQueryWhTmsUserAndVehicleState extends service(
  'oms-app/carrier/common/queryWhTmsUserAndVehicleState',
  // The service spells it so.
  {consignorUserId: text, sourceId: text, vehicleId: text, drierUserId: optional(text)},
  RspTmsUserAndVehicleState,
) {}

/** Whether the shipper's system takes the driver and his vehicle. */
export const tmsPapers: PickStep = async run => {
  const {record, vehicleId, driverId} = run.form;
  const {consignorUserId, sourceId} = record;
  const check = await run.load(
    new ReqQueryWhTmsUserAndVehicleState({consignorUserId, sourceId, vehicleId, drierUserId: driverId}),
  );
  if (check?.userAndVehicleState !== '1') return Boolean(check);
  const {resultMsg: msg, operationFlag, userAndVehicleType} = check;
  if (operationFlag !== '1') return run.refuse({msg});
  // The order of the two calls matters: the vehicle's own page is opened last, so it lies on top,
  // and going back from it leads to the certificates at tab 1.
  const mend = () => {
    const isVehicles = userAndVehicleType === '2';
    openPage('CertificateManagerPage', {tabIndex: isVehicles ? 1 : 0});
    if (isVehicles) openPage('VehicleIdCardManagerPage', {vehicleId});
  };
  return run.refuse({msg, cancel: '取消', ok: '去处理', onOk: mend});
};

class RspProcessOrderPay extends ResultData {
  /** Of a user without an account: "1" customer service helps, "2" he can open one himself. */
  operateType = '';
}

class ReqCheckHaveAccountState extends service(
  'oms-app/carrier/common/checkHaveAccountState',
  {sourceId: text, consignorUserId: text},
  RspProcessOrderPay,
) {}

class ReqOpenAccount extends service('oms-app/carrier/common/openAccount', {}, ResultData) {}

const GIVE_UP = '放弃抢单';

/** Opens an account for the payment, as often as the user wants to try. */
const openAccount = async (run: PickRun, msg: string | undefined, button: string): Promise<boolean> => {
  // The buttons are the other way round than usual: the cancel button carries the wish to go on
  // and yields true, while the ok button gives up. Whoever changes the dialog must keep the
  // handlers with their texts.
  const isWanted = await run.ask({
    title: '',
    msg,
    cancel: button,
    onCancel: () => true,
    ok: GIVE_UP,
    onOk: () => false,
  });
  if (!isWanted) return false;
  const reply = await run.send(new ReqOpenAccount());
  // No reply at all ends the attempt. Only a reply that refuses leads to another question.
  if (!reply) return false;
  // After a refusal the function calls itself with the new message, such as 开户失败, and the button
  // 重新开户. Each round waits for a tap, so it cannot repeat by itself.
  return reply.isSuccess() || openAccount(run, reply.getMsg(), '重新开户');
};

/** Deposit and fee are paid from an account. For a user who has one, the further checks follow. */
export const account =
  (...checks: PickStep[]): PickStep =>
  async run => {
    const {sourceId, consignorUserId} = run.form.record;
    const reply = await run.query(new ReqCheckHaveAccountState({sourceId, consignorUserId}));
    if (!reply) return false;
    if (reply.isSuccess()) return run.go(checks);
    const msg = reply.getMsg();
    // A refused reply may come without data. The type is then undefined and the user gets the
    // plain message below.
    const {operateType} = reply.data ?? {};
    if (operateType === '2') return openAccount(run, msg, '确定开户');
    if (operateType !== '1') return run.refuse({msg});
    const call = () => void Method.callPhone(hotline.customerService);
    // Here too the cancel button does the work, calling customer service. The pick stops whichever
    // button is pressed.
    return run.refuse({title: '', msg, cancel: '联系客服', onCancel: call, ok: GIVE_UP});
  };

class ReqCarrierOrdDelistPreCheck extends service(
  'oms-app/order/carrier/carrierOrdDelistPreCheck',
  {
    sourceId: text,
    consignorUserId: text,
    vehicleId: text,
    plateNumber: text,
    driverUserId: text,
    driverUserName: text,
    appLongitude: text,
    appLatitude: text,
    commissionMoney: text,
    commissionFreeFlag: text,
  },
  ResultData,
) {}

/**
 * Replaces the handling of a lost reply with nothing, for look-ups whose failure should not
 * disturb the user.
 */
const silently = {lost: () => {}};

/** Whether the order can still be had, before anything is paid for it. */
export const canBeTaken: PickStep = async run => {
  const {record, vehicleId, plateNumber, position} = run.form;
  const {sourceId, consignorUserId} = record;
  const user = await run.query(UserReactExtension.getUser, silently);
  const fees = await run.query(
    new ReqQueryDeistExtractCommissionMoney({consignorUserId, sourceId}),
    silently,
  );
  // A lost reply and a refused one both end in the empty object, so the check is still sent, with
  // an empty fee and flag '2'. A fee of '38.5' goes out as '38.5' and '2', but as '0' and '1' if
  // avoidCommissionFlag is '1'.
  const {commissionMoney = '', avoidCommissionFlag} = (fees?.isSuccess() && fees.data) || {};
  const isFree = avoidCommissionFlag === '1';
  const check = new ReqCarrierOrdDelistPreCheck({
    sourceId,
    consignorUserId,
    vehicleId,
    plateNumber,
    driverUserId: user?.userId ?? '',
    driverUserName: user?.userName ?? '',
    appLongitude: position.longitude,
    appLatitude: position.latitude,
    commissionMoney: isFree ? '0' : commissionMoney,
    commissionFreeFlag: isFree ? '1' : '2',
  });
  // Not silent, unlike the two look-ups above, because this answer decides whether the pick goes
  // on.
  const reply = await run.query(check);
  if (!reply || reply.isSuccess()) return Boolean(reply);
  return run.refuse(reply.getMsg() || '校验失败，请稍后重试');
};
