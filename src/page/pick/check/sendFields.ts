/*
 * Translates the state of a pick form into one flat set of values, from which the requests take
 * what they declare. sendFields copies plain values from the record and merges in the oil and the
 * electric fields, which depend on each other and on whose form it is. Undefined and empty text
 * are different results here and must not be swapped. SentFields takes its keys from the returned
 * object, so a field added there has to be provided by whoever builds that type.
 */
import {Method} from '../../../core/Method';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {Pick} from './Pick';

/**
 * A missing vehicle or fuel type counts as burning fuel, because the fallback is itself in the
 * list.
 */
export const burnsFuel = ({vehicle}: UIPickData) => ['', '1', '2'].includes(vehicle?.fuelType ?? '');

export const oilFields = (record: UIPickData, isOwners: boolean) => {
  // Names every key, so that all branches return the same set and only the values differ; the
  // later spreads overwrite what applies.
  const none = {
    sdOilCardFlag: undefined,
    oilCalculateType: undefined,
    oilCardOrGas: undefined,
    oilFixedCredit: undefined,
    gasFixedCredit: undefined,
    sdGasCardRatio: undefined,
    sdOilCardRatio: undefined,
    sdOilCardOfferRatio: undefined,
    businessPromotionOilType: undefined,
    selectOilType: undefined,
  };
  if (!record.haveSupportSdOilCard) return {...none, haveSupportSdOilCard: '0'};
  const {oilCalculateType, booleanGas, sdOilCardFlag, sdOilCardOfferRatio} = record;
  const {oilFixedCredit, gasFixedCredit, sdGasCardRatio, sdOilCardRatio} = record;
  // Only the ratio of the chosen kind is passed on. With booleanGas, oilCalculateType '1' and
  // sdGasCardRatio '10', the result has oilCardOrGas '2' and sdGasCardRatio '10', while
  // sdOilCardRatio and both credits stay undefined. Other calculate types send the two credits in
  // place of the ratios.
  const ratio = booleanGas ? {sdGasCardRatio} : {sdOilCardRatio};
  return {
    ...none,
    haveSupportSdOilCard: '1',
    sdOilCardFlag,
    oilCalculateType,
    oilCardOrGas: booleanGas ? '2' : '1',
    ...(oilCalculateType === '1' ? {...ratio, sdOilCardOfferRatio} : {oilFixedCredit, gasFixedCredit}),
    ...(!isOwners && {
      businessPromotionOilType: record.businessPromotionOilType,
      selectOilType: record.selectOilType,
    }),
  };
};

/** A vehicle that burns fuel takes neither electricity nor another new energy. */
export const electricFields = (record: UIPickData, isAlwaysAsked: boolean) => {
  // The owner's form always asks. A carrier's counts as asking only if the record already has one
  // of the two types.
  const isAsked = isAlwaysAsked || Boolean(record.electricityType || record.newEnergyType);
  const isFuel = burnsFuel(record);
  const isElectric = isAsked && !isFuel && Boolean(record.electricityType);
  // For a vehicle without fuel, exactly one group is taken when asked. Electricity wins if both
  // types are set, and new energy is the fallback if neither is.
  const isNewEnergy = isAsked && !isFuel && !record.electricityType;
  // A value has three outcomes. A taken field gives its value or empty text; a field that was
  // asked for gives empty text when the vehicle burns fuel; everything else is undefined. With
  // electricityType set and fuelType '1', all eight fields are empty texts; with fuelType '3', the
  // electricity fields carry values and the four for new energy are undefined.
  const field = (isTaken: boolean, value?: string) => {
    if (isTaken) return value ?? '';
    return isAsked && isFuel ? '' : undefined;
  };
  return {
    electricityType: field(isElectric, record.electricityType),
    electricityCalculateType: field(isElectric, record.electricityCalculateType),
    electricityMoney: field(isElectric, record.electricityMoney),
    electricityRatio: field(isElectric, record.electricityRatio),
    newEnergyType: field(isNewEnergy, record.newEnergyType),
    newEnergyCalculateType: field(isNewEnergy, record.newEnergyCalculateType),
    newEnergyMoney: field(isNewEnergy, record.newEnergyMoney),
    newEnergyRatio: field(isNewEnergy, record.newEnergyRatio),
  };
};

/**
 * The card support matters only for oilStatus '1', where it chooses between '1' and '2'. Status
 * '0' gives '3' regardless, and any other status leaves the field out.
 */
const configOilPlan = ({oilStatus, haveSupportSdOilCard}: UIPickData) => {
  if (oilStatus === '0') return '3';
  if (oilStatus !== '1') return undefined;
  return haveSupportSdOilCard ? '1' : '2';
};

/**
 * Everything that a pick or a bid can tell the back end, under the names of the wire. A request takes what it declares, and
 * drops the rest: a form whose request lacks a field must not ask for it.
 */
export const sendFields = ({record, vehicleId, driverId, position}: Pick) => {
  /** The vehicle owner's own form; a carrier's has no driver to choose. */
  const isOwners = driverId !== undefined;
  // The owner's form is recognised by driverId being defined, so an empty driverId still counts as
  // the owner's and is sent as it is. Only an undefined one is replaced by the user of the login.
  return {
    orderId: record.orderId,
    setId: record.setId,
    heavy: record.bacthWeight,
    vehicleId,
    driverUserId: driverId ?? Method.getLogin().userId,
    driverMobile: record.driverUser?.driverMobile || record.driverUser?.getCarrierMobile(),
    ...oilFields(record, isOwners),
    ...electricFields(record, isOwners),
    configOilPlan: configOilPlan(record),
    isAdvance: record.isAdvance,
    esignFlag: record.esignFlag,
    imageCode: record.imageCode,
    delistMethod: record.delistMethod,
    planId: record.planId,
    orderPlanFlag: record.orderPlanFlag,
    expectedDespatchTimeStr: record.loadingTime,
    platformDispatchMoney: record.platformDispatchMoney ?? '',
    appLongitude: position.longitude,
    appLatitude: position.latitude,
    healthCodeUrl: record.healthURL,
    travelCodeUrl: record.tripURL,

    userCouponIds: record.userCouponIds,
    bondMoneyCouponId: record.bondMoneyCouponId,
    carrierPolicyFlag: record.carrierPolicyFlag,
    carrierCompulsoryFlag: record.carrierCompulsoryFlag,
    policyCouponId: record.policyMoneyCouponId,
    advancePolicyId: record.advancePolicyId,
    cardNum: record.cardNum,
    activityId: record.activityId,
    policyReductionActivityCouponId: record.policyReductionActivityCouponId,
    policyReductionActivityRuleFlag: record.policyReductionActivityRuleFlag,
    personalAccidentPolicyFlag: record.personalAccidentPolicyFlag,
    personalAccidentPolicyCouponId: record.personalAccidentPolicyCouponId,
    advancePersonalAccidentPolicyId: record.advancePersonalAccidentPolicyId,
    ruleId: record.ruleId,
    platformSecurityServiceFee: record.platformSecurityServiceFee,
    pAReductionActivityCouponId: record.pAReductionActivityCouponId,
    pAReductionActivityRuleFlag: record.pAReductionActivityRuleFlag,
    serviceFeePolicyFlag: record.serviceFeePolicyFlag,
    serviceFeePolicyPolicyCouponId: record.serviceFeePolicyPolicyCouponId,
    advanceServiceFeePolicyId: record.advanceServiceFeePolicyId,
  };
};

/** The fields that are sent. A kind of order may leave some out, or give them other values. */
export type SentFields = Record<keyof ReturnType<typeof sendFields>, string | undefined>;
