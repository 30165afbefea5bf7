import {recordFrom} from '../../../core/utils/objectMapper';
import {TextUtils} from '../../../core/utils/TextUtils';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {UIPickData} from '../../common/pick/UIPickData';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {EWaybill} from '../../common/waybill/EWaybill';
import {EGoods} from './EGoods';

/** What the host and other screens open a pick or bid form with. */
export interface PickParams {
  /** The order as JSON text, of the form that `scene` names. */
  data?: unknown;
  scene?: number | string;
  action?: string;
  delistMethod?: string;
  /** The order was found by a code. */
  scan?: boolean;
  /** The order was dispatched to the user. */
  dispatchOrder?: string;
  /** "1" offers the premium bid. */
  premiumBidEntry?: string;
  shareUserId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderCyrPickingPage: PickParams;
    OrderCyrMultiPickingPage: PickParams;
    OrderCyrContainerPickingPage: PickParams;
    OrderCyrPickingInvoicePage: PickParams;
    OrderCyrPickingTMSPage: PickParams;
    OrderCyrZeroAssumePickingPage: PickParams;
    OrderCyrOfferPage: PickParams;
    OrderCyrOfferInvoicePage: PickParams;
    OrderCyrOfflineOfferPage: PickParams;
    OrderCyrReferralOfferPage: PickParams;
    OrderCyrMindOfferPage: PickParams;
    OrderBossPickingPage: PickParams;
    OrderBossMultiPickingPage: PickParams;
    OrderBossContainerPickingPage: PickParams;
    OrderBossPickingInvoicePage: PickParams;
    OrderBossPickingTMSPage: PickParams;
    OrderBossZeroAssumePickingPage: PickParams;
    OrderBossOfferPage: PickParams;
    OrderBossOfferInvoicePage: PickParams;
    OrderOfflineBossOfferPage: PickParams;
    OrderBossReferralOfferPage: PickParams;
    OrderBossOfferMindPage: PickParams;
    OrderCysPickingPage: PickParams;
    OrderCysMultiPickingPage: PickParams;
    OrderCysContainerPickingPage: PickParams;
    OrderCysZeroAssumePickingPage: PickParams;
    OrderCysOfferPage: PickParams;
    OrderOfflineCysOfferPage: PickParams;
    GrabOrdersPage: PickParams;
  }
}

const first = (...texts: (string | undefined)[]) => texts.find(text => text) ?? '';

/** The order of a form, whether it came from a cargo list or from the waybills. */
export class PickOrder {
  readonly goods?: EGoods;
  readonly waybill?: EWaybill;

  constructor({data, scene}: PickParams) {
    if (TextUtils.equals(scene, PickSourceTools.SCENE_SOURCE)) this.goods = recordFrom(EGoods, data);
    else this.waybill = recordFrom(EWaybill, data);
  }

  get orderId() {
    return first(this.goods?.getOrderId(), this.waybill?.orderId);
  }

  get hugeOrderId() {
    return this.goods?.hugeOrderId ?? '';
  }

  /** One order for many vehicles: the user takes a part of it. */
  get isBatch() {
    return this.goods ? this.goods.hugeOrderId !== '' : Boolean(this.waybill?.isBatchOrder());
  }

  /** One price for the whole vehicle. */
  get isCharter() {
    return TextUtils.equals(this.freightType, '0');
  }

  /** What the shipper calls a unit price; every other order has one for the whole vehicle. */
  get isPricedByUnit() {
    return TextUtils.equals(this.freightType, '1');
  }

  /** The highest price that may be offered. */
  get blockMoney() {
    return first(this.goods?.blockMoney, this.waybill?.blockMoney);
  }

  /** "0": the price is one without an invoice. */
  get haveInvoice() {
    return first(this.goods?.haveInvoice, this.waybill?.haveInvoice);
  }

  get freightType() {
    return first(this.goods?.freightType, this.waybill?.freightType);
  }

  get cargoCategory() {
    return first(this.goods?.getCargoCategory(), this.waybill?.cargoCategory);
  }

  get unit() {
    return cargoUnit(this.cargoCategory);
  }

  get setId() {
    return this.goods?.setId ?? this.waybill?.setId;
  }

  get price() {
    return first(this.goods?.price, this.goods?.displayMoney, this.waybill?.displayMoney);
  }

  get weight() {
    return first(this.goods?.weight, this.waybill?.weight);
  }

  get vehicleWeight() {
    return first(this.goods?.vehicleWeight, this.waybill?.vehicleWeight);
  }

  /** The shipper's own figure for the quantity per vehicle. */
  get guideWeight() {
    return first(this.goods?.vehicleWeightStr, this.waybill?.vehicleWeightStr);
  }

  /** A loading date has to be chosen. */
  get isPlanWanted() {
    return first(this.goods?.priorSelectFlag, this.waybill?.priorSelectFlag) === '1';
  }

  get start() {
    return (this.goods?.formatStartAddress() ?? this.waybill?.getAddressStart() ?? '').trim();
  }

  get end() {
    return (this.goods?.formatEndAddress() ?? this.waybill?.getAddressEnd() ?? '').trim();
  }
}

const delistMethodOf = ({delistMethod, dispatchOrder, scan}: PickParams) => {
  if (delistMethod) return delistMethod;
  if (dispatchOrder) return '2';
  return scan ? '1' : '0';
};

/** The record of a form, with all that its order tells. */
export const pickDataFrom = (order: PickOrder, params: PickParams) => {
  const {goods, waybill} = order;
  const source = goods ?? waybill;
  return Object.assign(new UIPickData(), {
    orderId: order.orderId,
    setId: order.setId,
    sourceId: source?.sourceId,
    modeType: source?.modeType || undefined,
    consignorUserId: source?.consignorUserId,
    cargoCategory: order.cargoCategory,
    freightType: order.freightType,
    price: goods ? goods.price : waybill?.displayMoney,
    weight: order.weight,
    batchType: order.isBatch,
    goodsSource: source?.goodsSource || undefined,
    priorSelectFlag: source?.priorSelectFlag || undefined,
    endAddress: goods?.formatEndAddressInfo() ?? waybill?.getAddressEndInfo(),
    shareAddress: `【${order.start}】-【${order.end}】`,
    shareUserId: params.shareUserId ?? '',
    action: params.action,
    delistMethod: delistMethodOf(params),
  });
};
