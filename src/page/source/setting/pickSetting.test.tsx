import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';

const STOP = 'oms-app/carrier/common/stopAutoDelistSetting';
const SWITCH = 'oms-app/carrier/common/checkAutoDelistSettingTotalSwitch';

test('an active setting is stopped, and can then be copied', async () => {
  await openScreen('PickSettingMainPage');
  expect(screen.getAllByText('复制')).toHaveLength(1);
  await press('停止');
  await press('取消');
  expect(host.sent(STOP)).toEqual([]);
  await press('停止');
  await press('确定');
  expect(host.sent(STOP)).toEqual([{settingId: '88031'}]);
  expect(screen.queryByText('停止')).toBeNull();
  expect(screen.getAllByText('复制')).toHaveLength(2);
});

test('a new setting opens only if the platform lets the user have one', async () => {
  host.backEnd.reply(SWITCH, refuse('1111', '自动摘单暂未开放'));
  await openScreen('PickSettingMainPage');
  await press('摘单设置');
  screen.getByText('自动摘单暂未开放');
  expect(pages()).toEqual(['PickSettingMainPage']);
});
