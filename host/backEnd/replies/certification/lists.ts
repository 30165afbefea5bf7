/*
 * Answers queries about licences that expire and accepts their renewal. One status variable stands
 * for the user's own expiring licence, while the licences of vehicles are kept in the story's
 * vehicle objects. Renewing writes to one or the other, and the lists and pending counts are
 * computed from both on each request, so they change right after it.
 */
import {type Inputs, refuse, type Replies} from '../../reply';
import {certified} from '../../story/people';
import {photo} from '../../story/photos';
import type {Story} from '../../story/Story';
import {licencePictures} from './pictures';

/**
 * Statuses not named here, such as '0' and '6', get an empty text.
 */
const statusNames: Record<string, string> = {'2': '即将过期', '3': '已过期'};

/**
 * Whatever differs from '0' counts as pending, including statuses without a text.
 */
const isPending = ({licenseStatus}: {licenseStatus: string}) => licenseStatus !== '0';

const own = (licenseCode: string, licenseName: string, licenseType: string, licenseStatus: string) => ({
  licenseCode,
  licenseName,
  licenseType,
  licenseStatus,
  licenseStatusText: statusNames[licenseStatus] ?? '',
  urlList: licencePictures(licenseType),
});

/**
 * Only code 204 has a type of its own; the other vehicle licences share 200006, so renewing that
 * type settles all of them on the vehicle at once.
 */
const typeOf = ({licenseCode}: {licenseCode: string}) => (licenseCode === '204' ? '200001' : '200006');

/** The licences of the user and of his vehicles. */
export const licenceListReplies = (story: Story): Replies => {
  // What was given for a certification is valid for years.
  let lastStatus = story.hasPast ? '2' : '0';

  /** Nobody examines it here: it is valid at once. */
  const renew = ({picUrlList, targetId}: Inputs) => {
    // Only the first picture decides what is renewed, and an empty list would throw. A targetId on
    // the picture takes precedence over the one on the request.
    const [{type, targetId: id = targetId}] = picUrlList;
    const vehicle = story.vehicles.find(({vehicleId}) => vehicleId === id);
    // An id that belongs to no vehicle is taken to mean the user himself.
    if (!vehicle) lastStatus = '0';
    else {
      for (const licence of vehicle.licences) if (typeOf(licence) === type) licence.licenseStatus = '0';
      // Must follow the loop: the vehicle is unfrozen only once none of its licences is pending,
      // so with two expiring types the first renewal leaves freezeType as it was.
      if (!vehicle.licences.some(isPending)) vehicle.freezeType = '0';
    }
    return {resultMsg: '提交成功，请等待审核'};
  };

  return {
    'mms-app/member/queryMemberLicenseList': () => {
      const {userType = ''} = story.user;
      // A user type listed in certified gets status 3 and no licences. The others get company
      // papers for type '3' or a driver's papers, and in either set lastStatus marks the one that
      // expires.
      if (userType in certified) return {status: 3, licenseList: []};
      return {
        status: 0,
        licenseList:
          userType === '3'
            ? [
                own('104', '营业执照', '400001', lastStatus),
                own('106', '道路运输经营许可证', '400002', '0'),
                own('107', '法人身份证', '100001', '0'),
              ]
            : [
                own('101', '身份证', '100001', '0'),
                own('102', '驾驶证', '200004', '6'),
                own('103', '从业资格证', '100011', lastStatus),
              ],
      };
    },
    'mms-app/vehicle/queryMemberVehicleLicenseList': () => ({
      vehicleList: story.vehicles.map(({vehicleId, plateNumber, freezeType, licences}) => ({
        vehicleId,
        plateNumber,
        status: freezeType === '1' ? 2 : 0,
        vehicleLicensePendingNum: licences.filter(isPending).length,
      })),
    }),
    'mms-app/member/queryLicensePendingNum': () => ({
      memberLicensePendingNum: isPending({licenseStatus: lastStatus}) ? 1 : 0,
      vehicleLicensePendingNum: story.vehicles.flatMap(({licences}) => licences).filter(isPending).length,
    }),
    'mms-app/vehicle/queryMemberVehicleLicense': ({vehicleId}) => {
      // An unknown id falls back to the first vehicle, so the refusal comes only when the story
      // has no vehicles.
      const vehicle = story.vehicles.find(each => each.vehicleId === vehicleId) ?? story.vehicles[0];
      if (!vehicle) return refuse('1111', '未查询到该车辆');
      const {plateNumber, vehicleType, freezeType, licences} = vehicle;
      const common = {targetId: vehicle.vehicleId, licensePlateNumber: plateNumber};
      // The entry with code 213 is made for this reply alone and isn't in vehicle.licences. The
      // pending counts therefore leave it out, and a renewal doesn't change its status.
      return {
        plateNumber,
        vehicleFlag: vehicleType.includes('牵引') ? '2' : '1',
        status: freezeType === '1' ? 2 : 0,
        ownFlag: '0',
        backup1: '0',
        licenseList: [
          ...licences.map(licence => {
            const licenseType = typeOf(licence);
            return {
              ...common,
              ...licence,
              licenseType,
              licenseStatusText: statusNames[licence.licenseStatus] ?? '',
              urlList: licencePictures(licenseType),
            };
          }),
          {
            ...common,
            licenseCode: '213',
            licenseName: '车辆证明材料',
            licenseType: '200015',
            licenseStatus: '2',
            licenseStatusText: '即将过期',
            proofPicturePrompt: '请在到期前更新租赁证明',
          },
        ],
      };
    },
    'mms-app/system/file/getOssTempUrl': ({fileName}) => ({data: photo(String(fileName))}),
    'mms-app/member/uploadLicenseInfo': {},
    'mms-app/member/uploadExpireDateLicense': renew,
    'mms-app/vehicle/saveColdMachineInfo': {},
    'mms-app/member/checkLogisticsRefrigeratedTruck': {isPass: true},
    'mms-app/vehicle/isShowVehicleTypeTip': {data: 'A2'},
    'mms-app/vehicle/ifDriverLicenseAuditing': {data: '0'},
    'mms-app/vehicle/carrier/add': {resultMsg: '添加成功，请等待审核'},
    'mms-app/vehicle/logistics/add': {},
    'mms-app/vehicle/carrierBoss/add': {resultMsg: '添加成功，请等待审核'},
  };
};
