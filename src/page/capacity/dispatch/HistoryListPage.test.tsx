/*
 * Checks the history of a dispatch order as the user sees it: the words for each version, the
 * number that is copied and the request that goes out.
 */
import {host, openScreen, press, screen} from '../../../../host/testing/openScreen';

test('each version tells what it was and what the carrier said', async () => {
  await openScreen('HistoryListPage', {dispatchOrderNumber: 'PC202506060207'});
  expect(screen.getAllByText(/^(变更|新增)$/).map(({children}) => children[0])).toEqual(['变更', '新增']);
  expect(screen.getAllByText('同意')).toHaveLength(2);
  await press('复制', 0);
  expect(host.copied).toBe('PC202506060207');
  expect(host.toasts).toEqual(['复制成功']);

  const path = 'oms-app/carrier/vipContract/queryHandledVipContractCapacityDispatchList';
  expect(host.sent(path)).toEqual([{dispatchOrderNumber: 'PC202506060207', nowPage: 1, pageSize: 100}]);
  // A record without codes must fall to the default words of each row.
  host.backEnd.reply(path, {rootArray: [{dispatchOrderNumber: 'PC1'}]});
  await openScreen('HistoryListPage', {dispatchOrderNumber: 'PC1'});
  for (const text of ['待确认', '重驶/运单执行', '新增']) screen.getByText(text);
});
