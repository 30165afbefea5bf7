import {list, service, text} from '../../../core/http/service';
import {BacthZeroGoodInfo, type OrderAsItCame, ordersOf} from '../../shipments/carpool/carpoolRequests';
import {weightPairs} from '../../shipments/goods/GoodsForm';
import {BillUI} from '../form/BillUI';
import {EBillDetail} from '../form/EBillDetail';
import {receivedTotal} from '../form/receivedWeights';
import {EBillSuccess, EMoneyIsEnough, goodsReceipt} from '../form/receiveRequests';

/** One of the orders that share a vehicle, as it is unloaded. */
export class ReceivedZeroOrder extends BacthZeroGoodInfo {
  /** "1" tons, "2" cubic metres. */
  cargoCategory = '';
  deliverWeight = '';
  /** What was unloaded in all, as typed where there are no goods to be weighed one by one. */
  allWeight = '';

  /** '' while nothing is entered. */
  getTotal() {
    return this.cargoArray.length ? receivedTotal(this.cargoArray) : this.allWeight;
  }

  weigh(total: string) {
    this.allWeight = total;
  }

  /** What was loaded is kept to compare with, and all that was unloaded is to be entered. */
  begin() {
    this.empty();
    for (const goods of this.cargoArray) {
      goods.oldBeforeDeliverCargoWeight = goods.beforeDeliverCargoWeight || goods.weight;
    }
  }

  /** All weights are to be entered anew. */
  empty() {
    this.weigh('');
    for (const goods of this.cargoArray) {
      goods.receive({beforeReceiveGrossWeight: '', beforeReceiveTareWeight: ''});
    }
  }

  /** Something was entered: it was weighed with the others. */
  isTouched() {
    return (
      this.getTotal() !== '' ||
      this.cargoArray.some(goods => goods.beforeReceiveGrossWeight || goods.beforeReceiveTareWeight)
    );
  }

  /** As it came, with what was typed. */
  toReceipt() {
    const typed = this.cargoArray.map(goods => ({
      inputCargoWeight: goods.beforeReceiveCargoWeight,
      beforeReceiveGrossWeight: goods.beforeReceiveGrossWeight,
      beforeReceiveTareWeight: goods.beforeReceiveTareWeight,
      packagesNumber: goods.packagesNumber,
      oldBeforeDeliverCargoWeight: goods.oldBeforeDeliverCargoWeight,
    }));
    return {...this.withTyped(typed), orderId: this.orderId, allWeight: this.getTotal()};
  }
}

const toUnload = (list: OrderAsItCame[]) => {
  const orders = ordersOf(ReceivedZeroOrder, list);
  for (const order of orders) order.begin();
  return orders;
};

type ZeroReceipt = ReturnType<ReceivedZeroOrder['toReceipt']>;

/** All orders of a vehicle that are unloaded at one place. */
export class EBillDetailZeroAssume extends EBillDetail {
  orderCarpoolingId = '';
  /** The order of the form, as the first of a list. */
  topOrderArray: OrderAsItCame[] = [];
  /** Others of the same shipper, which may have been weighed with it. */
  ltlCargoArray: OrderAsItCame[] = [];

  getTopOrders() {
    const orders = toUnload(this.topOrderArray);
    const [main] = orders;
    if (main) {
      Object.assign(main, {cargoCategory: this.cargoCategory, deliverWeight: this.deliverWeight});
      main.weigh(this.receiveWeight);
    }
    return orders;
  }

  getOtherOrders() {
    return toUnload(this.ltlCargoArray);
  }
}

/** A receipt for several orders. */
export class ZeroBillUI extends BillUI {
  orderCarpoolingId: string | undefined;
  topOrderArray: ZeroReceipt[] = [];
  ltlCargoArray: ZeroReceipt[] = [];

  constructor(fields: Partial<ZeroBillUI>) {
    super();
    Object.assign(this, fields);
  }

  getCargoIdWeightData() {
    return weightPairs(this.receiveCargoJsonArray ?? [], 'cargoWeight');
  }
}

export class ReqBeforeReceiveLTLListQuery extends service(
  'oms-app/order/receive/beforeReceiveLTLListQuery',
  {orderId: text, detailId: text},
  EBillDetailZeroAssume,
) {}

interface LltMoneyInfo {
  orderId: string;
  receiveWeight: string;
}

/** Whether the shipper can pay for all of them. */
export class ReqCheckLTLMoneyIsEnough extends service(
  'oms-app/order/receive/checkLTLMoneyIsEnough',
  {orderId: text, detailId: text, checkLtlMoneyList: list<LltMoneyInfo>(), longitude: text, latitude: text},
  EMoneyIsEnough,
) {}

export class ReqDoConfirmLTLListReceive extends service(
  'oms-app/order/receive/doConfirmLTLListReceive',
  {
    ...goodsReceipt,
    carpoolingId: text,
    topOrderArray: list<ZeroReceipt>(),
    ltlCargoArray: list<ZeroReceipt>(),
  },
  EBillSuccess,
) {}
