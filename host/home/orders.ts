/*
 * Derives from an order the actions open to the carrier and turns each into an answer with a card,
 * ready for a screen or a section of the home surface. A source goes through pickActions and a
 * waybill through waybillActions, while cardOf describes either. The answer's value is a Next,
 * which show hands to host.open. The role comes from the login and the ratings from the story,
 * both read anew on each call.
 */
import type {ScreenName} from '../../src/core/navigation/ScreenName';
import {yuan} from '../backEnd/story/account';
import {users} from '../backEnd/story/people';
import {priceOf, type SourceKind} from '../backEnd/story/sources';
import type {Story} from '../backEnd/story/Story';
import type {Waybill} from '../backEnd/story/waybills';
import type {HostApp} from '../HostApp';
import type {Answer, OrderCard} from '../Surface';

/** The host's lists of orders, each with the screens of the app in which the carrier goes on with it. */

export interface Next {
  page: ScreenName;
  data?: object;
}

type Source = Story['sources'][number];
type Order = Source | Waybill;

const roles: Record<string, 'Cyr' | 'Boss' | 'Cys'> = {
  [users.boss.userType]: 'Boss',
  [users.newBoss.userType]: 'Boss',
  [users.enterprise.userType]: 'Cys',
  [users.newEnterprise.userType]: 'Cys',
};

/**
 * Without a login, or with a user type not in the table, the role is Cyr.
 */
export const roleOf = ({login}: HostApp) => roles[login?.userType ?? ''] ?? 'Cyr';

type Role = ReturnType<typeof roleOf>;

/**
 * A kind without a form here gets no pick actions, so its sources do not appear in the lists.
 */
const pickForms: Partial<Record<SourceKind, string>> = {
  perTon: 'PickingPage',
  perVehicle: 'PickingPage',
  batch: 'PickingPage',
  multiStop: 'MultiPickingPage',
  container: 'ContainerPickingPage',
  carpool: 'ZeroAssumePickingPage',
  offer: 'OfferPage',
  invoice: 'PickingInvoicePage',
  tms: 'PickingTMSPage',
};

/** An enterprise has no forms for these. */
const forPeople: SourceKind[] = ['invoice', 'tms'];

const shipmentForms: Partial<Record<SourceKind, ScreenName>> = {
  multiStop: 'ShipmentsMultiPage',
  carpool: 'ShipmentsZeroPage',
  tms: 'ShipmentsTrnPage',
};

const receiptForms: Partial<Record<SourceKind, ScreenName>> = {
  multiStop: 'BillMultiPage',
  carpool: 'BillZeroAssumePage',
  tms: 'BillNormalTrnPage',
};

type Action = [label: string, next: Next];

const pickActions = (order: Source, role: Role): Action[] => {
  const form = pickForms[order.kind];
  if (!form || (role === 'Cys' && forPeople.includes(order.kind))) return [];
  const data = {data: JSON.stringify(order), scene: 1, premiumBidEntry: '1'};
  // A boss with a tms source gets OrderBossPickingTMSPage. The cast keeps the compiler from
  // checking the joined name, so a new form or role has to be matched by hand with a ScreenName,
  // or left out as forPeople does.
  const page = `Order${role}${form}` as ScreenName;
  // A bid already made is settled before the kind is looked at: the one action left is to change
  // it, on the same page with an extra action field.
  if (order.hasBid) return [['修改报价', {page, data: {...data, action: 'offer_again'}}]];
  const label = order.kind === 'offer' ? '去报价' : '去抢单';
  const pick: Action = [label, {page, data}];
  if (order.kind !== 'batch') return [pick];
  // Picking stays last, since the last button stands for the next step.
  return [['预约装货', {page: 'SourceReservationInfoPage', data: {orderId: order.orderId}}], pick];
};

