/*
 * Plays a carrier who applies to cancel a waybill, from the choice of a reason to the request that
 * is sent. A submit passes the form's own checks, then the CHECK request on the terms, then a
 * confirmation, and ends with ADD; the tests stop or disturb it at different points. Replies are
 * set before the step that asks for them, and host.sent tells what reached the back end.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pages,
  press,
  screen,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto, uploadSlowly} from '../../../../host/testing/photos';
import {late} from '../../../../host/testing/late';

const ADD = 'wo-app/order/breach/addBreach';
const CHECK = 'wo-app/order/breach/checkPlatformSelectedBreach';

/**
 * The base case is a cancellation within half an hour, with no free one left, so the fee of 300
 * applies.
 */
const config = {
  breachMoney: '300',
  withinThirtyMinutes: 1,
  exemptionNum: 0,
  deliverFlag: '0',
  orderSource: '1',
  typeOwner: [{id: '2', value: '车辆故障'}],
  person: {breachUserMobile: '13912640583'},
};

/**
 * The given fields win over config one by one at the top level, so a new person replaces the old
 * one whole. The reply must be set before the page opens, as the form starts from it.
 */
const open = async (fields: object = {}) => {
  host.backEnd.reply('wo-app/order/toBreachAddV2', {...config, ...fields});
  await openScreen('BreachStart', {orderId: '10', sourceId: '20'}, () => {});
  await press('申请原因');
  await press('车辆故障');
};

/**
 * Spreads config.person to keep the mobile number. The protection adds 20 to the fee of 300, and
 * the flag '1' leaves it to the carrier whether to give it back.
 */
const insured = {...config.person, personalAccidentPolicyMoney: '20', canRefundFlag: '1'};

// The amount shown and the amount sent can differ: with two free cancellations left the form reads
// ¥0.00, yet the '300' of the service goes back to it. Where the service named no fee, 0 is sent.
// In the last row one free cancellation is left but the half hour is over, so 300 is charged.
test.each<[fields: object, shown: string, tip: string, asked: string, sent: unknown]>([
  [
    {exemptionNum: 2},
    '¥0.00',
    '因您信誉良好，本单已为您免除违约金',
    '请尽快联系货主告知运单取消。本次违约申请时间在30分钟内，您当前剩余2次免责取消运单机会，本次将扣除您一次信用免责次数，成交30分钟内发起将直接取消，请确认是否发起。',
    '300',
  ],
  [
    {},
    '¥300.00',
    '不能少于200.00元',
    '请尽快联系货主告知运单取消。本次将扣除您300元违约金，成交30分钟内发起将直接取消，请确认是否发起。',
    '300',
  ],
  [
    {exemptionNum: 1, breachMoney: ''},
    '¥0.00',
    '因您信誉良好，本单已为您免除违约金',
    '请尽快联系货主告知运单取消。本次违约申请时间在30分钟内，您当前剩余1次免责取消运单机会，本次将扣除您一次信用免责次数，成交30分钟内发起将直接取消，请确认是否发起。',
    0,
  ],
  [
    {dispatchGuaranteeFlag: '1'},
    '¥0.00',
    '调度担保，赔偿金额线下商议',
    '请尽快联系货主告知运单取消。本次将扣除您0元违约金，成交30分钟内发起将直接取消，请确认是否发起。',
    0,
  ],
  [
    {withinThirtyMinutes: 0, exemptionNum: 1},
    '¥300.00',
    '不能少于200.00元',
    '本次取消将扣除您300元违约金，取消运单需要货主确认，建议您主动联系货主沟通一致，请确认是否发起。',
    '300',
  ],
])(
  'the carrier reads what it costs before he sends it: %j',
  async (fields, shown, tip, asked, breachMoney) => {
    await open(fields);
    screen.getByText(shown);
    screen.getByText(tip);
    await press('确认提交');
    screen.getByText(asked);
    await press('确认');
    expect(host.sent(ADD)).toEqual([
      expect.objectContaining({
        // What the service itself had named goes back to it.
        typeOwner: config.typeOwner,
        orderSource: '1',
        orderId: '10',
        breachTypeId: '2',
        breachType: '2',
        breachUserId: '102938475601',
        breachUserName: '13862471905',
        breachMoney,
        isStop: '1',
        cancelPersonalInsuranceFlag: '0',
        versionFlag: '2.0',
      }),
    ]);
    expect(host.toasts).toEqual(['提交成功']);
    expect(pages()).toEqual(['UnknownPage']);
  },
);

test('a user who agreed with the shipper pays nothing, and applies once', async () => {
  await open();
  await press('使用');
  screen.getByText('您已使用双方协商一致减免违约金');
  let answer = () => {};
  // Holds the answer back until answer() is called, so the second press comes while the first
  // application is still on its way.
  host.backEnd.reply(ADD, () => new Promise(resolve => (answer = () => resolve({}))));
  await press('确认提交');
  expect(isWaiting()).toBe(true);
  await goBack();
  await press('确认提交');
  await host.perform(() => answer());
  // With the waiver chosen the terms are not checked.
  expect(host.sent(CHECK)).toEqual([]);
  expect(host.sent(ADD)).toEqual([expect.objectContaining({breachMoney: 0, consensusFlag: '1'})]);
});

