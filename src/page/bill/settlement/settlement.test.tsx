/*
 * Drives the receipt screens against a simulated host and back end, and checks where the freight
 * is sent and what the carrier is told. A test sets the replies, opens a page, acts like the user
 * and looks at the requests that went out. Several hold a reply back in a promise and release it
 * later, which places an answer at a chosen moment. A reply has to be set before the step that
 * asks for it.
 */
import {refuse, type ReplyData} from '../../../../host/backEnd/reply';
import {
  goBack,
  host,
  openScreen,
  press,
  run,
  screen,
  tap,
  type,
  wait,
} from '../../../../host/testing/openScreen';
import {takePhoto} from '../../../../host/testing/photos';

const ORDER = {orderId: '102506111994499', detailId: '10250611199449901'};
const RECEIVE = 'oms-app/order/receive/doConfirmReceive';
const ACCOUNT = 'oms-app/order/receive/checkCarryUserAccount';
const MONEY = 'oms-app/order/receive/checkMoneyIsEnough';
const SETTLEMENT = 'oms-app/order/receive/queryReceivePayTypeShowConfig';
const USER = 'oms-app/order/receive/checkReceiveUserInfo';
const BY_DEFAULT = '设为默认模式 (后续运单结算方式均默认为所选值)';

const chooseBank = async () => {
  await press('结算方式');
  await press('自动结算到银行卡');
  await press('中国建设银行 储蓄卡(7013)');
};

/**
 * Fills in what the receipt needs besides the payment. Returns the first receipt request, or
 * undefined if none has gone out, as when the form is refused.
 */
const send = async () => {
  await type('实际卸货总量', '17.5');
  await takePhoto();
  await press('确认卸货');
  return host.sent(RECEIVE)[0];
};

test('the freight goes to the chosen card, now and by default', async () => {
  await openScreen('BillNormalPage', ORDER, () => {});
  await chooseBank();
  screen.getByText('中国建设银行(7013)');
  await press(BY_DEFAULT);
  expect(await send()).toMatchObject({payType: '3', bankCardId: '30021187', defaultPayType: '3'});
});

// Each row changes the payment while the money check is still open: the first picks the bank where
// nothing was picked before, the second takes the tick back.
test.each([
  ['the freight does not go where the carrier no longer wants it', () => {}, chooseBank],
  [
    'a way that the carrier no longer wants for later receipts does not become their default',
    async () => {
      await chooseBank();
      await press(BY_DEFAULT);
    },
    () => press(BY_DEFAULT),
  ],
])('%s', async (_name, choose, takeBack) => {
  let answer = (_reply: ReplyData) => {};
  // The reply stays open until `answer` is called, which holds the sending between the check of
  // the form and the receipt itself.
  host.backEnd.reply(MONEY, () => new Promise(resolve => (answer = resolve)));
  await openScreen('BillNormalPage', ORDER, () => {});
  await choose();
  await send();
  await goBack(); // closes the wait overlay
  await takeBack();
  await run('the answer', () => answer({}));
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(host.sent(RECEIVE)).toEqual([]);
});

test('a carrier who has gone on to another screen hears on his form that he has changed it', async () => {
  let answer = (_reply: ReplyData) => {};
  host.backEnd.reply(MONEY, () => new Promise(resolve => (answer = resolve)));
  await openScreen('BillNormalPage', ORDER, () => {});
  await send();
  await goBack(); // closes the wait overlay
  await chooseBank();
  // Another page now lies over the form. The message must not appear there, but has to be on the
  // form when the carrier comes back.
  await host.sendEvent({eventName: 'pageToJumpKey', page: 'HomeClockPage'});
  await run('the answer', () => answer({}));
  const told = '您刚修改了订单信息，请确认后重新提交';
  expect(screen.queryByText(told)).toBeNull();
  await goBack();
  screen.getByText(told);
});

