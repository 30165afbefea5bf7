/*
 * Drives both shared vehicle pages through the screen against a simulated host and back end. Most
 * tests set the replies first, open a page, type weights, agree and confirm, and then compare the
 * requests sent, the toasts or the page shown. They cover which orders go along, fixed quantities,
 * and what the driver and the host hear when orders are refused.
 */
import type {ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  pictures,
  press,
  run,
  screen,
  type,
} from '../../../../host/testing/openScreen';

/**
 * The two ids differ on purpose, so that a test can tell which of them was sent or shown.
 */
const ORDER = {orderId: '102506120301553', detailId: '10250612030155301'};
const OTHER = '102506120300927';
const MERGED = 'oms-app/order/deliver/doConfirmLTLListDeliver';

/**
 * Adds one picture to each of the two photo blocks, the documents and the people.
 */
const takePhotos = async () => {
  for (const block of [0, 1]) {
    await press(screen.getAllByLabelText('添加图片')[block]);
    await host.surface('album').choose(1);
  }
};

/**
 * The place counts the weight fields over all cards from the top. The exact match keeps out the
 * gross and tare fields, whose labels begin with the same words.
 */
const weigh = async (place: number, weight: string) =>
  type(screen.getAllByLabelText('实际发货吨位', {exact: true})[place], weight);

test('orders that were weighed together go out together, half weighed ones do not', async () => {
  const LIST = 'oms-app/order/deliver/beforeDeliverLTLCargoListQuery';
  // The remark is null so that the test also shows that goods go back with the values they came
  // with.
  const cargo = (cargoId: string) => ({
    cargoId,
    cargoName: `货${cargoId}`,
    unit: '1',
    weight: 10,
    remark: null,
  });
  // This gives four weight fields: 0 for A, 1 for B, 2 for C and 3 for D. Order 3 with D is never
  // touched and must not hold up the others.
  host.backEnd.reply(LIST, {
    orderCarpoolingId: 'P1',
    topOrderArray: [{orderId: ORDER.orderId, cargoArray: [cargo('A')]}],
    ltlCargoArray: [
      {orderId: OTHER, cargoArray: [cargo('B'), cargo('C')]},
      {orderId: '3', cargoArray: [cargo('D')]},
    ],
  });
  await openScreen('ShipmentsZeroBatchPage', ORDER);
  await weigh(0, '10');
  await weigh(1, '5');
  await press('我已阅读');
  await press('确认发货');
  // B has a weight, so its whole order counts as weighed and C is missed. D is not, since nothing
  // was entered on its order.
  expect(host.toasts).toEqual(['请输入[货C]货物重量']);

  await weigh(2, '4.5');
  await press('确认发货');
  // A single entry also proves that the first press sent nothing. B is spelled out in full, so a
  // lost or additional field would fail, and order 3 must be absent.
  expect(host.sent(MERGED)).toEqual([
    expect.objectContaining({
      ...ORDER,
      orderCarpoolingId: 'P1',
      topOrderArray: [expect.objectContaining({orderId: ORDER.orderId})],
      ltlCargoArray: [
        expect.objectContaining({
          orderId: OTHER,
          cargoArray: [
            {
              ...cargo('B'),
              beforeDeliverCargoWeight: '5',
              beforeDeliverGrossWeight: '',
              beforeDeliverTareWeight: '',
              packagesNumber: '',
            },
            expect.objectContaining({cargoId: 'C', beforeDeliverCargoWeight: '4.5'}),
          ],
        }),
      ],
    }),
  ]);
});

test('on a weighbridge a net weight that came with another order does not say that it was weighed', async () => {
  const order = (orderId: string) => ({
    orderId,
    cargoArray: [{cargoId: orderId, cargoName: '线材', unit: '1', beforeDeliverCargoWeight: '10'}],
  });
  host.backEnd.reply('oms-app/order/deliver/beforeDeliverLTLCargoListQuery', {
    uploadGrossAndTareWeightFlag: '1',
    topOrderArray: [order('1')],
    ltlCargoArray: [order('2')],
  });
  await openScreen('ShipmentsZeroBatchPage', ORDER);
  // Only order 1 gets a gross and a tare weight. Order 2 keeps the net weight of 10 that it came
  // with.
  await type(screen.getAllByLabelText('实际发货吨位(毛重)', {exact: true})[0], '20');
  await type(screen.getAllByLabelText('实际发货吨位(皮重)', {exact: true})[0], '10');
  await press('我已阅读');
  await press('确认发货');
  // An empty list shows that the net weight alone did not take order 2 along.
  expect(host.sent(MERGED)).toEqual([expect.objectContaining({ltlCargoArray: []})]);
});

