/*
 * Defines the paged request for carrier bosses, filled in with the current login.
 */
import {pagedService} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {EBoss} from '../../common/pick/EBoss';

class QueryCarrierBossInfo extends pagedService(
  'mms-app/mms/login/queryCarrierBossInfo',
  {
    relationFlag: '1',
    // A function, so that the login is not read already while the module loads.
    carrierId: () => Method.getLogin().userId,
    loginName: () => Method.getLogin().userName,
  },
  EBoss,
) {}

/** The vehicle owners for whom the user drives. */
export class ReqQueryCarrierBossInfo extends QueryCarrierBossInfo {
  deCheckCode = true;
}
