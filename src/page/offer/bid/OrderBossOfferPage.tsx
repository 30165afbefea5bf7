/*
 * Puts together the screen on which a vehicle owner names a driver, a vehicle and a price.
 * useBidForm joins the page to the check steps, PickFrame receives the resulting form, and the
 * sections inside it are given no form of their own. A press in the foot leads through the steps
 * of OrderBossOfferDto, whose last entry is the bid itself.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickTime} from '../../pick/amount/OrderPickTime';
import {OrderExtras} from '../../pick/direct/OrderExtras';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {PickFrame} from '../../pick/form/PickFrame';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {
  OpeningNotices,
  OrderConfig,
  OrderMyBindBankToastView,
  OrderPickCouponToast,
} from '../../pick/order/openingNotices';
import {OrderRoundTripCargoView} from '../../pick/order/OrderRoundTripCargoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BidFoot} from '../form/BidButton';
import {titleOf, useBidForm} from '../form/bidForm';
import {BidValidity} from '../form/BidValidity';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferMoneyWeightPacketView} from '../form/OrderOfferMoneyWeightPacketView';
import {ownerBidUsage} from '../form/usage';
import {OrderBossOfferDto} from './OrderBossOfferDto';

/**
 * OIL belongs with the energy section below. The enterprise page has neither, so the two should be
 * added or removed together.
 */
const {INSURANCE, OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;

/** A vehicle owner bids on an order for one of his drivers. */
const OwnerBid = ({page}: {page: BaseCommPage}) => {
  // The steps are passed as a function, not as a list, because OrderBossOfferDto needs the form to
  // build its first check.
  const form = useBidForm(page, {usage: ownerBidUsage, steps: OrderBossOfferDto, resumesAfterPayment: true});
  return (
    <PickFrame foot={<BidFoot />} form={form} opening={<OpeningNotices />} title={titleOf(form)}>
      <BidValidity findsChoice />
      <OrderConfig />
      <OrderRoundTripCargoView />
      <OrderMyBindBankToastView />
      <OrderOfferHeadView visible />
      <OrderPickOfferDriverView />
      <OrderPickOfferCarViewV1 />
      <OrderOfferMoneyWeightPacketView />
      <OrderPickTime />
      <OrderPickOfferOilView />
      <OrderExtras hasManyStops={false} />
      <OrderPickCouponToast />
      <FactoryCheckView />
      <FormAgreements keys={[OIL, INSURANCE, CONSIGNOR, PERSONAL, FREIGHT, LOCAL]} />
    </PickFrame>
  );
};

/**
 * OwnerBid is rendered as a component because useBidForm is a hook and may only run while a
 * component renders.
 */
export const OrderBossOfferPage = screenOf(page => <OwnerBid page={page} />);
