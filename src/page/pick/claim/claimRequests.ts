/*
 * Describes the query for a shared order and the two requests that take it over. claimRequest
 * starts from the common fields of a pick, replaces those that a claim sends differently, and
 * picks the request by whether the claim is a single order or a huge one.
 */
import {ResultData} from '../../../core/http/ResultData';
import {flag, given, number, service, text} from '../../../core/http/service';
import {electric} from '../check/delistRequests';
import type {Pick} from '../check/Pick';
import {sendFields} from '../check/sendFields';

/** An order that somebody hands on to whoever scans its code. */
export class RspScanConfirmClarm extends ResultData {
  hugeOrderId = '';
  /** Only a single order has one of its own. */
  orderId = '';
  weight = '';
  entryUnitMoney = '';
  /**
   * The four shares may be null or absent, and claimRequest infers from the two for gas which
   * energy was agreed.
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

const claimFields = {
  qrcodeId: text,
  ...given(
    'driverUserId',
    'vehicleId',
    'oilCalculateType',
    'sdOilCardFlag',
    'sdOilCardOfferRatio',
    'oilFixedCredit',
    'sdOilCardRatio',
    'gasFixedCredit',
    'sdGasCardRatio',
    'haveSupportSdOilCard',
    'compulsoryPolicy',
    'carrierPolicyFlag',
    'carrierCompulsoryFlag',
    'personalAccidentPolicyFlag',
  ),
  ...electric,
  booleanGas: flag,
  selectOilProductUsers: number,
};

export class ReqClaimSharedOrder extends service(
  'oms-app/carrier/shared/claimSharedOrder',
  claimFields,
  ResultData,
) {}

export class ReqClaimSharedHugeOrder extends service(
  'oms-app/order/carrier/claimSharedHugeOrder',
  {...claimFields, hugeOrderId: text, platformDispatchMoney: text},
  ResultData,
) {}

/** Takes the order. */
export const claimRequest = (pick: Pick, qrcodeId: string, claim: RspScanConfirmClarm) => {
  const {record, driverId} = pick;
  const fields = sendFields(pick);
  // Holds the first gas value that is neither null nor undefined, so a 0 still counts as gas.
  // Money null and ratio 8 give selectOilProductUsers 2; with both missing it is 1.
  const hasGas = claim.claimGasCardMoney ?? claim.claimGasCardRatio ?? '';
  // The common fields come first, so that the later ones overwrite them. That matters for
  // driverUserId: sendFields fills in the login's user where no driver can be chosen, but a claim
  // sends empty text there.
  const claimed = {
    ...fields,
    qrcodeId,
    driverUserId: driverId ?? '',
    booleanGas: record.booleanGas,
    // Empty texts, where a pick leaves a field out.
    oilFixedCredit: fields.oilFixedCredit ?? '',
    sdOilCardRatio: fields.sdOilCardRatio ?? '',
    gasFixedCredit: fields.gasFixedCredit ?? '',
    sdGasCardRatio: fields.sdGasCardRatio ?? '',
    compulsoryPolicy: record.compulsoryPolicy,
    selectOilProductUsers: hasGas === '' ? 1 : 2,
  };
  // For a huge order, record.orderId holds the huge order's id, because the claim page put it
  // there when it built the order text. It therefore goes out as hugeOrderId, which only this
  // request declares.
  return claim.orderId
    ? new ReqClaimSharedOrder(claimed)
    : new ReqClaimSharedHugeOrder({...claimed, hugeOrderId: record.orderId});
};
