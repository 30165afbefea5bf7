/*
 * Drives the repair booking form as a driver would, by pressing and typing on texts, against a
 * simulated host and back end. The helpers at the top fill in the parts that several tests need,
 * and the tests then check toasts, open pages and the bodies sent. Many of them deal with timing:
 * an answer or upload is delayed, the driver changes something meanwhile, and the late result must
 * not do harm.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {photo} from '../../../../host/backEnd/story/photos';
import {places} from '../../../../host/backEnd/story/places';
import {vehicles} from '../../../../host/backEnd/story/vehicles';
import {
  goBack,
  host,
  openScreen,
  pages,
  picture,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {uploadSlowly} from '../../../../host/testing/photos';

const BOOK = 'mms-app/vehicle/crm/addAppointment';
const DETAILS = 'mms-app/vehicle/detail';
const [truck, tractor] = vehicles;
const {suzhou, hefei} = places;

const open = () => openScreen('FillRepairOrderPage', {channelDealersId: '2207'});

/**
 * The first press opens the sheet with the vehicles, the second picks one by its plate. Both are
 * needed each time, since choosing closes the sheet.
 */
const chooseVehicle = async (plate: string) => {
  await press('车牌号');
  await press(plate);
};

/**
 * Returns once the picture is chosen in the album; whether its upload succeeds depends on the
 * faults that the test has set.
 */
const takeLicence = async (path: string) => {
  await press('添加图片');
  await host.surface('album').choose([path]);
};

/**
 * Gives everything that a visit to the station needs, in the order in which the rows appear: the
 * time rows exist only after a repair type is chosen. The day is the one that the picker offers at
 * first, 2025-06-12 in these tests.
 */
const fillIn = async () => {
  await chooseVehicle(truck.plateNumber);
  await takeLicence('/DCIM/licence.jpg');
  await press('到店维修');
  await press('选择预约时间');
  await press('确定');
  await press('8:00-10:00');
};

// The order of the refusals here is the order of the list in filledIn, so a new required row
// changes this test too.
test('a driver books a mechanic, and is asked for one thing after the other that is missing', async () => {
  await open();
  const refusedWith = async (request: string) => {
    await press('提交预约');
    expect(host.toasts.at(-1)).toBe(request);
  };

  // Two blanks count as no number, because the check trims. The field is first found by the number
  // it was filled with, then by its placeholder.
  await type('13862471905', '  ');
  await refusedWith('请输入手机号');
  await type('请输入手机号', '0512-6275');
  await refusedWith('请选择车牌号');
  await chooseVehicle(truck.plateNumber);
  await refusedWith('请上传行驶证');
  await press('授权获取已上传行驶证图片');
  await type('请输入', '空调不制冷');
  await refusedWith('请选择维修类型');
  await press('外派维修');
  await press('维修地址');
  await host.surface('map').press(hefei.address);
  await refusedWith('请选择维修时间');
  await press('希望维修时间');
  await press('14日');
  await press('确定');
  await refusedWith('请选择维修时间段');
  await press('8:00-10:00');
  // None of the refused attempts may have reached the back end.
  expect(host.sent(BOOK)).toEqual([]);

  await press('提交预约');
  expect(host.sent(BOOK)).toEqual([
    {
      appointmentPhoneNum: '0512-6275',
      channelDealersId: '2207',
      driverUserId: '102938475601',
      driverUserName: '13862471905',
      driverPhoneNum: '13862471905',
      repairType: '2',
      repairAddress: hefei.address,
      repairAddressLongitude: hefei.longitude,
      repairAddressLatitude: hefei.latitude,
      carNumber: truck.plateNumber,
      carRepairReason: '空调不制冷',
      annexList: [{fileUrl: photo('driving-licence')}],
      appointmentTimeStart: '2025-06-14 08:00:00',
      appointmentTimeEnd: '2025-06-14 10:00:00',
    },
  ]);
  // The text comes from the reply to the booking, and the empty list of pages shows that the form
  // has closed.
  expect(host.toasts.at(-1)).toBe('预约提交成功，请保持电话畅通');
  expect(pages()).toEqual([]);
});

// After the refusal only the slot is changed, so the second request proves that all the other
// entries were kept. Slot 8:00-10:00 gives a start of 08:00:00, and 10:00-12:00 one of 10:00:00.
test('a refused booking leaves the form as it is', async () => {
  host.backEnd.reply(BOOK, refuse('1001', '该时段已约满'));
  await open();
  await fillIn();
  await press('提交预约');
  screen.getByText('该时段已约满');
  await press('确定');
  expect(pages()).toEqual(['FillRepairOrderPage']);

  await press('10:00-12:00');
  host.backEnd.reply(BOOK, {});
  await press('提交预约');
  expect(host.sent(BOOK).map(body => body?.appointmentTimeStart)).toEqual([
    '2025-06-12 08:00:00',
    '2025-06-12 10:00:00',
  ]);
  // Where the vehicle stands goes along, also when it comes to the station.
  expect(host.sent(BOOK)[0]).toMatchObject({repairType: '1', repairAddress: suzhou.address});
});

// The delay is set only while the page opens, so it hits the request for the position and nothing
// later. The placeholder proves that no position has come yet; after the wait it has, and the
// chosen address must still stand.
test('a place that the driver has chosen stays when the phone finds its position', async () => {
  host.faults.late = 5000;
  await open();
  host.faults.late = 0;
  await press('外派维修');
  screen.getByText('请输入地址');
  await press('维修地址');
  await host.surface('map').press(hefei.address);
  await wait(5000);
  screen.getByText(hefei.address);
});

