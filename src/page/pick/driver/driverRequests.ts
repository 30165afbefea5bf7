import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, texts} from '../../../core/http/service';
import {EBoss} from '../../common/pick/EBoss';
import {EDriverUser} from '../../common/pick/EDriverUser';

const PAGE_SIZE = 50;

/** The drivers of a vehicle owner. */
export class ReqQueryBossCarrierDriver extends pagedService(
  'oms-app/carrier/common/queryBossCarrierDriver',
  {nowPage: number, pageSize: PAGE_SIZE, ...texts('mobileOrDriverName')},
  EDriverUser,
) {}

/** The drivers of a logistics enterprise. */
export class ReqQueryBigCarrierDriver extends pagedService(
  'oms-app/carrier/common/queryBigCarrierDriver',
  {nowPage: number, pageSize: PAGE_SIZE, ...texts('driverMobile')},
  EDriverUser,
) {}

/** Who may carry a further order on a vehicle that carries some already. */
export class RespVehicleCarrierRelation extends ResultData {
  static nested = {ownUserVehicleList: EBoss, notOwnUserVehicleList: EBoss};

  /** "1": the driver may not. */
  carrierCarpoolingState = '';
  /** "1": the vehicle is the user's own. */
  carrierOwn = '';
  /** The vehicle owners who have the vehicle, and those who don't. */
  ownUserVehicleList: EBoss[] = [];
  notOwnUserVehicleList: EBoss[] = [];
}

export class ReqQueryVehicleCarrierRelation extends service(
  'oms-app/carrier/common/queryVehicleCarrierRelation',
  texts('driverUserId', 'plateNumber'),
  RespVehicleCarrierRelation,
) {}
