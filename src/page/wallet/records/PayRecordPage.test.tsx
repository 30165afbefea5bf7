/*
 * Plays the payment records against a simulated host: how filters turn into requests, how an open
 * payment is closed, and what the user hears when closing fails. The requests are counted and read
 * by their place, so the order of the presses matters in each test.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  picture,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const LIST = 'ams-app/process/queryEarnestPayment';
const CLOSE = 'ams-app/process/earnestPaymentClose';
const asked = () => host.sent(LIST);
const closed = () => host.sent(CLOSE);

test('each list has its own filters, which go out by the codes of the service', async () => {
  await openScreen('PayRecordPage', {orderId: null});
  // Compared as text, so the order of the keys counts too, and an orderId of null has to go out as
  // an empty one. The dates lie 30 days apart.
  expect(JSON.stringify(asked()[0])).toBe(
    '{"nowPage":1,"pageSize":10,"orderId":"","startTime":"2025-05-13","endTime":"2025-06-12","listType":1}',
  );
  await press('更多');
  await press('支付宝');
  await press('微信');
  await type('请输入货主名称', '中源');
  await press('确定');
  expect(asked()[1]).toMatchObject({shipperName: '中源', paymentType: 1});

  await press('已支付/已退款');
  // The filters of the first list do not follow the user to the second.
  expect(asked()[2]).not.toHaveProperty('shipperName');
  await press('更多');
  await press('运单取消');
  await press('确定');
  expect(asked()[3]).toMatchObject({listType: 2, refundReason: 2});
});

test('filters that were closed leave all as it was, and a reset takes back filters alone', async () => {
  await openScreen('PayRecordPage', {orderId: '1025'});
  await press('更多');
  await press('已关闭');
  await press('确定');
  await press('更多');
  await press('支付中');
  await goBack();
  // The opening and the confirmed 已关闭 make two; 支付中 was pressed but then left by going back, so it
  // sends nothing.
  expect(asked()).toHaveLength(2);
  await press('搜索');
  // The state is still the one confirmed before, not the one that was dropped.
  expect(asked()[2]).toMatchObject({orderId: '1025', paymentState: 4});

  await press('更多');
  await press('重置清空');
  // Equal to the first request, orderId 1025 included: the reset clears the filters but not the
  // search.
  expect(asked()[3]).toEqual(asked()[0]);
});

test('only a payment that is still being made outside the wallet can be closed, and once', async () => {
  await openScreen('PayRecordPage');
  // Keeps the first request under way while the button is pressed again.
  host.faults.late = 1000;
  await press('关闭支付');
  await goBack(); // the wait overlay
  await press('关闭支付');
  await wait(1000);
  expect(closed()).toEqual([{orderId: '102506120831048', applyBatchNo: 'B102506120831048'}]);
});

test('a closed payment shows as such', async () => {
  await openScreen('PayRecordPage');
  await press('关闭支付');
  await press('确定');
  expect(screen.getAllByText('已关闭')).toHaveLength(2);
  expect(screen.queryByText('关闭支付')).toBeNull();
});

test('of two orders that were paid for together, each payment is closed', async () => {
  // Both orders share the batch B1, so the batch alone cannot tell whether a payment is already
  // being closed.
  const payment = {applyBatchNo: 'B1', paymentStatus: '1', payChannelStr: '微信'};
  host.backEnd.reply(LIST, {
    rootArray: [
      {...payment, orderId: '1'},
      {...payment, orderId: '2'},
    ],
  });
  host.backEnd.reply(CLOSE, {});
  await openScreen('PayRecordPage');
  // The reply of the list stays as set, so both records keep their button and place 1 is still the
  // second order.
  for (const place of [0, 1]) {
    await press('关闭支付', place);
    await press('确定');
  }
  expect(closed().map(body => body?.orderId)).toEqual(['1', '2']);
});

// Of the four replies, the first alone may count as paid: it calls onPaid once and leaves the
// page. The others keep the page open and call nothing, and an empty reason is replaced by a
// general text.
test.each([
  ['a refusal tells that it is paid', refuse('1111', '已支付'), '系统查询您的订单现已支付成功'],
  ['another failure tells nothing of the kind', new Failure('MI1001', '系统维护中'), '系统维护中'],
  ['one without a reason is told all the same', new Failure('MI1001', ''), '操作失败，请稍后重试'],
  ['a lost answer neither', new Failure('502', 'Bad Gateway'), '请先查看相关记录'],
])('on the way to an order %s', async (_, reply, told) => {
  const onPaid = jest.fn();
  await openScreen('PayRecordPage', {orderId: '', source: 1}, onPaid);
  host.backEnd.reply(CLOSE, reply);
  await press('关闭支付');
  expect(host.surface('dialog').content.text).toContain(told);

  // The expected text decides which button is pressed, and as a number it gives the expected
  // calls, 1 or 0.
  const isPaid = told.includes('支付成功');
  await press(isPaid ? '继续抢单' : '确定');
  expect(onPaid).toHaveBeenCalledTimes(Number(isPaid));
  expect(pages().includes('PayRecordPage')).toBe(!isPaid);
});

test('a user who has left before the answer hears it, without a question that leads nowhere', async () => {
  await openScreen('PayRecordPage', {orderId: '', source: 1}, () => {});
  host.backEnd.reply(CLOSE, refuse('1111', '已支付'));
  host.faults.late = 1000;
  await press('关闭支付');
  await goBack(); // the wait overlay
  // The first step back took away the overlay, this one leaves the page before the answer is
  // there. The news then comes as a toast, as a dialog would offer to go on from a page that is
  // gone.
  await goBack();
  await wait(1000);
  expect(host.toasts).toEqual([expect.stringContaining('现已支付成功')]);
  expect(host.surfaces.filter(({kind}) => kind === 'dialog')).toEqual([]);
});

test('a paid record shows what came back, and whether the deposit does', async () => {
  // Empty texts for the reason and the coupon have to hide their rows, not show them without a
  // value.
  host.backEnd.reply(LIST, {
    rootArray: [{bizStatusStr: '不可退', refundMoneyStr: '200.00', refundRemark: '', couponMoneyStr: ''}],
  });
  await openScreen('PayRecordPage');
  await press('已支付/已退款');
  screen.getByText('¥200.00');
  picture('ic_noketui');
  expect(screen.queryByText('退款原因：')).toBeNull();
  expect(screen.queryByText('服务费抵扣券：')).toBeNull();
});