// The slow upload holds the booking back after the button is pressed. Going to the map during that
// time already counts as a change, so when the upload ends nothing is sent, and the driver has to
// submit again with the new address.
test('no mechanic is sent to the old address while the driver chooses another one', async () => {
  await open();
  uploadSlowly();
  await fillIn();
  await press('外派维修');
  await press('希望维修时间');
  await press('确定');
  await press('8:00-10:00');
  await press('提交预约');
  await goBack(); // closes the wait overlay
  await press('维修地址');
  await wait(5000);
  await host.surface('map').press(hefei.address);
  expect(host.sent(BOOK)).toEqual([]);
  screen.getByText('您刚修改了内容，请确认后重新提交');
  await press('确定');
  await press('提交预约');
  expect(host.sent(BOOK)).toMatchObject([{repairAddress: hefei.address}]);
});

// The back end answers with a different picture for each vehicle, so a test can tell whose licence
// is shown. The ids in asked() are in the order of the requests.
describe('the stored licence', () => {
  const licenceOf = (vehicleId: string) => photo(`licence-${vehicleId}`);
  const asked = () => host.sent(DETAILS).map(body => body?.vehicleId);

  beforeEach(async () => {
    host.backEnd.reply(DETAILS, ({vehicleId}) => ({triverPermitUrl: licenceOf(vehicleId)}));
    await open();
  });

  // Permission without a vehicle is refused and stays off. Once given, choosing the tractor
  // fetches its picture without another press. After it is withdrawn the truck is chosen again,
  // and the list of two ids proves that no third request went out.
  test('follows the vehicle as long as the driver allows it', async () => {
    await press('授权获取已上传行驶证图片');
    expect(host.toasts).toEqual(['请先选择车辆']);

    await chooseVehicle(truck.plateNumber);
    await press('授权获取已上传行驶证图片');
    picture(licenceOf(truck.vehicleId));
    await chooseVehicle(tractor.plateNumber);
    picture(licenceOf(tractor.vehicleId));

    await press('授权获取已上传行驶证图片');
    screen.getByText('上传行驶证图片');
    await chooseVehicle(truck.plateNumber);
    screen.getByText('上传行驶证图片');
    expect(asked()).toEqual([truck.vehicleId, tractor.vehicleId]);
  });

  // The form is submitted while the stored picture is still on its way, which marks the row as
  // missing. The arrival alone must remove that mark, without a press by the driver.
  test('is no longer called missing once it is there', async () => {
    await chooseVehicle(truck.plateNumber);
    host.faults.late = 3000;
    await press('授权获取已上传行驶证图片');
    await goBack(); // closes the wait overlay
    await press('提交预约');
    screen.getByText('请上传行驶证');
    await wait(3000);
    picture(licenceOf(truck.vehicleId));
    expect(screen.queryByText('请上传行驶证')).toBeNull();
  });

  // The truck's answer takes 5000 ms, and the delay is then lifted so that the tractor's answer
  // comes first. The late one belongs to a vehicle no longer chosen and must not replace the
  // driver's own photo.
  test('comes too late once the driver has chosen another vehicle', async () => {
    host.backEnd.reply(DETAILS, ({vehicleId}) =>
      vehicleId === truck.vehicleId ? {triverPermitUrl: licenceOf(vehicleId)} : {},
    );
    await takeLicence('/DCIM/mine.jpg');
    await chooseVehicle(truck.plateNumber);
    host.faults.late = 5000;
    await press('授权获取已上传行驶证图片');
    await goBack();
    host.faults.late = 0;
    await chooseVehicle(tractor.plateNumber);
    await wait(5000);
    expect(asked()).toEqual([truck.vehicleId, tractor.vehicleId]);
    picture(photo('mine'));
  });

  // Covers both ways of getting no stored picture: a successful reply without a url gives a toast,
  // a refusal gives a dialog. The driver's photo outlives both.
  test('does not take away what the driver has uploaded', async () => {
    await chooseVehicle(truck.plateNumber);
    await takeLicence('/DCIM/mine.jpg');
    host.backEnd.reply(DETAILS, {});
    await press('授权获取已上传行驶证图片');
    expect(host.toasts).toEqual(['该车辆没有已上传的行驶证图片，请自行上传']);
    picture(photo('mine'));
    host.backEnd.reply(DETAILS, refuse('1001', '车辆不存在'));
    await chooseVehicle(tractor.plateNumber);
    await press('确定');
    picture(photo('mine'));
  });
});

// No vehicle is chosen here, yet the refusal speaks of the failed upload: the picture is checked
// before the missing rows. Afterwards the photo is removed in two ways, from the viewer and with
// the button in the row, each of which asks first.
test('a licence photo that fails to upload is told, and another one can be looked at and deleted', async () => {
  await open();
  host.faults.network = 'down';
  await takeLicence('/DCIM/first.jpg');
  expect(host.toasts).toEqual(['上传失败，请检查网络后重试']);
  await press('提交预约');
  expect(host.toasts.at(-1)).toBe('有图片上传失败，请重试或删除后再提交');

  host.faults.network = 'up';
  await press('图片上传失败，重试');
  await press('查看图片');
  picture(photo('first'));
  screen.getByText('1 / 1');
  await press('删除');
  await press('取消');
  await press('删除');
  await press('确定');
  expect(pages()).toEqual(['FillRepairOrderPage']);
  screen.getByText('上传行驶证图片');

  await takeLicence('/DCIM/third.jpg');
  await press('清除');
  await press('确定');
  screen.getByText('上传行驶证图片');
});

// An empty list opens no sheet, only a toast with the page's own text.
test('without a vehicle to choose the driver is told so', async () => {
  host.backEnd.reply('mms-app/vehicle/queryVehicleList', {rootArray: []});
  await open();
  await press('车牌号');
  expect(host.toasts).toEqual(['暂未查询到相关车辆信息']);
});
