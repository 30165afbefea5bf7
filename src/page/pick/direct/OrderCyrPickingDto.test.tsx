/*
 * Runs the carrier's pick form against one scripted service reply at a time. A row of the tables
 * names the service, its reply, the button to press in the dialog that follows, and the page that
 * must be on top afterwards. The signing page on top means that the check let the pick go on, the
 * form means that it stopped it, and another page means that the user was led away to mend
 * something. The two tests at the end go through longer paths that do not fit a row.
 */
import {refuse, type Reply} from '../../../../host/backEnd/reply';
import {sampleSource, type SourceKind} from '../../../../host/backEnd/story/sources';
import {host, openScreen, pages, press, screen, type} from '../../../../host/testing/openScreen';

const FORM = 'OrderCyrPickingPage';
const SIGNING = 'OrderPickSignContractPage';

/** The form, filled in as far as the checks need it. */
const fill = async (kind: SourceKind) => {
  await openScreen(FORM, {data: JSON.stringify(sampleSource(kind)), scene: 1}, () => {});
  await press('选择我的车辆');
  await press('豫N58206');
  // A batch order also needs a date, a tonnage and the ticked agreement before it can be
  // submitted. For the other kind a vehicle is enough, so filling ends here.
  if (kind !== 'batch') return;
  await press('预计承载吨位(吨)');
  await press('2025-06-13');
  await type('承载吨位', '31.5');
  await press('确认承载吨位');
  await press(screen.getByRole('checkbox', {name: '我已阅读'}));
};

/** Service, reply, the button that the user presses, and the screen that he then has before him. */
type Case = [service: string, reply: Reply, button: string, leadsTo: string];

const msg = '请注意';
/**
 * The text is spread in last, so it wins over a `resultMsg` among the fields. The tests find the
 * dialog by this text, whichever service it came from.
 */
const note = (fields: object) => ({...fields, resultMsg: msg});

/**
 * Rows with the same service and reply press different buttons of one dialog: after
 * `refuse('1111', msg)` from the transport check, '确认抢单' goes on to signing while '重新选择' stays on
 * the form.
 */
const single: Case[] = [
  [
    'order/exception/queryTmsDelistCarCorvelCheck',
    note({isTmsCorvelDelistFlag: '1'}),
    '我知道了，继续提交',
    SIGNING,
  ],
  ['carrier/common/queryCarrierDelistLimitRadius', note({delistLimitRadiusState: '1'}), '我知道了', SIGNING],
  ['carrier/common/checkPersonVehiclePhoto', note({canContinueFlag: '1'}), '继续摘单', SIGNING],
  [
    'carrier/common/checkPersonVehiclePhoto',
    note({canContinueFlag: '1'}),
    '立刻上传',
    'PersonPhotoGroupPage',
  ],
  ['carrier/common/queryCarrierDelistConsignorLimit', note({checkBasisBackOrderFlag: '1'}), '我知道了', FORM],
  ['carrier/common/queryCheckOrderMobileLimit', note({mobileLimitFlag: '1'}), '我知道了', FORM],
  [
    'carrier/common/queryCheckBindBankCard',
    note({bindBankCardState: '1', operationFlag: '1'}),
    '去绑定银行卡',
    FORM,
  ],
  ['carrier/common/queryCheckBindBankCard', note({bindBankCardState: '1'}), '确定', FORM],
  ['carrier/common/queryCarrierDelistMoneyTradeLimit', note({delistMoneyTradeLimitState: '1'}), '确定', FORM],
  ['order/common/checkTarvoAgreeFlag', note({alertFlag: '2'}), '同意并摘单', SIGNING],
  ['order/common/checkTarvoAgreeFlag', note({alertFlag: '1'}), '放弃摘单', FORM],
  [
    'carrier/common/checkCarrierProfessionalCertificate',
    note({carrierProfessionalCertificate: '1'}),
    '上传从业资格证',
    'DriverEmploymentRiskPage',
  ],
  [
    'carrier/common/checkCarrierProfessionalCertificate',
    note({carrierProfessionalCertificate: '2'}),
    '我知道了',
    FORM,
  ],
  ['carrier/common/bossCarrierThreshildWarning', note({bossWarningType: '2'}), '我知道了', SIGNING],
  ['carrier/common/bossCarrierThreshildWarning', note({bossWarningType: '2'}), '取消', FORM],
  ['carrier/common/vehicleTransportCheck', refuse('1111', msg), '确认抢单', SIGNING],
  ['carrier/common/vehicleTransportCheck', refuse('1111', msg), '重新选择', FORM],
  ['carrier/common/queryCarrierLatelyDelist', note({latelyDelist: '2'}), '继续摘单', SIGNING],
  ['carrier/common/queryCarrierLatelyDelist', note({latelyDelist: '2'}), '取消摘单', FORM],
  ['carrier/common/checkColdChainTransportation', note({controlCarFlag: '2'}), '我已知晓, 继续成交', SIGNING],
  ['carrier/common/checkColdChainTransportation', note({controlCarFlag: '1'}), '我知道了', FORM],
  ['carrier/common/queryCarrierVehicleOwner', refuse('1111', msg), '更换车辆', FORM],
  ['carrier/common/carrierThreshildWarning', note({WarningType: '2'}), '确定', SIGNING],
  ['carrier/common/carrierThreshildWarning', note({WarningType: '3'}), '确定', FORM],
  [
    'carrier/common/checkCarrierOrderMoneyRestriction',
    note({orderMoneyRestrictionState: '2'}),
    '确定',
    SIGNING,
  ],
  ['carrier/common/checkCarrierOrderMoneyRestriction', note({orderMoneyRestrictionState: '1'}), '确定', FORM],
  [
    'carrier/common/queryHigCargoMoneyOrderRiskControl',
    {...refuse('1111', msg), memberAuditState: '1'},
    '去完善',
    FORM,
  ],
];

