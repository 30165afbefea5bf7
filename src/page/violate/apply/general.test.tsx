/*
 * Drives the form for cancelling a waybill or asking for a fee through its screen, against a back
 * end whose replies each test sets beforehand. `open` answers the request for the order's
 * configuration and mounts the page, `choose` picks a reason, and the tests then press the submit
 * button. They compare the recorded requests, the toasts, the dialogs and the stack of pages. A
 * reply has to be registered before the press that triggers its request, and a later registration
 * for the same address takes the place of the earlier one.
 */
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {takePhoto, uploadSlowly} from '../../../../host/testing/photos';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  type,
  typeKeys,
  wait,
} from '../../../../host/testing/openScreen';

const ADD = 'wo-app/order/breach/addBreach';
const ADD_TMS = 'wo-app/order/breach/addBreachFor';
const ADD_CARPOOL = 'wo-app/order/breach/addBreachBatch';
const CONFIG = 'wo-app/order/toBreachAddV2';
const CONFIG_TMS = 'wo-app/order/toBreachAddFor';
const CHANGE = '/wo-app/order/breach/checkOrderChangeInfo';

/**
 * The other side of the order. Its id '9' should come back as `breachUserId` where the reason lies
 * with that side.
 */
const person = {
  breachUserId: '9',
  breachUserName: '恒润钢材',
  breachType: '1',
  breachUserMobile: '13912640583',
};
/**
 * Each list of reasons has ids and words of its own, so a request shows from which list its reason
 * came. Just 装卸费 has a memo, which the form takes as the amount to begin with.
 */
const config = {
  modeType: '0',
  deliverFlag: '1',
  type: [{id: '1', value: '货主取消计划'}],
  typeOwner: [{id: '2', value: '车辆故障'}],
  typeNegotiate: [
    {id: '3', value: '压车费'},
    {id: '4', value: '装卸费', memo: '150'},
  ],
  typeOwnerNegotiate: [{id: '5', value: '其他原因'}],
  typeDeposit: [{id: '6', value: '货主同意退还'}],
  person,
};

/**
 * Both configuration addresses get the same answer, so the params alone decide which is asked: a
 * `sourceId` leads to the TMS one. `fields` replaces whole top-level keys; a test that changes
 * something in `person` must spread the old one into it, or the name and the mobile number are
 * gone.
 */
const open = async (fields: object = {}, params: object = {orderId: '10'}) => {
  host.backEnd.reply(CONFIG, {...config, ...fields});
  host.backEnd.reply(CONFIG_TMS, {...config, ...fields});
  await openScreen('BreachStartAfter30Mins', params, () => {});
};

/**
 * The first press opens the list and the second picks from it, so the reason must be on offer for
 * the type that holds at that moment.
 */
const choose = async (reason: string) => {
  await press('申请原因');
  await press(reason);
};

test('a fee is asked for with its reason, amount and photos, and goes out once', async () => {
  await open();
  await press('协商费用');
  await press('确认提交');
  await choose('装卸费');
  screen.getByDisplayValue('150');
  await type('货主支付您', '');
  await typeKeys('货主支付您', '12.5');
  await press('确认提交');
  await type('货主支付您', '501');
  await press('确认提交');
  // One toast for each press that was stopped, in order: no reason yet, then 12.5, which is no
  // integer, then 501, which is one above the limit.
  expect(host.toasts).toEqual(['请选择申请原因', '请输入1-500整数', '请输入1-500整数']);
  // The leading zero is dropped before sending: 0260 is within 1 to 500 and goes out as '260'.
  await type('货主支付您', '0260');
  await takePhoto();
  await type('请填写原因', '等了三个小时');

  // A refusal must leave the form as it was. The second press follows without a field being filled
  // in again, and its request is the one compared in full below.
  host.backEnd.reply(ADD, refuse('1111', '请补充说明'));
  await press('确认提交');
  expect(host.surface('dialog').content.text).toBe('请补充说明');
  await press('确定');
  host.backEnd.reply(ADD, {resultMsg: '已提交给货主'});
  await press('确认提交');

  const sent = host.sent(ADD);
  expect(sent).toHaveLength(2);
  // The whole body is compared, so a field newly added to the request fails here, unless its value
  // is undefined, which `toEqual` passes over.
  expect(sent[1]).toEqual({
    orderId: '10',
    modeType: '0',
    isStop: '0',
    isPayback: '1',
    breachMoney: '260',
    breachType: '1',
    breachTypeId: '4',
    breachTypeName: '装卸费',
    breachUserId: '9',
    breachUserName: '恒润钢材',
    breachUserType: '1',
    reasonDescription: '',
    remark: '等了三个小时',
    fileIds: expect.stringContaining('IMG_20250612_0832'),
    breachPolicyMoney: '0',
    freightLossPolicyMoney: '0',
    versionFlag: '2.0',
    workType: '-2',
    applyUserId: '102938475601',
    applyUserName: '王建军',
    applyUserType: '2',
  });
  expect(host.toasts.at(-1)).toBe('已提交给货主');
  expect(pages()).toEqual(['UnknownPage']);
});

