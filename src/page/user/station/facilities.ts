import type {FacilityDetail, FacilityMember} from './stationRequests';

interface Facility {
  name: string;
  /** Where the station's detail speaks of it. */
  member: FacilityMember;
  icon: string;
  /** On the station's own screen, when it differs. */
  title?: string;
  describe?: (detail: FacilityDetail) => string;
}

const hours = ({businessHours}: FacilityDetail) => (businessHours ? `营业时间${businessHours}` : '');

const distance = ({distanceServiceStation}: FacilityDetail) =>
  Number(distanceServiceStation) ? `距服务站${distanceServiceStation}M` : '';

const hoursAndDistance = (detail: FacilityDetail) =>
  [hours(detail), distance(detail)].filter(Boolean).join('，');

/** What a service station can offer. The code of a facility is its position, counted from 1. */
export const facilities: Facility[] = [
  {
    name: '停车场',
    member: 'parkingLot',
    icon: 'service_spot',
    describe: ({parkingSpaceCount}) => (parkingSpaceCount ? `停车位${parkingSpaceCount}个` : ''),
  },
  {
    name: '休息室',
    member: 'lounge',
    icon: 'service_restroom',
    describe: () => '提供卡友临时休息、交流场所',
  },
  {name: '热水', member: 'hotWater', icon: 'service_water'},
  {name: '卫生间', member: 'toilet', icon: 'service_wc'},
  {name: '商店', member: 'store', icon: 'service_maket', describe: hoursAndDistance},
  {
    name: '司机厨房',
    member: 'driverKitchen',
    icon: 'service_kitchen',
    describe: () => '服务站提供灶具，卡友自备菜品',
  },
  {name: '自费餐饮', member: 'paidCatering', icon: 'service_food', describe: hoursAndDistance},
  {
    name: '车辆维修',
    member: 'vehicleMaintenance',
    icon: 'service_fix',
    describe: detail => {
      const opening = [detail.repairShopName, hours(detail)].filter(Boolean).join('：');
      return [opening, '洗车、保养、维修、配件、美容、道路救援', distance(detail)].filter(Boolean).join('，');
    },
  },
  {name: '住宿', title: '自费住宿', member: 'stay', icon: 'service_hotel'},
  {name: '加油站', member: 'gasStation', icon: 'serive_gas_station', describe: hoursAndDistance},
];
