import {day, past} from './dates';
import {drivers} from './people';
import {places} from './places';
import {protection} from './protection';
import {cargoes, newOrder, type Order, parcels, priceOf, type SourceKind} from './sources';
import {vehicles} from './vehicles';

/** How far a waybill is: to be loaded, on the way, unloaded, settled. */
export type WaybillState = 'picked' | 'shipped' | 'received' | 'paid';

type Carrying = Pick<(typeof vehicles)[number], 'vehicleId' | 'plateNumber'>;
type Driver = Pick<(typeof drivers)[number], 'userId' | 'name' | 'mobile'>;

/** Who carries an order. */
export const crew = ({vehicleId, plateNumber}: Carrying, {userId, name, mobile}: Driver) => ({
  vehicleId,
  plateNumber,
  driverUserId: userId,
  driverName: name,
  driverMobile: mobile,
});

/** An order that somebody has picked. */
export const newWaybill = (order: Order, vehicle: Carrying, driver: Driver, pickedTime: string) => ({
  ...order,
  detailId: `${order.orderId}01`,
  state: 'picked' as WaybillState,
  /** What the platform keeps of the freight for its dispatch, in yuan. */
  platformDispatchMoney: '0',
  /** The protections bought with it. */
  productType: 0,
  /** A driver took it for his vehicle owner, who gets the freight. */
  isForOwner: false,
  ...crew(vehicle, driver),
  pickedTime,
  // Empty until then.
  shippedTime: '',
  receivedTime: '',
  paidTime: '',
  deliverWeight: '',
  receiveWeight: '',
  /** How many of its `lines` are behind him. */
  stopsDone: 0,
  /** What the carrier had of the freight before he unloaded, in yuan. */
  prepaid: 0,
});

export type Waybill = ReturnType<typeof newWaybill>;

/** What the driver gets, in yuan: for what was unloaded, or is to be. */
export const freightOf = (waybill: Waybill) =>
  priceOf({...waybill, weight: waybill.receiveWeight || waybill.deliverWeight || waybill.weight}) -
  Number(waybill.platformDispatchMoney);

/** What of it is still to be paid. */
export const dueOf = (waybill: Waybill) => Math.round((freightOf(waybill) - waybill.prepaid) * 100) / 100;

const {suzhou, hefei, zhengzhou, handan} = places;
const routes = [
  [suzhou, hefei],
  [hefei, suzhou],
  [hefei, zhengzhou],
  [zhengzhou, handan],
];

const protections: Record<string, number> = {
  102506111994499: protection.cargo | protection.person | protection.freight,
  102506111576226: protection.person,
  102506120412772: protection.freight | protection.person,
};

const carried: [orderId: string, kind: SourceKind, state: WaybillState, daysAgo: number][] = [
  ['102506120831045', 'perTon', 'picked', 0],
  ['102506120412772', 'perVehicle', 'picked', 0],
  ['102506120350618', 'multiStop', 'picked', 0],
  ['102506120327094', 'container', 'picked', 0],
  ['102506120301553', 'carpool', 'picked', 0],
  ['102506120300927', 'carpool', 'picked', 0],
  ['102506120248316', 'tms', 'picked', 0],
  ['102506111994499', 'perTon', 'shipped', 1],
  ['102506111576226', 'perVehicle', 'shipped', 1],
  ['102506111450872', 'container', 'shipped', 1],
  ['102506111339405', 'multiStop', 'shipped', 1],
  ['102506111302268', 'carpool', 'shipped', 1],
  ['102506111268830', 'tms', 'shipped', 1],
  ['102506111260315', 'carpool', 'shipped', 1],
  ['102506100914027', 'perTon', 'received', 2],
  ['102506100877415', 'multiStop', 'received', 2],
  ['102506081627731', 'carpool', 'received', 4],
  ['102506070903134', 'perVehicle', 'paid', 6],
  ['102506050466588', 'perTon', 'paid', 8],
  ['102506020758316', 'perTon', 'paid', 11],
  ['102505300230042', 'perVehicle', 'paid', 13],
  ['102505260893496', 'perTon', 'paid', 17],
];

/** The latest first. All are carried by this driver, or else by the drivers of a vehicle owner or an enterprise. */
export const newWaybills = (driver?: Driver): Waybill[] =>
  carried.map(([orderId, kind, state, daysAgo], index) => {
    const isParcel = kind === 'carpool';
    const [from, to] = routes[isParcel ? 0 : index % routes.length];
    const cargo = isParcel ? parcels[index % 2] : cargoes[index % cargoes.length];
    const order = newOrder(kind, orderId, from, to, cargo);
    const charter = String(Math.round(Number(order.totalDistance) * 0.087) * 100);
    const price = kind === 'perVehicle' ? charter : order.price;
    const isShipped = state !== 'picked';
    const isReceived = isShipped && state !== 'shipped';
    return {
      ...newWaybill(
        {...order, price, displayMoney: price},
        vehicles[index % 2],
        driver ?? drivers[index % 2],
        // The latest first, too.
        past(daysAgo, `07:${58 - (index % 7) * 7}:12`),
      ),
      state,
      productType: protections[orderId] ?? 0,
      shippedTime: isShipped ? past(daysAgo, '10:25:40') : '',
      receivedTime: isReceived ? day(1 - daysAgo, '15:08:31') : '',
      paidTime: state === 'paid' ? day(3 - daysAgo, '09:30:00') : '',
      deliverWeight: isShipped ? order.weight : '',
      receiveWeight: isReceived ? order.weight : '',
      stopsDone: isReceived ? order.lines.length : isShipped ? order.lines.length - 1 : 0,
    };
  });
