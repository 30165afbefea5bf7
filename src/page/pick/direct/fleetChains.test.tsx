/*
 * Runs the checks on the forms of vehicle owners and enterprises, where titles, buttons or results
 * differ from the carrier's. A row scripts one reply, submits the filled form and compares the
 * dialog's message, title and buttons before it presses the last button and looks at the page on
 * top. Two tests at the end cover a failure that is told by a toast and a check that depends on
 * the kind of price.
 */
import {refuse, type Reply} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {host, openScreen, pages, press, screen, type} from '../../../../host/testing/openScreen';

/** The messages for vehicle owners and enterprises that differ from those for a carrier. */

const forms = {
  boss: 'OrderBossPickingPage',
  enterprise: 'OrderCysPickingPage',
};
const SIGNING = 'OrderPickSignContractPage';
const PICKED = 'OrderPickSuccessPage';
const FORM = '';

type Who = keyof typeof forms;

/**
 * The user has to be logged in before the screen opens, and the driver is chosen instead of a
 * vehicle. `freightType` is put over the sample's own value.
 */
const fill = async (who: Who, kind: SourceKind, freightType = '1') => {
  host.login = users[who];
  const order = {...sampleSource(kind), freightType};
  await openScreen(forms[who], {data: JSON.stringify(order), scene: 1}, () => {});
  await press('选择司机');
  await press('李志明');
  if (kind === 'batch') {
    await press('预计承载吨位(吨)');
    await press('2025-06-13');
    await type('承载吨位', '31.5');
    await press('确认承载吨位');
    // A batch order shows two boxes with this label. The index tells them apart: 1 is ticked here,
    // and 0 below for both kinds of order.
    await press('我已阅读', 1);
  }
  await press('我已阅读', 0);
};

/** Service, reply, the dialog's title, the buttons in it, of which the last is pressed, and where that leads. */
type Case = [
  who: Who,
  kind: SourceKind,
  service: string,
  reply: Reply,
  title: string,
  buttons: string[],
  leadsTo: string,
];

const msg = '请注意';
const note = (fields: object) => ({...fields, resultMsg: msg});
const refused = refuse('1111', msg);

/**
 * A check that lets the pick go on leads an owner to the signing page, but an enterprise straight
 * to the success page, since its steps hold no signature. The last button of a row is the one
 * pressed, so the order within `buttons` matters.
 */
const cases: Case[] = [
  ['boss', 'perTon', 'bossCarrierThreshildWarning', note({bossWarningType: '2'}), '提示', ['确定'], SIGNING],
  ['boss', 'perTon', 'bossCarrierThreshildWarning', note({bossWarningType: '3'}), '提示', ['确定'], FORM],
  ['boss', 'perTon', 'vehicleTransportCheck', refused, '提示', ['重新选择', '确认抢单'], SIGNING],
  ['boss', 'perTon', 'queryCarrierVehicleOwner', refused, '提示', ['确定'], FORM],
  [
    'boss',
    'perTon',
    'carrierThreshildWarning',
    note({WarningType: '2'}),
    '提示',
    ['取消', '我知道了'],
    SIGNING,
  ],
  ['boss', 'batch', 'queryPolicyCargoMoneyCheck', refused, '提示', ['确定'], FORM],
  [
    'enterprise',
    'perTon',
    'checkColdChainTransportation',
    note({controlCarFlag: '2'}),
    '提示',
    ['更换车辆', '我已知晓, 继续成交'],
    PICKED,
  ],
  ['enterprise', 'perTon', 'checkCarrierProfessionalCertificate', refused, '提示', ['确定'], FORM],
  ['enterprise', 'perTon', 'vehicleTransportCheck', refused, '温馨提示', ['重新选择', '确认抢单'], PICKED],
  ['enterprise', 'perTon', 'queryCarrierVehicleOwner', refused, '提示', ['取消', '更换车辆'], FORM],
  ['enterprise', 'batch', 'queryPolicyCargoMoneyCheck', refused, '温馨提示', ['我知道了'], FORM],
];

test.each(cases)('%s, %s order: %s %j', async (who, kind, service, reply, title, buttons, leadsTo) => {
  await fill(who, kind);
  host.backEnd.reply(`oms-app/carrier/common/${service}`, reply);
  await press('确认抢单');
  screen.getByText(msg);
  screen.getByText(title);
  // Looks for these labels whether they are expected or not, so an extra button fails as well as a
  // missing one. With ['取消', '更换车辆'] the labels '确定' and '我知道了' must be absent. Pairing the label
  // with the result makes a failure name the button.
  for (const button of ['取消', '确定', '我知道了', '更换车辆']) {
    expect([button, screen.queryByText(button) !== null]).toEqual([button, buttons.includes(button)]);
  }
  await press(buttons.at(-1) ?? '');
  expect(pages().at(-1)).toBe(leadsTo || forms[who]);
});

test('a driver whose certificate cannot be checked is told by a toast', async () => {
  await fill('boss', 'perTon');
  host.backEnd.reply('oms-app/carrier/common/checkCarrierProfessionalCertificate', refused);
  await press('确认抢单');
  // The same refusal opens a dialog for an enterprise. The exact array also shows that the owner
  // gets a single toast.
  expect(host.toasts).toEqual([msg]);
});

// The second value is the number of requests to the owner's limit: one for '1', none for '0'. Both
// go on to signing, so leaving the check out does not stop the pick.
test.each([
  ['1', 1],
  ['0', 0],
])('at a charter price, a part of an order has no limit of the owner: %s', async (freightType, asked) => {
  await fill('boss', 'batch', freightType);
  await press('确认抢单');
  expect(host.sent('oms-app/carrier/common/bossCarrierThreshildWarning')).toHaveLength(asked);
  expect(pages().at(-1)).toBe(SIGNING);
});
