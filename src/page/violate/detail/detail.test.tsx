/*
 * Drives the detail screen of an application through a simulated back end, and checks what is
 * drawn, which buttons are offered and which requests go out. Each test sets the reply for the
 * detail, opens the screen and presses by visible text. Many of them prove that nothing was sent,
 * so they look at the recorded requests and not just at the screen. Replies and delays have to be
 * set before the press that triggers the request.
 */
import {Linking} from 'react-native';
import {refuse} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  pages,
  press,
  screen,
  tap,
  type,
  wait,
} from '../../../../host/testing/openScreen';

const DETAIL = 'wo-app/order/breach/queryBreachApplyDetail';
const DECIDE = 'wo-app/order/breach/decideBreach';
const DECIDE_TMS = 'wo-app/order/breach/decideBreachFor';
const RETRACT_TMS = 'wo-app/order/breach/retractBreachApplyFor';
const CLAIM = '/wo-app/order/breach/checkOrderClaimLimit';
const RELEASE = '/wo-app/order/breach/releaseOrderClaimLimit';

/**
 * The common ground of the tests: state "3" waits for the carrier, who may refuse or agree. Tests
 * override single fields of it.
 */
const breach = {breachApplyId: '7', orderId: '10', state: '3', breachType: '2', isStop: '0', modeType: '0'};
/** The carrier has paid for the protection of his driver. */
const insured = {...breach, deliverFlag: '0', personalAccidentPolicyMoney: 8, canRefundFlag: '1'};

// An empty reply counts as success, so a test that wants a refusal replaces it.
beforeEach(() => {
  for (const path of [DECIDE, DECIDE_TMS, RETRACT_TMS]) host.backEnd.reply(path, {});
});

/**
 * Fields given here win over those of the common application, as they are spread last.
 */
const open = async (fields: object = {}) => {
  host.backEnd.reply(DETAIL, {...breach, ...fields});
  await openScreen('OrderViolateDetailApplyingPage', {breachApplyId: '7'}, () => {});
};

/** All words on the screen, as they are read. */
const words = (drawn: unknown = screen.toJSON()): string => {
  if (typeof drawn === 'string') return drawn;
  // Children are joined without a space, which is why the expected texts below run label, amount
  // and note together. A node without children gives an empty text.
  const parts = Array.isArray(drawn) ? drawn : (drawn as {children?: unknown[]} | null)?.children;
  return (parts ?? []).map(words).join('');
};

/**
 * The order is that of this list and not of the screen; no button at all gives an empty text.
 */
const buttons = () =>
  ['撤回申请', '提交申请', '拒绝', '同意'].filter(text => screen.queryByText(text) !== null).join(' ');

// The last two rows differ in dealUserType: 2 still offers the agreement, 1 offers nothing. The
// flags come once as numbers and once as texts, and both must be understood.
test.each<[fields: object, state: string, offered: string]>([
  [{}, '待承运方处理', '拒绝 同意'],
  [{breachApplyType: '1'}, '待承运方处理', '同意'],
  [{state: '8', haveAllowedRetract: '1'}, '待提交', '撤回申请 提交申请'],
  [{state: '9'}, '待调度处理', ''],
  [{state: '4', timeoutPlatformInterveneFlag: 1, dealUserType: 2}, '处理完成', '同意'],
  [{state: '4', timeoutPlatformInterveneFlag: '1', dealUserType: '1'}, '处理完成', ''],
])('%j is shown as %s and offers: %s', async (fields, state, offered) => {
  await open(fields);
  screen.getByText(state);
  expect(buttons()).toBe(offered);
});

test('while the platform intervenes, the state leads to its customer service', async () => {
  await open({state: '2'});
  await press('在线客服');
  expect(host.called('openLineServer')).toHaveLength(1);
});

// breachMoney and consensusFlag are filled on purpose: their rows must be missing because of the
// deposit, not for want of a value.
test('an application about a deposit tells of nothing else to pay', async () => {
  await open({modeType: '1', depositAmount: 200, depositType: '2', consensusFlag: '1', breachMoney: 50});
  screen.getByText('200元（不可退）');
  expect(screen.queryByText('责任方赔偿金额')).toBeNull();
  expect(screen.queryByText('是否双方协商一致减免违约金：')).toBeNull();
});

