/*
 * Drives the receipt screens from the outside: each test sets the replies of a simulated back end,
 * opens a screen, types and presses by the visible texts, then looks at toasts, sent requests and
 * the stack of pages. It covers container orders, orders weighed by the shipper, corrections and
 * shared vehicles. One table compares what the variants ask for when the platform demands
 * everything. Replies have to be set before the press that needs them, and a later reply for the
 * same path replaces the earlier one.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  run,
  screen,
  type,
} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';
import {takePhoto, TAKEN} from '../../../../host/testing/photos';

const ORDER = {orderId: 'W1', detailId: 'D1'};
const LOAD = 'oms-app/order/receive/beforeReceiveQuery';
const TONNAGE = 'oms-app/order/receive/checkReceiveAndDeliveryTonnage';

const goods = {cargoId: 'C1', cargoName: '煤', unit: '1', weight: '30'};

describe('containers', () => {
  const CONFIRM = 'oms-app/order/receive/doContainerConfirmReceive';
  const CHECK = 'oms-app/order/deliver/queryContainerDeliverFlagByContainerListId';

  test('those that arrived are chosen, at most as many as were sent', async () => {
    // One container was sent, so one is the most that can be chosen. Its number differs from the
    // one picked below, which fits the mismatch that the check reports.
    host.backEnd.reply(LOAD, {
      ...ORDER,
      goodsSource: '1',
      cargoCategory: '1',
      deliverContainerInfo: {
        containerName: '40英尺高箱',
        containerUnitMoney: '2300',
        rootArray: [{containerListNo: 'CXRU1204718', containerListWeight: '22.5'}],
      },
    });
    // A refusal with code 1111 that is really a question: cancelling it must send nothing, and
    // confirming it must send the receipt.
    host.backEnd.reply(CHECK, refuse('1111', '该集装箱与发货不一致，是否继续？'));
    await openScreen('BillNormalPage', ORDER, () => {});
    await type('实际收货吨数', '22.4');
    await press('确认卸货');
    expect(host.toasts.at(-1)).toBe('请选择集装箱号');

    await press('添加');
    await press('CXRU1204723');
    await press('TBJU3310452');
    // The second container is turned down, and the first stays chosen, as the request at the end
    // shows.
    expect(host.toasts.at(-1)).toBe('最多只能选择1箱');
    await press('确定');
    await press('确认卸货');
    await press('取消');
    expect(host.sent(CONFIRM)).toEqual([]);

    // Set only now, after the cancelled attempt has proved that no confirmation went out.
    host.backEnd.reply(CONFIRM, {});
    await press('确认卸货');
    await press('确定');
    expect(host.sent(CONFIRM)).toEqual([
      expect.objectContaining({
        receiveWeight: '22.4',
        containerNoJsonArray: [expect.objectContaining({containerNo: 'CXRU1204723'})],
      }),
    ]);
    // A container order takes its own path, so the money check must not have been asked.
    expect(host.sent('oms-app/order/receive/checkMoneyIsEnough')).toEqual([]);
    expect(pages().at(-1)).toBe('BillSuccessPage');
  });
});

describe('an order that the shipper has weighed', () => {
  const CONFIRM = 'oms-app/order/receive/doConfirmReceiveJy';

  test('goes with the weights of his system, and tells the host of a refusal', async () => {
    host.backEnd.reply(LOAD, {
      ...ORDER,
      customerNumber: 'K17',
      qrPlateNumber: '苏E·7K218',
      lossTonnage: '0.1',
      receiveWeight: '29.9',
      rootArray: [goods],
    });
    // The reqNo is added to the refusal because the message to the host has to carry it.
    host.backEnd.reply(CONFIRM, {...refuse('1111', '对接系统繁忙'), reqNo: 'R9'});
    await openScreen('BillSystemPage', ORDER, () => {});
    await press('确认卸货');
    // The first press has no photo yet and must stop with a toast; only the second reaches the
    // back end.
    expect(host.toasts.at(-1)).toBe('请选择上传发货单据照片!');
    await takePhoto();
    await press('确认卸货');
    // The received weight of 29.9 goes out under the name receiptTonnage, and the loss keeps its
    // own name.
    expect(host.sent(CONFIRM)).toEqual([
      expect.objectContaining({
        customerNumber: 'K17',
        qrPlateNumber: '苏E·7K218',
        receiptTonnage: '29.9',
        lossTonnage: '0.1',
        picUrlsJsonArrayObj: [TAKEN],
      }),
    ]);
    expect(host.called('onBillShipmentsServer')).toEqual([['{"reqNo":"R9","detailId":"D1","type":"2"}']]);
    await press('确定');
    // After a failed receipt the page is still open, and leaving it asks first.
    await goBack();
    screen.getByText('上传回单未完成，您确认要离开？');
  });
});

describe('a correction', () => {
  const QUERY = 'oms-app/order/receive/beforeCarrierUpdateFileAndWeightQuery';
  const CHANGE = 'oms-app/order/receive/carrierUpdateFileAndWeight';
  const detail = {
    ...ORDER,
    goodsSource: '0',
    cargoCategory: '1',
    unloadCompulsionWriteGrossTonnageSwitch: '1',
    receiveWeight: '30',
    rootArray: [goods],
    receiveCargoArray: [goods],
  };
  // The common reply for each test of this group; a test that needs another detail replaces it
  // before opening the screen.
  beforeEach(() => host.backEnd.reply(QUERY, detail));

  test('shows what changes, and closes the screen set', async () => {
    await openScreen('BillNormalEditPage', ORDER, () => {});
    // The original is 30, so 29.5 is a change and brings up the question with both values.
    await type('实际卸货总量', '29.5');
    await press('确认修改');
    screen.getByText('【煤】收货吨位原值30吨，修改值：29.5吨');
    // While the question is still open the press has not been counted.
    expect(counted('UploadReceipt_unload')).toEqual([]);
    await press('取消');
    // Cancelling stops the run ahead of the tonnage check, so not even that request is sent.
    expect(host.sent(TONNAGE)).toEqual([]);
    await press('确认修改');
    await press('确定');
    expect(host.sent(CHANGE)).toEqual([expect.objectContaining({receiveWeight: '29.5', payType: '1'})]);
    expect(pages()).toEqual([]);
  });

  test('closes the screen set only once the carrier is back from another screen', async () => {
    // The reply is a promise whose resolve is kept in `accept`, so the test decides when the
    // answer arrives. Until then the correction is still under way.
    let accept = (_reply: ReplyData) => {};
    host.backEnd.reply(CHANGE, () => new Promise(resolve => (accept = resolve)));
    await openScreen('BillNormalEditPage', ORDER, () => {});
    await press('确认修改');
    // The host opens another screen on top while the request is pending.
    await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
    await run('the answer', () => accept({}));
    // The success is told at once, but the screen in front stays; the correction below it closes
    // only after the carrier goes back.
    expect(host.toasts).toEqual(['修改成功']);
    expect(pages().at(-1)).toBe('HomeClockPage');
    await goBack();
    expect(pages()).toEqual([]);
  });

  test('is sent anew where it comes too late', async () => {
    // Code 3028 says that the receipt was sent back meanwhile, so confirming leads to the ordinary
    // receipt, with the tag for one that is sent again.
    host.backEnd.reply(CHANGE, refuse('3028', '回单已被打回，请重新上传'));
    await openScreen('BillNormalEditPage', ORDER, () => {});
    await press('确认修改');
    await press('确定');
    expect(pages().at(-1)).toBe('BillNormalPage');
    expect(pageData()).toMatchObject({...ORDER, tag: '重新上传'});
  });

  test('leads to the photos of the shipment when they are to blame', async () => {
    // Gives the shipment a photo that the refusal of the tonnage check can point to.
    host.backEnd.reply(QUERY, {...detail, deliverImageJsonObjArr: [{picUrl: 'a.jpg'}]});
    host.backEnd.reply(TONNAGE, refuse('21386', '发货磅单不清晰'));
    await openScreen('BillNormalEditPage', ORDER, () => {});
    // The text of the fold is the evidence: it offers to show more before, and to fold away after
    // the refusal is confirmed.
    screen.getByText('查看更多发货信息');
    await press('确认修改');
    await press('确定');
    screen.getByText('收起发货信息');
  });

  test('of an enterprise says nothing of the payment', async () => {
    host.login = {...users.enterprise};
    await openScreen('BillNormalEditPage', ORDER, () => {});
    await press('确认修改');
    // An enterprise has its own request for the change, which must lack payType entirely, not just
    // leave it empty.
    const [change] = host.sent('oms-app/order/bigCarrier/bigCarrierUpdateFileAndWeight');
    expect(change).toMatchObject({...ORDER, receiveWeight: '30'});
    expect(change).not.toHaveProperty('payType');
    // The weight is unchanged here, so no question comes between, and one press is counted once.
    expect(counted('UploadReceipt_unload')).toHaveLength(1);
  });

  test('is not lost by a slip', async () => {
    await openScreen('BillNormalEditPage', ORDER, () => {});
    await goBack();
    await press('继续修改');
    expect(pages().at(-1)).toBe('BillNormalEditPage');
    await goBack();
    await press('直接离开');
    expect(pages()).not.toContain('BillNormalEditPage');
  });
});

/** Whatever the platform could ask for. */
const demanding = {
  ...ORDER,
  cargoCategory: '1',
  unloadCompulsionWriteGrossTonnageSwitch: '1',
  deliverWeight: '40',
  receiveWeight: '30',
  rootArray: [goods],
  receiveCargoArray: [goods],
  deliverUpdateInfoFlag: '1',
  deliverOrderImageUploadRequire: {uploadFlag: '1'},
  deliverPeopleVehicleImageUploadRequire: {showUploadFlag: '1', uploadFlag: '1'},
  trailerImageObj: {showUploadFlag: '1', uploadFlag: '1'},
  receiveOutStageFlag: '1',
  receivePicConfig: '1',
  uploadInvoiceConfig: '0',
};
const CORRECTION = 'oms-app/order/receive/beforeCarrierUpdateFileAndWeightQuery';
/**
 * The labels that are looked for. The expected lists below have to keep this order, because the
 * found ones are filtered out of this list and compared with it in order.
 */
