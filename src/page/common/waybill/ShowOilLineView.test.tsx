/*
 * Presses the link of ShowOilLineView and checks the request, the toasts, the map and the tracking
 * record, once with a position and once with a refusal.
 */
import {host, openScreen, press} from '../../../../host/testing/openScreen';
import {ShowOilLineView} from './ShowOilLineView';

const ORDER = '102506120831045';
const COORDINATES = 'oms-app/order/common/queryOrderCoordinate';

const mockPage = () => () => <ShowOilLineView orderId={ORDER} />;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'SuccessPage', component: () => mockPage()}],
}));

const maps = () => host.called('openOilMapDetailActivity').map(([text]) => JSON.parse(text as string));

// The stations are not declared in OrderCoordinate; they show that the map gets the whole record.
test.each([
  [{deliverCoordinateX: '117.45', stations: [{name: '撮镇站'}]}, [], 1],
  [{resultCode: '1001', resultMsg: '运单不存在'}, ['运单不存在'], 0],
])('the oil line with the answer %j', async (coordinates, toasts, opened) => {
  host.backEnd.reply(COORDINATES, coordinates);
  await openScreen('SuccessPage');
  await press('点击查看 >');
  expect(host.sent(COORDINATES)).toEqual([{orderId: ORDER}]);
  expect(host.toasts).toEqual(toasts);
  // With `opened` at 0 this expects an empty list, so no map at all.
  expect(maps()).toEqual(Array.from({length: opened}, () => expect.objectContaining(coordinates)));
  // The click is reported in both cases, also when no map opens.
  expect(host.called('UITrackingPostAction.onEvent')).toEqual([
    [{pageId: 'qdy', tableId: 'qdy_hzyz_djck', event: 'click', requestParam: {orderid: ORDER}}],
  ]);
});
