/*
 * Tests what happens between taking a picture of a licence and sending what was read from it. The
 * replies of the reading services are made late, refused, lost or endless, and the tests then look
 * at the fields, the toasts and the check that goes out. What the user typed has to win over a
 * reading, and a reading that he can't have seen must not be sent. A refusal and a lost answer are
 * told apart: after the first the picture has to be taken again, after the second it stays and the
 * fields are filled in by hand.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, press, screen, type, wait} from '../../../../host/testing/openScreen';
import {takePhoto} from '../../../../host/testing/photos';
import {late} from '../../../../host/testing/late';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const READ_MAIN = 'mms-app/whiteUrl/vehicle/vehicleLicenseOcrCheck';
const READ_CERTIFICATE = 'mms-app/whiteUrl/vehicle/qualificationLicenseOcrCheck';

const VEHICLE = '560017820341';
/** 412 days from the day of the tests. */
const later = '2026-07-29';

/**
 * Reads the plate from its places, one sign each, so the result shows their order as well.
 */
const cells = () =>
  screen
    .getAllByLabelText(/^车牌号第/)
    .map(cell => cell.props.accessibilityValue.text)
    .join('');

test('a reading that comes late changes nothing that the user has typed, nor another picture', async () => {
  // The service reads 王建军 while the driver types 王健军. The typed name must stay, but the date,
  // which he left alone, is still filled in from the reading.
  host.backEnd.reply(READ_CERTIFICATE, late({data: {name: '王建军', expiryDate: '2027-07-12'}}));
  await openScreen('QualificationCertificatePage', {mode: 0, isAdd: true});
  await takePhoto();
  await type('姓名', '王健军');
  await wait(3000);
  screen.getByDisplayValue('王健军');
  await press('提交上传');
  expect(host.sent(CHECK)).toMatchObject([
    {qualificationLicName: '王健军', qualificationLicEffectDate: '2027-07-12'},
  ]);
});

/** The licence, what is pressed before its picture is taken, which service reads it, and what it says first and then. */
test.each<[string, object, string[], string, ReplyData, ReplyData, object]>([
  [
    'DriverEmploymentRiskPage',
    {type: '1'},
    [],
    READ_CERTIFICATE,
    {data: {name: '张三', expiryDate: '2025-01-01'}},
    {data: {name: '王建军', expiryDate: '2027-07-12'}},
    {qualificationLicName: '王建军', qualificationLicEffectDate: '2027-07-12'},
  ],
  [
    'QualificationCertificatePage',
    {mode: 1},
    ['电子版'],
    READ_CERTIFICATE,
    {data: {name: '张三', expiryDate: '2025-01-01'}},
    {data: {name: '王建军', expiryDate: '2027-07-12'}},
    {qualificationLicName: '王建军', qualificationLicEffectDate: '2027-07-12'},
  ],
  [
    'DrivingGuaLicensePage',
    {mode: 2, vehicleId: VEHICLE},
    [],
    'mms-app/member/annualVehicleLicenseOcr',
    {data: {plateNumber: '苏E2716挂', checkExpiryDate: '2025-06-30'}},
    {data: {plateNumber: '苏E2716挂', checkExpiryDate: '2026-06-30'}},
    {trailerVehicleLicenseEffectDate: '2026-06-30'},
  ],
  [
    'ExpiredTransportUpdatePage',
    {mode: 0, addOrManage: 2, rspQueryUserExpireLicenseB: {targetId: VEHICLE}},
    [],
    'mms-app/whiteUrl/vehicle/checkVehicleTransportLicenseOcr',
    {plateNumber: '苏E8M207', transportBusinessNo: '1'},
    {plateNumber: '苏E8M207', transportBusinessNo: '2'},
    {transportLicensePlateNumber: '苏E8M207', businessLicenceNo: '2'},
  ],
])(
  '%s with %j: a new picture is read before it goes out',
  async (page, data, first, path, old, read, sent) => {
    host.module.putStringExtra(`cyzgz_${users.carrier.userId}`, '1');
    // The first picture is read at once, so there are old values that could wrongly go out with
    // the second one.
    host.backEnd.reply(path, old);
    await openScreen(page, data);
    // The tab has to be chosen before the picture is taken, since each tab keeps its own picture.
    for (const words of first) await press(words);
    await takePhoto();
    await press('删除图片');
    host.backEnd.reply(path, late(read));
    await takePhoto();
    // Looks the button up again at each press, because the screen is drawn anew in between.
    const submit = () => press(screen.getByText(/^(提交上传|确认提交)$/));
    await submit();
    expect(host.toasts).toEqual(['正在识别证件，请核对后再提交']);
    // It is read between the tap and its press: the user has not seen it yet.
    await wait(2500);
    // The values have arrived when this press is handled, but the tap came before them, so it must
    // not send anything either.
    await submit();
    expect(host.sent(CHECK)).toEqual([]);
    await submit();
    // Only the third press sends, and it carries the second reading, with nothing left of the
    // first.
    expect(host.sent(CHECK)).toMatchObject([sent]);
  },
);

