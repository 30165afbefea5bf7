import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {act} from '@testing-library/react-native';
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {
  goBack,
  host,
  openScreen,
  pageData,
  pages,
  press,
  screen,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto} from '../../../../host/testing/photos';
import {late} from '../../../../host/testing/late';
import {truck} from '../../../../host/testing/truck';

const PENDING = 'mms-app/vehicle/detail';
const ADD = 'mms-app/vehicle/carrier/add';
const CERTIFIED = 'mms-app/mms/upgrade/queryUserLicense';
const CERTIFY = 'mms-app/platform/authentication/userUpgradeSaveLicense';

/**
 * With backup1 '0' it needs its trailer's licence and no temporary plate; the permit number 'B1'
 * keeps the row for the business permit away.
 */
const trailerTruck = {
  ...truck,
  vehicleFlag: '2',
  backup1: '0',
  backup2: '',
  roadTransportPermitUrl: 'transport.jpg',
  businessLicenceNo: 'B1',
  trailerNewUrl: 'trailer.jpg',
};

test('a carrier’s vehicle goes out once it has all its papers', async () => {
  // The photo is the one paper missing, so the upload button pressed further down is the one for
  // the photo.
  host.backEnd.reply(PENDING, {...truck, personCarUrl1: ''});
  await openScreen('CyrCarAddPage', {}, () => {});
  await press('提交上传');
  screen.getByText('请先完善车辆信息');
  await press('确定');

  await press('去上传');
  expect(pages().at(-1)).toBe('PersonPhotoGroupPage');
  expect(pageData()).toMatchObject({vehicleId: 'V1', isAdd: true, mode: 0});
  // Has to be set before the callback, which makes the form load the vehicle again.
  host.backEnd.reply(PENDING, truck);
  await act(async () => (pageData() as {callBack: () => void}).callBack());
  await goBack();

  await press('提交上传');
  // The answers are those of a plain truck: backup1 is emptied and backup2 goes out as '0'.
  expect(host.sent(ADD)).toEqual([
    expect.objectContaining({
      vehicleId: 'V1',
      carriageType: '1',
      vehicleFlag: '1',
      backup1: '',
      backup2: '0',
      ownFlag: '0',
    }),
  ]);
  expect(pages()).not.toContain('CyrCarAddPage');
});

/**
 * Set as a reply, it stands for a request that gets no answer at all; refuse, by contrast, is an
 * answer and tells the form something about the vehicle.
 */
const lost = () => {
  throw new Error('no network');
};

/** As a paper's screen does once it has saved. */
const savePaper = async () => {
  await act(async () => (pageData() as {callBack: () => void}).callBack());
  await goBack();
};

test('a corrected paper goes out as corrected, also when the form could not load it at first', async () => {
  host.backEnd.reply(PENDING, truck);
  await openScreen('CyrCarAddPage', {}, () => {});
  await press('修改证件 行驶证');
  // The load after the save fails, so the form still holds the old licence and must not send it.
  // The press asks again, fails too, and says so.
  host.backEnd.reply(PENDING, lost);
  await savePaper();
  await press('提交上传');
  screen.getByText('车辆信息加载失败，请重试');
  await press('确定');

  host.backEnd.reply(PENDING, {...truck, triverPermitUrl: 'corrected.jpg'});
  await press('提交上传');
  // The list has exactly one entry, which also proves that the failed press before sent nothing.
  expect(host.sent(ADD)).toEqual([expect.objectContaining({triverPermitUrl: 'corrected.jpg'})]);
});

