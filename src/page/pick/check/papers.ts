/*
 * Checks the papers and photos of driver and vehicle, and leads the user to the page where he can
 * put right what is missing. Most steps send one request and turn its flag into going on, a
 * question or a refusal. Two values on the form tie steps together: `personPhoto` writes
 * `record.bossUserId`, which `affiliation` hands to its page, and `transport` writes `isWarned`,
 * which `recentPicks` reads. The order in which these steps run therefore matters.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {submit} from '../../widget/page/Run';
import {RspLicenseTransitionPeriod} from '../vehicle/licenceNotice';
import {type Pick, type PickRun, type PickStep, when} from './Pick';

class RspCheckPersonVehiclePhoto extends ResultData {
  canContinueFlag = '';
}

/**
 * `checkSource` is fixed here, so callers leave it out and give only order and vehicle.
 */
class ReqCheckPersonVehiclePhoto extends service(
  'oms-app/carrier/common/checkPersonVehiclePhoto',
  {orderId: text, checkSource: '1', vehicleId: text, plateNumber: text},
  RspCheckPersonVehiclePhoto,
) {}

class RspCheckVehicleAffiliatedCompany extends ResultData {
  needSignAttachment = '';
}

export class ReqCheckVehicleAffiliatedCompany extends service(
  'oms-app/carrier/common/checkVehicleAffiliatedCompany',
  {orderId: text, checkSource: '1', vehicleId: text, plateNumber: text},
  RspCheckVehicleAffiliatedCompany,
) {}

/**
 * Both photo steps send this same request but read the flag in opposite ways, so their comparisons
 * must not be merged.
 */
const photoCheck = ({record: {orderId}, vehicleId, plateNumber}: Pick) =>
  new ReqCheckPersonVehiclePhoto({orderId, vehicleId, plateNumber});

/** A photo of the driver with his vehicle. */
export const personPhoto: PickStep = async run => {
  const {record, vehicleId} = run.form;
  // Has to be set before the dialog below picks its buttons and before `affiliation` runs. As it
  // comes ahead of the query, it is on the record even when the query fails.
  record.bossUserId = Method.getLogin().carrierBossId ?? '';
  const check = await run.load(photoCheck(run.form));
  // Here "1" means that there is something to tell the user. Another flag lets him pass, and a
  // missing answer ends the step with false.
  if (check?.canContinueFlag !== '1') return Boolean(check);
  // The user may go on either way. Only the other button differs: with a `bossUserId` it just
  // declines, without one it also opens the page for the photo.
  return run.ask({
    msg: check.resultMsg,
    ok: '继续摘单',
    ...(record.bossUserId
      ? {cancel: '暂不摘单'}
      : {cancel: '立刻上传', onCancel: () => openPage('PersonPhotoGroupPage', {mode: 3, vehicleId})}),
  });
};

/** The same photo for an order that was handed on, where the flag "1" says that nothing is missing. */
export const handoverPhoto: PickStep = async run => {
  const check = await run.load(photoCheck(run.form));
  // The reverse of `personPhoto`: "1" passes at once, and any other flag is put to the user as a
  // question.
  if (!check || check.canContinueFlag === '1') return Boolean(check);
  return run.ask({msg: check.resultMsg, cancel: '取消', ok: '确认'});
};

const affiliation: PickStep = async run => {
  const {record, vehicleId, plateNumber} = run.form;
  const check = await run.load(
    new ReqCheckVehicleAffiliatedCompany({orderId: record.orderId, vehicleId, plateNumber}),
  );
  if (check?.needSignAttachment !== '1') return Boolean(check);
  // Reads the `bossUserId` that `personPhoto` has just written, so `affiliation` has to stay
  // second in the list below. What comes back from the page is the answer of the step.
  return run.through('OrderPickSignAffiliationPage', {vehicleId, bossUserId: record.bossUserId});
};

/** A photo of the driver with his vehicle, and the signed affiliation of the vehicle. */
export const usePickOfferPersonVehicleAttachment: PickStep = run => run.go([personPhoto, affiliation]);

