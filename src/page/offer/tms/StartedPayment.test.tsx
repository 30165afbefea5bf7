import {offer} from '../../../../host/preview/samples/offer';
import {host, openScreen, pages, press} from '../../../../host/testing/openScreen';

test('a payment during which the phone ended the app is not made again', async () => {
  const {data} = offer.OrderPickingTMSPayPage as {data: {pickData: {sourceId: string}}};
  const {sourceId} = data.pickData;
  host.module.putStringExtra(`tms_payment_${host.login?.userId}_${sourceId}`, 'DJ1');
  await openScreen('OrderPickingTMSPayPage', data, () => {});
  await press('我已阅读');
  await press('立即支付');
  expect(host.sent('ams-app/process/queryEarnestPayResult')).toEqual([
    {orderId: sourceId, applyBatchNo: 'DJ1'},
  ]);
  expect(host.sent('ams-app/process/earnestPayment')).toEqual([]);
  expect(pages()).toEqual(['OrderPickSuccessTMSPage']);
});
