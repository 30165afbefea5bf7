/*
 * Puts together the three forms for bidding on a tender: for a carrier, a vehicle owner and a
 * logistics enterprise. Each makes a form from the page and a plan, whose `steps` are the checks
 * and the bid itself, and hands it to a frame. The parts inside the frame take the order and the
 * choices from that form, not from props. All three share the order's head and the tender's price
 * part; they differ in who and what has to be chosen.
 */
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import type {EGoods} from '../../pick/order/EGoods';
import {OrderConfig, OrderPickCouponToast, PickAntiFraud} from '../../pick/order/openingNotices';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BidButton, BidFoot} from '../form/BidButton';
import {titleOf, useBidForm} from '../form/bidForm';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferPersonView} from '../form/OrderOfferPersonView';
import {OrderCyrOfflineOfferDto, OrderOfflineCysOfferDto, OrderOfflineDto} from './offlineBids';
import {OrderOfflineOfferMoneyWeightPacketView} from './OrderOfflineOfferMoneyWeightPacketView';

/**
 * Declared outside the component, so each render passes the same object.
 */
const carriersPlan = {
  usage: usage({back: [['OrderCyrOfflineOfferPage', 'join_detail_back']]}),
  steps: OrderCyrOfflineOfferDto,
};

/**
 * A user who bids again does so in the role of his earlier bid. A bid on a tender takes no red envelopes, so none of its
 * forms offers them.
 */
const CarrierBid = ({page}: {page: BaseCommPage}) => {
  const form = useBidForm(page, carriersPlan);
  // Only a new bid asks for the person and the vehicle and is made `asHimself`. For any other
  // action both are left out.
  const isNew = form.record.action === PickSourceTools.ACTION_OFFER;
  return (
    <PickFrame
      asHimself={isNew}
      foot={<BidFoot />}
      form={form}
      opening={<PickAntiFraud />}
      title={titleOf(form)}
    >
      <OrderOfferHeadView isOffline visible />
      {isNew && (
        <>
          <OrderOfferPersonView pageId="OrderCyrOfflineOfferPage" />
          <OrderPickOfferCarViewV1 />
        </>
      )}
      <OrderOfflineOfferMoneyWeightPacketView />
    </PickFrame>
  );
};

/** A carrier bids on a tender of the offline zone. */
export const OrderCyrOfflineOfferPage = screenOf(page => <CarrierBid page={page} />);

/**
 * Unlike the carrier's plan, this one also names an event for `complete`, and it asks for the
 * vehicle first. `as const` keeps the literal type, which would widen to string in an object
 * declared apart from its use.
 */
const ownersPlan = {
  usage: usage({
    back: [['OrderOfflineBossOfferPage', 'join_detail_back']],
    complete: [['OrderOfflineBossOfferPage', 'join_detail_join']],
  }),
  asksFirst: ['vehicle' as const],
  steps: OrderOfflineDto,
};

/** A vehicle owner bids on the whole of a batch order. */
const wholeOrder = ({hugeOrderId, orderId}: EGoods) => ({orderId: hugeOrderId || orderId});

/**
 * Passes `wholeOrder` along with the plan: an order 'A1' with the batch id 'H1' is bid on as 'H1',
 * and one with an empty batch id stays 'A1'. This is the only one of the three forms with an oil
 * part.
 */
const OwnerBid = ({page}: {page: BaseCommPage}) => (
  <PickFrame
    foot={<BidFoot />}
    form={useBidForm(page, ownersPlan, wholeOrder)}
    opening={<PickAntiFraud />}
    title="我要报价"
  >
    <OrderConfig />
    <OrderOfferHeadView isOffline visible />
    <OrderPickOfferDriverView />
    <OrderPickOfferCarViewV1 />
    <OrderOfflineOfferMoneyWeightPacketView />
    <OrderPickOfferOilView ownShare="none" />
  </PickFrame>
);

/** A vehicle owner bids on one. */
export const OrderOfflineBossOfferPage = screenOf(page => <OwnerBid page={page} />);

/**
 * Its plan has steps but no usage events, and its foot is the bare button. It shows the goods and
 * has no oil part, so a forced oil share is not mentioned to an enterprise.
 */
const EnterpriseBid = ({page}: {page: BaseCommPage}) => (
  <PickFrame
    foot={<BidButton />}
    form={useBidForm(page, {steps: OrderOfflineCysOfferDto})}
    opening={<PickAntiFraud />}
    title="我要报价"
  >
    <OrderOfferHeadView isOffline visible />
    <OrderGoodInfoView />
    <OrderPickOfferDriverView />
    <OrderPickOfferCarViewV1 asForPick />
    <OrderOfflineOfferMoneyWeightPacketView />
    <OrderPickCouponToast />
  </PickFrame>
);

/** A logistics enterprise bids on one. */
export const OrderOfflineCysOfferPage = screenOf(page => <EnterpriseBid page={page} />);
