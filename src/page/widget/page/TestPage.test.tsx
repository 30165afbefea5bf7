/*
 * Drives the developer screen through its pay button with mocked routes. An empty token ends at
 * the success screen, while a typed one also brings up the payment's raw answer in a dialog.
 */
import {host, openScreen, pageData, pages, press, type} from '../../../../host/testing/openScreen';

jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [
    ...jest.requireActual('../../../app/routes/developer').developer,
    {title: '', name: 'ShipmentsSuccessPage', component: () => () => null},
  ],
}));

test('without a token only the success screen opens', async () => {
  await openScreen('TestPage');
  await press('支付提交');
  expect(pages()).toEqual(['TestPage', 'ShipmentsSuccessPage']);
  expect(pageData()).toEqual({orderId: expect.stringMatching(/^\d{18}$/), endAddress: '测试地址'});
  // The empty token makes `pay` return before it builds the payment step.
  expect(host.called('startPayBankABC')).toEqual([]);
});

test('the raw answer of a payment shows over the success screen', async () => {
  host.lack('startPayBankABC');
  await openScreen('TestPage');
  await type('请输入农行TOKENID', '25061208310450');
  await press('支付提交');
  expect(pages()).toEqual(['TestPage', 'ShipmentsSuccessPage']);
  expect(host.surface('dialog').content.text).toBe('code=9999,msg=当前版本过低，请更新app');
});
