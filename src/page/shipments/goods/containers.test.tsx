import {host, openScreen, pageData, press, screen, type} from '../../../../host/testing/openScreen';

const QUERY = 'oms-app/order/deliver/beforeDeliverCargoQuery';
const OFFER = 'oms-app/order/deliver/queryAdvanceInfo';

test('containers are chosen up to the number that was ordered', async () => {
  await openScreen('ShipmentsPage', {orderId: '102506120327094', detailId: '1'});
  await press('集装箱箱号');
  for (const number of ['CXRU1204718', 'CXRU1204723', 'TBJU3310452']) await press(number);
  expect(host.toasts).toEqual(['最多只能选择2箱']);
  await press('确定');
  screen.getByText('共2箱/45吨');
});

test('containers are shipped with what their service takes, and nothing else is asked for or sold', async () => {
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
  expect(pageData()).toMatchObject({scene: '0', isAdvance: false, activityShowFlag: '0', activityInfo: ''});
  expect(screen.queryByText(/预付/)).toBeNull();
});
