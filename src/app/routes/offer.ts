import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {OrderBossOfferPage} from '../../page/offer/bid/OrderBossOfferPage';
import {OrderCyrOfferPage} from '../../page/offer/bid/OrderCyrOfferPage';
import {OrderCysOfferPage} from '../../page/offer/bid/OrderCysOfferPage';

export const offer: RouteEntry[] = [
  {title: '我要报价页面[承运人]', name: 'OrderCyrOfferPage', component: () => OrderCyrOfferPage},
  {title: '议价[车老板]', name: 'OrderBossOfferPage', component: () => OrderBossOfferPage},
  {title: '报价页面[物流企业]', name: 'OrderCysOfferPage', component: () => OrderCysOfferPage},
];
