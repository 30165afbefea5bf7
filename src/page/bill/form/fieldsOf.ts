/*
 * Flattens the state of a receipt form into one object, from which each request takes the fields
 * it declares. The corrected shipment is built by a function of its own, so that a check before
 * the receipt can send the same weights as the receipt itself.
 */
import {commonFields} from '../../shipments/form/fieldsOf';
import type {FormPage} from '../../shipments/form/FormPage';
import type {Run} from '../../widget/page/Run';
import {PayTypes} from '../settlement/payRequests';
import type {BillUI, EDeliverData} from './BillUI';

const bankCardOf = ({payType, eBank, cardId}: BillUI) => {
  // A bank payment sends the `cid` of the chosen bank, Alipay its `cardId`. An empty `cardId`
  // becomes undefined, as does the card of any other way to pay.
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
export const fieldsOf = (run: Run<BillUI, FormPage>) => {
  const {form} = run;
  const {images} = form;
  // Undefined unless `deliverUpdateInfoFlag` is '1'; `deliverDataObj` is then undefined too, so
  // the photos of the shipment stay out with its weights.
  const corrected = correctedShipment(form);
  return {
    ...commonFields(run),
    riskReceiveFlag: form.riskReceiveFlag,

    receiveWeight: form.receiveWeight,
    receiveCargoJsonArray: form.receiveCargoJsonArray,
    containerNoJsonArray: form.containerNoJsonArray,
    deliverDataObj: corrected && {
      ...corrected,
      orderPicArray: images.shippedDocuments,
      carPeoplePicArray: images.shippedPeople,
    },

    picUrlsJsonArrayObj: images.documents,
    picUrls2JsonArrayObj: images.people,
    receiveTrailerImageJsonArr: images.trailer,
    receiveVideoJsonArr: form.remarkVideos,

    payType: form.payType,
    defaultPayType: form.defaultPayType,
    bankCardId: bankCardOf(form),
    chosenOilRatio: form.chosenOilRatio,
  };
};
