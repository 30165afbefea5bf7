/*
 * Builds the two screens on which a vehicle owner takes an order: one for an ordinary order, one
 * for an order with several stops. Both render the same component, and its flag decides the seed
 * of the form, the goods view, the oil section and the agreements. The form is made once and
 * handed to the frame around all sections. The answer about prepayment is fetched here because
 * both the prepayment view and the agreements depend on it.
 */
import {useState} from 'react';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {screenOf} from '../../widget/page/screenOf';
import {OrderPickTime} from '../amount/OrderPickTime';
import {OrderPickWeightPacketView} from '../amount/OrderPickWeightPacketView';
import {OrderBossPickingDto} from './OrderBossPickingDto';
import {OrderPickOfferDriverView} from '../driver/OrderPickOfferDriverView';
import {OrderPickOfferOilView} from '../energy/OrderPickOfferOilView';
import {PickForm} from '../form/PickForm';
import {PickFrame} from '../form/PickFrame';
import {ownerUsage} from '../form/usage';
import {OrderBossPrePayView} from '../money/OrderBossPrePayView';
import {ReqBossDelistPrePayStatus} from '../money/prepay';
import {PremiumBidPickSection} from '../money/PremiumBidPickSection';
import {FactoryCheckView} from '../order/FactoryCheckView';
import {FormAgreements} from '../order/FormAgreements';
import {
  OpeningNotices,
  OrderConfig,
  OrderMyBindBankToastView,
  OrderPickCouponToast,
} from '../order/openingNotices';
import {OrderGoodInfoView} from '../order/OrderGoodInfoView';
import {OrderGoodMultiInfoView} from '../order/OrderGoodMultiInfoView';
import {OrderRoundTripCargoView} from '../order/OrderRoundTripCargoView';
import {OrderPickOfferCarViewV1} from '../vehicle/OrderPickOfferCarViewV1';
import {manyStops} from './manyStops';
import {OrderExtras} from './OrderExtras';

const {INSURANCE, OIL, INTEGRITY, CONSIGNOR, PERSONAL, FREIGHT, LOCAL} = EAgreementType;

/** Explains the prepayment where the user cannot have it. */
const PREPAY_EXPLAINED = [{contentId: INTEGRITY, contentDescAlias: '预付服务说明', hookShow: true}];

interface OwnerPickProps {
  page: BaseCommPage;
  /** The order is loaded or unloaded at several places. */
  hasManyStops?: boolean;
}

/** A vehicle owner takes an order at the shipper's price, and gives it to one of his drivers. */
const OwnerPick = ({page, hasManyStops = false}: OwnerPickProps) => {
  // The initializer runs only on the first render, so the form and what the user has filled in
  // outlast later renders. A later change of page or hasManyStops would not reach it.
  const [form] = useState(
    () =>
      new PickForm(page, {
        seed: {setId: undefined, ...(hasManyStops && manyStops)},
        usage: ownerUsage,
        resumesAfterPayment: true,
        steps: OrderBossPickingDto,
      }),
  );
  const {orderId, batchType} = form.record;
  // Without an orderId the hook gets that empty value instead of a request. A filled batchType
  // asks with orderType '2', an empty one with '1'.
  const [prePayData, askForPrepay] = useNeededAnswer(
    orderId && new ReqBossDelistPrePayStatus({orderId, orderType: batchType ? '2' : '1'}),
  );
  // With several stops the oil view goes, and with it the OIL and INSURANCE agreements, so the
  // keys then begin with INTEGRITY; keep these conditions in step. The explanation of prepayment
  // is added only for preStatus '0'. Before the answer is there, prePayData is undefined and
  // nothing is added.
  return (
    <PickFrame foot={<PremiumBidPickSection />} form={form} opening={<OpeningNotices />}>
      <OrderConfig />
      <OrderRoundTripCargoView />
      <OrderMyBindBankToastView />
      {hasManyStops ? <OrderGoodMultiInfoView /> : <OrderGoodInfoView />}
      <OrderPickOfferDriverView />
      <OrderPickOfferCarViewV1 />
      <OrderPickWeightPacketView />
      <OrderPickTime />
      {!hasManyStops && <OrderPickOfferOilView />}
      <OrderBossPrePayView ask={askForPrepay} prePayData={prePayData} />
      <OrderExtras beginsWithDriver hasManyStops={hasManyStops} />
      <OrderPickCouponToast />
      <FactoryCheckView />
      <FormAgreements
        extraContentIds={prePayData?.preStatus === '0' ? PREPAY_EXPLAINED : undefined}
        keys={[...(hasManyStops ? [] : [OIL, INSURANCE]), INTEGRITY, CONSIGNOR, PERSONAL, FREIGHT, LOCAL]}
        prePayData={prePayData}
      />
    </PickFrame>
  );
};

/**
 * The flag defaults to false here, and spreading false adds nothing, so the seed holds only setId.
 */
export const OrderBossPickingPage = screenOf(page => <OwnerPick page={page} />);

/**
 * The seed also takes the fields of manyStops, goodsSource '4' among them.
 */
export const OrderBossMultiPickingPage = screenOf(page => <OwnerPick hasManyStops page={page} />);
