import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';

/** What the user pays for taking an order of a shipper's own system. */
export class RspQueryDeistExtractCommissionMoney extends ResultData {
  depositAmount = '';
  /** "1" paid back after the receipt, "2" not, "3" none is asked. */
  depositType = '';
  /** What the platform takes for its service. */
  commissionMoney = '';
  /** "1": it takes nothing. */
  avoidCommissionFlag = '';
}

const order = {consignorUserId: text, sourceId: text};

export class ReqQueryDeistExtractCommissionMoney extends service(
  'oms-app/carrier/common/queryDeistExtractCommissionMoney',
  order,
  RspQueryDeistExtractCommissionMoney,
) {}

class OmsDictConfigFromCache extends ResultData {
  /** In a few words. */
  extendDataTwo = '';
  dictRemark = '';
}

/** What the platform has to say about such orders at present. */
export class QueryOmsDictConfigFromCache extends service(
  'oms-app/carrier/ord/queryOmsDictConfigFromCache',
  order,
  OmsDictConfigFromCache,
) {}
