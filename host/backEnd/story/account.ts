import {day, now} from './dates';
import type {Waybill} from './waybills';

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
    ...waybills.map(({freight, orderId, paidTime}) => tradeRecord(freight, '运费结算', orderId, paidTime)),
  ],
});

type Account = ReturnType<typeof newAccount>;

/** Money that comes in, or goes out when it is below 0. */
export const trade = (account: Account, money: number, operateRemark: string, orderId?: string) => {
  account.balance += money;
  account.records.unshift(tradeRecord(money, operateRemark, orderId));
};
