/*
 * Answers what the app asks while a carrier applies for a prepayment: the offer, its fee, coupons,
 * insurance and nearby filling stations. Most answers are fixed objects, while those that depend
 * on the request are functions of its body. The application itself stores nothing here; buying
 * cover is passed to the story, which is asked again when the policy is next queried.
 */
import type {Replies} from '../../reply';
import {day} from '../../story/dates';
import {personalCover} from '../../story/protection';
import {prepayment} from '../../story/prepayment';
import {priceOf} from '../../story/sources';
import type {Story} from '../../story/Story';
import {photoRule} from './deliver';

/** What the platform pays in advance on an order that is shipped. */
const offer = {
  isAdvance: '1',
  advanceType: '2',
  advanceWay: [{type: '1', defaultAdvanceWayFlag: '1'}, {type: '2'}, {type: '3'}],
  advanceRatio: prepayment.ratio,
  oilDefaultRatio: '20',
  advanceOilRatioList: ['10', '20', '30'],
  oilSelectBySelf: '1',
  newAdvanceServiceMoney: prepayment.fee,
  couponAmountType: '5',
  cutAdvanceCouponId: 'C2025061',
  oilOnPrePolicyId: 'Y2025061',
  nextCouponJson: {
    nextCouponDiscountType: '1',
    nextCouponUnitMoney: '5',
    nextCouponUseThreshold: '100',
    nextCouponEndTimeStr: day(30, '23:59:59').slice(0, 10),
  },
  activityShowFlag: '1',
  activityInfo: {activityId: 'A2025061', activityName: '预付有礼'},
  creditPoint: '612',
  mapleCreditRatio: '15',
  rejectOperTips: '请在光线充足处重新拍摄，照片中须同时看清驾驶员、车牌和货物',
  orderImgObj: {...photoRule, title: '发货磅单', limitCount: '5', warningMsg: '预付审核需要完整、清晰的磅单'},
  peopleVehicleImgObj: {...photoRule, title: '人车货合影', limitCount: '6'},
  trailerImageObj: {...photoRule, uploadFlag: '0', title: '挂车车牌合影', limitCount: '4'},
  peopleVehicleVideoObj: {showUploadFlag: '1', limitCount: '1'},
};

/**
 * The dates are worked out once, when the module loads, and run from 11 days before that day to 19
 * days after it. The reply adds userCouponId, so this object must stay without one.
 */
const receiptCoupon = {
  couponTypeId: '1',
  couponTypeName: '收货付券',
  couponUnitMoney: '5',
  validityTime: `${day(-11)}至${day(19)}`,
};

/**
 * Plain objects are built once for a story, so story.hasPast is read at that moment, while the
 * functions look at the story on each request. The oil fee charges just the share not taken in
 * oil: with a fee of 20 and a ratio of 30 it is 20 * 70 / 100, sent as "14.00". For coupons,
 * serviceFlag '1' gives one coupon, whose id depends on type, and other values give an empty list.
 * existEffectiveProduct and isPersonalAccidentPolicy turn to '0' once the order has that cover.
 */
export const prepayReplies = (story: Story): Replies => ({
  'oms-app/order/deliver/checkAdvanceEnable': {isAdvance: '1'},
  'oms-app/order/deliver/queryAdvanceInfo': offer,
  'oms-app/order/deliver/queryCarrierDiscounts': {},
  'oms-app/order/deliver/queryNewAdvanceServiceMoney': {realAdvanceServiceMoney: prepayment.fee},
  'oms-app/order/deliver/queryAdvanceCashOilServiceMoney': ({dlOilCardRatio}) => ({
    // What he takes in oil is free.
    realAdvanceServiceMoney: ((Number(prepayment.fee) * (100 - Number(dlOilCardRatio))) / 100).toFixed(2),
    oilRewardRatioFlag: '1',
    rewardOilRatio: '2',
  }),
  // For the fee of a prepayment, and for that of a payment on receipt.
  'ims-app/coupon/carrierUserAdvanceCouponService': ({serviceFlag, type}) =>
    serviceFlag === '1'
      ? {nowPage: 1, totalPage: 1, rootArray: [{...receiptCoupon, userCouponId: type === '3' ? 'K7' : 'K3'}]}
      : {totalSize: 3, rootArray: []},
  'oms-app/order/deliver/queryAdvanceInfoBeforeCommit': {
    totalMsg: '预付款预计2小时内到账，实际金额以平台审核为准。',
    tipFlag: '1',
    attributeMsg: '2小时内',
  },
  'oms-app/order/deliver/advanceApplyConsult': {resultMsg: '您的咨询已提交，客服将尽快与您联系'},
  'oms-app/order/deliver/doAdvanceApplyByDeliverAndNotReceive': {resultMsg: '预付申请已提交'},

  'oms-app/order/deliver/queryDespatchPolicyServiceFeeInfo': ({orderId}) => ({
    existEffectiveProduct: story.isProtected(orderId, 'freight') ? '0' : '1',
    actualPaymentMoney: '12.00',
    originalServiceFree: '15.00',
    discountMoney: 3,
    maxCompensateMoney: String(priceOf(story.order(orderId))),
  }),
  'oms-app/order/deliver/despatchBookFreightPolicy': ({orderId}) => story.protect(orderId, 'freight'),
  'oms-app/carrier/common/queryBuyInCarrierPersonalAccidentPolicy': ({orderId}) => ({
    isPersonalAccidentPolicy: story.isProtected(orderId, 'person') ? '0' : '1',
    ...personalCover,
  }),
  'oms-app/carrier/common/addBuyInCarrierPersonalAccidentPolicy': ({orderId}) =>
    story.protect(orderId, 'person'),

  'mms-app/member/carrierContacterCheck': {contacterPhoneExist: '1', contacterPhoneSame: '0'},
  'mms-app/member/updateContacterPhone': {},
  'oms-app/order/deliver/queryColdChainPromptDialogFlag': {},

  'mms-app/dictConfig/querySingleDictConfig': {value: '1'},
  'ims-app/activityOils/queryOilActListFrame': {
    oilUserAmount: story.hasPast ? '386.50' : '0.00',
    oilInfoList: stations,
  },
  'oilcard-app/oilcard/markStationFavoritesBatch': {},
});

/**
 * Declared below the function that reads it, which works because prepayReplies runs after the
 * module has loaded; a call during loading would throw. The last column isn't sent: it decides
 * whether the station shows a coupon. An empty text passes through && as '', so awardTipPic is
 * then empty and showCouponType '0'. The threshold, discount and prices are the same for all four
 * stations.
 */
const stations = [
  ['2207', '中油苏州唯亭服务区站', '苏州工业园区葑亭大道612号', '1.8', '满500减30'],
  ['2214', '通达沪宁高速阳澄湖站', '沪宁高速阳澄湖服务区北区', '6.3', ''],
  ['2231', '众诚LNG加注站', '苏州市相城区太阳路2188号', '9.7', ''],
  ['2238', '顺路加油站', '苏州市吴中区甪直镇长虹路33号', '12.4', ''],
].map(([oilStationId, stationName, stationAddress, stationDistance, coupon]) => ({
  oilStationId,
  stationName,
  stationAddress,
  stationDistance,
  awardTipPic: coupon && '限时优惠',
  showCouponType: coupon ? '1' : '0',
  useThreshold: '500',
  discountMoney: '30',
  discountShowNum: '200',
  oilStationPrice: '7.12',
  oilStationDiscountPrice: '6.89',
  stationPriceType: '升',
}));
