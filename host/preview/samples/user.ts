/*
 * Start data for the user's own screens: stevedore fees, cardholders, maintenance, evaluations,
 * feedback and friends. List screens mostly get an empty record, while detail screens get the id
 * of what they show. No entry names a user, so the default carrier is signed in throughout.
 */
import {ticketNumber} from '../../backEnd/replies/user/feedback';
import type {ScreenSamples} from './ScreenSamples';

/**
 * Related screens repeat an id and should change together: dealer 2207 in the three cardholder
 * screens with data, feedback 55120 in its detail and evaluation, and friend 102938475612 in the
 * detail and the search result. Each problemId is computed by ticketNumber, the back end's own
 * function, so that it agrees with the tickets there.
 */
export const user: ScreenSamples = {
  StevedoreListPage: {},
  StevedoreDetailPage: {data: {detailId: '20250612083104501'}},
  StevedoreAuditRecordPage: {data: {orderId: '102506100914027'}},
  StevedoreAddEditPage: {data: {type: '2'}},
  StevedoreSuccessPage: {},
  SearchOrderListPage: {},
  CardholderServicePage: {},
  CardholderDetailPage: {data: {channelDealersId: '2207'}},
  FillRepairOrderPage: {data: {channelDealersId: '2207'}},
  CardholderMoreInfoPage: {
    data: {channelDealersId: '2207', serviceStationId: '72207', expenseTypeQueryFlag: '1'},
  },
  MaintenanceManagementListPage: {},
  MaintenanceManagementDetailPage: {data: {appointmentId: '61044'}},
  HomeClockPage: {},
  EvaluateManagerPageNew: {},
  EvaluateManagerPage: {},
  EvaluateSearchPage: {},
  EvaluatePage: {data: {orderId: '102506070903134'}},
  EvaluateDetailPage: {data: {orderId: '102506050466588'}},
  EvaluateManagerOilPage: {},
  EvaluateOilDetail: {data: {tradeId: '880392', evaluationState: '1'}},
  UserTicklingPage: {},
  UserTicklingDetailPage: {data: {feedbackId: '55120'}},
  UserTicklingAddPage: {},
  UserTicklingChooseOrderPage: {data: {orderId: '102506111994499'}},
  UserTicklingEvaluatePage: {data: {feedbackId: '55120', problemId: ticketNumber(3, '001')}},
  UserTicklingEvaluateDetailPage: {data: {feedbackId: '55043', problemId: ticketNumber(17, '018')}},
  UserFriendListPage: {},
  UserFriendDetailPage: {data: {friendData: {userId: '102938475612'}, needDelete: true}},
  UserFriendAddPage: {},
  UserFriendSearchPage: {
    data: {
      dataList: [
        {userId: '102938475612', userName: '15037062418', customerName: '李志明', mobile: '15037062418'},
      ],
    },
  },
  UserNewFriendPage: {},
  UserActivitiesPage: {},
  PrivatePhoneCertifyUploaded: {},
  PrivatePhoneCertifyMsgList: {},
};
