import type {HostLogin} from '../../../src/core/host/OpenNativeModule';
import {newAccount, trade} from './account';
import {now} from './dates';
import {drivers, users} from './people';
import {newSources} from './sources';
import {newVehicles} from './vehicles';
import {newWaybill, newWaybills, type Waybill, type WaybillState} from './waybills';

/** Who carries an order and how much of it, as the app sends it with a pick. */
interface Deal {
  vehicleId?: string;
  driverUserId?: string;
  /** An enterprise names its driver by this. */
  driverMobile?: string;
  /** The part of a batch order, in tons. */
  heavy?: string;
}

/**
 * What all replies tell of: the same orders, vehicles and money. What one screen changes here the others then show.
 *
 *   'oms-app/order/carrier/carrierOrderDelist': ({orderId, ...deal}) =>
 *     story.pick(orderId, deal) ?? refuse('1111', '该货源已被他人摘单'),
 *
 * An operation answers undefined when the order isn't at the stage for it. The records have the names of the wire. A
 * feature that needs another field adds it where the record is made.
 */
export class Story {
  vehicles = newVehicles();
  /** The orders that can be picked. */
  sources = newSources();
  /** The latest first. */
  waybills = newWaybills();
  account = newAccount(this.waybills.filter(({state}) => state === 'paid'));

  constructor(private readonly signedIn: () => HostLogin | null = () => users.carrier) {}

  get user(): HostLogin {
    return this.signedIn() ?? users.carrier;
  }

  source(orderId: string) {
    return this.sources.find(each => each.orderId === orderId);
  }

  waybill(orderId: string) {
    return this.waybills.find(each => each.orderId === orderId);
  }

  /** For what can be asked of any order: picked or not, and the latest waybill for an unknown number. */
  order(number: string) {
    const isMeant = ({orderId, sourceId}: Pick<Waybill, 'orderId' | 'sourceId'>) =>
      [orderId, sourceId].includes(number);
    return this.waybills.find(isMeant) ?? this.sources.find(isMeant) ?? this.waybills[0];
  }

  pick(orderId: string, {vehicleId, driverUserId, driverMobile, heavy}: Deal = {}): Waybill | undefined {
    const source = this.source(orderId);
    if (!source) return undefined;
    const vehicle = this.vehicles.find(each => each.vehicleId === vehicleId) ?? this.vehicles[0];
    const driver =
      drivers.find(({userId, mobile}) => userId === driverUserId || mobile === driverMobile) ??
      drivers.find(({userId}) => userId === vehicle.driverUserId) ??
      drivers[0];

    const isBatch = source.kind === 'batch';
    const weight = (isBatch && heavy) || source.vehicleWeight;
    const left = isBatch ? Number(source.remainWeight) - Number(weight) : 0;
    if (left > 0) source.remainWeight = String(left);
    else this.sources = this.sources.filter(each => each !== source);

    // Each part of a batch order is a waybill of its own.
    const number = isBatch ? `10${Date.now() + this.waybills.length}` : orderId;
    const picked = newWaybill({...source, orderId: number, weight}, vehicle, driver, now());
    this.waybills.unshift(picked);
    return picked;
  }

  ship(orderId: string, deliverWeight?: string) {
    const shipped = this.advance(orderId, 'picked', 'shipped');
    return (
      shipped && Object.assign(shipped, {shippedTime: now(), deliverWeight: deliverWeight || shipped.weight})
    );
  }

  receive(orderId: string, receiveWeight?: string) {
    const received = this.advance(orderId, 'shipped', 'received');
    const weight = receiveWeight || received?.deliverWeight;
    return received && Object.assign(received, {receivedTime: now(), receiveWeight: weight});
  }

  pay(orderId: string) {
    const paid = this.advance(orderId, 'received', 'paid');
    if (paid) trade(this.account, paid.freight, '运费结算', orderId);
    return paid && Object.assign(paid, {paidTime: now()});
  }

  private advance(orderId: string, from: WaybillState, to: WaybillState) {
    const found = this.waybill(orderId);
    if (found?.state !== from) return undefined;
    found.state = to;
    return found;
  }
}
