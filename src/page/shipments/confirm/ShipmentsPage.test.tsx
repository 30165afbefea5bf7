/*
 * Drives the shipment form from the outside, by pressing and typing as a driver would, against a
 * simulated back end and host. A test sets its replies, opens the form, submits it, and then
 * checks the requests sent, the pages open and the calls made to the host. Replies that have to
 * come late are held back as promises which the test resolves itself. The order of lines matters:
 * a reply set before opening shapes the form, one set later affects only the requests that follow.
 */
import {fireEvent} from '@testing-library/react-native';
import {Failure, refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  run,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto} from '../../../../host/testing/photos';

/**
 * The parameters the form is opened with; some tests expect the same two ids back in requests or
 * on the next page.
 */
const ORDER = {orderId: '102506120831045', detailId: '10250612083104501'};
const QUERY = 'oms-app/order/deliver/beforeDeliverCargoQuery';
const OFFER = 'oms-app/order/deliver/queryAdvanceInfo';
const SHIP = 'oms-app/order/deliver/doConfirmDeliver';
const AGREEMENTS = 'mms-app/plateFormTreaty/queryPlateFormTreatyList4App';
const WHERE = 'oms-app/order/deliver/queryStartPlaceLocationBetweenOrderPlaceWarningFlag';

/** An order without photos and prepayment, where the test is not about them. */
const order = {
  goodsSource: '0',
  rootArray: [{cargoId: 'C1', cargoName: '瓷砖', unit: '1'}],
  carrierDeliverRemark: '已盖篷布',
};

/**
 * Opens a form that is ready to be sent: the weight is entered and the agreement ticked. `fields`
 * overrides the plain order, so a test names only what it is about.
 */
const openPlain = async (fields: object = {}) => {
  host.backEnd.reply(QUERY, {...order, ...fields});
  // Without an offer there is no prepayment card and no question about a prepayment before
  // sending.
  host.backEnd.reply(OFFER, {isAdvance: '0'});
  // With another screen beneath, to which the user may go back.
  await openScreen('ShipmentsPage', ORDER, () => {});
  await type('实际发货吨位', '31.2');
  await press('我已阅读');
};

/**
 * The bodies of all shipments sent so far, the oldest first. An empty list proves that a step held
 * the form back.
 */
const sent = () => host.sent(SHIP);

test('an order is shipped with a prepayment, and what is on the wire is what was checked', async () => {
  // No replies are set here, so the order and the offer are the ones the simulated back end has by
  // default.
  await openScreen('ShipmentsPage', ORDER);
  await type('实际发货吨位', '31.2');
  await press('油品+现金预付');
  await press('确认发货');
  // The weight and the prepayment are chosen, but the missing photo of the weighing slip stops the
  // press with a toast.
  expect(host.toasts.at(-1)).toBe('未上传发货磅单，请上传后再提交');

  for (const count of [1, 2]) {
    await press('添加图片', 0);
    await host.surface('album').choose(count);
  }
  await press('添加图片', 1);
  await host.surface('album').choose(2);
  await press('我已阅读');
  await press('确认发货');
  // With a prepayment the driver has to confirm a last summary; the request goes out only after
  // that press.
  screen.getByText('提交预付款审核');
  await press('确定');

  // weightDetails joins the id of the goods and the weight with a colon, here the order id
  // followed by 71, then 31.2. Nobody ticked the protection of the goods, so buyPolicyFlag is 0.
  expect(sent()).toEqual([
    expect.objectContaining({
      ...ORDER,
      weightDetails: `${ORDER.orderId}71:31.2`,
      isAdvanceButtonOn: '1',
      advanceWay: '3',
      dlOilCardRatio: '20',
      activityId: 'A2025061',
      creditPoint: '612',
      latitude: '31.366874',
      buyPolicyFlag: '0',
    }),
  ]);
  // The form is no longer in the stack, so going back cannot lead to an order that is already
  // shipped.
  expect(pages()).toEqual(['ShipmentsSuccessPage']);
  expect(pageData()).toMatchObject({scene: '0', type: '1', isAdvance: true});
});

