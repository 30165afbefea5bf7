/*
 * Drives the edit screens through a fake back end: each test sets the reply to the order query,
 * opens a screen, presses its buttons and looks at the requests that went out. The cases share one
 * order with a single cargo of 10 and one stored people photo, and vary it by spreading more
 * fields over it. Replies have to be set before the press that needs them.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pages, press, screen, type} from '../../../../host/testing/openScreen';

const ORDER = {orderId: '102506111994499', detailId: '10250611199449901'};
const QUERY = 'oms-app/order/deliver/queryOrderDataBeforeUpdateDeliverInfo';
const CHANGE = 'oms-app/order/deliver/updateDeliverInfoBeforeReceive';
const SHARED = 'oms-app/order/deliver/updateDeliverLTLInfoBeforeReceive';

/**
 * There are no photo rules here, so a kind of photo shows only if a page insists on it, as the
 * edit page does for the stored people photo.
 */
const order = {
  rootArray: [{cargoId: 'C1', cargoName: '瓷砖', unit: '1', beforeDeliverCargoWeight: 10}],
  deliverImageJsonObjArr: [{picUrl: 'people.jpg'}],
};

test('changed weights are shown before they go out, and a refusal keeps them', async () => {
  host.backEnd.reply(QUERY, order);
  // 31032 is the code that the page answers with tonnageRefused, whose dialog leads back to the
  // form.
  host.backEnd.reply(CHANGE, refuse('31032', '吨位超出订金'));
  await openScreen('ShipmentsEditPage', ORDER);
  await type('实际发货吨位', '10.5');
  await press('确认修改');
  screen.getByText(/发货吨位原值10吨，修改值：/);
  await press('确认');
  await press('返回核对修改');
  // The form must still hold 10.5, not the loaded 10, for the next press to send it again.
  screen.getByDisplayValue('10.5');

  // Takes the place of the refusal, so the same press now succeeds.
  host.backEnd.reply(CHANGE, {});
  await press('确认修改');
  await press('确认');
  expect(host.sent(CHANGE).at(-1)).toMatchObject({
    ...ORDER,
    weightDetails: 'C1:10.5',
    carPeoplePicArray: [{picUrl: 'people.jpg'}],
  });
  // The documents block was not shown, so nothing was collected for it. The field must be absent,
  // since an empty list would be a different statement.
  expect(host.sent(CHANGE).at(-1)).not.toHaveProperty('orderPicArray');
  expect(host.toasts).toEqual(['修改成功']);
});

test('an unchanged order that shares its vehicle goes out at once, by its own service', async () => {
  // Its service takes no photos of the trailer.
  const trailerImageObj = {showUploadFlag: '1', uploadFlag: '1'};
  // The orderCarpoolingId alone makes the order a shared one. The trailer rule demands a photo and
  // there is none, yet the press must go through.
  host.backEnd.reply(QUERY, {...order, orderCarpoolingId: 'P1', trailerImageObj});
  await openScreen('ShipmentsEditPage', ORDER);
  await press('确认修改');
  expect(host.sent(SHARED)).toHaveLength(1);
  expect(host.sent(CHANGE)).toEqual([]);
});

test('a shipped weight is neither lost nor out of reach where the quantity was fixed before', async () => {
  host.backEnd.reply(QUERY, {...order, LTCantUpdate: '1'});
  await openScreen('ShipmentsEditPage', ORDER);
  await type('实际发货吨位', '10.5');
  await press('确认修改');
  await press('确认');
  expect(host.sent(CHANGE)).toEqual([expect.objectContaining({weightDetails: 'C1:10.5'})]);
});

test('the weights of a prepaid shipment cannot be changed', async () => {
  host.backEnd.reply(QUERY, {...order, advanceFlag: '1', advanceType: '3'});
  // This page takes the ids wrapped in data, unlike the others here.
  await openScreen('ShipmentsEditImgPage', {data: ORDER});
  screen.getByText('油品+现金预付');
  expect(screen.queryByText('实际发货吨位')).toBeNull();
  await press('确认修改');
  // The loaded weight goes out although no field for it was on the screen.
  expect(host.sent(CHANGE)).toEqual([expect.objectContaining({weightDetails: 'C1:10'})]);
  await press('确定');
  expect(pages()).toEqual([]);
});

test('what is not sent for an order of another system is not asked for', async () => {
  host.backEnd.reply('oms-app/order/deliverOfTms/queryOrderDataBeforeUpdateDeliverInfo', {
    ...order,
    uploadGrossAndTareWeightFlag: '1',
    deliverOpenPlatformPicJsonArr: [{picUrl: 'partner.jpg'}],
  });
  await openScreen('ShipmentsTMSEditPage', {...ORDER, sourceId: 'S1'});
  expect(screen.queryByText('单据单号')).toBeNull();
  expect(screen.queryByText('系统对接发货单据照片')).toBeNull();
});

test('people photos that cannot be changed do not hold back an order of another system', async () => {
  // The people photos are wanted, so this page shows them read-only; the stored one is still sent.
  const TMS = 'oms-app/order/deliverOfTms/';
  host.backEnd.reply(`${TMS}queryOrderDataBeforeUpdateDeliverInfo`, {
    ...order,
    peopleVehicleImgObj: {showUploadFlag: '1', uploadFlag: '1'},
  });
  await openScreen('ShipmentsTMSEditPage', {...ORDER, sourceId: 'S1'});
  await press('确认修改');
  expect(host.sent(`${TMS}updateDeliverInfoBeforeReceive`)).toEqual([
    expect.objectContaining({...ORDER, sourceId: 'S1', carPeoplePicArray: [{picUrl: 'people.jpg'}]}),
  ]);
});