/** What the carrier can do with a waybill, the next step last. */
const waybillActions = (waybill: Waybill, role: Role, isRated: boolean): Action[] => {
  const {orderId, detailId, sourceId, kind, state, lines, stopsDone} = waybill;
  // stopsDone serves as an index into lines: with 1 stop done the form gets the id of the second
  // line. Once it reaches the number of lines, lineId is undefined.
  const data = {orderId, detailId, sourceId, lineId: lines[stopsDone]?.lineId};
  const cancel: Action = ['违约', {page: 'OrderViolateListPage', data: {orderId}}];
  const assign: Action = [
    '指派司机',
    {page: 'SpecifiedVehicleDriverActivity', data: {exreaData: JSON.stringify({orderId})}},
  ];
  // The breach is offered only while the waybill is picked or shipped, and assigning a driver only
  // to a boss before shipment. The default case takes paid waybills, where the rating decides
  // between viewing and giving one.
  switch (state) {
    case 'picked':
      return [
        cancel,
        ...(role === 'Boss' ? [assign] : []),
        ['确认发货', {page: shipmentForms[kind] ?? 'ShipmentsPage', data}],
      ];
    case 'shipped':
      return [cancel, ['确认卸货', {page: receiptForms[kind] ?? 'BillNormalPage', data}]];
    case 'received':
      return [['确认账单', {page: 'ReconciliationManagerPage'}]];
    default:
      return isRated
        ? [['查看评价', {page: 'EvaluateDetailPage', data: {orderId}}]]
        : [['去评价', {page: 'EvaluatePage', data: {orderId}}]];
  }
};

const states = {picked: '待装货', shipped: '运输中', received: '待结算', paid: '已结算'};

/**
 * Only freight type '0' goes without the unit; other types are shown per ton.
 */
const unitOf = ({freightType}: Order) => (freightType === '0' ? '' : '/吨');

const bidOf = (order: Order) =>
  'hasBid' in order && order.hasBid ? `已报价${order.bidMoney}元${unitOf(order)}` : '等您报价';

const cardOf = (order: Order): OrderCard => {
  const isBid = order.kind === 'offer';
  // A batch source shows its price with the unit, while a batch waybill shows the amount from
  // priceOf. A batch source with price 85 and freight type '1' thus reads ¥85/吨. Offers never
  // count as priced here and show the state of the bid instead.
  const isPriced = !isBid && ('state' in order || order.kind !== 'batch');
  return {
    number: order.orderId,
    from: `${order.despatchCity}${order.despatchDis}`,
    to: `${order.deliverCity}${order.deliverDis}`,
    cargo: order.allCargoName,
    price: isBid ? bidOf(order) : isPriced ? `¥${yuan(priceOf(order))}` : `¥${order.price}${unitOf(order)}`,
    notes:
      'state' in order
        ? [states[order.state], order.plateNumber, order.driverName]
        : [`全程${order.totalDistance}公里`, order.remainWeightDescription || `距您${order.distance}公里`],
  };
};

/** The orders with their buttons, of which the last is what comes next. */
export const orderAnswers = (host: HostApp, orders: Order[]): Answer[] => {
  const role = roleOf(host);
  const {ratings} = host.backEnd.story;
  // An order with two actions gives two answers that share one card object, and an order with none
  // vanishes from the result.
  return orders.flatMap(found => {
    const order = cardOf(found);
    const actions =
      'state' in found ? waybillActions(found, role, found.orderId in ratings) : pickActions(found, role);
    // The order's number in the label keeps buttons of different orders apart. The home test
    // presses 去抢单 102506120831012 by exactly this text, so a change of format breaks it.
    return actions.map(([action, value]) => ({label: `${action} ${found.orderId}`, value, order}));
  });
};

/** The waybills in these states. */
export const inState = (host: HostApp, ...wanted: Waybill['state'][]) =>
  host.backEnd.story.waybills.filter(({state}) => wanted.includes(state));

/**
 * Nothing opens when the callback receives no value.
 */
const show = (host: HostApp, title: string, orders: Order[], details?: object) =>
  host.show<Next>(
    {kind: 'screen', title, details, answers: orderAnswers(host, orders)},
    next => next && host.open(next.page, next.data),
  );

export const showSources = (host: HostApp) => show(host, '货源列表', host.backEnd.story.sources);
export const showShipments = (host: HostApp) => show(host, '待发货运单', inState(host, 'picked'));
export const showReceipts = (host: HostApp) => show(host, '待收货运单', inState(host, 'shipped'));

interface Details {
  orderId?: string;
  /** The number of an order, or of a set of orders. */
  extra_order_id_string?: string;
}

export const showOrder = (host: HostApp, details: Details, title = '运单详情') => {
  const {orderId, extra_order_id_string: number = orderId ?? ''} = details;
  const {story} = host.backEnd;
  // A set's number finds the first source of that set; only then is the number taken for a single
  // order. The check on setId keeps sources without a set from matching an absent number.
  const order = story.sources.find(({setId}) => setId && setId === number) ?? story.order(number);
  show(host, title, [order], details);
};
