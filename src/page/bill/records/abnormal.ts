import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {UserType} from '../../common/login/UserType';

/** What a waybill may be held up by: its track, or its receipt. */
export const TRACK = '1';
const RECEIPT = '2';

/** A waybill that is held up. */
export class AbnormalWaybill {
  createdTime = '';
  orderId = '';
  consignorCompany = '';
  driverUserName = '';
  driverMobile = '';
  exceptionType = '';
  message = '';
  handleOpinion = '';
  /** Empty until the platform looks into it. */
  monitorId = '';
  /** "1": the platform can be urged, unless a track has the `triggerNodeType` "2". */
  showUrgeFlag = '';
  triggerNodeType = '';
  /** Of the proof: "0" to be sent, "2" to be sent again. */
  examineState = '';
  /** Of receipts: "1" when proof is wanted. */
  needFlag = '';
  dealType = '';
}

const TRACKS = {
  boss: '/oms-app/bossCarrier/trajectory/exception/queryBossCarrierExceptionOrderAuditList',
  enterprise: '/oms-app/bigCarrier/trajectory/exception/queryBigCarrierExceptionOrderAuditList',
  carrier: '/oms-app/carrier/trajectory/exception/queryCarrierExceptionOrderAuditList',
};
const RECEIPTS = {
  boss: '/oms-app/order/bossCarrier/receiptException/queryBossCarrierExceptionOrderList',
  enterprise: '/oms-app/order/bigCarrier/receiptException/queryBigCarrierExceptionOrderList',
  carrier: '/oms-app/order/carrier/receiptException/queryExceptionOrderAuditList',
};

/** The service for the role of the user. Owners and enterprises at their first level have receipts like a carrier. */
export const pathFor = (type?: string) => {
  const isTrack = type === TRACK;
  const paths = isTrack ? TRACKS : RECEIPTS;
  if (isTrack ? UserType.isBoss() : UserType.isSeniorBoss()) return paths.boss;
  return (isTrack ? UserType.isCys() : UserType.isSeniorCYS()) ? paths.enterprise : paths.carrier;
};

class ReqUrgeNoDealTrajectoryExamine extends service(
  'oms-app/carrier/trajectory/exception/urgeNoDealExceptionOrderExamine',
  {id: text},
  ResultData,
) {}

class ReqUrgeNoDealExceptionOrderExamine extends service(
  'oms-app/order/carrier/receiptException/urgeNoDealExceptionOrderExamine',
  {id: text},
  ResultData,
) {}

class ReqUrgeExceptionOrderExamine extends service(
  'oms-app/order/carrier/receiptException/urgeExceptionOrderExamine',
  {id: text},
  ResultData,
) {}

/** Urges the platform to look into it. */
export const urgeFor = (type: string | undefined, {monitorId: id, dealType}: AbnormalWaybill) => {
  if (type === TRACK) return new ReqUrgeNoDealTrajectoryExamine({id});
  return dealType === '1'
    ? new ReqUrgeNoDealExceptionOrderExamine({id})
    : new ReqUrgeExceptionOrderExamine({id});
};

/** The host's screens for the proof. */
const proofs: Record<string, {send: string; look: string}> = {
  [TRACK]: {
    send: RouterUrl.TrajectoryProveInfoSubmitActivity,
    look: RouterUrl.TrajectoryProveInfoDetailsActivity,
  },
  [RECEIPT]: {
    send: RouterUrl.WaybillProveInfoSubmitActivity,
    look: RouterUrl.WaybillProveInfoDetailsActivity,
  },
};

export const proofFor = (type = RECEIPT) => proofs[type] ?? proofs[RECEIPT];
