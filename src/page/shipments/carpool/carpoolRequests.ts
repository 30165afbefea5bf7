import {list, service, text} from '../../../core/http/service';
import {entriesOf, mapTo} from '../../../core/utils/objectMapper';
import {type DeliverWeightArray, EShipmentsSuccess, shipment} from '../form/deliverRequests';
import {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {EGoodInfo} from '../goods/EGoodInfo';

/** One of several orders that share a vehicle, as the back end gave it and gets it back. */
export interface OrderAsItCame {
  cargoArray?: object[];
}

/** One of several orders that share a vehicle. */
export class BacthZeroGoodInfo {
  asItCame: OrderAsItCame = {};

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

  /** The order as it came, with what was typed for each of its goods. */
  protected withTyped(typed: object[]): OrderAsItCame {
    const goods = entriesOf<object>(this.asItCame.cargoArray);
    return {...this.asItCame, cargoArray: typed.map((each, index) => ({...goods[index], ...each}))};
  }

  toShipment() {
    return this.withTyped(this.cargoArray.map(goods => goods.getTyped()));
  }
}

export const ordersOf = <Order extends BacthZeroGoodInfo>(kind: new () => Order, list: OrderAsItCame[]) =>
  entriesOf<OrderAsItCame>(list).map(asItCame => Object.assign(mapTo(kind, asItCame), {asItCame}));

/** All orders of a vehicle. */
export class ShipmentsEZeroGoodInfoRsp extends ShipmentsEGoodInfoRsp {
  /** The orders that are shipped by this form. */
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
