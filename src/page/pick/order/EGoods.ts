import {cityName, placeName} from '../../common/waybill/placeName';

/** An order as the cargo lists hand it on. */
export class EGoods {
  orderId = '';
  /** Of a batch order: one order for many vehicles. */
  hugeOrderId = '';
  sourceId?: string;
  setId?: string;
  consignorUserId?: string;
  /** "1" a single order, "2" a batch order. */
  sourceType = '';
  goodsSource = '';
  modeType = '';
  /** "1" weighed in tons, "2" measured in cubic metres. */
  cargoCategory = '';
  /** `cargoCategory`, as some lists send it. */
  cargoCateGory = '';
  weight = '';
  /** The quantity per vehicle. */
  vehicleWeight = '';
  /** The shipper's own figure for it, which the user cannot change. */
  vehicleWeightStr = '';
  goodsDescription = '';
  price = '';
  displayMoney = '';
  /** "0": one price for the whole vehicle, else one per unit. */
  freightType = '';
  pbCarrierMoney?: string;
  pbCarrierUnitMoney?: string;
  pbBigCarrierMoney?: string;
  pbBigCarrierUnitMoney?: string;
  /** The highest price that may be offered. */
  blockMoney = '';
  /** "0": the price is one without an invoice. */
  haveInvoice = '';
  /** How the loading dates of a batch order are set: "0", "1", "2" or nothing. */
  presetPlanType = '';
  presetFlag = '';
  /** "1": a loading date has to be chosen. */
  priorSelectFlag = '';
  /** "1": no other date than those that are set. */
  priorTabFlag = '';
  despatchPro = '';
  despatchCity = '';
  despatchDis = '';
  deliverPro = '';
  deliverCity = '';
  deliverDis = '';
  deliverPlace = '';

  getOrderId() {
    return this.orderId || this.hugeOrderId;
  }

  getCargoCategory() {
    return this.cargoCategory || this.cargoCateGory;
  }

  formatStartAddress() {
    return placeName(this.despatchPro, this.despatchCity, this.despatchDis);
  }

  formatEndAddress() {
    return placeName(this.deliverPro, this.deliverCity, this.deliverDis);
  }

  formatEndAddressInfo() {
    return cityName(this.deliverPro, this.deliverCity) + this.deliverDis + this.deliverPlace;
  }
}
