/*
 * Drives the unloading screen for orders of another system against a faked back end, and checks
 * what is sent and what the user sees. The tests open the screen by its `sourceId`, press as a
 * user would, and then read the recorded requests, toasts, dialogs and pages from `host`. A reply
 * for the load has to be set before `openScreen`, because the page fetches its order while it
 * opens.
 */
import {host, openScreen, pageData, pages, press, screen, type} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';
import {takePhoto, TAKEN} from '../../../../host/testing/photos';

const sourceId = '202506111268830';
const LOAD = 'oms-app/order/receiveOfTms/queryTrnOrderInfoBeforeReceive';
const RECEIVE = 'oms-app/order/receiveOfTms/doTrnConfirmReceive';
/**
 * One kind of goods whose name equals its id, so a test can find it by either. `more` is spread
 * last and can replace a default.
 */
const goods = (cargoId: string, more = {}) => ({
  cargoId,
  cargoName: cargoId,
  unit: '1',
  weight: '20',
  ...more,
});

test('the receipt always tells what was loaded, and ends on a screen of its own', async () => {
  await openScreen('BillNormalTrnPage', {sourceId});
  // The second entry replaces the first, so the request below carries 31.2 and nothing of the
  // longer number.
  await type('实际卸货总量', '31.23456');
  await type('实际卸货总量', '31.2');
  await takePhoto();
  await press('确认卸货');
  expect(host.sent(RECEIVE)).toEqual([
    {
      sourceId,
      receiveWeight: '31.2',
      payType: '1',
      picUrlsJsonArrayObj: [TAKEN],
      deliverDataObj: {
        weightDetails: expect.stringContaining(':31.5'),
        orderPicArray: [expect.objectContaining({picUrl: expect.stringContaining('weigh-ticket')})],
      },
      receiveCargoJsonArray: [{cargoId: expect.any(String), cargoWeight: '31.2'}],
      longitude: '120.745312',
      latitude: '31.366874',
    },
  ]);
  expect(counted('UploadReceipt_unload')).toHaveLength(1);
  // The success page takes the place of the form instead of lying on top of it. That is why 完成
  // leaves no page at all.
  expect(pages()).toEqual(['BillSuccessTrnPage']);
  expect(pageData()).toMatchObject({orderId: sourceId, vehicleLoad: '31.5'});
  screen.getByText('运费结算提醒');
  screen.getByText('上传从业资格证');
  await press('完成');
  expect(pages()).toEqual([]);
});

test('several kinds of goods make the total, from the start and as they are typed', async () => {
  host.backEnd.reply(LOAD, {
    goodsSource: '0',
    cargoCategory: '1',
    settleBasisType: '4',
    rootArray: [goods('煤', {weightOrientationLimit: '35'})],
    receiveCargoArray: [goods('煤', {beforeReceiveCargoWeight: '10'}), goods('焦炭')],
  });
  await openScreen('BillNormalTrnPage', {sourceId});
  // One kind comes with 10, the other with nothing, and the total is 10 written with four
  // decimals.
  screen.getByDisplayValue('10.0000');
  await press('确认卸货');
  expect(host.surface('dialog').content.text).toMatch(/^本运单为理计运单/);
  await press('知道了');

  await type('实际卸货吨数2', '25.5');
  // 10 + 25.5 = 35.5, which is above the `weightOrientationLimit` of 35. With 5.5 the total is
  // 15.5 and the receipt goes out.
  screen.getByDisplayValue('35.5000');
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('货物计量不能大于35，请重新确认');
  await type('实际卸货吨数2', '5.5');
  await press('确认卸货');
  expect(host.sent(RECEIVE)).toEqual([
    expect.objectContaining({
      receiveWeight: '15.5000',
      receiveCargoJsonArray: [
        {cargoId: '煤', cargoWeight: '10'},
        {cargoId: '焦炭', cargoWeight: '5.5'},
      ],
    }),
  ]);
});

test('a receipt that was sent back says why, and asks for the payment of a renewed one', async () => {
  const detail = {
    orderId: '1',
    backRejectReason: '照片模糊',
    isRollBackReceive: '1',
    rootArray: [goods('煤')],
  };
  host.backEnd.reply(LOAD, {...detail, deliverConfirmFlag: '1'});
  await openScreen('BillNormalTrnPage', {sourceId, tag: '重新上传'});
  screen.getByText(/需要收货人确认收货后/);
  await press('确定');
  screen.getByText('回单打回原因：照片模糊');
  expect(screen.getAllByText('重新上传')).toHaveLength(2);
  // `isRollBackReceive` is "1" in this order, so the settlement card asks with scene "2" instead
  // of "1".
  expect(host.sent('oms-app/order/receive/queryReceivePayTypeShowConfig')).toEqual([
    {orderId: '1', scene: '2'},
  ]);
});

test('what was unloaded is always typed, and nothing goes out without what was loaded', async () => {
  host.backEnd.reply(LOAD, {
    receiveUpdateInfoFlag: '0',
    rootArray: [goods('煤')],
    receiveCargoArray: [goods('煤')],
  });
  await openScreen('BillNormalTrnPage', {sourceId});
  // The goods have a shipped weight of 20, yet it is not taken over as the unloaded one.
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入收货量');
  await type('实际卸货总量', '31.2');
  await press('确认卸货');
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({receiveWeight: '31.2'})]);

  // This reply names no goods. The total of 30 that it brings is not enough to send a receipt.
  host.backEnd.reply(LOAD, {receiveWeight: '30'});
  await openScreen('BillNormalTrnPage', {sourceId});
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('未获取到货物信息，请退出后重试');
});
