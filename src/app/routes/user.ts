/*
 * Collects the routes of the personal area: loading fees, services for fellow drivers, repairs,
 * ratings, feedback, friends, the clock, activities and private phone numbers. These features are
 * largely independent and share the table only as a common place of registration. Within a feature
 * the usual pattern is a list, a detail page and a form, each with its own name. Nothing in an
 * entry states which record to show, so a detail page needs that information from elsewhere.
 */
import {UserActivitiesPage} from '../../page/user/activity/UserActivitiesPage';
import {PrivatePhoneCertifyUploaded} from '../../page/user/privatePhone/PrivatePhoneCertifyUploaded';
import {PrivatePhoneCertifyMsgList} from '../../page/user/privatePhone/PrivatePhoneCertifyMsgList';
import {UserFriendListPage} from '../../page/user/friend/UserFriendListPage';
import {UserFriendDetailPage} from '../../page/user/friend/UserFriendDetailPage';
import {UserFriendAddPage} from '../../page/user/friend/UserFriendAddPage';
import {UserFriendSearchPage} from '../../page/user/friend/UserFriendSearchPage';
import {UserNewFriendPage} from '../../page/user/friend/UserNewFriendPage';
import {UserTicklingPage} from '../../page/user/feedback/UserTicklingPage';
import {UserTicklingDetailPage} from '../../page/user/feedback/UserTicklingDetailPage';
import {UserTicklingAddPage} from '../../page/user/feedback/UserTicklingAddPage';
import {UserTicklingChooseOrderPage} from '../../page/user/feedback/UserTicklingChooseOrderPage';
import {UserTicklingEvaluatePage} from '../../page/user/feedback/UserTicklingEvaluatePage';
import {UserTicklingEvaluateDetailPage} from '../../page/user/feedback/UserTicklingEvaluateDetailPage';
import {HomeClockPage} from '../../page/user/clock/HomeClockPage';
import {FillRepairOrderPage} from '../../page/user/maintenance/FillRepairOrderPage';
import {MaintenanceManagementDetailPage} from '../../page/user/maintenance/MaintenanceManagementDetailPage';
import {MaintenanceManagementListPage} from '../../page/user/maintenance/MaintenanceManagementListPage';
import {EvaluateManagerPageNew} from '../../page/user/rating/EvaluateManagerPageNew';
import {EvaluateManagerOilPage} from '../../page/user/rating/oil/EvaluateManagerOilPage';
import {EvaluateOilDetail} from '../../page/user/rating/oil/EvaluateOilDetail';
import {EvaluateDetailPage} from '../../page/user/rating/waybill/EvaluateDetailPage';
import {EvaluateManagerPage} from '../../page/user/rating/waybill/EvaluateManagerPage';
import {EvaluatePage} from '../../page/user/rating/waybill/EvaluatePage';
import {EvaluateSearchPage} from '../../page/user/rating/waybill/EvaluateSearchPage';
import {CardholderDetailPage} from '../../page/user/station/CardholderDetailPage';
import {CardholderMoreInfoPage} from '../../page/user/station/CardholderMoreInfoPage';
import {CardholderServicePage} from '../../page/user/station/CardholderServicePage';
import {SearchOrderListPage} from '../../page/user/stevedore/SearchOrderListPage';
import {StevedoreAddEditPage} from '../../page/user/stevedore/StevedoreAddEditPage';
import {StevedoreAuditRecordPage} from '../../page/user/stevedore/StevedoreAuditRecordPage';
import {StevedoreDetailPage} from '../../page/user/stevedore/StevedoreDetailPage';
import {StevedoreListPage} from '../../page/user/stevedore/StevedoreListPage';
import {StevedoreSuccessPage} from '../../page/user/stevedore/StevedoreSuccessPage';
import type {RouteEntry} from '../../core/navigation/RouteEntry';

/**
 * EvaluateManagerPageNew and EvaluateManagerPage are both registered, so the newer main page does
 * not replace the other one here. Removing either entry would break callers that still use its
 * name. Ratings for oil orders have further entries, imported from the oil subfolder, while the
 * waybill ratings come from the waybill subfolder.
 */
