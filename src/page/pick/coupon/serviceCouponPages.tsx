import type {ComponentType} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {
  type CouponCardProps,
  InsuranceCouponItemView,
  TechServiceCouponItemView,
} from '../../common/coupon/CouponCard';
import {CouponPicker, type CouponPages} from '../../common/coupon/CouponPicker';
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {fire} from '../form/PickEvents';
import {
  ReqInsuranceCoupon,
  ReqMyPersonalAccidentPolicyCouponApp,
  ReqQueryMyExtractCommissionCouponApp,
  ReqQueryMyServiceFeePolicyCouponApp,
} from './couponRequests';

interface Params {
  orderId?: string;
  /** The coupon in use so far. */
  userCouponId?: string;
  heavy?: string;
  guaranteeFee?: string;
  /** Only for the protection of the cargo. */
  compulsoryPolicy?: string;
  consignorUserId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    InsuranceCouponPage: Params;
    TechServiceCouponPage: Params;
    FreightCouponPage: Params;
  }
}

/** The coupons for one service, of which the user takes one at most. */
abstract class ServiceCouponPage extends BaseCommPage {
  protected readonly params = this.getParams<Params>();
  protected abstract load: () => CouponPages;
  /** Gets the chosen coupon. If the user wants none, it has no id. */
  protected abstract answer: (coupon: EPickUserCoupon) => void;
  protected abstract readonly Card: ComponentType<CouponCardProps>;

  private confirm = ([coupon = new EPickUserCoupon()]: EPickUserCoupon[]) => {
    this.answer(coupon);
    leave(this);
  };

  render() {
    return (
      <PageFrame page={this} title={LanguageType.getTxt('选择优惠券')}>
        <CouponPicker
          Card={this.Card}
          inUse={[this.params.userCouponId ?? '']}
          load={this.load}
          onConfirm={this.confirm}
        />
      </PageFrame>
    );
  }
}

/** For the protection of the cargo, or of the driver himself. */
export class InsuranceCouponPage extends ServiceCouponPage {
  private readonly isPersonal = !this.params.compulsoryPolicy;
  protected readonly Card = (card: CouponCardProps) => (
    <InsuranceCouponItemView personalProtection={this.isPersonal} {...card} />
  );

  protected load = () => {
    const {orderId, heavy, guaranteeFee, compulsoryPolicy} = this.params;
    return this.isPersonal
      ? new ReqMyPersonalAccidentPolicyCouponApp({orderId, guaranteeFee})
      : new ReqInsuranceCoupon({orderId, heavy, guaranteeFee, compulsoryPolicy});
  };
  protected answer = (value: EPickUserCoupon) =>
    fire('event_insurance_coupon_select', {type: this.isPersonal ? 0 : 1, value});
}

/** For the service of an order from a shipper's own system. */
export class TechServiceCouponPage extends ServiceCouponPage {
  protected readonly Card = TechServiceCouponItemView;
  protected load = () => {
    const {orderId: sourceId, consignorUserId} = this.params;
    return new ReqQueryMyExtractCommissionCouponApp({sourceId, consignorUserId});
  };
  protected answer = (value: EPickUserCoupon) =>
    fire('event_service_fee_coupon', {type: 1, value, orderId: this.params.orderId});
}

/** For the protection of the freight. */
export class FreightCouponPage extends ServiceCouponPage {
  protected readonly Card = TechServiceCouponItemView;
  protected load = () => new ReqQueryMyServiceFeePolicyCouponApp({orderId: this.params.orderId});
  protected answer = (value: EPickUserCoupon) =>
    fire('event_freight_insurance_coupon', {key: 'coupon', data: {type: 1, value}});
}
