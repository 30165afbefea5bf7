/*
 * Checks a vehicle against an order and then assigns the order to a driver, as separate steps over
 * one shared run. Every step asks the back end first and returns false when no usable reply comes.
 * The affiliation and ETC steps open a host screen and go on without waiting, while the contract
 * step waits for the host's event. contractSigned writes record.esignFlag and assign sends it, so
 * the contract has to come first.
 */
import {Constant} from '../../../core/Constant';
import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {leave} from '../../widget/page/exchange';
import {hearOnTop} from '../../widget/page/hearOnTop';
import {ReqPreAssignCheck} from '../check/location';
import {ReqCheckColdChainTransportation, ReqCheckVehicleAffiliatedCompany} from '../check/papers';
import type {PickStep} from '../check/Pick';
import {ReqQueryCheckCarrierETC, ReqQueryDelistUserElectronicSignState} from '../signing/signing';

/** Tells how far the vehicle is from the loading place. It holds nobody back. */
export const tellDistance: PickStep = async run => {
  const {record, vehicleId, plateNumber, position} = run.form;
  const {orderId, setId} = record;
  const {longitude: appLongitude, latitude: appLatitude} = position;
  const check = await run.load(
    new ReqPreAssignCheck({setId, orderId, vehicleId, plateNumber, appLongitude, appLatitude}),
  );
  // A missing reply gives false. A state of '0' or an empty message gives true without a question,
  // since there is nothing to tell.
  if (!check || check.delistLimitRadiusState === '0' || !check.resultMsg) return Boolean(check);
  return run.ask({msg: check.resultMsg, ok: '我知道了'});
};

/** The host has the affiliation signed. The order can be assigned before that is done. */
export const affiliationStarted: PickStep = async run => {
  const {record, vehicleId, plateNumber} = run.form;
  const {orderId} = record;
  const check = await run.load(new ReqCheckVehicleAffiliatedCompany({orderId, vehicleId, plateNumber}));
  if (check?.needSignAttachment === '1') {
    // Not awaited, so the step's answer depends on the reply alone and not on what happens in the
    // host's screen.
    void RouterUtils.skipRouter(RouterUrl.OrderChangeSignAffiliationActivity, {
      vehicleId,
      isEnterprises: '0',
    });
  }
  return Boolean(check);
};

/**
 * A flag of '1' refuses the vehicle, '0' passes silently, and any other value leaves the decision
 * to the user.
 */
export const coldEnough: PickStep = async run => {
  const {record, vehicleId} = run.form;
  const check = await run.load(new ReqCheckColdChainTransportation({orderId: record.orderId, vehicleId}));
  if (!check) return false;
  const {controlCarFlag, resultMsg: msg} = check;
  if (controlCarFlag === '1') return run.refuse({msg, ok: '我知道了'});
  return controlCarFlag === '0' || run.ask({msg, ok: '我已知晓, 继续指派'});
};

/**
 * A sign flag of '1' opens the signing screen without waiting for it. The step fails only when the
 * reply is missing.
 */
export const etcStarted: PickStep = async run => {
  const {record, plateNumber} = run.form;
  const etc = await run.load(new ReqQueryCheckCarrierETC({orderId: record.orderId ?? '', plateNumber}));
  if (etc?.signFlag === '1') void RouterUtils.skipRouter(RouterUrl.OrderChangeSignETCActivity);
  return Boolean(etc);
};

/** The host shows the contract, and says when it is signed. */
const signedInHost = ({navigation}: ScreenProps, uri: string) =>
  new Promise<boolean>(resolve => {
    // Listening starts before the page opens, so that the event cannot be missed. The event alone
    // resolves this promise: a user who comes back without signing leaves it pending. The listener
    // removes itself first, so one signature is heard once.
    const stop = hearOnTop(navigation, Constant.RxEventPointCar, () => {
      stop();
      resolve(true);
    });
    void RouterUtils.skipRouter(RouterUrl.WebViewPage, {uri, type: '3'});
  });

export const contractSigned: PickStep = async run => {
  const {record, plateNumber} = run.form;
  const {orderId} = record;
  const state = await run.load(new ReqQueryDelistUserElectronicSignState({orderId}));
  if (!state) return false;
  const {electronicSignState, cycleState} = state;
  // The two states together choose the flag: '1' with '1' gives '2' and the commitment letter, '0'
  // with '0' gives '0', and a mixture such as '1' with '0' gives '1'. The last two share the
  // carBoss page.
  const isLetter = electronicSignState === '1' && cycleState === '1';
  const isFirst = electronicSignState === '0' && cycleState === '0';
  record.esignFlag = isLetter ? '2' : isFirst ? '0' : '1';
  const page = isLetter ? 'cycleCommitmentLetter?userType=10' : 'carBoss?isSign=1';
  // Both pages already carry a question mark and one parameter, so the rest is joined with an
  // ampersand.
  const query = `${page}&biddingMoney=&plateNumber=${plateNumber}&heavy=&orderId=${orderId}`;
  return Boolean(await run.askBy(() => signedInHost(run.page.props, webPage('contract', query))));
};

class ReqSpecidiedVehichleDriver extends service(
  'oms-app/carrier/common/bossAssignDriverVehicle',
  {orderId: '', driverUserId: '', vehicleId: '', isAdvance: '0', esignFlag: ''},
  ResultData,
) {}

export const assign: PickStep = async run => {
  const {record, driverId: driverUserId, vehicleId} = run.form;
  const {orderId, esignFlag} = record;
  const done = await run.submit(
    new ReqSpecidiedVehichleDriver({orderId, driverUserId, vehicleId, esignFlag}),
    {done: '派单成功'},
  );
  if (!done) return false;
  const told = done.resultMsg;
  // The toast and the departure run as a step of the accepted run, not before it. The back end's
  // own message serves for both.
  return run.accept(told, [
    ({page}) => {
      Method.showToast(told);
      leave(page);
      return true;
    },
  ]);
};