// Both rows edit the form while the submission is still being checked. The first presses again and
// meets the check of the amount; the second doesn't, and must be told that its submission was
// dropped.
test.each<[what: string, change: () => Promise<void>, told: string]>([
  [
    'empties the amount and presses again',
    async () => {
      await type('货主支付您', '');
      await press('确认提交');
    },
    '请输入1-500整数',
  ],
  ['only empties the amount', () => type('货主支付您', ''), '您刚修改了内容，请确认后重新提交'],
])('a user who closes the wait overlay and %s has asked for nothing yet', async (_what, change, told) => {
  await open();
  await press('协商费用');
  await choose('装卸费');
  host.faults.late = 1000;
  await press('确认提交');
  await goBack();
  await change();
  // Far longer than the delay set above, so an empty list of requests means that the submission
  // was given up and not that it is still on its way.
  await wait(5000);
  expect(host.sent(ADD)).toEqual([]);
  // The words may come as a toast or as text on the screen; either will do.
  expect(host.toasts.includes(told) || screen.queryByText(told)).toBeTruthy();
});

test('one press applies, also while photos are uploaded: it takes along those that were added since', async () => {
  await open();
  await press('协商费用');
  await choose('装卸费');
  uploadSlowly();
  await takePhoto();
  await press('确认提交');
  await goBack(); // closes the wait overlay
  await takePhoto();
  await wait(10_000);
  const [application] = host.sent(ADD);
  // The second photo was taken after the press, yet its id is sent, so the ids must be gathered
  // when the request is made and not when the button is pressed.
  expect(String(application?.fileIds).split(',')).toHaveLength(2);
  // Adding a photo doesn't call the submission off, whereas changing the amount does, as the test
  // before shows.
  expect(host.toasts).toEqual(['提交成功，请等待对方处理']);
});

// The cancellation already holds when it is tapped, so `choose` in typeItems hands back `isStop`
// alone and the reason stays. In the same way the second 是 must leave the 200 in place.
test('a type or an answer that is tapped once more takes nothing away', async () => {
  await open();
  await choose('车辆故障');
  await press('取消运单');
  await press('是');
  await type('您支付货主', '200');
  await press('是');
  await press('确认提交');
  expect(host.sent(ADD)).toMatchObject([{breachTypeName: '车辆故障', breachMoney: '200'}]);
});

// The limit depends on the reason and on the order: 压车费 goes up to 2000, but to 500 in the two
// rows with other fields, while 装卸费 has 500 without them.
test.each([
  ['压车费', {}, '2000'],
  ['压车费', {modeType: '2', person: {...person, depositType: '3'}}, '500'],
  ['压车费', {settleState: '1'}, '500'],
  ['装卸费', {}, '500'],
])('for %s (%j) up to %s yuan can be asked for', async (reason, fields, most) => {
  await open(fields);
  // A settled order offers the fee as its sole type, and that option is disabled, so there is
  // nothing to press.
  if (!('settleState' in fields)) await press('协商费用');
  await choose(reason);
  // Both sides of the limit are tried. For 2000, the form turns down 2001 with a toast and lets
  // 2000 itself through, which leaves one request in all.
  await type('货主支付您', String(Number(most) + 1));
  await press('确认提交');
  expect(host.toasts).toEqual([`请输入1-${most}整数`]);
  await type('货主支付您', most);
  await press('确认提交');
  expect(host.sent(ADD)).toHaveLength(1);
});

