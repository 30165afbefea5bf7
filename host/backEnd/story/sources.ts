import {day, inHours} from './dates';
import {shippers} from './people';
import {kilometres, type Place, places, route} from './places';

const {suzhou, nanjing, hefei, zhengzhou, handan, guangzhou} = places;

/** Goods with their usual weight in tons and price in yuan per ton. */
export const cargoes = [
  {name: '螺纹钢', packing: '捆扎', weight: '31.5', price: '128'},
  {name: '袋装小麦粉', packing: '袋装', weight: '30', price: '146'},
  {name: '瓷砖', packing: '托盘', weight: '32', price: '175'},
  {name: '瓶装饮用水', packing: '箱装', weight: '17.8', price: '112'},
];
const [steel, flour, tiles, water] = cargoes;

/** Small loads of one shipper, which share a vehicle. */
export const parcels = [
  {...water, weight: '4.2'},
  {...water, weight: '5.6'},
];

export const CONTAINER = '40英尺普柜';

/** How the kinds of orders differ on the wire. */
const kinds = {
  perTon: {},
  perVehicle: {freightType: '0'},
  /** Many vehicles share it. */
  batch: {sourceType: '2'},
  /** Goes to the best offer. */
  offer: {orderModel: '1'},
  multiStop: {},
  /** Priced by the box. */
  container: {goodsSource: '1', price: '1450', displayMoney: '1450'},
  carpool: {goodsSource: '2'},
  offline: {},
  /** The platform writes the invoice for the carrier. */
  invoice: {haveInvoice: '0'},
  tms: {modeType: '1'},
};

export type SourceKind = keyof typeof kinds;

/** What all orders have, picked or not. The names are those of the wire, so that a reply can hand it on as it is. */
export const newOrder = (
  kind: SourceKind,
  orderId: string,
  from: Place,
  to: Place,
  cargo: (typeof cargoes)[number],
) => {
  const {name, weight, price, packing} = cargo;
  const shipper = shippers[cargoes.findIndex(each => each.name === name)];
  const stops = kind === 'multiStop' ? [from, nanjing, to] : [from, to];
  return {
    kind,
    orderId,
    sourceId: `2${orderId.slice(1)}`,
    hugeOrderId: kind === 'batch' ? orderId : '',
    setId: '',
    ...route(from, to),
    /** Where it is loaded, and at last unloaded. */
    lines: stops.map(({address}, index) => ({lineId: `${orderId}${index + 1}`, address})),
    consignorUserId: shipper.userId,
    consignorCompany: shipper.company,
    consignorName: shipper.contact,
    consignorMobile: shipper.mobile,
    cargoName: name,
    allCargoName: `${name} ${weight}吨`,
    goodsDescription: `${name} ${weight}吨 ${packing} 9.6-13米 高栏/平板`,
    cargoArray: [{cargoId: `${orderId}71`, cargoName: name, cargoVersion: packing, unit: '1', weight}],
    /** In tons, else in cubic metres. */
    cargoCategory: '1',
    weight,
    vehicleWeight: weight,
    /** Of a container order. */
    boxes: '2',
    sourceType: '1',
    /** "0": taken at the price, "1": by offer. */
    orderModel: '0',
    /** "0": `price` is for the whole vehicle, else for a unit. */
    freightType: '1',
    price,
    displayMoney: price,
    goodsSource: '0',
    modeType: '2',
    haveInvoice: '1',
    ...kinds[kind],
  };
};

export type Order = ReturnType<typeof newOrder>;

/** For the whole order, in yuan. */
export const priceOf = ({
  kind,
  price,
  freightType,
  weight,
  boxes,
}: Pick<Order, 'kind' | 'price' | 'freightType' | 'weight' | 'boxes'>) => {
  if (freightType === '0') return Number(price);
  return Math.round(Number(price) * Number(kind === 'container' ? boxes : weight) * 100) / 100;
};

