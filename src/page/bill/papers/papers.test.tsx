/*
 * Runs the three paper screens, offline receipt, unloading photos and stored receipt photos,
 * against a simulated host. The tests take pictures and press buttons as a user would, then look
 * at the requests, the toasts and the pages still open. Several of them replace a reply or break
 * the network before opening a screen, since loading starts with the opening.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {counted} from '../../../../host/testing/counted';
import {late} from '../../../../host/testing/late';
import {takePhoto, TAKEN} from '../../../../host/testing/photos';

/**
 * Only the offline receipt uses both ids; the two photo screens send the order number alone.
 */
const ORDER = {orderId: '102506111994499', detailId: '10250611199449901'};

test('an order of the offline zone is received without a position, and its list hears of it', async () => {
  const CONFIRM = 'oms-app/order/tenderReceive/doConfirmReceive';
  await openScreen('OffLineBillNormalPage', ORDER, () => {});
  // The receipt group on this page is set to show no warning, so the request to upload must not
  // appear.
  expect(screen.queryByText(/请配合上传/)).toBeNull();
  await press('确认卸货');
  expect(host.toasts.at(-1)).toBe('请输入收货量');
  await type('实际收货吨数', '0');
  await press('确认卸货');
  // Exactly one request is expected: the first press had no weight and stopped at the toast. The
  // text "0" counts as entered, and no photo is needed.
  expect(host.sent(CONFIRM)).toEqual([{...ORDER, receiveWeight: '0', picUrlsJsonArr: []}]);
  expect(host.toasts.at(-1)).toBe('确认卸货成功！');
  expect(pages()).not.toContain('OffLineBillNormalPage');
});

test('who leaves a receipt of the offline zone is not counted', async () => {
  await openScreen('OffLineBillNormalPage', ORDER, () => {});
  await goBack();
  await press('确定');
  expect(pages()).not.toContain('OffLineBillNormalPage');
  expect(counted('UploadReceipt_back')).toEqual([]);
});

describe('photos from the unloading', () => {
  const LOAD = 'oms-app/order/receive/queryReceivePhotograph';
  const SAVE = 'oms-app/order/receive/saveReceivePhotograph';

  test('new ones join those that are stored', async () => {
    await openScreen('BillClockInPage', ORDER);
    await takePhoto();
    await press('提交至平台');
    await press('确定');
    const [saved] = host.sent(SAVE);
    // One photo came from the back end and one was taken, 1 + 1 = 2. A length of 1 would mean that
    // saving had wiped the stored one.
    expect(saved?.imgList).toHaveLength(2);
    expect(pages()).toEqual([]);
  });

  test('one that is added while the others are being saved is told', async () => {
    // The reply has to be delayed, so that a photo can be added after the request has left and
    // before its answer.
    host.backEnd.reply(SAVE, late({}));
    await openScreen('BillClockInPage', ORDER);
    await takePhoto();
    await press('提交至平台');
    await press('确定');
    await goBack(); // closes the wait overlay
    await takePhoto();
    await wait(3000);
    // The second toast tells the user that the photo added in between was not part of what was
    // saved.
    expect(host.toasts).toEqual(['提交成功', '提交成功，之后修改的内容未提交']);
  });

  test('the first ones are saved where the query says that there are none', async () => {
    // A refusal counts as an empty set here, so the button appears and the single new photo is
    // sent.
    host.backEnd.reply(LOAD, refuse('1111', '未查询到卸货照片'));
    await openScreen('BillClockInPage', ORDER);
    await takePhoto();
    await press('提交至平台');
    await press('确定');
    expect(host.sent(SAVE)).toEqual([
      {orderId: ORDER.orderId, imgList: [expect.stringContaining('IMG_20250612')]},
    ]);
  });

  test('nothing is saved over photos that could not be loaded', async () => {
    // A failed connection differs from a refusal: what is stored stays unknown, and saving would
    // replace it, so there must be no button.
    host.faults.network = 'rejects';
    await openScreen('BillClockInPage', ORDER);
    expect(screen.queryByText('提交至平台')).toBeNull();
  });
});

test('a single photo of people and vehicle is not stored where two are needed', async () => {
  host.backEnd.reply('oms-app/order/receive/queryPreReceivePhotos', {
    data: [{imageUrl: 'receipt.jpg'}],
    peopleCarUploadRequire: {showUploadFlag: '1', uploadFlag: '1'},
  });
  await openScreen('BillReceiptReservationPage', ORDER);
  // The argument picks the second photo group, people and vehicle. The reply gives no minimum, so
  // the page's own 2 applies and one photo is too few.
  await takePhoto(1);
  await press('提交至平台');
  expect(host.toasts).toEqual(['请选择至少2张回单人车货合影!']);
});

test('the photos of a receipt are stored before it can be confirmed', async () => {
  await openScreen('BillReceiptReservationPage', ORDER);
  await takePhoto(1);
  await press('提交至平台');
  await press('确定');
  // The stored receipt photo is sent again with its tag although nothing was added to that group;
  // the new picture goes to the people list.
  expect(host.sent('oms-app/order/receive/savePreReceivePhotos')).toEqual([
    {
      orderId: ORDER.orderId,
      imgList: [expect.objectContaining({etag: 'etag-receipt'})],
      peopleCarImgList: [TAKEN],
    },
  ]);
  expect(pages()).toEqual([]);
});
