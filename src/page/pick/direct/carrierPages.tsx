/*
 * Shows the form in which a carrier takes an order, as two pages: one for plain orders and one for
 * orders with several stops. Both render the same component, and a flag decides which views and
 * agreements are left out. The component makes one `PickForm` and gives it to `PickFrame`, which
 * holds the views. Which steps the form runs depends on the payee that the user has chosen.
 */
import {useState} from 'react';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickTime} from '../amount/OrderPickTime';
import {OrderPickWeightPacketView} from '../amount/OrderPickWeightPacketView';
import {OrderCyrPickingDto} from './OrderCyrPickingDto';
import {OrderCysPickingDto} from './OrderCysPickingDto';
import {mayBeLocated} from '../check/location';
import {OrderPickOfferOilView} from '../energy/OrderPickOfferOilView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {carrierUsage} from '../form/usage';
import {PremiumBidPickSection} from '../money/PremiumBidPickSection';
import {CarLocationView} from '../order/CarLocationView';
import {FactoryCheckView} from '../order/FactoryCheckView';
import {FormAgreements} from '../order/FormAgreements';
import {
  OpeningNotices,
  OrderConfig,
  OrderMyBindBankToastView,
  PreferSupplyRetainTagView,
} from '../order/openingNotices';
import {OrderGoodInfoView} from '../order/OrderGoodInfoView';
import {OrderGoodMultiInfoView} from '../order/OrderGoodMultiInfoView';
import {OrderRoundTripCargoView} from '../order/OrderRoundTripCargoView';
import {OrderPickPersonView} from '../payee/OrderPickPersonView';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';
import {manyStops} from './manyStops';
import {OrderExtras} from './OrderExtras';

/**
 * The agreements have to match the views below. With several stops the energy view and the
 * protection of the cargo are not rendered, so `OIL` and `INSURANCE` are dropped from the keys as
 * well.
 */
const {INSURANCE, OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;

interface CarrierPickProps {
  page: BaseCommPage;
  /** The order is loaded or unloaded at several places. */
  hasManyStops?: boolean;
}

/** A carrier takes an order at the shipper's price: for himself, a vehicle owner or an enterprise. */
const CarrierPick = ({page, hasManyStops = false}: CarrierPickProps) => {
  // The initializer runs on the first render only, so later renders keep the form and its choices;
  // a changed `page` or `hasManyStops` would not reach it. Spreading `false` adds nothing, and
  // `manyStops` comes last, so its fields win over those above it.
  const [form] = useState(
    () =>
      new PickForm(page, {
        seed: {
          action: PickSourceTools.ACTION_PICK,
          setId: undefined,
          ...(hasManyStops && manyStops),
        },
        usage: carrierUsage,
        gate: mayBeLocated,
        resumesAfterPayment: true,
        // The payee is read when the function is called, not when the form is made, so a later
        // change of payee counts. For an enterprise the carrier goes through the enterprise's
        // steps, which ask for no signature; otherwise his own list is built from the form.
        steps: pick => (pick.choices.now.payee.enterprise ? OrderCysPickingDto() : OrderCyrPickingDto(pick)),
      }),
  );
  return (
    <PickFrame
      asHimself
      foot={
        <PreferSupplyRetainTagView>
          <PremiumBidPickSection />
        </PreferSupplyRetainTagView>
      }
      form={form}
      opening={<OpeningNotices />}
      pageId="qdy"
    >
      <OrderConfig />
      {!hasManyStops && <CarLocationView />}
      <OrderRoundTripCargoView />
      <OrderMyBindBankToastView />
      {hasManyStops ? <OrderGoodMultiInfoView /> : <OrderGoodInfoView />}
      <OrderPickPersonView withEnterprises />
      <OrderPickOfferCarViewV1 />
      <OrderPickWeightPacketView />
      <OrderPickTime />
      {!hasManyStops && <OrderPickOfferOilView />}
      <OrderExtras hasManyStops={hasManyStops} withFreightCoupons />
      <FactoryCheckView />
      <FormAgreements
        keys={
          hasManyStops
            ? [CONSIGNOR, PERSONAL, FREIGHT, LOCAL]
            : [INSURANCE, OIL, CONSIGNOR, PERSONAL, FREIGHT, LOCAL]
        }
      />
    </PickFrame>
  );
};

/**
 * Without the flag `hasManyStops` is false: location, energy and cargo protection are shown, and
 * six agreements are listed.
 */
export const OrderCyrPickingPage = screenOf(page => <CarrierPick page={page} />);

/**
 * The same form with the fields of `manyStops` in its seed, the view for several stops and four
 * agreements.
 */
export const OrderCyrMultiPickingPage = screenOf(page => <CarrierPick hasManyStops page={page} />);