test('a weight that is corrected while its question comes is not shipped unseen', async () => {
  // With this orderSource the driver is asked to confirm the weight before the form is sent.
  await openPlain({orderSource: '16'});
  await press('确认发货');
  screen.getByText('实际发货吨位：31.2吨');
  // The question covers the form, so the input counts as hidden and has to be looked up and
  // changed directly.
  const [input] = screen.getAllByDisplayValue('31.2', {includeHiddenElements: true});
  fireEvent.changeText(input, '13');
  await press('确认发货');
  await press('确定');
  // The question was about 31.2 while the form already said 13, so the confirmation does not count
  // and nothing is sent.
  expect(sent()).toEqual([]);
  await press('确认发货');
  await press('确认发货');
  // The second round asks about the new weight and sends 13. The remark is the one that came with
  // the order.
  expect(sent()).toEqual([expect.objectContaining({weightDetails: 'C1:13', remark: '已盖篷布'})]);
});

describe('on the way to the shipment', () => {
  test('consent, the face and the floods come in this order; the face is asked for once', async () => {
    await openPlain({haveAuthorize: '1', faceIdentifyFlag: '1', floodSafeTipFlag: '1'});
    await press('确认发货');
    await press('同意并发货');
    await host.surface('screen').press('识别通过');
    // Leaving the flood notice ends the first attempt, although consent and face were already
    // given.
    await goBack(); // the floods
    expect(sent()).toEqual([]);

    await press('确认发货');
    await press('同意并发货');
    await press('我知道了');
    expect(sent()).toEqual([expect.objectContaining({faceIdentifyFlag: '1'})]);
    // Over both attempts the face was checked once, while the consent had to be given twice. The
    // flag from the first attempt still goes out with the second.
    expect(host.sent('mms-app/platform/authentication/faceRecognitionForUpgrade')).toHaveLength(1);
  });

  test('far from the goods, the driver says why and goes on', async () => {
    await openPlain();
    host.backEnd.reply(WHERE, {distanceWarningFlag: '1', vehicleLocationWarningFlag: '1'});
    await press('确认发货');
    await press('取消');
    expect(sent()).toEqual([]);
    // Turning back is tracked as well, under the id of the cancel button.
    expect(host.called('UITrackingPostAction.onEvent').at(-1)).toEqual([
      expect.objectContaining({pageId: 'ShipmentActivity', tableId: '#tv_distanceWarning_cancel'}),
    ]);

    await press('确认发货');
    await press('其他原因');
    await press('提交反馈，继续装货');
    // The free reason was chosen but left empty, so the feedback is not accepted yet.
    expect(sent()).toEqual([]);
    await type('请输入原因', '厂区搬迁');
    await press('提交反馈，继续装货');
    // The chosen reason and the typed text are joined by a space, and the shipment then goes on
    // without another press.
    expect(host.sent('oms-app/order/deliver/saveFarawayDistanceDeliverReason')).toEqual([
      {orderId: ORDER.orderId, farawayReason: '其他原因 厂区搬迁'},
    ]);
    expect(sent()).toHaveLength(1);
  });
});

test('a late notice of the vehicle’s position leaves the question that is being answered', async () => {
  // Does nothing until the request arrives; from then on it resolves the promise that request is
  // waiting for.
  let tell = (_reply: ReplyData) => {};
  host.backEnd.reply(WHERE, () => new Promise(resolve => (tell = resolve)));
  await openPlain({orderSource: '16'});
  await press('确认发货');
  tell({vehicleLocationWarningFlag: '1', vehicleLocationWarningMsg: '车辆不在装货地'});
  await wait(500);
  // The notice can still be acknowledged after the late reply. The next press gets a reply without
  // warnings and ships the order once.
  await press('我知道了');
  host.backEnd.reply(WHERE, {});
  await press('确认发货');
  expect(sent()).toHaveLength(1);
});

test('one photo is enough where only one can be taken, and the order is written into it', async () => {
  const camera = jest.spyOn(host.module, 'openCameraAndLibWater');
  // With limitCount 1 a single photo satisfies the form, even though uploadFlag makes photos
  // compulsory.
  const rule = {showUploadFlag: '1', uploadFlag: '1', limitCount: '1'};
  await openPlain({trailerImageObj: {...rule, waterMarkFlag: '1'}});
  await takePhoto();
  await press('确认发货');
  expect(sent()).toHaveLength(1);
  // The order id is passed to the camera of the host, which is what puts it into the picture.
  expect(camera).toHaveBeenCalledWith(false, ORDER.orderId, 1, expect.any(Function));
});

