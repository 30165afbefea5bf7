/*
 * Collects the wallet screens as route entries: home and settings, bank cards, withdrawal, payment
 * password, bills, deposits and records. An entry pairs a Chinese title and a string name with a
 * function that returns the imported component. The array holds data only. The order of a flow,
 * such as the three payment password steps, is not enforced here.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {
  WalletAddBankSuccessPage,
  WalletBankSupervisionSuccessPage,
  WalletBankVerifyFailedPage,
  WalletBankVerifySuccessPage,
} from '../../page/wallet/cards/resultPages';
import {WalletBankListPage} from '../../page/wallet/cards/WalletBankListPage';
import {WalletBankSupervisionListPage} from '../../page/wallet/cards/WalletBankSupervisionListPage';
import {WalletScreenPage} from '../../page/wallet/home/WalletScreenPage';
import {WalletSetting} from '../../page/wallet/home/WalletSetting';
import {ABCApplySuccessPage} from '../../page/wallet/opening/ABCApplySuccessPage';
import {SettingPayPasswordOne} from '../../page/wallet/payPassword/SettingPayPasswordOne';
import {SettingPayPasswordThree} from '../../page/wallet/payPassword/SettingPayPasswordThree';
import {SettingPayPasswordTwo} from '../../page/wallet/payPassword/SettingPayPasswordTwo';
import {WithdrawalFailedPage, WithdrawalSuccessPage} from '../../page/wallet/withdrawal/resultPages';
import {WithdrawalPage} from '../../page/wallet/withdrawal/WithdrawalPage';
import {MyDeposit} from '../../page/wallet/deposit/MyDeposit';
import {MyDepositSearchPage} from '../../page/wallet/deposit/MyDepositSearchPage';
import {OilBondCardBalancePage} from '../../page/wallet/records/OilBondCardBalancePage';
import {ReconciliationDetailPageV1} from '../../page/wallet/reconciliation/ReconciliationDetailPageV1';
import {ReconciliationManagerPage} from '../../page/wallet/reconciliation/ReconciliationManagerPage';
import {DepositIncomeRecordPage} from '../../page/wallet/records/DepositIncomeRecordPage';
import {FreezeRecordPage} from '../../page/wallet/records/FreezeRecordPage';
import {PayRecordPage} from '../../page/wallet/records/PayRecordPage';
import {RevenueRecordPage} from '../../page/wallet/records/RevenueRecordPage';
import {SettlementRecordPage} from '../../page/wallet/records/SettlementRecordPage';
import {WithdrawalRecordPage} from '../../page/wallet/records/WithdrawalRecordPage';

/**
 * Each name repeats the identifier of its component, but as a plain string. Renaming a component
 * does not rename the entry, and code that opens the screen by the old string depends on it
 * staying as it is.
 */
export const wallet: RouteEntry[] = [
  {title: '结算舟首页', name: 'WalletScreenPage', component: () => WalletScreenPage},
  {title: '结算舟钱包设置', name: 'WalletSetting', component: () => WalletSetting},
  {title: '农行开户成功页', name: 'ABCApplySuccessPage', component: () => ABCApplySuccessPage},
  {title: '添加银行卡成功', name: 'WalletAddBankSuccessPage', component: () => WalletAddBankSuccessPage},
  {title: '银行卡列表', name: 'WalletBankListPage', component: () => WalletBankListPage},
  {
    title: '绑定监管户银行卡',
    name: 'WalletBankSupervisionListPage',
    // Cards for the supervised account have a list of their own; WalletBankListPage above is the
    // entry for the ordinary list.
    component: () => WalletBankSupervisionListPage,
  },
  {
    title: '监管账户绑定成功',
    name: 'WalletBankSupervisionSuccessPage',
    // Imported from cards/resultPages together with three other result screens. The withdrawal
    // results come from a second module that is also called resultPages, so check the folder when
    // moving an import.
    component: () => WalletBankSupervisionSuccessPage,
  },
  {title: '银行卡认证-失败', name: 'WalletBankVerifyFailedPage', component: () => WalletBankVerifyFailedPage},
  {
    title: '银行卡认证-成功',
    name: 'WalletBankVerifySuccessPage',
    // Success and failure are separate entries with separate components, so the outcome is chosen
    // by the name that is opened.
    component: () => WalletBankVerifySuccessPage,
  },
  {title: '提现', name: 'WithdrawalPage', component: () => WithdrawalPage},
  {title: '提现失败页', name: 'WithdrawalFailedPage', component: () => WithdrawalFailedPage},
  {title: '提现成功页', name: 'WithdrawalSuccessPage', component: () => WithdrawalSuccessPage},
  {title: '设置支付密码第一步', name: 'SettingPayPasswordOne', component: () => SettingPayPasswordOne},
  {title: '设置支付密码第二步', name: 'SettingPayPasswordTwo', component: () => SettingPayPasswordTwo},
  {title: '设置支付密码第三步', name: 'SettingPayPasswordThree', component: () => SettingPayPasswordThree},
  {title: '账单管理', name: 'ReconciliationManagerPage', component: () => ReconciliationManagerPage},
  {title: '账单详情', name: 'ReconciliationDetailPageV1', component: () => ReconciliationDetailPageV1},
  {
    title: '衡远油卡冻结明细查询',
    name: 'OilBondCardBalancePage',
    // The title speaks of frozen oil card amounts, while the name speaks of a balance.
    // FreezeRecordPage at the end of the list is a different entry, so go by the name when looking
    // for either.
    component: () => OilBondCardBalancePage,
  },
  {title: '保障金/运力券', name: 'MyDeposit', component: () => MyDeposit},
  {title: '保障金/运力券搜索', name: 'MyDepositSearchPage', component: () => MyDepositSearchPage},
  {title: '支付记录', name: 'PayRecordPage', component: () => PayRecordPage},
  {title: '提现记录', name: 'WithdrawalRecordPage', component: () => WithdrawalRecordPage},
  {title: '订金记录', name: 'DepositIncomeRecordPage', component: () => DepositIncomeRecordPage},
  {title: '已结算运费', name: 'SettlementRecordPage', component: () => SettlementRecordPage},
  {title: '收支明细', name: 'RevenueRecordPage', component: () => RevenueRecordPage},
  {title: '冻结记录', name: 'FreezeRecordPage', component: () => FreezeRecordPage},
];
