/*
 * Opens the result pages against a scripted back end and checks what the user reads and what is
 * sent to the back end or the host. The tests share one set of screen parameters and override
 * single fields, such as the prepayment or the flag for valuable goods. Replies needed on mounting
 * are set before the screen opens, since the pages ask at once.
 */
import {fireEvent} from '@testing-library/react-native';
import {Failure} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, run, screen, wait} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';
import {gScreen_width} from '../../../core/device/screen';

/**
 * Scene "0" is no prepayment scene, so the title follows the role, while type "0" makes the review
 * tip possible as soon as a test adds `isAdvance: true`.
 */
const OUTCOME = {
  orderId: '102506120831045',
  endAddress: '合肥市肥东县',
  cargoMoney: '126000',
  type: '0',
  scene: '0',
};
const SWITCH = 'mms-app/dictConfig/querySingleDictConfig';

// The number before the review tip shows whether the fence tip came first: the carrier reads it as
// item 2, so the review is 3; the boss gets none, so the review is 2.
test.each([
  ['carrier', '装货成功', '装货成功!', '3、'],
  ['boss', '确认发货', '发货成功!', '2、'],
] as const)('without fraud warnings a %s reads the short tips', async (user, title, headline, number) => {
  host.login = {...users[user]};
  host.backEnd.reply(SWITCH, {value: '0'});
  await openScreen('ShipmentsSuccessPage', {...OUTCOME, isAdvance: true});
  screen.getByRole('header', {name: title});
  screen.getByText(headline);
  await press(screen.getByText(new RegExp(`^${number}您的预付申请需要平台审核`)));
  expect(host.called('Common.openMiniProgram')).toHaveLength(1);
});

test('a user who has asked for no prepayment does not hear that it is reviewed', async () => {
  await openScreen('ShipmentsSuccessPage', {...OUTCOME, isAdvance: false});
  screen.getByText('谨防诈骗!');
  expect(screen.queryByText(/预付申请/)).toBeNull();
});

test('valuable goods: the driver answers a question before he goes on', async () => {
  await openScreen('ShipmentsSuccessPage', {...OUTCOME, highCargoMoneyFlag: '1'});
  await press('提交(5秒)');
  await wait(5000);
  screen.getByText(/请选择/);
  await press('B 不与平台核实，按货主的地址直接卸货');
  await press('提交');
  await press('我知道了');
  expect(screen.queryByText('卸货安全指南')).toBeNull();
});

test('a tap on one station marks them all, and leaves the screen', async () => {
  await openScreen('ShipmentsSuccessPage', OUTCOME);
  await press('众诚LNG加注站');
  // One tap sends a single request that carries all four station ids, not four requests.
  expect(host.sent('oilcard-app/oilcard/markStationFavoritesBatch')).toEqual([
    {stationIdList: ['2207', '2214', '2231', '2238']},
  ]);
  expect(pages()).toEqual([]);
});

test('each page of stations that shows is counted', async () => {
  await openScreen('ShipmentsSuccessPage', OUTCOME);
  expect(counted('zhcgy_zdtjlb')).toHaveLength(1);
  // An offset of one full screen width stands for a swipe from the first page to the second.
  const turned = {nativeEvent: {contentOffset: {x: gScreen_width}}};
  await run('the next page', () => fireEvent(screen.getByText('众诚LNG加注站'), 'momentumScrollEnd', turned));
  expect(counted('zhcgy_zdtjlb')).toHaveLength(2);
});

test.each([
  ['ShipmentsSuccessPage', 'oms-app/order/common/queryOrderCoordinate'],
  ['ShipmentsTrnSuccessPage', 'oms-app/order/common/queryTmsAddressInfoBySourceId'],
])('%s leads the way to the address, also when that did not load at first', async (page, path) => {
  // The address passes through three states: a failure on opening, an answer with a name but no
  // coordinates, and a complete one. The second brings up a dialog, which "确定" closes, and the map
  // must still be unopened; only the third press-and-reply opens it.
  host.backEnd.reply(path, new Failure('-1', '连接失败'));
  await openScreen(page, {...OUTCOME, sourceId: '1'});
  host.backEnd.reply(path, {deliverProCityDisPlace: '合肥市肥东县'});
  await press('导航去卸货地');
  await press('确定');
  expect(host.called('Common.openMapNaviPage2')).toEqual([]);
  host.backEnd.reply(path, {deliverCoordinateX: '117.46', deliverCoordinateY: '31.88'});
  await press('导航去卸货地');
  expect(host.called('Common.openMapNaviPage2')).toHaveLength(1);
});
