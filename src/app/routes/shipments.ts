import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {ShipmentsTrnPage} from '../../page/shipments/confirm/ShipmentsTrnPage';
import {ShipmentsLoadingDetailsEditPage} from '../../page/shipments/loading/ShipmentsLoadingDetailsEditPage';
import {ShipmentsLoadingDetailsPage} from '../../page/shipments/loading/ShipmentsLoadingDetailsPage';
import {ShipmentsLoadingSelectBatchNoPage} from '../../page/shipments/loading/ShipmentsLoadingSelectBatchNoPage';
import {OffLineShipmentsPage} from '../../page/shipments/papers/OffLineShipmentsPage';
import {ShipmentsAppealPage} from '../../page/shipments/papers/ShipmentsAppealPage';
import {ShipmentsImgUpdatePage} from '../../page/shipments/papers/ShipmentsImgUpdatePage';
import {ShipmentsReservationPage} from '../../page/shipments/papers/ShipmentsReservationPage';
import {ShipmentsTrnSuccessPage} from '../../page/shipments/result/ShipmentsTrnSuccessPage';

export const shipments: RouteEntry[] = [
  {title: 'Trn确认发货页', name: 'ShipmentsTrnPage', component: () => ShipmentsTrnPage},
  {title: 'Trn确认发货成功页', name: 'ShipmentsTrnSuccessPage', component: () => ShipmentsTrnSuccessPage},
  {title: '发货单据补传', name: 'ShipmentsImgUpdatePage', component: () => ShipmentsImgUpdatePage},
  {
    title: '装运明细和装车顺序',
    name: 'ShipmentsLoadingDetailsPage',
    component: () => ShipmentsLoadingDetailsPage,
  },
  {
    title: '装运明细和装车顺序编辑',
    name: 'ShipmentsLoadingDetailsEditPage',
    component: () => ShipmentsLoadingDetailsEditPage,
  },
  {
    title: '选择批次号',
    name: 'ShipmentsLoadingSelectBatchNoPage',
    component: () => ShipmentsLoadingSelectBatchNoPage,
  },
  {title: '线下确认发货', name: 'OffLineShipmentsPage', component: () => OffLineShipmentsPage},
  {title: '确认发货发起申诉', name: 'ShipmentsAppealPage', component: () => ShipmentsAppealPage},
  {title: '发货预存', name: 'ShipmentsReservationPage', component: () => ShipmentsReservationPage},
];
