/*
 * Opens the return trip page with a list of one load and checks its card, once as an offer and
 * once as a load with a price.
 */
import {host, openScreen, press, screen, wait} from '../../../../host/testing/openScreen';

const LIST = 'oms-app/order/source/queryCorvelReturnOrderSource';

const show = async (source: object) => {
  host.backEnd.reply(LIST, {nowPage: 1, totalPage: 1, rootArray: [{orderId: '7', ...source}]});
  await openScreen('ReturnTripPage');
};
/**
 * Milliseconds as text, counted from the moment of the call: 0.001 hours lie 3.6 seconds ahead.
 */
const inHours = (hours: number) => String(Date.now() + hours * 3_600_000);

test('an offer has no price and no hotline, and runs until its end', async () => {
  await show({orderModel: '1', price: '1900', expectTime: inHours(0.001), freightType: '0'});
  screen.getByText('报价中...');
  screen.getByText('距报价结束还剩');
  screen.getByText('包车价');
  screen.getByText('去议价');
  expect(screen.queryByText('货源咨询')).toBeNull();
  expect(screen.queryByText(/1900/)).toBeNull();
  // Longer than the 3.6 seconds of the offer, so the tag must have gone by itself.
  await wait(4000);
  expect(screen.queryByText('报价中...')).toBeNull();
});

test('a load tells what it pays and how long it can be taken', async () => {
  await show({
    orderModel: 0,
    price: '128',
    nowTime: inHours(0),
    delistOrderCountDown: inHours(51),
    validityTime: inHours(1),
    advanceFlag: '1',
    advanceRatio: '30',
    bulkCargoFlag: '1',
    orderMark: 'A-7',
    sourceType: 3,
  });
  // 51 hours are two days and three hours, of which only "02" and 天 are shown. The validityTime of
  // one hour doesn't shorten this.
  for (const text of ['128元', '单价', '预付30%', '02', '天', '运单标识 A-7']) screen.getByText(text);
  await press('大件');
  await press('货源咨询');
  expect(host.toasts).toEqual([expect.stringMatching(/^大件是指大件货物/)]);
  expect(host.called('callPhone')).toHaveLength(1);
  // The tag and the hotline lie on the pressable card, yet neither press may open the order.
  expect(host.called('OrderPick.openWaybillDetails')).toEqual([]);

  await press('去抢单');
  expect(host.called('OrderPick.openWaybillDetails')).toEqual([[{orderId: '7', sourceType: '3'}]]);
});
