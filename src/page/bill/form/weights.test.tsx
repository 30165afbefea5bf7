/*
 * Drives the receipt screens against a simulated back end and checks which weights end up in the
 * requests. A test first sets the reply that the screen loads, then opens it, fills fields found
 * by their labels, presses the button and reads what was sent. Weights are compared as strings,
 * because '3' and '3.0000' are different results here. Some tests hold back a reply or the
 * position, to change a weight while a receipt is under way.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  picture,
  press,
  run,
  screen,
  type,
  typeKeys,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';
import {location} from '../../../core/host/location';
import {openPage} from '../../../core/navigation/openPage';

const ORDER = {orderId: 'W1', detailId: 'D1'};
const LOAD = 'oms-app/order/receive/beforeReceiveQuery';
const TONNAGE = 'oms-app/order/receive/checkReceiveAndDeliveryTonnage';

const goods = {cargoId: 'C1', cargoName: '煤', unit: '1', weight: '30'};
const others = {...goods, cargoId: 'C2', cargoName: '焦炭'};

/** A total is typed, beside the number of packages. */
const TOTAL = {unloadCompulsionWriteGrossTonnageSwitch: '1', orderSource: '16'};

/**
 * The reply has to be set before the screen opens and asks for it. `more` is spread last, so a
 * test can override the defaults.
 */
const open = (more: object) => {
  host.backEnd.reply(LOAD, {...ORDER, goodsSource: '0', cargoCategory: '1', ...more});
  return openScreen('BillNormalPage', ORDER, () => {});
};
const sent = () => host.sent('oms-app/order/receive/doConfirmReceive');

// 40 with the load less 10.5 without it gives 29.5, which stands in two fields: the net total and
// the only goods.
test('with and without the load: the net one is their difference, and that of the only goods', async () => {
  await open({uploadGrossAndTareWeightFlag: '1', receiveCargoArray: [goods]});
  await type('实际卸货总量(毛重)', '40');
  await press('确认卸货');
  // The press without the second weight stops at this toast. `sent()` further down therefore holds
  // one receipt, not two.
  expect(host.toasts.at(-1)).toBe('请输入收货总量皮重');
  await type('实际卸货总量(皮重)', '10.5');
  expect(screen.getAllByDisplayValue('29.5')).toHaveLength(2);
  // The weight of the only goods is derived here, so it can't be typed over.
  expect(screen.getByLabelText('实际卸货吨数').props.editable).toBe(false);
  await press('确认卸货');
  expect(sent()).toEqual([
    expect.objectContaining({
      receiveWeight: '29.5',
      receiveCargoJsonArray: [
        expect.objectContaining({
          cargoWeight: '29.5',
          beforeReceiveGrossWeight: '40',
          beforeReceiveTareWeight: '10.5',
        }),
      ],
    }),
  ]);
});

test('line by line: the missing one is marked, and their sum is sent', async () => {
  await open({receiveCargoArray: [goods, {...goods, cargoId: 'C2'}]});
  await type('实际卸货吨数1', '1.5');
  await press('确认卸货');
  screen.getByText('请输入卸货量');
  // A missing line is marked in the form itself; a toast as well would fail here. 1.5 and 2.25
  // then make 3.75.
  expect(host.toasts).toEqual([]);
  await type('实际卸货吨数2', '2.25');
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight: '3.75'})]);
});

test('weights that stand there already are added up exactly', async () => {
  const weighed = (beforeReceiveCargoWeight: string) => ({...goods, beforeReceiveCargoWeight});
  // 12.345678 + 1 has more than four decimals and must not be rounded to them, while a lone 3 is
  // padded to '3.0000'. `sumText` does both: it pads only where that leaves the number the same.
  await open({receiveCargoArray: [weighed('12.345678'), {...weighed('1'), cargoId: 'C2'}]});
  await press('确认卸货');
  await open({receiveCargoArray: [weighed('3')]});
  await press('确认卸货');
  // Both receipts of this test are in the list, in the order in which they were sent.
  expect(sent().map(receipt => receipt?.receiveWeight)).toEqual(['13.345678', '3.0000']);
});

