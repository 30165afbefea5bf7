/*
 * Opens the page with a bare account number instead of an object, once directly and once by an
 * event of the host while another screen is open.
 */
import {host, openScreen, screen} from '../../../../host/testing/openScreen';

const BOOK = '6230580000417732095';

test.each([
  ['at the start', () => openScreen('OilBondCardBalancePage', BOOK)],
  [
    'above another screen',
    async () => {
      await openScreen('MyDeposit', {x: '1'});
      await host.sendEvent({eventName: 'pageToJumpKey', page: 'OilBondCardBalancePage', data: BOOK});
    },
  ],
])('the freezes of the account that the host names %s, whose number reaches no log', async (_, open) => {
  await open();
  expect(host.sent('oilcard-app/oilcard/queryOilcardFreezeList')).toEqual([
    {bookNo: BOOK, nowPage: 1, pageSize: 10},
  ]);
  screen.getByText('600.00元');
  // The number may go to the service but not into a report.
  expect(host.reports.join()).not.toContain(BOOK);
});
