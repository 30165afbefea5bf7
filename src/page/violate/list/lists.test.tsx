/*
 * Drives the breach lists through a simulated host and checks what a user would see there. A test
 * sets the replies it needs, opens a screen, presses and types, then compares the texts, toasts,
 * pages and requests recorded by the host. Replies for the first load have to be set before
 * `openScreen`, because opening a list loads it. The last test sets no reply and relies on what
 * the simulated back end remembers between the steps.
 */
import {fireEvent} from '@testing-library/react-native';
import {Failure, refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, pageData, pages, press, screen, type} from '../../../../host/testing/openScreen';
import {Constant} from '../../../core/Constant';

const LIST = 'wo-app/order/breach/queryAllBreachApply';
const RETRACT = 'wo-app/order/breach/retractBreachApply';
const ORDER = '102506111994499';

/**
 * The fields of a case are spread last, so they can replace the default id and waybill.
 */
const row = (fields: object) => ({breachApplyId: '1', orderId: ORDER, ...fields});
const onlyRow = (fields: object) =>
  host.backEnd.reply(LIST, {rootArray: [row(fields)], nowPage: 1, totalPage: 1});

/**
 * Joins the labels found in the order of this array, not of the screen, so a case can compare one
 * string; no button gives ''. `queryByText` throws when a label occurs twice, which is why the
 * cases show a single row.
 */
const offered = () =>
  ['申请平台介入', '撤回申请', '去处理'].filter(text => screen.queryByText(text) !== null).join(' ');

describe('what can be done with an application', () => {
  // `home` holds the buttons expected on the main page, `ofWaybill` those in the list of one
  // waybill, and the two differ: with state "1" and specifyFlag "2" the main page offers just
  // 撤回申请, the other list 申请平台介入 as well. Numbers and null are sent on purpose: the row compares
  // its state with strings, so 1 must act as "1", and null must end in the settled text.
  test.each<[fields: object, state: string, home: string, ofWaybill: string]>([
    [{state: '1'}, '待货主处理', '申请平台介入 撤回申请', '申请平台介入 撤回申请'],
    [{state: 1, specifyFlag: 1}, '待货主处理', '撤回申请', '撤回申请'],
    [{state: '1', specifyFlag: '2'}, '待货主处理', '撤回申请', '申请平台介入 撤回申请'],
    [{state: '1', modeType: '1'}, '待货主处理', '撤回申请', '申请平台介入 撤回申请'],
    [{state: '3'}, '待承运方处理', '去处理', '申请平台介入 去处理'],
    [{state: '8'}, '预付还款中', '撤回申请', '撤回申请'],
    [{state: '9'}, '待调度处理', '撤回申请', ''],
    [{state: '2', timeoutPlatformInterveneFlag: '1', dealUserType: '10'}, '平台介入中', '去处理', ''],
    [{state: '2', timeoutPlatformInterveneFlag: '1', dealUserType: '7'}, '平台介入中', '', ''],
    [{state: '7'}, '已撤回申请', '', ''],
    [{state: null}, '处理完成', '', ''],
  ])('%j', async (fields, state, home, ofWaybill) => {
    onlyRow(fields);
    await openScreen('OrderViolateMainPage');
    screen.getByText(state);
    expect(offered()).toBe(home);
    await openScreen('OrderViolateListPage', {orderId: ORDER});
    screen.getByText(state);
    expect(offered()).toBe(ofWaybill);
  });
});

test('an application is taken back with a reason, and moves to the finished ones', async () => {
  await openScreen('OrderViolateMainPage');
  await press('撤回申请');
  await press('其他原因');
  await press('确认');
  // Other reasons need words: confirming without them sends nothing and shows the message instead.
  expect(host.sent(RETRACT)).toEqual([]);
  screen.getAllByText('请填写原因');

  await type('请填写原因', '已和货主谈妥😀');
  expect(host.toasts).toEqual(['不允许输入特殊字符或表情']);
  await type('请填写原因', ' 已和货主谈妥 ');

  // The words survive a refusal.
  host.backEnd.reply(RETRACT, refuse('1111', '系统繁忙'));
  // Counted before the refused attempt, to show that a refusal does not load the list again.
  const loads = host.sent(LIST).length;
  await press('确认');
  expect(host.sent(LIST)).toHaveLength(loads);
  host.backEnd.reply(RETRACT, {});
  // Set before the press, because a successful retraction loads the list at once and the row must
  // then show its new state.
  onlyRow({state: '6'});
  await press('确认');
  // Both attempts send the same body, with the spaces around the typed reason removed.
  const sent = {orderId: ORDER, breachApplyId: '560038', retractReasonType: 3, retractReason: '已和货主谈妥'};
  expect(host.sent(RETRACT)).toEqual([sent, sent]);
  // The first toast, about the emoji, was checked above.
  expect(host.toasts.slice(1)).toEqual(['系统繁忙', '取消申请成功']);
  expect(screen.queryByText('请选择取消原因')).toBeNull();
  screen.getByText('已撤回申请');
});