const ALL = ['发货单据照片', '挂车车牌合影', '发货磅单出场时间', '结算方式', '设为默认模式'];

// Each row holds a name, the screen, the path that loads it, what differs from `demanding`, and
// the labels expected. The container order, for instance, adds goodsSource '1' and is left with
// the two labels about payment.
test.each([
  ['a container order', 'BillNormalPage', LOAD, {goodsSource: '1'}, ['结算方式', '设为默认模式']],
  ['one order of a shared vehicle', 'BillNormalPage', 'oms-app/order/receive/beforeReceiveLTLQuery', {}, ALL],
  [
    'an order of another system',
    'BillNormalTrnPage',
    'oms-app/order/receiveOfTms/queryTrnOrderInfoBeforeReceive',
    {receiveUpdateInfoFlag: '0', uploadGrossAndTareWeightFlag: '1', orderSource: '16'},
    ['结算方式'],
  ],
  ['an order weighed by the shipper', 'BillSystemPage', LOAD, {}, ['结算方式', '设为默认模式']],
  ['a correction', 'BillNormalEditPage', CORRECTION, {}, ['发货单据照片', '挂车车牌合影', '结算方式']],
  ['the correction of an enterprise', 'BillNormalEditPage', CORRECTION, {}, []],
])('%s asks only for what is sent', async (order, page, load, more, asked) => {
  // The names of the rows steer the test: one ending in "enterprise" logs in as an enterprise, and
  // one containing "shared" sets isZeroAssume. Renaming a row can change what it tests.
  if (order.endsWith('enterprise')) host.login = {...users.enterprise};
  host.backEnd.reply(load, {...demanding, ...more});
  await openScreen(page, {...ORDER, isZeroAssume: order.includes('shared')}, () => {});
  // A bank card is chosen first where payment is asked for, so the option to make it the default
  // is looked for after that choice.
  if (asked.includes('结算方式')) {
    await press('结算方式');
    await press('自动结算到银行卡');
    await press('中国建设银行 储蓄卡(7013)');
  }
  // The pattern is tied only to the start, so a label may be followed by more text.
  expect(ALL.filter(text => screen.queryByText(new RegExp(`^${text}`)))).toEqual(asked);
});