export const user: RouteEntry[] = [
  {title: '装卸货列表', name: 'StevedoreListPage', component: () => StevedoreListPage},
  {title: '装卸货详情', name: 'StevedoreDetailPage', component: () => StevedoreDetailPage},
  {title: '查看审核记录', name: 'StevedoreAuditRecordPage', component: () => StevedoreAuditRecordPage},
  {title: '录入装卸货', name: 'StevedoreAddEditPage', component: () => StevedoreAddEditPage},
  {title: '成功录入装卸费', name: 'StevedoreSuccessPage', component: () => StevedoreSuccessPage},
  {title: '选择订单', name: 'SearchOrderListPage', component: () => SearchOrderListPage},
  {title: '卡友服务', name: 'CardholderServicePage', component: () => CardholderServicePage},
  {title: '卡友服务详情', name: 'CardholderDetailPage', component: () => CardholderDetailPage},
  {title: '填写维修单', name: 'FillRepairOrderPage', component: () => FillRepairOrderPage},
  {title: '查看更多', name: 'CardholderMoreInfoPage', component: () => CardholderMoreInfoPage},
  {title: '我的预约', name: 'MaintenanceManagementListPage', component: () => MaintenanceManagementListPage},
  {
    title: '维修预约详情',
    name: 'MaintenanceManagementDetailPage',
    // Detail page for the repair bookings listed by MaintenanceManagementListPage. That list is
    // titled 我的预约, the same title as SourceReservationInfoListPage in the source table, which
    // lists reserved loads instead. Across tables, too, a title is not enough to identify a
    // screen.
    component: () => MaintenanceManagementDetailPage,
  },
  {title: '打卡', name: 'HomeClockPage', component: () => HomeClockPage},
  {title: '评价管理新主页', name: 'EvaluateManagerPageNew', component: () => EvaluateManagerPageNew},
  {title: '评价管理', name: 'EvaluateManagerPage', component: () => EvaluateManagerPage},
  {title: '评价搜索', name: 'EvaluateSearchPage', component: () => EvaluateSearchPage},
  {title: '我要评价', name: 'EvaluatePage', component: () => EvaluatePage},
  {title: '评价详情', name: 'EvaluateDetailPage', component: () => EvaluateDetailPage},
  {title: '油气评价', name: 'EvaluateManagerOilPage', component: () => EvaluateManagerOilPage},
  {title: '油品订单评价', name: 'EvaluateOilDetail', component: () => EvaluateOilDetail},
  {title: '问题与反馈', name: 'UserTicklingPage', component: () => UserTicklingPage},
  {title: '个人中心 问题反馈 详情', name: 'UserTicklingDetailPage', component: () => UserTicklingDetailPage},
  {title: '个人中心 问题反馈 新增', name: 'UserTicklingAddPage', component: () => UserTicklingAddPage},
  {
    title: '个人中心 问题反馈 选择订单',
    name: 'UserTicklingChooseOrderPage',
    // Chooses the order that a feedback entry refers to. SearchOrderListPage also selects an
    // order, but it belongs to the loading fee pages, so the two are not interchangeable just
    // because their titles sound alike.
    component: () => UserTicklingChooseOrderPage,
  },
  {title: '满意度评价', name: 'UserTicklingEvaluatePage', component: () => UserTicklingEvaluatePage},
  {
    title: '满意度评价详情',
    name: 'UserTicklingEvaluateDetailPage',
    // Shows the satisfaction rating given for feedback, while UserTicklingEvaluatePage is titled
    // as the rating screen itself. Both sit in the feedback folder and are unrelated to
    // EvaluateDetailPage, which comes from the waybill ratings.
    component: () => UserTicklingEvaluateDetailPage,
  },
  {title: '好友列表 界面', name: 'UserFriendListPage', component: () => UserFriendListPage},
  {title: '好友详情 界面', name: 'UserFriendDetailPage', component: () => UserFriendDetailPage},
  {title: '好友 添加好友 界面', name: 'UserFriendAddPage', component: () => UserFriendAddPage},
  {title: '好友 搜索 界面', name: 'UserFriendSearchPage', component: () => UserFriendSearchPage},
  {title: '新的好友', name: 'UserNewFriendPage', component: () => UserNewFriendPage},
  {title: '趣味活动列表', name: 'UserActivitiesPage', component: () => UserActivitiesPage},
  {
    title: '隐私号未上传/已上传',
    name: 'PrivatePhoneCertifyUploaded',
    // One route covers both states named in the title, not uploaded and uploaded. The entry does
    // not say which applies, so the component has to work it out or be told. The name ends in
    // Uploaded even though the title includes the case where nothing has been uploaded yet; do not
    // read the name as a guarantee that a document exists.
    component: () => PrivatePhoneCertifyUploaded,
  },
  {title: '隐私号信息列表', name: 'PrivatePhoneCertifyMsgList', component: () => PrivatePhoneCertifyMsgList},
];
