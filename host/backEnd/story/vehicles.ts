import {day} from './dates';
import {drivers} from './people';

const [wang, li, zhang] = drivers;

/** Load in tons, length in metres. Each with the driver who drives it. */
export const vehicles = [
  {
    vehicleId: '560017820341',
    plateNumber: '苏E7K931',
    vehicleType: '重型厢式货车',
    vehicleLength: '13',
    vehicleLoad: '32',
    driverUserId: wang.userId,
    backup5: '2',
  },
  {
    vehicleId: '560017820355',
    plateNumber: '豫N58206',
    vehicleType: '重型半挂牵引车',
    vehicleLength: '13',
    vehicleLoad: '32',
    driverUserId: li.userId,
  },
  {
    vehicleId: '560017820368',
    plateNumber: '冀D3Q617',
    vehicleType: '重型仓栅式货车',
    vehicleLength: '13.5',
    vehicleLoad: '33',
    driverUserId: zhang.userId,
  },
  {
    vehicleId: '560017820372',
    plateNumber: '皖AD08815',
    vehicleType: '中型厢式货车',
    vehicleLength: '6.8',
    vehicleLoad: '8',
    driverUserId: '',
  },
];

/** Whatever else a paper holds, the screens that show it add. */
export const newVehicle = (vehicle: (typeof vehicles)[number]) => ({
  ...vehicle,
  fuelType: '2',
  emissionStandard: '国六',
  examineType: '1',
  examineNewType: '4',
  freezeType: '0',
  isAvailable: '1',
  licences: [
    {
      licenseCode: vehicle.vehicleType.includes('牵引') ? '201' : '202',
      licenseName: '行驶证',
      licenseStatus: '0',
      expireDate: day(412),
    },
    {licenseCode: '204', licenseName: '道路运输证', licenseStatus: '0', expireDate: day(655)},
  ],
});

type Vehicle = ReturnType<typeof newVehicle>;

/**
 * The third is frozen, since its driving licence has run out. The fourth one's road transport certificate runs out
 * soon.
 */
export const newVehicles = (): Vehicle[] => {
  const all = vehicles.map(newVehicle);
  all[2].freezeType = '1';
  Object.assign(all[2].licences[0], {licenseStatus: '3', expireDate: day(-6)});
  Object.assign(all[3].licences[1], {licenseStatus: '2', expireDate: day(9)});
  return all;
};
