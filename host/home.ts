/*
 * Turns the orders of the host's story into choices on its screens and opens the page that belongs
 * to the one chosen. nextOf derives a label, a page and its data from an order's kind and state;
 * showOrders wraps that into functions that read the story afresh whenever they run, and show
 * opens what was picked. showHome leads to these lists and to fixed pages, or only to
 * certification for a new carrier.
 */
import type {ScreenName} from '../src/core/navigation/ScreenName';
import type {SourceKind} from './backEnd/story/sources';
import type {Story} from './backEnd/story/Story';
import {users} from './backEnd/story/people';
import type {HostApp} from './HostApp';

/** The host's own screens from which a carrier goes on to those of the app: his home, and the lists of his orders. */

interface Next {
  label: string;
  page: ScreenName;
  data?: object;
}

type Order = Story['sources'][number] | Story['waybills'][number];

/**
 * Keyed by user type. nextOf takes 'Cyr' for a type without an entry, so a new type needs one here
 * only if it has pages of its own.
 */
const roles: Record<string, 'Cyr' | 'Boss' | 'Cys'> = {
  [users.boss.userType]: 'Boss',
  [users.enterprise.userType]: 'Cys',
};

/** The forms for those kinds of orders that all carriers can pick. */
const pickForms = {
  perTon: 'PickingPage',
  perVehicle: 'PickingPage',
  batch: 'PickingPage',
  multiStop: 'MultiPickingPage',
  container: 'ContainerPickingPage',
  carpool: 'ZeroAssumePickingPage',
  offer: 'OfferPage',
} as const;

/**
 * Only the exceptions stand here and in the table below; nextOf falls back to the plain page for
 * the other kinds.
 */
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

/** What a carrier can do with an order now, if anything. */
const nextOf = (order: Order, userType = ''): Next | undefined => {
  const {kind, orderId, sourceId, lines} = order;
  // The state property is what tells a waybill from a source, so a source must never gain one. A
  // source whose kind has no form yields nothing, and lists then leave it out.
  if (!('state' in order)) {
    if (!(kind in pickForms)) return undefined;
    // The page name is put together from role and form: a boss with a multiStop source gets Order
    // + Boss + MultiPickingPage. A new form therefore needs a page for each of the three roles.
    const form = pickForms[kind as keyof typeof pickForms];
    return {
      label: kind === 'offer' ? '去报价' : '去抢单',
      page: `Order${roles[userType] ?? 'Cyr'}${form}`,
      data: {data: JSON.stringify(order), scene: 1},
    };
  }
  const {state, detailId} = order;
  const data = {orderId, detailId, sourceId};
  if (state === 'picked') {
    const page = shipmentForms[kind] ?? 'ShipmentsPage';
    // The shipment takes the last line but one and the receipt below takes the last: with two
    // lines these are indexes 0 and 1. An order with a single line gets an undefined lineId here.
    return {label: '确认发货', page, data: {...data, lineId: lines.at(-2)?.lineId}};
  }
  if (state === 'shipped') {
    const page = receiptForms[kind] ?? 'BillNormalPage';
    return {label: '确认卸货', page, data: {...data, lineId: lines.at(-1)?.lineId}};
  }
  // Any other state, such as paid, offers no step.
  return undefined;
};

/**
 * Each answer carries its whole Next as value, so the callback needs no second lookup. Without a
 * chosen value nothing is opened.
 */
const show = (host: HostApp, title: string, nexts: Next[], details?: object) =>
  host.show<Next>(
    {kind: 'screen', title, details, answers: nexts.map(next => ({label: next.label, value: next}))},
    next => next && host.open(next.page, next.data),
  );

const showOrders =
  (title: string, ordersOf: (story: Story) => Order[], leadOn = nextOf) =>
  (host: HostApp) => {
    // The empty array returned for an order without a next step makes flatMap drop it from the
    // list.
    const nexts = ordersOf(host.backEnd.story).flatMap(order => {
      const next = leadOn(order, host.login?.userType);
      const {orderId, despatchCity, deliverCity, allCargoName} = order;
      const left = 'remainWeightDescription' in order ? order.remainWeightDescription : '';
      const label = `${despatchCity} → ${deliverCity} ${allCargoName} ${left}`.trim();
      // The spread comes first so that the route and number replace the action's label. Only
      // showOrder, which passes the Next on unchanged, shows a label such as 去抢单.
      return next ? {...next, label: `${label}\n${orderId}`} : [];
    });
    show(host, title, nexts);
  };

export const showSources = showOrders('货源列表', ({sources}) => sources);
export const showShipments = showOrders('待发货运单', ({waybills}) =>
  waybills.filter(({state}) => state === 'picked'),
);
export const showReceipts = showOrders('待收货运单', ({waybills}) =>
  waybills.filter(({state}) => state === 'shipped'),
);
/**
 * Its own leadOn takes the place of nextOf, so each unpaid waybill gets an entry whatever its
 * kind, a received one included.
 */
const showBreaches = showOrders(
  '运单违约',
  ({waybills}) => waybills.filter(({state}) => state !== 'paid'),
  ({orderId}) => ({label: '违约', page: 'OrderViolateListPage', data: {orderId}}),
);

interface Details {
  orderId?: string;
  /** The number of an order, or of a set of orders. */
  extra_order_id_string?: string;
}

export const showOrder = (host: HostApp, details: Details, title = '运单详情') => {
  // The set's number wins over orderId. The default applies only to undefined, so an empty string
  // given as extra_order_id_string does not fall back to orderId.
  const {orderId, extra_order_id_string: number = orderId ?? ''} = details;
  const {story} = host.backEnd;
  // Sets are tried before single orders. The check on setId keeps a source without a set from
  // matching when the number is missing as well.
  const order = story.sources.find(({setId}) => setId && setId === number) ?? story.order(number);
  const next = nextOf(order, host.login?.userType);
  show(host, title, next ? [next] : [], details);
};

const certification: [string, ScreenName][] = [['去认证', 'CyrAuthAllPage']];
const own: [string, ScreenName][] = [
  ['账单管理', 'ReconciliationManagerPage'],
  ['钱包', 'WalletScreenPage'],
  ['装卸费', 'StevedoreListPage'],
  ['保障理赔', 'ApplyProtectionMainPage'],
  ['违约管理', 'OrderViolateMainPage'],
  ['签约运力', 'ContractCapacityPage'],
];

/** `onLeave`: the person goes back from there. */
export const showHome = (host: HostApp, onLeave: () => void) => {
  const isNew = host.login?.userType === users.newCarrier.userType;
  const lists = isNew
    ? []
    : [
        {label: '货源列表', value: () => showSources(host)},
        {label: '待发货运单', value: () => showShipments(host)},
        {label: '待收货运单', value: () => showReceipts(host)},
        {label: '运单违约', value: () => showBreaches(host)},
      ];
  const pages = (isNew ? certification : own).map(([label, page]) => ({
    label,
    value: () => host.open(page),
  }));
  // The answers' values are functions, so choosing one just calls it. The default parameter makes
  // onLeave run when no value comes back.
  host.show<() => void>({kind: 'screen', title: '首页', answers: [...lists, ...pages]}, (go = onLeave) =>
    go(),
  );
};
