import type {ESDKInfoObj, EWater} from '../../shipments/form/ShipmentsEGoodInfoRsp';
import type {EContainer} from '../../shipments/goods/EGoodInfo';
import {GoodsForm, weightPairs} from '../../shipments/goods/GoodsForm';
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
export class BillUI extends GoodsForm {
  /** "1": with `goodInfos` and their photos the shipment is corrected. */
  deliverUpdateInfoFlag: string | undefined;

  // What the host reports of it.
  sdkInfoObj: ESDKInfoObj | undefined;
  coordinateFlag: string | undefined;

  /** "2": unloaded on record, although the shipper cannot pay. */
  riskReceiveFlag: string | undefined;
  receiveWeight: string | undefined;
  receiveCargoJsonArray: EBillGoodWeight[] | undefined;
  containerNoJsonArray: EContainer[] | undefined;
  images: Partial<Record<ReceiptPhotoKind, EWater[]>> = {};

  /** One of `PayTypes`; that to keep as the carrier's default. */
  payType: string | undefined;
  defaultPayType: string | undefined;
  eBank: EBank | undefined;
  /** The Alipay account. */
  cardId: string | undefined;
  /** How many percent of the freight the carrier takes as oil or gas. No section asks for it yet. */
  chosenOilRatio: string | undefined;

  constructor(fields: Partial<BillUI> = {}) {
    super();
    Object.assign(this, fields);
  }

  getGrossWeightData() {
    return this.uploadGrossAndTare ? weightPairs(this.goodInfos, 'beforeDeliverGrossWeight') : '';
  }

  getTareWeightData() {
    return this.uploadGrossAndTare ? weightPairs(this.goodInfos, 'beforeDeliverTareWeight') : '';
  }
}
