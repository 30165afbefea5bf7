import type {ScreenData} from '../../../core/navigation/ScreenName';
import {onEvent} from '../../../core/tracking/Tracking';
import {Run} from '../../widget/page/Run';
import {FormCard, OrderNumber} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import {Requirements, shippingTitle} from '../form/rows';
import {ShowTrnIntegrityView} from '../form/ShipmentAgreements';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentUI} from '../form/ShipmentUI';
import {located, positioned} from '../form/steps';
import {ShipmentsGoodsView} from '../goods/ShipmentsGoodsView';
import {ShipmentPhotos} from '../photos/ShipmentPhotos';
import {ShipmentsModel} from './ShipmentsModel';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsTrnPage: {orderId?: string; sourceId?: string; advanceState?: string};
  }
}

/** Confirms that an order of another system was loaded. */
export class ShipmentsTrnPage extends FormPage<{order?: ShipmentsEGoodInfoRsp}> {
  params = this.getParams<ScreenData['ShipmentsTrnPage']>();
  state: {order?: ShipmentsEGoodInfoRsp} = {};

  protected async open() {
    onEvent({pageId: 'qrfh', event: 'view', requestParam: {orderid: this.params.orderId}});
    const order = await ShipmentsModel.openTrnScene(this, this.params);
    if (order) this.setState({order});
  }

  submit = () => {
    const {orderId, sourceId} = this.params;
    void Run.start(
      this,
      `ship ${sourceId}`,
      [located, this.checked(), positioned, ShipmentsModel.doTrnConfirmDeliver],
      new ShipmentUI({orderId, sourceId, shipmentsEGoodInfo: this.state.order}),
    );
    onEvent({pageId: 'ShipmentsPage', tableId: '#tv_postShipments'});
    onEvent({pageId: 'qrfh', tableId: 'qrfh_qrfh', requestParam: {orderid: orderId}});
  };

  render() {
    const {order} = this.state;
    return this.frame({
      title: shippingTitle(),
      plain: true,
      button: shippingTitle(this.params.advanceState),
      submit: this.submit,
      children: order && (
        <>
          <OrderNumber number={order.orderId} />
          <FormCard place="goods">
            <ShipmentsGoodsView shipmentsEGoodInfo={order} />
          </FormCard>
          <Requirements {...order} despatchQueueWaitTime={undefined} />
          <FormCard place="photos">
            <ShipmentPhotos
              orderId={order.orderId}
              wanted={[{kind: 'documents', rule: order.orderImgObj, photos: order.imageJsonObjArr}]}
            />
          </FormCard>
          <ShowTrnIntegrityView />
        </>
      ),
    });
  }
}
