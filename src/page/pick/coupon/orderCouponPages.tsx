/*
 * Lets the user choose coupons for an order on two pages, one for a single earnest money coupon
 * and one for several envelopes. Both hand their own request builder, card and confirm handler to
 * `OrderCoupons`, which lays out a tab for the coupons that fit and one for those that don't. On
 * confirming, a page fires an event with the choice and then closes, and the form that listens
 * takes it from there.
 */
import type {ComponentType} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {
  BoundMoneyCouponItemView,
  type CouponCardProps,
  PickCouponItemView,
} from '../../common/coupon/CouponCard';
import {CouponPicker} from '../../common/coupon/CouponPicker';
import type {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {useAnswer} from '../../widget/page/useAnswer';
import {TabView} from '../../widget/tabs/TabView';
import {fire} from '../form/PickEvents';
import {CouponQuery, ReqQueryBoundMoneyCoupon, ReqQueryMyCoupon} from '../money/ECoupon';

type CouponRequest = ReqQueryBoundMoneyCoupon | ReqQueryMyCoupon;

interface OrderCouponsProps {
  /**
   * One builder serves three requests, told apart by `type`: the numbers for the tab titles, the
   * coupons that fit, and those that don't. The numbers are asked for without a page.
   */
  ask: (type: string, nowPage?: number) => CouponRequest;
  inUse: string[];
  /**
   * Decides whether a coupon may join those already chosen. The page for the earnest money passes
   * none.
   */
  mayAdd?: (chosen: EPickUserCoupon[], coupon: EPickUserCoupon) => boolean;
  Card: ComponentType<CouponCardProps>;
  onConfirm: (chosen: EPickUserCoupon[]) => void;
  /** Tells the user why the number of coupons is not known. */
  tellsRefusal?: boolean;
}

/**
 * `Number` also accepts a count that arrives as text. Zero or a missing count leaves the title
 * bare, while 3 appends "(3)".
 */
const withCount = (title: string, count = 0) =>
  LanguageType.getTxt(title) + (Number(count) > 0 ? `(${count})` : '');

/** The coupons that fit an order, and those that don't. */
const OrderCoupons = ({ask, Card, tellsRefusal = false, ...choice}: OrderCouponsProps) => {
  const {TYPE_B, TYPE_C, TYPE_D} = CouponQuery;
  // Asked apart from the lists, so both titles can show their number even if a tab has not loaded
  // its list. If it is refused, the titles simply stay without numbers.
  const counts = useAnswer(ask(TYPE_B), {
    refused: reply => tellsRefusal && Method.showDialogToast(reply.getMsg()),
  });
  return (
    <TabView
      tabs={[
        {
          title: withCount('可使用优惠券', counts?.applicable),
          page: (
            <CouponPicker
              Card={Card}
              ends="uncountedShort"
              load={nowPage => ask(TYPE_C, nowPage)}
              {...choice}
            />
          ),
        },
        {
          title: withCount('不可用优惠券', counts?.notApplicable),
          page: (
            <UIFlatListView
              ends="uncountedShort"
              load={nowPage => ask(TYPE_D, nowPage)}
              renderItemView={(coupon: EPickUserCoupon) => <Card coupon={coupon} />}
            />
          ),
        },
      ]}
    />
  );
};

interface BondParams {
  orderId?: string;
  setId?: string;
  carrierBondMoney?: string;
  bondMoneyCouponId?: string;
}

/**
 * Merges this page's parameters into the shared `ScreenData`, which ties the page name to their
 * type. The declaration further down adds the other page in the same way.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BoundMoneyCouponPage: BondParams;
  }
}

/** A coupon for the earnest money. */
export class BoundMoneyCouponPage extends BaseCommPage {
  private readonly params = this.getParams<BondParams>();

  /**
   * An arrow function, because it is passed on as `ask` and would lose `this` as a plain method.
   */
  private find = (type: string, nowPage?: number) => {
    const {orderId, setId, carrierBondMoney} = this.params;
    // Only the list of coupons that don't fit sets a page size; the other types leave it
    // undefined.
    const pageSize = type === CouponQuery.TYPE_D ? 10 : undefined;
    return new ReqQueryBoundMoneyCoupon({orderId, setId, carrierBondMoney, type, nowPage, pageSize});
  };

  /**
   * Takes the first coupon alone. If none was chosen, `coupon` is undefined and the event carries
   * that, which tells the form that there is no coupon.
   */
  private confirm = ([coupon]: EPickUserCoupon[]) => {
    fire('event_bound_money_coupon_select', coupon);
    leave(this);
  };

  render() {
    return (
      <PageFrame page={this} title={LanguageType.getTxt('选择优惠券')}>
        <OrderCoupons
          tellsRefusal
          ask={this.find}
          Card={BoundMoneyCouponItemView}
          inUse={[this.params.bondMoneyCouponId ?? '']}
          onConfirm={this.confirm}
        />
      </PageFrame>
    );
  }
}

interface EnvelopeParams {
  orderId?: string;
  setId?: string;
  heavy?: string;
  /** What the order is worth. */
  priceMoney?: number;
  carrierBidingMoney?: string;
  selectCouponList?: string[];
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UseCouponPage: EnvelopeParams;
  }
}

/** Red envelopes add to the freight. Several can be used together, within limits. */
export class UseCouponPage extends BaseCommPage {
  private readonly params = this.getParams<EnvelopeParams>();

  /**
   * An order opened without a quantity or an offered price asks with "0" for these, rather than
   * leaving them out.
   */
  private find = (type: string, nowPage?: number) => {
    const {orderId, setId, heavy = '0', carrierBidingMoney = '0'} = this.params;
    return new ReqQueryMyCoupon({orderId, setId, heavy, carrierBidingMoney, type, nowPage});
  };

  /**
   * The minimums add up, so each envelope needs its own share of the order's worth. At a worth of
   * 3000 with 2000 used, one that needs 1000 fits and one that needs 1200 does not.
   * `haveAllowRepeat` "0" counts on both sides: such an envelope joins no others, and none joins
   * it. An empty `maxCount` sets no limit.
   */
  private mayAdd = (chosen: EPickUserCoupon[], {maxCount, haveAllowRepeat, minMoney}: EPickUserCoupon) => {
    const used = chosen.reduce((sum, coupon) => sum + amount(coupon.minMoney), 0);
    return (
      chosen.length < (maxCount ? Number(maxCount) : Infinity) &&
      haveAllowRepeat !== '0' &&
      chosen.every(coupon => coupon.haveAllowRepeat !== '0') &&
      amount(this.params.priceMoney) - used >= amount(minMoney)
    );
  };

  /**
   * With nothing chosen both fields are empty, not "0.00", because the row treats any non-empty
   * `money` as an amount to show. Envelopes of 5 and 2.5 give "7.50".
   */
  private confirm = (chosen: EPickUserCoupon[]) => {
    const sum = chosen.reduce((money, {couponUnitMoney}) => money + amount(couponUnitMoney), 0);
    fire('event_red_envelope_select', {
      couponIds: chosen.map(({userCouponId}) => userCouponId).join(','),
      money: chosen.length ? sum.toFixed(2) : '',
    });
    leave(this);
  };

  render() {
    return (
      <PageFrame page={this} title={LanguageType.getTxt('选择优惠券')}>
        <OrderCoupons
          ask={this.find}
          Card={PickCouponItemView}
          inUse={this.params.selectCouponList ?? []}
          mayAdd={this.mayAdd}
          onConfirm={this.confirm}
        />
      </PageFrame>
    );
  }
}
