import {host, openScreen, picture, press, screen} from '../../../../host/testing/openScreen';
import {PublicWelfareActivitiesView} from './PublicWelfareActivitiesView';

const ORDER = '102506120831045';
const STARS = 'ims-app/activity/getBenefitStarInfo';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer names that begin
 * with `mock`. The route calls this inside `component`, so the constant is set by the time it is
 * read.
 */
const mockPage = () => () => <PublicWelfareActivitiesView orderId={ORDER} starNode="4" />;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SuccessPage', component: () => mockPage()}],
}));

// `giftType` comes once as a number and once as a text: both forms must be understood.
test.each([
  [{giftType: 2, starNum: 3}, '您已获得3个公益星,去捐献'],
  [{giftType: '1', starNum: '5'}, '您有5个公益星待领取'],
])('the welfare banner with %j leads to the activity', async (stars, words) => {
  host.backEnd.reply(STARS, stars);
  await openScreen('SuccessPage');
  expect(host.sent(STARS)).toEqual([{starNode: '4', orderNo: ORDER}]);
  picture('welfare_icon_1');

  await press('规则说明');
  await press(words);
  const page = `${host.module.getUrl()}form_h5/h5_inner/index.html?_t=`;
  expect(host.called('openWebNoTitle')).toEqual([
    [expect.stringMatching(`${page.replace('?', '\\?')}\\d{13}#/ruleSpecification`)],
    [expect.stringMatching(`${page.replace('?', '\\?')}\\d{13}#/publicWelfare`)],
  ]);
});

test.each(['down', 'rejects'] as const)('without stars there is no banner (%s)', async network => {
  host.faults.network = network;
  await openScreen('SuccessPage');
  expect(screen.queryByText('公益活动')).toBeNull();
  expect(host.toasts).toEqual([]);
});
