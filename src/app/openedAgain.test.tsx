/*
 * Sends a form, opens the same screen again through a host event while the answer is held back,
 * and presses the button there once the answer has come. In each case the service must get one
 * request only. sendTwice does this for both groups; a case supplies the data, the replies, the
 * filling and the button. The forms of the first group must be gone afterwards, those of the
 * second must tell the user to open the screen again.
 */
import type {ReplyData} from '../../host/backEnd/reply';
import {users} from '../../host/backEnd/story/people';
import {sampleSource} from '../../host/backEnd/story/sources';
import {samples} from '../../host/preview/screens';
import {fillIn, preparations} from '../../host/testing/impatient/preparations';
import {host, openScreen, pages, press, screen, type, wait} from '../../host/testing/openScreen';

const order = {orderId: '102506120831045', detailId: '10250612083104501'};
const goods = {cargoId: 'C1', cargoName: '煤', unit: '1', weight: '30', beforeDeliverCargoWeight: '30'};
const wanted = {showUploadFlag: '1', uploadFlag: '1'};
const batch = sampleSource('batch');

interface Form {
  screen: string;
  data?: object;
  user?: keyof typeof users;
  /** What the form shows, by the path that it asks. */
  shown?: [path: string, reply: ReplyData];
  /**
   * Runs twice, before each of the two presses, so it must also work on the form opened second.
   */
  fill?: () => Promise<unknown>;
  button: string;
  /**
   * The reply to this path is held back, and its requests are counted at the end.
   */
  path: string;
}

/** Sends the form, opens it once more before the answer comes, and sends it from there after that. */
const sendTwice = async ({screen: page, data = order, user = 'carrier', shown, fill, button, path}: Form) => {
  // A copy, so that a field set on host.login does not change the shared user.
  host.login = {...users[user]};
  if (shown) host.backEnd.reply(...shown);
  let accept = (_reply: ReplyData) => {};
  // The request reaches the service but stays unanswered until accept is called; accept does
  // nothing before the request has come.
  host.backEnd.reply(path, () => new Promise(resolve => (accept = resolve)));
  await openScreen(page, data, () => {});
  await fill?.();
  await press(button);
  // A pick or bid lets its form settle first.
  await wait(1000);
  // Goes through the running app rather than openScreen, so the first request is still under way.
  // handleHostEvent parses data that comes as a string.
  await host.sendEvent({eventName: 'pageToJumpKey', page, data: JSON.stringify(data)});
  // The first request succeeds only now, when the second form has been opened.
  accept({});
  await wait(500);
  await fill?.();
  await press(button);
  await wait(1000);
  // Two presses and one request: the second press was held back.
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
  {
    screen: 'OrderCysOfferPage',
    data: samples.OrderCysOfferPage!.data as object,
    user: 'enterprise',
    fill: () => fillIn(preparations.OrderCysOfferPage!),
    button: '提交期望运价',
    path: 'oms-app/order/bigCarrier/bigCarrierOrderBidding',
  },
  {
    screen: 'OrderCysPickingPage',
    data: {data: JSON.stringify(batch), scene: 1},
    user: 'enterprise',
    // The shared preparation is not enough here: the load of 31.5 tonnes is typed and confirmed
    // separately before the form's own button is pressed.
    fill: async () => {
      await fillIn(preparations.OrderCysPickingPage!);
      await press('预计承载吨位(吨)');
      await press('94.5吨');
      await type('承载吨位', '31.5');
      await press('确认承载吨位');
    },
    button: '确认抢单',
    path: 'oms-app/order/bigCarrier/bigCarrierHugeOrderDelist',
  },
  {
    screen: 'PickSettingPage',
    data: {},
    // The order is chosen on a screen of the host, whose label is put together from the same batch
    // sample. The agreements share their words, so they are told apart by index.
    fill: async () => {
      await press('选择运单');
      await host
        .surface('screen')
        .press(`${batch.despatchCity} → ${batch.deliverCity} ${batch.allCargoName}`);
      await press('选择我的车辆');
      await press('豫N58206');
      await press('我已阅读', 0);
      await press('我已阅读', 1);
    },
    button: '保存',
    path: 'oms-app/carrier/common/saveAutoDelistSetting',
  },
])('$screen, opened again while it is being sent, says that it is out of date', async form => {
  await sendTwice(form);
  // getByText throws if nothing matches, so this line is itself the check.
  screen.getByText(/本次操作未提交.*请重新打开此页面/);
});
