/*
 * Registers the screens for confirming that goods have been shipped and for correcting that record
 * later. Confirmation has variants for ordinary, Trn, shared, multi-stop and offline shipments,
 * and several of them have a matching success page. Other entries cover editing, loading details,
 * document uploads, prepayment and appeals. The link between a confirmation and its success page
 * shows only in names and titles, so the page or its caller must choose the right one.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {ShipmentsZeroBatchPage} from '../../page/shipments/carpool/ShipmentsZeroBatchPage';
import {ShipmentsZeroPage} from '../../page/shipments/carpool/ShipmentsZeroPage';
import {ShipmentsPage} from '../../page/shipments/confirm/ShipmentsPage';
import {ShipmentsTrnPage} from '../../page/shipments/confirm/ShipmentsTrnPage';
import {ShipmentsEditImgPage} from '../../page/shipments/edit/ShipmentsEditImgPage';
import {ShipmentsEditPage} from '../../page/shipments/edit/ShipmentsEditPage';
import {ShipmentsTMSEditPage} from '../../page/shipments/edit/ShipmentsTMSEditPage';
import {ShipmentsLoadingDetailsEditPage} from '../../page/shipments/loading/ShipmentsLoadingDetailsEditPage';
import {ShipmentsLoadingDetailsPage} from '../../page/shipments/loading/ShipmentsLoadingDetailsPage';
import {ShipmentsLoadingSelectBatchNoPage} from '../../page/shipments/loading/ShipmentsLoadingSelectBatchNoPage';
import {ShipmentsEditMultiPage} from '../../page/shipments/multiStop/ShipmentsEditMultiPage';
import {ShipmentsMultiPage} from '../../page/shipments/multiStop/ShipmentsMultiPage';
import {OffLineShipmentsPage} from '../../page/shipments/papers/OffLineShipmentsPage';
import {ShipmentsAppealPage} from '../../page/shipments/papers/ShipmentsAppealPage';
import {ShipmentsImgUpdatePage} from '../../page/shipments/papers/ShipmentsImgUpdatePage';
import {ShipmentsReservationPage} from '../../page/shipments/papers/ShipmentsReservationPage';
import {PrepaidApplyPage} from '../../page/shipments/prepay/PrepaidApplyPage';
import {ReapplyTerracePayPage} from '../../page/shipments/prepay/ReapplyTerracePayPage';
import {ShipmentsMutliSuccessPage} from '../../page/shipments/result/ShipmentsMutliSuccessPage';
import {ShipmentsSuccessPage} from '../../page/shipments/result/ShipmentsSuccessPage';
import {ShipmentsTrnSuccessPage} from '../../page/shipments/result/ShipmentsTrnSuccessPage';
import {ShipZeroSuccessPage} from '../../page/shipments/result/ShipZeroSuccessPage';

/**
 * Match success pages with care: ShipmentsZeroPage goes by title with ShipZeroSuccessPage, whose
 * name starts with ShipZero and not ShipmentsZero. Deriving the success name from the confirmation
 * name would miss it.
 */
export const shipments: RouteEntry[] = [
  {title: 'Trn确认发货页', name: 'ShipmentsTrnPage', component: () => ShipmentsTrnPage},
  {title: 'Trn确认发货成功页', name: 'ShipmentsTrnSuccessPage', component: () => ShipmentsTrnSuccessPage},
  {title: '发货单据补传', name: 'ShipmentsImgUpdatePage', component: () => ShipmentsImgUpdatePage},
  {
    title: '装运明细和装车顺序',
    name: 'ShipmentsLoadingDetailsPage',
    // Shows the loading details and loading order; changing them has its own route in the next
    // entry.
    component: () => ShipmentsLoadingDetailsPage,
  },
  {
    title: '装运明细和装车顺序编辑',
    name: 'ShipmentsLoadingDetailsEditPage',
    // Editing counterpart of ShipmentsLoadingDetailsPage. The two names differ only by Edit, so a
    // wrong choice still opens a registered screen and raises no lookup error.
    component: () => ShipmentsLoadingDetailsEditPage,
  },
  {
    title: '选择批次号',
    name: 'ShipmentsLoadingSelectBatchNoPage',
    // Selects a batch number and comes from the same loading folder as the two detail pages. The
    // entry does not say how the selected value gets back to the previous screen.
    component: () => ShipmentsLoadingSelectBatchNoPage,
  },
  {title: '确认发货', name: 'ShipmentsPage', component: () => ShipmentsPage},
  {title: '配货批量确认发货', name: 'ShipmentsZeroBatchPage', component: () => ShipmentsZeroBatchPage},
  {title: '配货确认发货', name: 'ShipmentsZeroPage', component: () => ShipmentsZeroPage},
  {title: '配货确认发货成功页', name: 'ShipZeroSuccessPage', component: () => ShipZeroSuccessPage},
  {title: '确认发货(多装多卸)', name: 'ShipmentsMultiPage', component: () => ShipmentsMultiPage},
  {title: '多装多卸发货修改', name: 'ShipmentsEditMultiPage', component: () => ShipmentsEditMultiPage},
  {
    title: '确认发货成功页(多装多卸)',
    name: 'ShipmentsMutliSuccessPage',
    // Mutli is the spelling in the module path, the export and the name string, whereas the
    // confirmation page is spelled ShipmentsMultiPage. Navigation has to use the string exactly as
    // it stands here.
    component: () => ShipmentsMutliSuccessPage,
  },
  {title: '发货单修改', name: 'ShipmentsEditPage', component: () => ShipmentsEditPage},
  {title: '发货单修改TMS', name: 'ShipmentsTMSEditPage', component: () => ShipmentsTMSEditPage},
  {title: '修改预付发货照片', name: 'ShipmentsEditImgPage', component: () => ShipmentsEditImgPage},
  {title: '重新预付', name: 'ReapplyTerracePayPage', component: () => ReapplyTerracePayPage},
  {title: '发货后预付申请', name: 'PrepaidApplyPage', component: () => PrepaidApplyPage},
  {title: '确认发货成功页', name: 'ShipmentsSuccessPage', component: () => ShipmentsSuccessPage},
  {title: '线下确认发货', name: 'OffLineShipmentsPage', component: () => OffLineShipmentsPage},
  {title: '确认发货发起申诉', name: 'ShipmentsAppealPage', component: () => ShipmentsAppealPage},
  {title: '发货预存', name: 'ShipmentsReservationPage', component: () => ShipmentsReservationPage},
];
