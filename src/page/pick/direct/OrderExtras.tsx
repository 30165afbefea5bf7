import {ProtectionCard} from '../../common/protection/ProtectionCard';
import {
  OrderInsuranceCouponView,
  OrderPickPersonalProtectionCouponView,
  PickFreightCouponView,
} from '../coupon/CouponRow';
import {OrderPickRedMoneyView} from '../coupon/OrderPickRedMoneyView';
import {OrderPickOfferBondMoneyView} from '../money/OrderPickOfferBondMoneyView';
import {OrderFreightInsuranceView} from '../protection/OrderFreightInsuranceView';
import {OrderPersonalProtectionView} from '../protection/OrderPersonalProtectionView';
import {OrderPickOfferInsuranceView} from '../protection/OrderPickOfferInsuranceView';
import {ShowPaySelectCardView} from '../protection/ShowPaySelectCardView';

interface OrderExtrasProps {
  /** Orders with several stops have no protection of the cargo. */
  hasManyStops: boolean;
  /** False: with such a pick or bid no protection of the freight can be bought. */
  hasFreight?: boolean;
  /** The coupons for the protection of the freight are a carrier's. */
  withFreightCoupons?: boolean;
  /** Vehicle owners read of the protection of their driver before that of the freight. */
  beginsWithDriver?: boolean;
  /** Also sends the id of the order's set. */
  bySet?: boolean;
}

/** What can be bought and used with an order: protections, earnest money and coupons. */
export const OrderExtras = ({
  hasManyStops,
  hasFreight = true,
  withFreightCoupons = false,
  beginsWithDriver = false,
  bySet = false,
}: OrderExtrasProps) => (
  <>
    {!hasManyStops && <ShowPaySelectCardView />}
    <ProtectionCard>
      {!hasManyStops && <OrderPickOfferInsuranceView bySet={bySet} />}
      {beginsWithDriver && <OrderPersonalProtectionView />}
      {hasFreight && <OrderFreightInsuranceView withCoupons={withFreightCoupons} />}
      {!beginsWithDriver && <OrderPersonalProtectionView />}
    </ProtectionCard>
    <OrderPickOfferBondMoneyView />
    <OrderPickRedMoneyView />
    {!hasManyStops && <OrderInsuranceCouponView />}
    <OrderPickPersonalProtectionCouponView />
    {withFreightCoupons && <PickFreightCouponView />}
  </>
);