test('the photo of the trailer of a shared vehicle goes to the check that looks for it', async () => {
  host.backEnd.reply('oms-app/order/receive/beforeReceiveLTLQuery', {
    ...ORDER,
    unloadCompulsionWriteGrossTonnageSwitch: '1',
    receiveWeight: '17.5',
    trailerImageObj: {showUploadFlag: '1', uploadFlag: '1'},
  });
  await openScreen('BillNormalPage', {...ORDER, isZeroAssume: true});
  await press('确认卸货');
  // The missing photo is caught on the form before any request is made.
  expect(host.toasts.at(-1)).toBe('请选择上传回单挂车车牌合影!');
  await takePhoto();
  await press('确认卸货');
  // The photo has to be in the check, as asserted here; the confirmation that follows is only
  // expected to be sent once.
  expect(host.sent('oms-app/order/receive/checkMoneyIsEnough')).toEqual([
    expect.objectContaining({receiveTrailerImageJsonArr: [TAKEN]}),
  ]);
  expect(host.sent('oms-app/order/receive/doConfirmLTLReceive')).toHaveLength(1);
});

test.each([
  ['on', 1],
  ['off', 0],
])('with GPS %s a press on the button is counted %s times', async (gps, times) => {
  // Switches the GPS of the simulated host before the screen opens; without it the same press must
  // leave no trace of this event.
  host.gps = gps === 'on';
  await openScreen('BillNormalPage', ORDER);
  await press('确认卸货');
  expect(counted('schdy_qrxh')).toHaveLength(times);
});
