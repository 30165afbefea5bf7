import type {ScreenSamples} from './ScreenSamples';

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
};
