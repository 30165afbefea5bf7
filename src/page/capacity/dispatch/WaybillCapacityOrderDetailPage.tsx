/*
 * Finds a dispatch order by its number alone and returns it to DispatchOrderPage, or undefined if
 * there is none.
 */
import {load} from '../../widget/page/exchange';
import {type DispatchOrderData, DispatchOrderPage} from './DispatchOrderPage';
import {ReqVipContractCapacityOrderService} from './dispatchRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WaybillCapacityOrderDetailPage: DispatchOrderData;
  }
}

/** A dispatch order that the user has found in a list. */
export class WaybillCapacityOrderDetailPage extends DispatchOrderPage {
  protected async findOrder() {
    const {dispatchOrderNumber} = this.params;
    const question = new ReqVipContractCapacityOrderService({dispatchOrderNumber});
    const order = this.orderIn(await load(this, question));
    if (!order) return undefined;
    // This service has names of its own for the route preference and the empty drive requirement,
    // and the map wants the two places as departurePlace and destinationPlace, so the values are
    // copied onto the loaded order.
    return Object.assign(order, {
      departurePlace: order.despatchPlace,
      destinationPlace: order.deliverPlace,
      routePreference: order.routePreferenceType,
      emptyDriveRequirement: order.emptyDriveRequire,
    });
  }
}