/**
 * These checks need the weight of a batch order. For the cargo policy the code of the refusal
 * decides the button: '2222' gives '确定', '1111' gives '我知道了'.
 */
const batch: Case[] = [
  ['carrier/common/queryPolicyCargoMoneyCheck', refuse('2222', msg), '确定', FORM],
  ['carrier/common/queryPolicyCargoMoneyCheck', refuse('1111', msg), '我知道了', FORM],
  ['carrier/common/queryOrderDelistCheckWeight', note({isDelistCheckWeight: '1'}), '在线客服', FORM],
];

// The kind of order is put in front of each row, so the tables need not repeat it. `as const`
// keeps the rows tuples, which gives the callback's parameters their own types instead of a union.
test.each([
  ...single.map(each => ['perTon', ...each] as const),
  ...batch.map(each => ['batch', ...each] as const),
])('%s order: %s %j, %s', async (kind, service, reply, button, leadsTo) => {
  // The form is filled before the reply is replaced, so opening and filling run on the usual
  // replies and the scripted one is met at submission.
  await fill(kind);
  host.backEnd.reply(`oms-app/${service}`, reply);
  await press('确认抢单');
  // `getByText` throws when the text is missing, so this line is itself the check that the message
  // was shown.
  screen.getByText(msg);
  await press(button);
  expect(pages().at(-1)).toBe(leadsTo);
});

// Submits twice from one form: first the shipper's check refuses and the form stays, then it
// passes and the missing affiliation leads to its own signing page.
test('the shipper’s own check can refuse a deal, and an affiliation that is missing has to be signed', async () => {
  const DEAL = 'oms-app/order/common/specialPreDealCheckForPalmor';
  host.backEnd.reply('oms-app/order/common/queryDelistSpecialOrderInfo', {specialOrderType: '1'});
  host.backEnd.reply(DEAL, refuse('1111', msg));
  host.backEnd.reply('oms-app/carrier/common/checkVehicleAffiliatedCompany', {needSignAttachment: '1'});
  await fill('perTon');
  // The presses are awaited one after another, because the hour and the confirmation only exist
  // once the loading time has been opened.
  for (const button of ['预计装货时间', '22时', '确定']) await press(button);
  await press('确认抢单');
  screen.getByText(msg);
  await press('确定');
  expect(pages().at(-1)).toBe(FORM);

  // Replaces the refusal for the next request. Vehicle and loading time stay chosen, so submitting
  // again is enough.
  host.backEnd.reply(DEAL, {});
  await press('确认抢单');
  // Index 1 is the second request to the check, since index 0 is the one that was refused. The
  // pattern wants a time with whole minutes at the end, such as ' 22:00:00', and leaves the date
  // open.
  expect(host.sent(DEAL)[1]).toMatchObject({
    vehicleId: '560017820355',
    expectedDespatchTimeStr: expect.stringMatching(/ \d\d:\d\d:00$/),
  });
  expect(pages().at(-1)).toBe('OrderPickSignAffiliationPage');
});

// The transport check has a text of its own to fall back on. It is matched by a part, so the words
// around it may change.
test('a warning without a reason still says what it is about', async () => {
  await fill('perTon');
  host.backEnd.reply('oms-app/carrier/common/vehicleTransportCheck', refuse('1111', ''));
  await press('确认抢单');
  screen.getByText(/道路运输信息校验未通过/);
});
