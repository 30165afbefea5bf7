/*
 * Puts together the form with which a vehicle owner bids on a referred order for one of his
 * drivers. `useBidForm` joins the page, the order as `referredOrder` gives it, and the steps of
 * `BossOfferReferralDto`; the frame then holds the parts that fill the form in. Driver and vehicle
 * are shown whatever the action is, whereas the carrier's referral form asks for its person and
 * vehicle only in a new bid.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {OrderExtras} from '../../pick/direct/OrderExtras';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {
  OpeningNotices,
  OrderConfig,
  OrderMyBindBankToastView,
  OrderPickCouponToast,
} from '../../pick/order/openingNotices';
import {OrderDemands} from '../../pick/order/OrderRoundTripCargoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {BidFoot} from '../form/BidButton';
import {useBidForm} from '../form/bidForm';
import {BidValidity} from '../form/BidValidity';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferMoneyWeightPacketView} from '../form/OrderOfferMoneyWeightPacketView';
import {BossOfferReferralDto} from './BossOfferReferralDto';
import {referralTitle, referredOrder} from './referralForm';

const {INSURANCE, OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;

/**
 * The page id under which both usage events are reported.
 */
const PAGE = 'OrderBossReferralOfferPage';

/** A vehicle owner bids, for one of his drivers, on an order that the platform has referred to him. */
const OwnerReferralBid = ({page}: {page: BaseCommPage}) => {
  // `steps` is passed as a function, not as a list, because it needs the form: its first step is
  // made by `form.checked`.
  const form = useBidForm(
    page,
    {
      asksFirst: ['price', 'amount'],
      usage: usage({back: [[PAGE, 'join_detail_back']], complete: [[PAGE, 'offer']]}),
      steps: BossOfferReferralDto,
    },
    referredOrder,
  );
  // The opening notices leave out the agreements, which are listed at the end of the form instead.
  // Oil is shown here for every action, with the owner's share given as a ratio.
  return (
    <PickFrame
      foot={<BidFoot />}
      form={form}
      opening={<OpeningNotices bySet withAgreement={false} />}
      title={referralTitle(form)}
    >
      <BidValidity findsChoice />
      <OrderConfig />
      <OrderDemands />
      <OrderMyBindBankToastView />
      <OrderOfferHeadView />
      <OrderPickOfferDriverView />
      <OrderPickOfferCarViewV1 anyOrder />
      <OrderOfferMoneyWeightPacketView hasEstimate={false} hasTimes={false} />
      <OrderPickOfferOilView ownShare="ratio" />
      <OrderExtras bySet hasManyStops={false} />
      <OrderPickCouponToast />
      <FactoryCheckView />
      <FormAgreements keys={[OIL, INSURANCE, CONSIGNOR, PERSONAL, FREIGHT, LOCAL]} />
    </PickFrame>
  );
};

/**
 * The form's hooks are called inside `OwnerReferralBid`, a component of its own, and not in the
 * function handed to `screenOf`.
 */
export const OrderBossReferralOfferPage = screenOf(page => <OwnerReferralBid page={page} />);
