import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {FreezeRecordPage} from '../../page/wallet/records/FreezeRecordPage';
import {RevenueRecordPage} from '../../page/wallet/records/RevenueRecordPage';

export const wallet: RouteEntry[] = [
  {title: '收支明细', name: 'RevenueRecordPage', component: () => RevenueRecordPage},
  {title: '冻结记录', name: 'FreezeRecordPage', component: () => FreezeRecordPage},
];
