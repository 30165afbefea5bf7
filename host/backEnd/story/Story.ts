import type {ELogin} from '../../../src/core/host/OpenNativeModule';
import {type Account, emptyAccount, newAccount, trade} from './account';
import {newCertification} from './certification';
import {now} from './dates';
import {certified, drivers, users} from './people';
import {protection} from './protection';
import {prepayment} from './prepayment';
import {newRatings} from './ratings';
import {leftOf, newPlans, newSources, priceOf} from './sources';
import {newVehicle, newVehicles, vehicles} from './vehicles';
import {crew, dueOf, newWaybill, newWaybills, type Waybill, type WaybillState} from './waybills';

/** Who carries an order and how much of it, as the app sends it with a pick. */
interface Deal {
  vehicleId?: string;
  driverUserId?: string;
  /** An enterprise names its driver by this. */
  driverMobile?: string;
  /** The part of a batch order in tons, or the boxes of a container order. */
  heavy?: string;
  /** The loading plan that the part belongs to. */
  planId?: string;
  platformDispatchMoney?: string;
  /** "1": he buys the protection. */
  carrierPolicyFlag?: string;
  personalAccidentPolicyFlag?: string;
  serviceFeePolicyFlag?: string;
  /** The red envelopes that he spends on it, with a comma between them. */
  userCouponIds?: string;
}

