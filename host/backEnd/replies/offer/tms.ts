import type {Replies} from '../../reply';

/** Orders of a shipper's own system, up to their payment. */
export const tmsReplies = (): Replies => ({
  'oms-app/carrier/common/queryDeistExtractCommissionMoney': {
    depositAmount: '200',
    depositType: '1',
    commissionMoney: '38.5',
    avoidCommissionFlag: '0',
  },
  'oms-app/carrier/ord/queryOmsDictConfigFromCache': {
    extendDataTwo: '先付订金，再去装货',
    dictRemark: '订金由平台保管，签收后原路退还；请勿在平台外向任何人转账。',
  },
  'oms-app/carrier/common/queryCarrierVehicleSubjectSwitch': {vehicleSubjectSwitchFlag: '0'},
  'oms-app/carrier/common/queryWhTmsUserAndVehicleState': {userAndVehicleState: '0'},
  'oms-app/carrier/common/checkHaveAccountState': {},
  'oms-app/carrier/common/openAccount': {},
  'oms-app/order/carrier/carrierOrdDelistPreCheck': {},
});
