/*
 * Builds a flat table of the screens for contracted capacity: contracts, dispatch orders, signed
 * receipts and bills. Each entry ties a title and a string name to a function that returns the
 * page component. The pages are imported statically, so loading the table loads their modules too,
 * and the functions only put off reading the imported binding. No entry holds parameters, a parent
 * or a next screen, so the flow between pages is not recorded in the table.
 */
import {BillDetail} from '../../page/capacity/bill/BillDetail';
import {Bills} from '../../page/capacity/bill/Bills';
import {BillSummary} from '../../page/capacity/bill/BillSummary';
import {CapacityOrderConfirmPage} from '../../page/capacity/dispatch/CapacityOrderConfirmPage';
import {CapacityOrderDetailPage} from '../../page/capacity/dispatch/CapacityOrderDetailPage';
import {HistoryListPage} from '../../page/capacity/dispatch/HistoryListPage';
import {WaybillCapacityOrderDetailPage} from '../../page/capacity/dispatch/WaybillCapacityOrderDetailPage';
import {ContractAchieveDetailsPage} from '../../page/capacity/contract/ContractAchieveDetailsPage';
import {ContractCapacityAddPage} from '../../page/capacity/contract/ContractCapacityAddPage';
import {ContractCapacityDetailPage} from '../../page/capacity/contract/ContractCapacityDetailPage';
import {ContractCapacityPage} from '../../page/capacity/contract/ContractCapacityPage';
import {ContractDetailsOfDefaultPage} from '../../page/capacity/contract/ContractDetailsOfDefaultPage';
import {ContractDetailsPage} from '../../page/capacity/contract/ContractDetailsPage';
import {ContractLiquidatedDamagesPage} from '../../page/capacity/contract/ContractLiquidatedDamagesPage';
import {ContractMarginDetailsPage} from '../../page/capacity/contract/ContractMarginDetailsPage';
import {SignedReceiptDetail} from '../../page/capacity/receipts/SignedReceiptDetail';
import {SignedReceipts} from '../../page/capacity/receipts/SignedReceipts';
import {SignedReceiptsRecords} from '../../page/capacity/receipts/SignedReceiptsRecords';
import type {RouteEntry} from '../../core/navigation/RouteEntry';

/**
 * The annotation makes the compiler check each literal against RouteEntry where it is written. A
 * new screen needs both an import and an entry, with a name that no other entry in the array uses.
 */
export const capacity: RouteEntry[] = [
  {title: 'VIP签约运力单据-查看历史记录', name: 'HistoryListPage', component: () => HistoryListPage},
  {
    title: 'VIP签约运力派车单-查看历史记录',
    name: 'SignedReceiptsRecords',
    // Calling this returns the component itself; it creates no instance and renders nothing.
    component: () => SignedReceiptsRecords,
  },
  {title: '签约运力页面', name: 'ContractCapacityPage', component: () => ContractCapacityPage},
  {title: '发起签约意向', name: 'ContractCapacityAddPage', component: () => ContractCapacityAddPage},
  {title: '派车单确认', name: 'CapacityOrderConfirmPage', component: () => CapacityOrderConfirmPage},
  {title: '派车单详情', name: 'CapacityOrderDetailPage', component: () => CapacityOrderDetailPage},
  {
    title: '派车单详情-运单列表进入',
    name: 'WaybillCapacityOrderDetailPage',
    // Separate from CapacityOrderDetailPage because the title marks this as the dispatch order
    // detail reached from the waybill list. The two ways in therefore have two names.
    component: () => WaybillCapacityOrderDetailPage,
  },
  {title: '保证金明细', name: 'ContractMarginDetailsPage', component: () => ContractMarginDetailsPage},
  {title: '合同详情', name: 'ContractDetailsPage', component: () => ContractDetailsPage},
  {
    title: '合同详情-合同周期内数据达成情况',
    name: 'ContractAchieveDetailsPage',
    // The title places this page under the contract details, but that link is only text: in the
    // array the entry is a plain sibling of ContractDetailsPage.
    component: () => ContractAchieveDetailsPage,
  },
  {
    title: '合同详情-违约金明细',
    name: 'ContractLiquidatedDamagesPage',
    // Covers the breakdown of the damages, while ContractDetailsOfDefaultPage covers the default
    // itself. The titles are close, so tell them apart by name.
    component: () => ContractLiquidatedDamagesPage,
  },
  {
    title: '合同详情-违约详情',
    name: 'ContractDetailsOfDefaultPage',
    component: () => ContractDetailsOfDefaultPage,
  },
  {title: '签约意向详情', name: 'ContractCapacityDetailPage', component: () => ContractCapacityDetailPage},
  {title: 'VIP签约运力单据', name: 'SignedReceipts', component: () => SignedReceipts},
  {title: '考核单详情', name: 'SignedReceiptDetail', component: () => SignedReceiptDetail},
  {title: '收入账单', name: 'Bills', component: () => Bills},
  {title: '账单详情', name: 'BillDetail', component: () => BillDetail},
  {title: '账单汇总', name: 'BillSummary', component: () => BillSummary},
];
