/*
 * Tests the licence pages from outside: each test sets the replies of the back end, opens a
 * screen, presses keys by their visible text, and looks at the requests sent or the toasts shown.
 * Replies for loading are set before the screen opens, since loading starts then. A later reply
 * for the same path replaces the earlier one, which lets a test have the network recover halfway.
 * Changed texts on the pages break these tests even where the behaviour is the same.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {goBack, host, openScreen, press, screen, wait} from '../../../../host/testing/openScreen';
import {late} from '../../../../host/testing/late';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';

/**
 * Takes the first key for adding a picture. On a page with several cards that is the licence
 * itself, not the ID card.
 */
const take = async () => {
  await press(screen.getAllByLabelText('添加图片')[0]);
  await host.surface('album').choose(1);
};

// The stored certificate says '0', for paper, but arrives after the user has changed the tab. The
// wait gives it time to come in; if it moved the tab back, the check would be sent with '0'.
test('a user who has turned to the electronic certificate stays there when the stored one comes late', async () => {
  host.backEnd.reply(
    'mms-app/mms/selfCenter/queryQualificateLicense',
    late({isElectronicQualification: '0'}),
  );
  await openScreen('QualificationCertificatePage', {mode: 3});
  await press('电子版');
  await wait(3000);
  await take();
  await press('提交上传');
  expect(host.sent(CHECK)).toMatchObject([{isElectronicQualification: '1'}]);
});

// The answer comes when the page has already been left. The refusal has an empty message of its
// own, so the toast must come from the text for the name in its data.
test('a user who goes back while his licence is checked still hears what is wrong with it', async () => {
  host.backEnd.reply(
    CHECK,
    late({...refuse('1111', ''), data: {qualificationLicNameText: '姓名与身份证不一致'}}),
  );
  await openScreen('QualificationCertificatePage', {mode: 0}, () => {});
  await take();
  await press('提交上传');
  // The first press of the key closes the wait overlay.
  await goBack();
  await goBack();
  await wait(3000);
  expect(host.toasts).toEqual(['姓名与身份证不一致']);
});

