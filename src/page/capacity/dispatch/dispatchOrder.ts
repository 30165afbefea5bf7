import {textOf} from '../textOf';

/** A trip that a dispatcher gives to a vehicle under VIP contract: empty, or with the load of a waybill. */
export class DispatchOrder {
  dispatchOrderNumber = '';
  // As they came, since agreeing and refusing send them back.
  id?: string;
  version?: string;
  lastUptTime?: string;
  /** 0 new, 1 agreed, 2 refused, 3 changed, 4 voided, 5 cancelled for a breach. */
  orderState = '';
  /** "0": empty, "1": loaded. */
  taskType = '';
  /** Who is under contract. "1": a driver, "2": a logistics enterprise. */
  contractType = '';

  despatchPro = '';
  despatchCity = '';
  despatchDis = '';
  despatchPlace = '';
  deliverPro = '';
  deliverCity = '';
  deliverDis = '';
  deliverPlace = '';
  // As they came, since they go on to the host, which calls the two ends by other names.
  despatchCoordinateX?: string;
  despatchCoordinateY?: string;
  deliverCoordinateX?: string;
  deliverCoordinateY?: string;
  departurePlace?: string;
  destinationPlace?: string;
  routePreference?: string;
  startTime = '';
  endTime = '';

  emptyDriveReason = '';
  emptyDriveRequirement = '';

  /** The waybill of a loaded trip. */
  orderId = '';
  despatchName = '';
  despatchMobile = '';
  deliverName = '';
  deliverMobile = '';
  cargoName = '';
  pack = '';
  cargoWeight = '';
  prompt = '';

  distance = '';
  fuelconsumption = '';
  oilGasUnitPrice = '';
  tollFee = '';
  oilGasFee = '';
  loadingMoney = '';

  plateNumber = '';
  carrierName = '';
  carrierMobile = '';
  driverName = '';
  driverMobile = '';
  dispatcherName = '';
  dispatcherMobile = '';
  /** Empty unless the order was changed. */
  changeReason = '';
}

// The states in which an order awaits the carrier.
export const NEW = '0';
export const CHANGED = '3';

export const awaitsCarrier = (orderState: unknown) => [NEW, CHANGED].includes(String(orderState));

export const isEmptyTrip = ({taskType}: DispatchOrder) => taskType === '0';
export const isLoadedTrip = ({taskType}: DispatchOrder) => taskType === '1';

export const getTaskType = textOf({0: '空驶', 1: '重驶/运单执行'});
export const getContractType = textOf({1: '司机', 2: '物流企业'});
export const getRoutePreference = textOf({
  1: '高速优先',
  2: '不走高速',
  3: '大路优先',
  4: '少收费',
  5: '时间优先',
  6: '躲避拥堵',
});
