/*
 * Opens the page of recommended cargo on the simulated host and checks what it asks the back end
 * for, how a load is opened and which rows it shows. The helpers build the address texts in the
 * form that the page sends them.
 */
import {host, openScreen, press, screen, wait} from '../../../../host/testing/openScreen';

const LIST = 'oms-app/order/source/queryOrderSourceOfExclusive';
const CONTROL = 'oms-app/carrier/common/queryFlyingOrderControl';

/**
 * The page sends the longitude under two names, so it stands here twice.
 */
const here = {currentLon: '120.745312', currentLat: '31.366874', currentLng: '120.745312'};
/**
 * An end without regions is sent as empty text, not as '[]'.
 */
const route = (start: object[], end: object[]) => ({
  multiDespatchAddressStr: start.length ? JSON.stringify(start) : '',
  multiDeliverAddressStr: end.length ? JSON.stringify(end) : '',
});
const place = (pro: string, city = '', area = '') => ({pro, city, area});

test('the cargo follows the place and the route of the carrier', async () => {
  await openScreen('SourceExclusivePage');
  // The first request goes out before the position is known, the second repeats page 1 with it.
  expect(host.sent(LIST)).toEqual([
    {nowPage: 1, pageSize: 10, ...route([], [])},
    {nowPage: 1, pageSize: 10, ...here, ...route([], [])},
  ]);

  await press('启运地');
  await press('北京');
  await press('朝阳区');
  await press('目的地');
  await press('全国');
  await press('确认选择');
  const [start, end] = [place('北京市', '', '朝阳区'), place('全国')];
  expect(host.sent(LIST).at(-1)).toMatchObject(route([start], [end]));

  await press('交换启运地和目的地');
  // As long as the swap button turns. It reports the swap only afterwards.
  await wait(1000);
  expect(host.sent(LIST).at(-1)).toMatchObject(route([end], [start]));
  // One on opening, one with the position, one each for start, end and swap. A swap that loaded
  // twice would make it six.
  expect(host.sent(LIST)).toHaveLength(5);
  screen.getByText('朝阳区');
});

test('a load opens after the warning that the back end wants', async () => {
  host.backEnd.reply(CONTROL, {flyingOrderState: '1', resultMsg: '请勿飞单'});
  await openScreen('SourceExclusivePage');
  await press('去看看', 0);
  expect(host.module.getStringExtra('kovo_startpage')).toBe('wyzhy');
  screen.getByText('请勿飞单');
  // The warning has to wait for the driver. The load opens after his press, not after a time.
  await wait(30_000);
  await press('我知道了');
  expect(host.called('OrderPick.openWaybillDetails')).toEqual([
    [{orderId: '102506120831012', sourceType: '1'}],
  ]);
});

test('rows show even if the service does not say that it went well', async () => {
  const rootArray = host.backEnd.story.sources.slice(0, 1);
  // The empty resultCode doesn't report success, yet the row has to appear.
  host.backEnd.reply(LIST, {resultCode: '', nowPage: 1, totalPage: 1, rootArray});
  await openScreen('SourceExclusivePage');
  screen.getByText('合肥市 肥东县');
});
