import {Method} from '../../../core/Method';
import type {FormPage} from '../../shipments/form/FormPage';
import type {Run} from '../../widget/page/Run';
import {PayTypes} from '../settlement/payRequests';
import type {BillUI, EDeliverData} from './BillUI';

const bankCardOf = ({payType, eBank, cardId}: BillUI) => {
  if (payType === PayTypes.PAY_TYPE_BANK) return eBank?.cid;
  return (payType === PayTypes.PAY_TYPE_ALIPAY && cardId) || undefined;
};

/** What the carrier has corrected of the shipment, if he may. */
export const correctedShipment = (form: BillUI): EDeliverData | undefined =>
  form.deliverUpdateInfoFlag === '1'
    ? {
        weightDetails: form.getCargoIdWeightData(),
        grossWeightDetails: form.getGrossWeightData(),
        tareWeightDetails: form.getTareWeightData(),
      }
    : undefined;

/** Every field that a receipt may be sent with: `new ReqX(fieldsOf(run))` takes those that it declares. */
export const fieldsOf = ({form, page: {position}}: Run<BillUI, FormPage>) => {
  const {images} = form;
  const corrected = correctedShipment(form);
  return {
    orderId: form.orderId,
    detailId: form.detailId,
    sourceId: form.sourceId,
    signalType: Method.getNetworkType(),
    longitude: position.longitude,
    latitude: position.latitude,
    riskReceiveFlag: form.riskReceiveFlag,

    receiveWeight: form.receiveWeight,
    receiveCargoJsonArray: form.receiveCargoJsonArray,
    containerNoJsonArray: form.containerNoJsonArray,
    outStageTime: form.leaveFactoryTime,
    deliverDataObj: corrected && {
      ...corrected,
      orderPicArray: images.shippedDocuments,
      carPeoplePicArray: images.shippedPeople,
    },

    picUrlsJsonArrayObj: images.documents,
    picUrls2JsonArrayObj: images.people,
    receiveTrailerImageJsonArr: images.trailer,
    remark: form.remark,
    receiveVideoJsonArr: form.remarkVideos,

    payType: form.payType,
    defaultPayType: form.defaultPayType,
    bankCardId: bankCardOf(form),
  };
};
