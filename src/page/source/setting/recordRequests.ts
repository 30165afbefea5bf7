import {ResultData} from '../../../core/http/ResultData';
import {number, pagedService, service, text} from '../../../core/http/service';

/** How the platform picks from one batch order for the user, or did until he stopped it. */
export class AutoDelistSetting {
  settingId = '';
  /** "1" active, "2" stopped. */
  state = '';
  createdTime = '';
  endTime = '';
  /** "10": the payee is a vehicle owner. */
  carrierUserType = '';
  carrierUserId = '';
  carrierCustomerName = '';
  plateNumber = '';
  orderId = '';
  /** Of one pick. */
  weight = '';
  oilStr = '';
  carrierPolicyFlagStr = '';
  personalPolicyFlagStr = '';
}

export class ReqQueryAutoDelistSettingList extends pagedService(
  '/oms-app/carrier/common/queryAutoDelistSettingList',
  {nowPage: number, pageSize: 10},
  AutoDelistSetting,
) {}

/** Whether the user may have a further setting. */
export class ReqCheckAutoDelistSettingTotalSwitch extends service(
  '/oms-app/carrier/common/checkAutoDelistSettingTotalSwitch',
  {},
  ResultData,
) {}

export class ReqStopAutoDelistSetting extends service(
  '/oms-app/carrier/common/stopAutoDelistSetting',
  {settingId: text},
  ResultData,
) {}
