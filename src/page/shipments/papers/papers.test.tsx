/*
 * Drives the four paper pages through their visible texts and checks what reaches the simulated
 * platform. Each test opens a screen, types and presses as a user would, then looks at the
 * requests, toasts and pages recorded by `host`. Several replace a reply halfway or hold it back,
 * to show what happens when data arrives late, fails or meets an edit made in the meantime.
 */
import {Failure, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const ORDER = {orderId: '102506120831045', detailId: '10250612083104501'};

/**
 * Takes the first add button on the screen, so it suits pages on which the wanted group comes
 * first.
 */
const addPhoto = async () => {
  await press('添加图片', 0);
  await host.surface('album').choose(1);
};

test('an order of the offline zone is shipped without photos, too', async () => {
  await openScreen('OffLineShipmentsPage', ORDER, () => {});
  // Clears the weight that the loaded order may have put into the field, so that the check for an
  // empty one is reached.
  await type('实际发货吨数', '');
  await press('确认发货');
  expect(host.toasts).toEqual(['请输入发货吨位']);
  await type('实际发货吨数', '31.5');
  await press('确认发货');
  // Compares the whole body: an empty `picUrlsJsonArr` would make this fail.
  expect(host.sent('oms-app/order/tenderDeliver/doConfirmDeliver')).toEqual([
    {...ORDER, deliverWeight: '31.5'},
  ]);
  expect(host.called('startBillShipmentsServer')).toEqual([['1', ORDER.detailId, true, true]]);
  expect(host.toasts.at(-1)).toBe('发货成功');
});

test('an offline shipment stands once it is accepted, whatever lies over its form at that moment', async () => {
  const SHIP = 'oms-app/order/tenderDeliver/doConfirmDeliver';
  // A placeholder until the request arrives; the reply function then puts the promise's `resolve`
  // here, and the test decides when the platform answers.
  let accept = (_reply: ReplyData) => {};
  host.backEnd.reply(SHIP, () => new Promise(resolve => (accept = resolve)));
  await openScreen('OffLineShipmentsPage', ORDER, () => {});
  await type('实际发货吨数', '');
  // The field does not take "3a", so the weight is still empty and the press ends in the toast.
  await type('实际发货吨数', '3a');
  await press('确认发货');
  expect(host.toasts).toEqual(['请输入发货吨位']);
  await type('实际发货吨数', '31.5');
  await press('确认发货');
  // Puts another page over the form while the request is still open.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await wait(500);
  accept({});
  await wait(500);
  expect(host.sent(SHIP)).toHaveLength(1);
  expect(pages().at(-1)).toBe('HomeClockPage');
  // The form has to leave the stack from beneath the other page, not merely when it is on top.
  expect(pages()).not.toContain('OffLineShipmentsPage');
});

test('a weight that the platform has fixed goes out, also when the form opened without a network', async () => {
  const QUERY = 'oms-app/order/tenderDeliver/beforeDeliverCargoQuery';
  host.backEnd.reply(QUERY, new Failure('-1', '连接失败'));
  await openScreen('OffLineShipmentsPage', ORDER, () => {});
  await type('实际发货吨数', '31.5');
  // The network is back. The next press learns of the fixed 12.5, finds 31.5 in the form and
  // refuses; "确定" closes that message. The second press copies 12.5, which now matches, and sends
  // it.
  host.backEnd.reply(QUERY, {LTCantUpdate: '1', LTTotalMoney: '12.5'});
  await press('确认发货');
  await press('确定');
  await press('确认发货');
  expect(host.sent('oms-app/order/tenderDeliver/doConfirmDeliver')).toEqual([
    {...ORDER, deliverWeight: '12.5'},
  ]);
});

test('a weight that is corrected while the phone looks for a fixed one in vain is not lost', async () => {
  const QUERY = 'oms-app/order/tenderDeliver/beforeDeliverCargoQuery';
  host.backEnd.reply(QUERY, new Failure('-1', '连接失败'));
  await openScreen('OffLineShipmentsPage', ORDER);
  await type('实际发货吨数', '31.5');
  // The failure now arrives with a delay, which leaves time to edit the field during the second
  // query.
  host.backEnd.reply(QUERY, late(new Failure('-1', '连接失败')));
  await press('确认发货');
  await goBack(); // closes the wait overlay
  // The form still holds 31.5 from the press while the field says 13.5, so `seen` refuses although
  // the query brought nothing.
  await type('实际发货吨数', '13.5');
  await wait(3000);
  expect(host.sent('oms-app/order/tenderDeliver/doConfirmDeliver')).toEqual([]);
  // `getByText` throws if the text is absent, so the line is a check without `expect`.
  screen.getByText('请确认发货吨位后重新提交');
});

test('the phone’s back key asks before an offline shipment is left', async () => {
  await openScreen('OffLineShipmentsPage', ORDER);
  await goBack();
  // "取消" must keep the page, "确定" must close it; both answers are tried on the same screen.
  await press('取消');
  expect(pages()).toEqual(['OffLineShipmentsPage']);
  await goBack();
  await press('确定');
  expect(pages()).toEqual([]);
});

test('only new documents are sent along', async () => {
  await openScreen('ShipmentsImgUpdatePage', ORDER);
  await press('确认上传');
  expect(host.toasts).toEqual(['未上传发货单据照片，请上传后再提交']);
  await addPhoto();
  await press('确认上传');
  // Answers the question that follows the photo check.
  await press('确定');
  const [{orderId, dataList}] = host.sent('oms-app/order/deliver/supplemenbtaryDeliverPage') as {
    orderId: string;
    dataList: object[];
  }[];
  expect(orderId).toBe(ORDER.orderId);
  // Just the photo chosen above, as the gallery's pictures never enter the form.
  expect(dataList).toHaveLength(1);
  expect(pages()).toEqual([]);
});

test('photos are stored with the position, and what the carrier kept goes along', async () => {
  await openScreen('ShipmentsReservationPage', ORDER);
  await press('提交至平台');
  expect(host.toasts).toEqual(['未上传人车货合影，请上传后再提交']);
  // Index 1 is the second add button, that of the people and vehicle photos the toast has just
  // asked for.
  await press('添加图片', 1);
  await host.surface('album').choose(2);
  await press('提交至平台');
  // The weigh ticket was not chosen in this test: it was stored with the order and has to be sent
  // again. The trailer list is sent although it is empty.
  expect(host.sent('oms-app/order/deliver/savePreDepositImgBfConfirmDel')).toEqual([
    expect.objectContaining({
      ...ORDER,
      longitude: '120.745312',
      picUrlsJsonArrayObj: [expect.objectContaining({etag: 'etag-weigh-ticket'})],
      picUrls2JsonArrayObj: [expect.anything(), expect.anything()],
      trailerPicUrlsJsonArr: [],
    }),
  ]);
});

describe('an appeal', () => {
  const QUERY = 'oms-app/order/deliver/querySupplementaryAppeal';

  test('can be changed, and keeps the photos that it had', async () => {
    await openScreen('ShipmentsAppealPage', {orderId: '102506111576226'});
    await press('确认修改');
    expect(host.sent('oms-app/order/deliver/carrierSupplementaryAppeal')).toEqual([
      expect.objectContaining({
        actualStartTime: expect.stringMatching(/^2025-06-11 09:40/),
        picJsonList: [{picUrl: expect.stringContaining('loading-dock')}],
        latitude: '31.366874',
      }),
    ]);
  });

  test('does not go out with a reason that is corrected while the phone looks for its position', async () => {
    await openScreen('ShipmentsAppealPage', {orderId: '102506111576226'});
    // The phone never answers with a position, which keeps the run waiting while the reason is
    // edited.
    host.module.locationAndonLooper = () => {};
    await press('确认修改');
    await goBack(); // closes the wait overlay
    await type('申述原因', '停车场没有信号');
    // Long enough for the search to give up, after which the changed reason must stop the run.
    await wait(15_000);
    screen.getByText('您刚修改了内容，请确认后重新提交');
    expect(host.sent('oms-app/order/deliver/carrierSupplementaryAppeal')).toEqual([]);
  });

  test('is not filed over one that did not load', async () => {
    host.backEnd.reply(QUERY, new Failure('502', '服务繁忙'));
    await openScreen('ShipmentsAppealPage', ORDER);
    await press('确定');
    // `queryByText` returns null for an absent text where `getByText` would throw, so it suits a
    // check that the button is missing.
    expect(screen.queryByText('确认提交')).toBeNull();
  });

  test('is only read once it has been decided', async () => {
    // State "3" makes the appeal final: another title, the platform's reason in the notice, and no
    // button.
    host.backEnd.reply(QUERY, {auditState: '3', rejectReason: '轨迹不完整', appealReason: '定位偏移'});
    await openScreen('ShipmentsAppealPage', ORDER);
    screen.getByText('申诉详情');
    screen.getByText('轨迹不完整');
    expect(screen.queryByText('确认修改')).toBeNull();
  });
});
