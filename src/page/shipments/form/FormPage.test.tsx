/*
 * Checks what the form screens have in common: loading and loading again, presses that come too
 * early or twice, the search for a position, photos still being uploaded, and leaving. Most of it
 * rests on time, so the waits between the taps are part of each case and have to fit the delays of
 * the replies.
 */
import {
  goBack,
  host,
  openScreen,
  pages,
  pictures,
  press,
  run,
  screen,
  tap,
  wait,
} from '../../../../host/testing/openScreen';
import {refuse} from '../../../../host/backEnd/reply';
import {late} from '../../../../host/testing/late';
import {takePhoto, TAKEN, uploadSlowly} from '../../../../host/testing/photos';
import {http} from '../../../core/http/http';

const ORDER = {orderId: '102506120831045', detailId: '10250612083104501'};

test.each([
  'ShipmentsPage',
  'PrepaidApplyPage',
  'ShipmentsZeroPage',
  'ShipmentsMultiPage',
  'ShipmentsEditPage',
  'ShipmentsReservationPage',
  'ShipmentsAppealPage',
  'BillClockInPage',
])('%s says that its order did not load, and loads it again', async page => {
  // The first load fails at the network, not by a refusal; the network must be up again before the
  // retry is pressed.
  host.faults.network = 'rejects';
  await openScreen(page, ORDER);
  host.faults.network = 'up';
  await press('加载失败，点击重试');
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
  expect(screen.getAllByRole('button').length).toBeGreaterThan(2);
});

const LOAD = '/oms-app/order/receive/queryMultiReceiveCargo';
const SEND = '/oms-app/order/receive/confirmMultiReceive';

test('a user who taps until the form appears neither sends it unread nor loads it once more', async () => {
  let arrive = () => {};
  // The reply is held back until arrive is called, so the test decides when the form appears.
  host.backEnd.reply(LOAD, () => new Promise(resolve => (arrive = () => resolve({}))));
  await openScreen('BillMultiPage', {...ORDER, lineId: 'L1'}, () => {});
  await goBack(); // closes the wait overlay
  await wait(1000);
  // The button has the same words while it still loads. This tap finds the first load under way
  // and must not start another.
  await tap('确认卸货');
  await run('the form', () => arrive());
  // 300 ms after the form came, a press still sends nothing; after a further 500 ms the same press
  // counts.
  await wait(300);
  await press('确认卸货');
  expect(host.sent(LOAD)).toHaveLength(1);
  expect(host.sent(SEND)).toEqual([]);
  await wait(500);
  await press('确认卸货');
  expect(host.sent(SEND)).toHaveLength(1);
});

test('a second tap on the words that load it does not load a form anew that has just appeared', async () => {
  host.backEnd.reply(LOAD, refuse('1111', '系统繁忙'));
  await openScreen('BillMultiPage', {...ORDER, lineId: 'L1'});
  await press('确定');
  // The reply takes 600 ms and the second tap comes after a wait of 500, close to the moment the
  // form appears. The two loads counted below are the refused one and the retry.
  host.backEnd.reply(LOAD, late({}, 600));
  await press('加载失败，点击重试');
  await goBack(); // closes the wait overlay
  await wait(500);
  await tap('加载失败，点击重试');
  await wait(2000);
  expect(host.sent(LOAD)).toHaveLength(2);
});

test('while the phone looks for a position, a further press joins the search', async () => {
  // The phone never answers, so the search has to end without a position.
  host.module.locationAndonLooper = () => {};
  host.backEnd.reply(LOAD, {});
  await openScreen('BillMultiPage', {...ORDER, lineId: 'L1'}, () => {});
  await press('确认卸货');
  await goBack(); // closes the wait overlay
  await wait(10_000);
  await press('确认卸货');
  await wait(5000);
  // About 15 seconds after the first press there is one request: the second press joined the
  // search and did not send a second time.
  expect(host.sent(SEND)).toHaveLength(1);
});

test('a photo that is added while another one is uploaded after the press is not left behind', async () => {
  const shown = {showUploadFlag: '1'};
  host.backEnd.reply(LOAD, {orderImgObj: shown, trailerImageObj: shown});
  await openScreen('BillMultiPage', {...ORDER, lineId: 'L1'}, () => {});
  // Has to come before the photos, so that the upload is still going on at the press.
  uploadSlowly();
  await takePhoto(1);
  await press('确认卸货');
  await goBack(); // closes the wait overlay
  // Index 0 is the documents block and 1 the trailer. This photo changes the form after the press,
  // which must stop that sending.
  await takePhoto(0);
  await wait(10_000);
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(host.sent(SEND)).toEqual([]);

  await press('确定');
  await press('确认卸货');
  // Each list holds one photo, so neither was lost or sent twice.
  expect(host.sent(SEND)).toEqual([
    expect.objectContaining({picUrlsJsonArrayObj: [TAKEN], trailerPicUrlsJsonArr: [TAKEN]}),
  ]);
});

test.each(['ShipmentsPage', 'ShipmentsEditPage', 'BillReceiptReservationPage'])(
  '%s is left at once, also with a new photo',
  async page => {
    await openScreen(page, ORDER, () => {});
    await takePhoto();
    await press('返回');
    expect(pages()).not.toContain(page);
  },
);

// The names must match the files on the host, since a wrong one would show no example.
test.each([
  ['ShipmentsPage', 'shipment_documents_example.png'],
  ['OffLineShipmentsPage', 'shipment_paper_example.png'],
  ['BillNormalPage', '202510201042062190805.png'],
])('what the photos on %s should show comes from the image host', async (page, file) => {
  await openScreen(page, ORDER);
  expect(pictures()).toContain(http.imagUrl(file));
});
