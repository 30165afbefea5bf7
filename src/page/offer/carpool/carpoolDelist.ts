/*
 * Sends the request that takes a carpool order, as the last step of each chain of checks. A pick
 * is turned into fields, the fields into one of three requests, and delist makes a step of that
 * and handles the reply. The requests for a carrier and for a vehicle owner carry position, energy
 * and policy, while that for an enterprise carries only the policy beside the ids. All three share
 * one outcome.
 */
import {given, service} from '../../../core/http/service';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {delist, type Refusal} from '../../pick/check/delist';
import {offerExchange} from '../../pick/energy/offerExchange';
import {electric, RspEOrderID} from '../../pick/check/delistRequests';
import type {Pick} from '../../pick/check/Pick';
import {burnsFuel, electricFields, oilFields, sendFields} from '../../pick/check/sendFields';

const position = given('appLongitude', 'appLatitude');

const energy = {
  ...given(
    'haveSupportSdOilCard',
    'sdOilCardFlag',
    'sdOilCardRatio',
    'sdOilCardOfferRatio',
    'oilCalculateType',
    'oilFixedCredit',
    'oilCardOrGas',
    'sdGasCardRatio',
    'gasFixedCredit',
    'businessPromotionOilType',
    'selectOilType',
  ),
  ...electric,
  ...given('configOilPlan'),
};

const policy = given(
  'carrierPolicyFlag',
  'policyCouponId',
  'advancePolicyId',
  'cardNum',
  'activityId',
  'carrierCompulsoryFlag',
  'policyReductionActivityCouponId',
  'policyReductionActivityRuleFlag',
  'platformDispatchMoney',
);

/** A carrier for himself. */
class ReqCarrierDelistScatteredOrder extends service(
  'oms-app/order/carrier/carrierDelistScatteredOrder',
  {...given('orderId', 'vehicleId'), ...position, ...energy, ...policy},
  RspEOrderID,
) {}

/** A vehicle owner, or a carrier who drives for one. */
class ReqBossCarrierDelistScatteredOrder extends service(
  'oms-app/order/bossCarrier/bossCarrierDelistScatteredOrder',
  {...given('orderId', 'vehicleId', 'driverUserId'), ...position, ...energy, ...policy},
  RspEOrderID,
) {}

/** A logistics enterprise. */
class ReqBigCarrierDelistScatteredOrder extends service(
  'oms-app/order/bigCarrier/bigCarrierDelistScatteredOrder',
  {...given('orderId', 'vehicleId', 'driverUserId'), ...policy},
  RspEOrderID,
) {}

/**
 * Spread over the fields of a vehicle that burns no fuel, so that a share in oil or gas left in
 * the record is not sent.
 */
const NO_OIL = {
  sdOilCardFlag: '',
  oilCalculateType: '',
  oilCardOrGas: '',
  oilFixedCredit: '',
  gasFixedCredit: '',
  sdGasCardRatio: '',
  sdOilCardRatio: '',
  sdOilCardOfferRatio: '',
  businessPromotionOilType: '',
  selectOilType: '',
};

/**
 * Turns undefined into an empty string and keeps the name: {electricityRatio: undefined} becomes
 * {electricityRatio: ''}.
 */
const named = <Name extends string>(fields: Record<Name, string | undefined>) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value ?? ''])) as Record<
    Name,
    string
  >;

/** All kinds of energy are named. Those that the vehicle does not take are empty. */
const carpoolFields = (pick: Pick) => {
  const {record} = pick;
  const other = named(electricFields(record, true));
  // Later spreads win, so the fields for oil and then those for other energy replace what
  // sendFields gives under the same names.
  const fields = {...sendFields(pick), ...oilFields(record, false), ...other};
  if (burnsFuel(record)) return fields;
  const {electricityMoney, electricityRatio, newEnergyMoney, newEnergyRatio} = other;
  const isShared = electricityMoney || electricityRatio || newEnergyMoney || newEnergyRatio;
  // The flag covers any share in energy, not just oil. With support in the record and an
  // electricityRatio of "20" it is "1"; with all four figures empty it is "0".
  return {...fields, ...NO_OIL, haveSupportSdOilCard: record.haveSupportSdOilCard && isShared ? '1' : '0'};
};

/** The user lacks the earnest money that the order freezes. */
const payFirst: Refusal<RspEOrderID> = (reply, {bondMoney: earenstMoney}) => {
  // Any other code gives undefined, which means that this refusal has nothing of its own to show.
  if (!TextUtils.equals(reply.getCode(), 'OD036189')) return undefined;
  return {
    title: '无可用诚意金提醒',
    msg: reply.getMsg(),
    ok: '支付诚意金',
    // The router parameter is spelled earenstMoney, and the test expects exactly that in the
    // address.
    onOk: () => void RouterUtils.skipRouter(RouterUrl.QuarroEarnesrBuyRouter, {earenstMoney}),
  };
};

/** The order is shipped with the others, and earns no points. */
const outcome = {isZero: true, isVoluntary: undefined};

const forOwner = (pick: Pick) => new ReqBossCarrierDelistScatteredOrder(carpoolFields(pick));
const forHimself = (pick: Pick) => new ReqCarrierDelistScatteredOrder(carpoolFields(pick));
const forEnterprise = (pick: Pick) => new ReqBigCarrierDelistScatteredOrder(sendFields(pick));

/**
 * The request is chosen when the step runs, since the user may have changed the payee after an
 * earlier refusal.
 */
export const carrierCarpoolDelist = delist(pick => (pick.drivesForOwner() ? forOwner : forHimself)(pick), {
  refusal: payFirst,
  after: picked => [offerExchange(picked)],
  outcome,
});

export const ownerCarpoolDelist = delist(forOwner, {after: picked => [offerExchange(picked)], outcome});

/**
 * Uses sendFields directly, so the blank energy fields of carpoolFields never come up, and no
 * exchange is offered afterwards.
 */
export const enterpriseCarpoolDelist = delist(forEnterprise, {outcome});
