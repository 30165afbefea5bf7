/*
 * Holds what the forms for orders in a shared vehicle have in common: the chain of steps that
 * ships, the card with the photos and the closing notices. A subclass loads an order into the
 * state, builds its page from these parts and hands ship the one step that differs, the request
 * itself. What the driver typed travels in a ShipmentUI, which the checks of the cards fill and
 * the last step reads.
 */
import {createRef} from 'react';
import {type AgreementHandle, AgreementView} from '../../common/agreement/AgreementView';
import {AntiDraudDialog} from '../../common/antiFraud/AntiDraudDialog';
import {Run, type Step} from '../../widget/page/Run';
import type {SceneParams} from '../confirm/openScene';
import {FormCard} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import {faceChecked} from '../form/questions';
import {DocumentNumber} from '../form/rows';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentUI} from '../form/ShipmentUI';
import {locatedOrTold, positioned} from '../form/steps';
import {ShipmentPhotos} from '../photos/ShipmentPhotos';

const ROW = {paddingHorizontal: 14};

/** The base of the forms for orders that share a vehicle. */
export abstract class CarpoolPage<Order extends ShipmentsEGoodInfoRsp> extends FormPage<{order?: Order}> {
  params = this.getParams<SceneParams>();
  state: {order?: Order} = {};
  faceIdentifyFlag = '';

  /**
   * Stays null until an order has loaded, because the subclasses render the agreements only then.
   */
  protected readonly agreements = createRef<AgreementHandle>();

  protected ship(send: Step<ShipmentUI, FormPage>) {
    const {orderId, detailId} = this.params;
    const {order} = this.state;
    const recognised: Step<ShipmentUI, this> = run => faceChecked(run, order?.faceIdentifyFlag === '1');
    // Each press makes a new form, so nothing that an earlier, failed try wrote into it goes out
    // with the next one.
    const form = new ShipmentUI({
      orderId,
      detailId,
      shipmentsEGoodInfo: order,
      despatchDocumentNumber: order?.despatchDocumentNumber,
      haveOpenSdk: order?.haveOpenSdk === '1',
    });
    // The send step has to come last: it reads from the form what the checks wrote there, such as
    // zeroGoodInfos.
    return Run.start(
      this,
      `ship ${orderId}`,
      [locatedOrTold, recognised, this.checked(), positioned, send],
      form,
    );
  }

  protected photoCard(order: Order) {
    return (
      <FormCard place="photos">
        <ShipmentPhotos
          orderId={order.orderId}
          wanted={[
            {
              kind: 'documents',
              rule: order.orderImgObj,
              photos: order.imageJsonObjArr,
              after: <DocumentNumber order={order} />,
            },
            {
              kind: 'people',
              rule: order.peopleVehicleImgObj,
              photos: order.imageJsonObjArr2,
              min: 0,
            },
          ]}
        />
      </FormCard>
    );
  }

  /**
   * The keys decide which agreements are shown: the page for several orders leaves out the
   * insurance, which it does not offer.
   */
  protected notices(order: Order, keys: readonly string[]) {
    return (
      <>
        <AgreementView
          keys={keys}
          orderId={order.orderId}
          ref={this.agreements}
          style={ROW}
          tracked={false}
        />
        <AntiDraudDialog goodsSource={order.goodsSource} orderId={order.orderId} selectNode="5" />
      </>
    );
  }
}
