/*
 * Looks up the order behind a scanned code and builds the claim that takes it over. The claim
 * starts from the fields an ordinary pick sends, then narrows the energy share to what suits the
 * vehicle: electricity, or else either oil or gas. Single and batch orders go to different
 * services with nearly the same fields, and the orderId of the handover chooses between them.
 */
import {ResultData} from '../../../core/http/ResultData';
import {flag, given, number, service, text} from '../../../core/http/service';
import {TextUtils} from '../../../core/utils/TextUtils';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {Pick} from '../check/Pick';
import {electricFields, sendFields} from '../check/sendFields';
import {isElectric} from '../energy/shareFields';
import {GAS_VEHICLE} from '../energy/shareOffer';

/** An order that is handed on to the user who scans its code. */
export class RspScanConfirmClarm extends ResultData {
  hugeOrderId = '';
  /** Only a single order has one of its own. */
  orderId = '';
  weight = '';
  entryUnitMoney = '';
  /**
   * The agreed share. Whether the gas fields are filled at all decides selectOilProductUsers, so
   * an absent value and a 0 are not the same.
   */
  claimOilCardMoney?: number | null;
  claimOilCardRatio?: number | null;
  claimGasCardMoney?: number | null;
  claimGasCardRatio?: number | null;
  expectFreightType = '';
  despatchCity = '';
  despatchDis = '';
  deliverCity = '';
  deliverDis = '';
  goodsDescription = '';
  carrierMoney = '';
  consignorCompany = '';
}

export class ReqScanConfirmClarm extends service(
  'oms-app/order/carrier/queryHugeOrderClaimData',
  {qrCodeId: text},
  RspScanConfirmClarm,
) {}

/** A handover sends these fields even when they are empty. */
const share = {
  oilFixedCredit: '',
  sdOilCardRatio: '',
  gasFixedCredit: '',
  sdGasCardRatio: '',
};
const energy = {
  electricityType: '',
  electricityCalculateType: '',
  electricityMoney: '',
  electricityRatio: '',
  newEnergyType: '',
  newEnergyCalculateType: '',
  newEnergyRatio: '',
  newEnergyMoney: '',
};

const handoverFields = {
  qrcodeId: text,
  ...given(
    'driverUserId',
    'vehicleId',
    'oilCalculateType',
    'sdOilCardFlag',
    'sdOilCardOfferRatio',
    'haveSupportSdOilCard',
    'compulsoryPolicy',
    'carrierPolicyFlag',
    'carrierCompulsoryFlag',
    'personalAccidentPolicyFlag',
  ),
  ...share,
  ...energy,
  booleanGas: flag,
  selectOilProductUsers: number,
};

class ReqClaimSharedOrder extends service(
  'oms-app/carrier/shared/claimSharedOrder',
  handoverFields,
  ResultData,
) {}

/**
 * Only the batch claim declares hugeOrderId and platformDispatchMoney.
 */
class ReqClaimSharedHugeOrder extends service(
  'oms-app/order/carrier/claimSharedHugeOrder',
  {...handoverFields, hugeOrderId: text, platformDispatchMoney: text},
  ResultData,
) {}

type OilShare = Partial<typeof share>;

/** Either oil or gas: the vehicle's own kind comes first. */
const ofOneKind = (fuelType: string, fields: OilShare): OilShare => {
  // A gas vehicle with gas '500' sends gas; with only oil '300' it sends oil. Another vehicle
  // sends oil if there is some, otherwise gas. The values are strings, so '0' counts as present.
  // The pair left out falls back to the empty defaults in share.
  const {oilFixedCredit, sdOilCardRatio, gasFixedCredit, sdGasCardRatio} = fields;
  const hasOil = Boolean(oilFixedCredit || sdOilCardRatio);
  const hasGas = Boolean(gasFixedCredit || sdGasCardRatio);
  const isGas = fuelType === GAS_VEHICLE ? hasGas : !hasOil;
  return isGas ? {gasFixedCredit, sdGasCardRatio} : {oilFixedCredit, sdOilCardRatio};
};

/** The part of the freight that an electric vehicle gets in its own energy, if there is any. */
const ofElectric = (record: UIPickData) => {
  const fields = electricFields(record, true);
  const {electricityMoney, electricityRatio, newEnergyMoney, newEnergyRatio} = fields;
  // One filled field of the four is enough: a ratio of '20' alone gives '1', four empty ones give
  // '0'.
  const isGiven = electricityMoney || electricityRatio || newEnergyMoney || newEnergyRatio;
  return {...fields, haveSupportSdOilCard: isGiven ? '1' : '0'};
};

/** Takes the order. */
export const handoverRequest = (pick: Pick, qrcodeId: string, handover: RspScanConfirmClarm) => {
  const {record, driverId = ''} = pick;
  const {fuelType = ''} = record.vehicle ?? {};
  // The four oil and gas fields are taken out of the rest, so that only the chosen pair gets back
  // in, and none for an electric vehicle.
  const {oilFixedCredit, sdOilCardRatio, gasFixedCredit, sdGasCardRatio, ...fields} = sendFields(pick);
  const oil = {oilFixedCredit, sdOilCardRatio, gasFixedCredit, sdGasCardRatio};
  // Judged by what was agreed, not by what is sent: a claim that carries oil can still have 2
  // here.
  const hasGas = [handover.claimGasCardMoney, handover.claimGasCardRatio].some(
    value => !TextUtils.isEmpty(value),
  );
  // The energy part is spread after the common fields, so that its haveSupportSdOilCard replaces
  // theirs for an electric vehicle.
  const taken = {
    ...fields,
    ...(isElectric(fuelType) ? ofElectric(record) : ofOneKind(fuelType, oil)),
    qrcodeId,
    driverUserId: driverId,
    booleanGas: record.booleanGas ?? false,
    compulsoryPolicy: record.compulsoryPolicy,
    selectOilProductUsers: hasGas ? 2 : 1,
  };
  // For a batch order record.orderId holds the id of the huge order, as the page put it there.
  return handover.orderId
    ? new ReqClaimSharedOrder(taken)
    : new ReqClaimSharedHugeOrder({...taken, hugeOrderId: record.orderId});
};
