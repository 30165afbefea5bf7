/*
 * Checks the fee arithmetic without a screen: the texts for cash and for both ways, the choice of
 * the one coupon that is sent, and the discount of an offer. The small builders fill in the fields
 * a case needs, over a base fee of 35.6.
 */
import {mapTo} from '../../../core/utils/objectMapper';
import {AdvanceInfoRsp, EAdvanceType} from './AdvanceInfoRsp';
import {AdvanceServiceMoney} from './feeRequests';
import {couponFields, feesOf} from './fees';

const offerOf = (fields: object) => mapTo(AdvanceInfoRsp, {newAdvanceServiceMoney: '35.6', ...fields});
const way = (type: string) => Object.assign(new EAdvanceType(), {type});
const answer = (realAdvanceServiceMoney: string, cutAfterAdvanceServiceMoney = '') =>
  mapTo(AdvanceServiceMoney, {realAdvanceServiceMoney, cutAfterAdvanceServiceMoney});
const coupon = (couponMoney: string) => ({userCouponId: 'U1', couponMoney, serverMoney: '36'});

// The both-ways text is a range until way "3" has an answer. In the third case 20.4 - 25 = -4.6 is
// held at 0, while cash gives 35.6 - 25 = 10.60. A coupon of 50 is likewise capped at the fee, so
// the discount is 35.6. The last coupon takes 20%, 7.12, off cash only, since the carrier did not
// choose it himself.
test.each([
  ['no coupon', {}, '1', undefined, undefined, {cash: '¥36', both: '¥0~¥36', discount: 0}],
  [
    'the platform’s reduction',
    {couponAmountType: '1', couponMoney: '10'},
    '1',
    undefined,
    undefined,
    {cash: '¥25.60', both: '¥0-¥25.60', discount: 0},
  ],
  [
    'a reduction above the fee',
    {couponAmountType: '3', couponMoney: '25'},
    '3',
    answer('20.4'),
    undefined,
    {cash: '¥10.60', both: '¥0.00', discount: 0},
  ],
  [
    'a coupon of his own',
    {},
    '1',
    undefined,
    coupon('50'),
    {cash: '¥0.00', both: '¥0-¥0.00', discount: 35.6},
  ],
  [
    'a coupon chosen for him',
    {userCouponId: 'U2', discountType: '0', discountRatio: '8'},
    '1',
    undefined,
    undefined,
    {cash: '¥28.48', both: '¥0~¥36', discount: 7.12},
  ],
])('%s', (_name, offer, type, reply, chosen, expected) => {
  const {cash, both, discount} = feesOf(offerOf(offer), way(type), reply, chosen);
  expect({cash: cash.now, both: both.now, discount}).toEqual(expected);
});

test('one coupon goes out: his own before the platform’s, and none for energy', () => {
  const offer = offerOf({
    couponAmountType: '1',
    couponMoney: '10',
    cutAdvanceCouponId: 'P1',
    userCouponId: 'U2',
  });
  expect(couponFields(offer, way('1'), coupon('5'))).toEqual({userCouponIds: 'U1'});
  // With no coupon of his own, the platform's reduction wins over U2, which the offer also
  // carries.
  expect(couponFields(offer, way('3'))).toEqual({
    couponAmountType: '1',
    couponMoney: '10',
    cutAdvanceCouponId: 'P1',
  });
  expect(couponFields(offer, way('2'), coupon('5'))).toEqual({});
});

// A ratio of 8 means that 80 of 100 is still paid, so 20 comes off, unless a top of 5 limits it.
// Type "1" takes a fixed amount, and no type takes nothing.
test.each([
  [{discountType: '0', discountRatio: '8'}, 20],
  [{discountType: '0', discountRatio: '100'}, 100],
  [{discountType: '0', discountRatio: '8', discountMoneyTop: '5'}, 5],
  [{discountType: '1', couponUnitMoney: '3'}, 3],
  [{}, 0],
])('%j takes %d off a fee of 100', (fields, discount) =>
  expect(offerOf(fields).getDiscountMoney(100)).toBe(discount),
);
