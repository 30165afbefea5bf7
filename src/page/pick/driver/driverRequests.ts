import {number, pagedService, texts} from '../../../core/http/service';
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
