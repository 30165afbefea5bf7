/*
 * Checks the fee that each kind of discount leaves, and the label of the discount card. The
 * helpers build replies with just the fields that a case needs, and a table pairs the results with
 * the expected fees.
 */
import {EPickUserCoupon} from '../../common/coupon/EPickUserCoupon';
import {EPolicyCoupon} from '../coupon/couponRequests';
import {byCard, byCoupon, byDefaultCoupon, byEquity, byReduction} from './discount';

/**
 * Type '2' is the default that lets a coupon count for the cargo. The given fields come last, so a
 * case can override it with '1' and get the full price back.
 */
const coupon = (fields: Partial<EPickUserCoupon>) =>
  Object.assign(new EPickUserCoupon(), {couponTypeId: '2'}, fields);
const reply = (fields: Partial<EPolicyCoupon>) => Object.assign(new EPolicyCoupon(), fields);

// The same 8.5 on a price of 100 leaves 85 for a chosen coupon but 80 for a proposed one, whose
// ratio is cut to 8 tenths.
test.each([
  ['an amount', byCoupon(20, coupon({discountType: '1', couponUnitMoney: '8'})), 12],
  ['more than the price', byCoupon(20, coupon({discountType: '1', couponUnitMoney: '80'})), 0],
  ['8.5 tenths are paid', byCoupon(100, coupon({discountType: '0', discountRatio: '8.5'})), 85],
  ['the whole price', byCoupon(33.3, coupon({discountType: '0', discountRatio: '10.0'})), 0],
  ['at most 5', byCoupon(50, coupon({discountType: '0', discountRatio: '8', discountMoneyTop: '5'})), 45],
  ['a coupon for something else', byCoupon(50, coupon({couponTypeId: '1', couponUnitMoney: '8'})), 50],
  ['proposed: whole tenths', byDefaultCoupon(100, reply({discountType: '0', discountRatio: '8.5'})), 80],
  [
    'proposed: at most 5',
    byDefaultCoupon(50, reply({discountType: '0', discountRatio: '8', discountMoneyTop: '5'})),
    45,
  ],
  ['proposed: nothing off', byDefaultCoupon(100, reply({discountType: '0', discountRatio: '10.0'})), 100],
  ['reduced by 5', byReduction(12, reply({advancePolicyType: '1', advancePolicyMoney: '5'})), 7],
  ['reduced to 8.88', byReduction(50, reply({advancePolicyType: '2', advancePolicyMoney: '8.88'})), 8.88],
  ['with the card', byCard(50, 0.8), 40],
  [
    'by rank, never below nothing',
    byEquity(3, {businessType: '1', userMoney: '5', discount: '', maxMoney: ''}),
    0,
  ],
])('%s', (_name, {fee}, expected) => {
  expect(fee).toBe(expected);
});

// In floating point 0.83 * 10 is 8.299999999999999, which would show in the label if it were not
// shortened.
test('a card names its tenths without the tail of a sum', () => {
  expect(byCard(50, 0.83).label).toBe('衡远卡8.3折');
});
