import {ResultData} from '../../../core/http/ResultData';
import {number, optional, pagedService, service, text, texts} from '../../../core/http/service';
import {Method} from '../../../core/Method';

/** A driver of a logistics enterprise. */
export class EnterpriseDriver {
  id = '';
  userId = '';
  driverName = '';
  driverMobile = '';
  /** "2": certified. Each of the lists goes by one of them. */
  memberType = '';
  userType = '';
  createdTimeStr = '';
  /** "1": he may pick orders for the enterprise. */
  allowAgentPickOrder = '';
}

export class ReqEnterPriseDriver extends pagedService(
  'mms-core-app/driver/queryDriverList',
  {
    nowPage: text,
    pageSize: '10',
    mobileOrDriverName: text,
    ssoTokenId: () => Method.getLogin().ssoTokenId,
  },
  EnterpriseDriver,
) {}

export class ReqUpdateAllowAgentPickOrder extends service(
  'mms-app/driver/updateAllowAgentPickOrder',
  {driverUserId: text, allowAgentPickOrder: number},
  ResultData,
) {}

/** `operateType` "1" adds a driver, "2" removes him. */
export class ReqAddDriver1 extends service(
  'mms-core-app/driver/operateDriver',
  {operateType: text, ...texts('ownerUserId', 'driverMobile', 'driverName'), driverIds: optional(text)},
  ResultData,
) {}
