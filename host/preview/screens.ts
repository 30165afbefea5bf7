import {photo} from '../backEnd/samples';
import type {User} from './address';

export interface ScreenSample {
  /** The host's start data: a record, or any other text. */
  data?: object | string;
  /** Who is signed in; a carrier unless it says otherwise. */
  user?: User;
}

/** Every screen by feature, with what it is opened with from the preview's list. A new screen gets its line here. */
export const screens: Record<string, Record<string, ScreenSample>> = {
  user: {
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
  },
  certification: {
    ImagePreViewPage: {data: {urlList: ['truck', 'driving-licence'].map(photo), canDelete: true}},
  },
  developer: {
    TestPage: {},
  },
};