const weighed = {...goods, beforeReceiveCargoWeight: '10'};

// The total is worked out anew from the weights, whatever the order says: 10 replaces the stored
// 29.9, 10 + 10 replaces 0, and 40 - 12.5 = 27.5 prevails over the 10 of the goods.
test.each([
  ['of the only goods', {receiveWeight: '29.9', receiveCargoArray: [weighed]}, '10.0000'],
  [
    'of several goods',
    {...TOTAL, receiveWeight: 0, receiveCargoArray: [weighed, {...weighed, cargoId: 'C2'}]},
    '20',
  ],
  [
    'with and without the load',
    {
      uploadGrossAndTareWeightFlag: '1',
      receiveCargoArray: [{...weighed, beforeReceiveGrossWeight: '40', beforeReceiveTareWeight: '12.5'}],
    },
    '27.5',
  ],
])('weights that stand there make the total: %s', async (_, order, receiveWeight) => {
  await open(order);
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight})]);
});

test('the total of several goods that are weighed is corrected by their weights', async () => {
  // The stored 19.5 doesn't match its goods, which weigh 10 each. Once the second is set to 9.8,
  // the sum 10 + 9.8 = 19.8 replaces both the stored total and what was typed into it.
  await open({...TOTAL, receiveWeight: '19.5', receiveCargoArray: [weighed, {...weighed, cargoId: 'C2'}]});
  await typeKeys('实际卸货总量', '8');
  await type('实际卸货吨数2', '9.8');
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight: '19.8'})]);
});

test('a receipt that only shows goes as it stands', async () => {
  await open({receiveUpdateInfoFlag: 0, receiveWeight: '30', receiveCargoArray: [goods]});
  // `queryByText` gives null where `getByText` would throw, so it can prove that the field is
  // absent. Nothing is typed, and 30 is sent all the same.
  expect(screen.queryByText('实际卸货吨数')).toBeNull();
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight: '30'})]);
});

test('the time at which the vehicle left the weighbridge is that of the weighbill, or now', async () => {
  await open({
    unloadCompulsionWriteGrossTonnageSwitch: '1',
    receiveOutStageFlag: '1',
    receiveWeight: '30',
    receiveCargoArray: [goods],
  });
  // The reply names no time, so this is the case of "now". The screen shows minutes, and the
  // request adds ':00' for the seconds. The literal holds only while the tests run at that fixed
  // time.
  screen.getByText('2025-06-12 08:30');
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({outStageTime: '2025-06-12 08:30:00'})]);
});

// Typing the 5 packages changes the goods after the total was typed. That must not work the total
// out again: 29.5 stays, also where the goods bring a stored 31.2.
test.each([
  ['one kind of goods', [goods]],
  ['a renewed receipt', [{...goods, beforeReceiveCargoWeight: '31.2'}]],
  ['several kinds', [goods, others]],
])('a typed total survives the number of packages: %s', async (_, receiveCargoArray) => {
  await open({...TOTAL, receiveCargoArray});
  await typeKeys('实际卸货总量', '29.5');
  // The labels carry a number only if there are several goods.
  await typeKeys(receiveCargoArray.length > 1 ? '卸货数量1' : '卸货数量', '5');
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight: '29.5'})]);
});