test('the carrier sees at once what giving the protection back saves him', async () => {
  await open({...insured, isStop: '1', breachMoney: 100});
  await press('同意');
  // Without a choice the agreement stops before any question, and the same words appear both as a
  // toast and on the screen.
  expect(host.toasts).toEqual(['请选择人身安全保障是否退保!']);
  screen.getByText('请选择人身安全保障是否退保!');
  await press('不退保');
  // Keeping the protection adds its price to the compensation: 100 + 8 = 108.00. Giving it back
  // takes the 8 away again.
  screen.getByText('108.00元');
  await press('退保');
  expect(screen.queryByText('108.00元')).toBeNull();
  await press('同意');
  await press('确定');
  // The amount 100 goes out as text, and the choice to give back becomes
  // cancelPersonalInsuranceFlag "1". claimLimitCheckedFlag is a constant of the request.
  expect(host.sent(DECIDE)).toEqual([
    {
      breachApplyId: '7',
      orderId: '10',
      breachMoney: '100',
      decide: '1',
      isStop: '1',
      canRefundFlag: '1',
      cancelPersonalInsuranceFlag: '1',
      claimLimitCheckedFlag: 1,
    },
  ]);
  expect(host.toasts.at(-1)).toBe('处理成功');
  expect(pages()).toEqual(['UnknownPage']);
});

describe('before an agreement the user reads what it costs', () => {
  // With canRefundFlag "2" the protection cannot be given back, so its 8.00 stays in the sums.
  const kept = {...insured, canRefundFlag: '2'};
  // When the carrier is liable, both amounts make one sum, 100 + 8. When the shipper is liable,
  // they split into 50.00 for the carrier to receive and 8.00 for him to pay. In the third row the
  // parts 100, 20 and 10 make up the 130. In the last the total is 0, shown without decimals, and
  // the parts of zero are left out.
  test.each<[fields: object, told: string]>([
    [
      {...kept, breachMoney: 100, orginBreachMoney: 100},
      '此单涉及承运方赔偿金额合计 108.00元条件金额：100.00元(您支付给货主)违约人身安全保障服务费金额：8.00元(您支付给平台)',
    ],
    [
      {...kept, breachType: '1', breachMoney: 50, orginBreachMoney: 50},
      '此单涉及货主赔偿金额合计 50.00元条件金额：50.00元(货主支付给您)此单涉及承运方赔偿金额合计 8.00元违约人身安全保障服务费金额：8.00元(您支付给平台)',
    ],
    [
      {breachMoney: 130, orginBreachMoney: 100, breachPolicyMoney: 20, freightLossPolicyMoney: 10},
      '此单涉及违约责任金额130.00元责任金额：100.00元(您支付给货主)违约货物保障服务费：20.00元(您支付给平台)违约运费损失保障服务费：10.00元(您支付给平台)',
    ],
    [
      {breachType: '1', deliverFlag: '1', personalAccidentPolicyMoney: 8},
      '此单涉及违约责任金额0元违约人身损失保障服务费:8.00元货主支付给平台',
    ],
  ])('%j', async (fields, told) => {
    await open(fields);
    await press('同意');
    // The question follows directly on the sums, so a surplus part at the end would make this
    // fail.
    expect(words()).toContain(`${told}确定执行【同意】吗？`);
    await press('取消');
    expect(host.sent(DECIDE)).toEqual([]);
  });
});

describe('an agreement that cancels the waybill', () => {
  // A claim limit of 1 makes the extra question about the claim appear, in the cases below
  // together with isStop "1".
  beforeEach(() => host.backEnd.reply(CLAIM, {claimLimit: 1}));

  test('asks first while a claim is being handled', async () => {
    await open({isStop: '1'});
    await press('同意');
    screen.getByText('当前运单正在理赔中，建议理赔完成后操作，请确认是否继续取消运单？');
    await press('暂不处理');
    // Putting it off releases nothing, and the next press asks the same question again.
    expect(host.sent(RELEASE)).toEqual([]);
    await press('同意');
    await press('确认取消运单');
    expect(host.sent(RELEASE)).toEqual([{orderId: '10'}]);
    // Releasing the claim does not replace the confirmation of the sums: the decision goes out
    // only after this second yes.
    await press('确定');
    expect(host.sent(DECIDE)).toHaveLength(1);
  });

  test('ends when the claim is not released', async () => {
    // The claim is refused its release, so the chain must break before the sums are asked about.
    host.backEnd.reply(RELEASE, refuse('1111', '理赔处理中'));
    await open({isStop: '1'});
    await press('同意');
    await press('确认取消运单');
    screen.getByText('理赔处理中');
    await press('确定');
    expect(screen.queryByText('确定执行【同意】吗？')).toBeNull();
    expect(host.sent(DECIDE)).toEqual([]);
  });
});

