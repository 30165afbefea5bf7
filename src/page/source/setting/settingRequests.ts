import {ResultData} from '../../../core/http/ResultData';
import {given, service, text} from '../../../core/http/service';

class RspCarrierBossRelations extends ResultData {
  /** An empty list: there is nobody. No list at all: it is not known. */
  rootArray?: object[] | null;
}

/** The vehicle owners who are connected with the user. The tab "1" asks for those for whom he drives. */
export class ReqQueryCarrierBossRelationList extends service(
  'mms-core-app/driver/queryCarrierBossRelationList',
  {tab: ''},
  RspCarrierBossRelations,
) {}

/** What the platform takes of an order with each automatic pick. */
class RspCheckOrderFence extends ResultData {
  defaultWeight = '';
  /** "1": in tons. */
  cargoCategory = '';
}

export class ReqCheckOrderFence extends service(
  '/oms-app/carrier/common/checkOrderFence',
  {orderId: text},
  RspCheckOrderFence,
) {}

/** Whether another setting has the vehicle already. */
export class ReqCheckVehicleUsed extends service(
  '/oms-app/carrier/common/checkVehicleUsed',
  {plateNumber: text},
  ResultData,
) {}

class RspQueryUserableBondMoneyOrder extends ResultData {
  bondMoneyOrderCount = '0';
}

/** For how many automatic picks the user has earnest money. */
export class ReqQueryUserableBondMoneyOrder extends service(
  '/oms-app/carrier/common/queryUserableBondMoneyOrder',
  {orderId: text},
  RspQueryUserableBondMoneyOrder,
) {}

/** The freight goes to the one for whom the login stands. */
export class ReqSaveAutoDelistSetting extends service(
  '/oms-app/carrier/common/saveAutoDelistSetting',
  given(
    'heavy',
    'orderId',
    'vehicleId',
    'plateNumber',
    'sdOilCardFlag',
    'sdOilCardRatio',
    'oilFixedCredit',
    'sdOilCardOfferRatio',
    'haveSupportSdOilCard',
    'oilCalculateType',
    'oilCardOrGas',
    'sdGasCardRatio',
    'gasFixedCredit',
    'carrierPolicyFlag',
    'personalPolicyFlag',
    'carrierCompulsoryFlag',
  ),
  ResultData,
) {}
