import type {ReplyData} from '../../host/backEnd/reply';
import {host, openScreen, pages, press, screen, type, wait} from '../../host/testing/openScreen';

const order = {orderId: '102506120831045', detailId: '10250612083104501'};
const goods = {cargoId: 'C1', cargoName: '煤', unit: '1', weight: '30', beforeDeliverCargoWeight: '30'};
const wanted = {showUploadFlag: '1', uploadFlag: '1'};

interface Form {
  screen: string;
  /** What the form shows, by the path that it asks. */
  shown?: [path: string, reply: ReplyData];
  fill?: () => Promise<unknown>;
  button: string;
  path: string;
}

/** Sends the form, opens it once more before the answer comes, and sends it from there after that. */
const sendTwice = async ({screen: page, shown, fill, button, path}: Form) => {
  if (shown) host.backEnd.reply(...shown);
  let accept = (_reply: ReplyData) => {};
  host.backEnd.reply(path, () => new Promise(resolve => (accept = resolve)));
  await openScreen(page, order, () => {});
  await fill?.();
  await press(button);
  await host.sendEvent({eventName: 'pageToJumpKey', page, data: JSON.stringify(order)});
  accept({});
  await wait(500);
  await fill?.();
  await press(button);
  expect(host.sent(path)).toHaveLength(1);
};

test.each<Form>([
  {
    screen: 'OffLineShipmentsPage',
    fill: () => type('实际发货吨数', '31.5'),
    button: '确认发货',
    path: 'oms-app/order/tenderDeliver/doConfirmDeliver',
  },
  {
    screen: 'OffLineBillNormalPage',
    fill: () => type('实际收货吨数', '31.5'),
    button: '确认卸货',
    path: 'oms-app/order/tenderReceive/doConfirmReceive',
  },
])('$screen, opened again while it is being sent, confirms nothing twice', async form => {
  await sendTwice(form);
  expect(pages()).not.toContain(form.screen);
});

test.each<Form>([
  {
    screen: 'ShipmentsReservationPage',
    shown: [
      'oms-app/order/deliver/queryPreDepositImgBfConfirmDel',
      {orderImgObj: wanted, imageJsonObjArr: [{picUrl: 'ticket.jpg'}]},
    ],
    button: '提交至平台',
    path: 'oms-app/order/deliver/savePreDepositImgBfConfirmDel',
  },
  {
    screen: 'ShipmentsEditPage',
    shown: ['oms-app/order/deliver/queryOrderDataBeforeUpdateDeliverInfo', {rootArray: [goods]}],
    button: '确认修改',
    path: 'oms-app/order/deliver/updateDeliverInfoBeforeReceive',
  },
  {
    screen: 'BillNormalEditPage',
    shown: [
      'oms-app/order/receive/beforeCarrierUpdateFileAndWeightQuery',
      {unloadCompulsionWriteGrossTonnageSwitch: '1', receiveWeight: '30', receiveCargoArray: [goods]},
    ],
    button: '确认修改',
    path: 'oms-app/order/receive/carrierUpdateFileAndWeight',
  },
])('$screen, opened again while it is being sent, says that it is out of date', async form => {
  await sendTwice(form);
  screen.getByText(/本次操作未提交.*请重新打开此页面/);
});
