/*
 * Runs one scenario over two detail screens whose services name the same things differently. The
 * table holds what differs: path, request, shape of the reply and field names. Both screens must
 * show the same texts and pass the same field names to the map, whichever service answered.
 */
import {host, openScreen, press, screen} from '../../../../host/testing/openScreen';

const places = {despatchPro: '江苏省', despatchCity: '苏州市', despatchCoordinateX: '120.7'};
const trip = {...places, taskType: 1, contractType: 2, driverName: '李志明', emptyDriveRequire: '走高速'};

const replies = {
  CapacityOrderDetailPage: {
    path: 'oms-app/carrier/vipContract/queryVipCapacityOrderDealtDetail',
    sent: {dispatchOrderNumber: 'PC1', id: '7'},
    // This service puts the order's fields at the top level of the reply, the other one under
    // data.
    wrap: (order: object) => ({...order}),
    names: {departurePlace: '葑亭大道', destinationPlace: '镇合马路', routePreference: 3},
    isLinkNameless: true,
  },
  WaybillCapacityOrderDetailPage: {
    path: 'oms-app/display/vipContractCapacityOrderService',
    sent: {dispatchOrderNumber: 'PC1'},
    wrap: (order: object) => ({data: order}),
    names: {despatchPlace: '葑亭大道', deliverPlace: '镇合马路', routePreferenceType: 3},
    isLinkNameless: false,
  },
};

test.each(Object.entries(replies))('%s shows the order, and its way on the map', async (name, service) => {
  const {path, sent, wrap, names, isLinkNameless} = service;
  host.backEnd.reply(path, wrap({...trip, ...names}));
  await openScreen(name, {dispatchOrderNumber: 'PC1', id: '7'});
  // Both screens are opened with an id, yet the waybill service is asked by number alone.
  expect(host.sent(path)).toEqual([sent]);
  for (const text of ['江苏省苏州市', '葑亭大道', '镇合马路', '大路优先', '物流企业', '李志明']) {
    screen.getByText(text);
  }
  expect(screen.queryByText('修改原因')).toBeNull();

  // The preference arrives as routePreference or routePreferenceType, but the map gets it under
  // the first name.
  const way = {despatchCoordinateX: '120.7', routePreference: 3, showNavigation: '1'};
  const named = {...way, departurePlace: '葑亭大道', destinationPlace: '镇合马路'};
  await press('去导航');
  expect(host.surface('screen').content.details).toEqual(named);
  await host.surface('screen').close();
  await press('查看详情 >');
  // The link leaves out the place names on the first screen, where openLinkedRoute blanks them for
  // a loaded trip; the button above keeps them.
  expect(host.surface('screen').content.details).toEqual(isLinkNameless ? way : named);
  await host.surface('screen').close();

  // Task type 0 is an empty trip: its driving requirement appears, while the loading details and
  // the driver disappear.
  host.backEnd.reply(path, wrap({...trip, ...names, taskType: '0', changeReason: '改线'}));
  await openScreen(name, {dispatchOrderNumber: 'PC1', id: '7'});
  for (const text of ['走高速', '改线']) screen.getByText(text);
  for (const text of ['装卸货信息', '李志明', '装卸费(元)']) expect(screen.queryByText(text)).toBeNull();
});
