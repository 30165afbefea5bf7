import type {ReplyData} from '../../host/backEnd/reply';
import {host, openScreen, pages, press, type, wait} from '../../host/testing/openScreen';

const order = {orderId: '102506120831045', detailId: '10250612083104501'};

interface Form {
  screen: string;
  fill?: () => Promise<unknown>;
  button: string;
  path: string;
}

/** Sends the form, opens it once more before the answer comes, and sends it from there after that. */
const sendTwice = async ({screen: page, fill, button, path}: Form) => {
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
