import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import type {OrderAsItCame} from '../carpool/carpoolRequests';
import {GoodsForm} from '../goods/GoodsForm';
import type {AdvanceInfoRsp} from '../prepay/AdvanceInfoRsp';
import type {DeliverWeightArray} from './deliverRequests';
import type {EWater, ShipmentsEGoodInfoRsp} from './ShipmentsEGoodInfoRsp';

/** What the user has entered into a shipment form, put together at the press. Each section writes its part. */
export class ShipmentUI extends GoodsForm {
  /** "0" a shipment, "1" a prepayment after it, "2" a renewed application for one. */
  scene: string | undefined;
  /** The order as it was loaded. */
  shipmentsEGoodInfo: ShipmentsEGoodInfoRsp | undefined;
  advanceInfo: AdvanceInfoRsp | undefined;

  /** Orders that share a vehicle: those of the form, and those that were weighed with them. */
  zeroGoodInfos: OrderAsItCame[] = [];
  zeroHZGoodInfos: OrderAsItCame[] = [];
  despatchDocumentNumber: string | undefined;
  imagesWaybill: EWater[] | undefined;
  imagesCarPerson: EWater[] | undefined;
  imagesTrailer: EWater[] | undefined;
  peopleVehicleVideoArrayObj: PeopleVehicleVideoArr[] | undefined;
  /** What the host's face check said: "1" recognised, '' not asked. */
  faceIdentifyFlag: string | undefined;

  /** "1": the protection of the goods is bought. */
  buyPolicyFlag: string | undefined;
  buyPolicyCouponId: string | undefined;
  /** The freight is to be protected, too. */
  isPayMoneyInsuranceServer = false;

  applyAdvance: string | undefined;
  /** "1": with a prepayment. */
  isAdvanceButtonOn: string | undefined;
  advanceWay: string | undefined;
  /** The energy share in percent. */
  oilRatio: string | undefined;
  userCouponIds: string | undefined;
  couponMoney: string | undefined;
  couponAmountType: string | undefined;
  cutAdvanceCouponId: string | undefined;
  activityId: string | undefined;
  oilOnPrePolicyId: string | undefined;

  constructor(fields: Partial<ShipmentUI> = {}) {
    super();
    Object.assign(this, fields);
  }

  clearTerracePay() {
    this.isAdvanceButtonOn = '2';
    this.advanceWay = '';
    this.oilRatio = '';
    this.userCouponIds = '';
    this.couponMoney = '';
    this.couponAmountType = '';
    this.cutAdvanceCouponId = '';
    this.activityId = '';
  }

  getGrossWeightDetails() {
    return this.weightDetails('beforeDeliverGrossWeight');
  }

  getTareWeightDetails() {
    return this.weightDetails('beforeDeliverTareWeight');
  }

  /** Without a weight the bare id stands there, as the back end expects. */
  private weightDetails(weight: 'beforeDeliverGrossWeight' | 'beforeDeliverTareWeight') {
    if (!this.uploadGrossAndTare) return '';
    return this.goodInfos
      .map(goods => (goods[weight] ? `${goods.cargoId}:${goods[weight]}` : goods.cargoId))
      .join(',');
  }

  getDeliverWeightArray(): DeliverWeightArray[] {
    return this.goodInfos.map(goods => ({
      cargoId: goods.cargoId,
      deliverWeight: goods.beforeDeliverCargoWeight,
      grossWeight: goods.beforeDeliverGrossWeight,
      packagesNumber: goods.packagesNumber,
      tareWeight: goods.beforeDeliverTareWeight,
      cargoVersion: goods.cargoVersion,
    }));
  }

  /** The containers chosen for all goods. */
  getEContainer() {
    return this.goodInfos.flatMap(({tempContainerSize = []}) => tempContainerSize);
  }
}