// The memo of 装卸费 would make the amount 150. For this order '0' must go out instead, while
// `isPayback` still says that a fee is asked for.
test('an order that is free of charge sends no amount', async () => {
  await open({orderOpenTag: 16});
  await press('协商费用');
  await choose('装卸费');
  await press('确认提交');
  expect(host.sent(ADD)).toEqual([expect.objectContaining({breachMoney: '0', isPayback: '1'})]);
});

// Nobody types an amount or answers whether he pays: the memo alone puts 200 on the screen and
// into the request, with `isPayback` left at '0'.
test('what the service has set for a reason is counted and sent', async () => {
  await open({typeOwner: [{id: '2', value: '车辆故障', memo: '200'}]});
  await choose('车辆故障');
  screen.getByText('￥200');
  await press('确认提交');
  expect(host.sent(ADD)).toEqual([expect.objectContaining({isPayback: '0', breachMoney: '200'})]);
});

test('another type takes the reason back', async () => {
  await open();
  await choose('车辆故障');
  await press('协商费用');
  expect(screen.queryByText('车辆故障')).toBeNull();
  await choose('其他原因');
  await type('请填写原因描述', '货物移位');
  await type('您支付货主', '80');
  await press('确认提交');
  // The reason comes from `typeOwnerNegotiate`, so the party at fault is the user himself: type
  // '2' and the id of the login. In the first test a reason from `typeNegotiate` gave '1' and the
  // other side's '9'.
  expect(host.sent(ADD)).toEqual([
    expect.objectContaining({breachType: '2', breachUserId: '102938475601', reasonDescription: '货物移位'}),
  ]);
});

// The type stays the same here, so the reset in typeItems plays no part. The change of reason by
// itself has to keep the old words out of the request.
test('words for another reason are not sent', async () => {
  await open();
  await press('协商费用');
  await choose('其他原因');
  await type('请填写原因描述', '货物移位');
  await choose('装卸费');
  await press('确认提交');
  expect(host.sent(ADD)).toEqual([expect.objectContaining({breachTypeId: '4', reasonDescription: ''})]);
});

describe('the driver’s protection', () => {
  // Meets `mayRefund` in fee.ts: the premium of 8 is above zero, `deliverFlag` is 0 and
  // `canRefundFlag` is '1'. The next test but one changes just the last of these.
  const insured = {
    deliverFlag: 0,
    isShowMoney: '1',
    person: {...person, personalAccidentPolicyMoney: '8', canRefundFlag: '1', breachPolicyMoney: 12},
  };

  test('is given back or kept by a user who cancels before the shipment', async () => {
    await open(insured);
    await choose('货主取消计划');
    await press('确认提交');
    expect(host.toasts).toEqual(['请选择人身安全保障是否退保!']);
    // The demand stays on the form after its toast and goes once an answer is picked. The answer
    // also sets the price: 8.00 if the protection is kept, 0.00 if it is given back.
    screen.getByText('请选择人身安全保障是否退保!');
    await press('不退保');
    expect(screen.queryByText('请选择人身安全保障是否退保!')).toBeNull();
    screen.getByText('8.00元');
    await press('退保');
    screen.getAllByText('0.00元');
    await press('确认提交');
    expect(host.sent(ADD)).toEqual([
      expect.objectContaining({canRefundFlag: '1', cancelPersonalInsuranceFlag: '1', breachPolicyMoney: 12}),
    ]);
  });

  test('is paid by a user who cancels, where it cannot be given back', async () => {
    // With '2' there is no question to answer, so the first press goes through, and the protection
    // counts as kept.
    await open({...insured, person: {...insured.person, canRefundFlag: '2'}});
    await choose('货主取消计划');
    screen.getByText('8.00元');
    await press('确认提交');
    expect(host.sent(ADD)).toMatchObject([{canRefundFlag: '2', cancelPersonalInsuranceFlag: '0'}]);
  });

  test.each([
    ['', []],
    [', even if he had given it back with a cancellation', ['退保']],
  ])('is kept by a user who asks for a fee%s', async (_name, choices) => {
    await open(insured);
    // The second row answers while the cancellation still holds. That answer must not travel along
    // with the fee: the flag sent is '0' in both rows.
    for (const choice of choices) await press(choice);
    await press('协商费用');
    await choose('装卸费');
    expect(screen.queryByText('不退保')).toBeNull();
    await press('确认提交');
    expect(host.sent(ADD)).toEqual([
      expect.objectContaining({isStop: '0', cancelPersonalInsuranceFlag: '0'}),
    ]);
  });
});

