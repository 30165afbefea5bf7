import {Method} from '../../../core/Method';
import type {EVehicle} from '../../common/pick/EVehicle';
import {amount} from '../../../core/utils/NumUtil';
import type {EOilInfo} from './EOilInfo';

export type EnergyKind = 'gas' | 'oil';

/** The part of the freight that is paid as oil or gas, as it stands on the form. */
export interface Share {
  kind: EnergyKind;
  /** The user may leave a share that is `offered`, and one that is `fixed` not. */
  state: 'offered' | 'taken' | 'left' | 'fixed';
  /** Undefined: the user has to choose between the two. */
  mode?: 'ratio' | 'amount';
  /** Percent. */
  ratio: string;
  amount: string;
}

export interface ShareOffer extends Share {
  /** What the user may change. */
  opens: {mode: boolean; ratio: boolean; amount: boolean};
}

export const isTakenIn = (share?: Share) => ['taken', 'fixed'].includes(share?.state ?? '');

export const GAS_VEHICLE = '1';
export const OIL_VEHICLE = '2';

/** Cards and agreements name the energies by codes of their own: "1" oil, "2" gas. */
export const cardTypeOf = (fuelType = '') =>
  ({[GAS_VEHICLE]: '2', [OIL_VEHICLE]: '1', '3': '3', '4': '4'})[fuelType];

const isUsable = (value: string) => !['', '0'].includes(value);

/** The vehicle's fuel decides. Before a vehicle is chosen, and for all others, oil comes first. */
const kindOf = (fuel: string, hasOil: boolean): EnergyKind => {
  if (fuel === GAS_VEHICLE) return 'gas';
  return fuel === OIL_VEHICLE || hasOil ? 'oil' : 'gas';
};

/** What there is to choose from. Where only one of the two energies has a list, that is it. */
export const percentsFor = ({gasPercents, oilPercents}: EOilInfo, wanted: EnergyKind) => {
  const lists = {gas: gasPercents || [], oil: oilPercents || []};
  const kind = lists[wanted].length ? wanted : wanted === 'gas' ? 'oil' : 'gas';
  return {kind, percents: lists[kind].map(({value}) => String(value).trim())};
};

const isKnown = (fuel: string) => [GAS_VEHICLE, OIL_VEHICLE].includes(fuel);

const closed = {mode: false, ratio: false, amount: false};

type Values = Record<EnergyKind, string>;

const ratiosOf = (info: EOilInfo): Values => ({gas: info.sdGasCardRatio, oil: info.sdOilCardRatio});
const amountsOf = (info: EOilInfo): Values => ({gas: info.gasFixedCredit, oil: info.oilFixedCredit});

/** A share that the order brings with it. */
const given = (
  mode: 'ratio' | 'amount',
  values: Values,
  kind: EnergyKind,
  opens: ShareOffer['opens'] = closed,
): ShareOffer => ({
  kind,
  state: 'fixed',
  mode,
  ratio: mode === 'ratio' ? values[kind] : '',
  amount: mode === 'amount' ? values[kind] : '',
  opens,
});

const forced = (info: EOilInfo, fuel: string, isHandedOn: boolean): ShareOffer | undefined => {
  const isAmount = info.oilCalculateType === '2';
  const values = isAmount ? amountsOf(info) : ratiosOf(info);
  const own = kindOf(fuel, values.oil !== '');
  const other = own === 'gas' ? 'oil' : 'gas';
  // A user who takes over an order takes its share, too, whatever his vehicle burns.
  const kind = isHandedOn && !isUsable(values[own]) ? other : own;
  if (isKnown(fuel) && !isUsable(values[kind])) return undefined;
  const opens = {...closed, ratio: info.isCompulsoryOilGasSelect === '1' && !isHandedOn};
  return given(isAmount ? 'amount' : 'ratio', values, kind, opens);
};

const promoted = (info: EOilInfo, fuel: string): ShareOffer | undefined => {
  const isAmount = info.oilCalculateType === '2';
  const values = isAmount ? amountsOf(info) : ratiosOf(info);
  const kind = kindOf(fuel, values.oil !== '');
  if (info.businessPromotionOilType === '2') {
    return isKnown(fuel) && !isUsable(values[kind])
      ? undefined
      : given(isAmount ? 'amount' : 'ratio', values, kind);
  }
  const start = info.businessPromotionDefaultOilCard;
  const opens = {mode: false, ratio: true, amount: true};
  return isAmount
    ? given('amount', values, kind, opens)
    : given('ratio', {gas: start, oil: start}, kind, opens);
};

const recommended = (info: EOilInfo, fuel: string): Partial<Share> => {
  if (info.recommendOilCardFlag !== '1') return {};
  const values = {gas: info.recommendGasCardRatio, oil: info.recommendOilCardRatio};
  const kind = kindOf(fuel, values.oil !== '');
  if (!isUsable(values[kind])) return {};
  return {state: 'taken', mode: 'ratio', kind, ratio: values[kind]};
};

