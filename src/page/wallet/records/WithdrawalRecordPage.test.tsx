/*
 * Checks the state and period filters of the withdrawals, and that the reason for a failure shows
 * only where it applies.
 */
import {host, openScreen, press, screen} from '../../../../host/testing/openScreen';

const asked = () => host.sent('pps-app/passport/deposit/queryDepositPassportPage');

test('withdrawals by their state; one that came back says why', async () => {
  await openScreen('WithdrawalRecordPage');
  expect(asked()).toEqual([
    {
      nowPage: 1,
      pageSize: 10,
      startDate: '2025-05-13',
      endDate: '2025-06-12',
      state: '',
      channelType: '1',
    },
  ]);
  await press('2025-05-13至 2025-06-12');
  await host.surface('screen').press('近30天');
  // The period alone does not load yet.
  expect(asked()).toHaveLength(1);

  await press('请选择付款状态');
  await press('银行退票');
  // Choosing a state loads at once and takes the waiting period along.
  expect(asked()[1]).toMatchObject({state: '5', startDate: '2025-05-14'});
  expect(screen.getAllByText('返回报错：')).toHaveLength(1);

  // Index 0 takes the first match of this text, from which the sheet must open for the next press.
  await press('银行退票', 0);
  await press('成功');
  expect(screen.queryByText('返回报错：')).toBeNull();
});
