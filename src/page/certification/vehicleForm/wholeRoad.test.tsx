import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';

const CHECK = 'mms-app/member/licenseInputAccuracyCheck';
const PHOTO = expect.stringMatching(/^\S+$/);

/** Opens the first paper that is missing, takes a picture for each of the places, and sends them. */
const upload = async (paper: string, ...places: number[]) => {
  await press('去上传', 0);
  expect(pages().at(-1)).toBe(paper);
  for (const place of places) {
    await press(screen.getAllByLabelText('添加图片')[place]);
    await host.surface('album').choose(1);
  }
  await press(screen.queryByText('提交上传') ? '提交上传' : '确认提交');
  expect(pages().at(-1)).not.toBe(paper);
};

/** Of a licence that is valid only one picture is needed. */
const truck = {
  triverPermitUrl: PHOTO,
  roadTransportPermitUrl: PHOTO,
  plateNumber: '苏E8M207',
};
const trailer = {trailerNewUrl: PHOTO, vehicleBodyLicensePlateNumber: '苏E2716挂'};

test('a carrier adds a tractor with its trailer, from the empty form to the save', async () => {
  await openScreen('CyrCarAddPage', {}, () => {});
  await upload('DrivingHeadLicensePage', 0);
  await upload('ExpiredTransportUpdatePage', 0);
  await upload('DrivingGuaLicensePage', 0);
  await upload('QualificationCertificatePage', 0);
  await upload('PersonPhotoGroupPage', 0, 0);
  await upload('AddVehicleCertificationData', 0, 1, 2);
  await press('提交上传');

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
  host.login = {...users.boss};
  await openScreen('BossCarAddPage', {}, () => {});
  await press('是');
  await upload('DrivingLicensePage', 0);
  await upload('ExpiredTransportUpdatePage', 0);
  await upload('ProofMaterialsPage', 0, 1, 2);
  await press('提交上传');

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
    await press(screen.getAllByLabelText('添加图片')[0]);
    await host.surface('album').choose(1);
  }
  await press('确定提交');
  await upload('DrivingHeadLicensePage', 0);
  await upload('ExpiredTransportUpdatePage', 0);
  await upload('DrivingGuaLicensePage', 0);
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
