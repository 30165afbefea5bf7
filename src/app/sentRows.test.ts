import {enterprises, users} from '../../host/backEnd/story/people';
import type {SourceKind} from '../../host/backEnd/story/sources';
import {chooseFirst, offerPremium, openSource, signContract} from '../../host/testing/bids';
import {topLayer} from '../../host/testing/layers';
import {host, press, type} from '../../host/testing/openScreen';
import {FormRow, FormTextBox} from '../page/widget/form/FormRow';

const ROWS: unknown[] = [FormRow, FormTextBox];

interface Row {
  /** `payee`: whom a carrier picks for. */
  fill?: (label: string, payee: string) => Promise<void>;
  /** The fields of the request in which the row is sent. */
  field?: RegExp;
  /** The services for a higher price know no such field. */
  isUnknownToPremium?: boolean;
}

const choose =
  (...answers: string[]) =>
  async (label: string) => {
    for (const words of [label, ...answers]) await press(words);
  };
const enter = (text: string) => (label: string) => type(label, text);

/** Sent in no field: the login tells who it is. */
const payee: Row = {fill: (label, name) => choose(name, '确定')(label)};
const vehicle: Row = {fill: choose('豫N58206'), field: /^(vehicleId|plateNumber)$/};
const price: Row = {fill: enter('118'), field: /^carrierMoney$/};
const amount: Row = {fill: enter('31.5'), field: /^(heavy|expectWeight|weight)$/};
const validity: Row = {fill: chooseFirst, field: /^expectVali/};

const rows: Record<string, Row | undefined> = {
  摘牌人: payee,
  报价人: payee,
  选择司机: {fill: choose('李志明'), field: /^driver(UserId|Mobile)$/},
  选择我的车辆: vehicle,
  承运车辆: vehicle,
  单价: price,
  '单价(不含税)': price,
  预计承载吨位: amount,
  '预计承载吨位(吨)': amount,
  预计承载箱数: {fill: () => press('增加'), field: amount.field},
  报价有效期: validity,
  请选择时间范围: validity,
  预计到厂需要时长: {fill: chooseFirst, field: /^arriveTime$/},
  预计到厂时间: {fill: chooseFirst, field: /^arrivalTime$/},
  车辆可装载吨位: {fill: enter('31.5'), field: /^vehicleLoad$/},
  预计装货时间: {
    fill: choose('22时', '确定'),
    field: /^expectedDespatchTimeStr$/,
    isUnknownToPremium: true,
  },
  // These rows are only read.
  拦标价: {},
  诚意金: {},
  // These rows stay as the form proposes them.
  兑换油品比例: {},
  我要平台预付服务: {},
  衡远红包: {},
};

type Role = 'carrier' | 'boss' | 'enterprise';

const forms: [page: string, role: Role, ...kinds: SourceKind[]][] = [
  ['OrderCyrPickingPage', 'carrier', 'perTon', 'batch'],
  ['OrderCyrPickingInvoicePage', 'carrier', 'invoice', 'batch'],
  ['OrderCyrContainerPickingPage', 'carrier', 'container'],
  ['OrderBossPickingPage', 'boss', 'perTon', 'batch'],
  ['OrderBossPickingInvoicePage', 'boss', 'invoice', 'batch'],
  ['OrderBossContainerPickingPage', 'boss', 'container'],
  ['OrderCysPickingPage', 'enterprise', 'perTon', 'batch'],
  ['OrderCysContainerPickingPage', 'enterprise', 'container'],
  ['OrderCyrMultiPickingPage', 'carrier', 'multiStop'],
  ['OrderBossMultiPickingPage', 'boss', 'multiStop'],
  ['OrderCysMultiPickingPage', 'enterprise', 'multiStop'],
  ['OrderCyrZeroAssumePickingPage', 'carrier', 'carpool'],
  ['OrderBossZeroAssumePickingPage', 'boss', 'carpool'],
  ['OrderCysZeroAssumePickingPage', 'enterprise', 'carpool'],
  ['GrabOrdersPage', 'carrier', 'offline'],
  ['OrderCyrOfferPage', 'carrier', 'offer', 'batch'],
  ['OrderCyrOfferInvoicePage', 'carrier', 'invoice', 'batch'],
  ['OrderCyrReferralOfferPage', 'carrier', 'offer', 'batch'],
  ['OrderCyrMindOfferPage', 'carrier', 'offer', 'batch'],
  ['OrderCyrOfflineOfferPage', 'carrier', 'offline'],
  ['OrderBossOfferPage', 'boss', 'offer', 'batch'],
  ['OrderBossOfferInvoicePage', 'boss', 'invoice', 'batch'],
  ['OrderBossReferralOfferPage', 'boss', 'offer', 'batch'],
  ['OrderBossOfferMindPage', 'boss', 'offer', 'batch'],
  ['OrderOfflineBossOfferPage', 'boss', 'offline'],
  ['OrderCysOfferPage', 'enterprise', 'offer', 'batch'],
  ['OrderOfflineCysOfferPage', 'enterprise', 'offline'],
];