// On the way to 0.05 the field holds '0.' and '0.0', both worth 0 as numbers. A field that turned
// its text into a number and back after each key would lose them.
test.each([
  ['BillMultiPage', '/oms-app/order/receive/queryMultiReceiveCargo', 'confirmMultiReceive'],
  ['BillMultiEditPage', '/oms-app/order/receive/queryMultiReceiveCargo', 'updateMultiReceive'],
  ['BillZeroAssumePage', 'oms-app/order/receive/beforeReceiveLTLListQuery', 'doConfirmLTLListReceive'],
])('key by key, 0.05 stays 0.05 on %s', async (page, load, confirm) => {
  // One reply serves all three screens: those for several stops read `cargoInfoObj`, the other one
  // `topOrderArray`.
  host.backEnd.reply(load, {
    ...ORDER,
    cargoInfoObj: {receiveCargoArray: [goods]},
    topOrderArray: [{orderId: 'W1', cargoArray: [{...goods, weight: '0.05'}]}],
  });
  await openScreen(page, {...ORDER, lineId: 'L1'});
  await typeKeys(page === 'BillZeroAssumePage' ? '实际卸货吨数1' : '实际卸货吨数', '0.05');
  await press('确认卸货');
  // The paths are compared as they are written, and those for several stops begin with a slash.
  const path = page === 'BillZeroAssumePage' ? 'oms-app' : '/oms-app';
  const [receipt] = host.sent(`${path}/order/receive/${confirm}`);
  // The screens send the same weights under different names.
  expect(receipt?.receiveCargoJsonArray ?? receipt?.receiveWeightArray).toEqual([
    expect.objectContaining({cargoWeight: '0.05'}),
  ]);
});

test.each([
  ['BillNormalPage', LOAD, 'receive/doConfirmReceive', '实际卸货总量'],
  [
    'BillNormalTrnPage',
    'oms-app/order/receiveOfTms/queryTrnOrderInfoBeforeReceive',
    'receiveOfTms/doTrnConfirmReceive',
    '实际卸货总量',
  ],
  [
    'BillZeroAssumePage',
    'oms-app/order/receive/beforeReceiveLTLListQuery',
    'receive/doConfirmLTLListReceive',
    '实际卸货总量',
  ],
])(
  'a weight that is corrected after the press is never lost without a word: %s',
  async (page, load, confirm, total) => {
    host.backEnd.reply(load, {
      ...ORDER,
      ...TOTAL,
      rootArray: [goods],
      receiveCargoArray: [goods],
      topOrderArray: [{orderId: 'W1'}],
    });
    await openScreen(page, {...ORDER, sourceId: 'W1'}, () => {});
    await typeKeys(total, '31.2');
    // Only the first request for a position stays unanswered, so the first receipt hangs before it
    // is sent. The second press finds its position as usual.
    jest.spyOn(location, 'locationAndonLooper').mockImplementationOnce(() => {});
    await press('确认卸货');
    await goBack(); // closes the wait overlay
    await type(total, '3');
    await wait(15_000);
    // The total went from 31.2 to 3 during the wait, so the receipt isn't sent but has to be
    // confirmed again.
    screen.getByText('您刚修改了订单信息，请确认后重新提交');
    await press('确定');

    // Now the change comes after the request has left: the reply is late, and 30.2 is typed
    // meanwhile.
    host.backEnd.reply(`oms-app/order/${confirm}`, late({successList: [{orderId: 'W1'}]}));
    await press('确认卸货');
    await goBack(); // closes the wait overlay
    await type(total, '30.2');
    await wait(3000);
    // Exactly one receipt, with 3: the first press sent nothing, and 30.2 came too late. The toast
    // tells the driver that the later change wasn't submitted.
    expect(host.sent(`oms-app/order/${confirm}`)).toEqual([expect.objectContaining({receiveWeight: '3'})]);
    expect(host.toasts).toContain('提交成功，之后修改的内容未提交');
  },
);

// The keys land behind a 0 that is already in the field. That leading 0 has to go, but not the one
// before a decimal point, and the last 0 of '8.60' stays because the weight is kept as text.
test.each([
  ['.5', '0.5'],
  ['08.60', '8.60'],
  ['0.05', '0.05'],
  ['31.2', '31.2'],
])('behind the 0 that the service has put there, %s is %s', async (keys, receiveWeight) => {
  await open({...TOTAL, receiveWeight: 0, receiveCargoArray: [goods]});
  await typeKeys('实际卸货总量', keys);
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight})]);
});

