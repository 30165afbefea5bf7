/*
 * Shows the form in which an enterprise takes an order for one of its drivers, as a page for plain
 * orders and one for orders with several stops. Both share a component that makes one `PickForm`,
 * seeds it from the page's parameters and gives it to `PickFrame`. The steps are the enterprise's
 * whatever is chosen, unlike on the carrier's form. A preview of the contract, looked up by the
 * order's id, is passed on to the agreements.
 */
import {useState} from 'react';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickTime} from '../amount/OrderPickTime';
import {OrderPickWeightPacketView} from '../amount/OrderPickWeightPacketView';
import {OrderCysPickingDto} from './OrderCysPickingDto';
import {OrderPickOfferDriverView} from '../driver/OrderPickOfferDriverView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {enterpriseUsage} from '../form/usage';
import {PremiumBidPickSection} from '../money/PremiumBidPickSection';
import {FactoryCheckView} from '../order/FactoryCheckView';
import {FormAgreements} from '../order/FormAgreements';
import {OrderPickCouponToast, EnterpriseOpeningNotices} from '../order/openingNotices';
import {OrderGoodInfoView} from '../order/OrderGoodInfoView';
import {OrderGoodMultiInfoView} from '../order/OrderGoodMultiInfoView';
import {OrderRoundTripCargoView} from '../order/OrderRoundTripCargoView';
import {useContractPreview} from '../signing/contractPreview';
import {SupplementaryAgreement} from '../signing/SupplementaryAgreementDialog';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';
import {manyStops} from './manyStops';
import {OrderExtras} from './OrderExtras';

/**
 * There is no energy agreement here, as this form has no view for the energy share.
 */
const {INSURANCE, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;

interface EnterprisePickProps {
  page: BaseCommPage;
  /** The order is loaded or unloaded at several places. */
  hasManyStops?: boolean;
}

/** A logistics enterprise takes an order at the shipper's price, and gives it to one of its drivers. */
const EnterprisePick = ({page, hasManyStops = false}: EnterprisePickProps) => {
  // Made once on the first render and kept in state, so that rendering again does not throw away
  // what the user has chosen.
  const [form] = useState(() => {
    // The default applies only when the parameter is `undefined`; another value that the opening
    // screen passes goes into the seed as it is.
    const {action = PickSourceTools.ACTION_PICK} = page.getParams<{action?: string}>();
    // `asksFirst` names what is settled ahead of the rest. The loading time is not in it, so a
    // user who has an expensive cargo protection ticked and no time chosen is asked about the
    // protection first, and about the time only at the next press.
    return new PickForm(page, {
      seed: {action, ...(hasManyStops && manyStops)},
      usage: enterpriseUsage,
      asksFirst: ['driver', 'vehicle', 'amount', 'calm', 'cargo'],
      resumesAfterPayment: true,
      steps: OrderCysPickingDto,
    });
  });
  // A hook has to be called on every render, so it stands outside the initializer, and after the
  // form because it needs the order's id.
  const preview = useContractPreview(form.record.orderId);
  return (
    <PickFrame
      foot={<PremiumBidPickSection />}
      form={form}
      opening={
        <>
          <SupplementaryAgreement />
          <EnterpriseOpeningNotices />
        </>
      }
    >
      <OrderRoundTripCargoView />
      {hasManyStops ? <OrderGoodMultiInfoView /> : <OrderGoodInfoView />}
      <OrderPickOfferDriverView />
      <OrderPickOfferCarViewV1 />
      <OrderPickWeightPacketView />
      <OrderPickTime />
      <OrderExtras hasManyStops={hasManyStops} />
      <OrderPickCouponToast />
      <FactoryCheckView />
      <FormAgreements
        extraContentIds={preview}
        keys={[...(hasManyStops ? [] : [INSURANCE]), CONSIGNOR, PERSONAL, FREIGHT, LOCAL]}
      />
    </PickFrame>
  );
};

export const OrderCysPickingPage = screenOf(page => <EnterprisePick page={page} />);

/**
 * The flag changes the seed, the view of the goods and the extras, and leaves `INSURANCE` out of
 * the agreements.
 */
export const OrderCysMultiPickingPage = screenOf(page => <EnterprisePick hasManyStops page={page} />);
