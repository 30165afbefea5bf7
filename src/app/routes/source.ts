/*
 * Lists the screens around finding loads: search and picking settings, recommended and return-trip
 * loads, reservations, permits for oversized transport and signing in at a park. Each entry leads
 * from a name to a page through a function. Reservation results are split into two routes, so the
 * outcome is chosen by name.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {SearchGoodSettings} from '../../page/source/listening/SearchGoodSettings';
import {OrderExcessPassFilePage} from '../../page/source/overLimitPass/OrderExcessPassFilePage';
import {OrderSignInPickPage} from '../../page/source/parkSignIn/OrderSignInPickPage';
import {OrderSignSuccessPage} from '../../page/source/parkSignIn/OrderSignSuccessPage';
import {SourceExclusivePage} from '../../page/source/recommended/SourceExclusivePage';
import {
  SourceReservationInfoFailPage,
  SourceReservationInfoSuccessPage,
} from '../../page/source/reservation/resultPages';
import {SourceReservationInfoListPage} from '../../page/source/reservation/SourceReservationInfoListPage';
import {SourceReservationInfoPage} from '../../page/source/reservation/SourceReservationInfoPage';
import {ReturnTripPage} from '../../page/source/returnTrip/ReturnTripPage';
import {PickSettingMainPage} from '../../page/source/setting/PickSettingMainPage';
import {PickSettingCopyPage, PickSettingPage} from '../../page/source/setting/pickSettingPages';

/**
 * The name is an independent string and need not equal the component identifier. For example,
 * OrderExcessPassFile returns OrderExcessPassFilePage, so navigation must use the shorter form.
 */
export const source: RouteEntry[] = [
  {title: '找货设置', name: 'SearchGoodSettings', component: () => SearchGoodSettings},
  {title: '专属货源推荐页', name: 'SourceExclusivePage', component: () => SourceExclusivePage},
  {title: '重去重回返程货源', name: 'ReturnTripPage', component: () => ReturnTripPage},
  {title: '预约货源详情', name: 'SourceReservationInfoPage', component: () => SourceReservationInfoPage},
  {
    title: '预约货源-成功',
    name: 'SourceReservationInfoSuccessPage',
    // Success and failure are both exported by resultPages, but each has its own entry.
    component: () => SourceReservationInfoSuccessPage,
  },
  {
    title: '预约货源-失败',
    name: 'SourceReservationInfoFailPage',
    // Opened by name like any other route; the entry carries no reason for the failure.
    component: () => SourceReservationInfoFailPage,
  },
  {title: '我的预约', name: 'SourceReservationInfoListPage', component: () => SourceReservationInfoListPage},
  {title: '超限运输车辆通行证', name: 'OrderExcessPassFile', component: () => OrderExcessPassFilePage},
  {title: '入园签到', name: 'OrderSignInPickPage', component: () => OrderSignInPickPage},
  {title: '入园签到成功', name: 'OrderSignSuccessPage', component: () => OrderSignSuccessPage},
  {title: '摘单设置记录', name: 'PickSettingMainPage', component: () => PickSettingMainPage},
  {title: '摘单设置', name: 'PickSettingPage', component: () => PickSettingPage},
  {title: '摘单设置复制功能', name: 'PickSettingCopyPage', component: () => PickSettingCopyPage},
];