// Fixes the order of the questions: a claim in progress, a case already in hand, a change to the
// order, the protection. A no to the last one stops the request as surely as a no to the first.
test('all that stands in the way is asked in turn', async () => {
  host.backEnd.reply('/wo-app/order/breach/checkOrderClaimLimit', {claimLimit: '1', confirmMsg: '理赔中'});
  host.backEnd.reply('/wo-app/order/breach/checkHandleConsultation', {flag: true});
  // The number 2 here and the string '1' further down must both be recognised, which is why the
  // step compares with `TextUtils.equals`.
  host.backEnd.reply(CHANGE, {flag: 2});
  await open({person: {...person, personalAccidentPolicyMoneyFlag: true}});
  await choose('车辆故障');
  await press('确认提交');
  screen.getByText('理赔中');
  await press('确认取消运单');
  await press('仍要发起');
  expect(host.sent(CHANGE)).toEqual([{orderId: '10', modeType: '0', stopFlag: true}]);
  await press('确定');
  screen.getByText(/^此运单已购买人身安全保障服务/);
  await press('取消');
  expect(host.sent(ADD)).toEqual([]);

  host.backEnd.reply(CHANGE, {flag: '1'});
  // A new press starts again from the first question; earlier consents aren't remembered. With '1'
  // the user gets no choice, and the question about the protection isn't reached.
  await press('确认提交');
  await press('确认取消运单');
  await press('仍要发起');
  expect(host.surface('dialog').content.text).toBe('运单承运人变更中，无法发起违约申请!');
  expect(host.sent(ADD)).toEqual([]);
});

// After 3333 the form stays open beneath the wallet, so the user can submit again. After the two
// WO codes the list of applications has taken its place. In no row is the application sent a
// second time by itself.
test.each([
  [refuse('3333', '账户余额不足'), '去转入', '钱包充值', ['UnknownPage', 'BreachStartAfter30Mins']],
  // Some services send the code in the envelope, where a gateway sends its numbers.
  [new Failure('3333', '账户余额不足'), '去转入', '钱包充值', ['UnknownPage', 'BreachStartAfter30Mins']],
  [refuse('WO:0001', '账户余额不足'), '立即支付', '钱包充值', ['UnknownPage', 'OrderViolateListPage']],
  [refuse('WO:0002', '账户余额不足'), '立即支付', '对账单', ['UnknownPage', 'OrderViolateListPage']],
])('the refusal %j leads to the wallet', async (refusal, button, hostScreen, stack) => {
  host.backEnd.reply(ADD, refusal);
  await open();
  await choose('车辆故障');
  await press('确认提交');
  screen.getByText('账户余额不足');
  await press(button);
  expect(host.surface('screen').content.title).toBe(hostScreen);
  expect(pages()).toEqual(stack);
  expect(host.sent(ADD)).toHaveLength(1);
});

test.each(['3333', 'WO:0001', '1111'])('a user who has left is told of a refusal, code %s', async code => {
  await open();
  await choose('车辆故障');
  // Replaced once the request arrives. Calling it then delivers the refusal at a moment of the
  // test's choosing, here after one step back has closed the wait overlay and another has left the
  // page.
  let answer = () => {};
  host.backEnd.reply(ADD, () => new Promise(resolve => (answer = () => resolve(refuse(code, '未提交成功')))));
  await press('确认提交');
  await goBack();
  await goBack();
  await host.perform(() => answer());
  expect([...host.toasts, ...host.surfaces.map(({content}) => content.text)]).toContain('未提交成功');
});