/** The paper that is replaced, the words on its screen's button, and the field in which the vehicle has it. */
test.each([
  ['carrier', 'CyrCarAddPage', '行驶证', '提交上传', 'triverPermitUrl', ADD],
  ['carrier', 'CyrCarAddPage', '证明材料', '提交上传', 'proofPictureUrl1', ADD],
  ['carrier', 'CyrAuthCarPage', '行驶证', '提交上传', 'triverPermitUrl', CERTIFY],
  ['boss', 'BossCarAddPage', '行驶证', '提交上传', 'triverPermitUrl', 'mms-app/vehicle/carrierBoss/add'],
  ['enterprise', 'CysCarAddPage', '行驶证', '提交上传', 'triverPermitUrl', 'mms-app/vehicle/logistics/add'],
  [
    'enterprise',
    'CysCarAddPage',
    '冷机信息',
    '确定提交',
    'refrigeratedTruckUrl1',
    'mms-app/vehicle/logistics/add',
  ],
  [
    'enterprise',
    'CysCarAddPage',
    '道路运输证（挂车/车身）',
    '确认提交',
    'trailerTransportLicenseUrl',
    'mms-app/vehicle/logistics/add',
  ],
] as const)(
  'the %s’s %s sends the new %s, though its save got no answer',
  async (user, page, paper, button, field, path) => {
    host.login = {...users[user]};
    const cold = {isRefrigeratedTruck: '1', compartmentTemperature: '-25', coldMachineBrand: '冷王'};
    /** What the vehicle has to be for the rarer papers. */
    const kinds: Record<string, object> = {
      冷机信息: cold,
      '道路运输证（挂车/车身）': {...trailerTruck, ...cold, trailerTransportLicenseUrl: 'old.jpg'},
    };
    const proof = {
      proofPictureUrl1: 'old.jpg',
      carPurchaseProofPictureUrl: 'old.jpg',
      paymentProofPictureUrl: 'old.jpg',
    };
    // The special kind comes last, so that its vehicleFlag and answers win over those of the plain
    // truck; for the common papers kinds has no entry and the spread adds nothing.
    const vehicle = {
      ...truck,
      ...proof,
      roadTransportPermitUrl: 'transport.jpg',
      businessLicenceNo: 'B1',
      refrigeratedTruckUrl1: 'old.jpg',
      ...kinds[paper],
    };
    // Both services get the same vehicle, since the certification page loads from another one than
    // the rest, and there the licence is called vehicleLicenseUrl.
    const reply = (stored: Partial<typeof vehicle>) => {
      host.backEnd.reply(PENDING, stored);
      host.backEnd.reply(CERTIFIED, {vehicle: {...stored, vehicleLicenseUrl: stored.triverPermitUrl}});
    };
    reply(vehicle);
    await openScreen(page, {}, () => {});
    await press(`修改证件 ${paper}`);
    // A picture that is already there is taken away first; a page that shows none goes straight to
    // the new photo.
    const [old] = screen.queryAllByLabelText('删除图片');
    if (old) await press(old);
    await takePhoto();
    // The vehicle is changed first and the error thrown after: the back end has saved, but the
    // page never learns of it.
    host.backEnd.reply('mms-app/member/licenseInputAccuracyCheck', () => {
      reply({...vehicle, [field]: 'new.jpg'});
      throw new Error('no network');
    });
    await press(button);
    await press('确定');
    // The test leaves without calling the page's callback, so the form has to find out by itself,
    // at the latest at the next press, that the paper has changed.
    await goBack();
    await press('提交上传');
    // The name new.jpg exists only in the reply set during the failed save, so finding it in the
    // body proves that the vehicle was loaded again.
    expect(JSON.stringify(host.sent(path))).toContain('new.jpg');
  },
);

