import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {OrderViolateDetailApplyingPage} from '../../page/violate/detail/OrderViolateDetailApplyingPage';
import {OrderViolateListPage} from '../../page/violate/list/OrderViolateListPage';
import {OrderViolateMainPage} from '../../page/violate/list/OrderViolateMainPage';

export const violate: RouteEntry[] = [
  {title: '违约管理主页', name: 'OrderViolateMainPage', component: () => OrderViolateMainPage},
  {
    title: '违约管理详情',
    name: 'OrderViolateDetailApplyingPage',
    component: () => OrderViolateDetailApplyingPage,
  },
  {title: '运单的违约列表', name: 'OrderViolateListPage', component: () => OrderViolateListPage},
];
