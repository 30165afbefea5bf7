/*
 * Opens the station screen on a simulated host and back end, presses through it and checks the
 * texts, requests and host calls that follow. A test that needs another station sets the reply for
 * STATION before `open()`, since the page asks for the station as soon as it mounts. Charge
 * requests are checked with `at(-1)`, because opening the charges tab has already sent one for
 * services.
 */
import {host, openScreen, pageData, pages, press, screen} from '../../../../host/testing/openScreen';

const CHARGES = 'mms-app/vehicle/crm/queryServiceStationMerchandise';
const STATION = 'mms-app/vehicle/crm/getServiceStationDetail';
const open = () => openScreen('CardholderDetailPage', {channelDealersId: '2207'});

test('a station shows what it offers, and its whole number is dialled', async () => {
  await open();
  screen.getByText('服务电话： 139****0583');
  screen.getByText('停车位86个');
  screen.getByText('自费住宿');
  expect(screen.queryByText('自费餐饮')).toBeNull();
  await press('拨打服务电话');
  expect(host.called('callPhone')).toEqual([['13912640583']]);
});

test('the first charges of each kind show, and lead to all of them', async () => {
  await open();
  await press('维修收费标准');
  screen.getByText('680.00元/次');
  expect(screen.queryByText('更换离合器片')).toBeNull();

  await press('材料费');
  // The page was given channelDealersId alone, so serviceStationId here shows that the request is
  // built from the loaded station.
  expect(host.sent(CHARGES).at(-1)).toEqual({
    nowPage: 1,
    pageSize: 5,
    serviceStationId: '72207',
    channelDealersId: '2207',
    expenseTypeQueryFlag: '2',
  });
  await press('查看更多维修收费标准');
  expect(pages().at(-1)).toBe('CardholderMoreInfoPage');
  screen.getByText('品牌名称：菲罗多');
  expect(host.sent(CHARGES).at(-1)).toMatchObject({pageSize: 20, expenseTypeQueryFlag: '2'});
});

test('a station without charges and appointments offers neither', async () => {
  // Without vehicleMaintenance there is no charge flag and nothing to book, so the tab bar and the
  // bottom button both stay away.
  host.backEnd.reply(STATION, {data: {channelDealersName: '加油站', hotWater: {provideFlag: 1}}});
  await open();
  screen.getByText('热水');
  expect(screen.queryByText('维修收费标准')).toBeNull();
  expect(screen.queryByText('预约维修')).toBeNull();
});

test('a repair is booked with the station that is shown', async () => {
  await open();
  await press('预约维修');
  expect(pageData()).toEqual({channelDealersId: '2207'});
});

test('a station that cannot be loaded says why', async () => {
  host.backEnd.reply(STATION, {resultCode: '1111', resultMsg: '该服务站已停业'});
  await open();
  screen.getByText('该服务站已停业');
});

test('what is known of a facility is told in words', async () => {
  const hours = {provideFlag: 1, businessHours: '8:00-20:00'};
  // Flags and distances come as numbers and as texts, and both must count. A distance of 0 adds no
  // words, while null hours leave a text that begins with its comma.
  host.backEnd.reply(STATION, {
    data: {
      store: {...hours, distanceServiceStation: 0},
      paidCatering: {provideFlag: '1', businessHours: null, distanceServiceStation: 100},
      gasStation: {...hours, distanceServiceStation: '100'},
      vehicleMaintenance: {provideFlag: 1, repairShopName: {name: '顺达汽修'}},
    },
  });
  await open();
  screen.getByText('营业时间8:00-20:00');
  screen.getByText('，距服务站100M');
  screen.getByText('营业时间8:00-20:00，距服务站100M');
  screen.getByText('，洗车、保养、维修、配件、美容、道路救援');
});