test('the freight does not go past a settlement that shows only once the form has been checked', async () => {
  let answer = (_reply: ReplyData) => {};
  host.backEnd.reply(MONEY, () => new Promise(resolve => (answer = resolve)));
  host.backEnd.reply(SETTLEMENT, () => Promise.reject(new Error('The connection breaks')));
  await openScreen('BillNormalPage', ORDER, () => {});
  await send();
  // Until here the question for the settlement failed, so the form was checked without one. Now it
  // gets an answer, and the wait leaves time to ask again.
  host.backEnd.reply(SETTLEMENT, SHOWN);
  await wait(2000);
  await run('the answer', () => answer({}));
  screen.getByText('自动结算到支付宝');
  screen.getByText('您刚修改了订单信息，请确认后重新提交');
  expect(host.sent(RECEIVE)).toEqual([]);
});

test('an Alipay account needs no choice', async () => {
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('结算方式');
  await press('自动结算到支付宝');
  screen.getByText('138****0417');
  // Alipay cannot be made the default, so the '1' of the config goes back as it came. The id of
  // the account travels in the field for the bank card.
  expect(await send()).toMatchObject({payType: '4', bankCardId: 'A208811', defaultPayType: '1'});
});

test('closed without a card, the cards lead back to the ways of payment; a receipt needs one', async () => {
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('结算方式');
  await press('自动结算到银行卡');
  // The first step back leads to the ways of payment, the second closes them. The bank stays
  // chosen without a card, so the check refuses and opens the cards by itself.
  await goBack();
  screen.getByText('选择结算方式');
  await goBack();
  expect(await send()).toBeUndefined();
  expect(host.toasts.at(-1)).toBe('请选择银行卡');
  screen.getByText('请选择银行卡');
});

// The first value answers the account check, the second the user check. In the third row the
// papers are complete with '3', and the flag '4' still stops the carrier.
test.each([
  [{carryUserAccountFlag: '1'}, {}, '您存在欠款，无法收款至银行卡'],
  [refuse('1111', '账户已冻结'), {}, '账户已冻结'],
  [{carryUserAccountFlag: '0'}, {examineNewType: '3', userinfoFlag: '4'}, /完成人脸识别后方可选择银行卡结算/],
  [{carryUserAccountFlag: '0'}, {examineNewType: '2'}, /您的资料还未完善/],
  [{carryUserAccountFlag: '0'}, {examineNewType: '1'}, /您的补录资料正在审核中/],
])('a carrier who may not be paid by his bank hears why: %j %j', async (account, user, message) => {
  host.backEnd.reply(ACCOUNT, account);
  host.backEnd.reply(USER, user);
  await openScreen('BillNormalPage', ORDER, () => {});
  await chooseBank();
  expect(host.surface('dialog').content.text).toEqual(
    typeof message === 'string' ? message : expect.stringMatching(message),
  );
  await goBack();
  expect(screen.queryByText('中国建设银行(7013)')).toBeNull();
});

test('cards that fail to load are not taken for none', async () => {
  const CARDS = 'pps-app/account/bankCard/queryCardListOutRelative';
  host.backEnd.reply(CARDS, refuse('1111', '系统繁忙'));
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('结算方式');
  await press('自动结算到银行卡');
  await press('确定');
  expect(screen.queryByText(/去添加新卡/)).toBeNull();
  host.backEnd.reply(CARDS, {rootArray: []});
  await press('银行卡加载失败，点击重试');
  screen.getByText(/去添加新卡/);
});

test('a new card is added in the host, if the carrier may have one', async () => {
  await openScreen('BillNormalPage', ORDER, () => {});
  await press('结算方式');
  await press('自动结算到银行卡');
  await press('没找到银行卡？去添加新卡 >');
  expect(host.surface('screen').content.title).toMatch(/addBank|银行卡/);
});

/**
 * The default is Alipay '4', which the carrier must have seen before a receipt goes out; the
 * ledger '1' would pass unseen. With two ways the row can be pressed to choose.
 */
const SHOWN = {
  payMentShowFlag: '1',
  defaultPayType: '4',
  payTypeList: [
    {payType: '1', name: '手动结算'},
    {payType: '4', name: '自动结算到支付宝', cardId: 'A1'},
  ],
};
const LINE = {cargoId: 'C1', cargoName: '煤', unit: '1', weight: '30', beforeReceiveCargoWeight: '30'};
/**
 * One reply serves the first query of six pages, so it carries the cargo under several names.
 */
