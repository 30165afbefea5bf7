/*
 * Shows a carrier his bid form, cut down according to the action in the order record. A first bid
 * lets him choose the role and the vehicle; a later one leaves those sections out, so both must
 * come from the earlier bid. The form from useBidForm feeds the frame, its title and its page id,
 * and the steps of OrderCyrOfferDto run when he submits.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickTime} from '../../pick/amount/OrderPickTime';
import {OrderExtras} from '../../pick/direct/OrderExtras';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {PickFrame} from '../../pick/form/PickFrame';
import {CarLocationView} from '../../pick/order/CarLocationView';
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
import {OrderOfferPersonView} from '../form/OrderOfferPersonView';
import {bidPageId, carrierBidUsage} from '../form/usage';
import {OrderCyrOfferDto} from './OrderCyrOfferDto';
import {ProtectionUsage} from './ProtectionUsage';

const {INSURANCE, OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;
const {ACTION_OFFER, ACTION_OFFER_AGAIN} = PickSourceTools;

/**
 * A carrier bids on an order. A carrier who bids again does so with his earlier vehicle, in the role of his earlier
 * bid.
 */
const CarrierBid = ({page}: {page: BaseCommPage}) => {
  // When the earlier vehicle is still unknown at the press, no bid may go out; bidding.test.tsx
  // holds this form to that.
  const form = useBidForm(page, {usage: carrierBidUsage, steps: OrderCyrOfferDto, resumesAfterPayment: true});
  // The same action goes to bidPageId here and in ProtectionUsage, so the page and its protection
  // events agree on the page id.
  const {action} = form.record;
  // ACTION_OFFER shows person, vehicle and energy; ACTION_OFFER_AGAIN shows none of them; another
  // action shows energy only. The steps use a separate isNew from ../check/notices, so a new
  // action has to be considered there as well.
  const isNew = action === ACTION_OFFER;
  return (
    <PickFrame
      asHimself={isNew}
      foot={<BidFoot />}
      form={form}
      opening={<OpeningNotices />}
      pageId={bidPageId(action)}
      title={titleOf(form)}
    >
      <BidValidity />
      <OrderConfig />
      <CarLocationView />
      <OrderRoundTripCargoView />
      <OrderMyBindBankToastView />
      <OrderOfferHeadView />
      {isNew && (
        <>
          <OrderOfferPersonView pageId="OrderCyrOfferPage" />
          <OrderPickOfferCarViewV1 />
        </>
      )}
      <OrderOfferMoneyWeightPacketView />
      <OrderPickTime />
      {action !== ACTION_OFFER_AGAIN && <OrderPickOfferOilView hasTip />}
      <OrderExtras hasManyStops={false} />
      <ProtectionUsage />
      <OrderPickCouponToast />
      <FactoryCheckView />
      <FormAgreements keys={[INSURANCE, OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL]} />
    </PickFrame>
  );
};

export const OrderCyrOfferPage = screenOf(page => <CarrierBid page={page} />);
