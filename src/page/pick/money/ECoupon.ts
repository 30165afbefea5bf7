import {PageList} from '../../../core/http/PageList';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {number, optional, service, text, texts} from '../../../core/http/service';

/** Coupons of the user: how many fit, those chosen by default, or a page of them. */
export class ECoupon extends PageList<EPickUserCoupon> {
  static nested = {rootArray: [EPickUserCoupon], list: [Object]};
  applicable = 0;
  notApplicable = 0;
  defaultUserCouponId = '';
  defaultCouponMoney = '';
  defaultCouponUnitMoney = '';
  defaultCouponList: string[] = [];
}

/** What a coupon query answers. */
export const CouponQuery = {
  /** What is chosen by default. */
  TYPE_A: '0',
  /** How many fit and how many don't, and what is chosen by default. */
  TYPE_B: '1',
  /** A page of those that fit. */
  TYPE_C: '2',
  /** A page of the others. */
  TYPE_D: '3',
} as const;

export class ReqQueryBoundMoneyCoupon extends service(
  'oms-app/carrier/common/queryMyBondMoneyCouponApp',
  {
    pageSize: optional(number),
    orderId: text,
    type: text,
    ...texts('carrierBondMoney', 'heavy'),
    nowPage: optional(number),
    ...texts('setId'),
  },
  ECoupon,
) {}

export class ReqQueryMyCoupon extends service(
  'oms-app/carrier/common/queryMyCoupon',
  {
    pageSize: 10,
    orderId: text,
    type: text,
    ...texts('carrierBidingMoney', 'heavy'),
    nowPage: optional(number),
    ...texts('setId'),
  },
  ECoupon,
) {}