test('what the other side has done meanwhile is shown, and not decided over', async () => {
  await open({breachMoney: 100});
  // Replaced after the screen was opened, so only the load made upon the decision sees state "6".
  host.backEnd.reply(DETAIL, {...breach, state: '6'});
  await press('同意');
  await press('确定');
  screen.getByText('该申请刚刚有了变化，本次操作未提交，请核对后再处理。');
  // This press closes the message; the one before it answered the question about the sums.
  await press('确定');
  screen.getByText('已取消');
  expect(buttons()).toBe('');
  expect(host.sent(DECIDE)).toEqual([]);
});

test('two presses agree once', async () => {
  await open();
  await press('同意');
  let answer = () => {};
  // The reply stays open until `answer` is called, which keeps the first decision under way while
  // the second press is made.
  host.backEnd.reply(DECIDE, () => new Promise(resolve => (answer = () => resolve({}))));
  await press('确定');
  // Closes the wait overlay, so that the button can be pressed again although the request is still
  // running.
  await goBack();
  await press('同意');
  expect(host.toasts).toEqual(['上一次操作还在处理中，本次操作未提交，请稍候。']);
  await host.perform(() => answer());
  expect(host.sent(DECIDE)).toHaveLength(1);
});

// The third code leads to the statement of account, the other two to the top-up.
test.each([
  ['500001', '钱包充值'],
  ['WO:0001', '钱包充值'],
  ['WO:0002', '对账单'],
])(
  'a refusal that ends in code %s leads to the wallet, and the reason goes out with the refusal',
  async (code, screenName) => {
    host.backEnd.reply(DECIDE, refuse(code, '账户余额不足'));
    await open();
    await press('拒绝');
    await press('确认驳回');
    screen.getByText('请输入驳回原因');
    // The emoji is dropped with a toast and the blanks at both ends are trimmed, so the reason
    // sent is just the words between.
    await type('请输入驳回原因（必填）', ' 已准时到达😀 ');
    expect(host.toasts).toEqual(['仅支持输入中英文、标点符号、数字']);
    await press('确认驳回');
    expect(host.sent(DECIDE)).toEqual([expect.objectContaining({decide: '2', rejectReason: '已准时到达'})]);
    screen.getByText('账户余额不足');
    await press('立即支付');
    expect(host.surface('screen').content.title).toBe(screenName);
    await host.surface('screen').close();
    // Coming back from the wallet leaves the application undecided and sends nothing by itself.
    expect(buttons()).toBe('拒绝 同意');
    expect(host.sent(DECIDE)).toHaveLength(1);
  },
);

// The second column is what the user does after closing the wait overlay, the third what he must
// read in the end.
test.each<[what: string, takeBack: () => Promise<void>, told: string]>([
  ['closes the sheet', () => press('取消'), '待承运方处理'],
  [
    'empties the reason and presses again',
    async () => {
      await type('请输入驳回原因（必填）', '');
      await press('确认驳回');
    },
    '请输入驳回原因',
  ],
  [
    'writes another reason',
    () => type('请输入驳回原因（必填）', '尚未到达'),
    '您刚修改了内容，请确认后重新提交',
  ],
])('a user who refuses, and %s while he waits, has refused nothing', async (_what, takeBack, told) => {
  await open();
  await press('拒绝');
  await type('请输入驳回原因（必填）', '已准时到达');
  // Delays the replies, so that the user can act while the run still waits and before any decision
  // is sent.
  host.faults.late = 2000;
  await press('确认驳回');
  await goBack(); // closes the wait overlay
  await takeBack();
  // Lets the late reply arrive; only then does an empty record of decisions prove anything.
  await wait(2000);
  expect(host.sent(DECIDE)).toEqual([]);
  screen.getByText(told);
});