test('what is loaded on which layer may be stored, but not here yet', async () => {
  let answer = (_reply: ReplyData) => {};
  const STORED = 'oms-app/order/deliver/queryOrderBatchNo';
  host.backEnd.reply(STORED, () => new Promise(resolve => (answer = resolve)));
  await openPlain({showBatchNo: '1', chooseBatchNo: '1'});
  await press('确认发货');
  // The press came before the stored layers had arrived. It waits for them and then ships by
  // itself, without a second press.
  await run('the answer', () => answer({rootArray: [{batchNo: 'HR1'}]}));
  expect(sent()).toHaveLength(1);
});

test.each([
  ['货物安全保障', {deliverPolicyInfo: {canBuyPolicy: '1', guaranteeFee: '12.5'}}],
  ['我已阅读', {}],
])('%s, taken back while the position is checked, does not go out', async (service, fields) => {
  await openPlain(fields);
  // In the other row the agreement is the service itself and openPlain has already ticked it, so
  // the press further down takes it back.
  if (service !== '我已阅读') {
    await press(screen.getByLabelText(service));
    // The tick was not for its agreement.
    await press('我已阅读');
  }
  let answer = (_reply: ReplyData) => {};
  host.backEnd.reply(WHERE, () => new Promise(resolve => (answer = resolve)));
  await press('确认发货');
  // Only the overlay closes; the check of the position goes on, so the form can be changed
  // underneath it.
  await goBack(); // closes the wait overlay
  await press(service === '我已阅读' ? service : screen.getByLabelText(service));
  await run('the answer', () => answer({}));
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  // The values changed after the press, so the run stops with a message instead of sending either
  // the old or the new ones.
  expect(sent()).toEqual([]);
});

test('the position is asked for once more when the phone could not tell it at first', async () => {
  host.gps = false;
  await openPlain();
  await press('确认发货');
  host.gps = true;
  await goBack(); // from the settings
  await press('确认发货');
  // The second press reads the position again, and the coordinates sent are those of the phone.
  expect(sent()).toEqual([expect.objectContaining({longitude: '120.745312', latitude: '31.366874'})]);
});

describe('a refused shipment', () => {
  // The back end sends the same message in all five cases. The first four codes are told in words
  // of their own, and only 9999 shows the message itself.
  test.each([
    ['2021', '确认发货失败'],
    ['31032', '请按以下步骤操作以确保顺利结算'],
    ['21161', '您的账户存在欠款，还款后才能继续使用预付服务。'],
    ['21241', '运单吨位超出车辆核载'],
    ['9999', '货主已撤单'],
  ])('%s is told, the host hears of it, and the form stays', async (code, told) => {
    host.backEnd.reply(SHIP, {...refuse(code, '货主已撤单'), reqNo: 'R1', plateNumber: '苏E88888'});
    await openPlain();
    await press('确认发货');
    screen.getByText(told);
    // The host gets a single JSON string with the request number of the refusal and the detail id
    // of the order.
    expect(host.called('onBillShipmentsServer')).toEqual([
      [JSON.stringify({reqNo: 'R1', detailId: ORDER.detailId, type: '1'})],
    ]);
    await goBack();
    // After the message is closed the entered weight is still there, so the driver can correct the
    // form and try again.
    screen.getByDisplayValue('31.2');
  });

  test('photos that have to be stored before lead to their screen', async () => {
    host.backEnd.reply(SHIP, refuse('21181', '请先预存照片'));
    await openPlain();
    await press('确认发货');
    await press('确认');
    expect(pages().at(-1)).toBe('ShipmentsReservationPage');
    expect(pageData()).toEqual(ORDER);
  });

  test('without the prepayment it can go out again', async () => {
    host.backEnd.reply(QUERY, order);
    await openScreen('ShipmentsPage', ORDER);
    await type('实际发货吨位', '31.2');
    await press('我已阅读');
    // The open form already has its offer; this empty reply serves only requests made from here
    // on.
    host.backEnd.reply(OFFER, {});
    host.backEnd.reply(SHIP, {...refuse('8001', '预付申请未通过'), advanceErrorFlag: '1'});
    for (const label of [0, 1]) {
      await press(screen.getAllByLabelText('添加图片')[label]);
      await host.surface('album').choose(1);
      if (label) {
        await press('添加图片', 1);
        await host.surface('album').choose(1);
      }
    }
    await press('确认发货');
    await press('确定');
    await press('取消使用');
    expect(screen.queryByText('需要预付')).toBeNull();

    host.backEnd.reply(SHIP, {});
    await press('确认发货');
    // The first shipment went out with the prepayment, value 1, and the second without it, value
    // 2.
    expect(sent().map(body => body?.isAdvanceButtonOn)).toEqual(['1', '2']);
  });
});

