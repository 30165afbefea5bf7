import {day, now} from './dates';
import {freightOf, type Waybill} from './waybills';

/** 3862.4 as 3,862.40 */
export const yuan = (money: number) => money.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',');

const tradeRecord = (money: number, operateRemark: string, orderId = '', tradeTime = now()) => ({
  tradeTime,
  imei: `LS${tradeTime.replace(/\D/g, '')}${orderId.slice(-4)}`,
  financeTypeDesc: money < 0 ? '支出' : '收入',
  operateRemark,
  /** In yuan, below 0 when it was spent. */
  money,
  moneyStr: yuan(Math.abs(money)),
  orderId,
  abstractRemark: orderId ? `运单${orderId}` : `${operateRemark}至银行卡`,
});

/** The bank cards of the wallet: a bound one, one that can be bound, one that the bank has still to verify. */
const newCards = () => [
  {
    cid: '30017824',
    bankName: '中国农业银行',
    cardType: '1',
    bankCardNo: '6228480402564890018',
    logo: 'bank_abc.png',
    status: '1',
    bindState: '2',
  },
  {
    cid: '30019356',
    bankName: '招商银行',
    cardType: '1',
    bankCardNo: '6214835129036671',
    logo: 'bank_cmb.png',
    status: '1',
    bindState: '1',
  },
  {
    cid: '30021187',
    bankName: '中国建设银行',
    cardType: '1',
    bankCardNo: '6217001210024477013',
    logo: 'bank_ccb.png',
    status: '0',
    bindState: '1',
  },
];

const stateNames: Record<string, string> = {2: '付款中', 4: '成功', 5: '银行退票'};

const withdrawal = (money: number, state: string, applyTime: string, card = newCards()[0]) => ({
  applyTime,
  moneyStr: `${yuan(money)}元`,
  state,
  stateStr: stateNames[state],
  withdrawalAccount: `${card.bankName}（${card.bankCardNo.slice(-4)}）`,
  descriptionStr: '',
});

/** The wallet of whoever is signed in. `waybills` are those that have been paid. */
export const newAccount = (waybills: Waybill[]) => ({
  bookNo: '6230580000417732095',
  /** In yuan. */
  balance: 3862.4,
  frozen: 200,
  cards: newCards(),
  /** How far the supervision account is: "2" is open. */
  opening: {status: '2', applyRegisterFlag: '1', respMsg: '', registerType: '1'},
  /** The latest first. */
  records: [
    tradeRecord(-5000, '提现', '', day(-1, '20:14:36')),
    ...waybills.map(waybill =>
      tradeRecord(freightOf(waybill), '运费结算', waybill.orderId, waybill.paidTime),
    ),
  ],
  /** The latest first. The first is still on its way to the bank, the last has come back. */
  withdrawals: [
    withdrawal(5000, '2', day(-1, '20:14:36')),
    withdrawal(3000, '4', day(-9, '11:20:08')),
    {...withdrawal(1200, '5', day(-16, '18:47:52')), descriptionStr: '收款账户状态异常，请联系开户行'},
  ],
});

export type Account = ReturnType<typeof newAccount>;

export const emptyAccount = (): Account => ({
  ...newAccount([]),
  balance: 0,
  frozen: 0,
  cards: [],
  records: [],
  withdrawals: [],
});

/** The user has one more card, which the bank has still to verify. */
export const addBankCard = ({cards}: Account) => {
  const cid = String(Date.now());
  cards.push({
    cid,
    bankName: '中国工商银行',
    cardType: '1',
    bankCardNo: `622202110200764${cid.slice(-4)}`,
    logo: 'bank_icbc.png',
    status: '0',
    bindState: '1',
  });
};

/** Money that comes in, or goes out when it is below 0. */
export const trade = (account: Account, money: number, operateRemark: string, orderId?: string) => {
  account.balance += money;
  account.records.unshift(tradeRecord(money, operateRemark, orderId));
};

/** Pays money out to one of the bank cards. */
export const withdraw = (account: Account, money: number, cardId: string) => {
  trade(account, -money, '提现');
  const card = account.cards.find(({cid}) => cid === cardId);
  account.withdrawals.unshift(withdrawal(money, '2', now(), card));
};
