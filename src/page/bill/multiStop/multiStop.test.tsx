/*
 * Runs the screens for a stop of a multi-stop order against a simulated host and back end. Each
 * test sets the replies first, opens the screen, presses its buttons and then compares the
 * requests sent and the pages left open. Together they cover a stop with others still to come, the
 * last stop, and a later correction.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
} from '../../../../host/testing/openScreen';

const LINE = {orderId: '102506111339405', lineId: '1025061113394053'};
const LOAD = '/oms-app/order/receive/queryMultiReceiveCargo';
const CHECK = '/oms-app/order/receive/checkBeforeMultiReceive';
const CONFIRM = '/oms-app/order/receive/confirmMultiReceive';

/**
 * C2 has no earlier weight on purpose: it stands for goods whose weight was never entered.
 */
const goods = [
  {cargoId: 'C1', cargoName: '瓷砖', unit: '1', beforeReceiveCargoWeight: '12'},
  {cargoId: 'C2', cargoName: '砂浆', unit: '1'},
  {cargoId: 'C3', cargoName: '水泥', unit: '1', beforeReceiveCargoWeight: '3'},
];

test('any weight will do: one as it came, one taken back, one never entered', async () => {
  host.backEnd.reply(LOAD, {cargoInfoObj: {receiveCargoArray: goods}});
  host.backEnd.reply(CHECK, refuse('1111', '未到达卸货地，请联系在线客服'));
  await openScreen('BillMultiPage', LINE, () => {});
  // Empties the third weight, which came as 3. It is later sent as "0.0", whereas C2, never filled
  // in, is sent as an empty string.
  await type('实际卸货吨数3', '');
  await press('确认卸货');
  expect(host.called('showShipAccountAbnormalDialog')).toHaveLength(1);
  await goBack();
  // A refused check must end the run before anything is confirmed. Going back here closes the
  // dialog and not the page, as the button is pressed again below.
  expect(host.sent(CONFIRM)).toEqual([]);

  host.backEnd.reply(CHECK, {});
  host.backEnd.reply(CONFIRM, {lastReceiveLineFlag: false, resultMsg: '请前往下一卸货点'});
  await press('确认卸货');
  expect(host.sent(CONFIRM)).toEqual([
    {
      ...LINE,
      receiveWeightArray: [
        {cargoId: 'C1', cargoWeight: '12'},
        {cargoId: 'C2', cargoWeight: ''},
        {cargoId: 'C3', cargoWeight: '0.0'},
      ],
      payType: 1,
      longitude: '120.745312',
      latitude: '31.366874',
    },
  ]);
  await press('确定');
  expect(pages()).not.toContain('BillMultiPage');
  // The confirmation said that other stops remain, so the host is not told of a finished receipt.
  expect(host.called('onReceiveSuccsss')).toEqual([]);
});

test('after the last stop the payment is chosen, and the outcome shows', async () => {
  host.backEnd.reply(LOAD, {cargoInfoObj: {receiveCargoArray: goods}, lastReceiveLineFlag: true});
  host.backEnd.reply(CONFIRM, {lastReceiveLineFlag: true});
  await openScreen('BillMultiPage', LINE);
  await press('结算方式');
  await press('自动结算到支付宝');
  await press('确认卸货');
  const [receipt] = host.sent(CONFIRM);
  expect(receipt).toMatchObject({payType: 4});
  // The first test, which picks nothing, sends payType 1; this choice sends 4 and needs no bank
  // card, so the field must be absent.
  expect(receipt).not.toHaveProperty('bankCardId');
  expect(host.called('onEventShipmentsBillSuccess')).toEqual([[1]]);
  expect(pages()).toEqual(['BillSuccessPage']);
  expect(pageData()).toMatchObject(LINE);
});

test('a correction needs neither a position nor a payment', async () => {
  // Without a position the correction must still go through, since its request has no field for
  // one.
  host.gps = false;
  host.backEnd.reply(LOAD, {cargoInfoObj: {receiveCargoArray: goods}, lastReceiveLineFlag: true});
  await openScreen('BillMultiEditPage', LINE, () => {});
  expect(screen.queryByText('结算方式')).toBeNull();
  await press('确认卸货');
  const [change] = host.sent('/oms-app/order/receive/updateMultiReceive');
  // Compares the exact keys in order, so any extra payment or position field would fail here.
  expect(Object.keys(change ?? {})).toEqual(['orderId', 'lineId', 'receiveWeightArray']);
  await press('确定');
  expect(pages()).not.toContain('BillMultiEditPage');
});