/** What is left of an order that is picked in parts. */
export const leftOf = (amount: number, unit: '吨' | '箱') => ({
  remainWeight: String(amount),
  remainWeightDescription: `剩余${amount}${unit}`,
});

/** When a batch order is to be loaded: tons, or vehicles where `planType` is 2. */
export const newPlans = () => [
  {planId: '7719024', planType: 1, planWeight: '315', remainWeight: '94.5', ...loadingDay(1)},
  {planId: '7719025', planType: 1, planWeight: '315', remainWeight: '141', ...loadingDay(2)},
  {
    planId: '7719026',
    planType: 2,
    planWeight: '12',
    remainWeight: '7',
    unitWeight: '31.5',
    ...loadingDay(3),
  },
];

const loadingDay = (offset: number) => {
  const planDay = day(offset);
  return {
    planDay,
    planDayStr: planDay,
    weekdayByDate: `周${'日一二三四五六'[new Date(planDay).getUTCDay()]}`,
  };
};

const source = (
  ...[kind, orderId, from, to, cargo, more = {}]: [...Parameters<typeof newOrder>, object?]
) => ({
  ...newOrder(kind, orderId, from, to, cargo),
  /** The carrier has named his price. */
  hasBid: false,
  bidMoney: '',
  remainWeight: cargo.weight,
  remainWeightDescription: '',
  distance: String(kilometres(suzhou, from)),
  delistOrderCountDown: inHours(2.4),
  validityTime: inHours(26),
  despatchStartTime: day(1, '08:00:00'),
  despatchEndTime: day(2, '18:00:00'),
  ...more,
});

type Source = ReturnType<typeof source>;

/** The orders that can be picked, at least one of each kind. The carrier is in Suzhou. */
export const newSources = (): Source[] => [
  source('perTon', '102506120831012', suzhou, hefei, steel, {
    priorSelectFlag: '1',
    priceIncreaseFlag: '1',
    advanceFlag: '1',
    advanceRatio: '30',
    receiptFlag: '1',
  }),
  source('offer', '102506120831027', suzhou, nanjing, water, {
    setId: '20250612000327',
    blockMoney: '130',
    expectTime: inHours(51.2),
    recommendFlag: '1',
    oilCardType: '2',
  }),
  source('batch', '102506120831031', suzhou, zhengzhou, steel, {
    setId: '20250612000318',
    weight: '1200',
    recommendFlag: '1',
    returnSourceFlag: '1',
    delistWeightProportion: '62',
    ...leftOf(456, '吨'),
  }),
  source('perVehicle', '102506120831048', nanjing, guangzhou, tiles, {
    price: '11800',
    displayMoney: '11800',
    bulkCargoFlag: '1',
    specifyFlag: '1',
  }),
  source('perTon', '102506120831053', hefei, suzhou, flour, {
    returnSourceFlag: '1',
    priceIncreaseFlag: '1',
    examineType: '2',
    delistOrderCountDown: inHours(27),
  }),
  source('offer', '102506120831069', nanjing, handan, tiles, {passValidity: '1'}),
  source('multiStop', '102506120831074', suzhou, zhengzhou, water),
  source('container', '102506120831082', suzhou, nanjing, tiles, {
    hugeOrderId: '102506120831082',
    sourceType: '2',
    ...leftOf(5, '箱'),
  }),
  source('carpool', '102506120831095', suzhou, hefei, parcels[0]),
  source('offline', '102506120831103', hefei, zhengzhou, flour, {orderModel: '1', blockMoney: '150'}),
  source('invoice', '102506120831118', suzhou, handan, steel),
  source('tms', '102506120831126', nanjing, hefei, steel, {pbCarrierUnitMoney: steel.price}),
];

/** One to open a screen with: `{data: JSON.stringify(sampleSource('perTon')), scene: 1}` */
export const sampleSource = (kind: SourceKind) => newSources().find(each => each.kind === kind)!;
