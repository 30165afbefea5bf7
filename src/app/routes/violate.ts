import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {OrderViolateListPage} from '../../page/violate/list/OrderViolateListPage';
import {OrderViolateMainPage} from '../../page/violate/list/OrderViolateMainPage';

export const violate: RouteEntry[] = [
  {title: '违约管理主页', name: 'OrderViolateMainPage', component: () => OrderViolateMainPage},
  {title: '运单的违约列表', name: 'OrderViolateListPage', component: () => OrderViolateListPage},
];
