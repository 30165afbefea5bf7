/*
 * Serves the service station search, a station's detail and the price lists from constant data.
 * The numeric facility codes tie the first two together: the search filters on them, and the
 * detail turns the same codes into "1" or "0" flags per section. Nothing is changed by a request,
 * so calls may come in any order.
 */
import {paged, refuse, type Replies} from '../../reply';
import {photo} from '../../story/photos';
import {places} from '../../story/places';

const station = (
  channelDealersId: string,
  channelDealersName: string,
  {longitude, latitude, address}: (typeof places)[keyof typeof places],
  distance: number,
  facilities: number[],
  openPreBookMaintenanceFlag: string,
  picture: string,
) => ({
  channelDealersId,
  channelDealersName,
  serviceStationAddress: address,
  mobileLon: longitude,
  mobileLat: latitude,
  fileUrls: [photo(picture), photo('truck-park')],
  facilities,
  distance,
  vehicleMaintenance: {openPreBookMaintenance: {openPreBookMaintenanceFlag}},
});

/**
 * Listed by rising distance. The search filters without sorting, so the order here is the order of
 * its results.
 */
const stations = [
  station('2207', '苏州唯亭重卡服务站', places.suzhou, 4, [1, 2, 3, 4, 5, 8, 9, 10], '1', 'service-station'),
  station('2218', '南京秣陵卡友之家', places.nanjing, 92, [1, 2, 4, 7, 8], '1', 'lounge'),
  station('2231', '合肥撮镇商用车维修中心', places.hefei, 340, [1, 3, 8], '1', 'repair-shop'),
  station('2246', '郑州郑庵物流园加油站', places.zhengzhou, 812, [4, 5, 10], '0', 'service-station'),
  station('2259', '邯郸永年标准件市场停车场', places.handan, 907, [1, 4], '0', 'truck-park'),
];

const services = [
  {serviceName: '更换机油机滤', transportPrice: '680.00', unitDesc: '次'},
  {serviceName: '四轮定位', transportPrice: '320.00', unitDesc: '次'},
  {serviceName: '更换刹车片（后桥）', transportPrice: '260.00', unitDesc: '轴'},
  {serviceName: '补胎', transportPrice: '80.00', unitDesc: '条'},
  {serviceName: '道路救援（50公里内）', transportPrice: '500.00', unitDesc: '次'},
  {serviceName: '更换离合器片', transportPrice: '900.00', unitDesc: '次'},
];

const materials = [
  {
    serviceName: '机油滤清器',
    transportPrice: '78.00',
    unitDesc: '个',
    patternCode: 'VG61000070005',
    brandName: '曼牌',
  },
  {
    serviceName: '柴机油 CI-4 15W-40',
    transportPrice: '398.00',
    unitDesc: '18升',
    patternCode: 'CI4-1540',
    brandName: '长城',
  },
  {
    serviceName: '后刹车片',
    transportPrice: '145.00',
    unitDesc: '副',
    patternCode: 'WG9100440029',
    brandName: '菲罗多',
  },
];

export const stationReplies = (): Replies => ({
  'mms-app/vehicle/crm/queryServiceStationV2': body => {
    // An absent name becomes the empty text, which every station name includes, and an absent
    // facility list passes every station.
    const {channelDealersName = '', leDistance, facility = []} = body;
    // All three conditions must hold, and a station needs every requested facility, not just one.
    // A leDistance of "100" keeps 2207 (4) and 2218 (92); facility [2, 7] keeps 2218 alone, since
    // 2207 has no 7.
    const found = stations.filter(
      each =>
        each.channelDealersName.includes(channelDealersName) &&
        (!leDistance || each.distance <= Number(leDistance)) &&
        facility.every((code: number) => each.facilities.includes(code)),
    );
    return paged(body, found);
  },

  'mms-app/vehicle/crm/getServiceStationDetail': ({channelDealersId}) => {
    const found = stations.find(each => each.channelDealersId === channelDealersId);
    if (!found) return refuse('1111', '未查询到该服务站');
    // Gives an object rather than a bare flag, so a section can either be it or spread it among
    // its other fields. For 2246 with [4, 5, 10], offers(5) has "1" and offers(1) has "0".
    const offers = (code: number) => ({provideFlag: found.facilities.includes(code) ? '1' : '0'});
    const nearby = {businessHours: '8:00-20:00', distanceServiceStation: '120'};
    // The station is spread first so that the fuller vehicleMaintenance below replaces its short
    // one. That section spreads the short one again, which keeps the station's own booking flag.
    return {
      data: {
        ...found,
        serviceStationId: `7${channelDealersId}`,
        rescueCall: '13912640583',
        detailAddress: found.serviceStationAddress,
        parkingLot: {...offers(1), parkingSpaceCount: '86', fileUrls: [photo('truck-park')]},
        lounge: {...offers(2), fileUrls: [photo('lounge')]},
        hotWater: offers(3),
        toilet: offers(4),
        store: {...offers(5), ...nearby},
        driverKitchen: offers(6),
        paidCatering: {...offers(7), ...nearby},
        vehicleMaintenance: {
          provideFlag: '1',
          ...found.vehicleMaintenance,
          repairShopName: '顺达汽修',
          businessHours: '7:30-21:00',
          repairMerchandiseFlag: offers(8).provideFlag,
          fileUrls: [photo('repair-shop'), photo('truck-rear')],
        },
        stay: offers(9),
        gasStation: {...offers(10), businessHours: '全天', distanceServiceStation: '60'},
      },
    };
  },

  'mms-app/vehicle/crm/queryServiceStationMerchandise': body =>
    paged(body, body.expenseTypeQueryFlag === '1' ? services : materials),
});
