/*
 * Puts together the ordered steps that a vehicle owner's pick goes through before and after the
 * order is taken. Checks and notices come first, then the signing, and `delist` stands last with
 * the offer exchange as its follow-up. The owner's threshold is left out for a batch whose freight
 * type is "0". For two reply codes `refusal` supplies a dialog with the reply's message; for
 * others it gives false.
 */
import {vehicleOwner} from '../check/approval';
import {delist, ownerDelist, type Refusal} from '../check/delist';
import type {RspEOrderID} from '../check/delistRequests';
import {earnestMoney} from '../check/earnestMoney';
import {position, preAssignCheck} from '../check/location';
import {
  batchWeight,
  cargoPolicy,
  carrierThreshold,
  highValueRisk,
  moneyRestriction,
  ownerThreshold,
  tradeLimit,
  yardNotice,
} from '../check/money';
import {bankCard, checkPalmorPreDeal, consignorLimit, mobileLimit} from '../check/notices';
import {certificate, transport, usePickOfferPersonVehicleAttachment, vehicleSubject} from '../check/papers';
import {when} from '../check/Pick';
import {submitPremiumBid} from '../check/premiumBid';
import {queryCheckWeightIsOut} from '../check/weight';
import {offerExchange} from '../energy/offerExchange';
import type {PickForm} from '../form/PickForm';
import {queryCheckCarrierContract, signContract, signEtc} from '../signing/signing';

/** OD023058 counts only as the code of the reply itself, not as that of its data. */
export const refusal: Refusal<RspEOrderID> = reply =>
  (reply.code === 'OD023058' || reply.getCode() === '6666') && {
    title: '成交失败',
    msg: reply.getMsg(),
    ok: '关闭',
  };

/**
 * Shared by two places in the list: `submitPremiumBid` receives these steps as its argument, and
 * the ordinary pick has them spread right after it. A step added here therefore reaches both, in
 * the same order.
 */
const signing = [signEtc, queryCheckCarrierContract, signContract({page: 'carBoss'})];

/** A vehicle owner takes an order for one of his drivers. */
export const OrderBossPickingDto = (form: PickForm) => [
  form.checked(['energySave']),
  checkPalmorPreDeal,
  preAssignCheck,
  usePickOfferPersonVehicleAttachment,
  consignorLimit,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate('toast'),
  cargoPolicy(),
  batchWeight,
  when(({record}) => !(record.batchType && record.freightType === '0'), ownerThreshold({ok: '确定'})),
  transport(),
  vehicleOwner({offersChange: false}),
  carrierThreshold({ok: '我知道了'}),
  earnestMoney(),
  highValueRisk,
  moneyRestriction,
  submitPremiumBid(signing),
  ...signing,
  queryCheckWeightIsOut,
  position,
  delist(ownerDelist, {refusal, after: outcome => [offerExchange(outcome)]}),
];
