/*
 * Gathers the screens where a user bids on a load or takes it directly, with variants for
 * carriers, vehicle owners and logistics companies. Further variants cover shared loads, the
 * offline zone, invoicing on behalf, referrals, smart recommendations, TMS and containers. Each
 * combination is a separate component with a separate name, so the caller settles the variant
 * before navigating. Location appeals and the route weather query sit in the same table.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {LocationAppealAttachmentPage} from '../../page/offer/appeal/LocationAppealAttachmentPage';
import {LocationAppealPage} from '../../page/offer/appeal/LocationAppealPage';
import {LocationAppealSubmitPage} from '../../page/offer/appeal/LocationAppealSubmitPage';
import {OrderBossOfferPage} from '../../page/offer/bid/OrderBossOfferPage';
import {OrderCyrOfferPage} from '../../page/offer/bid/OrderCyrOfferPage';
import {OrderCysOfferPage} from '../../page/offer/bid/OrderCysOfferPage';
import {
  OrderBossZeroAssumePickingPage,
  OrderCyrZeroAssumePickingPage,
  OrderCysZeroAssumePickingPage,
} from '../../page/offer/carpool/carpoolPages';
import {GrabOrdersPage} from '../../page/offer/offline/GrabOrdersPage';
import {
  OrderCyrOfflineOfferPage,
  OrderOfflineBossOfferPage,
  OrderOfflineCysOfferPage,
} from '../../page/offer/offline/offlineBidPages';
import {OfflineZoneListPage} from '../../page/offer/offline/OfflineZoneListPage';
import {OrderBossOfferInvoicePage, OrderCyrOfferInvoicePage} from '../../page/offer/invoice/invoiceBidPages';
import {
  OrderBossPickingInvoicePage,
  OrderCyrPickingInvoicePage,
} from '../../page/offer/invoice/invoicePickPages';
import {
  OrderBossContainerPickingPage,
  OrderCyrContainerPickingPage,
} from '../../page/offer/container/containerPages';
import {OrderBossReferralOfferPage} from '../../page/offer/referral/OrderBossReferralOfferPage';
import {OrderCyrReferralOfferPage} from '../../page/offer/referral/OrderCyrReferralOfferPage';
import {RouteWeatherQuery} from '../../page/offer/RouteWeatherQuery';
import {OrderBossOfferMindPage, OrderCyrMindOfferPage} from '../../page/offer/smart/smartBidPages';
import {OrderPickingTMSPayPage} from '../../page/offer/tms/OrderPickingTMSPayPage';
import {OrderBossPickingTMSPage, OrderCyrPickingTMSPage} from '../../page/offer/tms/tmsPickPages';

/**
 * In this array Cyr in a name goes with 承运人 in the title, Boss with 车老板 and Cys with 物流企业. Offer
 * in a name usually marks bidding and Picking marks taking a load directly.
 */
