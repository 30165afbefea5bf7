/*
 * Holds back a carpool order until the location, the first form checks and, where the shipper
 * wants it, a signed letter are settled. The service is asked whether a letter is due; if so, a
 * web page with the order's data is opened, and the signature is reported once the user has been
 * through it. Each step gives true to go on and false to stop the press.
 */
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {UserType} from '../../common/login/UserType';
import {mayBeLocated} from '../../pick/check/location';
import type {Pick, PickStep} from '../../pick/check/Pick';
import {queryOf} from '../../pick/signing/signing';

class ReqQueryUserElectronicSignByEntityData extends ResultData {
  /** "1": the letter has to be signed. */
  cycleCommitmentLetterState = '';
}

class ReqQueryUserElectronicSignByEntity extends service(
  'mms-app/member/queryUserElectronicSignByEntity',
  {
    // Written as functions so that the login is read later and not while this module loads, when
    // there may be no user yet.
    userId: () => Method.getLogin().userId,
    deviceId: () => Method.getLogin().deviceId,
    consignorId: text,
  },
  ReqQueryUserElectronicSignByEntityData,
) {}

class ReqDoCycleCommitmentLetterSign extends service(
  'mms-app/member/doCycleCommitmentLetterSign',
  {userId: () => Method.getLogin().userId},
  ResultData,
) {}

/**
 * Anyone who is neither carrier nor vehicle owner counts as "3".
 */
const userType = () => {
  if (UserType.isCarrier()) return '2';
  return UserType.isBoss() ? '10' : '3';
};

/** The form is not checked yet: the vehicle is the one that it shows, if any. */
const letterAddress = ({record, pressed}: Pick) => {
  // Values may be missing here: without a chosen vehicle the address contains "plateNumber=" with
  // nothing after it. For a batch order the weight is the part taken, otherwise that of the whole
  // order.
  const query = queryOf([
    ['userType', userType()],
    ['biddingMoney', record.carrierBidingMoney],
    ['plateNumber', pressed.choices.now.vehicle?.plateNumber],
    ['heavy', record.batchType ? record.bacthWeight : record.weight],
    ['orderId', record.orderId],
    ['modeType', '1'],
    ['platformOrDifferenceFee', record.platformDispatchMoney],
    ['lessThan', '1'],
    ['newCarrier', '1'],
  ]);
  return webPage('contract', `cycleCommitmentLetter?${query}`);
};

/** Some shippers want a letter that holds for all orders of a period. */
const letterSigned: PickStep = async run => {
  const {consignorUserId: consignorId} = run.form.record;
  const state = await run.query(new ReqQueryUserElectronicSignByEntity({consignorId}));
  // No answer stops the press, but a refusal by the service does not: only a success with state
  // "1" makes the letter due.
  if (!state) return false;
  const isDue = state.isSuccess() && TextUtils.equals(state.data.cycleCommitmentLetterState, '1');
  if (!isDue) return true;
  // Leaving the page unsigned stops the press. After signing, the report must be accepted too
  // before the order can go on.
  if (!(await run.through('OrderPickSignContractPage', {url: letterAddress(run.form)}))) return false;
  return Boolean(await run.submit(new ReqDoCycleCommitmentLetterSign(), {refused: 'toast'}));
};

/** The first checks for a carpool order. */
export const mayShareVehicle: PickStep = run =>
  run.go([mayBeLocated, run.form.pressed.checked(['calm', 'fee']), letterSigned]);
