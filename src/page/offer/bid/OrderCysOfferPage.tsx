/*
 * Presents the bid form of a logistics enterprise, with a driver and a vehicle to choose. It
 * differs from the other two bid pages in its foot, its opening notices and its agreements, which
 * also take in a contract preview for the order. Its steps contain no signing, so a submission
 * that passes the checks goes straight on to the bid.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickTime} from '../../pick/amount/OrderPickTime';
import {OrderExtras} from '../../pick/direct/OrderExtras';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {PickFrame} from '../../pick/form/PickFrame';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {OrderPickCouponToast, EnterpriseOpeningNotices} from '../../pick/order/openingNotices';
import {OrderRoundTripCargoView} from '../../pick/order/OrderRoundTripCargoView';
import {useContractPreview} from '../../pick/signing/contractPreview';
import {SupplementaryAgreement} from '../../pick/signing/SupplementaryAgreementDialog';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BidButton} from '../form/BidButton';
import {titleOf, useBidForm} from '../form/bidForm';
import {BidValidity} from '../form/BidValidity';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferMoneyWeightPacketView} from '../form/OrderOfferMoneyWeightPacketView';
import {OrderCysOfferDto} from './OrderCysOfferDto';

const {INSURANCE, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;

/** A logistics enterprise bids on an order for one of its drivers. */
const EnterpriseBid = ({page}: {page: BaseCommPage}) => {
  // Unlike the carrier and owner pages, this one passes no usage. OrderCysOfferDto takes no form
  // either, since none of its checks depends on it.
  const form = useBidForm(page, {steps: OrderCysOfferDto, resumesAfterPayment: true});
  // These decide two sections below. Without a batchType, hasArrival and hasFreight are both true.
  // With one, hasArrival is false, and hasFreight is false only for ACTION_OFFER; a batch order
  // under another action has it true.
  const {action, batchType, orderId} = form.record;
  const preview = useContractPreview(orderId);
  return (
    <PickFrame
      foot={<BidButton />}
      form={form}
      opening={
        <>
          <SupplementaryAgreement />
          <EnterpriseOpeningNotices />
        </>
      }
      title={titleOf(form)}
    >
      <BidValidity findsChoice />
      <OrderRoundTripCargoView />
      <OrderOfferHeadView visible />
      <OrderPickOfferDriverView />
      <OrderPickOfferCarViewV1 />
      <OrderOfferMoneyWeightPacketView hasArrival={!batchType} />
      <OrderPickTime />
      <OrderExtras hasFreight={!batchType || action !== PickSourceTools.ACTION_OFFER} hasManyStops={false} />
      <OrderPickCouponToast />
      <FactoryCheckView />
      <FormAgreements extraContentIds={preview} keys={[INSURANCE, CONSIGNOR, PERSONAL, FREIGHT, LOCAL]} />
    </PickFrame>
  );
};

/**
 * The callback only hands over the page; the hooks need the component around them.
 */
export const OrderCysOfferPage = screenOf(page => <EnterpriseBid page={page} />);
