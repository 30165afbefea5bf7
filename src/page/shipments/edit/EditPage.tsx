import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {FormCard} from '../form/FormCard';
import {fieldsOf} from '../form/fieldsOf';
import {FormPage} from '../form/FormPage';
import type {ShipmentRun} from '../form/outcome';
import {DocumentNumber} from '../form/rows';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentUI} from '../form/ShipmentUI';
import {confirmChanges, shippedChanges} from '../form/weightChanges';
import {ShipmentsImageSelectView} from '../photos/photoBlocks';
import {ShipmentPhotos, type WantedShipmentPhotos} from '../photos/ShipmentPhotos';

export interface EditParams {
  orderId?: string;
  detailId?: string;
  sourceId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsEditPage: EditParams;
    ShipmentsTMSEditPage: EditParams;
    ShipmentsEditImgPage: {data?: EditParams};
  }
}

export const unlessEmpty = <Entry,>(list?: Entry[]) => (list?.length ? list : undefined);

/** What a correction may be sent with: photos only if there are any. */
export const changesOf = (run: ShipmentRun) => {
  const {imagesWaybill, imagesCarPerson, imagesTrailer} = run.form;
  return {
    ...fieldsOf(run),
    orderPicArray: unlessEmpty(imagesWaybill),
    carPeoplePicArray: unlessEmpty(imagesCarPerson),
    trailerPicUrlsJsonArr: unlessEmpty(imagesTrailer),
  };
};

export const changesConfirmed: Step<ShipmentUI> = run =>
  confirmChanges(run, shippedChanges(run.form.getChangeSize()), '确认');

/** The base of the forms that correct a shipment until the goods have been received. */
export abstract class EditPage extends FormPage<{order?: ShipmentsEGoodInfoRsp}> {
  abstract params: EditParams;
  isRepeatable = true;
  state: {order?: ShipmentsEGoodInfoRsp} = {};

  /** An order of another system has no document number, and no photos from a partner. */
  protected readonly isOfPlatform: boolean = true;

  protected abstract orderRequest(params: EditParams): Parameters<typeof load<ShipmentsEGoodInfoRsp>>[1];
  /** What comes between the checks and the end. */
  protected abstract readonly steps: Step<ShipmentUI, FormPage>[];

  protected async open() {
    const order = await load(this, this.orderRequest(this.params), {refused: 'toast'});
    if (!order) return;
    order.keepWeights();
    this.setState({order});
  }

  checkAndPost = () => {
    const {orderId = '', detailId = '', sourceId} = this.params;
    const {order} = this.state;
    void Run.start(
      this,
      `ship ${orderId}`,
      [this.checked(), ...this.steps],
      new ShipmentUI({
        orderId,
        detailId,
        sourceId,
        shipmentsEGoodInfo: order,
        // Goods that the form does not show stay as they are.
        goodInfos: order?.rootArray.map(goods => goods.copy()),
        despatchDocumentNumber: order?.despatchDocumentNumber,
      }),
    );
  };

  protected photoCard(order: ShipmentsEGoodInfoRsp, people: Partial<WantedShipmentPhotos> = {}) {
    const fromPartner = this.isOfPlatform ? order.deliverOpenPlatformPicJsonArr : [];
    // The correction of an order that shares its vehicle can't send photos of the trailer.
    const hasTrailer = !this.isOfPlatform || !order.orderCarpoolingId;
    return (
      <FormCard place="photos" title={this.isOfPlatform ? undefined : '发货信息'}>
        <ShipmentPhotos
          orderId={order.orderId}
          wanted={[
            {
              kind: 'documents',
              rule: order.orderImgObj,
              photos: order.pageImageJsonObjArr,
              isAlwaysShown: true,
              after: this.isOfPlatform && <DocumentNumber order={order} />,
            },
            {
              kind: 'people',
              rule: order.peopleVehicleImgObj,
              photos: order.deliverImageJsonObjArr,
              min: order.minLimitCount,
              ...people,
            },
            {
              kind: 'trailer',
              rule: hasTrailer ? order.trailerImageObj : undefined,
              photos: order.trailerImageJsonObjArr,
            },
          ]}
        />
        {fromPartner.length > 0 && (
          <ShipmentsImageSelectView
            edit={false}
            imgs={fromPartner}
            max={fromPartner.length}
            title="系统对接发货单据照片"
          />
        )}
      </FormCard>
    );
  }
}

/** Whether the platform wants photos of driver, vehicle and goods. */
export const wantsPeople = ({peopleVehicleImgObj}: ShipmentsEGoodInfoRsp) =>
  peopleVehicleImgObj?.showUploadFlag === '1';

/** The prepayment way of an order, in words. */
export const TerraceWay = ({way}: {way: string}) => (
  <View style={styles.way}>
    <UIImage source="icon_pre" style={styles.icon} />
    <Text style={look.label}>预付方式</Text>
    <Text style={[look.state, styles.chosen]}>{way}</Text>
  </View>
);

const styles = StyleSheet.create({
  way: {flexDirection: 'row', alignItems: 'center', gap: 6, padding: 14, backgroundColor: colour.card},
  icon: {width: 16, height: 16},
  chosen: {marginLeft: 'auto'},
});
