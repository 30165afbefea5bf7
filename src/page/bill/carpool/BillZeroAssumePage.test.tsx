/*
 * Plays the unloading screen for orders that share a load, against a back end with prepared
 * replies. Before each test the load request is given one order on top and two in the list, and a
 * test replaces this or a later reply to lead the screen another way. The tests type weights,
 * press through the dialogs, and then look at the toasts, the requests sent and the page that
 * opens. A reply has to be set before the step that asks for it.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pageData, pages, press, screen, type} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';

const ORDER = {orderId: 'W1', detailId: 'D1'};
const LOAD = 'oms-app/order/receive/beforeReceiveLTLListQuery';
const MONEY = 'oms-app/order/receive/checkLTLMoneyIsEnough';
const RECEIVE = 'oms-app/order/receive/doConfirmLTLListReceive';

const order = (orderId: string, more = {}) => ({
  orderId,
  cargoArray: ['煤', '焦炭'].map(cargoName => ({
    cargoId: `${orderId}${cargoName}`,
    cargoName,
    unit: '1',
    weight: 10,
    weightOrientationLimit: '35',
  })),
  ...more,
});

const detail = {
  orderId: 'W1',
  orderCarpoolingId: 'P1',
  cargoCategory: '1',
  deliverUpdateInfoFlag: '1',
  topOrderArray: [order('W1')],
  ltlCargoArray: [order('W2'), order('W3')],
};

/**
 * The orders share their labels, so a field is found by its place: 0 is W1, 1 is W2 and 2 is W3.
 * The digit in the label counts the goods within an order.
 */
const rows = (label: string) => screen.getAllByLabelText(label);

beforeEach(() => host.backEnd.reply(LOAD, detail));

test('orders on which nothing was entered stay out, and half a weighing does not', async () => {
  await openScreen('BillZeroAssumePage', ORDER);
  await type(rows('实际卸货吨数1')[0], '10');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入[焦炭]货物重量');

  // W1 is complete with this, so the next refusal is about W3, which has only the first of its two
  // weights.
  await type(rows('实际卸货吨数2')[0], '0.2');
  await type(rows('实际卸货吨数1')[2], '4');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入[焦炭]货物重量');

  await type(rows('实际卸货吨数2')[2], '5');
  await press('确认卸货');
  screen.getByText('【焦炭】收货吨位原值10吨，修改值：0.2吨');
  await press('确定');
  expect(counted('UploadReceipt_unload')).toEqual([]);
  // The totals are 10 + 0.2 for W1 and 4 + 5 for W3. W2 is missing because nothing was typed for
  // it.
  expect(host.sent(MONEY)).toEqual([
    {
      ...ORDER,
      checkLtlMoneyList: [
        {orderId: 'W1', receiveWeight: '10.2'},
        {orderId: 'W3', receiveWeight: '9'},
      ],
      longitude: '120.745312',
      latitude: '31.366874',
    },
  ]);
  expect(host.sent('oms-app/order/receive/checkReceiveAndDeliveryTonnage')).toEqual([
    expect.objectContaining({deliverDataObj: expect.objectContaining({weightDetails: 'W1煤:10,W1焦炭:0.2'})}),
  ]);
  const [receipt] = host.sent(RECEIVE);
  // The records go back as they came, with what was typed.
  expect(Object.keys(receipt?.ltlCargoArray[0])).toEqual(['orderId', 'cargoArray', 'allWeight']);
  // The first record is W3, as W2 stayed out. Its goods still say 10 although 4 was typed: what is
  // typed never overwrites the loaded weight.
  expect(receipt?.ltlCargoArray[0].cargoArray[0]).toMatchObject({cargoName: '煤', weight: 10});
  expect(receipt).toMatchObject({carpoolingId: 'P1', receiveWeight: '10.2', payType: '1'});
  expect(receipt?.topOrderArray[0].cargoArray[1]).toMatchObject({inputCargoWeight: '0.2'});
  expect(receipt?.ltlCargoArray).toEqual([expect.objectContaining({orderId: 'W3', allWeight: '9'})]);
});

/**
 * Types the very weights that were loaded, 10 and 10, so that no question about a changed weight
 * comes between.
 */
const fillIn = async () => {
  await openScreen('BillZeroAssumePage', ORDER);
  await type(rows('实际卸货吨数1')[0], '10');
  await type(rows('实际卸货吨数2')[0], '10');
};

test('each refusal has its way on: far away, without money, with another weight', async () => {
  host.backEnd.reply(MONEY, {distanceWarningFlag: '1'});
  await fillIn();
  await press('确认卸货');
  await press('取消');
  expect(host.sent(RECEIVE)).toEqual([]);

  // This refusal and the next carry the same message, so only the code can tell the screen which
  // way to go: here over to the host app, there to a consent on the screen.
  host.backEnd.reply(MONEY, {...refuse('1111', '余额不足'), reqNo: 'R1'});
  await press('确认卸货');
  await press('确定');
  expect(host.called('onBillShipmentsServer')).toEqual([['{"reqNo":"R1","detailId":"D1","type":"2"}']]);

  host.backEnd.reply(MONEY, refuse('21173', '余额不足'));
  host.backEnd.reply(RECEIVE, {successList: [{orderId: 'W1'}], totalWeightOfUnit1: '20'});
  await press('确认卸货');
  await press('同意');
  await press('备案卸货');
  // A single receipt in all, so neither the cancelled attempt nor the one handed to the host app
  // has sent any.
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({riskReceiveFlag: '2'})]);
  expect(pages()).toEqual(['BillSuccessPage']);
  expect(pageData()).toMatchObject({supportExchangeOil: false, totalWeightOfUnit1: '20'});
  screen.getByText('运单编号 W1');
  expect(host.sent('oms-app/order/receive/unloadingSelectionOil')).toEqual([]);
});