test('a user who refuses, and presses the back key at once, has refused nothing', async () => {
  await open();
  await press('拒绝');
  await type('请输入驳回原因（必填）', '已准时到达');
  // No late reply is set here: the back key follows right upon the tap, and a second's wait shows
  // that no decision comes after it.
  await tap('确认驳回');
  await goBack();
  await wait(1000);
  expect(host.sent(DECIDE)).toEqual([]);
});

test('a user who takes his application back, and then closes the sheet while he waits, keeps it', async () => {
  await open({state: '8', haveAllowedRetract: '1'});
  await press('撤回申请');
  await press('暂不取消运单');
  host.faults.late = 2000;
  await press('确认');
  await goBack();
  await press('取消');
  await wait(2000);
  // This application is not a TMS one, so the record of the ordinary service is the one to look
  // at.
  expect(host.sent('wo-app/order/breach/retractBreachApply')).toEqual([]);
});

test('a user who chooses otherwise about his protection while he waits agrees to nothing yet', async () => {
  await open({...insured, isStop: '1', breachMoney: 100});
  await press('退保');
  await press('同意');
  host.faults.late = 2000;
  await press('确定');
  await goBack();
  // The run was confirmed for giving the protection back. Its choice no longer matches the screen,
  // so it must end with the request to confirm again.
  await press('不退保');
  await wait(2000);
  expect(host.sent(DECIDE)).toEqual([]);
  screen.getByText('您刚修改了内容，请确认后重新提交');
});

test('a reason that was refused stays to be corrected', async () => {
  // This code is not a payable one, so the refusal is told as a toast and the sheet stays open.
  host.backEnd.reply(DECIDE, refuse('1111', '请写明到达时间'));
  await open();
  await press('拒绝');
  await type('请输入驳回原因（必填）', '已准时到达');
  await press('确认驳回');
  expect(host.toasts).toEqual(['请写明到达时间']);
  screen.getByDisplayValue('已准时到达');
});

describe('a TMS application', () => {
  const tms = {orderSource: '2', consignorMobile: '13912640583', consignorUserName: '徐经理'};

  test('is refused without a reason', async () => {
    await open(tms);
    await press('拒绝');
    // The decision goes out on the first press, with no sheet between. orderSource is filled in by
    // the request itself.
    expect(host.sent(DECIDE_TMS)).toEqual([
      {orderId: '10', orderSource: '2', decide: '2', isStop: '0', breachApplyId: '7'},
    ]);
  });

  test('is taken back through its own service', async () => {
    await open({...tms, state: '8', haveAllowedRetract: '1'});
    await press('撤回申请');
    await press('确认');
    expect(host.sent(RETRACT_TMS)).toEqual([
      {orderId: '10', breachApplyId: '7', orderSource: '2', retractReasonType: -1},
    ]);
    expect(pages()).toEqual(['UnknownPage']);
  });

  // The number keeps its extension after the comma when dialled; a text of stars and hashes must
  // not be dialled at all.
  test.each([
    ['17092541836,22', ['tel:17092541836,22']],
    ['*#21#', []],
  ])('names a shipper who is called through a private number: %s', async (virtualNumber, dialled) => {
    // Android knows of no dialler, unless the manifest of the host asks for one.
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
    // Stands in for the dialler and records each address it is given. The flattened calls are an
    // empty list when it was never used.
    const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    host.backEnd.reply('/oms-app/display/carrierCallVirtualTelephone', {virtualNumber});
    await open(tms);
    await press('联系货主');
    await press('确认并呼出(衡远安全号码加密)');
    expect(host.sent('/oms-app/display/carrierCallVirtualTelephone')).toEqual([
      {
        orderId: '10',
        mobile: '13862471905',
        consultType: 4,
        consultMobile: '13912640583',
        consultName: '徐经理',
      },
    ]);
    expect(dial.mock.calls.flat()).toEqual(dialled);
    dial.mockRestore();
  });
});

test('a prepared application is handed in', async () => {
  // The same code leads to the wallet after a decision, but not here: handing in knows only the
  // common pay codes, so the refusal is merely told.
  host.backEnd.reply('wo-app/order/breach/submitBreachApply', refuse('500001', '余额不足'));
  await open({state: '8', orderSource: '1'});
  await press('提交申请');
  screen.getByText('余额不足');
  expect(screen.queryByText('立即支付')).toBeNull();
});
