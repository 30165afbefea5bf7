/*
 * Runs the station search against a simulated host and back end: position, filters, search by
 * name, route and the buttons in the rows. Most checks read the requests recorded for LIST, since
 * their number and content show when the list was loaded and with which filters. Some tests
 * replace `locationAndonLooper` or a reply first; this must happen before the screen opens,
 * because the page asks for the position on mounting.
 */
import {places} from '../../../../host/backEnd/story/places';
import {
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const LIST = 'mms-app/vehicle/crm/queryServiceStationV2';
const {longitude, latitude} = places.suzhou;
/**
 * The driver's position under the names that the list request uses.
 */
const here = {mobileLon: longitude, mobileLat: latitude};
const lastQuery = () => host.sent(LIST).at(-1);

test('a driver finds a station near him that offers what he needs, and is led there', async () => {
  await openScreen('CardholderServicePage');
  // One request, already with the position: the page held it back until the phone had answered.
  expect(host.sent(LIST)).toEqual([{...here, nowPage: 1, pageSize: 10}]);

  await press('距离排序');
  screen.getByText('江苏省苏州市工业园区');
  await press('≤100公里');
  await press('确定');
  await press('设施');
  await press('加油站');
  await press('住宿');
  await press('确定');
  // The distance is still there after the facilities were confirmed, because filters add up in one
  // query. The codes follow the order of the facilities table, not the order of the presses.
  expect(lastQuery()).toEqual({...here, leDistance: '100', facility: [9, 10], nowPage: 1, pageSize: 10});
  expect(screen.queryByText('南京秣陵卡友之家')).toBeNull();

  await press('导航');
  expect(host.called('Common.openMapNaviPage2')).toEqual([
    [{latPoint: latitude, lngPoint: longitude, stationName: '苏州唯亭重卡服务站'}],
  ]);
});

test('a search by name is taken back when the box is emptied', async () => {
  await openScreen('CardholderServicePage');
  await type('请输入服务站名称', '合肥');
  await press('搜索');
  expect(lastQuery()).toMatchObject({channelDealersName: '合肥'});
  screen.getByText('合肥撮镇商用车维修中心');
  expect(screen.queryByText('苏州唯亭重卡服务站')).toBeNull();

  // The box is found by the text it now holds. Emptying it asks for the list again without a press
  // on the search button.
  await type('合肥', '');
  expect(lastQuery()).toMatchObject({channelDealersName: ''});
  screen.getByText('苏州唯亭重卡服务站');
});

test('stations show also without a position, and anew once the phone has found it, but not with each better one', async () => {
  // The phone first answers at once without a position, then finds the driver after 5 seconds and
  // again after 7. The first answer and the one at 5 seconds each load the list; the one at 7 must
  // not, which makes two requests.
  host.module.locationAndonLooper = (onFirst, onLater) => {
    onFirst(12, '');
    for (const time of [5000, 7000]) setTimeout(onLater, time, 200, JSON.stringify(places.suzhou));
  };
  await openScreen('CardholderServicePage');
  await press('距离排序');
  screen.getByText('重新定位 ');
  await wait(7000);
  screen.getByText('江苏省苏州市工业园区');
  expect(host.sent(LIST)).toEqual([
    {nowPage: 1, pageSize: 10},
    {...here, nowPage: 1, pageSize: 10},
  ]);
});

test('a phone that finds no position keeps nobody waiting for ever', async () => {
  // A phone that never calls back. The page has to give up by itself, then load without
  // coordinates and tell the driver.
  host.module.locationAndonLooper = () => {};
  await openScreen('CardholderServicePage');
  expect(isWaiting()).toBe(true);
  await wait(15_000);
  expect(isWaiting()).toBe(false);
  expect(host.sent(LIST)).toEqual([{nowPage: 1, pageSize: 10}]);
  expect(host.toasts).toEqual(['未获取到您的位置，请开启定位后重试']);
});

test('a choice holds once it is confirmed, and waits in its panel until then', async () => {
  await openScreen('CardholderServicePage');
  await press('距离排序');
  await press('≤5公里');
  // A second press on the label closes the panel without applying the choice, so the count of
  // requests stays at 1. The mark on 5 kilometres survives, and confirming after reopening sends
  // it.
  await press('距离排序');
  expect(host.sent(LIST)).toHaveLength(1);
  await press('距离排序');
  await press('确定');
  expect(lastQuery()).toMatchObject({leDistance: '5'});
});

test('a route needs both ends before the host shows its stations', async () => {
  await openScreen('CardholderServicePage');
  await press('线路');
  await press('请输入目的地');
  await host.surface('map').press(places.hefei.address);
  await press('确定');
  // Only the destination is set, so the missing start is asked for and the host isn't called yet.
  expect(host.toasts).toEqual(['请选择起始地']);

  await press('请输入起始地');
  await host.surface('map').press(places.suzhou.address);
  await press('确定');
  expect(host.called('Common.openCarHolderMapDetailActivity')).toHaveLength(1);
  // The route goes to the host's own map, so the list here keeps to its first request.
  expect(host.sent(LIST)).toHaveLength(1);
});

test('a station shows even when the back end sends a text in place of its lists', async () => {
  // Empty texts stand where arrays are expected. Both the row and the detail page must cope, so
  // the same station answers both requests.
  const station = {channelDealersName: '无锡硕放服务站', fileUrls: '', facilities: ''};
  host.backEnd.reply(LIST, {rootArray: [station]});
  host.backEnd.reply('mms-app/vehicle/crm/getServiceStationDetail', {data: station});
  await openScreen('CardholderServicePage');
  await press('无锡硕放服务站');
  expect(pages().at(-1)).toBe('CardholderDetailPage');
  screen.getByText('无锡硕放服务站');
});

test('a station that takes appointments is booked from its row, the others only show the way', async () => {
  await openScreen('CardholderServicePage');
  expect(screen.getAllByText('导航')).toHaveLength(5);
  expect(screen.getAllByText('预约维修')).toHaveLength(3);
  // The second of the three bookable rows, so the id checked below must be that row's own and not
  // the first one's.
  await press(screen.getAllByText('预约维修')[1]);
  expect(pages()).toEqual(['CardholderServicePage', 'FillRepairOrderPage']);
  expect(pageData()).toEqual({channelDealersId: '2218'});
});
