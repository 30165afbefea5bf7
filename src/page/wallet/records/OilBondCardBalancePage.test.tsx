import {host, openScreen, screen} from '../../../../host/testing/openScreen';

test('the freezes of the account that the host names, whose number reaches no log', async () => {
  await openScreen('OilBondCardBalancePage', '6230580000417732095');
  expect(host.sent('oilcard-app/oilcard/queryOilcardFreezeList')).toEqual([
    {bookNo: '6230580000417732095', nowPage: 1, pageSize: 10},
  ]);
  screen.getByText('600.00元');
  expect(host.reports.join()).not.toContain('6230580000417732095');
});