const protectionsOf = (deal: Deal) =>
  (deal.carrierPolicyFlag === '1' ? protection.cargo : 0) |
  (deal.personalAccidentPolicyFlag === '1' ? protection.person : 0) |
  (deal.serviceFeePolicyFlag === '1' ? protection.freight : 0);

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
  vehicles: ReturnType<typeof newVehicles>;
  /** Who drives for the vehicle owner or the enterprise. */
  drivers = [...drivers];
  /** The orders that can be picked. */
  sources = newSources();
  /** Of the batch order. */
  plans = newPlans();
  /** The latest first. */
  waybills: Waybill[];
  /** Cancelled orders. What is told of them still names the shipper. */
  private readonly cancelled: Waybill[] = [];
  account: Account;
  readonly spentCoupons = new Set<string>();
  readonly ratings = newRatings();
  /** The addresses of the contracts that he has signed in the host's web view. */
  readonly signedPages: string[] = [];
  certification = newCertification();
  /** False for a user who is not certified yet, or sells for the platform: he has carried nothing so far. */
  readonly hasPast: boolean;

  constructor(private readonly signedIn: () => ELogin | null = () => users.carrier) {
    this.hasPast = Object.values(certified).includes(this.user.userType);
    this.vehicles = this.hasPast ? newVehicles() : [];
    this.waybills = this.hasPast ? newWaybills(this.driver) : [];
    this.account = this.hasPast
      ? newAccount(this.waybills.filter(({state}) => state === 'paid'))
      : emptyAccount();
  }

  get user(): ELogin {
    return this.signedIn() ?? users.carrier;
  }

  /** Who drives what he picks: the user himself, unless he has others drive for him. */
  private get driver() {
    const {userId = '', userType, memberName: name = '', mobile = ''} = this.user;
    return userType === users.carrier.userType ? {userId, name, mobile} : undefined;
  }

  certify() {
    const {user} = this;
    if (user.userType === users.newCarrier.userType) this.vehicles = this.ownVehicles();
    // Nobody examines here what an owner adds, so he has his fleet at once.
    else if (!this.vehicles.length) this.vehicles = newVehicles();
    user.userType = certified[user.userType ?? ''] ?? user.userType;
    return {};
  }

  /** A driver goes on with the vehicle that he gave, if any. */
  private ownVehicles() {
    const {vehicleId, plateNumber, vehicleFlag} = this.certification.vehicle;
    const vehicleType = vehicleFlag === '2' ? '重型半挂牵引车' : '重型厢式货车';
    const own = {...vehicles[0], vehicleId, plateNumber, vehicleType, driverUserId: this.user.userId ?? ''};
    return plateNumber ? [newVehicle(own)] : [];
  }

  source(orderId: string) {
    return this.sources.find(each => each.orderId === orderId);
  }

  waybill(orderId: string) {
    return this.waybills.find(each => each.orderId === orderId);
  }

  /** For what can be asked of any order: picked or not, and the latest one for an unknown number. */
  order(number: string) {
    const isMeant = ({orderId, sourceId}: Pick<Waybill, 'orderId' | 'sourceId'>) =>
      [orderId, sourceId].includes(number);
    const known = [...this.waybills, ...this.sources, ...this.cancelled];
    return known.find(isMeant) ?? known[0];
  }

  pick(orderId: string, deal: Deal = {}): Waybill | undefined {
    const {heavy, planId, platformDispatchMoney = '0', userCouponIds = ''} = deal;
    const source = this.source(orderId);
    if (!source) return undefined;
    const {vehicle, driver} = this.crewOf(deal);

    const isContainer = source.kind === 'container';
    const isShared = isContainer || source.kind === 'batch';
    const weight = (!isContainer && isShared && heavy) || source.vehicleWeight;
    const boxes = heavy || source.boxes;
    const [taken, unit] = isContainer ? ([boxes, '箱'] as const) : ([weight, '吨'] as const);
    const left = isShared ? Number(source.remainWeight) - Number(taken) : 0;
    if (left < 0) return undefined;
    const plan = this.plans.find(each => each.planId === planId);
    if (plan)
      plan.remainWeight = String(Number(plan.remainWeight) - (plan.planType === 2 ? 1 : Number(weight)));
    if (left > 0) Object.assign(source, leftOf(left, unit));
    else this.sources = this.sources.filter(each => each !== source);

    // Each part is a waybill of its own.
    const part = {
      orderId: `10${Date.now() + this.waybills.length}`,
      weight,
      boxes,
      allCargoName: `${source.cargoName} ${taken}${unit}`,
      cargoArray: source.cargoArray.map(cargo => ({...cargo, weight})),
    };
    const picked = {
      ...newWaybill({...source, ...(isShared && part)}, vehicle, driver, now()),
      platformDispatchMoney,
      productType: protectionsOf(deal),
      isForOwner: Boolean(this.user.carrierBossId),
    };
    this.waybills.unshift(picked);
    for (const coupon of userCouponIds.split(',')) this.spentCoupons.add(coupon);
    return picked;
  }

  private crewOf({vehicleId, driverUserId, driverMobile}: Deal) {
    const vehicle = this.vehicles.find(each => each.vehicleId === vehicleId) ?? this.vehicles[0];
    const driver =
      this.driver ??
      this.drivers.find(({userId, mobile}) => userId === driverUserId || mobile === driverMobile) ??
      drivers.find(({userId}) => userId === vehicle.driverUserId) ??
      drivers[0];
    return {vehicle, driver};
  }

  /** An owner has another of his drivers, or another vehicle, carry it. */
  assign(orderId: string, deal: Deal) {
    const waybill = this.waybill(orderId);
    const {vehicle, driver} = this.crewOf(deal);
    if (waybill) Object.assign(waybill, crew(vehicle, driver));
    return waybill;
  }

  /** The carrier and the shipper have agreed that it is not carried. */
  cancel(orderId: string) {
    const waybill = this.waybill(orderId);
    if (!waybill) return;
    this.waybills = this.waybills.filter(each => each !== waybill);
    this.cancelled.push(waybill);
  }

  isProtected(orderId: string, kind: keyof typeof protection) {
    return ((this.waybill(orderId)?.productType ?? 0) & protection[kind]) !== 0;
  }

  /** He buys another protection for an order that he has picked. */
  protect(orderId: string, kind: keyof typeof protection) {
    const waybill = this.waybill(orderId);
    if (waybill) waybill.productType |= protection[kind];
    return {};
  }

  /** The carrier has done what he had to do at one of several stops. Tells whether all of it is loaded, or unloaded. */
  passStop(orderId: string, lineId: string) {
    const waybill = this.waybill(orderId);
    if (!waybill) return false;
    const {lines, state} = waybill;
    waybill.stopsDone = lines.findIndex(line => line.lineId === lineId) + 1;
    return waybill.stopsDone >= (state === 'picked' ? lines.length - 1 : lines.length);
  }

  ship(orderId: string, deliverWeight?: string) {
    const shipped = this.advance(orderId, 'picked', 'shipped');
    return (
      shipped &&
      Object.assign(shipped, {
        shippedTime: now(),
        deliverWeight: deliverWeight || shipped.weight,
        stopsDone: shipped.lines.length - 1,
      })
    );
  }

  /** The platform pays a part of the freight before it is earned. */
  prepay(orderId: string) {
    const waybill = this.waybill(orderId);
    if (!waybill || waybill.isForOwner || waybill.prepaid) return;
    waybill.prepaid = Math.round(priceOf(waybill) * Number(prepayment.ratio)) / 100;
    trade(this.account, waybill.prepaid, '运费预付', orderId);
    trade(this.account, -Number(prepayment.fee), '预付服务费', orderId);
  }

  receive(orderId: string, receiveWeight?: string) {
    const received = this.advance(orderId, 'shipped', 'received');
    const weight = receiveWeight || received?.deliverWeight;
    return received && Object.assign(received, {receivedTime: now(), receiveWeight: weight});
  }

  pay(orderId: string) {
    const paid = this.advance(orderId, 'received', 'paid');
    if (paid && !paid.isForOwner) trade(this.account, dueOf(paid), '运费结算', orderId);
    return paid && Object.assign(paid, {paidTime: now()});
  }

  private advance(orderId: string, from: WaybillState, to: WaybillState) {
    const found = this.waybill(orderId);
    if (found?.state !== from) return undefined;
    found.state = to;
    return found;
  }
}
