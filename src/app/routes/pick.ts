/*
 * Holds the routes used while a load is being taken: the direct picking forms, the choice of
 * vehicle, driver and loading date, coupons, agreements to sign, and the result screens. Blank
 * lines split the array into those groups, but they have no effect at run time. The picking forms
 * exist per kind of user and again for loads with several stops. The table only resolves a name to
 * a component; it enforces no order between choosing, signing and finishing.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {DetailLoadGoodsPage} from '../../page/pick/amount/DetailLoadGoodsPage';
import {SpecifiedVehicleDriverActivity} from '../../page/pick/assign/SpecifiedVehicleDriverActivity';
import {OrderCyrScanPickingPage} from '../../page/pick/handover/OrderCyrScanPickingPage';
import {BoundMoneyCouponPage, UseCouponPage} from '../../page/pick/coupon/orderCouponPages';
import {
  FreightCouponPage,
  InsuranceCouponPage,
  TechServiceCouponPage,
} from '../../page/pick/coupon/serviceCouponPages';
import {OrderCyrMultiPickingPage, OrderCyrPickingPage} from '../../page/pick/direct/carrierPages';
import {OrderCysMultiPickingPage, OrderCysPickingPage} from '../../page/pick/direct/enterprisePages';
import {OrderCysContainerPickingPage} from '../../page/pick/direct/OrderCysContainerPickingPage';
import {OrderBossMultiPickingPage, OrderBossPickingPage} from '../../page/pick/direct/ownerPages';
import {OrderDriverListPage} from '../../page/pick/driver/OrderDriverListPage';
import {OrderOfferSuccessPage} from '../../page/pick/result/OrderOfferSuccessPage';
import {OrderPickOfferFailPage} from '../../page/pick/result/OrderPickOfferFailPage';
import {OrderPickSuccessPage} from '../../page/pick/result/OrderPickSuccessPage';
import {OrderPickSuccessTMSPage} from '../../page/pick/result/OrderPickSuccessTMSPage';
import {PremiumBidSuccessPage} from '../../page/pick/result/PremiumBidSuccessPage';
import {OrderCarListPage, OrderTMSrCarListPage} from '../../page/pick/vehicle/vehicleListPages';
import {
  OrderPickSignAffiliationPage,
  OrderPickSignContractPage,
  OrderPickSignETCPage,
} from '../../page/pick/signing/SigningPage';

/**
 * Two titles occur twice: 选择车辆 for the ordinary and TMS vehicle lists, and 摘单成功页 for the ordinary
 * and TMS success pages. Use the name to decide which one opens.
 */
export const pick: RouteEntry[] = [
  {title: '扫码确认认领', name: 'OrderCyrScanPickingPage', component: () => OrderCyrScanPickingPage},
  {
    title: '指定车辆和司机-司机',
    name: 'SpecifiedVehicleDriverActivity',
    // Assigns both vehicle and driver in one screen, according to the title, whereas
    // OrderCarListPage and OrderDriverListPage each handle one of the two.
    component: () => SpecifiedVehicleDriverActivity,
  },
  {title: '精准装货日期', name: 'DetailLoadGoodsPage', component: () => DetailLoadGoodsPage},
  {title: '选择车辆', name: 'OrderCarListPage', component: () => OrderCarListPage},
  {title: '选择车辆', name: 'OrderTMSrCarListPage', component: () => OrderTMSrCarListPage},
  {title: '直摘[承运人]', name: 'OrderCyrPickingPage', component: () => OrderCyrPickingPage},
  {
    title: '直摘[承运人][多装多卸]',
    name: 'OrderCyrMultiPickingPage',
    // The form for several loading and unloading stops is a separate route, not an option of
    // OrderCyrPickingPage. The caller must know the kind of load before it navigates.
    component: () => OrderCyrMultiPickingPage,
  },
  {title: '直摘页面[车老板]', name: 'OrderBossPickingPage', component: () => OrderBossPickingPage},
  {
    title: '直摘[车老板][多装多卸]',
    name: 'OrderBossMultiPickingPage',
    // Comes from ownerPages together with OrderBossPickingPage, so the single-stop and multi-stop
    // forms share a module and should be checked together after a change.
    component: () => OrderBossMultiPickingPage,
  },
  {title: '直摘页面[物流企业]', name: 'OrderCysPickingPage', component: () => OrderCysPickingPage},
  {
    title: '直摘[物流企业][多装多卸]',
    name: 'OrderCysMultiPickingPage',
    // Same pairing for logistics companies, with both forms exported by enterprisePages.
    component: () => OrderCysMultiPickingPage,
  },
  {
    title: '直摘页面[物流企业][批量货->集装箱]',
    name: 'OrderCysContainerPickingPage',
    // Has a module of its own, unlike the other two enterprise forms. The carrier and owner
    // versions of container picking are registered in the offer table.
    component: () => OrderCysContainerPickingPage,
  },
  {title: '[议价/摘单]指定司机', name: 'OrderDriverListPage', component: () => OrderDriverListPage},

  {title: '摘单【诚意金优惠券】列表', name: 'BoundMoneyCouponPage', component: () => BoundMoneyCouponPage},
  {title: '摘单【红包优惠券】列表', name: 'UseCouponPage', component: () => UseCouponPage},
  {title: '摘单【货物保障优惠券】列表', name: 'InsuranceCouponPage', component: () => InsuranceCouponPage},
  {title: '技术服务费抵用券', name: 'TechServiceCouponPage', component: () => TechServiceCouponPage},
  {title: '运费险抵用券', name: 'FreightCouponPage', component: () => FreightCouponPage},

  {title: '摘单签ETC授权', name: 'OrderPickSignETCPage', component: () => OrderPickSignETCPage},
  {title: '摘单议价签合同', name: 'OrderPickSignContractPage', component: () => OrderPickSignContractPage},
  {title: '挂靠协议', name: 'OrderPickSignAffiliationPage', component: () => OrderPickSignAffiliationPage},

  {title: '摘单成功页', name: 'OrderPickSuccessPage', component: () => OrderPickSuccessPage},
  {title: '摘单成功页', name: 'OrderPickSuccessTMSPage', component: () => OrderPickSuccessTMSPage},
  {title: '摘单失败页', name: 'OrderPickOfferFailPage', component: () => OrderPickOfferFailPage},
  {title: '议价成功页', name: 'OrderOfferSuccessPage', component: () => OrderOfferSuccessPage},
  {title: '加价成功页', name: 'PremiumBidSuccessPage', component: () => PremiumBidSuccessPage},
];