class ReqQueryCarrierVehicleSubjectSwitch extends service(
  'oms-app/carrier/common/queryCarrierStates',
  {
    orderId: text,
    vehicleId: text,
    ...texts('setId', 'driverUserId'),
    plateNumber: text,
    checkDelistType: '0',
  },
  RspLicenseTransitionPeriod,
) {}

class ReqAddMetalCarrierApply extends service(
  'oms-app/carrier/apply/addMetalCarrierApply',
  {orderId: text, carrierUserId: text, carNumber: text},
  ResultData,
) {}

export const APPLIED = '申请已提交';

/**
 * Runs from a dialog button, apart from the steps: its outcome is shown as a toast and does not
 * change what the step answers.
 */
const applyForMetal = async ({page, form}: PickRun) => {
  const {orderId} = form.record;
  // With `||` an empty driver id falls back to the logged-in user just as a missing one does.
  const carrierUserId = form.driverId || Method.getLogin().userId;
  const apply = new ReqAddMetalCarrierApply({orderId, carrierUserId, carNumber: form.plateNumber});
  // The key contains the order, so order 77 gives "metal carrier 77" and applications for
  // different orders have different keys.
  const done = await submit(page, `metal carrier ${orderId}`, apply, {done: APPLIED});
  if (done) Method.showToast(done.resultMsg);
};

/** Whether the papers of vehicle and carrier allow the cargo. */
const vehiclePapers: PickStep = async run => {
  const {record, vehicleId, plateNumber, driverId} = run.form;
  const {orderId, setId} = record;
  const check = await run.load(
    new ReqQueryCarrierVehicleSubjectSwitch({
      orderId,
      setId,
      vehicleId,
      plateNumber,
      driverUserId: driverId,
    }),
  );
  if (!check) return false;
  // One message serves all the dialogs below; the flags decide only which buttons go with it.
  const {resultMsg: msg, nonferrousMetalsLimitationState: metal} = check;
  const updateVehicle = () => openPage('VehicleIdCardManagerPage', {vehicleId});
  // The metal flag is looked at first because it refuses, while the general limitation further
  // down only asks. With both at "1" the user gets the refusal and no button to go on.
  if (metal === '1') return run.refuse({msg, cancel: '我知道了', ok: '立即更新', onOk: updateVehicle});
  if (metal === '2') {
    return run.refuse({
      msg,
      cancel: '提交承运申请',
      // `void` drops the promise: the button answers nothing, and the application runs on by
      // itself.
      onCancel: () => void applyForMetal(run),
      ok: '立即更新',
      onOk: updateVehicle,
    });
  }
  if (check.vehicleAndCarrierLimitationState !== '1') return true;
  // Without operation flag "1" there is no page to send the user to, so he can only close the
  // dialog or go on.
  if (check.operationFlag !== '1') return run.ask({msg, cancel: '关闭', ok: '继续摘单'});
  // The limitation may lie with the carrier's certificates or with the vehicle's papers, and
  // `isVehicleAndCarrier` decides which page opens.
  const update = () => {
    if (check.isVehicleAndCarrier === '1') openPage('CertificateManagerPage');
    else updateVehicle();
  };
  return run.ask({msg, cancel: '去更新', onCancel: update, ok: '继续摘单'});
};

export const vehicleSubject = when(({vehicleId}) => vehicleId !== '', vehiclePapers);

class RspCheckCarrierProfessionalCertificate extends ResultData {
  carrierProfessionalCertificate = '';
}

class ReqCheckCarrierProfessionalCertificate extends service(
  'oms-app/carrier/common/checkCarrierProfessionalCertificate',
  {orderId: text, vehicleId: text, ...texts('driverUserId')},
  RspCheckCarrierProfessionalCertificate,
) {}