export const offer: RouteEntry[] = [
  {title: '我要报价页面[承运人]', name: 'OrderCyrOfferPage', component: () => OrderCyrOfferPage},
  {title: '议价[车老板]', name: 'OrderBossOfferPage', component: () => OrderBossOfferPage},
  {title: '报价页面[物流企业]', name: 'OrderCysOfferPage', component: () => OrderCysOfferPage},
  {
    title: '直摘[承运人] -- 配货',
    name: 'OrderCyrZeroAssumePickingPage',
    // First of three shared-load pages exported by carpoolPages, one for each kind of user. A
    // change to that module can reach all three routes.
    component: () => OrderCyrZeroAssumePickingPage,
  },
  {
    title: '直摘[车老板] -- 配货',
    name: 'OrderBossZeroAssumePickingPage',
    // The vehicle owner's variant; the entry differs from its neighbours only in title, name and
    // component.
    component: () => OrderBossZeroAssumePickingPage,
  },
  {
    title: '直摘[物流企业] -- 配货',
    name: 'OrderCysZeroAssumePickingPage',
    // The logistics company's variant, which completes the set of three for shared loads.
    component: () => OrderCysZeroAssumePickingPage,
  },
  {title: '线下专区', name: 'OfflineZoneListPage', component: () => OfflineZoneListPage},
  {title: '线下议价[物流企业]', name: 'OrderOfflineCysOfferPage', component: () => OrderOfflineCysOfferPage},
  {
    title: '我要报价页面[承运人][线下专区]',
    name: 'OrderCyrOfflineOfferPage',
    // The word order differs between offline names: Cyr comes before Offline here, but Boss and
    // Cys come after it in the sibling entries. Names therefore cannot be built from one pattern.
    component: () => OrderCyrOfflineOfferPage,
  },
  {title: '线下议价[车老板]', name: 'OrderOfflineBossOfferPage', component: () => OrderOfflineBossOfferPage},
  {title: '线下专区直摘页面', name: 'GrabOrdersPage', component: () => GrabOrdersPage},
  {
    title: '直摘[承运人]代开票',
    name: 'OrderCyrPickingInvoicePage',
    // OrderCyrPickingTMSPage has the identical title but returns another component, so the title
    // cannot tell these two routes apart.
    component: () => OrderCyrPickingInvoicePage,
  },
  {
    title: '直摘页面[车老板]代开票',
    name: 'OrderBossPickingInvoicePage',
    // Direct taking with invoicing on behalf comes from invoicePickPages, while bidding with
    // invoicing comes from invoiceBidPages.
    component: () => OrderBossPickingInvoicePage,
  },
  {
    title: '我要报价页面[承运人]代开票',
    name: 'OrderCyrOfferInvoicePage',
    // Bidding counterpart of OrderCyrPickingInvoicePage: same user and same invoicing, but the
    // carrier proposes a price.
    component: () => OrderCyrOfferInvoicePage,
  },
  {title: '议价[车老板]代开', name: 'OrderBossOfferInvoicePage', component: () => OrderBossOfferInvoicePage},
  {
    title: '我要报价页面[承运人]转议价',
    name: 'OrderCyrReferralOfferPage',
    // The title speaks of switching to bidding, while the owner's counterpart speaks of a
    // recommended bid. Both names contain Referral, which is the surer way to pair them.
    component: () => OrderCyrReferralOfferPage,
  },
  {
    title: '推荐议价[车老板]',
    name: 'OrderBossReferralOfferPage',
    component: () => OrderBossReferralOfferPage,
  },
  {
    title: '智能推荐我要报价页面[承运人]',
    name: 'OrderCyrMindOfferPage',
    // Mind comes before Offer here and after it in OrderBossOfferMindPage. Copy each name exactly.
    component: () => OrderCyrMindOfferPage,
  },
  {title: '智能推荐议价[车老板]', name: 'OrderBossOfferMindPage', component: () => OrderBossOfferMindPage},
  {title: '直摘[承运人]代开票', name: 'OrderCyrPickingTMSPage', component: () => OrderCyrPickingTMSPage},
  {title: '议价[车老板]TMS', name: 'OrderBossPickingTMSPage', component: () => OrderBossPickingTMSPage},
  {title: 'TMS抢单支付页', name: 'OrderPickingTMSPayPage', component: () => OrderPickingTMSPayPage},
  {title: '路线天气查询', name: 'RouteWeatherQuery', component: () => RouteWeatherQuery},
  {title: '申诉记录', name: 'LocationAppealPage', component: () => LocationAppealPage},
  {title: '查看附件', name: 'LocationAppealAttachmentPage', component: () => LocationAppealAttachmentPage},
  {title: '摘单定位申诉', name: 'LocationAppealSubmitPage', component: () => LocationAppealSubmitPage},
  {
    title: '直摘页面[承运人][批量货->集装箱]',
    name: 'OrderCyrContainerPickingPage',
    // Covers bulk goods converted to containers, for carriers.
    component: () => OrderCyrContainerPickingPage,
  },
  {
    title: '直摘页面[车老板][批量货->集装箱]',
    name: 'OrderBossContainerPickingPage',
    // The matching page for logistics companies, OrderCysContainerPickingPage, is registered in
    // the pick table, so a change to container picking spans two tables.
    component: () => OrderBossContainerPickingPage,
  },
];
