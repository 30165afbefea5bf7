/*
 * Opens the proof pages against a simulated back end and checks what goes out, how often, and what
 * the user is told. Each test sets its replies by path before it opens a page, because pages load
 * their stored proofs on mounting. Late replies and slow uploads leave room for presses, photos
 * and changed choices in between, and wait then lets them finish.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto, uploadSlowly} from '../../../../host/testing/photos';
import {late} from '../../../../host/testing/late';

/**
 * The first three paths take what a page sends; the last three deliver what is already stored.
 */
const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const UPLOAD = 'mms-app/member/uploadLicenseInfo';
const RENEW = 'mms-app/member/uploadExpireDateLicense';
const DETAIL = 'mms-app/member/queryUserExpireLicenseDetail';
const PENDING = 'mms-app/vehicle/detail';
const CERTIFIED = 'mms-app/mms/upgrade/queryUserLicense';

/**
 * No comma may occur, so the pattern fits exactly one picture: two joined as "a,b" would fail.
 */
const PHOTO = expect.stringMatching(/^[^,]*IMG_20250612[^,]*$/);
const userId = users.carrier.userId;
/**
 * The type is a string here, while the expected upload carries the number 200015.
 */
const proof = {licenseCode: '213', licenseType: '200015', licenseStatus: 1, targetId: 'V1'};
const opener = jest.fn();
beforeEach(() => {
  opener.mockClear();
  // An empty licenseUrl splits into no addresses, so pages start without stored pictures unless a
  // test replies otherwise.
  host.backEnd.reply(DETAIL, {licenseUrl: ''});
});

/** The screen, what it is opened with, what is chosen there, how many proofs it needs, and what goes out. */
test.each<[string, object, string[], number, string, object]>([
  [
    'ProofMaterialsPage',
    {mode: 0, vehicleId: 'V1', ownFlag: '0'},
    ['购买关系'],
    2,
    CHECK,
    {
      userId,
      type: '12',
      isNeedSave: '1',
      vehicleId: 'V1',
      ownFlag: '0',
      ownRelation: '3',
      carPurchaseProofPictureUrl: PHOTO,
      paymentProofPictureUrl: PHOTO,
    },
  ],
  [
    'KindredMaterialsPage',
    {mode: 0, vehicleId: 'V1', ownFlag: '1'},
    [],
    1,
    CHECK,
    {
      userId,
      type: '12',
      isNeedSave: '1',
      vehicleId: 'V1',
      ownFlag: '1',
      domesticRelationFlag: '1',
      domesticRelationUrl: PHOTO,
    },
  ],
  [
    'AddVehicleCertificationData',
    {vehicleId: 'V1', useDefault: true},
    ['租赁关系'],
    2,
    CHECK,
    {
      userId,
      type: '12',
      isNeedSave: '1',
      vehicleId: 'V1',
      ownFlag: '0',
      ownRelation: '2',
      leaseProofPictureUrl: PHOTO,
      paymentProofPictureUrl: PHOTO,
    },
  ],
  [
    'AddVehicleCertificationData',
    {vehicleId: 'V1', ownRelation: '3', useDefault: true},
    [],
    0,
    CHECK,
    {userId, type: '12', isNeedSave: '1', vehicleId: 'V1', ownFlag: '0', ownRelation: '3'},
  ],
  [
    'AddVehicleCertificationData',
    {vehicleId: 'V1', useDefault: true},
    ['自有车辆'],
    0,
    CHECK,
    {userId, type: '12', isNeedSave: '1', vehicleId: 'V1', ownFlag: '1', domesticRelationFlag: '0'},
  ],
  [
    'CarProofMaterial',
    {item: proof, ownFlag: 0},
    [],
    3,
    UPLOAD,
    {
      userId,
      targetId: 'V1',
      licenseType: 200015,
      userType: '2',
      memberName: '王建军',
      ownRelation: '1',
      licenseUrl: PHOTO,
      licenseUrl1: PHOTO,
      licenseUrl2: PHOTO,
      ownFlag: '0',
    },
  ],
  [
    'KinShipCertPage',
    {vehicleId: 'V1'},
    [],
    1,
    RENEW,
    {targetId: 'V1', picUrlList: [{type: '200013', picUrl: [PHOTO]}]},
  ],
])('%s with %j: after %j %i proofs go out, once', async (page, data, choices, count, path, body) => {
  await openScreen(page, data, opener);
  for (const choice of choices) await press(choice);
  // Presses once before each photo: with three proofs, nothing may go out after 0, 1 or 2 photos.
  // A count of 0 skips the loop.
  for (let place = 0; place < count; place += 1) {
    await press(screen.getByText(/^提交/));
    expect(host.sent(path)).toEqual([]);
    // Some pages refuse in a dialog that has to be closed first; KinShipCertPage uses a toast and
    // has none.
    if (screen.queryByText('确定')) await press('确定');
    await takePhoto(place);
  }
  // The first complete attempt is refused, which must leave the page open with its photos for the
  // next one.
  host.backEnd.reply(path, refuse('1111', '照片不清晰'));
  await press(screen.getByText(/^提交/));
  expect(pages()).toContain(page);
  if (screen.queryByText('确定')) await press('确定');

  // The late reply keeps the request under way, so the press after goBack hits a page that is
  // still sending.
  host.backEnd.reply(path, late({resultMsg: '提交成功'}));
  await press(screen.getByText(/^提交/));
  await goBack();
  await press(screen.getByText(/^提交/));
  await wait(3000);
  // One body is from the refused attempt and one from the successful one. A third would mean that
  // the extra press was sent too.
  expect(host.sent(path)).toEqual([body, body]);
  expect(host.toasts.at(-1)).toBe('提交成功');
  expect(pages()).not.toContain(page);
});

