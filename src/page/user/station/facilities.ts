import {TextUtils} from '../../../core/utils/TextUtils';
import type {FacilityDetail, FacilityMember} from './stationRequests';

interface Facility {
  /** By which the back end knows it in lists. */
  code: number;
  name: string;
  /** Where a station's detail speaks of it. */
  member: FacilityMember;
  icon: string;
  /** On the station's own screen, when it differs from the name. */
  title?: string;
  describe?: (detail: FacilityDetail) => string;
}

/** A value with the words around it; nothing without a value. */
const phrase = (before: string, value: unknown, after = '') =>
  TextUtils.isEmpty(value) ? '' : before + value + after;

/** 0 stands for a shop at the station itself. */
const metres = ({distanceServiceStation: distance}: FacilityDetail) =>
  Number(distance) === 0 ? '' : distance;

const describeShop = (detail: FacilityDetail) =>
  phrase('营业时间', detail.businessHours) + phrase('，距服务站', metres(detail), 'M');

/** What a service station can offer. */
export const facilities: Facility[] = [
  {
    code: 1,
    name: '停车场',
    member: 'parkingLot',
    icon: 'service_spot',
    describe: ({parkingSpaceCount}) => phrase('停车位', parkingSpaceCount, '个'),
  },
  {
    code: 2,
    name: '休息室',
    member: 'lounge',
    icon: 'service_restroom',
    describe: () => '提供卡友临时休息、交流场所',
  },
  {code: 3, name: '热水', member: 'hotWater', icon: 'service_water'},
  {code: 4, name: '卫生间', member: 'toilet', icon: 'service_wc'},
  {code: 5, name: '商店', member: 'store', icon: 'service_maket', describe: describeShop},
  {
    code: 6,
    name: '司机厨房',
    member: 'driverKitchen',
    icon: 'service_kitchen',
    describe: () => '服务站提供灶具，卡友自备菜品',
  },
  {code: 7, name: '自费餐饮', member: 'paidCatering', icon: 'service_food', describe: describeShop},
  {
    code: 8,
    name: '车辆维修',
    member: 'vehicleMaintenance',
    icon: 'service_fix',
    describe: detail =>
      phrase('', detail.repairShopName, '：') +
      phrase('营业时间', detail.businessHours) +
      '，洗车、保养、维修、配件、美容、道路救援' +
      phrase('，距服务站', metres(detail), 'M'),
  },
  {code: 9, name: '住宿', title: '自费住宿', member: 'stay', icon: 'service_hotel'},
  {
    code: 10,
    name: '加油站',
    member: 'gasStation',
    icon: 'serive_gas_station',
    describe: detail =>
      phrase('营业时间', detail.businessHours, '，') + phrase('距服务站', metres(detail), 'M'),
  },
];