/** The screen, and each of the services without which it does not know which papers are missing. */
test.each([
  ['CyrCarAddPage', PENDING, trailerTruck],
  ['CyrCarAddPage', 'mms-app/vehicle/isShowVehicleTypeTip', {data: 'A2'}],
  ['CyrCarAddPage', 'mms-app/member/queryQualificateState', {licenseState: '1'}],
  ['CyrAuthCarPage', CERTIFIED, {vehicle: {...trailerTruck, vehicleLicenseUrl: 'licence.jpg'}}],
  ['CysCarAddPage', PENDING, trailerTruck],
  ['BossCarAddPage', PENDING, trailerTruck],
])('%s shows no papers as long as %s does not answer, and asks again', async (page, service, answer) => {
  host.backEnd.reply(PENDING, trailerTruck);
  // Comes after the general reply, which it replaces where the service under test is the vehicle's
  // own.
  host.backEnd.reply(service, lost);
  await openScreen(page);
  screen.getByText(/^车辆信息加载失败/);
  // The questions stay away too, so that nobody fills in a blank form over a vehicle that does
  // exist.
  expect(screen.queryByText('车辆类型')).toBeNull();
  await press('提交上传');
  screen.getByText(/^车辆信息加载失败/);
  host.backEnd.reply(service, answer);
  // This press only loads and shows the papers, now that the service answers.
  await press('提交上传');
  screen.getByLabelText('修改证件 牵引车/车头行驶证');

  // The second round has no press: the form has to ask again on its own within the wait.
  host.backEnd.reply(service, lost);
  await openScreen(page);
  host.backEnd.reply(service, answer);
  await wait(2000);
  screen.getByText('牵引车/车头行驶证');
});

test.each(['CyrCarAddPage', 'CyrAuthCarPage', 'CysCarAddPage', 'BossCarAddPage'])(
  '%s begins a vehicle where the back end refuses to show one, and keeps it at a later refusal',
  async page => {
    // Both paths are refused because the four pages do not load from the same one.
    const refuseAll = () =>
      [PENDING, CERTIFIED].forEach(path => host.backEnd.reply(path, refuse('1111', '暂无车辆信息')));
    refuseAll();
    await openScreen(page);
    await press('去上传', 0);
    // Fits the licence page of a plain truck as well as that of a tractor, as the forms need not
    // begin with the same type.
    expect(pages().at(-1)).toMatch(/^Driving/);
    host.backEnd.reply(PENDING, truck);
    host.backEnd.reply(CERTIFIED, {vehicle: {...truck, vehicleLicenseUrl: 'licence.jpg'}});
    await savePaper();
    await press(screen.getByLabelText(/^修改证件 .*行驶证/));
    // Once a vehicle has been shown, a refusal must not empty the form; the licence still has to
    // offer its correction.
    refuseAll();
    await savePaper();
    screen.getByLabelText(/^修改证件 .*行驶证/);
  },
);

const replacePaper = () => {
  host.backEnd.reply(PENDING, {...truck, triverPermitUrl: 'corrected.jpg'});
  return savePaper();
};

// The last value is how often the vehicle is posted once the driver has decided.
test.each([
  ['replaces it, and is told', replacePaper, 0],
  ['leaves it as it is, and the vehicle goes out', goBack, 1],
])(
  'no vehicle goes out while its driver is looking at one of its papers; then he %s',
  async (_name, decide, sent) => {
    host.backEnd.reply(PENDING, truck);
    // The late answer keeps the press under way long enough for the driver to open a paper.
    host.backEnd.reply('mms-app/dictConfig/queryDictConfig', late({}));
    await openScreen('CyrCarAddPage', {}, () => {});
    await press('提交上传');
    await goBack(); // closes the wait overlay
    await press('修改证件 行驶证');
    // The answer arrives in this time, while the paper is still open, and the press must wait for
    // the driver instead of going on.
    await wait(3000);
    expect(host.sent(ADD)).toEqual([]);
    await decide();
    expect(host.sent(ADD)).toHaveLength(sent);
    // Either the vehicle is sent or the message appears: 0 sent means 1 message, 1 sent means
    // none.
    expect(screen.queryAllByText('车辆信息已更改，请核对后再提交')).toHaveLength(1 - sent);
  },
);