/** The driver's qualification certificate. */
export const certificate =
  (refused?: 'toast'): PickStep =>
  async run => {
    const {record, vehicleId, driverId} = run.form;
    // Unlike `applyForMetal`, this sends `driverId` as it stands, with no fallback to the
    // logged-in user.
    const request = new ReqCheckCarrierProfessionalCertificate({
      orderId: record.orderId,
      vehicleId,
      driverUserId: driverId,
    });
    const check = await run.load(request, {refused});
    // "0" is the good answer here. Both "1" and anything else are refused; "1" alone also offers
    // the page for the upload.
    if (!check || check.carrierProfessionalCertificate === '0') return Boolean(check);
    const notice = {title: '温馨提示', msg: check.resultMsg};
    return check.carrierProfessionalCertificate === '1'
      ? run.refuse({...notice, ok: '上传从业资格证', onOk: () => openPage('DriverEmploymentRiskPage')})
      : run.refuse({...notice, ok: '我知道了'});
  };

class ReqVehicleTransportCheck extends service(
  'oms-app/carrier/common/vehicleTransportCheck',
  {plateNumber: text, orderModel: text},
  ResultData,
) {}

interface TransportOptions {
  title?: string;
  ok?: string;
  /** Counts what carriers do about the warning. */
  isTracked?: boolean;
}

/** The vehicle's road transport record. The user may go on in spite of a warning. */
export const transport =
  ({title, ok = '确认抢单', isTracked = false}: TransportOptions = {}): PickStep =>
  async run => {
    const {record, plateNumber, isBid} = run.form;
    // The codes differ from those of the distance check: a bid is "1" and a pick "0" here, while
    // there they are "2" and "1".
    const reply = await run.query(new ReqVehicleTransportCheck({plateNumber, orderModel: isBid ? '1' : '0'}));
    if (!reply || reply.isSuccess()) return Boolean(reply);
    // Called without an id it records a view, with the id of a button a click. Without `isTracked`
    // it does nothing, so the calls below need no condition.
    const track = (tableId?: string) => {
      if (!isTracked) return;
      const requestParam = {orderid: record.orderId};
      onEvent({pageId: 'qdy_qdtstc', tableId, event: tableId ? 'click' : 'view', requestParam});
    };
    // Stands before the question, since `ask` is awaited until the user has answered and the view
    // would otherwise be counted after the click.
    track();
    const goesOn = await run.ask({
      title,
      msg: reply.getMsg() || '该车辆的道路运输信息校验未通过，请确认是否继续',
      cancel: '重新选择',
      onCancel: () => track('qdy_qdtstc_cxcl'),
      ok,
      onOk: () => track('qdy_qdtstc_qrcl'),
    });
    // Spares the user the question in `recentPicks` once he has gone on here. A check that passes
    // without a warning returns earlier and leaves the field untouched.
    run.form.isWarned = goesOn;
    return goesOn;
  };

class RspCheckColdChainTransportation extends ResultData {
  controlCarFlag = '';
}

export class ReqCheckColdChainTransportation extends service(
  'oms-app/carrier/common/checkColdChainTransportation',
  {orderId: text, vehicleId: text},
  RspCheckColdChainTransportation,
) {}

/** Whether the vehicle may carry what has to stay cold. */
export const coldChain: PickStep = async run => {
  const {record, vehicleId} = run.form;
  const check = await run.load(new ReqCheckColdChainTransportation({orderId: record.orderId, vehicleId}));
  if (!check) return false;
  const {controlCarFlag, resultMsg: msg} = check;
  // "1" is final, "2" leaves the choice to the user, and any other flag passes without a word.
  if (controlCarFlag === '1') return run.refuse({msg, ok: '我知道了'});
  if (controlCarFlag !== '2') return true;
  // `changeVehicle(run)` only builds the handler here; the event is fired when the button is
  // pressed. That it is declared further down does no harm, as the step runs after the module has
  // loaded.
  return run.ask({msg, cancel: '更换车辆', onCancel: changeVehicle(run), ok: '我已知晓, 继续成交'});
};

/** Has the vehicle row offer the vehicles again. Answers nothing, so that a dialog's button ends the run. */
export const changeVehicle =
  ({form}: PickRun) =>
  () =>
    form.pressed.fire('event_pick_change_car', {});
