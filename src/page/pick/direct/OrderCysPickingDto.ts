/*
 * Lists, in order, the steps that a pick for an enterprise goes through, from the role to the
 * request that takes the order. Besides the enterprise's own form, the carrier's form uses it when
 * the chosen payee is an enterprise. It holds no signatures, so the premium bid gets an empty
 * list.
 */
import {vehicleOwner} from '../check/approval';
import {delist, enterpriseDelist} from '../check/delist';
import {earnestMoney} from '../check/earnestMoney';
import {preAssignCheck} from '../check/location';
import {batchWeight, cargoPolicy} from '../check/money';
import {checkPalmorPreDeal, consignorLimit, mobileLimit} from '../check/notices';
import {certificate, coldChain, transport, vehicleSubject} from '../check/papers';
import type {PickStep} from '../check/Pick';
import {submitPremiumBid} from '../check/premiumBid';
import {role} from '../check/role';
import {queryCheckWeightIsOut} from '../check/weight';

/**
 * Wording for the cargo policy's dialog: a batch order refused with '1111' shows this title and
 * this one button.
 */
const notice = {title: '温馨提示', ok: '我知道了'};

/** A logistics enterprise takes an order, or a carrier for it. */
export const OrderCysPickingDto = (): PickStep[] => [
  role,
  checkPalmorPreDeal,
  preAssignCheck,
  consignorLimit,
  coldChain,
  mobileLimit,
  vehicleSubject,
  certificate(),
  cargoPolicy({notice}),
  batchWeight,
  transport({title: '温馨提示'}),
  vehicleOwner(),
  earnestMoney({fields: ['carrierBidingMoney']}),
  submitPremiumBid([]),
  queryCheckWeightIsOut,
  delist(enterpriseDelist, {outcome: {endAddress: undefined}}),
];