/** Takes an order or bids on it. */
const isDeal = ({path}: {path: string}) => /\/(?!query|check)\w*(delist|bid|bidding|order)$/i.test(path);

/** Here a carrier may also pick for an enterprise, and everybody may ask for a higher price. */
const isDirectPick = (page: string) => /^Order(Cyr|Boss|Cys)(Multi)?PickingPage$/.test(page);

/** For whom a carrier can pick. Each has services of his own. */
const payeesOf = (page: string, kind: SourceKind) => [
  kind === 'carpool' ? '自己承运' : users.carrier.memberName,
  users.boss.memberName,
  ...(isDirectPick(page) ? [enterprises[0].company] : []),
];

const buttonsOf = (page: string) => {
  if (page.includes('Offer')) return ['提交期望运价'];
  return isDirectPick(page) ? ['确认抢单', '我要加价'] : ['确认抢单'];
};

const cases = forms.flatMap(([page, role, ...kinds]) =>
  kinds.flatMap(kind =>
    (role === 'carrier' ? payeesOf(page, kind) : ['']).flatMap(name =>
      buttonsOf(page).map(button => [button, page, kind, name, role] as const),
    ),
  ),
);

// Each kind of deal has a service of its own, which takes only what it declares.
test.each(cases)(
  'every row that the user fills in goes out: %s, %s, %s %s',
  async (button, page, kind, name, role) => {
    host.login = {...users[role]};
    host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
    // Only such orders ask when the vehicle will load.
    host.backEnd.reply('oms-app/order/common/queryDelistSpecialOrderInfo', {specialOrderType: '1'});
    await openSource(page, kind, {premiumBidEntry: '1'});
    const labels = topLayer()
      .findAll(({type: component}) => ROWS.includes(component))
      .map(({props}) => String(props.label));
    for (const label of labels) {
      const row = rows[label];
      if (!row) throw new Error(`Add "${label}" to the rows of this test`);
      // The orders of a carpool have their vehicle.
      if (kind !== 'carpool' || row !== vehicle) await row.fill?.(label, name);
    }
    for (const place of topLayer().withWords('我已阅读').keys()) await press('我已阅读', place);
    await (button === '我要加价' ? offerPremium() : press(button));
    await signContract();

    const {path, body} = host.requests.filter(isDeal).at(-1) ?? {};
    if (!body) throw new Error(`Nothing was sent. The user sees: ${topLayer()}`);
    const sent = Object.keys(body).filter(name => body[name] !== '');
    const lost = labels.filter(label => {
      const {field, isUnknownToPremium} = rows[label] ?? {};
      if (!field || (isUnknownToPremium && button === '我要加价')) return false;
      return !sent.some(name => field.test(name));
    });
    expect(lost.map(label => `${label} is not in ${path}`)).toEqual([]);
  },
);
