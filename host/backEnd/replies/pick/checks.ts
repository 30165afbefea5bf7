import type {Replies} from '../../reply';
import {timeIn} from '../../story/dates';
import type {Story} from '../../story/Story';

/** What the back end asks between the press and the pick. All of it lets the user pass. */
export const pickCheckReplies = (story: Story): Replies => ({
  'oms-app/order/common/queryDelistSpecialOrderInfo': {specialOrderType: '0'},
  'oms-app/order/common/specialPreDealCheckForPalmor': {},
  'oms-app/order/exception/queryTmsDelistCarCorvelCheck': {isTmsCorvelDelistFlag: '0'},
  'oms-app/order/exception/queryTmsExpectCarCorvelCheck': {isTmsCorvelExpectFlag: '0'},
  'oms-app/carrier/common/queryCarrierDelistLimitRadius': {delistLimitRadiusState: '0', plateColor: '2'},
  'oms-app/delistLocationAppeal/checkHasAppeal': {hasAppeal: '0'},
  // Only a claim asks because of it.
  'oms-app/carrier/common/checkPersonVehiclePhoto': {
    canContinueFlag: '0',
    resultMsg: '您还没有上传人车合影，是否继续认领？',
  },
  'oms-app/carrier/common/checkVehicleAffiliatedCompany': {needSignAttachment: '0'},
  'oms-app/carrier/common/queryCarrierDelistConsignorLimit': {checkBasisBackOrderFlag: '0'},
  'oms-app/carrier/common/queryCheckOrderMobileLimit': {mobileLimitFlag: '0'},
  'oms-app/carrier/common/queryCheckBindBankCard': {bindBankCardState: '0'},
  'oms-app/carrier/common/queryCarrierStates': {
    vehicleAndCarrierLimitationState: '0',
    nonferrousMetalsLimitationState: '0',
  },
  'oms-app/carrier/apply/addMetalCarrierApply': {resultMsg: '申请已提交，请等待货主审核'},
  'oms-app/carrier/common/queryCarrierDelistMoneyTradeLimit': {delistMoneyTradeLimitState: '0'},
  'oms-app/order/common/checkTarvoAgreeFlag': {alertFlag: '0'},
  'oms-app/carrier/common/checkCarrierProfessionalCertificate': {carrierProfessionalCertificate: '0'},
  'oms-app/carrier/common/queryPolicyCargoMoneyCheck': {},
  'oms-app/carrier/common/queryOrderDelistCheckWeight': {isDelistCheckWeight: '0'},
  'oms-app/carrier/common/bossCarrierThreshildWarning': {bossWarningType: '1'},
  'oms-app/carrier/common/carrierThreshildWarning': {WarningType: '1'},
  'oms-app/carrier/common/vehicleTransportCheck': {},
  'oms-app/carrier/common/queryCarrierLatelyDelist': {latelyDelist: '1'},
  'oms-app/carrier/common/checkColdChainTransportation': {controlCarFlag: '0'},
  'oms-app/carrier/common/bossCarrierDriverVehicleCheck': {code: '1'},
  'oms-app/carrier/common/bigCarrierDriverVehicleCheck': {vehicleCheck: '1'},
  'oms-app/carrier/common/goToApplicationMessage': {resultMsg: '申请已发送，请等待车老板审核'},
  'oms-app/carrier/common/goToBigCarrierApplicationMessage': {resultMsg: '申请已发送，请等待物流企业审核'},
  'oms-app/carrier/common/queryCarrierVehicleOwner': {},
  'oms-app/carrier/common/queryHigCargoMoneyOrderRiskControl': {riskFlag: '0'},
  'oms-app/carrier/common/checkCarrierOrderMoneyRestriction': {orderMoneyRestrictionState: '0'},
  'oms-app/carrier/common/checkCarrierOverWeightLimit': {},
  'oms-app/order/carrier/queryRiskControllerFlag': {data: '0'},

  'oms-app/carrier/etc/queryEtcSignFlag': {signFlag: '0'},
  'oms-app/carrier/common/queryCheckCarrierContract': {carrierContractState: '0'},
  'oms-app/carrier/common/queryCheckCarrierBoosDriverSign': {carrierContractSignState: '1'},
  'oms-app/carrier/common/queryDelistUserElectronicSignState': {electronicSignState: '0', cycleState: '0'},
  'oms-app/bigCarrier/contract/queryCheckBigCarrierSignContract': () => ({
    underWayContractSignState: '1',
    customerSignState: '1',
    signUserName: story.user.memberName,
    signUserMobile: story.user.mobile,
    userList: [{userRealName: '钱志远', mobile: '13805176642'}],
  }),
  'oms-app/bigCarrier/contract/bigCarrierSignContract': {redirectUrl: ''},

  ...Object.fromEntries(
    ['bigCarrier/bigCarrier', 'bossCarrier/bossCarrier', 'carrier/carrier'].flatMap(role =>
      ['', 'HugeOrder'].map(kind => [
        `oms-app/order/${role}PremiumBid${kind}`,
        ({premiumValidityHours}: {premiumValidityHours?: string}) => ({
          premiumExpireTime: timeIn(Number(premiumValidityHours)),
        }),
      ]),
    ),
  ),
});
