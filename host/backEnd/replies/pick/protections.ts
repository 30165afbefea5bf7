/*
 * Describes the cover, discount cards and coupons that can go with an order. Coupons are built by
 * one helper and kept in fixed lists; the red envelopes are also checked against the story's spent
 * coupons on each request. The maximum compensation is worked out from the order's freight, where
 * a bid or a load in the request replaces the order's own price or weight. An empty bid or load
 * counts as not given.
 */
import type {Replies} from '../../reply';
import {day} from '../../story/dates';
import {cargoCoupon, cargoCover, personalCover} from '../../story/protection';
import {type Order, priceOf} from '../../story/sources';
import type {Story} from '../../story/Story';

/**
 * The extra fields are spread last, so they can replace a default, as the red envelopes do when
 * they set couponTypeId to '1'. The generic parameter keeps the types of those fields, which lets
 * queryMyCoupon read couponUnitMoney from a red envelope. Validity runs from today to thirty days
 * on.
 */
const coupon = <More extends object>(id: string, name: string, more: More) => ({
  userCouponId: id,
  couponTypeId: '2',
  couponTypeName: name,
  validityTime: `${day(0)}至${day(30)}`,
  ...more,
});

/**
 * The cargo coupon's own fields sit at the top level beside the list, and the accident and service
 * fee replies replace only couponMoney there. Size is written by hand and must match the length of
 * rootArray. An entry with discountType '1' has a fixed amount, one with '0' a ratio and a
 * ceiling.
 */
const protectionCoupons = {
  size: '2',
  ...cargoCoupon,
  discountType: '1',
  rootArray: [
    coupon(cargoCoupon.userCouponId, '保障券', {
      discountType: '1',
      couponUnitMoney: cargoCoupon.couponMoney,
    }),
    coupon('C2025061200423', '保障折扣券', {
      discountType: '0',
      discountRatio: '8.5',
      discountMoneyTop: '20',
    }),
  ],
};

/**
 * Order matters, because the first one not yet spent is proposed by default.
 */
const redEnvelopes = [
  coupon('H2025061200102', '衡远红包', {couponTypeId: '1', couponUnitMoney: '15', maxCount: '2'}),
  coupon('H2025061200103', '衡远红包', {couponTypeId: '1', couponUnitMoney: '10.5', maxCount: '2'}),
  coupon('H2025061200104', '新人红包', {
    couponTypeId: '1',
    couponUnitMoney: '30',
    haveAllowRepeat: '0',
    minMoney: '1000',
  }),
];

/** The freight that a pick or a bid would earn. */
const covered = (order: Order, heavy?: string, bid?: string) =>
  priceOf({...order, price: bid || order.price, weight: heavy || order.weight, boxes: heavy || order.boxes});

/**
 * Takes the coupons first and the request body second, so the result can serve directly as a
 * handler. Only type '2' receives rows, but the count is the same for every type: three fitting
 * coupons and type '1' give applicable 3 with an empty rootArray.
 */
const orderCoupons =
  (fitting: object[]) =>
  ({type}: {type?: string}) => ({
    applicable: fitting.length,
    notApplicable: 0,
    totalPage: 1,
    rootArray: type === '2' ? fitting : [],
  });

/** Protections that can be bought with an order, and the coupons for them. */
export const protectionOfferReplies = (story: Story): Replies => ({
  'oms-app/carrier/common/queryCarrierPolicyMoney': cargoCover,
  'oms-app/carrier/common/queryCarrierPolicyState': {
    isCarrierPolicy: '1',
    compulsoryCarrierPolicy: '0',
    isStandardRate: '1',
  },
  'oms-app/carrier/common/queryPolicyyActivityCouponMoney': {},
  'oms-app/carrier/common/queryMyPolicyActivity': {isPolicyActivity: '0', activityId: '66120'},
  'oms-app/carrier/common/queryPeloraCard': {
    discountCardInfo: {
      discountCardFlag: '1',
      discountCardUseFlag: '0',
      activityId: '66131',
      discountCardArray: [
        {
          cardNum: 'HY-M',
          cardType: '月卡',
          discountRatio: 0.8,
          discountTitle: '保障8折',
          salePrice: '19.9',
          orgPrice: '39.9',
          subTips: '30天内不限次数',
        },
        {
          cardNum: 'HY-Y',
          cardType: '年卡',
          discountRatio: 0.75,
          discountTitle: '保障7.5折',
          salePrice: '168',
          orgPrice: '298',
          subTips: '365天内不限次数',
        },
      ],
    },
  },
  'oms-app/carrier/common/queryMyPolicyCouponApp': protectionCoupons,
  'oms-app/carrier/common/queryMyPersonalAccidentPolicyCouponApp': {
    ...protectionCoupons,
    couponMoney: '1',
  },
  'oms-app/carrier/common/queryMyServiceFeePolicyCouponApp': {...protectionCoupons, couponMoney: '2'},
  'oms-app/carrier/common/queryPolicyServiceFeeInfo': ({orderId, heavy, carrierBidingMoney: bid}) => ({
    existEffectiveProduct: '1',
    actualPaymentMoney: '12',
    originalServiceFree: '15',
    maxCompensateMoney: String(covered(story.order(orderId), heavy, bid)),
  }),
  'oms-app/carrier/common/queryCarrierPersonalAccidentPolicyMoney': {
    isPersonalAccidentPolicy: '1',
    personalAccidentPolicyCompulsoryFlag: '0',
    ...personalCover,
  },
  'oms-app/carrier/common/queryCarrierOrderEnquity': {orderYwEquityFlag: '0'},
  'oms-app/carrier/common/queryMyCoupon': body => {
    const unspent = redEnvelopes.filter(({userCouponId}) => !story.spentCoupons.has(userCouponId));
    // With nothing spent this is the first envelope, and '15' is sent as '15.00'; once that is
    // spent, '10.5' goes out as '10.50'. When all are spent it is undefined, and both default
    // fields are left out.
    const [proposed] = unspent;
    return {
      ...orderCoupons(unspent)(body),
      ...(proposed && {
        defaultCouponMoney: Number(proposed.couponUnitMoney).toFixed(2),
        defaultCouponList: [proposed.userCouponId],
      }),
    };
  },
  'oms-app/carrier/common/queryMyBondMoneyCouponApp': orderCoupons([
    coupon('B2025061200031', '诚意金券', {couponUnitMoney: '30'}),
  ]),
});