test('a TMS order stands for its source, and tells where the deposit goes', async () => {
  const selected = {platformSelectedFlag: '1', deliverFlag: '0'};
  const deposit = {...selected, modeType: '1', person: {...person, depositAmount: 200, depositType: '2'}};
  await open(deposit, {orderId: '10', sourceId: '20', consignorUserId: '9'});
  // The source's id 20 goes out as `orderId`, both here and in the application below; the 10 of
  // the params appears in neither.
  expect(host.sent(CONFIG_TMS)).toEqual([
    {orderId: '20', carpoolList: '', consignorUserId: '9', orderSource: '2'},
  ]);
  screen.getByText('200元（不可退）');
  await press('退订金');
  await choose('货主同意退还');
  await press('确认提交');
  expect(host.toasts).toEqual(['请选择订金流向']);
  await press('退给承运人');
  await press('确认提交');
  expect(host.sent(ADD_TMS)).toEqual([
    expect.objectContaining({
      orderId: '20',
      consignorUserId: '9',
      isStop: '0',
      isPayback: '0',
      depositFlowDirection: '2',
      depositAmount: 200,
      breachPolicyMoney: '0',
    }),
  ]);
});

// The application went out for the source, but the list is asked for by the order's own id: 90001,
// not S1.
test('once he has paid for it, the applications of his TMS order are listed', async () => {
  host.backEnd.reply(ADD_TMS, refuse('WO:0002', '账单未结清'));
  await open({}, {orderId: '90001', sourceId: 'S1'});
  await choose('车辆故障');
  await press('确认提交');
  await press('立即支付');
  expect(host.sent('wo-app/order/breach/queryAllBreachApply')).toMatchObject([{orderId: '90001'}]);
});

// The reason can be picked first, but the type isn't ticked on his behalf, and the press stops
// there until he does so himself.
test('a settled TMS order without a deposit is cancelled only by a user who has chosen that', async () => {
  await open({settleState: '1', person: {...person, depositType: '3'}}, {sourceId: '20'});
  await choose('车辆故障');
  await press('确认提交');
  expect(host.toasts).toEqual(['请选择【申请类型】']);
  expect(host.sent(ADD_TMS)).toEqual([]);
  await press('取消运单');
  await press('确认提交');
  expect(host.sent(ADD_TMS)).toMatchObject([{isStop: '1', breachTypeName: '车辆故障'}]);
});

test('a carpool is cancelled for the carrier’s reasons', async () => {
  await open({}, {orderId: '10', isZeroAssume: true});
  screen.getByText('取消拼车单');
  expect(host.sent(CONFIG)).toEqual([{orderId: '10', carpoolList: '1'}]);
  // Pressed singly instead of through `choose`, to look at the open list before a reason closes
  // it.
  await press('申请原因');
  expect(screen.queryByText('货主原因')).toBeNull();
  await press('车辆故障');
  await press('确认提交');
  expect(host.sent(ADD_CARPOOL)).toEqual([expect.objectContaining({lessThanCarloadFlag: '1', isStop: '1'})]);
});

test('nothing is chosen before the order is known, since its answer would undo that', async () => {
  // Holds the answers back, by order of request. The first belongs to the opening of the page, the
  // second to the press that came too early and asked for the order again. When that second one
  // arrives, the choice made in between has to survive it.
  const answers: (() => void)[] = [];
  host.backEnd.reply(CONFIG, () => new Promise(resolve => answers.push(() => resolve(config))));
  await openScreen('BreachStartAfter30Mins', {orderId: '10'});
  await goBack();
  const isChosen = (type: string) => screen.getByRole('radio', {name: type}).props.accessibilityState.checked;
  await press('协商费用');
  expect(isChosen('协商费用')).toBe(false);
  await goBack();
  await host.perform(() => answers[0]());
  await press('协商费用');
  await host.perform(() => answers[1]());
  expect(isChosen('协商费用')).toBe(true);
});

// With `person` null, each step has to read it with `?.`, as `protectionMayEnd` does; its flag is
// then undefined and nothing is asked.
test('an order without another party can be cancelled, too', async () => {
  await open({person: null});
  await choose('车辆故障');
  await press('确认提交');
  expect(host.sent(ADD)).toHaveLength(1);
});

test('reasons that failed to load are asked for again', async () => {
  host.backEnd.reply(CONFIG, refuse('1111', '系统繁忙'));
  await openScreen('BreachStartAfter30Mins', {orderId: '10'});
  await press('确定');
  host.backEnd.reply(CONFIG, config);
  // The press on the field both loads the reasons anew and opens the list, since `choose` presses
  // it just once.
  await choose('车辆故障');
  screen.getByText('车辆故障');
});
