/*
 * Opens an order, shows its form and sends the shipment. Opening loads the scene into the state,
 * from which render derives the cards and the photos that are wanted. A press builds a new form
 * from the state and passes it through a fixed series of steps, the last of which sends it. The
 * switch of the prepayment decides which photos are asked for, and the photos of people and
 * vehicle are therefore also kept on the page, outside the form.
 */
import {createRef} from 'react';
import {onEvent} from '../../../core/tracking/Tracking';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {AntiDraudDialog} from '../../common/antiFraud/AntiDraudDialog';
import {Notice} from '../../widget/Notice';
import {Run} from '../../widget/page/Run';
import {FormCard} from '../form/FormCard';
import {OrderRoute} from '../form/OrderHeader';
import {weightsConfirmed} from '../form/questions';
import {ShipmentTeaveFactoryTimeView, shippingTitle} from '../form/rows';
import {agreeTo} from '../form/ShipmentAgreements';
import type {EWater, ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';
import {located, positioned} from '../form/steps';
import {weighingOf} from '../goods/weights';
import {ShipmentsLoadingDetailsView} from '../loading/ShipmentsLoadingDetailsView';
import {photosOf, ShipmentPhotos, type ShipmentPhotosHandle} from '../photos/ShipmentPhotos';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {reviewed} from '../prepay/reviewed';
import {hasPrepayment} from '../prepay/ShipmentsTerracePay';
import {OrderShipmentInsuranceView} from '../protection/OrderShipmentInsuranceView';
import {ShipmentPersonalProtectionView} from '../protection/ShipmentPersonalProtectionView';
import {consented, recognised} from './consent';
import {showOpeningNotice} from './openingNotice';
import type {Scene, SceneParams} from './openScene';
import {BoughtProtection, BULKY} from './orderNotices';
import {ScenePage} from './ScenePage';
import {ShipmentsModel} from './ShipmentsModel';

interface ShipmentsParams extends SceneParams {
  /** "1": without a prepayment. */
  modeType?: string;
  setId?: string;
  goodsSource?: string;
}

/**
 * Ties the name of the screen to its parameters, so the compiler can check them wherever the page
 * is opened.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsPage: ShipmentsParams;
  }
}

/** The goods of the order can be protected with the shipment. */
const isProtectable = (order: ShipmentsEGoodInfoRsp) =>
  order.deliverPolicyInfo?.canBuyPolicy === '1' && !order.isContainerOrder();

/** Confirms that the goods of an order were loaded and are on their way. */
export class ShipmentsPage extends ScenePage {
  params = this.getParams<ShipmentsParams>();
  /**
   * Starts switched off, unlike the base, because only the loaded offer tells whether there is a
   * prepayment at all.
   */
  state: ScenePage['state'] = {isAdvanceButtonOn: false, showProView: false};
  protected readonly scene = '0';
  protected readonly sceneAdvance = 0;

  /**
   * Kept on the page because every press makes a new form. What is known of the face thus survives
   * an attempt that was broken off.
   */
  faceIdentifyFlag = '';
  /** The photos of driver, vehicle and goods. They are sent even if the form no longer asks for them. */
  private tempImages: EWater[] = [];

  private readonly photos = createRef<ShipmentPhotosHandle>();

  protected async open() {
    const scene = await ShipmentsModel.openScene(this, this.params);
    // Without a scene the state stays as it was: the form remains empty and its button can still
    // be pressed.
    if (!scene) return;
    const {shipmentsEGoodInfo: order} = scene;
    // Set in one go, so the prepayment card has its switch in the right position from its first
    // render.
    this.setState({scene, showProView: isProtectable(order), isAdvanceButtonOn: this.hasPrepayment(scene)});
    // Not awaited: the form is usable while the notice is being fetched or answered.
    void showOpeningNotice(this, order);
  }

  private hasPrepayment({shipmentsEGoodInfo: order, advanceInfo}: Scene) {
    // All three must hold. An order opened with modeType 1 gets no prepayment card even if the
    // offer would allow one.
    return !order.isContainerOrder() && hasPrepayment(order, advanceInfo) && this.params.modeType !== '1';
  }

  /** A prepayment wants photos of its own. */
  protected switchPrepayment(isAdvanceButtonOn: boolean) {
    // Clears only on the change from off to on; a repeated "on" or switching off leaves the photos
    // alone. tempImages has to go together with the visible photos, or photosKept would put the
    // old ones back into the form.
    if (isAdvanceButtonOn && !this.state.isAdvanceButtonOn) {
      this.photos.current?.clear('people', 'documents');
      this.tempImages = [];
    }
    super.switchPrepayment(isAdvanceButtonOn);
  }

  /**
   * Switches the prepayment off through its own block and does nothing where no such card is
   * shown.
   */
  cancelAdvance = () => this.prepayment.current?.notAdvanceOn();

  postShipments = () => {
    const {orderId} = this.params;
    const order = this.state.scene?.shipmentsEGoodInfo;
    // Fills in the kept photos only if the form has none of its own, so photos taken for the
    // present rules are not overwritten. It runs after the checks and before anything is sent, and
    // has no reason to stop the shipment.
    const photosKept = ({form}: {form: ShipmentUI}) => {
      if (!form.imagesCarPerson?.length && this.tempImages.length) form.imagesCarPerson = this.tempImages;
      return true;
    };
    // The order of the steps counts: consent and face come before the form is checked, the weights
    // and the summary are confirmed on checked values, and the sending stands last so that any
    // earlier step can still prevent it.
    void Run.start(
      this,
      `ship ${orderId}`,
      [
        located,
        consented,
        recognised,
        this.checked('prepayment'),
        this.checked(),
        photosKept,
        positioned,
        // The form of containers has no gross and tare to confirm.
        ...(order?.isContainerOrder() && weighingOf(order).grossAndTare ? [] : [weightsConfirmed]),
        reviewed,
        ShipmentsModel.confrimOrderDeliver,
      ],
      this.newForm({haveOpenSdk: order?.haveOpenSdk === '1'}),
    );
    // Runs right after the start without waiting for the result, so it records presses and not
    // successful shipments.
    onEvent({pageId: 'qrfh', tableId: 'qrfh_qrfh', requestParam: {orderid: orderId}});
  };

  render() {
    const {scene} = this.state;
    // The frame and its button are there even before the order has loaded; only the sections wait
    // for the scene. The button text depends on advanceState, the title does not.
    return this.frame({
      title: shippingTitle(),
      pageId: 'qrfh',
      pageParams: {orderid: this.params.orderId},
      button: shippingTitle(this.params.advanceState),
      submit: this.postShipments,
      children: scene && this.sections(scene),
    });
  }

  private sections(scene: Scene) {
    const {shipmentsEGoodInfo: order, advanceInfo: offer} = scene;
    const {orderId} = order;
    const hasExitTime = order.deliverOutStageFlag === '1' && !order.isContainerOrder();
    // The constant tuple lets the same three arguments be spread into each of the photo selections
    // below, so all of them follow the same position of the switch.
    const asked = [this.state.isAdvanceButtonOn, order, offer] as const;
    return (
      <>
        {order.advanceState === '2' && order.advanceReason !== '' && (
          <Notice refused icon="base_message_black_ic" text={`未通过原因：${order.advanceReason}`} />
        )}
        <BoughtProtection order={order} />
        <OrderRoute order={order} />
        {order.bulkCargoTipFlag === '1' && <Notice text={BULKY} />}
        {this.goodsCard(scene, hasExitTime && <ShipmentTeaveFactoryTimeView />)}
        {this.hasPrepayment(scene) && this.prepaymentCard(scene)}
        <FormCard place="photos">
          <ShipmentPhotos
            orderId={orderId}
            ref={this.photos}
            wanted={photosOf(order, {
              orderImgObj: ShipmentsModel.selectOrderImgObj(...asked),
              peopleVehicleImgObj: ShipmentsModel.selectPeopleVehicleImgObj(...asked),
              trailerImageObj: ShipmentsModel.selectTrailerImageObj(...asked),
            })}
            onChange={(kind, photos) => {
              // Only the photos of people and vehicle are copied to the page; the other kinds stay
              // with the photo block.
              if (kind === 'people') this.tempImages = photos;
            }}
          />
        </FormCard>
        {order.showBatchNo === '1' && (
          <FormCard place="layers">
            <ShipmentsLoadingDetailsView chooseBatchNo={order.chooseBatchNo} orderId={orderId} />
          </FormCard>
        )}
        {this.protectionCard(scene, this.otherProtections(order))}
        <RemarkCard order={order} />
        {this.agreementRow(scene)}
        <AntiDraudDialog
          goodsSource={order.goodsSource || this.params.goodsSource}
          orderId={orderId}
          selectNode="5"
          setId={this.params.setId}
        />
      </>
    );
  }

  private otherProtections(order: ShipmentsEGoodInfoRsp) {
    // The policy is tested for itself as well, because the result of isProtectable does not tell
    // the compiler that it exists. The personal protection is offered in either case.
    const {orderId, deliverPolicyInfo: policy} = order;
    return (
      <>
        {policy && isProtectable(order) && (
          <OrderShipmentInsuranceView
            offer={policy}
            onSelect={agreeTo(this.agreements, EAgreementType.INSURANCE)}
          />
        )}
        <ShipmentPersonalProtectionView orderId={orderId} page={this} showIcon={this.showProtection} />
      </>
    );
  }
}
