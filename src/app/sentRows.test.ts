import {users} from '../../host/backEnd/story/people';
import type {SourceKind} from '../../host/backEnd/story/sources';
import {chooseFirst, openSource, signContract} from '../../host/testing/bids';
import {topLayer} from '../../host/testing/layers';
import {host, press, type} from '../../host/testing/openScreen';
import {FormRow} from '../page/widget/form/FormRow';

interface Row {
  /** `payee`: whom a carrier picks for. */
  fill?: (label: string, payee: string) => Promise<void>;
  /** The fields of the request in which the row is sent. */
  field?: RegExp;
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
  // These rows are only read.
  拦标价: {},
  诚意金: {},
  // These rows stay as the form proposes them.
  兑换油品比例: {},
  我要平台预付服务: {},
  衡远红包: {},
};

const payees = {carrier: [users.carrier.memberName, users.boss.memberName], boss: [''], enterprise: ['']};

const forms: [page: string, role: keyof typeof payees, ...kinds: SourceKind[]][] = [
  ['OrderCyrPickingPage', 'carrier', 'perTon', 'batch'],
  ['OrderCyrPickingInvoicePage', 'carrier', 'invoice', 'batch'],
  ['OrderCyrContainerPickingPage', 'carrier', 'container'],
  ['OrderBossPickingPage', 'boss', 'perTon', 'batch'],
  ['OrderBossPickingInvoicePage', 'boss', 'invoice', 'batch'],
  ['OrderBossContainerPickingPage', 'boss', 'container'],
  ['OrderCysPickingPage', 'enterprise', 'perTon', 'batch'],
  ['OrderCysContainerPickingPage', 'enterprise', 'container'],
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

const cases = forms.flatMap(([page, role, ...kinds]) =>
  kinds.flatMap(kind => payees[role].map(name => [page, kind, name, role] as const)),
);

// Each kind of deal has a service of its own, which takes only what it declares.
test.each(cases)('every row that the user fills in goes out: %s, %s %s', async (page, kind, name, role) => {
  host.login = {...users[role]};
  host.backEnd.reply('oms-app/order/carrier/queryPresetPlanByHugeOrderId', {plans: []});
  await openSource(page, kind);
  const labels = topLayer()
    .findAll(({type: component}) => (component as unknown) === FormRow)
    .map(({props}) => String(props.label));
  for (const label of labels) {
    const row = rows[label];
    if (!row) throw new Error(`Add "${label}" to the rows of this test`);
    await row.fill?.(label, name);
  }
  for (const place of topLayer().withWords('我已阅读').keys()) await press('我已阅读', place);
  await press(page.includes('Offer') ? '提交期望运价' : '确认抢单');
  await signContract();

  const {path, body} = host.requests.filter(isDeal).at(-1) ?? {};
  if (!body) throw new Error(`Nothing was sent. The user sees: ${topLayer()}`);
  const sent = Object.keys(body).filter(name => body[name] !== '');
  const lost = labels.filter(label => {
    const field = rows[label]?.field;
    return field && !sent.some(name => field.test(name));
  });
  expect(lost.map(label => `${label} is not in ${path}`)).toEqual([]);
});
