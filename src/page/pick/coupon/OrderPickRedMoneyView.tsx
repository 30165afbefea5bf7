/*
 * Shows the envelopes that go with a pick or a bid, and writes their ids into the pick before it
 * is sent. A request built from the order and the typed quantity brings a proposal, which stands
 * until the user decides otherwise. `UseCouponPage` reports that decision through an event, and
 * from then on it takes the place of the proposal in the row and in the check alike. `source ===
 * 1` marks a bid, which asks with more fields and opens the page with the offered price.
 */
import {http} from '../../../core/http/http';
import {LanguageType} from '../../../core/language/LanguageType';
import {openPage} from '../../../core/navigation/openPage';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount as numberOf} from '../../../core/utils/NumUtil';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {UserType} from '../../common/login/UserType';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';
import {quiet} from '../../widget/page/exchange';
import {pictures} from '../../widget/picture/serverPictures';
import {usePickCheck, useChoice, useCurrentAnswer, useDecision, useEvent, useForm} from '../form/FormContext';
import {CouponQuery, type ECoupon, ReqQueryMyCoupon} from '../money/ECoupon';
import type {PickOrder} from '../order/PickOrder';

/** The price that the order pays in the user's role. */
const ownPrice = ({goods, isCharter, price}: PickOrder) => {
  // Without `goods` both values are undefined, and the return below falls back to `price`. An
  // empty string does the same.
  const [whole, unit] = UserType.isCys()
    ? [goods?.pbBigCarrierMoney, goods?.pbBigCarrierUnitMoney]
    : [goods?.pbCarrierMoney, goods?.pbCarrierUnitMoney];
  return (isCharter ? whole : unit) || price;
};

/**
 * Ids count only together with their sum. If `defaultCouponMoney` is empty or no answer has come,
 * both fields are empty, even if the answer lists ids.
 */
const proposedBy = (envelopes?: ECoupon) => ({
  couponIds: envelopes?.defaultCouponMoney ? envelopes.defaultCouponList.join(',') : '',
  money: envelopes?.defaultCouponMoney ?? '',
});

/** The platform's red envelopes, which add to the freight. */
export const OrderPickRedMoneyView = () => {
  const {order, record, source} = useForm();
  const isBid = source === 1;
  const {setId, freightType} = record;
  const batchId = order.hugeOrderId || order.waybill?.yardId;
  // Only a bid is asked for under the batch's id. A pick, and a bid outside a batch, use the id of
  // the record.
  const orderId = (isBid && batchId) || record.orderId;
  const amount = useChoice('amount');
  const {heavy = order.weight, carrierBidingMoney = ''} = amount;
  // Another quantity or offer has other envelopes.
  const [choice, choose] = useDecision<{couponIds: string; money: string} | undefined>(undefined, amount);
  const isForOwner = UserType.relevanceBoss();
  const isPrepaid = useChoice('services', services => services[EAgreementType.INTEGRITY]);

  // `request` is false if the user is on the owner's side, or if no quantity was typed and the
  // order has no weight. The check below relies on that to leave the ids empty.
  const request =
    !isForOwner &&
    (amount.heavy !== undefined || order.weight !== '') &&
    new ReqQueryMyCoupon({
      orderId,
      heavy,
      type: CouponQuery.TYPE_A,
      ...(isBid && {setId, carrierBidingMoney}),
    });
  const {shown: envelopes, ask} = useCurrentAnswer(request);
  // `??` keeps a decision for no envelopes apart from no decision: confirming an empty choice
  // gives an object with empty fields, which still replaces the proposal.
  const {couponIds, money} = choice ?? proposedBy(envelopes);

  useEvent('event_red_envelope_select', choose);
  // The hooks stand before the early returns, as React needs the same hooks in each render. So the
  // check also runs while the row is hidden.
  usePickCheck('redMoney', async (pick, run) => {
    pick.userCouponIds = '';
    // A user who gets a part of the freight in advance gets nothing on top.
    if (!request || pick.isAdvance === '1') return true;
    // Waits for the answer to the current request rather than reading `envelopes`, which can lag
    // behind what was typed last. A decision of the user needs no request.
    pick.userCouponIds = (choice ?? proposedBy(await ask(run, quiet))).couponIds;
    return true;
  });

  if (isForOwner || (!money && !envelopes?.applicable)) return null;
  const icon = http.imagUrl(pictures.redEnvelope);
  if (isPrepaid) {
    return (
      <FormRow icon={icon} label={LanguageType.getTxt('衡远红包')}>
        <FormValue icon={null} placeholder="使用预付服务时不可用" />
      </FormRow>
    );
  }
  const open = () => {
    const price = numberOf(isBid ? carrierBidingMoney : ownPrice(order));
    // An empty `couponIds` must become an empty list here, because splitting an empty string gives
    // a list with one empty id.
    openPage('UseCouponPage', {
      priceMoney: freightType === '1' ? price * numberOf(order.weight) : price,
      orderId,
      heavy,
      selectCouponList: couponIds ? couponIds.split(',') : [],
      ...(isBid && {setId, carrierBidingMoney}),
    });
    onEvent(
      isBid
        ? {pageId: 'OrderOfferMoneyWeightPacketView', tableId: 'join_detail_coupon'}
        : {pageId: 'OrderPickWeightPacketView', tableId: 'pick_detail_coupon'},
    );
    const pageId = isBid ? 'yjy' : 'qdy';
    // The page id is also the prefix of the table id: a bid gives "yjy_hyhbxz", a pick
    // "qdy_hyhbxz".
    onEvent({pageId, tableId: `${pageId}_hyhbxz`, requestParam: {orderid: orderId}});
  };
  return (
    <FormRow icon={icon} label={LanguageType.getTxt('衡远红包')} onPress={open}>
      <FormValue
        textStyle={{color: colour.refused}}
        value={money ? `+${money}` : `${envelopes?.applicable}个可用`}
      />
    </FormRow>
  );
};
