/*
 * Ties a Chinese title and a string name to a component for the breach-of-contract screens.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {BreachStart} from '../../page/violate/apply/BreachStart';
import {BreachStartAfter30Mins} from '../../page/violate/apply/BreachStartAfter30Mins';
import {OrderViolateDetailApplyingPage} from '../../page/violate/detail/OrderViolateDetailApplyingPage';
import {OrderViolateListPage} from '../../page/violate/list/OrderViolateListPage';
import {OrderViolateMainPage} from '../../page/violate/list/OrderViolateMainPage';

export const violate: RouteEntry[] = [
  {title: '违约管理主页', name: 'OrderViolateMainPage', component: () => OrderViolateMainPage},
  {
    title: '违约管理详情',
    name: 'OrderViolateDetailApplyingPage',
    // The arrow function reads the import only when it is called, so building this array does not
    // need the page module to be fully loaded, as can happen when imports form a circle.
    component: () => OrderViolateDetailApplyingPage,
  },
  {title: '运单的违约列表', name: 'OrderViolateListPage', component: () => OrderViolateListPage},
  {title: '发起违约申请', name: 'BreachStart', component: () => BreachStart},
  {
    title: '发起违约申请-30分钟后',
    name: 'BreachStartAfter30Mins',
    component: () => BreachStartAfter30Mins,
  },
];