test('a user who adds the waiver and a photo, and presses again, cancels with both, and only with them', async () => {
  // The late answer keeps the first run waiting while the user goes back and changes the form. The
  // second press ends that run, so its fee of 300 is not sent.
  host.backEnd.reply('/wo-app/order/breach/checkOrderClaimLimit', late({}));
  await open();
  await press('确认提交');
  await press('确认');
  await goBack();
  await press('使用');
  // The photo is still uploading at the submit, which has to wait for it before fileIds can be
  // filled.
  uploadSlowly();
  await takePhoto();
  await press('确认提交');
  await wait(10_000);
  expect(host.sent(ADD)).toEqual([
    expect.objectContaining({
      breachMoney: 0,
      consensusFlag: '1',
      fileIds: expect.stringContaining('IMG_20250612'),
    }),
  ]);
});

// The fee of 300 and the protection of 20 make 320.00 when it is kept or can't be returned, and
// 300.00 when it is given back.
test.each([
  ['unless it could never be given back', {person: {...insured, canRefundFlag: '2'}}, [], '320.00元'],
  ['once the carrier has kept it', {person: insured}, ['不退保'], '320.00元'],
  [
    'not if he gives it back, even where nobody said that he has not loaded',
    {person: insured, deliverFlag: undefined},
    ['退保'],
    '300.00元',
  ],
])('the driver’s protection is charged: %s', async (_case, fields, choices, total) => {
  await open(fields);
  if (choices.length) {
    // The first press is refused because the choice is still open; the same words appear as a
    // toast and on the form.
    await press('确认提交');
    expect(host.toasts).toEqual(['请选择人身安全保障是否退保!']);
    screen.getByText('请选择人身安全保障是否退保!');
  }
  for (const choice of choices) await press(choice);
  screen.getByText(total);
  await press('确认提交');
  await press('确认');
  expect(host.sent(ADD)).toHaveLength(1);
});

// An undefined fee overwrites the 300 of config. The others fail for a leading zero and a third
// decimal.
test.each([undefined, '01', '200.555'])('a fee of %s is not sent', async breachMoney => {
  await open({breachMoney});
  await press('确认提交');
  expect(host.toasts).toEqual(['赔偿违约金输入有误，请重新输入']);
  expect(host.sent(CHECK)).toEqual([]);
});

// One flag at '0' is enough to stop the application. A text of null gives way to the general
// message.
test.each([
  [{exemptionFlag: '0', exemptionExceptionContent: '免责次数已用完'}, '免责次数已用完'],
  [{exemptionFlag: '0', exemptionExceptionContent: null}, '操作失败，请稍后重试！'],
  [{withinThirtyMinute: '0', withinThirtyMinutesExceptionContent: '已超过30分钟'}, '已超过30分钟'],
])('terms that no longer hold stop the application: %j', async (found, told) => {
  host.backEnd.reply(CHECK, found);
  await open();
  await press('确认提交');
  screen.getByText(told);
  await press('知道了');
  expect(pages()).toEqual(['UnknownPage']);
  expect(host.sent(ADD)).toEqual([]);
});

test('a form that closes since its terms no longer hold tells of no success, also once a claim was ended for it', async () => {
  host.backEnd.reply('/wo-app/order/breach/checkOrderClaimLimit', {claimLimit: '1'});
  host.backEnd.reply('/wo-app/order/breach/releaseOrderClaimLimit', late({}));
  await open();
  await press('确认提交');
  await press('确认');
  await press('确认取消运单');
  await goBack(); // closes the wait overlay
  await type('请输入违约说明', '车坏了');
  await wait(3000);
  await press('确定');
  // Changed only now, after the first run has passed this check, so it is the second press that
  // meets the lapsed terms.
  host.backEnd.reply(CHECK, {exemptionFlag: '0'});
  await press('确认提交');
  await press('知道了');
  expect(pages()).toEqual(['UnknownPage']);
  expect(host.toasts).toEqual([]);
});

test('the shipper can be called in place of cancelling', async () => {
  await open();
  await press('确认提交');
  await press('联系货主');
  await press('非本机号码请修改 >');
  await press('取消');
  await press('确认并呼出(衡远安全号码加密)');
  // The number to call is the one in config.person; the carrier's own stays as it was, since its
  // change was cancelled.
  expect(host.sent('/oms-app/display/carrierCallVirtualTelephone')).toEqual([
    {orderId: '10', mobile: '13862471905', consultType: 2, consultMobile: '13912640583'},
  ]);
  expect(host.sent(ADD)).toEqual([]);
});

test('a refusal leaves the form as it was', async () => {
  host.backEnd.reply(ADD, refuse('1111', ''));
  await open();
  await press('确认提交');
  await press('确认');
  screen.getByText('提交失败');
  await press('确定');
  // The chosen reason is still there, so the user can submit again without filling in the form
  // anew.
  screen.getByText('车辆故障');
});
