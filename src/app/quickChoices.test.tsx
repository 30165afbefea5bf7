/*
 * Taps choices and their confirm button in one go, and checks that what is confirmed is what was
 * tapped. Each case is a tuple that test.each spreads over the parameters of the single test at
 * the end. The outcome is read from the screen, the requests, the host's calls or its toasts. A
 * tap can also take a choice away: 高栏 is tapped and missing from the vehicle types sent, while 平板
 * is sent without a tap.
 */
import {offer} from '../../host/preview/samples/offer';
import {users} from '../../host/backEnd/story/people';
import {sampleSource} from '../../host/backEnd/story/sources';
import {goBack, host, openScreen, press, pressQuickly, screen} from '../../host/testing/openScreen';

const order = {data: JSON.stringify(sampleSource('perTon')), scene: 1};
/**
 * Undefined when nothing was sent, so the cases read on with ?. and fail in the comparison instead
 * of throwing.
 */
const lastSent = (path: string) => host.sent(path).at(-1);

/** What is there before the user begins, what he taps in one go, and what comes of it. */
const cases: [string, () => Promise<void>, string[], () => unknown, unknown][] = [
  [
    'the payee of an order',
    async () => {
      await openScreen('OrderCyrPickingPage', order, () => {});
      await press('摘牌人');
    },
    ['陈国强', '确定'],
    () => screen.queryByText(/陈国强/) !== null,
    true,
  ],
  [
    'coupons',
    async () => {
      await openScreen('OrderCyrPickingPage', order, () => {});
      await press('衡远红包');
    },
    // The other one is in use.
    ['¥ 10.5', '¥ 15', '确定'],
    () => screen.queryByText('+10.50') !== null,
    true,
  ],
  [
    'the way to pay, and the agreements',
    () =>
      openScreen('OrderPickingTMSPayPage', (offer.OrderPickingTMSPayPage as {data: object}).data, () => {}),
    ['银联支付', '我已阅读', '立即支付'],
    () => host.called('startPayUNI').length,
    1,
  ],
  [
    'types of vehicles',
    () => openScreen('SearchGoodSettings'),
    ['高栏', '冷藏', '自卸', '保存设置'],
    () => lastSent('oms-app/carrier/orderListen/saveOrderListen')?.vehicleTypeConfig,
    ['平板', '冷藏', '自卸'],
  ],
  [
    'containers',
    async () => {
      await openScreen('ShipmentsPage', {orderId: '102506120327094', detailId: '1'});
      await press('集装箱箱号');
    },
    ['CXRU1204718', 'CXRU1204723', '确定'],
    () => screen.queryByText('共2箱/45吨') !== null,
    true,
  ],
  [
    'the loading day',
    async () => {
      host.login = users.boss;
      // The two preset fields come after the spread, so they win over those of the sample.
      const smart = {
        data: JSON.stringify({...sampleSource('batch'), presetFlag: 1, presetPlanType: 1}),
        scene: 1,
      };
      // The expected outcome is an empty list: confirming the second day must bring no toast.
      await openScreen('OrderBossOfferMindPage', smart, () => {});
      await press('预计承载吨位(吨)');
    },
    // For the second one nothing has to be typed.
    ['装货时间：2025-06-13', '装货时间：2025-06-15', '确认选择'],
    () => host.toasts,
    [],
  ],
  [
    'why an appointment is cancelled',
    async () => {
      await openScreen('MaintenanceManagementListPage');
      await press('取消预约', 0);
    },
    ['服务站沟通态度差', '取消预约'],
    () => lastSent('mms-app/vehicle/crm/appointmentCancel')?.cancelReason,
    '服务站沟通态度差',
  ],
  [
    'why a driver gives up',
    async () => {
      await openScreen('CyrAuthAllPage');
      // Going back only asks. The reasons come after 仍要退出, and the two tapped are sent as one
      // string, joined by a comma.
      await goBack();
      await press('仍要退出');
    },
    ['暂时不接单', '证件不在身边', '保存并退出'],
    () => lastSent('/mms-app/userWithdraw/saveUserWithdrawReason')?.reason,
    '暂时不接单,证件不在身边',
  ],
];

test.each(cases)(
  'a user who chooses and confirms at once confirms what he chose: %s',
  async (_what, open, taps, outcome, expected) => {
    await open();
    await pressQuickly(...taps);
    // The outcome is a function, so it is read only now, after the taps.
    expect(outcome()).toEqual(expected);
  },
);