// The goods make 10 + 10 = 20, the vehicle 43 - 12.25 = 30.75. With several goods neither figure
// corrects the other, and the net weight is sent.
test('with and without the load: several goods need not add up to the net weight', async () => {
  await open({uploadGrossAndTareWeightFlag: '1', receiveCargoArray: [goods, others]});
  await typeKeys('实际卸货吨数1', '10');
  await typeKeys('实际卸货吨数2', '10');
  await typeKeys('实际卸货总量(毛重)', '43');
  await typeKeys('实际卸货总量(皮重)', '12.25');
  await press('确认卸货');
  expect(sent()).toEqual([expect.objectContaining({receiveWeight: '30.75'})]);
});

test('a total that is too much is marked; stored weights that do not show are not sent', async () => {
  const weighed = {beforeReceiveGrossWeight: '47', beforeReceiveTareWeight: '12'};
  // The limit of 35 comes with the goods, so 350 is refused and 31 passes. The order doesn't ask
  // for weights with and without the load, so the stored 47 and 12 have no field and must go out
  // as ''.
  await open({...TOTAL, receiveCargoArray: [{...goods, ...weighed, weightOrientationLimit: '35'}]});
  await type('实际卸货总量', '350');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('货物计量不能大于35，请重新确认');
  expect(picture('icon_warning_new')).toBeTruthy();
  await type('实际卸货总量', '31');
  await press('确认卸货');
  const receiveCargoJsonArray = [
    expect.objectContaining({
      cargoWeight: '31',
      beforeReceiveGrossWeight: '',
      beforeReceiveTareWeight: '',
    }),
  ];
  expect(sent()).toEqual([expect.objectContaining({receiveCargoJsonArray})]);
});

test('a question about the weights waits until the driver is back from another receipt', async () => {
  // Replaced by the resolver of the pending reply once the check is asked for; the test then
  // decides when the answer arrives.
  let answer = (_reply: ReplyData) => {};
  host.backEnd.reply(TONNAGE, () => new Promise(resolve => (answer = resolve)));
  await open({...TOTAL, receiveCargoArray: [goods]});
  await type('实际卸货总量', '31');
  await press('确认卸货');
  await run('another receipt', () => openPage('BillNormalPage', {...ORDER, detailId: 'D2'}));
  await goBack(); // closes the wait overlay
  await type('实际卸货总量', '28');
  await run('the answer', () => answer(refuse('300', '吨位不一致')));
  screen.getByDisplayValue('28');
  // The answer belongs to the receipt underneath. Its question must not cover this one, whose 28
  // stays untouched.
  expect(screen.queryByText('重新输入')).toBeNull();
  await goBack();
  await press('确定');
  // Back on the first receipt the question appears, and its cancel button clears the 31.
  await press('重新输入');
  expect(screen.queryByDisplayValue('31')).toBeNull();
});

test('weights that do not fit are entered anew on this receipt alone', async () => {
  // Code 300 makes `tonnageRight` ask the carrier, and the cancel button of that question fires
  // `enterAnew`.
  host.backEnd.reply(TONNAGE, refuse('300', '吨位不一致'));
  await open({uploadGrossAndTareWeightFlag: '1', receiveCargoArray: [goods]});
  await type('实际卸货总量(毛重)', '40');
  await type('实际卸货总量(皮重)', '10');
  await run('another receipt', () => openPage('BillNormalPage', {...ORDER, detailId: 'D2'}));
  await type('实际卸货总量(毛重)', '41');
  await type('实际卸货总量(皮重)', '10');
  await press('确认卸货');
  await press('重新输入');
  expect(screen.queryByDisplayValue('41')).toBeNull();
  // 31 is the net weight, 41 - 10, and is cleared with its parts. The receipt underneath hears the
  // same event bus but keeps its 40, since only the page in front reacts.
  expect(screen.queryByDisplayValue('31')).toBeNull();
  await goBack();
  await press('确定');
  screen.getByDisplayValue('40');
});
