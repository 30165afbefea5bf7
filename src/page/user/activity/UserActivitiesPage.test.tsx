/*
 * Checks where a press on an activity's banner leads, judged by the exact address handed to the
 * host's router.
 */
import {host, openScreen, press} from '../../../../host/testing/openScreen';
import {RouterUrl} from '../../../core/navigation/RouterUrl';

const LIST = 'mms-app/activity/queryActivityListData';

const open = async (picLinkUrl: string | null) => {
  host.backEnd.reply(LIST, {nowPage: 1, totalPage: 1, rootArray: [{activityId: 7, picLinkUrl}]});
  await openScreen('UserActivitiesPage');
  await press('活动7');
};

test.each([
  [null, {activityId: '7'}],
  ['https://a.example/x', {url: 'https://a.example/x'}],
  ['/form_h5/x', {url: 'WEB/form_h5/x', activityId: '7'}],
  ['.other.example/x', {url: 'WEB/.other.example/x', activityId: '7'}],
  ['httpx://other.example', {url: 'WEB/httpx://other.example', activityId: '7'}],
])('the link %p opens %p', async (picLinkUrl, page) => {
  await open(picLinkUrl);
  // WEB/ stands for the host's web base, known only at run time. The parameters are compared as
  // text, so the order of the keys in the table counts: `url` before `activityId`.
  const params = JSON.stringify(page).replace('WEB/', host.platform.web);
  expect(host.called('Common.SkipRouter')).toEqual([
    [{uri: `${RouterUrl.ActionWebRouter}?pageParams=${params}`}],
  ]);
});

test('without a web base a path leads nowhere, and the user knows', async () => {
  // Without this host function there is no base to put before the path.
  host.lack('getWebUrl');
  await open('/form_h5/x');
  expect(host.toasts).toEqual(['当前版本过低，请更新app']);
});