// No weight is typed in either case. The first order takes its 32 from the reply; the second has
// no goods to carry it, so no request may go out.
test.each([
  [
    'with its fixed quantity',
    [{cargoId: 'C1', unit: '1'}],
    [expect.objectContaining({weightDetails: 'C1:32'})],
  ],
  ['never without goods', [], []],
])('an order whose quantity is fixed is shipped %s', async (_how, rootArray, sent) => {
  host.backEnd.reply('oms-app/order/deliver/beforeDeliverLTLCargoQuery', {
    LTCantUpdate: '1',
    LTTotalMoney: '32',
    rootArray,
  });
  await openScreen('ShipmentsZeroPage', ORDER);
  await press('我已阅读');
  await press('确认发货');
  expect(host.sent('oms-app/order/deliver/doConfirmLTLDeliver')).toEqual(sent);
});

test('a single order tells the host its number, and shows what was shipped', async () => {
  await openScreen('ShipmentsZeroPage', ORDER);
  await type('实际发货吨位', '31.5');
  expect(screen.queryByText(/最少上传/)).toBeNull();
  await takePhotos();
  await press(screen.getByLabelText('货物安全保障'));
  await press('我已阅读');
  await press('确认发货');
  // The weight is sent as the id of the goods, a colon and the quantity. The goods of the default
  // reply have the order number followed by 71 as their id.
  expect(host.sent('oms-app/order/deliver/doConfirmLTLDeliver')).toEqual([
    expect.objectContaining({
      ...ORDER,
      advanceWay: '',
      buyPolicyFlag: '1',
      weightDetails: `${ORDER.orderId}71:31.5`,
    }),
  ]);
  expect(pages()).toEqual(['ShipZeroSuccessPage']);
  // The detailId is the order number here and not that of ORDER, because onSuccess replaces it.
  expect(pageData()).toMatchObject({orderId: ORDER.orderId, detailId: ORDER.orderId});
  screen.getByText(`运单编号 ${ORDER.orderId}`);
});

test('orders of which none was refused show as shipped', async () => {
  // The back end may send null instead of an empty failList; that has to count as no refusal. The
  // missing second total leaves a gap before its unit in the text.
  host.backEnd.reply('oms-app/order/deliver/doConfirmLTLDeliver', {
    successList: [{orderId: ORDER.orderId}],
    failList: null,
    totalWeightOfUnit1: '31.5',
    totalWeightOfUnit2: null,
  });
  await openScreen('ShipmentsZeroPage', ORDER);
  await type('实际发货吨位', '31.5');
  await takePhotos();
  await press('我已阅读');
  await press('确认发货');
  screen.getByText('成功发货1单 31.5吨 方');
});

describe('an order that was refused among accepted ones', () => {
  const SHIP = 'oms-app/order/deliver/doConfirmLTLDeliver';
  const failList = [{orderId: ORDER.orderId, message: '货主余额不足'}];

  const ship = async () => {
    await openScreen('ShipmentsZeroPage', ORDER, () => {});
    await type('实际发货吨位', '31.5');
    await takePhotos();
    await press('我已阅读');
    await press('确认发货');
  };

  test('never looks shipped, and the host hears of no shipment', async () => {
    // The request itself succeeds here; only the lists say that the one order was refused.
    host.backEnd.reply(SHIP, {successList: [], failList});
    await ship();
    screen.getByText('原因：货主余额不足');
    expect(screen.queryByText('等待卸货')).toBeNull();
    expect(pictures()).not.toContain('icon_success_title');
    expect(host.called('onEventShipmentsBillSuccess')).toEqual([]);
  });

  const openAnother = () => host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  // The second row has another order accepted, so its toast opens with the success. The other two
  // have none and name only the failure.
  test.each([
    ['has left', goBack, [], '1单发货失败：货主余额不足'],
    ['has left', goBack, [{orderId: OTHER}], '确认发货成功！1单发货失败：货主余额不足'],
    ['is on another screen', openAnother, [], '1单发货失败：货主余额不足'],
  ])('is told to a driver who %s', async (_, goAway, successList, told) => {
    // The reply is held back until answer is called, so the driver can leave the page while the
    // request is still under way.
    let answer = (_reply: ReplyData) => {};
    host.backEnd.reply(SHIP, () => new Promise(resolve => (answer = resolve)));
    await ship();
    await goBack(); // closes the wait overlay
    await goAway();
    await run('the answer', () => answer({successList, failList}));
    expect(host.toasts.at(-1)).toBe(told);
  });
});