/** The service whose answer is late, what it says, and what the user has chosen meanwhile. */
test.each([
  ['ProofMaterialsPage', {}, PENDING, {ownRelation: '1'}, '购买关系', '挂靠证明'],
  ['AddVehicleCertificationData', {}, CERTIFIED, {vehicle: {ownRelation: '1'}}, '租赁关系', '挂靠证明'],
  ['CarProofMaterial', {item: proof, ownFlag: '0'}, DETAIL, {ownFlag: '0'}, '自有车辆', '挂靠证明'],
])(
  '%s keeps what is chosen before the stored proofs are there',
  async (page, data, path, stored, choice, gone) => {
    // The stored answer contradicts the choice made below: '1' would bring the affiliation proof
    // back.
    host.backEnd.reply(path, late(stored));
    await openScreen(page, data);
    if (isWaiting()) await goBack();
    await press(choice);
    expect(screen.queryByText(gone)).toBeNull();
    // The proof is looked for again once the reply has come, since only then could the stored
    // answer replace the choice.
    await wait(3000);
    expect(screen.queryByText(gone)).toBeNull();
  },
);

// Each source names the first proof differently: a list of url objects, proofPictureUrl1 or
// licenseUrl. All have to end up in the same place.
test.each([
  [
    'AddVehicleCertificationData',
    {vehicleId: 'V1', useDefault: false},
    PENDING,
    {affiliatedProofPicture: [{url: 'old.jpg'}]},
  ],
  ['ProofMaterialsPage', {}, PENDING, {proofPictureUrl1: 'old.jpg'}],
  ['CarProofMaterial', {item: proof, ownFlag: '0'}, DETAIL, {licenseUrl: 'old.jpg'}],
])('%s: what is stored joins the photos that were added before it came', async (page, data, path, stored) => {
  // The stored a.jpg and b.jpg fill the purchase and payment proofs, so the single new photo is
  // enough for a complete set.
  host.backEnd.reply(
    path,
    late({...stored, carPurchaseProofPictureUrl: 'a.jpg', paymentProofPictureUrl: 'b.jpg'}),
  );
  await openScreen(page, data, opener);
  await goBack();
  await takePhoto(0);
  // The press waits for it, and the user sees it first.
  await press('提交上传');
  await wait(3000);
  // The first press ends in this toast instead of a request; only the second one sends.
  expect(host.toasts).toEqual(['已加载之前提交的信息，请核对后再提交']);
  expect(host.sent(page === 'CarProofMaterial' ? UPLOAD : CHECK)).toEqual([]);
  await press('提交上传');
  const [sent] = host.sent(page === 'CarProofMaterial' ? UPLOAD : CHECK);
  // Stored pictures come first and the user's own follow, as storeImages joins them. The field is
  // proofPictureUrl in a check and licenseUrl in an upload.
  expect(sent?.proofPictureUrl ?? sent?.licenseUrl).toMatch(/^old\.jpg,.*IMG_20250612/);
});

test.each([
  {relation: '租赁关系', sent: 1},
  {relation: '自主经营', sent: 0},
])(
  'proofs for the lease of a vehicle go out unless it is no longer chosen: $relation',
  async ({relation, sent}) => {
    // The reply brings no answers; it is late only to keep the press waiting while the relation is
    // pressed again.
    host.backEnd.reply(CERTIFIED, late({vehicle: {}}));
    await openScreen('AddVehicleCertificationData', {vehicleId: 'V1', ownRelation: '2'}, opener);
    await goBack(); // closes the wait overlay
    // A lease needs two proofs, the contract and the rent payments, hence two places.
    for (const place of [0, 1]) await takePhoto(place);
    await press('提交上传');
    await goBack();
    await press(relation);
    await wait(3000);
    // Pressing the lease again changes nothing: 1 request, 0 messages. Self-operated is a change:
    // 0 requests, 1 message.
    expect(screen.queryAllByText('您刚修改了内容，请确认后重新提交')).toHaveLength(1 - sent);
    expect(host.sent(CHECK)).toHaveLength(sent);
  },
);

