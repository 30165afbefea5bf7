/*
 * Checks that the search, period and filters survive a change of tab on the settlement screen.
 */
import {host, openScreen, press, screen, type} from '../../../../host/testing/openScreen';

const asked = () => host.sent('ams-app/process/querySettledList');

test('both tabs keep to one search, period and filter', async () => {
  await openScreen('SettlementRecordPage');
  expect(asked()).toEqual([
    {nowPage: 1, pageSize: 10, startTime: '2025-05-13', endTime: '2025-06-12', tabTag: 1},
  ]);
  // The shipper's payment rows belong to the second tab.
  expect(screen.queryByText('货主支付方式：')).toBeNull();

  await press('更多');
  await type('请输入车牌号', '苏E');
  await press('确定');
  await press('2025-05-13 至 2025-06-12');
  await host.surface('screen').press('近7天');
  await type('请输入运单号搜索', '1025');
  await press('已结算运费');
  // Opening, confirming the filter and picking the period make three requests; typing and pressing
  // the tab already open add none.
  expect(asked()).toHaveLength(3);

  await press('待结算运费');
  expect(asked()[3]).toMatchObject({
    orderId: '1025',
    startTime: '2025-06-06',
    plateNumber: '苏E',
    tabTag: 2,
  });
  screen.getAllByText('货主支付方式：');
});