test('a picture that is never read locks nothing', async () => {
  // This promise never settles, so only the time limit can end the wait.
  host.backEnd.reply(READ_CERTIFICATE, () => new Promise(() => {}));
  await openScreen('QualificationCertificatePage', {mode: 0, isAdd: true});
  await takePhoto();
  // As long as LONGEST_READING_MS, after which the reading is given up.
  await wait(15_000);
  await type('姓名', '王建军');
  await press('提交上传');
  // The toast asks for the date, which nobody entered, and no longer says that the picture is
  // being read. So the press got as far as looking for empty fields.
  expect(host.toasts).toEqual(['请选择有效期止']);
});

// Neither row enters a sign, so the plate still counts as untouched and the late reading may fill
// it.
test.each([
  ['says that it is no new-energy plate', ['切换为非新能源车']],
  ['only opens its keyboard', ['车牌号第1位', '完成']],
])('a driver who %s before his licence has been read still gets the plate that is read', async (_, taps) => {
  host.backEnd.reply(READ_MAIN, late({data: {plateNumber: '苏E8M207', checkExpiryDate: later}}));
  await openScreen('DrivingLicensePage', {mode: 0, addOrManage: 2});
  await takePhoto();
  for (const tap of taps) await press(tap);
  await wait(3000);
  expect(cells()).toBe('苏E8M207');
});

test('the places of a typed plate are as many as it has signs', async () => {
  // The plate comes back empty, so all of its signs have to be typed.
  host.backEnd.reply(READ_MAIN, {data: {plateNumber: '', checkExpiryDate: later}});
  await openScreen('DrivingLicensePage', {mode: 0, addOrManage: 2});
  await takePhoto();
  await press(screen.getByLabelText('车牌号第1位'));
  // The keyboard moves on to the next place by itself. An ordinary plate has seven signs and a
  // new-energy one eight, so no empty eighth place may be left.
  for (const key of '苏E8M207') await press(key);
  await press('完成');
  expect(screen.getAllByLabelText(/^车牌号第/)).toHaveLength(7);
});

test('a paper that cannot be read has to be taken again, and is accepted after the third failure', async () => {
  host.backEnd.reply(READ_MAIN, refuse('1111', '识别失败'));
  await openScreen('DrivingLicensePage', {mode: 0, addOrManage: 2});
  await takePhoto();
  screen.getByText('行驶证模糊或不完整，请重新上传');
  expect(screen.queryByText('我知道了，仍要提交')).toBeNull();
  // The first failure is the picture above. After the second the way out is still missing (2 - 2 =
  // 0), and after the third it is there once (3 - 2 = 1).
  for (const attempt of [2, 3]) {
    await press('重新上传证件');
    // Taking the paper again opens the album after a short pause, without a press on the add
    // button.
    await wait(100);
    await host.surface('album').choose(1);
    expect(screen.queryAllByText('我知道了，仍要提交')).toHaveLength(attempt - 2);
  }
  await press('我知道了，仍要提交');
  await press('提交上传');
  // Nothing tells how long the accepted paper is valid, so the annual page is needed.
  expect(host.toasts).toEqual(['请上传年检页']);
});

test('after a main page that cannot be read, the annual page is kept, and asked for', async () => {
  await openScreen('DrivingLicensePage', {mode: 0});
  // The annual page is taken first, so that there is something to lose when the main page fails.
  await takePhoto(1);
  host.backEnd.reply(READ_MAIN, refuse('1111', '识别失败'));
  await takePhoto();
  await press('重新上传证件');
  host.backEnd.reply(READ_MAIN, {data: {plateNumber: '苏E8M207', checkExpiryDate: later}});
  await wait(100);
  await host.surface('album').choose(1);
  // The main page and the annual one.
  expect(screen.getAllByLabelText('查看图片')).toHaveLength(2);

  // The annual page goes first, because deleting the main page would move it to another place.
  await press('删除图片', 1);
  await press('删除图片');
  await takePhoto();
  expect(screen.queryByText('(年检页)')).toBeNull();
  host.backEnd.reply(READ_MAIN, refuse('1111', '识别失败'));
  await press('删除图片');
  await takePhoto();
  await press('重新上传证件');
  await wait(100);
  // This is the third failure of the main page in this test, after one at the start and one just
  // before. The good readings in between have not reset the count, so the way out is offered.
  await host.surface('album').choose(1);
  await press('我知道了，仍要提交');
  await press('提交上传');
  expect(host.toasts).toEqual(['请上传年检页']);
});

test.each([
  ['DrivingLicensePage', READ_MAIN, '年检有效期止'],
  ['QualificationCertificatePage', READ_CERTIFICATE, '姓名'],
  ['DriverLicenseAuthPage', 'mms-app/whiteUrl/member/driverLicenseOcrCheck', '驾驶证证号'],
])('%s: a picture stays when no answer tells what it says', async (page, path, field) => {
  // Throwing means no answer at all, unlike a refusal. It gives an empty reading, so the picture
  // is kept and the fields open for typing.
  host.backEnd.reply(path, () => {
    throw new Error('no network');
  });
  await openScreen(page, {mode: 0, addOrManage: 2});
  await takePhoto();
  expect(host.toasts).toEqual(['网络异常，未能识别证件，请手动填写']);
  screen.getByText(field);
});
