import {load} from '../../widget/page/exchange';
import {type DispatchOrder, isLoadedTrip} from './dispatchOrder';
import {type DispatchOrderData, DispatchOrderPage} from './DispatchOrderPage';
import {ReqQueryVipCapacityOrderDealtDetail} from './dispatchRequests';
import {openRoute} from './openRoute';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CapacityOrderDetailPage: DispatchOrderData;
  }
}

/** A dispatch order that was dealt with, opened by the host. */
export class CapacityOrderDetailPage extends DispatchOrderPage {
  protected async findOrder() {
    const {dispatchOrderNumber, id} = this.params;
    const order = await load(this, new ReqQueryVipCapacityOrderDealtDetail({dispatchOrderNumber, id}));
    if (!order) return undefined;
    const {departurePlace = '', destinationPlace = '', emptyDriveRequire} = order;
    return Object.assign(order, {
      despatchPlace: departurePlace,
      deliverPlace: destinationPlace,
      emptyDriveRequirement: emptyDriveRequire,
    });
  }

  /** For a loaded trip the host gets no names of the places here. */
  protected openLinkedRoute(order: DispatchOrder) {
    const places = isLoadedTrip(order) && {departurePlace: undefined, destinationPlace: undefined};
    openRoute({...order, ...places});
  }
}
