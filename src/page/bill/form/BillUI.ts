import type {PeopleVehicleVideoArr} from '../../widget/video/VideoGroup';
import type {EContainer, EGoodInfo} from '../../shipments/form/EGoodInfo';
import type {ESDKInfoObj, EWater} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import type {EBank} from '../settlement/payRequests';

/** What was unloaded of one kind of goods, as it is sent. */
export interface EBillGoodWeight {
  cargoId: string;
  cargoWeight: string;
  beforeReceiveGrossWeight?: string;
  beforeReceiveTareWeight?: string;
  packagesNumber?: string;
  cargoVersion?: string;
}

/** What the carrier has corrected of the shipment. */
export interface EDeliverData {
  weightDetails: string;
  grossWeightDetails?: string;
  tareWeightDetails?: string;
  orderPicArray?: EWater[];
  carPeoplePicArray?: EWater[];
}

/** Photos of the receipt, and those of the shipment as corrected. */
export type ReceiptPhotoKind = 'documents' | 'people' | 'trailer' | 'shippedDocuments' | 'shippedPeople';

/** What the user has entered into a receipt form, put together at the press. Each section writes its part. */
export class BillUI {
  orderId: string | undefined;
  detailId: string | undefined;
  /** The number of an order of another system. */
  sourceId: string | undefined;
  /** "1": with `goodInfos` and their photos the shipment is corrected. */
  deliverUpdateInfoFlag: string | undefined;

  // What the host reports of it.
  haveOpenSdk = false;
  sdkInfoObj: ESDKInfoObj | undefined;
  coordinateFlag: string | undefined;

  /** "2": unloaded on record, although the shipper cannot pay. */
  riskReceiveFlag: string | undefined;
  goodInfos: EGoodInfo[] = [];
  uploadGrossAndTare = false;
  receiveWeight: string | undefined;
  receiveCargoJsonArray: EBillGoodWeight[] | undefined;
  containerNoJsonArray: EContainer[] | undefined;
  /** When the vehicle left the weighbridge. */
  leaveFactoryTime: string | undefined;
  images: Partial<Record<ReceiptPhotoKind, EWater[]>> = {};

  /** One of `PayTypes`; that to keep as the carrier's default. */
  payType: string | undefined;
  defaultPayType: string | undefined;
  eBank: EBank | undefined;
  /** The Alipay account. */
  cardId: string | undefined;
  remark: string | undefined;
  /** Those that prove the remark. */
  remarkVideos: PeopleVehicleVideoArr[] | undefined;

  constructor(fields: Partial<BillUI> = {}) {
    Object.assign(this, fields);
  }

  /** The goods whose shipped quantity the user has changed. */
  getChangeSize() {
    return this.goodInfos.filter(
      goods => goods.beforeDeliverCargoWeight !== goods.oldBeforeDeliverCargoWeight,
    );
  }

  getCargoIdWeightData() {
    return weightPairs(this.goodInfos, 'beforeDeliverCargoWeight');
  }

  getGrossWeightData() {
    return this.uploadGrossAndTare ? weightPairs(this.goodInfos, 'beforeDeliverGrossWeight') : '';
  }

  getTareWeightData() {
    return this.uploadGrossAndTare ? weightPairs(this.goodInfos, 'beforeDeliverTareWeight') : '';
  }
}

/** "C1:12.5,C2:3" */
export const weightPairs = <Weight extends string>(
  goods: ({cargoId: string} & Record<Weight, string>)[],
  weight: Weight,
) => goods.map(each => `${each.cargoId}:${each[weight]}`).join(',');
