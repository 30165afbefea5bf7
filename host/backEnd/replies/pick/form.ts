/*
 * Fills the sections of a pick form: drivers, vehicles, batch data, addresses, deposit and
 * prepayment. Plain objects are fixed answers, while functions read the story at request time and
 * so show its current drivers, vehicles and orders. Drivers are joined to their vehicles by user
 * id, and the money fields are derived from the order that the request names. Long lists go
 * through paged together with the request body.
 */
import {paged, type Replies} from '../../reply';
import {enterprises, users} from '../../story/people';
import {prepayment} from '../../story/prepayment';
import {CONTAINER, priceOf} from '../../story/sources';
import type {Story} from '../../story/Story';

/**
 * The boss's identity comes from the shared users record, so this answer agrees with other places
 * that read the same record.
 */
const owner = {
  carrierBossId: users.boss.userId,
  carrierBossName: users.boss.memberName,
  carrierBossMobile: users.boss.mobile,
  examineType: '1',
  riskAudit: '4',
};

/** What the sections of a pick form show. */
export const pickFormReplies = (story: Story): Replies => {
  // The search text may match part of a name or a mobile number. When it is absent it becomes an
  // empty text, which every string includes, so all drivers are listed. The two callers pass
  // differently named body fields for the same search.
  const driversFor = (search = '') =>
    story.drivers
      .filter(({name, mobile}) => name.includes(search) || mobile.includes(search))
      .map(({userId, name, mobile}) => {
        // This is the first vehicle whose driverUserId equals the driver's userId. A driver
        // without one gets undefined, and spreading that adds nothing, so the driver is still
        // listed. The vehicle is spread last, so its fields win where names coincide.
        const vehicle = story.vehicles.find(({driverUserId}) => driverUserId === userId);
        return {
          driverId: userId,
          carrierId: userId,
          carrierName: name,
          carrierMobile: mobile,
          driverMobile: mobile,
          carrierFinalPass: '1',
          ...vehicle,
        };
      });
  // The two filters are exact opposites, so each vehicle lands in one list and in no other:
  // freezeType '0' in rootArray1, any other value in rootArray2. It is a function so that the
  // split follows the story's vehicles as they are when asked.
  const vehicles = () => ({
    rootArray1: story.vehicles.filter(({freezeType}) => freezeType === '0'),
    rootArray2: story.vehicles.filter(({freezeType}) => freezeType !== '0'),
  });

  // The same person appears as driverId and carrierId in driver rows, and the paged vehicle
  // queries return vehicles without the freeze split.
  return {
    'mms-app/mms/login/queryCarrierBossInfo': {rootArray: [owner]},
    'oms-app/carrier/common/queryBossCarrierDriver': body => paged(body, driversFor(body.mobileOrDriverName)),
    'oms-app/carrier/common/queryBigCarrierDriver': body => paged(body, driversFor(body.driverMobile)),
    'oms-app/carrier/common/queryVehicleNew': vehicles,
    'oms-app/carrier/common/queryBigCarrierVehicle': vehicles,
    'oms-app/carrier/common/queryVehicle': body => paged(body, story.vehicles),
    'oms-app/carrier/common/checkChengchuanOrderBossCarrierDelist': {bossCarrierDelistState: '1'},
    'oms-app/carrier/common/queryTmsVehicle': body => paged(body, story.vehicles),
    'oms-app/order/carrier/queryHugeOrderClaimData': () => {
      // Prefers a batch source and otherwise takes the first source, so the story must hold at
      // least one. In the answer the source is spread first: its id then moves to hugeOrderId,
      // orderId is blanked, and the source's price serves as both entryUnitMoney and carrierMoney.
      const batch = story.sources.find(({kind}) => kind === 'batch') ?? story.sources[0];
      return {
        ...batch,
        hugeOrderId: batch.orderId,
        orderId: '',
        weight: '31.5',
        entryUnitMoney: batch.price,
        carrierMoney: batch.price,
        expectFreightType: batch.freightType,
        claimOilCardRatio: 10,
      };
    },
    'oms-app/carrier/common/queryVipContractCapacity': {isVipContractCapacity: '0'},
    'oms-app/carrier/common/checkDelistOrderDocumentExpire': {vehicleDocumentExpire: '0'},
    'oms-app/carrier/common/queryUserAndVehicleStates': {},
    'oms-app/carrier/common/queryUserAndVehicleDelistRiskStates': {userAndVehicleRiskStates: '0'},
    'oms-app/carrier/common/queryCheckFranchiseesBlack': {isFranchiseesBlack: '0'},

    'oms-app/carrier/common/queryCorvelOrderInfo': ({orderId}) => ({
      roundTripCargoFlag: story.order(orderId).kind === 'perVehicle' ? '1' : '0',
    }),
    'oms-app/carrier/common/queryDepositInfo4BatchGoods': {
      carrierMaxWeightOrVolume: '49',
      isPolicyCargo: '0',
    },
    'oms-app/carrier/common/queryPresetHugeOrderConfig': {carrierMaxWeightOrVolume: '49', isPolicyCargo: '0'},
    'oms-app/order/source/queryContainerHugeOrderCargoData': ({hugeOrderId}) => ({
      containerName: CONTAINER,
      remainWeight: story.source(hugeOrderId)?.remainWeight ?? '0',
    }),
    'oms-app/order/source/querySourceInfoToDelistPage': ({orderId}) => {
      const {price, freightType, goodsDescription, lines} = story.order(orderId);
      // The lines are in travel order, and the last one is taken as the delivery. Three lines give
      // two despatch addresses and one delivery address; a single line gives an empty despatch
      // list and one delivery address.
      const stops = lines.map(({address: addrPlace}) => ({addrPlace}));
      return {
        price,
        priceForSelected: price,
        freightType,
        presetPlanType: '1',
        goodsDescription,
        orderMultiAllAddressDetailDto: {
          despatchAddressList: stops.slice(0, -1),
          deliverAddressList: stops.slice(-1),
        },
      };
    },
    'oms-app/order/platformSelected/queryPlatformSelectedPresetPlan': {},
    'oms-app/order/platformSelected/queryPlatformDispatchFeeTrialCalculation': {
      platformSelectedFlag: '2',
      platformDispatchMoney: '36',
    },
    'oms-app/carrier/common/queryGuaranteeRatio': {guaranteeRatioType: '0'},
    'oms-app/carrier/common/queryCarrierBondMoney': {
      bondMoney: '0',
      bondConfigMoney: '200',
      sceneType: '2',
      showDialog: '0',
      newModelFlag: '1',
      isCycle: '2',
      cycle: '7',
    },
    'oms-app/carrier/common/bossDelistPrePayStatus': ({orderId}) => {
      // The whole order is kept because priceOf needs it for the total. The unit price goes out as
      // pbCarrierUnitMoney and the total, turned into text, as pbCarrierMoney.
      const order = story.order(orderId);
      const {price, weight, freightType} = order;
      return {
        preStatus: '1',
        preRatio: prepayment.ratio,
        serviceMoney: prepayment.fee,
        serviceCoefficient: '25',
        pbCarrierUnitMoney: price,
        pbCarrierMoney: String(priceOf(order)),
        weight,
        freightType,
      };
    },

    'ims-app/coupon/queryActivityAuthentication': {resultMsg: '该货主正在派发加油优惠券，成交后自动到账'},
    'ims-app/activity/getPreferSupplyRetainInfo': {awardType: '2', integralNum: '50'},
    'oms-app/carrier/common/checkHasOtherBankcard': {},
    'oms-app/carrier/common/queryCheckFamilyBankCard': {bankCardType: '0'},
    'oms-app/carrier/common/queryCheckOrderConsignorRole': {isLunmarConsignor: '0'},
    'oms-app/carrier/common/addSupplementaryProtocolOperationRecord': {},
    'oms-app/carrier/common/queryCheckOrderConsignorMoneyPlay': {isConsignorMoneyPlay: '0'},
    'oms-app/order/common/queryEntryIndustryNotice': ({orderId}) => ({
      showEntryIndustryNoticeFlag: story.order(orderId).kind === 'batch' ? '1' : '0',
      noticeName: '恒润钢材入厂须知',
    }),
    'oms-app/order/contract/queryContractBeforeDetailName': {
      contractNameCustomer: `${enterprises[0].company}运输业务合同`,
    },
  };
};