describe('an accepted shipment', () => {
  test('stays accepted when the protection of the goods has gone', async () => {
    // Code 6000 is a refusal by its form, but the order counts as shipped and only the protection
    // is missing.
    host.backEnd.reply(SHIP, refuse('6000', ''));
    await openPlain();
    await press('确认发货');
    await goBack();
    // Going back did not dismiss the notice; its button does, and that leads to the outcome.
    await press('知道了');
    expect(pages().at(-1)).toBe('ShipmentsSuccessPage');
    expect(host.called('onEventShipmentsBillSuccess')).toEqual([[0]]);
  });

  test('shows its outcome when the way to the address does not load', async () => {
    host.backEnd.reply('oms-app/order/common/queryOrderCoordinate', new Failure('-1', '连接失败'));
    await openPlain({autoGuidFlag: '1'});
    await press('确认发货');
    // The failed coordinates cost the driver only the directions, not the page that says the order
    // is shipped.
    expect(pages().at(-1)).toBe('ShipmentsSuccessPage');
    expect(sent()).toHaveLength(1);
  });

  test('leads to its outcome also when another message took the place of that notice', async () => {
    const PERSONAL = 'oms-app/carrier/common/addBuyInCarrierPersonalAccidentPolicy';
    let refuseLate = (_reply: ReplyData) => {};
    host.backEnd.reply(PERSONAL, () => new Promise(resolve => (refuseLate = resolve)));
    host.backEnd.reply(SHIP, refuse('6000', ''));
    await openPlain();
    await press(screen.getByLabelText('人身安全保障'));
    await press('我已阅读');
    await press('确认购买');
    await goBack(); // closes the wait overlay
    await press('确认发货');
    // The late refusal of the personal protection replaces the notice that would have led to the
    // outcome.
    await run('the refusal', () => refuseLate(refuse('1111', '名额已满')));
    await press('确定');
    // The order is already shipped, so this press brings the notice back instead of sending the
    // form again.
    await press('确认发货');
    await press('知道了');
    expect(pages().at(-1)).toBe('ShipmentsSuccessPage');
    expect(sent()).toHaveLength(1);
  });

  test.each([
    ['the shipment', SHIP],
    ['the way', 'oms-app/order/common/queryOrderCoordinate'],
  ])('does not lead the way over a form that was opened while %s was awaited', async (_, path) => {
    let answer = (_reply: ReplyData) => {};
    host.backEnd.reply(path, () => new Promise(resolve => (answer = resolve)));
    await openPlain({autoGuidFlag: '1'});
    await press('确认发货');
    await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
    await run('the answer', () => answer({deliverCoordinateX: '117.4', deliverCoordinateY: '31.9'}));
    // The page opened by the host stays on top. The outcome takes the place of the form beneath
    // it, and no directions are opened.
    expect(pages()).toEqual(['UnknownPage', 'ShipmentsSuccessPage', 'HomeClockPage']);
  });

  test('tells the host also when the driver has left meanwhile', async () => {
    await openPlain({haveOpenSdk: '1', sdkInfoObj: {vehicleNumber: '苏E88888'}});
    host.faults.late = 3000;
    host.backEnd.reply(WHERE, {});
    await press('确认发货');
    await wait(3500);
    // After 3.5 seconds one delayed reply has come and another request is still pending. The first
    // step back closes the overlay, the second leaves the form.
    expect(isWaiting()).toBe(true);
    await goBack();
    await goBack();
    await wait(4000);
    expect(host.called('onPostESDKInfoObj')).toHaveLength(1);
    expect(host.toasts.at(-1)).toBe('确认发货成功！');
  });
});

