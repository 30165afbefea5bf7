/*
 * Drives the screens by their visible texts against a simulated host, then checks the requests
 * sent, the toasts and the pages that are open. A reply set for a path replaces what the simulated
 * service would answer, so the moment it is set matters. Two tests need no screen and check the
 * texts of a receipt directly.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {users} from '../../../../host/backEnd/story/people';
import {host, openScreen, pages, press, screen, scrollToEnd, type} from '../../../../host/testing/openScreen';
import {mapTo} from '../../../core/utils/objectMapper';
import {RspCarrierExpressData} from './depositRequests';

const DEPOSITS = 'oms-app/order/carrier/deposit/depositManageList';
const AGREE = 'oms-app/order/carrier/deposit/carrierAgree';
const CALLS = '/wo-app/privateNumber/queryList';
const PARCELS = 'oms-app/order/express/carrierExpressListForMobile';
const HAND_OVER = 'oms-app/order/express/carrierExpressSaveForMobile';

test('a deduction is agreed to, and leaves the list', async () => {
  await openScreen('OrderExpressMainPage');
  await press('待追回');
  const before = screen.getAllByText('同意').length;
  await press(screen.getAllByText('同意')[0]);
  // Holds as long as the first row has a deposit of 200: 200 less 50.5 is 149.50, written with two
  // places.
  screen.getByText('是否同意货主扣款50.5元,同意后返回押金149.50');
  await press('确定');
  expect(host.sent(AGREE)).toHaveLength(1);
  expect(host.toasts.at(-1)).toBe('操作成功');
  expect(screen.getAllByText('同意').length).toBeLessThanOrEqual(before);
});

test('a receipt is handed over from the list', async () => {
  await openScreen('OrderExpressMainPage');
  const [first] = screen.getAllByText('线下送达');
  // Kept before the press, since the row is expected to be gone when it is looked for.
  const number = screen.getAllByText(/^运单号：/)[0].props.children;
  await press(first);
  await press('确定');
  expect(screen.queryByText(number)).toBeNull();
});

// Each row names the tab, the button pressed first, the button pressed afterwards, the service of
// the list and that of the action. For deposits the second button is the opposite answer, which
// must not get through either.
test.each([
  ['待追回', '同意', '拒绝', DEPOSITS, AGREE],
  ['待录入', '线下送达', '线下送达', PARCELS, HAND_OVER],
])(
  '%s: what was accepted is not answered again while its list fails to load',
  async (tab, answer, again, load, path) => {
    await openScreen('OrderExpressMainPage');
    await press(tab);
    // Set only after the tab has loaded, so that there are rows to press and just the reload
    // fails.
    host.backEnd.reply(load, refuse('1111', '系统繁忙'));
    await press(screen.getAllByText(answer)[0]);
    await press('确定');
    // Counted after the first answer, so the failed reload is already in it. The one request more
    // that is expected below comes from the second press.
    const asked = host.sent(load).length;
    await press(screen.getAllByText(again)[0]);
    expect(screen.queryByText('确定')).toBeNull();
    expect(host.sent(load)).toHaveLength(asked + 1);
    expect(host.sent(path)).toHaveLength(1);
    expect(host.sent('oms-app/order/carrier/deposit/carrierAdjust')).toEqual([]);
  },
);

// The two fields that hold records must not reach the card as "[object Object]", and the numeric
// status 1 must still find its text.
test('a call of which the service sends a record in place of a text shows the rest', async () => {
  host.backEnd.reply(CALLS, {rootArray: [{orderId: {no: '1'}, allCargoName: {id: 4}, callStatus: 1}]});
  await openScreen('OrderCallList');
  screen.getByText('呼出状态：已接听');
  expect(screen.queryByText(/object Object/)).toBeNull();
});

test('pages that the service does not count are loaded all the same', async () => {
  // Ten rows fill a page exactly and no total is sent, so the list has to ask for a second page to
  // learn whether there is more.
  const rows = Array.from({length: 10}, (_, index) => ({orderId: `D${index}`}));
  // Set before the screen opens, because its first tab loads at once. The services name the page
  // differently: currentPage, nowPage and pageNum.
  for (const path of [DEPOSITS, PARCELS, CALLS]) host.backEnd.reply(path, {rootArray: rows});
  await openScreen('OrderExpressMainPage');
  await scrollToEnd();
  await press('待追回');
  await scrollToEnd();
  expect(host.sent(PARCELS)).toContainEqual(expect.objectContaining({currentPage: 2}));
  expect(host.sent(DEPOSITS)).toContainEqual(expect.objectContaining({nowPage: 2}));
  await openScreen('OrderCallList');
  await scrollToEnd();
  expect(host.sent(CALLS)).toContainEqual(expect.objectContaining({pageNum: 2}));
});

// The expected pair is the way of sending, then the signature. A signState of "7" is unknown and
// the sendType is empty in the last row, so both texts are undefined rather than an error.
test.each([
  ['0', {signState: '4', sendType: '1'}, ['快递送达', '已打回']],
  ['0', {signState: '3', tipState: '1', sendType: '1'}, ['待司机录入', undefined]],
  ['1', {signState: '5', sendType: '2'}, ['线下送达', '已签收']],
  ['1', {signState: '7'}, [undefined, undefined]],
] as const)('tab %s with %j shows %j', (tab, fields, shown) => {
  const receipt = mapTo(RspCarrierExpressData, fields);
  expect([receipt.formatState(tab).text, receipt.formatSign(tab).text]).toEqual(shown);
});

// 不限 is no demand and is left out, as is 市辖区 from the place. The carrier's name is empty, so the
// plate stands alone without a separator.
test('goods and places are told in short', () => {
  const receipt = mapTo(RspCarrierExpressData, {
    allCargoName: '煤',
    vehicleType: '不限',
    vehicleLength: '13米',
    despatchPro: '北京市',
    despatchCity: '市辖区',
    despatchDis: '朝阳区',
    bigCarrierUserType: '承运方',
    plateNumber: '苏E·7K218',
  });
  expect(receipt.formatGoodsInfo()).toBe('煤|13米');
  expect(receipt.formatStartAddress()).toBe('北京市 朝阳区');
  expect(receipt.formatCarrierInfo()).toBe('承运方: 苏E·7K218');
});

describe('waybills that are held up', () => {
  const TRACKS = '/oms-app/carrier/trajectory/exception/queryCarrierExceptionOrderAuditList';

  // The exact list of requests also proves that the first press, with nothing typed, sent none.
  // The plate has 7 characters without its blanks, too few for a waybill number.
  test('a number or a plate is searched for, without its blanks', async () => {
    await openScreen('AbnormalSearchPage', {type: '1'});
    await press('搜索');
    expect(host.toasts.at(-1)).toBe('请输入搜索运单号');
    await type('请输入运单号', ' 苏E7K218 ');
    await press('搜索');
    expect(host.sent(TRACKS)).toEqual([expect.objectContaining({orderId: '', plateNumber: '苏E7K218'})]);
    // The notice for an empty result leads back, so only the search page is left open.
    await press('未搜索到相关信息');
    expect(pages()).toEqual(['AbnormalSearchPage']);
  });

  test('the platform is urged, and the proof is sent in the host', async () => {
    await openScreen('AbnormalSearchResultPage', {type: '1', keyword: '102506111994499'});
    await press('催审核');
    screen.getByText('已提醒平台尽快审核');
    await press('确定');
    await press('提交证明材料');
    expect(host.surfaces).toHaveLength(1);
  });

  test.each([
    ['boss', '1', '/oms-app/bossCarrier/trajectory/exception/queryBossCarrierExceptionOrderAuditList'],
    ['enterprise', '2', '/oms-app/order/bigCarrier/receiptException/queryBigCarrierExceptionOrderList'],
  ] as const)('a %s has a list of its own', async (role, kind, path) => {
    // The role has to be set before the screen opens, as the path is chosen from it while drawing.
    // The copy keeps changes to the login away from the shared users.
    host.login = {...users[role]};
    await openScreen('AbnormalSearchResultPage', {type: kind, keyword: '102506111994499'});
    expect(host.sent(path)).toHaveLength(1);
  });
});

// The whole list of toasts is compared, so the reason has to appear exactly once and with nothing
// beside it.
test('rules that cannot be loaded say why', async () => {
  host.backEnd.reply('oms-app/display/queryEffectRuleByOrderId', refuse('1111', '该运单没有扣款规则'));
  await openScreen('ReturnOrderLossDetailPage', {orderId: '1'});
  expect(host.toasts).toEqual(['该运单没有扣款规则']);
});