test('on a weighbridge the weight follows from two others', async () => {
  host.backEnd.reply(LOAD, {...detail, uploadGrossAndTareWeightFlag: '1', ltlCargoArray: []});
  await openScreen('BillZeroAssumePage', ORDER);
  // Without further orders the label is unique, and no place is needed.
  await type('实际卸货吨数(毛重)1', '20.5');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入卸货[煤]总量皮重');
  await type('实际卸货吨数(皮重)1', '20');
  // 20.5 gross less 20 tare; nobody typed this field.
  screen.getByDisplayValue('0.5');
});

test('on a weighbridge all starts empty, a mistake is taken out again, and what does not fit is entered anew', async () => {
  const weighed = {cargoName: '煤', unit: '1', beforeReceiveGrossWeight: '40', beforeReceiveTareWeight: '32'};
  host.backEnd.reply(LOAD, {
    ...detail,
    uploadGrossAndTareWeightFlag: '1',
    topOrderArray: [{orderId: 'W1', cargoArray: [{...weighed, cargoId: 'C1'}]}],
    ltlCargoArray: [{orderId: 'W2', cargoArray: [{...weighed, cargoId: 'C2'}]}],
  });
  host.backEnd.reply('oms-app/order/receive/checkReceiveAndDeliveryTonnage', refuse('300', '吨位不一致'));
  await openScreen('BillZeroAssumePage', ORDER);
  // The weights from before, 40 and 32, are not filled in, or this press would not be refused for
  // a missing gross weight.
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入卸货[煤]总量毛重');

  const weigh = async (place: number, gross: string, tare: string) => {
    await type(rows('实际卸货吨数(毛重)1')[place], gross);
    await type(rows('实际卸货吨数(皮重)1')[place], tare);
  };
  await weigh(0, '40', '32');
  await weigh(1, '20', '10');
  // Emptying both fields makes W2 an order on which nothing was entered. That is why the receipt
  // at the end has an empty list.
  await weigh(1, '', '');
  await press('确认卸货');
  await press('确定');
  await press('重新输入');
  expect(screen.queryByDisplayValue('40')).toBeNull();

  // Now 41 - 32 gives the 9 that is sent, where the first attempt had 8. The back end still
  // refuses the weight, and this time the user insists.
  await weigh(0, '41', '32');
  await press('确认卸货');
  await press('确定');
  await press('确认无误');
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({receiveWeight: '9', ltlCargoArray: []})]);
});

test('an order without a list of goods has its total typed, and without an order nothing goes out', async () => {
  // The top order has no `cargoArray`, so there is one field for the total, which starts with the
  // 30 of the reply.
  host.backEnd.reply(LOAD, {...detail, receiveWeight: '30', topOrderArray: [{orderId: 'W1'}]});
  await openScreen('BillZeroAssumePage', ORDER);
  screen.getByDisplayValue('30');
  await type('实际卸货总量', '');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入卸货总量');
  await type('实际卸货总量', '29.5');
  await press('确认卸货');
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({receiveWeight: '29.5'})]);

  host.backEnd.reply(LOAD, {...detail, topOrderArray: []});
  await openScreen('BillZeroAssumePage', ORDER);
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入卸货总量');
  // Still the one receipt from the first half of the test.
  expect(host.sent(RECEIVE)).toHaveLength(1);
});

// W1, the order of the form, is refused in both cases. If W2 went through, the page reports
// success for W2 only; if none did, its title speaks of a result and not of success.
test.each([
  ['the order of the form', [{orderId: 'W2'}], '卸货成功', [/^运单编号 W2/, /^卸货成功!/]],
  ['every order', [], '提交结果', []],
])('when %s is refused, it never looks received', async (_, successList, title, shown) => {
  // Deposit and delivery by post are switched on here so that their absence below means something:
  // the page would have had them to show.
  host.backEnd.reply(LOAD, {
    ...detail,
    orderReceiptFlag: '1',
    orderReceiptMoney: '200',
    offlineSendExpress: '1',
  });
  host.backEnd.reply(RECEIVE, {successList, failList: [{orderId: 'W1', message: '货主余额不足'}]});
  await fillIn();
  await press('确认卸货');
  screen.getByText('原因：货主余额不足');
  screen.getByText(title);
  for (const text of shown) screen.getByText(text);
  if (!successList.length) expect(screen.queryByText(/卸货成功!|等待|确认装货/)).toBeNull();
  expect(screen.queryByText(/回单押金200元|线下已送达/)).toBeNull();
  expect(counted('tjjg')).toHaveLength(1);
  // Holds in both cases: the success of W2 alone is not reported to the host app as a receipt.
  expect(host.called('onReceiveSuccsss')).toEqual([]);
});