test('a corrected licence goes out also when it arrives in the very moment of the press', async () => {
  host.backEnd.reply(PENDING, truck);
  await openScreen('CyrCarAddPage', {}, () => {});
  await press('修改证件 行驶证');
  // A press runs just as long after its tap.
  host.backEnd.reply(PENDING, late({...truck, triverPermitUrl: 'corrected.jpg'}, 300));
  // Starts the load that takes 300, so its answer comes in while the press that follows is already
  // running.
  await savePaper();
  await goBack();
  await press('提交上传');
  expect(host.sent(ADD)).toMatchObject([{triverPermitUrl: 'corrected.jpg'}]);
});

test('a paper that was saved counts, though the form lost the answer that had it', async () => {
  host.backEnd.reply(PENDING, {...truck, personCarUrl1: ''});
  await openScreen('CyrCarAddPage', {}, () => {});
  await press('去上传');
  // Waits first and fails after, so the load breaks off only when the driver is back on the form.
  host.backEnd.reply(PENDING, () => late({})().then(lost));
  await savePaper();
  await goBack();
  await wait(3000);
  // The form still believes the photo is missing; only by asking again at the press can it learn
  // otherwise.
  host.backEnd.reply(PENDING, truck);
  await press('提交上传');
  expect(host.sent(ADD)).toMatchObject([{personCarUrl1: 'photo.jpg'}]);
});

test('papers that a busy service did not show at first turn up at the press', async () => {
  // A refusal looks the same as having no vehicle yet, so the form opens empty although papers are
  // stored.
  host.backEnd.reply(PENDING, refuse('1111', '系统繁忙'));
  await openScreen('CyrCarAddPage', {}, () => {});
  host.backEnd.reply(PENDING, truck);
  await press('提交上传');
  // The first press only brings the stored papers in and sends nothing, as the carrier has not
  // seen them yet; the second one sends them.
  screen.getByText('已加载之前提交的信息，请核对后再提交');
  await press('确定');
  await press('提交上传');
  expect(host.sent(ADD)).toMatchObject([{triverPermitUrl: 'licence.jpg'}]);
});

// 否 is the answer the truck already has, so tapping it changes nothing and the vehicle is handed
// on; 是 makes it a heavy truck, and the press is given up.
test.each([
  {answer: '是', isHanded: false},
  {answer: '否', isHanded: true},
])('the host, too, gets a vehicle only as it still stands there: $answer', async ({answer, isHanded}) => {
  host.backEnd.reply(PENDING, truck);
  host.backEnd.reply('mms-app/dictConfig/queryDictConfig', late({records: [{value: '1'}]}));
  await openScreen('CyrCarAddPage');
  await press('提交上传');
  await goBack(); // closes the wait overlay
  await press(answer);
  await wait(3000);
  expect(screen.queryByText('车辆信息已更改，请核对后再提交') === null).toBe(isHanded);
  expect(host.surfaces).toHaveLength(isHanded ? 1 : 0);
});

test('what the carrier has said of his vehicle’s owner stays when the back end leaves it out', async () => {
  // The proof is there only as a picture list, yet it has to go out as text in proofPictureUrl1.
  host.backEnd.reply(PENDING, {...truck, ownRelation: '1', affiliatedProofPicture: [{url: 'proof.jpg'}]});
  await openScreen('CyrCarAddPage', {}, () => {});
  await press('修改证件 人车合影');
  // The load after the save brings an empty ownFlag, which must not wipe out the answer already
  // given.
  host.backEnd.reply(PENDING, {...truck, ownFlag: ''});
  await savePaper();
  await press('提交上传');
  expect(host.sent(ADD)).toEqual([
    expect.objectContaining({ownFlag: '0', ownRelation: '1', proofPictureUrl1: 'proof.jpg'}),
  ]);
});

test('a refrigerated truck’s licence tells that the cooling comes first', async () => {
  host.login = {...users.enterprise};
  host.backEnd.reply(PENDING, {vehicleId: 'V1', vehicleFlag: '1', isRefrigeratedTruck: '1'});
  await openScreen('CysCarAddPage');
  // Counted from 0, so this is the second upload button, that of the licence, which stays locked
  // until the cooling is done.
  await press('去上传', 1);
  screen.getByText('请先完善冷机信息');
});

