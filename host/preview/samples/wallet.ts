/*
 * Start data for the wallet, bank card, withdrawal and record screens. One account book and one
 * card are shared among them, so that a withdrawal and its outcome show the same account.
 */
import type {ScreenSamples} from './ScreenSamples';

const bookNo = '6230580000417732095';
/**
 * The deposit stands here twice, as 3862.40 and, grouped for display, as 3,862.40; change both
 * together.
 */
const passportAccount = {
  subsidiaryId: '2',
  depositMoney: '3862.40',
  depositMoneyStr: '3,862.40',
  freezeMoneyStr: '200.00',
  bookNo,
  channelType: '2',
  accountType: '1',
};
/**
 * WalletBankVerifySuccessPage replaces the bank's name and number but keeps cid and cardType.
 */
const card = {cid: '30017824', bankName: '中国农业银行', cardType: '1', bankCardNo: '6228480402564890018'};

/**
 * OilBondCardBalancePage takes the book number as bare text, where the record screens take it in a
 * field. The second and third password steps carry the same token, as parts of one run.
 */
export const wallet: ScreenSamples = {
  WalletScreenPage: {},
  WalletSetting: {data: {subsidiaryId: '2', channelType: '2'}},
  ABCApplySuccessPage: {},
  WalletAddBankSuccessPage: {},
  WalletBankListPage: {},
  WalletBankSupervisionListPage: {data: {subsidiaryId: '2', channelType: '2'}},
  WalletBankSupervisionSuccessPage: {},
  WalletBankVerifyFailedPage: {data: {item: card}},
  WalletBankVerifySuccessPage: {
    data: {item: {...card, bankName: '招商银行', bankCardNo: '6214835129036671'}},
  },
  WithdrawalPage: {data: {passportAccount, channelType: '2'}},
  WithdrawalSuccessPage: {data: {bankInfo: card, money: '1200'}},
  WithdrawalFailedPage: {data: {reason: '支付密码错误，您还可以输入2次', passportAccount}},
  SettingPayPasswordOne: {},
  SettingPayPasswordTwo: {data: {token: 'b6d02f4c81e94d7f'}},
  SettingPayPasswordThree: {data: {code: '135790', token: 'b6d02f4c81e94d7f'}},
  ReconciliationManagerPage: {},
  ReconciliationDetailPageV1: {data: {checkId: '', billType: '2', subsidiaryId: '2'}},
  OilBondCardBalancePage: {data: bookNo},
  MyDeposit: {},
  MyDepositSearchPage: {data: {orderId: ''}},
  PayRecordPage: {},
  WithdrawalRecordPage: {data: {bookNo, channelType: '1'}},
  DepositIncomeRecordPage: {data: {bookNo, channelType: '1'}},
  SettlementRecordPage: {},
  RevenueRecordPage: {data: {bookNo}},
  FreezeRecordPage: {data: {bookNo, channelType: '1'}},
};