// The number 0 must count like the text "0". The refused detail leaves no stored values, but the
// legal card still shows because the registration is known, and the user may go on.
test('an enterprise that registered itself sends the card of its legal person, also when nothing else loads', async () => {
  host.login = {...users.enterprise};
  const DETAIL = 'mms-app/member/queryUserExpireLicenseDetail';
  const licence = {licenseType: '400001', licenseName: '营业执照', licenseStatus: '3'};
  host.backEnd.reply('mms-app/member/queryIsEntrustRegister', {isEntrustRegister: 0});
  host.backEnd.reply(DETAIL, refuse('1111', '系统繁忙'));
  await openScreen('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB: licence});
  await take();
  await press('提交上传');
  // With just the licence picture taken, the empty ID card holds the sending back, so no upload
  // has gone out.
  expect(host.toasts.at(-1)).toBe('请上传身份证证件照片');
  expect(host.sent('mms-app/member/uploadExpireDateLicense')).toEqual([]);

  host.backEnd.reply(DETAIL, {licenseType: '400001', licenseState: '3', licenseReason: '盖章不清'});
  await openScreen('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB: licence});
  // getByText throws when the text is absent, so this line is the assertion that the reason for
  // rejection is shown.
  screen.getByText('盖章不清');
});

// Both faults must end alike. The enterprise did not register itself, so no legal card is shown,
// and loadLicence returns undefined for a refusal as well as for a broken network.
test.each([
  ['that runs out', '2', () => Promise.reject(new Error('no network'))],
  ['that was rejected', '3', refuse('1111', '系统繁忙')],
])(
  'a business licence %s is renewed with the ID card that is stored beside it',
  async (_, licenseState, fault) => {
    host.login = {...users.enterprise};
    host.backEnd.reply('mms-app/member/queryIsEntrustRegister', {isEntrustRegister: 1});
    const DETAIL = 'mms-app/member/queryUserExpireLicenseDetail';
    host.backEnd.reply(DETAIL, fault);
    const licence = {licenseType: '400001', licenseStatus: '3'};
    await openScreen('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB: licence});
    await take();
    await press('提交上传');
    // The back end recovers after the first press. The next press must load what is stored instead
    // of sending, because the user has not yet seen it; a further press sends.
    host.backEnd.reply(DETAIL, {
      licenseType: '400001',
      licenseState,
      licenseUrl: 'licence.jpg',
      licenseUrl1: 'front.jpg',
      licenseUrl2: 'back.jpg',
    });
    await press('提交上传');
    expect(host.toasts.at(-1)).toBe('已加载之前提交的信息，请核对后再提交');
    expect(screen.queryByText('法人身份证')).toBeNull();
    await wait(800); // looks at it
    await press('提交上传');
    // The new picture comes first and takes the place of licence.jpg, followed by both sides of
    // the stored card. The pattern allows no comma in the first part, so an additional address
    // would fail it.
    expect(host.sent('mms-app/member/uploadExpireDateLicense')).toMatchObject([
      {
        picUrlList: [
          {type: '400001', picUrl: expect.stringMatching(/^[^,]*IMG_\w+[^,]*,front\.jpg,back\.jpg$/)},
        ],
      },
    ]);
  },
);

// Unlike a refusal, this failure is no answer from the service, so even with a legal card the page
// must not go on without the stored one. Here the three pictures come in one text.
test('an enterprise that registered itself gets its stored ID card, though the network failed at first', async () => {
  host.login = {...users.enterprise};
  host.backEnd.reply('mms-app/member/queryIsEntrustRegister', {isEntrustRegister: 0});
  const DETAIL = 'mms-app/member/queryUserExpireLicenseDetail';
  host.backEnd.reply(DETAIL, new Failure('502', ''));
  const licence = {licenseType: '400001', licenseStatus: '2'};
  await openScreen('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB: licence});
  await take();
  host.backEnd.reply(DETAIL, {licenseType: '400001', licenseState: '2', licenseUrl: 'a.jpg,b.jpg,c.jpg'});
  await press('提交上传');
  expect(host.toasts.at(-1)).toBe('已加载之前提交的信息，请核对后再提交');
});

// An empty reply is a success, not a failure, so the first press sends. The pattern without a
// comma proves that one picture goes out.
test('a business licence of which nothing is stored yet can be sent', async () => {
  host.login = {...users.enterprise};
  host.backEnd.reply('mms-app/member/queryIsEntrustRegister', {isEntrustRegister: 1});
  host.backEnd.reply('mms-app/member/queryUserExpireLicenseDetail', {});
  const licence = {licenseType: '400001', licenseStatusText: '证件缺失'};
  await openScreen('CysExpiredCertificateUpdateActivity', {rspQueryUserExpireLicenseB: licence});
  await take();
  await press('提交上传');
  expect(host.sent('mms-app/member/uploadExpireDateLicense')).toMatchObject([
    {picUrlList: [{type: '400001', picUrl: expect.stringMatching(/^[^,]+$/)}]},
  ]);
});

// A refusal by the check still stores the certificate once, as savesRefused asks for; without any
// answer nothing is stored.
test.each([
  ['refuses it', 1, refuse('1111', '姓名不符')],
  ['gives no answer', 0, new Failure('502', '')],
])(
  'when the check %s, a certificate is saved %i times for the people who examine it',
  async (_, times, answer) => {
    host.backEnd.reply(CHECK, answer);
    await openScreen('QualificationCertificatePage', {newType: '5'}, () => {});
    await take();
    await press('提交上传');
    expect(host.sent('mms-app/platform/authentication/userUpgradeSaveLicense')).toHaveLength(times);
  },
);

test('an electronic certificate comes back where it was saved', async () => {
  const stored = {
    qualificateUrl: 'a.jpg',
    qualificationLicName: '王建军',
    qualificationLicEffectDate: '2027-07-12',
  };
  // The two sources disagree on purpose. loadCertificate spreads the vehicle's tab over the other
  // one, so '1' is expected although the second reply says '0'. No picture is taken, so the check
  // gets the stored one.
  host.backEnd.reply('mms-app/vehicle/detail', {...stored, isElectronicQualification: 1});
  host.backEnd.reply('mms-app/mms/selfCenter/queryQualificateLicense', {isElectronicQualification: '0'});
  await openScreen('QualificationCertificatePage', {mode: 0, isAdd: true});
  await press('提交上传');
  expect(host.sent(CHECK)).toMatchObject([{qualificationLicUrl: 'a.jpg', isElectronicQualification: '1'}]);
});

// One reading fails on each tab. The paper licence must then still be at its first failure, where
// the dialog asks for a new picture and doesn't offer to submit anyway.
test('an electronic driving licence that cannot be read does not count against the one on paper', async () => {
  host.backEnd.reply('mms-app/whiteUrl/member/driverLicenseOcrCheck', refuse('1111', '识别失败'));
  host.backEnd.reply('mms-app/dictConfig/queryDictConfig', {
    records: [{dictKey: 'DRIVER_LICENSE', value: '1'}],
  });
  await openScreen('DriverLicenseAuthPage', {mode: 0});
  await press('电子版');
  await take();
  await press('纸质版');
  await take();
  screen.getByText('重新上传证件');
  expect(screen.queryByText('我知道了，仍要提交')).toBeNull();
});
