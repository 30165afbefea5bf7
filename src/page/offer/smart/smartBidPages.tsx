import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {OrderMyBindBankToastView, PickAntiFraud} from '../../pick/order/openingNotices';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {BidFoot} from '../form/BidButton';
import {useBidForm} from '../form/bidForm';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferMindMoneyWeightPacketView} from './OrderOfferMindMoneyWeightPacketView';
import {OrderBossOfferMindDto, OrderCyrMindOfferDto} from './smartBids';

/** No row names a payee: a first bid is for the carrier himself, whomever he picked for last. */
const CarrierBid = ({page}: {page: BaseCommPage}) => {
  const form = useBidForm(page, {steps: OrderCyrMindOfferDto});
  return (
    <PickFrame
      asHimself={!form.record.actionAgain()}
      foot={<BidFoot />}
      form={form}
      opening={<PickAntiFraud bySet />}
      title="我要报价"
    >
      <OrderMyBindBankToastView />
      <OrderOfferHeadView />
      <OrderPickOfferCarViewV1 />
      <OrderOfferMindMoneyWeightPacketView />
    </PickFrame>
  );
};

/** A carrier bids on an order that was recommended to him. */
export const OrderCyrMindOfferPage = screenOf(page => <CarrierBid page={page} />);

const ownersPlan = {
  usage: usage({back: [['OrderBossOfferMindPage', 'join_detail_back']]}),
  asksFirst: ['vehicle' as const],
  steps: OrderBossOfferMindDto,
};

const OwnerBid = ({page}: {page: BaseCommPage}) => (
  <PickFrame
    foot={<BidFoot />}
    form={useBidForm(page, ownersPlan)}
    opening={<PickAntiFraud />}
    title="我要报价"
  >
    <OrderMyBindBankToastView />
    <OrderOfferHeadView />
    <OrderPickOfferDriverView />
    <OrderPickOfferCarViewV1 />
    <OrderOfferMindMoneyWeightPacketView />
  </PickFrame>
);

/** A vehicle owner bids on one, for one of his drivers. */
export const OrderBossOfferMindPage = screenOf(page => <OwnerBid page={page} />);
