/*
 * Declares the requests about vehicles and the replies they are read into. Each request class
 * joins a path, its parameters and its reply class; the pages and notices create them and pass
 * them to `load` or `query`. Vehicle lists come in two shapes, a paged one with a single array and
 * `EResList` with two, and `vehiclesOf` makes one list of either. The states in the replies are
 * strings that start empty, so callers compare them with exact values such as "1".
 */
import type {PageList} from '../../../core/http/PageList';
import {ResultData} from '../../../core/http/ResultData';
import {number, optional, pagedService, service, text, texts} from '../../../core/http/service';
import {EVehicle} from '../../common/pick/EVehicle';

/** Vehicles that can be chosen, and those that can't. */
export class EResList extends ResultData {
  static nested = {rootArray1: EVehicle, rootArray2: EVehicle};
  rootArray1: EVehicle[] = [];
  rootArray2: EVehicle[] = [];
}

/**
 * An `EResList` has `rootArray1` even when it is empty, because the field is initialised, so its
 * presence tells the shapes apart. The first array stays in front: [a] and [b] give [a, b]. A
 * paged reply without an array gives an empty list.
 */
export const vehiclesOf = (found: PageList<EVehicle> | EResList) =>
  'rootArray1' in found ? [...found.rootArray1, ...found.rootArray2] : (found.rootArray ?? []);

/**
 * Shared by the paged and the unpaged vehicle request, so a change here alters what both send.
 */
const choice = {
  ...texts('orderId', 'plateNumber'),
  specialOrderDelistType: '',
  driverUserId: '',
  hasZero: '',
};

export class ReqQueryVehicle extends pagedService('oms-app/carrier/common/queryVehicle', choice, EVehicle) {}

/** The vehicles of the user or of his vehicle owner. */
export class ReqQueryVehicleV1 extends service('oms-app/carrier/common/queryVehicleNew', choice, EResList) {}

/** The vehicles of a logistics enterprise. */
export class ReqQueryBigCarrierVehicleV1 extends service(
  'oms-app/carrier/common/queryBigCarrierVehicle',
  {
    nowPage: optional(number),
    pageSize: optional(number),
    plateNumber: text,
    driverUserId: '',
    hasZero: '',
  },
  EResList,
) {}

/**
 * State "2" is the one that stops the pick in `ownersTrade`; other states are handed on to its
 * caller.
 */
class RespBossCarrierDeList extends ResultData {
  bossCarrierDelistState = '';
}

/** Whether a vehicle owner may pick at present. */
export class ReqCheckChengchuanOrderBossCarrierDeList extends service(
  'oms-app/carrier/common/checkChengchuanOrderBossCarrierDelist',
  texts('orderId'),
  RespBossCarrierDeList,
) {}

/**
 * Does not extend `ResultData`, unlike the other reply classes here, so it declares no message of
 * its own.
 */
export class VipContractCapacity {
  isVipContractCapacity = '';
}

export class ReqQueryVipContractCapacity extends service(
  'oms-app/carrier/common/queryVipContractCapacity',
  {plateNumber: text},
  VipContractCapacity,
) {}

/**
 * "1" makes `noteDocuments` show the message of the reply.
 */
class RspCheckDeListOrderDocumentExpire extends ResultData {
  vehicleDocumentExpire = '';
}

export class ReqCheckDeListOrderDocumentExpire extends service(
  'oms-app/carrier/common/checkDelistOrderDocumentExpire',
  {vehicleId: text, ...texts('driverUserId')},
  RspCheckDeListOrderDocumentExpire,
) {}

/**
 * Serves two replies. `noteDriving` reads the error states and `userVehicleType` from the first,
 * and `noteRisk` reads the risk state and the two flags after it from the second.
 */
export class ReqUserAndVehicleStates extends ResultData {
  userErrorState = '';
  vehicleErrorState = '';
  userVehicleType = '';
  userAndVehicleRiskStates = '';
  isOperation = '';
  riskLimitationDelistFlag = '';
}

/**
 * Both requests below take the same three fields, which lets `noteDriving` build them once and use
 * them twice.
 */
const driving = {orderId: text, driverUserId: text, vehicleId: text};

/** Whether the papers of driver and vehicle are complete. */
export class ReqQueryUserAndVehicleStates extends service(
  'oms-app/carrier/common/queryUserAndVehicleStates',
  driving,
  ReqUserAndVehicleStates,
) {}

/** Whether a risk is recorded for them. */
export class ReqQueryUserAndVehicleDelistRiskStates extends service(
  'oms-app/carrier/common/queryUserAndVehicleDelistRiskStates',
  driving,
  ReqUserAndVehicleStates,
) {}