test('the papers of a heavy truck are asked for as soon as it is one, and only after its licence', async () => {
  host.backEnd.reply(PENDING, {...truck, triverPermitUrl: ''});
  await openScreen('CyrCarAddPage');
  expect(screen.queryByText('道路运输证')).toBeNull();
  // The answer alone makes the truck heavy; its further papers appear without another load.
  await press('是');
  screen.getByText('道路运输证');
  // The second button is now that of the transport certificate, locked because the licence is
  // still missing.
  await press('去上传', 1);
  screen.getByText('请先上传确认行驶证证件信息');
});

test('with the code by message the host adds the vehicle', async () => {
  host.backEnd.reply(PENDING, truck);
  // With the value '1' the press opens a screen of the host and the form itself posts nothing.
  host.backEnd.reply('mms-app/dictConfig/queryDictConfig', {records: [{value: '1'}]});
  await openScreen('CyrCarAddPage');
  await press('提交上传');
  expect(host.sent(ADD)).toEqual([]);
  await host.surface('screen').close();

  // The next vehicle has to be in place before the event, since the form then starts over with it.
  host.backEnd.reply(PENDING, {vehicleId: 'V2'});
  await act(async () => EventBus.getInstance().fireEvent(Constant.event_cyr_car_add_page, {finishPage: '1'}));
  await host.surface('screen').close();
  await press('提交上传');
  // V2 has no papers, so the press stops here; had the form kept V1, it would have opened the
  // host's screen again.
  screen.getByText('请先完善车辆信息');
  expect(host.surfaces).toEqual([]);
});

test.each([
  [
    'boss',
    'BossCarAddPage',
    'mms-app/vehicle/carrierBoss/add',
    {carriageType: '4', transportLicenseNo: 'B1'},
  ],
  ['enterprise', 'CysCarAddPage', 'mms-app/vehicle/logistics/add', {carriageType: '2', ownFlag: '1'}],
] as const)(
  'the %s adds a tractor with its trailer; what is refused stays',
  async (user, page, path, sent) => {
    host.login = {...users[user]};
    host.backEnd.reply(PENDING, {...trailerTruck, carPurchaseProofPictureUrl: 'invoice.jpg'});
    // After the refusal the form stays open with the vehicle as it was, so a second press without
    // any new input is enough.
    host.backEnd.reply(path, refuse('1111', '该车牌号已存在'));
    await openScreen(page, {}, () => {});
    await press('提交上传');
    screen.getByText('该车牌号已存在');
    await press('确定');

    host.backEnd.reply(path, {});
    await press('提交上传');
    expect(host.sent(path)).toHaveLength(2);
    // Entry 0 is the refused attempt, entry 1 the one that was accepted.
    expect(host.sent(path)[1]).toMatchObject({
      vehicleFlag: '2',
      backup1: '0',
      trailerNewUrl: 'trailer.jpg',
      ...sent,
    });
    expect(pages()).not.toContain(page);
  },
);

test('an owner who has left while his vehicle is being added hears that it was, and stays where he is', async () => {
  host.login = {...users.boss};
  host.backEnd.reply(PENDING, {...trailerTruck, carPurchaseProofPictureUrl: 'invoice.jpg'});
  host.backEnd.reply('mms-app/vehicle/carrierBoss/add', late({}));
  await openScreen('BossCarAddPage', {}, () => {});
  await press('提交上传');
  await goBack(); // closes the wait overlay
  // This one leaves the form itself, while the vehicle is still on its way.
  await goBack();
  await wait(3000);
  // The late success is told by a toast alone; it must not open or close a screen where the owner
  // is now.
  expect(host.toasts).toEqual(['操作成功']);
  expect(host.surfaces.filter(({kind}) => kind === 'screen')).toEqual([]);
});