describe('after opening', () => {
  test('valuable goods need somebody to call', async () => {
    host.backEnd.reply('mms-app/member/carrierContacterCheck', {contacterPhoneExist: '0'});
    host.backEnd.reply(QUERY, {...order, highCargoMoneyFlag: '1'});
    await openScreen('ShipmentsPage', ORDER);
    await type('请输入手机号', '12512345678');
    await press('提交');
    // A number starting with 125 is refused although it has eleven digits, and nothing is sent for
    // it.
    screen.getByText('请填写正确的手机号');
    await type('请输入手机号', '13812345678');
    await press('提交');
    expect(host.sent('mms-app/member/updateContacterPhone')).toEqual([{contacterPhone: '13812345678'}]);
    // The question about the contact came up, so the one about the cold chain is not even
    // requested.
    expect(host.sent('oms-app/order/deliver/queryColdChainPromptDialogFlag')).toEqual([]);
  });

  test('a prepayment that is switched on wants new photos, and the old ones are gone', async () => {
    host.backEnd.reply(QUERY, {...order, peopleVehicleImgObj: {}});
    await openScreen('ShipmentsPage', ORDER);
    await press('添加图片', 1);
    await host.surface('album').choose(2);
    await press('需要预付');
    expect(screen.queryByText('人车货合影')).toBeNull();
    // The first press switched the prepayment off, and this one switches it on again, which clears
    // the photos taken before.
    await press('需要预付');
    expect(screen.queryByLabelText('图片1')).toBeNull();
  });

  test('an order that did not load is loaded by the next press, which sends nothing', async () => {
    host.backEnd.reply(QUERY, new Failure('-1', '连接失败'));
    await openScreen('ShipmentsPage', ORDER);
    await press('确定');
    host.backEnd.reply(QUERY, order);
    host.backEnd.reply(OFFER, {isAdvance: '0'});
    await press('确认发货');
    await type('实际发货吨位', '31.2');
    await wait(1000);
    await press('确认发货');
    // A single toast: the first press only loaded the order, and the second found the weight but
    // no tick.
    expect(host.toasts).toEqual(['必须勾选我已阅读，才能确认发货']);
    expect(sent()).toEqual([]);
  });

  test('nobody agrees to agreements that are still loading', async () => {
    // A promise that never settles keeps the agreements loading for the whole test.
    host.backEnd.reply(AGREEMENTS, () => new Promise(() => {}));
    await openPlain();
    await press('确认发货');
    expect(host.toasts).toEqual(['协议加载中，请稍候']);
    expect(sent()).toEqual([]);
  });

  test('agreements that can’t be had hold back no loaded truck, but nobody goes without his tick', async () => {
    host.backEnd.reply(AGREEMENTS, new Failure('504', '网关超时'));
    await openPlain();
    await press('确认发货');
    expect(sent()).toEqual([]);
    await press('我已阅读');
    await press('确认发货');
    // The failure is told twice and the missing tick once. Only with the tick set does the next
    // press ship the order.
    expect(host.toasts).toEqual(['网关超时', '网关超时', '必须勾选我已阅读，才能确认发货']);
    await press('我已阅读');
    await press('确认发货');
    expect(sent()).toHaveLength(1);
  });
});

test('a personal protection is bought once he has agreed', async () => {
  await openScreen('ShipmentsPage', ORDER);
  await press(screen.getByLabelText('人身安全保障'));
  await press('确认购买');
  expect(host.toasts).toEqual(['请勾选同意']);
  await press('我已阅读');
  const BUY = 'oms-app/carrier/common/addBuyInCarrierPersonalAccidentPolicy';
  host.backEnd.reply(BUY, refuse('1111', '名额已满'));
  await press('确认购买');
  const bought = '已选择购买，请及时关注购买结果。';
  // A refused purchase must not be shown as bought; the driver can open the offer again, but has
  // to tick the agreement anew.
  expect(screen.queryByText(bought)).toBeNull();

  host.backEnd.reply(BUY, {});
  await press('确定');
  await press(screen.getByLabelText('人身安全保障'));
  await press('我已阅读');
  await press('确认购买');
  expect(host.sent(BUY).at(-1)).toEqual({orderId: ORDER.orderId, policySource: '2'});
  screen.getByText(bought);
});
