/*
 * Checks without a screen how weights are derived, added up and judged, on real EGoodInfo records,
 * so that weigh and getUnitTxt are there as in the forms.
 */
import {EGoodInfo} from './EGoodInfo';
import {firstFault, sumOf, totalWeight, weighingOf} from './weights';

const goodsOf = (fields: Partial<EGoodInfo>) =>
  Object.assign(new EGoodInfo(), {cargoId: 'C1', cargoName: '瓷砖', unit: '1', ...fields});

test('the net weight follows the gross and the tare one', () => {
  // One record goes through all the cases, so each starts from what the one before left behind.
  const goods = goodsOf({});
  const net = (gross: string, tare: string) => {
    goods.weigh({beforeDeliverGrossWeight: gross});
    goods.weigh({beforeDeliverTareWeight: tare});
    return goods.beforeDeliverCargoWeight;
  };
  expect(net('0.3', '0.1')).toBe('0.2');
  expect(net('30.5', '12.25')).toBe('18.25');
  // With the tare weight cleared there is nothing to subtract, and the 18.25 from the line above
  // stays.
  expect(net('30.5', '')).toBe('18.25');
  expect(net('9.5', '10')).toBe('0');
  expect(
    totalWeight([goodsOf({beforeDeliverCargoWeight: '10'}), goodsOf({beforeDeliverCargoWeight: '5.5'})]),
  ).toBe('15.5');
});

test('containers of 20.1 and 25.3 t weigh 45.4 t, and no trifle more', () =>
  expect(sumOf([{weight: '20.1'}, {weight: '25.3'}], 'weight')).toBe(45.4));

/**
 * Makes weighingOf ask for gross and tare weights.
 */
const gross = {uploadGrossAndTareWeightFlag: '1'};

// Each row gives the order, the goods and the message. Exactly 30 of 30 passes, and boxes, unit
// '3', have no limit. In the last row the net weight of 0 would be a fault too, but gross and tare
// are compared first.
test.each([
  [{}, {beforeDeliverCargoWeight: ''}, '请输入[瓷砖]货物重量'],
  [{}, {beforeDeliverCargoWeight: '0'}, '[瓷砖]货物,货物计量不能小于等于0，请重新确认！'],
  [
    {},
    {beforeDeliverCargoWeight: '30.5', weightOrientationLimit: '30'},
    '瓷砖货物，货物计量不能大于30，请重新确认',
  ],
  [{}, {beforeDeliverCargoWeight: '30', weightOrientationLimit: '30'}, undefined],
  [{}, {beforeDeliverCargoWeight: '99', weightOrientationLimit: '30', unit: '3'}, undefined],
  [gross, {beforeDeliverCargoWeight: '5'}, '请输入[瓷砖]货物毛重'],
  [gross, {beforeDeliverGrossWeight: '5'}, '请输入[瓷砖]货物皮重'],
  [
    gross,
    {beforeDeliverGrossWeight: '5', beforeDeliverTareWeight: '6', beforeDeliverCargoWeight: '0'},
    '[瓷砖]货物,毛重不能小于皮重，请重新确认！',
  ],
])('weighed %j, %j says %s', (order, goods, message) =>
  expect(firstFault([goodsOf(goods)], weighingOf(order))?.message).toBe(message),
);
