/*
 * Drives whole pages through the test host: replies are set first, then a screen is opened,
 * pressed and typed on, and at last the toasts, the requests sent or the data of the next page are
 * compared. The replies must be set before openScreen, as the pages ask for the order when they
 * open.
 */
import {late} from '../../../../host/testing/late';
import {
  goBack,
  host,
  openScreen,
  pageData,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const QUERY = 'oms-app/order/deliver/beforeDeliverCargoQuery';
const OFFER = 'oms-app/order/deliver/queryAdvanceInfo';

test('containers are chosen up to the number that was ordered', async () => {
  await openScreen('ShipmentsPage', {orderId: '102506120327094', detailId: '1'});
  await press('集装箱箱号');
  // The order takes two, so the third tap only brings the toast. The first two stay chosen, and
  // their loads make up the 45 tons below.
  for (const number of ['CXRU1204718', 'CXRU1204723', 'TBJU3310452']) await press(number);
  expect(host.toasts).toEqual(['最多只能选择2箱']);
  await press('确定');
  screen.getByText('共2箱/45吨');
});

test.each([
  ['ShipmentsPage', '集装箱箱号', '实际发货吨数', '确认发货', 'deliver/doContainerConfirmDeliver'],
  ['BillNormalPage', '到货集装箱', '实际收货吨数', '确认卸货', 'receive/doContainerConfirmReceive'],
])('another container that is chosen while they are checked is told: %s', async (...road) => {
  const [page, containers, weight, button, confirm] = road;
  const order = {goodsSource: '1', rootArray: [{cargoId: 'C1', unit: '1', weight: '1'}]};
  host.backEnd.reply(QUERY, order);
  host.backEnd.reply(OFFER, {isAdvance: '0'});
  host.backEnd.reply('oms-app/order/receive/beforeReceiveQuery', order);
  // This answer is held back, which leaves time to choose another container before anything is
  // sent.
  host.backEnd.reply('oms-app/order/deliver/queryContainerDeliverFlagByContainerListId', late({}));
  await openScreen(page, {orderId: '102506120327094', detailId: '1'});
  const choose = async (number: string) => {
    await press(containers);
    await press(number);
    await press('确定');
  };
  await choose('CXRU1204718');
  await type(weight, '22.5');
  // Pressed only where the page shows it, so that one body serves both pages.
  if (screen.queryByText('我已阅读')) await press('我已阅读');
  await press(button);
  await goBack(); // closes the wait overlay
  // The order is for one container. The dialog opens with nothing chosen, so this one replaces the
  // first instead of meeting the limit.
  await choose('CXRU1204723');
  await wait(3000);
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(host.sent(`oms-app/order/${confirm}`)).toEqual([]);
});

test('containers are shipped with what their service takes, and nothing else is asked for or sold', async () => {
  // The order switches on a policy, a trailer photo and gross and tare weights, and the offer
  // below a prepayment; none of them may show up for containers.
  host.backEnd.reply(QUERY, {
    goodsSource: '1',
    rootArray: [{cargoId: 'C1', cargoName: '集装箱', unit: '1', weight: '1'}],
    deliverOutStageFlag: '1',
    deliverPolicyInfo: {canBuyPolicy: '1'},
    trailerImageObj: {showUploadFlag: '1', uploadFlag: '1'},
    uploadGrossAndTareWeightFlag: '1',
  });
  host.backEnd.reply(OFFER, {isAdvance: '1', advanceType: '4', activityShowFlag: '1', activityInfo: {}});
  await openScreen('ShipmentsPage', {orderId: '102506120327094', detailId: '1'});
  for (const text of ['货物安全保障', '需要预付', '挂车车牌合影', '单据单号', '发货磅单出场时间']) {
    expect(screen.queryByText(text)).toBeNull();
  }
  screen.getByText('运费保障');
  await press('集装箱箱号');
  await press('CXRU1204718');
  await press('确定');
  await type('实际发货吨数', '22.5');
  await press('我已阅读');
  await press('确认发货');
  expect(host.sent('oms-app/order/deliver/doContainerConfirmDeliver')).toHaveLength(1);
  // The offer said '1' for both isAdvance and activityShowFlag, yet the next page must be told of
  // neither.
  expect(pageData()).toMatchObject({scene: '0', isAdvance: false, activityShowFlag: '0', activityInfo: ''});
  expect(screen.queryByText(/预付/)).toBeNull();
});
