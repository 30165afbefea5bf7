import {list, service, text} from '../../../core/http/service';
import {entriesOf} from '../../../core/utils/objectMapper';
import {type DeliverWeightArray, EShipmentsSuccess, shipment} from '../form/deliverRequests';
import {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {EGoodInfo} from '../goods/EGoodInfo';

/** One of several orders that share a vehicle. */
export class BacthZeroGoodInfo {
  orderId = '';
  orderSource = '';
  calcType = '';
  despatchCity = '';
  despatchDis = '';
  despatchPlace = '';
  deliverCity = '';
  deliverDis = '';
  deliverPlace = '';
  cargoArray: EGoodInfo[] = [];

  static nested = {cargoArray: EGoodInfo};

  getStartAddress() {
    return this.despatchCity + (this.despatchDis || this.despatchPlace);
  }

  getEndAddress() {
    return this.deliverCity + (this.deliverDis || this.deliverPlace);
  }
}

/** An order as it came. So it goes back, with what was typed laid over it. */
export interface OrderAsItCame {
  cargoArray?: object[];
}

export const withTyped = (received: OrderAsItCame, typed: object[]): OrderAsItCame => {
  const goods = entriesOf<object>(received.cargoArray);
  return {...received, cargoArray: typed.map((each, index) => ({...goods[index], ...each}))};
};

/** All orders of a vehicle. */
export class ShipmentsEZeroGoodInfoRsp extends ShipmentsEGoodInfoRsp {
  /** Those that are shipped by this form. */
  topOrderArray: OrderAsItCame[] = [];
  /** Others from the same place, which may have been weighed with them. */
  ltlCargoArray: OrderAsItCame[] = [];
}

export class ReqBeforeDeliverLTLCargoQuery extends service(
  'oms-app/order/deliver/beforeDeliverLTLCargoQuery',
  {orderId: text, detailId: text},
  ShipmentsEGoodInfoRsp,
) {}

export class ReqBeforeDeliverLTLCargoListQuery extends service(
  'oms-app/order/deliver/beforeDeliverLTLCargoListQuery',
  {orderId: text, detailId: text},
  ShipmentsEZeroGoodInfoRsp,
) {}

export class ReqDoConfirmLTLDeliver extends service(
  'oms-app/order/deliver/doConfirmLTLDeliver',
  {
    ...shipment,
    weightDetails: text,
    grossWeightDetails: text,
    tareWeightDetails: text,
    deliverWeightArray: list<DeliverWeightArray>(),
    advanceWay: text,
    faceIdentifyFlag: text,
    buyPolicyFlag: text,
  },
  EShipmentsSuccess,
) {}

export class ReqDoConfirmLTLListDeliver extends service(
  'oms-app/order/deliver/doConfirmLTLListDeliver',
  {
    ...shipment,
    topOrderArray: list<OrderAsItCame>(),
    ltlCargoArray: list<OrderAsItCame>(),
    orderCarpoolingId: text,
    faceIdentifyFlag: text,
  },
  EShipmentsSuccess,
) {}
