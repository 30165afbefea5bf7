/*
 * Opens the over-limit pass page in a simulated host and checks, by requests, toasts and open
 * pages, that an empty selection is not sent and that nothing is saved before the stored pictures
 * have loaded.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pages, press, screen, wait} from '../../../../host/testing/openScreen';

const LOAD = 'oms-app/order/deliver/queryOverWeightOrderPageData';
const SAVE = 'oms-app/order/deliver/saveOverWeightPicture';
const orderId = '102506100914027';

test('the pass of the carrier is replaced, and the screens close', async () => {
  await openScreen('OrderExcessPassFile', orderId);
  expect(host.sent(LOAD)).toEqual([{orderId}]);
  screen.getByText('平台');
  screen.getByText('货主');

  await press('删除图片1');
  await press('确认上传');
  // With the only picture removed, the page itself stops the upload.
  expect(host.toasts.at(-1)).toBe('请上传图片');
  expect(host.sent(SAVE)).toEqual([]);

  await press('添加图片');
  await host.surface('album').choose(1);
  await press('确认上传');
  expect(host.sent(SAVE)).toEqual([{orderId, picUrlList: [expect.any(String)]}]);
  expect(pages()).toEqual([]);
});

test('what could not be loaded is not saved over, but loaded at the next press', async () => {
  host.backEnd.reply(LOAD, refuse('1111', '运单不存在'));
  await openScreen('OrderExcessPassFile', orderId);
  await press('确认上传');
  // One toast from opening the page, one from the press, which loaded again instead of saving.
  expect(host.toasts).toEqual(['运单不存在', '运单不存在']);
  expect(host.sent(SAVE)).toEqual([]);

  host.backEnd.reply(LOAD, {carrierPicUrlList: [{overlimitPicUrl: 'pass/1.jpg'}]});
  await press('确认上传');
  await wait(800); // looks at them
  // Only this press sends; an unchanged picture goes back under the address it came with.
  await press('确认上传');
  expect(host.sent(SAVE)).toEqual([{orderId, picUrlList: ['pass/1.jpg']}]);
});
