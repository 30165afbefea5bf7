/*
 * Drives three whole journeys of adding a vehicle, one each for a carrier, a vehicle owner and an
 * enterprise, by pressing what the user sees and then looking at what reached the back end. Each
 * test opens its add page, uploads the papers, submits, and compares the recorded requests with
 * the fields the service should get. The screens share no state here except through `host`, which
 * holds the login and records the requests.
 */
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';
import {uploadPaper, uploadTractorPapers} from '../../../../host/testing/vehiclePapers';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
/**
 * Matches a non-empty text without blanks, so a photo field that is missing, empty or not a string
 * fails the comparison.
 */
const PHOTO = expect.stringMatching(/^\S+$/);

const truck = {
  triverPermitUrl: PHOTO,
  roadTransportPermitUrl: PHOTO,
  plateNumber: '苏E8M207',
};
const trailer = {trailerNewUrl: PHOTO, vehicleBodyLicensePlateNumber: '苏E2716挂'};

test('a carrier adds a tractor with its trailer, from the empty form to the save', async () => {
  await openScreen('CyrCarAddPage', {}, () => {});
  await uploadTractorPapers();
  await press('提交上传');

  // Looks at the first check only; later ones may follow without failing the test.
  expect(host.sent(CHECK)[0]).toMatchObject({vehicleFlag: '2', backup1: '0', backup2: '0'});
  expect(host.sent('mms-app/vehicle/carrier/add')).toMatchObject([
    {
      ...truck,
      ...trailer,
      carriageType: '1',
      vehicleFlag: '2',
      qualificateUrl: PHOTO,
      personCarUrl1: PHOTO,
      personCarUrl2: PHOTO,
      ownFlag: '0',
      ownRelation: '1',
      proofPictureUrl1: PHOTO,
    },
  ]);
  expect(pages()).toHaveLength(1);
});

test('a vehicle owner adds a heavy truck', async () => {
  // A copy, so that a field changed on the login during the test does not reach the shared
  // `users.boss`.
  host.login = {...users.boss};
  await openScreen('BossCarAddPage', {}, () => {});
  await press('是');
  await uploadPaper('DrivingLicensePage', 0);
  await uploadPaper('ExpiredTransportUpdatePage', 0);
  await uploadPaper('ProofMaterialsPage', 0, 1, 2);
  await press('提交上传');

  // An array in `toMatchObject` must agree in length and order, so exactly these three checks are
  // sent, in this sequence. Fields not listed here are ignored.
  expect(host.sent(CHECK)).toMatchObject([
    {type: '6', vehicleFlag: '1', backup1: '0', backup2: '1'},
    {type: '7'},
    {type: '12', ownFlag: '0', ownRelation: '1'},
  ]);
  expect(host.sent('mms-app/vehicle/carrierBoss/add')).toMatchObject([
    {...truck, carriageType: '4', vehicleFlag: '1', backup2: '1', carPurchaseProofPictureUrl: PHOTO},
  ]);
  expect(pages()).toHaveLength(1);
});

test('an enterprise adds a refrigerated truck with its trailer', async () => {
  host.login = {...users.enterprise};
  await openScreen('CysCarAddPage', {}, () => {});
  await press('是', 0);
  await press('确认');
  await press('去上传', 0);
  await press('请选择');
  await press('冷王');
  await press('确定');
  for (const _side of ['head', 'body']) {
    // The label is looked up anew on each turn, because an element found before the first pick may
    // be out of date after it.
    await press(screen.getAllByLabelText('添加图片')[0]);
    await host.surface('album').choose(1);
  }
  await press('确定提交');
  await uploadPaper('DrivingHeadLicensePage', 0);
  await uploadPaper('ExpiredTransportUpdatePage', 0);
  await uploadPaper('DrivingGuaLicensePage', 0);
  await press('提交上传');

  expect(host.sent('mms-app/vehicle/logistics/add')).toMatchObject([
    {
      ...truck,
      ...trailer,
      carriageType: '2',
      isRefrigeratedTruck: '1',
      compartmentTemperature: '-25',
      coldMachineBrand: '冷王',
      refrigeratedTruckUrl1: PHOTO,
      refrigeratedTruckUrl2: PHOTO,
    },
  ]);
  expect(pages()).toHaveLength(1);
});
