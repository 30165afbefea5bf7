import {paged, type Inputs, type Replies} from '../../reply';
import {cargoes, day, places} from '../../samples';

type Place = (typeof places)[keyof typeof places];

const HOUR = 3_600_000;
const [steel, flour, tiles, water] = cargoes;

const inHours = (hours: number) => String(Date.now() + hours * HOUR);

const source = (
  orderId: string,
  from: Place,
  to: Place,
  cargo: (typeof cargoes)[number],
  kilometres: [toLoading: string, route: string],
  more: object = {},
) => ({
  orderId,
  setId: '',
  sourceType: '1',
  orderModel: '0',
  freightType: '1',
  cargoCategory: '1',
  goodsSource: '0',
  goodsDescription: `${cargo.name} ${cargo.weight}吨 ${cargo.packing} 9.6-13米 高栏/平板`,
  price: cargo.price,
  nowTime: String(Date.now()),
  delistOrderCountDown: inHours(2.4),
  validityTime: inHours(26),
  despatchStartTime: day(0, '14:00:00'),
  despatchEndTime: day(1, '12:00:00'),
  despatchPro: from.province,
  despatchCity: from.city,
  despatchDis: from.district,
  despatchPlace: from.address.slice((from.province + from.city + from.district).length),
  deliverPro: to.province,
  deliverCity: to.city,
  deliverDis: to.district,
  deliverPlace: to.address.slice((to.province + to.city + to.district).length),
  distance: kilometres[0],
  totalDistance: kilometres[1],
  ...more,
});

/** Orders that suit a carrier who is in Suzhou. */
export const recommendedSources = () => [
  source('102506120831012', places.suzhou, places.hefei, steel, ['6.4', '402'], {
    priorSelectFlag: '1',
    priceIncreaseFlag: '1',
    advanceFlag: '1',
    advanceRatio: '30',
    receiptFlag: '1',
  }),
  source('102506120831027', places.suzhou, places.nanjing, water, ['11.8', '218'], {
    orderModel: '1',
    freightType: '0',
    expectTime: inHours(51.2),
    recommendFlag: '1',
    oilCardType: '2',
  }),
  source('102506120831031', places.suzhou, places.zhengzhou, steel, ['18.2', '893'], {
    sourceType: '2',
    setId: '20250612000318',
    recommendFlag: '1',
    returnSourceFlag: '1',
    delistWeightProportion: '62',
    remainWeight: '456',
    remainWeightDescription: '剩余456吨',
  }),
  source('102506120831048', places.nanjing, places.guangzhou, tiles, ['203', '1386'], {
    freightType: '0',
    price: '11800',
    bulkCargoFlag: '1',
    specifyFlag: '1',
  }),
  source('102506120831053', places.hefei, places.suzhou, flour, ['396', '402'], {
    returnSourceFlag: '1',
    priceIncreaseFlag: '1',
    examineType: '2',
    delistOrderCountDown: inHours(27),
  }),
  source('102506120831069', places.nanjing, places.handan, tiles, ['209', '871'], {
    orderModel: '1',
    passValidity: '1',
  }),
];

const page = (body: Inputs) => paged(body, recommendedSources());

export const recommendReplies = (): Replies => ({
  'oms-app/carrier/common/queryFlyingOrderControl': {flyingOrderState: '0'},
  // After a pick, after a receipt, the exclusive recommendations, and the loads of a round trip.
  'oms-app/order/source/queryBackGoodsOrderList': page,
  'oms-app/order/source/queryCarrierRecommendOrder': page,
  'oms-app/order/source/queryOrderSourceOfExclusive': page,
  'oms-app/order/source/queryCorvelReturnOrderSource': page,
});
