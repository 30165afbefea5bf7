import {ResultData} from '../../../core/http/ResultData';
import {optional, pagedService, service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

const userId = () => Method.getLogin().userId;

/** A driver of a vehicle owner. */
export class DriverListBean {
  relationId = '';
  carrierId = '';
  carrierName = '';
  carrierMobile = '';
  plateNumber = '';
  vehicleId = '';
  headUrl = '';
  /** The contract can be signed afterwards. */
  showSignBtn?: boolean;
  /** It has been signed. */
  showViewBtn?: boolean;
  signUrl = '';
}

/** "9" in force, "3" the driver, "6" the owner has to confirm it, "5" refused by the driver, "2" not passed. */
export type RelationState = '9' | '3' | '6' | '5' | '2';

export class ReqDriverManager extends pagedService(
  'mms-core-app/driver/queryCarrierBossDriverList',
  {nowPage: text, pageSize: text, examineType: text},
  DriverListBean,
) {}

/** How many relations there are in each state. */
export class AllRealtionNumber extends ResultData {
  passCount = 0;
  carrierBossBeOkCount = 0;
  carrierBeOkCount = 0;
  carrierRefuseCount = 0;
  notPassCount = 0;
}

export class ReqQueryRelationNumber extends service(
  'mms-core-app/driver/queryEveryRelationNum',
  {},
  AllRealtionNumber,
) {}

export class CarOwnerVehicleBean {
  vehicleId = '';
  plateNumber = '';
  vehicleType = '';
  vehicleLength = '';
  vehicleWidth = '';
  vehicleHeight = '';
  vehicleLoad = '';
}

export class DriverDetails extends CarOwnerVehicleBean {
  carrierName = '';
  carrierIdCardNo = '';
  carrierMobile = '';
}

export class ReqDriverDetails extends service(
  'mms-core-app/driver/queryCarrierBossDriverDetail',
  {relationId: text, ssoTokenId: () => Method.getLogin().ssoTokenId},
  DriverDetails,
) {}

/** The vehicles that an owner can give to a driver. */
export class ReqCarOwnerVehicleList extends pagedService(
  'mms-app/vehicle/querySpecialCteVehicleList',
  {examineType: '1'},
  CarOwnerVehicleBean,
) {}

class AddDriverBean extends ResultData {
  relationId = '';
}

export class ReqAddDriver extends service(
  'mms-core-app/driver/addCteRelation',
  {
    ...texts('carrierName', 'carrierMobile', 'idCardNo', 'vehicleId'),
    goodsProtectFlag: '1',
  },
  AddDriverBean,
) {}

export class ReqUpdateCteRelation extends service(
  'mms-core-app/driver/updateCteRelation',
  {
    relationId: text,
    vehicleId: optional(text),
    checkedCboss: '1',
    carrierMobile: text,
    carrierName: text,
    carrierId: text,
    employmentVerificationUrl1: text,
    employmentVerificationUrl2: text,
    prePayType: '0',
  },
  ResultData,
) {}

class RspIsCarrierFinalPass extends ResultData {
  /** False: the driver still has to complete his own papers. */
  data = false;
}

export class ReqIsCarrierFinalPass extends service(
  'mms-app/member/isCarrierFinalPass',
  texts('carrierMobile', 'carrierUserId'),
  RspIsCarrierFinalPass,
) {}

export class EmploymentContractInfoBean extends ResultData {
  /** "1": the contract has to be signed. */
  employmentContractState = '';
  /** "1": with a video in place of a signature. */
  riskSubmit = '';
}

export class ReqQueryEmploymentContractInfo extends service(
  'mms-app/member/queryEmploymentContractInfo',
  {userId, relationId: text},
  EmploymentContractInfoBean,
) {}

const relationService = (path: string) => service(path, {relationId: text}, ResultData);

export class ReqAgreeCarrierRelation extends service(
  'mms-core-app/driver/agreeCarrierRelation',
  {relationId: text, prePayType: '0'},
  ResultData,
) {}

export class ReqRejectRelation extends service(
  'mms-core-app/driver/rejectRelation',
  {relationId: text, prePayType: optional(text)},
  ResultData,
) {}

export class ReqRelieveDriver extends relationService('mms-core-app/driver/releaseCteRelation') {}
export class ReqCancelApply extends relationService('mms-core-app/driver/cancelApply') {}
export class ReqRemoveCteRelation extends relationService('mms-core-app/driver/updateDelCteRelation') {}