const optional = (
  info: EOilInfo,
  {fuelType: fuel = '', selectOil}: Vehicle,
  handover?: HandoverShare,
): ShareOffer | undefined => {
  // The owner has to allow his drivers to take it.
  if (Method.getLogin().carrierBossId && selectOil !== '1') return undefined;
  const kind = kindOf(fuel, !info.haveOilListIsEmpty());
  const isGas = kind === 'gas';
  const mayFixAmount = (isGas ? info.gasFixedQuotaSwitch : info.oilFixedQuotaSwitch) === '2';
  const hasNoRatios = isGas ? info.haveGasListIsEmpty() : info.haveOilListIsEmpty();
  if (isKnown(fuel) && hasNoRatios && !mayFixAmount) return undefined;
  const agreed = handover && agreedShare(handover, kind);
  if (agreed) return agreed;
  const hasModes = mayFixAmount || !isKnown(fuel);
  return {
    kind,
    state: 'offered',
    mode: hasModes ? undefined : 'ratio',
    ratio: '',
    amount: '',
    opens: {mode: hasModes, ratio: true, amount: true},
    ...recommended(info, fuel),
  };
};

/** The platform has fixed one card for the order. */
const card = (info: EOilInfo, fuel: string): ShareOffer | undefined => {
  if (info.oilCardOrGas === '2') {
    return fuel === OIL_VEHICLE ? undefined : {...given('ratio', ratiosOf(info), 'gas'), state: 'left'};
  }
  if (!['1', '3'].includes(info.oilCalculateType)) {
    return info.force() ? forced(info, fuel, false) : undefined;
  }
  if (['', GAS_VEHICLE].includes(fuel) && info.sdGasCardRatio !== '0') {
    return given('ratio', ratiosOf(info), 'gas');
  }
  if (fuel !== OIL_VEHICLE) return undefined;
  const isAmount = info.oilCalculateType === '3';
  const values = isAmount ? amountsOf(info) : ratiosOf(info);
  return values.oil ? given(isAmount ? 'amount' : 'ratio', values, 'oil') : undefined;
};

/** A share that was agreed when the order was handed on to the user. Each value: above 0. */
export interface HandoverShare {
  claimOilCardMoney?: number | string | null;
  claimOilCardRatio?: number | string | null;
  claimGasCardMoney?: number | string | null;
  claimGasCardRatio?: number | string | null;
}

const above0 = (value?: number | string | null) => (amount(value) > 0 ? String(value) : '');

const valuesOf = (handover: HandoverShare, kind: EnergyKind) =>
  kind === 'gas'
    ? {ratio: above0(handover.claimGasCardRatio), amount: above0(handover.claimGasCardMoney)}
    : {ratio: above0(handover.claimOilCardRatio), amount: above0(handover.claimOilCardMoney)};

export const isAgreedFor = (handover: HandoverShare, kind: EnergyKind) =>
  Object.values(valuesOf(handover, kind)).some(Boolean);

/** Such a share cannot be changed. It is for one kind of vehicle only. */
const agreedShare = (handover: HandoverShare, kind: EnergyKind): ShareOffer | undefined => {
  if (!isAgreedFor(handover, 'oil') && !isAgreedFor(handover, 'gas')) return undefined;
  const values = valuesOf(handover, kind);
  const mode = !values.ratio && values.amount ? 'amount' : 'ratio';
  return {kind, state: 'fixed', mode, ...values, opens: closed};
};

type Vehicle = Pick<EVehicle, 'fuelType' | 'selectOil' | 'vehicleLoad'>;

/** What an order offers to the vehicle; undefined if nothing. */
export const shareOffer = (
  info: EOilInfo | undefined,
  vehicle: Vehicle,
  handover?: HandoverShare,
): ShareOffer | undefined => {
  if (!info?.haveSupportSdOilCard()) return undefined;
  const {fuelType = ''} = vehicle;
  if (info.oilCardType === '3') return card(info, fuelType);
  if (info.force()) return forced(info, fuelType, Boolean(handover));
  return info.isOptional() ? optional(info, vehicle, handover) : promoted(info, fuelType);
};

/**
 * The same, where the service takes the user's own share as a ratio only: he isn't offered an amount, which would not be
 * sent. The back end knows a share that the order brings with it.
 */
export const ratioOffer = (info: EOilInfo | undefined, vehicle: Vehicle): ShareOffer | undefined => {
  const offer = shareOffer(info, vehicle);
  if (!offer) return undefined;
  const opens = {...offer.opens, mode: false, amount: false};
  if (offer.state === 'fixed') return {...offer, opens};
  const percents = offer.kind === 'gas' ? info?.gasPercents : info?.oilPercents;
  return offer.ratio || percents?.length ? {...offer, mode: 'ratio', opens} : undefined;
};

/** The same, where the service takes no share of the user's own: he reads what the order brings with it, and no more. */
export const givenOffer = (info: EOilInfo | undefined, vehicle: Vehicle): ShareOffer | undefined => {
  const offer = shareOffer(info, vehicle);
  return offer?.state === 'fixed' && (offer.ratio || offer.amount) ? {...offer, opens: closed} : undefined;
};

/** Light vehicles may have rules of their own, where the user is free to take a share. */
export const hasLightRules = (info: EOilInfo | undefined, vehicle: Vehicle | undefined) =>
  info?.strongOilFlag === '1' &&
  info.isOptional() &&
  amount(vehicle?.vehicleLoad) <= amount(info.oilFlagLoad) &&
  optional(info, vehicle ?? {}) !== undefined;
