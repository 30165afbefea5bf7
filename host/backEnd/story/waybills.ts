import {day} from './dates';
import {drivers} from './people';
import {places} from './places';
import {cargoes, goods} from './sources';
import {vehicles} from './vehicles';

/** How far a waybill is: to be loaded, on the way, unloaded, settled. */
export type WaybillState = 'picked' | 'shipped' | 'received' | 'paid';

type Carrying = Pick<(typeof vehicles)[number], 'vehicleId' | 'plateNumber'>;
type Driver = Pick<(typeof drivers)[number], 'userId' | 'name' | 'mobile'>;

/** An order that somebody has picked. */
export const waybill = <Order extends ReturnType<typeof goods>>(
  order: Order,
  {vehicleId, plateNumber}: Carrying,
  driver: Driver,
  pickedTime: string,
) => ({
  ...order,
  detailId: `${order.orderId}01`,
  state: 'picked' as WaybillState,
  vehicleId,
  plateNumber,
  driverUserId: driver.userId,
  driverName: driver.name,
  driverMobile: driver.mobile,
  /** The whole freight in yuan. */
  freight: Number(order.price) * (order.freightType === '0' ? 1 : Number(order.weight)),
  pickedTime,
  // Empty until then.
  shippedTime: '',
  receivedTime: '',
  paidTime: '',
  deliverWeight: '',
  receiveWeight: '',
});

export type Waybill = ReturnType<typeof waybill>;

const {suzhou, nanjing, hefei, zhengzhou, handan, guangzhou} = places;
const routes = [
  [suzhou, hefei],
  [nanjing, guangzhou],
  [hefei, zhengzhou],
  [zhengzhou, handan],
];

const past: [orderId: string, state: WaybillState, daysAgo: number][] = [
  ['102506120831045', 'picked', 0],
  ['102506120412772', 'picked', 0],
  ['102506111994499', 'shipped', 1],
  ['102506111576226', 'shipped', 1],
  ['102506100914027', 'received', 2],
  ['102506100739680', 'received', 3],
  ['102506081627731', 'received', 4],
  ['102506070903134', 'paid', 6],
  ['102506060684861', 'paid', 7],
  ['102506050466588', 'paid', 8],
  ['102506020758316', 'paid', 11],
  ['102505300230042', 'paid', 13],
  ['102505281411769', 'paid', 15],
  ['102505260893496', 'paid', 17],
];

/** The latest first. */
export const newWaybills = (): Waybill[] =>
  past.map(([orderId, state, daysAgo], index) => {
    const [from, to] = routes[index % routes.length];
    const order = goods(orderId, from, to, cargoes[index % cargoes.length]);
    const isWhole = index % 3 === 1;
    const price = isWhole ? '4600' : order.price;
    const isShipped = state !== 'picked';
    const isReceived = isShipped && state !== 'shipped';
    return {
      ...waybill(
        {...order, price, displayMoney: price, freightType: isWhole ? '0' : '1'},
        vehicles[index % 2],
        drivers[index % 2],
        day(-daysAgo, '07:40:12'),
      ),
      state,
      shippedTime: isShipped ? day(-daysAgo, '10:25:40') : '',
      receivedTime: isReceived ? day(1 - daysAgo, '15:08:31') : '',
      paidTime: state === 'paid' ? day(3 - daysAgo, '09:30:00') : '',
      deliverWeight: isShipped ? order.weight : '',
      receiveWeight: isReceived ? order.weight : '',
    };
  });
