/*
 * Puts together the form with which a carrier bids on a referred order, and picks its parts by the
 * action in the form's record. There are three cases: a new bid, a change to a standing one, and a
 * new attempt after a cancelled one. The same action also chooses the button id that is reported
 * once the bid is complete.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {OrderExtras} from '../../pick/direct/OrderExtras';
import {OrderPickOfferOilView} from '../../pick/energy/OrderPickOfferOilView';
import {PickFrame} from '../../pick/form/PickFrame';
import {type Usage, usage} from '../../pick/form/usage';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {OpeningNotices, OrderConfig, OrderMyBindBankToastView} from '../../pick/order/openingNotices';
import {OrderDemands} from '../../pick/order/OrderRoundTripCargoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {BidFoot} from '../form/BidButton';
import {useBidForm} from '../form/bidForm';
import {BidValidity} from '../form/BidValidity';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferMoneyWeightPacketView} from '../form/OrderOfferMoneyWeightPacketView';
import {OrderOfferPersonView} from '../form/OrderOfferPersonView';
import {OrderCyrReferralOfferDto} from './OrderCyrReferralOfferDto';
import {referralTitle, referredOrder} from './referralForm';

const {OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;
const {ACTION_OFFER, ACTION_OFFER_AGAIN, ACTION_OFFER_CANCLE_AGAIN} = PickSourceTools;

const PAGE = 'OrderCyrReferralOfferPage';

/**
 * The ids go into the usage events exactly as they are spelled here; another spelling would count
 * as another button.
 */
const BUTTONS: Record<string, string> = {
  [ACTION_OFFER]: 'tv_offer',
  [ACTION_OFFER_CANCLE_AGAIN]: 'cancle_age_tv_offer',
  [ACTION_OFFER_AGAIN]: 'edit_tv_offer',
};

/**
 * The action that matters is the one in the form's record, known only once there is a form, so the
 * plan is built at each call. A record without an action looks up '' and finds no button id.
 */
const referralUsage: Usage = (action, form) =>
  usage({complete: [[PAGE, BUTTONS[form.record.action ?? '']]]})(action, form);

/**
 * A carrier bids on an order that the platform has referred to him. A carrier who bids again does so with his earlier
 * vehicle.
 */
const CarrierReferralBid = ({page}: {page: BaseCommPage}) => {
  const form = useBidForm(page, {usage: referralUsage, steps: OrderCyrReferralOfferDto}, referredOrder);
  const {action} = form.record;
  // A change and a new attempt after a cancelled bid both count as not new, so neither asks for a
  // person or a vehicle.
  const isNew = action === ACTION_OFFER;
  // The oil part follows a different rule from the person and the vehicle: it is missing only when
  // a standing bid is changed. After a cancelled bid the form therefore shows oil but no vehicle
  // to choose.
  return (
    <PickFrame
      asHimself={isNew}
      foot={<BidFoot />}
      form={form}
      opening={<OpeningNotices bySet withAgreement={false} />}
      title={referralTitle(form)}
    >
      <BidValidity />
      <OrderConfig />
      <OrderDemands />
      <OrderMyBindBankToastView />
      <OrderOfferHeadView />
      {isNew && (
        <>
          <OrderOfferPersonView pageId={PAGE} />
          <OrderPickOfferCarViewV1 anyOrder />
        </>
      )}
      <OrderOfferMoneyWeightPacketView hasEstimate={false} hasTimes={false} />
      {action !== ACTION_OFFER_AGAIN && <OrderPickOfferOilView ownShare="ratio" />}
      <OrderExtras bySet hasManyStops={false} />
      <FactoryCheckView />
      <FormAgreements keys={[CONSIGNOR, OIL, PERSONAL, FREIGHT, LOCAL]} />
    </PickFrame>
  );
};

/**
 * As in the owner's form, the hooks stay in a component of their own, and `screenOf` only gets a
 * function that renders it with the page.
 */
export const OrderCyrReferralOfferPage = screenOf(page => <CarrierReferralBid page={page} />);
