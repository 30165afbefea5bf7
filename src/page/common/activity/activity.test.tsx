import {View} from 'react-native';
import {host, openScreen, picture, press, screen} from '../../../../host/testing/openScreen';
import {PublicWelfareActivitiesView} from './PublicWelfareActivitiesView';
import {ShowOilLineView} from './ShowOilLineView';

const ORDER = '102506120831045';
const COORDINATES = 'oms-app/order/common/queryOrderCoordinate';
const STARS = 'ims-app/activity/getBenefitStarInfo';

const mockPage = () => () => (
  <View>
    <ShowOilLineView orderId={ORDER} />
    <PublicWelfareActivitiesView orderId={ORDER} starNode="4" />
  </View>
);
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SuccessPage', component: () => mockPage()}],
}));

/**
 * The host gets the map data as one JSON text, which is parsed here so that it can be compared by
 * field.
 */
const maps = () => host.called('openOilMapDetailActivity').map(([text]) => JSON.parse(text as string));

test.each([
  [{deliverCoordinateX: '117.45', stations: [{name: '撮镇站'}]}, [], 1],
  [{resultCode: '1001', resultMsg: '运单不存在'}, ['运单不存在'], 0],
])('the oil line with the answer %j', async (coordinates, toasts, opened) => {
  host.backEnd.reply(COORDINATES, coordinates);
  await openScreen('SuccessPage');
  await press('点击查看 >');
  expect(host.sent(COORDINATES)).toEqual([{orderId: ORDER}]);
  expect(host.toasts).toEqual(toasts);
  // With `opened` 0 the expected list is empty, so a refused answer must open no map; with 1 the
  // single map must carry the coordinates from the reply.
  expect(maps()).toEqual(Array.from({length: opened}, () => expect.objectContaining(coordinates)));
  // The tap is reported in both cases, whether or not the map opens.
  expect(host.called('UITrackingPostAction.onEvent')).toEqual([
    [{pageId: 'qdy', tableId: 'qdy_hzyz_djck', event: 'click', requestParam: {orderid: ORDER}}],
  ]);
});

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
  // The address becomes a regular expression below, so its `?` has to be escaped; the thirteen
  // digits are a time in milliseconds, which differs on each run.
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
