/*
 * Plays the loading of one stop, on the page that confirms it and on the one that corrects it.
 * `beforeEach` sets a line with a single cargo, and `fillIn` opens a page and does what its form
 * needs before the button is pressed. The tests then look at the bodies sent, the pages still open
 * and the calls made to the host.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pageData, pages, press, screen, type} from '../../../../host/testing/openScreen';

const LINE = {orderId: '102506120350618', lineId: '1025061203506181'};
const CHECK = 'oms-app/order/deliver/checkBeforeMultiDeliver';
const CONFIRM = 'oms-app/order/deliver/confirmMultiDeliver';

beforeEach(() =>
  host.backEnd.reply('oms-app/order/deliver/queryMultiDeliverCargo', {
    cargoInfoObj: {cargoArray: [{cargoId: 'C1', cargoName: '瓷砖', unit: '1'}]},
    cargoMoney: '88000',
  }),
);

const fillIn = async (page: string) => {
  await openScreen(page, LINE, () => {});
  // A weight of 0 is enough here, and the first test expects it to go out as "0".
  await type('实际发货吨位', '0');
  await press('我已阅读');
};

test('each stop is checked before it is confirmed; after the last one the outcome shows', async () => {
  host.backEnd.reply(CHECK, refuse('1111', '未到达装货地'));
  await fillIn('ShipmentsMultiPage');
  await press('确认发货');
  await press('确定');
  expect(host.sent(CONFIRM)).toEqual([]);

  // The page is still open after the refusal, so the same form is sent again, now with a check
  // that passes.
  host.backEnd.reply(CHECK, {});
  await press('确认发货');
  expect(host.sent(CONFIRM)).toEqual([
    {
      ...LINE,
      deliverWeightArray: [expect.objectContaining({cargoId: 'C1', deliverWeight: '0', grossWeight: ''})],
      longitude: '120.745312',
      latitude: '31.366874',
    },
  ]);
  screen.getByText(/请前往下一装货点/);
  await press('确定');
  expect(pages()).not.toContain('ShipmentsMultiPage');
  expect(host.called('onEventShipmentsBillSuccess')).toEqual([]);

  // The first confirmation closed the page, so it has to be opened and filled in again. The check
  // still passes from above.
  host.backEnd.reply(CONFIRM, {lastDeliverLineFlag: true});
  await fillIn('ShipmentsMultiPage');
  await press('确认发货');
  expect(pages().at(-1)).toBe('ShipmentsMutliSuccessPage');
  expect(pageData()).toMatchObject({orderId: LINE.orderId, cargoMoney: '88000'});
});

test('a correction sends no position, and refreshes the waybill once it was read', async () => {
  await fillIn('ShipmentsEditMultiPage');
  await press('确认修改');
  const [change] = host.sent('oms-app/order/deliver/updateMultiDeliver');
  expect(Object.keys(change ?? {})).toEqual(['orderId', 'lineId', 'deliverWeightArray']);
  // The message is still open at this point. The refresh goes out only with the press that closes
  // it.
  expect(host.called('Common.onNativeEvent')).toEqual([]);
  await press('确定');
  expect(host.called('Common.onNativeEvent')).toHaveLength(1);
});
