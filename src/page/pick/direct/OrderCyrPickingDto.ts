/*
 * Lists, in order, the steps that a carrier's pick goes through after he submits. Role and checks
 * come first, then the premium bid, the signatures, the weight, the captcha and the position; the
 * request that takes the order is last, and the energy exchange is offered from its outcome. Steps
 * that need a title, a button or fields are made by a call, the others are used as they are. The
 * form is a parameter because its `checked` method makes one of the steps.
 */
import {vehicleApproved, vehicleOwner} from '../check/approval';
import {captcha} from '../check/captcha';
import {carrierDelist, delist} from '../check/delist';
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
import {
  bankCard,
  checkPalmorPreDeal,
  checkTmsExpectCar,
  consignorLimit,
  mobileLimit,
  recentPicks,
} from '../check/notices';
import {
  certificate,
  coldChain,
  transport,
  usePickOfferPersonVehicleAttachment,
  vehicleSubject,
} from '../check/papers';
import {when} from '../check/Pick';
import {submitPremiumBid} from '../check/premiumBid';
import {role} from '../check/role';
import {queryCheckWeightIsOut} from '../check/weight';
import {offerExchange} from '../energy/offerExchange';
import type {PickForm} from '../form/PickForm';
import {queryCheckCarrierContract, signContract, signEtc} from '../signing/signing';

/**
 * Used twice: `submitPremiumBid` gets the array, and the list below spreads the same steps in for
 * a plain pick. A change here therefore alters what is signed for both.
 */
const signing = [signEtc, queryCheckCarrierContract, signContract({page: 'driver', tellsWay: true})];

/** A carrier takes an order, for himself or for the vehicle owner for whom he drives. */
export const OrderCyrPickingDto = (form: PickForm) => [
  role,
  form.checked(['energySave']),
  checkPalmorPreDeal,
  checkTmsExpectCar,
  preAssignCheck,
  usePickOfferPersonVehicleAttachment,
  consignorLimit,
  mobileLimit,
  bankCard,
  vehicleSubject,
  tradeLimit,
  yardNotice,
  certificate(),
  cargoPolicy({withPrice: true, notice: {title: '温馨提示', ok: '我知道了'}}),
  batchWeight,
  when(({record}) => !record.batchType, ownerThreshold({cancel: '取消', ok: '我知道了'})),
  transport({isTracked: true}),
  recentPicks,
  coldChain,
  vehicleApproved,
  vehicleOwner(),
  carrierThreshold(),
  earnestMoney({fields: ['setId', 'carrierBidingMoney', 'specialOrderDelistType']}),
  highValueRisk,
  moneyRestriction,
  submitPremiumBid(signing),
  ...signing,
  queryCheckWeightIsOut,
  captcha,
  position,
  delist(carrierDelist, {after: outcome => [offerExchange(outcome)]}),
];
