/*
 * Builds two bid screens from one component: the flag isOwners picks the plan handed to useBidForm
 * and decides which views appear. A plan joins the starting values, the usage entries and the list
 * of checks that ends in the bid. The action on the form's record then separates a first bid from
 * a later one. The form is handed to PickFrame alone; the views inside get no form as a property.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {PickFrame} from '../../pick/form/PickFrame';
import {usage} from '../../pick/form/usage';
import {FactoryCheckView} from '../../pick/order/FactoryCheckView';
import {FormAgreements} from '../../pick/order/FormAgreements';
import {CouponActivity, OpeningNotices, OrderMyBindBankToastView} from '../../pick/order/openingNotices';
import {OrderDemands} from '../../pick/order/OrderRoundTripCargoView';
import {OrderPickOfferCarViewV1} from '../../pick/vehicle/OrderPickOfferCarViewV1';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {screenOf} from '../../widget/page/screenOf';
import {BidFoot} from '../form/BidButton';
import {titleOf, useBidForm} from '../form/bidForm';
import {BidValidity} from '../form/BidValidity';
import {OrderOfferHeadView} from '../form/OrderOfferHeadView';
import {OrderOfferMoneyWeightPacketView} from '../form/OrderOfferMoneyWeightPacketView';
import {OrderOfferPersonView} from '../form/OrderOfferPersonView';
import {OrderBossOfferInvoiceDto, OrderCyrOfferInvoiceDto} from './invoiceBids';

const {CONSIGNOR, INVOICE} = EAgreementType;

/**
 * Both entries repeat the page name: for 'OrderCyrOfferInvoicePage' they are [page,
 * 'pick_detail_back'] under back and [page, 'offer'] under complete.
 */
const usageOf = (page: string, back: string) => usage({back: [[page, back]], complete: [[page, 'offer']]});

/**
 * The function in steps is handed over uncalled, so a fresh list of checks is made whenever it is
 * called.
 */
const carriersPlan = {
  seed: {shareUserId: ''},
  usage: usageOf('OrderCyrOfferInvoicePage', 'pick_detail_back'),
  steps: OrderCyrOfferInvoiceDto,
};

const ownersPlan = {
  seed: {shareUserId: ''},
  usage: usageOf('OrderBossOfferInvoicePage', 'join_detail_back'),
  steps: OrderBossOfferInvoiceDto,
};

/** A carrier or a vehicle owner bids on an order whose invoice the platform writes. */
const InvoiceBid = ({page, isOwners = false}: {page: BaseCommPage; isOwners?: boolean}) => {
  // The plans stand outside the component, so every render passes the same object as long as
  // isOwners stays the same.
  const form = useBidForm(page, isOwners ? ownersPlan : carriersPlan);
  // Any action but ACTION_OFFER counts as a later bid. A carrier then sees neither the person view
  // nor the vehicle view, while an owner keeps the vehicle view in both cases.
  const isNew = form.record.action === PickSourceTools.ACTION_OFFER;
  return (
    <PickFrame
      asHimself={!isOwners && isNew}
      foot={<BidFoot />}
      form={form}
      opening={<OpeningNotices withAgreement={false} />}
      title={titleOf(form)}
    >
      <BidValidity findsChoice={isOwners} />
      <OrderDemands />
      {!isOwners && <CouponActivity />}
      <OrderMyBindBankToastView />
      <OrderOfferHeadView visible={isOwners} />
      {isOwners && <OrderPickOfferDriverView />}
      {!isOwners && isNew && <OrderOfferPersonView pageId="OrderCyrOfferPage" />}
      {(isOwners || isNew) && <OrderPickOfferCarViewV1 />}
      <OrderOfferMoneyWeightPacketView hasEstimate={false} />
      <FactoryCheckView />
      <FormAgreements keys={[CONSIGNOR, INVOICE]} />
    </PickFrame>
  );
};

export const OrderCyrOfferInvoicePage = screenOf(page => <InvoiceBid page={page} />);

export const OrderBossOfferInvoicePage = screenOf(page => <InvoiceBid isOwners page={page} />);
