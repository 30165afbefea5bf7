import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import type {EGoodInfo} from './EGoodInfo';

/** What the forms for shipments and for receipts have in common: the order, and what was loaded. */
export class GoodsForm {
  orderId: string | undefined;
  detailId: string | undefined;
  /** The number of an order of another system. */
  sourceId: string | undefined;

  goodInfos: EGoodInfo[] = [];
  uploadGrossAndTare = false;
  /** When the vehicle left the weighbridge. */
  leaveFactoryTime: string | undefined;
  remark: string | undefined;
  /** The videos that prove the remark. */
  remarkVideos: PeopleVehicleVideoArr[] | undefined;

  /** The host reports it to the shipping-note service. */
  haveOpenSdk = false;

  /** The goods whose shipped quantity the user has changed. */
  getChangeSize() {
    return this.goodInfos.filter(
      goods => goods.beforeDeliverCargoWeight !== goods.oldBeforeDeliverCargoWeight,
    );
  }

  getCargoIdWeightData() {
    return weightPairs(this.goodInfos, 'beforeDeliverCargoWeight');
  }
}

/** "C1:12.5,C2:3" */
export const weightPairs = <Weight extends string>(
  goods: ({cargoId: string} & Record<Weight, string>)[],
  weight: Weight,
) => goods.map(each => `${each.cargoId}:${each[weight]}`).join(',');