test('a proof that is added while the others are being saved is told, and goes out with the next press', async () => {
  host.backEnd.reply(CHECK, late({}));
  await openScreen('KindredMaterialsPage', {vehicleId: 'V1', ownFlag: '1'}, opener);
  await takePhoto();
  await press('提交上传');
  await goBack(); // closes the wait overlay
  await takePhoto();
  await wait(3000);
  // The first save succeeded, yet the page stays open, because closing it would lose the second
  // photo.
  screen.getByText('您刚修改了内容，请确认后重新提交');
  await press('确定');
  await press('提交上传');
  await wait(3000);
  // Both photos travel in one string joined by a comma, so splitting it gives two.
  expect(host.sent(CHECK).at(-1)?.domesticRelationUrl.split(',')).toHaveLength(2);
  expect(pages()).not.toContain('KindredMaterialsPage');
});

test('proofs that could not be loaded are told, and loaded before others go out', async () => {
  host.backEnd.reply(DETAIL, () => Promise.reject(new Error('no network')));
  await openScreen('CarProofMaterial', {item: proof, ownFlag: '0'});
  await press('提交上传');
  // One toast is from the load on opening, the other from the load that the press tries again.
  expect(host.toasts).toEqual(['网络异常，请稍后重试！', '网络异常，请稍后重试！']);
  host.backEnd.reply(DETAIL, {licenseState: '3', licenseReason: '照片不清晰'});
  // This press loads successfully but still sends nothing: the user first has to see the stored
  // state and its reason.
  await press('提交上传');
  screen.getByText('驳回理由照片不清晰');
  expect(host.toasts.at(-1)).toBe('已加载之前提交的信息，请核对后再提交');
});

test.each([
  ['CarProofMaterial', {item: proof, ownFlag: '1'}, UPLOAD],
  ['KinShipCertPage', {vehicleId: 'V1'}, RENEW],
])('%s: where the back end refuses what is stored, others can be given', async (page, data, path) => {
  // A refusal is an answer, unlike the network error above: there is nothing to show, so the first
  // press may send.
  host.backEnd.reply(DETAIL, refuse('1111', '暂无证件信息'));
  await openScreen(page, data);
  await takePhoto();
  await press(screen.getByText(/^提交/));
  expect(host.toasts).toEqual(['暂无证件信息', '提交成功']);
  expect(host.sent(path)).toHaveLength(1);
});

test.each<[string, object, string, object]>([
  ['KinShipCertPage', {vehicleId: 'V1'}, RENEW, {picUrlList: [{picUrl: ['old.jpg', PHOTO]}]}],
  [
    'KindredMaterialsPage',
    {ownFlag: '1'},
    CHECK,
    {domesticRelationUrl: expect.stringMatching(/^old\.jpg,.*IMG_20250612/)},
  ],
])('%s waits for the photo that is on its way', async (page, data, path, body) => {
  // One page reads DETAIL and the other PENDING, so both get the same stored picture.
  host.backEnd.reply(DETAIL, {licenseUrl: 'old.jpg'});
  host.backEnd.reply(PENDING, {domesticRelationUrl: 'old.jpg'});
  uploadSlowly();
  await openScreen(page, data);
  await takePhoto();
  await press(screen.getByText(/^提交/));
  // The stored picture alone would satisfy the check for missing ones, so an empty list here shows
  // that the press waits for the upload.
  expect(host.sent(path)).toEqual([]);
  await wait(5000);
  // The request leaves without a second press, and the array allows exactly one.
  expect(host.sent(path)).toMatchObject([body]);
});

test('a photo that is on its way arrives although the driver looks at another relation meanwhile', async () => {
  uploadSlowly();
  await openScreen('AddVehicleCertificationData', {vehicleId: 'V1', useDefault: true});
  await takePhoto();
  await press('租赁关系');
  // The affiliation group is hidden but stays mounted, which lets its upload finish.
  expect(screen.queryByText('挂靠证明')).toBeNull();
  await wait(5000);
  await press('挂靠关系');
  await press('提交上传');
  // The first proof without pictures is named. That it is the second in the list shows that the
  // affiliation photo arrived.
  screen.getByText('购车证明不能为空');
});