test('an application that still stands there, since the list did not load, is not taken back again', async () => {
  await openScreen('OrderViolateMainPage');
  // Set after opening, so the first load still brings the row and the reload after the retraction
  // fails, leaving the old row on the screen.
  host.backEnd.reply(LIST, new Failure('-1', '网络连接失败'));
  for (const _attempt of [1, 2]) {
    await press('撤回申请');
    await press('暂不取消运单');
    await press('确认');
    expect(screen.queryByText('请选择取消原因')).toBeNull();
  }
  // Two rounds, one request: the second round closes the sheet without sending anything.
  expect(host.sent(RETRACT)).toHaveLength(1);
});

test('a search holds for both tabs, and for every reload', async () => {
  await openScreen('OrderViolateMainPage');
  await press('历史记录');
  await type('请输入运单号查询', ORDER);
  fireEvent(screen.getByDisplayValue(ORDER), 'submitEditing');
  await press('申请中');
  await host.sendEvent({eventName: Constant.event_violate_refresh});
  // Skips the first two loads. The four left must all carry the waybill number, though it was
  // typed once and on one tab.
  const asked = host.sent(LIST).slice(2) as {orderId: string; finishFlag: string}[];
  expect(asked.map(({finishFlag}) => finishFlag)).toEqual(['1', '0', '1', '0']);
  expect(asked.every(({orderId}) => orderId === ORDER)).toBe(true);
});

describe('the applications of one waybill', () => {
  const CHECK = 'wo-app/order/breach/checkAddBreachApply';
  const PREPARE = '/wo-app/order/toBreachAddV2';

  test('are asked for in every state, and what the platform says is read out', async () => {
    await openScreen('OrderViolateListPage', {orderId: ORDER});
    await press('申请平台介入');
    expect(host.surface('dialog').content.text).toBe('操作成功');
    await press('确定');
    screen.getByText('平台介入中');
    // Neither request has a finishFlag, which asks for every state; the second is the reload after
    // the intervention.
    expect(host.sent(LIST)).toEqual([
      {orderId: ORDER, nowPage: 1, pageSize: 10},
      {orderId: ORDER, nowPage: 1, pageSize: 10},
    ]);
  });

  test('take fewer characters for a reason', async () => {
    await openScreen('OrderViolateListPage', {orderId: ORDER});
    await press('撤回申请');
    await press('其他原因');
    // "$" is a currency symbol and not punctuation, so the stricter pattern of this list rejects
    // it; the full-width comma below is punctuation and passes.
    await type('请输入取消原因', '赔偿$20');
    screen.getByText('输入内容包含特殊字符,请重新输入');
    await type('请输入取消原因', '赔偿20元，谈妥');
    expect(screen.queryByText('输入内容包含特殊字符,请重新输入')).toBeNull();
    await press('暂不取消运单');
    await press('确认');
    // The words typed under 其他原因 are not sent once another reason is chosen. The empty modeType
    // belongs to the request of this list.
    expect(host.sent(RETRACT)).toEqual([
      {orderId: ORDER, breachApplyId: '560038', modeType: '', retractReasonType: 2},
    ]);
  });

  // Of these cases, only a platformSelectedFlag of 1 with a deliverFlag of "0" leads to
  // BreachStart; an order without either flag gets the other form.
  test.each([
    ['BreachStart', {platformSelectedFlag: 1, deliverFlag: '0'}],
    ['BreachStartAfter30Mins', {platformSelectedFlag: '1', deliverFlag: '1'}],
    ['BreachStartAfter30Mins', {}],
  ])('lead to %s for a new one: %j', async (form, order) => {
    host.backEnd.reply(PREPARE, order);
    await openScreen('OrderViolateListPage', {orderId: ORDER, consignorUserId: '7'});
    await press('+新增违约');
    expect(pages()).toEqual(['OrderViolateListPage', form]);
    expect(pageData()).toMatchObject({orderId: ORDER});
  });

  test('of a TMS order need no check for a new one', async () => {
    await openScreen('OrderViolateListPage', {orderId: ORDER, sourceId: '88', consignorUserId: '7'});
    await press('+新增违约');
    expect(host.sent(CHECK)).toEqual([]);
    // The form receives the parameters of the list unchanged, sourceId included.
    expect(pageData()).toEqual({orderId: ORDER, sourceId: '88', consignorUserId: '7'});
  });

  test('say why there can be no new one', async () => {
    host.backEnd.reply(CHECK, refuse('1111', '该运单有未处理完成的违约申请'));
    await openScreen('OrderViolateListPage', {orderId: ORDER});
    await press('+新增违约');
    expect(host.surface('dialog').content.text).toBe('该运单有未处理完成的违约申请');
    expect(pages()).toEqual(['OrderViolateListPage']);
  });
});

test('an application that was filed stands in the list, and can be followed from there', async () => {
  // This waybill starts without applications, so the row found later must be the one filed here.
  await openScreen('OrderViolateListPage', {orderId: '102506100914027'});
  screen.getByText('暂无数据');
  await press('+新增违约');
  await press('协商费用');
  await press('申请原因');
  await press('装卸费');
  await press('确认提交');
  expect(pages()).toEqual(['OrderViolateListPage']);
  screen.getByText('待货主处理');
  await press('详情');
  screen.getByText('150.00元');
  await press('撤回申请');
  await press('暂不取消运单');
  await press('确认');
  expect(host.toasts).toEqual(['提交成功，请等待对方处理', '处理成功']);
  expect(pages()).toEqual(['OrderViolateListPage']);
  screen.getByText('已撤回申请');
});
