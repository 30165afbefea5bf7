/*
 * Finds out whether the chosen vehicle may be used for an order, and lets the user apply for
 * approval where somebody else has to give it. The owner is asked first and then the enterprise,
 * both only for a carrier who doesn't drive for an owner. An application doesn't let the waiting
 * pick through: the step has refused by then, and the user has to press again. Orders with isTms
 * are identified by sourceId and consignorUserId instead of orderId.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import type {UIPickData} from '../../common/pick/UIPickData';
import {submit} from '../../widget/page/Run';
import {APPLIED, changeVehicle} from './papers';
import {type PickRun, type PickStep, when} from './Pick';

class ReqCarBossCheck extends ResultData {
  code = '';
  plateNumber = '';
  vehicleId = '';
  serialNumber = '';
  bossCarrierMobile = '';
  bossCarrierUserId = '';
}

class ReqBossCarrierDriverVehicleCheck extends service(
  'oms-app/carrier/common/bossCarrierDriverVehicleCheck',
  {orderId: text, plateNumber: text, ...texts('consignorUserId', 'sourceId')},
  ReqCarBossCheck,
) {}

class ReqGoToApplicationMessage extends service(
  'oms-app/carrier/common/goToApplicationMessage',
  {
    bossCarrierUserId: text,
    orderId: text,
    plateNumber: text,
    vehicleId: text,
    driverMobile: text,
    ...texts('sourceId', 'consignorUserId'),
  },
  ResultData,
) {}

class ReqCarCysCheck extends ResultData {
  vehicleCheck = '';
  plateNumber = '';
  vehicleId = '';
  bigCarrierUserId = '';
}

class ReqCysCarrierDriverVehicleCheck extends service(
  'oms-app/carrier/common/bigCarrierDriverVehicleCheck',
  {orderId: text, plateNumber: text},
  ReqCarCysCheck,
) {}

class ReqGoToCysApplicationMessage extends service(
  'oms-app/carrier/common/goToBigCarrierApplicationMessage',
  {bigCarrierUserId: text, orderId: text, plateNumber: text, vehicleId: text},
  ResultData,
) {}

/**
 * Both kinds answer with plain ResultData, which lets apply send either.
 */
type Application = ReqGoToApplicationMessage | ReqGoToCysApplicationMessage;

/**
 * Runs from a dialog button after the run was refused, so it submits through the page and not
 * through the run. The vehicle id in the key keeps applications for different vehicles apart.
 */
const apply = async ({page, form}: PickRun, application: Application) => {
  const done = await submit(page, `approval ${form.vehicleId}`, application, {done: APPLIED});
  if (done) page._showMsgDialog(done.resultMsg);
};

const question = (plateNumber: string, who: string) =>
  `您选择车牌号为${plateNumber}的车辆，使用该车辆摘单时，需要${who}审核通过后才能正常摘单，是否继续操作！`;

/** An order of a shipper's own system goes by its number there. */
const numbersOf = ({orderId, sourceId, consignorUserId}: UIPickData, isTms: boolean) =>
  isTms ? {orderId: undefined, sourceId, consignorUserId} : {orderId};

/**
 * Code '1' passes, '2' offers an application, and any other code refuses with the back end's
 * message. A missing reply returns false with no further dialog from here.
 */
const ownerApproves =
  (isTms = false): PickStep =>
  async run => {
    const {record, plateNumber} = run.form;
    const order = numbersOf(record, isTms);
    const check = await run.load(new ReqBossCarrierDriverVehicleCheck({...order, plateNumber}));
    if (!check || check.code === '1') return Boolean(check);
    if (check.code !== '2') return run.refuse({msg: check.resultMsg});
    const {vehicleId, bossCarrierUserId, serialNumber: driverMobile} = check;
    // The owner, vehicle and plate come from the reply and not from the form, so the application
    // names what the check found.
    const application = {bossCarrierUserId, plateNumber: check.plateNumber, vehicleId, driverMobile};
    const applyToOwner = () => void apply(run, new ReqGoToApplicationMessage({...order, ...application}));
    // Calling the owner also files the application, so that he has something to approve.
    const callOwner = () => {
      Method.callPhone(check.bossCarrierMobile);
      applyToOwner();
    };
    const msg = question(check.plateNumber, '关联车老板');
    // With isTms the two buttons are a plain yes and no. Otherwise both buttons do something, one
    // calling the owner and one changing the vehicle, so a cross is needed for leaving without
    // either.
    return run.refuse(
      isTms
        ? {msg, cancel: '取消', ok: '确定', onOk: applyToOwner}
        : {
            msg,
            cancel: '联系车老板',
            onCancel: callOwner,
            ok: '更换车辆',
            onOk: changeVehicle(run),
            hasCross: true,
          },
    );
  };

/**
 * Follows the same pattern as the owner's check, but reads vehicleCheck in place of code and
 * identifies the order by orderId alone.
 */
const enterpriseApproves: PickStep = async run => {
  const {record, plateNumber} = run.form;
  const {orderId} = record;
  const check = await run.load(new ReqCysCarrierDriverVehicleCheck({orderId, plateNumber}));
  if (!check || check.vehicleCheck === '1') return Boolean(check);
  if (check.vehicleCheck !== '2') return run.refuse({msg: check.resultMsg});
  const {vehicleId, bigCarrierUserId} = check;
  const application = {bigCarrierUserId, orderId, plateNumber: check.plateNumber, vehicleId};
  return run.refuse({
    msg: question(check.plateNumber, '物流企业'),
    cancel: '取消',
    ok: '确定',
    onOk: () => void apply(run, new ReqGoToCysApplicationMessage(application)),
  });
};

/** Others may own the vehicle that a carrier wants to use for himself. */
export const vehicleApproved = when(pick => !pick.drivesForOwner(), ownerApproves(), enterpriseApproves);
/**
 * Leaves out the enterprise's check, whose request has no fields for sourceId and consignorUserId.
 */
export const tmsVehicleApproved = when(pick => !pick.drivesForOwner(), ownerApproves(true));

class ReqQueryCarrierVehicleOwner extends service(
  'oms-app/carrier/common/queryCarrierVehicleOwner',
  {orderId: text, plateNumber: text, ...texts('setId', 'sourceId', 'consignorUserId')},
  ResultData,
) {}

/** Whether the vehicle may be used for the order. Where another one can be chosen, it is offered. */
export const vehicleOwner =
  ({offersChange = true, isTms = false} = {}): PickStep =>
  async run => {
    const {record, plateNumber} = run.form;
    const {setId} = record;
    // The whole reply is wanted here, failures included, because a failed one carries the reason
    // that the dialog shows.
    const reply = await run.query(
      new ReqQueryCarrierVehicleOwner({...numbersOf(record, isTms), plateNumber, setId}),
    );
    if (!reply || reply.isSuccess()) return Boolean(reply);
    const msg = reply.getMsg();
    // Without offersChange the dialog tells the reason and has no button for another vehicle.
    return run.refuse(offersChange ? {msg, cancel: '取消', ok: '更换车辆', onOk: changeVehicle(run)} : {msg});
  };
