import {openPage} from '../../../core/navigation/openPage';
import {awaitsCarrier} from './dispatchOrder';
import type {DispatchOrderData} from './DispatchOrderPage';

/** To decide about it, while it awaits the carrier, else to look at it. */
export const openDispatchOrder = (order: DispatchOrderData, orderState: unknown) =>
  openPage(awaitsCarrier(orderState) ? 'CapacityOrderConfirmPage' : 'WaybillCapacityOrderDetailPage', order);
