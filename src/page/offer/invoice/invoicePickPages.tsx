/*
 * Builds two screens on which an order is taken, both from one component. The flag isOwners picks
 * the plan for the PickForm and swaps a few views: an owner names a driver, a carrier gets the
 * person view and the coupon activity instead. The button in the foot calls submit on the form,
 * and the plan's steps supply the checks and the final request.
 */
import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {OrderPickWeightPacketView} from '../../pick/amount/OrderPickWeightPacketView';
import {mayBeLocated} from '../../pick/check/location';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {CouponActivity, OpeningNotices, OrderMyBindBankToastView} from '../../pick/order/openingNotices';
import {OrderGoodInfoView} from '../../pick/order/OrderGoodInfoView';
import {OrderDemands} from '../../pick/order/OrderRoundTripCargoView';
import {OrderPickPersonView} from '../../pick/payee/OrderPickPersonView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import {BottomButton} from '../../widget/BottomButton';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {OrderBossPickingInvoiceDto, OrderCyrPickingInvoiceDto} from './invoicePicks';

/**
 * The same two agreements are asked of both roles, through FormAgreements at the end of the form.
 */
const {CONSIGNOR, INVOICE} = EAgreementType;

/**
 * Three events share the page name. Only the word for going back differs between the roles,
 * 'pick_detail_back' for a carrier and 'back' for an owner, so it is a parameter.
 */
const usageOf = (page: string, back: string) =>
  usage({back: [[page, back]], pick: [[page, 'UIButton/onClickPick']], complete: [[page, 'picking']]});

/** For all roles: such an order is taken at the shipper's price, with nothing bought beside it. */
const plain = {setId: undefined, shareUserId: ''};

/**
 * The seed fixes the action to ACTION_PICK for a carrier. This plan alone has a gate,
 * mayBeLocated; it belongs with the position step, which stands only in the carrier's list.
 */
const carriersPlan = {
  seed: {...plain, action: PickSourceTools.ACTION_PICK},
  usage: usageOf('OrderCyrPickingInvoicePage', 'pick_detail_back'),
  gate: mayBeLocated,
  steps: OrderCyrPickingInvoiceDto,
};

/**
 * The action is set to undefined on purpose in the seed, not merely left out, so the key exists
 * and differs from the carrier's.
 */
const ownersPlan = {
  seed: {...plain, action: undefined},
  usage: usageOf('OrderBossPickingInvoicePage', 'back'),
  steps: OrderBossPickingInvoiceDto,
};

/** A carrier or a vehicle owner takes an order whose invoice the platform writes. */
const InvoicePick = ({page, isOwners = false}: {page: BaseCommPage; isOwners?: boolean}) => {
  // The function given to useState runs on the first render only, so one PickForm keeps the user's
  // choices through later renders. A change of isOwners on a mounted component would not switch
  // the plan.
  const [form] = useState(() => new PickForm(page, isOwners ? ownersPlan : carriersPlan));
  return (
    <PickFrame
      asHimself={!isOwners}
      foot={<BottomButton text={LanguageType.getTxt('确认抢单')} onPress={() => void form.submit()} />}
      form={form}
      opening={<OpeningNotices />}
    >
      <OrderDemands />
      {!isOwners && <CouponActivity />}
      <OrderMyBindBankToastView />
      <OrderGoodInfoView />
      {isOwners ? <OrderPickOfferDriverView /> : <OrderPickPersonView />}
      <OrderPickOfferCarViewV1 />
      <OrderPickWeightPacketView />
      <FactoryCheckView />
      <FormAgreements keys={[CONSIGNOR, INVOICE]} />
    </PickFrame>
  );
};

export const OrderCyrPickingInvoicePage = screenOf(page => <InvoicePick page={page} />);

export const OrderBossPickingInvoicePage = screenOf(page => <InvoicePick isOwners page={page} />);
