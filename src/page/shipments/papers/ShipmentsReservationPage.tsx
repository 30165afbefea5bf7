/*
 * Collects the photos an order needs and stores them on the platform ahead of the confirmation.
 * The loaded order carries a rule and the stored photos for each of three kinds, which `wantedBy`
 * arranges for the photo groups. If at least one rule asks for an upload, the page shows the
 * groups and the button; if none does, it shows a note instead.
 */
import {StyleSheet, Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {finished} from '../../widget/page/finish';
import {Run, type Step} from '../../widget/page/Run';
import {fieldsOf} from '../form/fieldsOf';
import {FormCard} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentUI} from '../form/ShipmentUI';
import {located, positionOf} from '../form/steps';
import {ShipmentPhotos, type WantedShipmentPhotos} from '../photos/ShipmentPhotos';
import {ReqQueryPreDepositImgBfConfirmDel, ReqSavePreDepositImgBfConfirmDel} from './paperRequests';

const stored: Step<ShipmentUI, FormPage> = async run => {
  // The form's fields are read first, then the position is awaited and spread over them, so its
  // values win where names coincide.
  const done = await run.submit(
    new ReqSavePreDepositImgBfConfirmDel({...fieldsOf(run), ...(await positionOf(run))}),
    {done: '提交成功'},
  );
  // Ends the run as failed and leaves the page and its photos as they are.
  if (!done) return false;
  return run.accept(done.resultMsg, [finished(done.resultMsg)]);
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsReservationPage: {orderId?: string; detailId?: string};
  }
}

/** Stores the photos of a shipment before it is confirmed. */
export class ShipmentsReservationPage extends FormPage<{order?: ShipmentsEGoodInfoRsp}> {
  params = this.getParams<ScreenData['ShipmentsReservationPage']>();
  isRepeatable = true;
  state: {order?: ShipmentsEGoodInfoRsp} = {};

  protected async open() {
    const {orderId, detailId} = this.params;
    const order = await load(this, new ReqQueryPreDepositImgBfConfirmDel({orderId, detailId}), {
      refused: 'toast',
    });
    // After a failed query the state stays empty, and the page shows neither photos nor the note.
    // The note would claim that nothing is required, which only a loaded order can tell.
    if (order) this.setState({order});
  }

  submit = () => {
    const {orderId, detailId} = this.params;
    // The position step comes before the photo check here. Each press starts with a new
    // `ShipmentUI` that holds just the two ids.
    void Run.start(
      this,
      `stored photos ${orderId}`,
      [located, this.checked(), stored],
      new ShipmentUI({orderId, detailId}),
    );
  };

  render() {
    const {order} = this.state;
    const wanted = order ? wantedBy(order) : [];
    // One kind is enough: if only the people's rule has "1", the card and the button appear. A
    // missing rule counts as not asked.
    const isAsked = wanted.some(({rule}) => rule?.showUploadFlag === '1');
    return this.frame({
      title: LanguageType.getTxt('发货预存'),
      button: isAsked ? '提交至平台' : undefined,
      submit: this.submit,
      children: isAsked ? (
        <FormCard place="photos">
          <ShipmentPhotos orderId={this.params.orderId} wanted={wanted} />
        </FormCard>
      ) : (
        order && <Text style={styles.none}>不强制上传发货图片,无需预存</Text>
      ),
    });
  }
}

/**
 * The order has a single `minLimitCount`, which is applied to the people and the trailer photos
 * separately. Documents are given no such number.
 */
const wantedBy = (order: ShipmentsEGoodInfoRsp): WantedShipmentPhotos[] => [
  {kind: 'documents', rule: order.orderImgObj, photos: order.imageJsonObjArr},
  {kind: 'people', rule: order.peopleVehicleImgObj, photos: order.imageJsonObjArr2, min: order.minLimitCount},
  {
    kind: 'trailer',
    rule: order.trailerImageObj,
    photos: order.trailerImageJsonObjArr,
    min: order.minLimitCount,
  },
];

const styles = StyleSheet.create({none: {...look.label, padding: 40, textAlign: 'center'}});