const LOADED = {
  ...ORDER,
  receiveWeight: '30',
  rootArray: [LINE],
  receiveCargoArray: [LINE],
  topOrderArray: [{orderId: ORDER.orderId}],
  cargoInfoObj: {receiveCargoArray: [LINE]},
  lastReceiveLineFlag: true,
  receiveOrderPicOfEREM: '1',
};

test.each([
  ['BillNormalPage', 'oms-app/order/receive/beforeReceiveQuery', RECEIVE],
  ['BillSystemPage', 'oms-app/order/receive/beforeReceiveQuery', 'oms-app/order/receive/doConfirmReceiveJy'],
  [
    'BillNormalEditPage',
    'oms-app/order/receive/beforeCarrierUpdateFileAndWeightQuery',
    'oms-app/order/receive/carrierUpdateFileAndWeight',
  ],
  [
    'BillZeroAssumePage',
    'oms-app/order/receive/beforeReceiveLTLListQuery',
    'oms-app/order/receive/doConfirmLTLListReceive',
  ],
  [
    'BillNormalTrnPage',
    'oms-app/order/receiveOfTms/queryTrnOrderInfoBeforeReceive',
    'oms-app/order/receiveOfTms/doTrnConfirmReceive',
  ],
  [
    'BillMultiPage',
    '/oms-app/order/receive/queryMultiReceiveCargo',
    '/oms-app/order/receive/confirmMultiReceive',
  ],
])(
  'the freight goes where the carrier has seen it go, though the settlement was late: %s',
  async (page, load, path) => {
    const button = page === 'BillNormalEditPage' ? '确认修改' : '确认卸货';
    host.backEnd.reply(load, LOADED);
    // The question asked on opening is never answered, so the page starts without a settlement.
    // The one asked on sending gets `SHOWN`.
    host.backEnd.reply(SETTLEMENT, () => new Promise(() => {}));
    await openScreen(page, {...ORDER, lineId: 'L1', sourceId: 'S1'}, () => {});
    host.backEnd.reply(SETTLEMENT, SHOWN);
    await press(button);
    await press('确定');
    screen.getByText('自动结算到支付宝');
    expect(host.sent(path)).toEqual([]);
    await press(button);
    const [receipt] = host.sent(path);
    expect(String(receipt?.payType)).toBe('4');
  },
);

test.each([
  ['between his tap and its press', true],
  ['while it is asked for once more, though that gets lost', false],
])('the carrier confirms a settlement that comes %s', async (_when, isSooner) => {
  let arrive = () => {};
  let lose = () => {};
  host.backEnd.reply(SETTLEMENT, () => new Promise(resolve => (arrive = () => resolve(SHOWN))));
  await openScreen('BillNormalPage', ORDER, () => {});
  await type('实际卸货总量', '17.5');
  await takePhoto();
  host.backEnd.reply(
    SETTLEMENT,
    () => new Promise((_, reject) => (lose = () => reject(new Error('timeout')))),
  );
  await tap('确认卸货');
  // If sooner, the settlement comes right after the tap. Otherwise the wait lets the check ask
  // again first, and the settlement arrives while that second question is open.
  if (!isSooner) await wait(300);
  await run('the settlement', () => arrive());
  await wait(300);
  // With the second question lost, the check falls back on the settlement that the first one
  // brought, and the carrier still has to confirm it.
  await run('no answer', () => lose());
  screen.getByText('请确认结算方式后重新提交');
  expect(host.sent(RECEIVE)).toEqual([]);
  await press('确定');
  await press('确认卸货');
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({payType: '4'})]);
});

test('what the carrier has chosen stands when the first answer comes at last', async () => {
  let arrive = () => {};
  host.backEnd.reply(SETTLEMENT, () => new Promise(resolve => (arrive = () => resolve(SHOWN))));
  await openScreen('BillNormalPage', ORDER, () => {});
  host.backEnd.reply(SETTLEMENT, SHOWN);
  await send();
  await press('确定');
  await press('结算方式');
  await press('手动结算');
  // This answers the question asked on opening, after the one asked on sending was answered. If it
  // replaced the config, the chosen '1' would give way to the default '4'.
  await run('the settlement', () => arrive());
  await press('确认卸货');
  expect(host.sent(RECEIVE)).toEqual([expect.objectContaining({payType: '1'})]);
});
