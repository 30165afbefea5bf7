import {service} from '../../../core/http/service';

/** A logistics enterprise for which the driver may pick. */
export class ELogisticsEnterprise {
  static readonly hasTextsOnly = true;
  /** The enterprise's user id. */
  ownerUserId?: string;
  ownerName?: string;
  mobile?: string;
  isVipContractCapacity?: string;
  userId?: string;
}

class LogisticsEnterpriseResponse {
  static nested = {rootArray: [ELogisticsEnterprise]};
  rootArray?: ELogisticsEnterprise[];
}

export class ReqQueryAllowAgentPickOrderLEInfo extends service(
  'mms-app/driver/queryAllowAgentPickOrderLEInfo',
  {},
  LogisticsEnterpriseResponse,
) {}
