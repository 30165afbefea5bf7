import {createRef} from 'react';
import {onEvent} from '../../../core/tracking/Tracking';
import type {AgreementHandle} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {AntiDraudDialog} from '../../common/antiFraud/AntiDraudDialog';
import {FormPlace} from '../../widget/form/FormPlace';
import {Notice} from '../../widget/Notice';
import {Run} from '../../widget/page/Run';
import {ShipmentsContainerGoodsView} from '../form/containers';
import {FormCard} from '../form/FormCard';
import {FormPage, type Section} from '../form/FormPage';
import {ShipmentsNewOrderInfoView} from '../form/OrderHeader';
import {weightsConfirmed} from '../form/questions';
import {ReceiptNumberInputer, Requirements, ShipmentTeaveFactoryTimeView, shippingTitle} from '../form/rows';
import {ShipmentPhotos, type ShipmentPhotosHandle} from '../form/ShipmentPhotos';
import type {EWater} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentsGoodsView} from '../form/ShipmentsGoodsView';
import {ShipmentUI} from '../form/ShipmentUI';
import {ShipmentVideoRemarkView} from '../form/ShipmentVideoRemarkView';
import {AGREEMENTS, located, ticked} from '../form/steps';
import {ShipmentsLoadingDetailsView} from '../loading/ShipmentsLoadingDetailsView';
import {reviewed} from '../prepay/reviewed';
import {hasPrepayment, type PrepaymentHandle, ShipmentsTerracePay} from '../prepay/ShipmentsTerracePay';
import {ShowIntegrityView} from '../prepay/ShowIntegrityView';
import {OrderShipmentInsuranceView} from '../protection/OrderShipmentInsuranceView';
import {ShipmentMoneyInsuranceView} from '../protection/ShipmentMoneyInsuranceView';
import {ShipmentPersonalProtectionView} from '../protection/ShipmentPersonalProtectionView';
import {consented, recognised} from './consent';
import {showOpeningNotice} from './openingNotice';
import type {Scene, SceneParams} from './openScene';
import {BoughtProtection, BULKY, ProtectionBanner} from './orderNotices';
import {ShipmentsModel} from './ShipmentsModel';

interface ShipmentsParams extends SceneParams {
  /** "1": without a prepayment. */
  modeType?: string;
  setId?: string;
  goodsSource?: string;
}

interface ShipmentsState {
  scene?: Scene;
  isAdvanceButtonOn: boolean;
  /** A protection is on offer. */
  showProView: boolean;
}

/** Confirms that the goods of an order were loaded and are on their way. */
export class ShipmentsPage extends FormPage<ShipmentsState> {
  params = this.getParams<ShipmentsParams>();
  state: ShipmentsState = {isAdvanceButtonOn: false, showProView: false};

  checkIntegrity = false;
  faceIdentifyFlag = '';
  readonly prepayment = createRef<PrepaymentHandle>();
  private despatchDocumentNumber = '';
  /** Those of driver, vehicle and goods: they go along also when the form no longer asks for them. */
  private tempImages: EWater[] = [];

  private readonly goods = createRef<Section<ShipmentUI>>();
  private readonly exitTime = createRef<Section<ShipmentUI>>();
  private readonly photos = createRef<ShipmentPhotosHandle>();
  private readonly layers = createRef<Section<ShipmentUI>>();
  private readonly goodsProtection = createRef<Section<ShipmentUI>>();
  private readonly freightProtection = createRef<Section<ShipmentUI>>();
  private readonly remark = createRef<Section<ShipmentUI>>();
  private readonly agreements = createRef<AgreementHandle>();

  async componentDidMount() {
    super.componentDidMount();
    const scene = await ShipmentsModel.openScene(this, this.params);
    if (!scene) return;
    const {shipmentsEGoodInfo: order} = scene;
    this.despatchDocumentNumber = order.despatchDocumentNumber;
    const showProView = order.deliverPolicyInfo?.canBuyPolicy === '1';
    this.setState({scene, showProView, isAdvanceButtonOn: this.hasPrepayment(scene)});
    void showOpeningNotice(this, order);
  }

  private hasPrepayment({shipmentsEGoodInfo, advanceInfo}: Scene) {
    return hasPrepayment(shipmentsEGoodInfo, advanceInfo) && this.params.modeType !== '1';
  }

  /** A prepayment wants photos of its own. */
  switchPrepayment = (isAdvanceButtonOn: boolean) => {
    if (isAdvanceButtonOn && !this.state.isAdvanceButtonOn) {
      this.photos.current?.clear('people', 'documents');
      this.tempImages = [];
    }
    this.setState({isAdvanceButtonOn});
  };

  cancelAdvance = () => this.prepayment.current?.notAdvanceOn();

  showProtection = () => this.setState({showProView: true});

  /** The agreements of a protection show as long as it is chosen. */
  private agreeTo = (node: string) => (isChosen: boolean) => {
    if (isChosen) this.agreements.current?.showKey(node);
    else this.agreements.current?.hiddenKey(node);
  };

  postShipments = () => {
    const {orderId, detailId} = this.params;
    const {shipmentsEGoodInfo, advanceInfo} = this.state.scene ?? {};
    const photosKept = ({form}: {form: ShipmentUI}) => {
      if (!form.imagesCarPerson?.length && this.tempImages.length) form.imagesCarPerson = this.tempImages;
      return true;
    };
    void Run.start(
      this,
      `ship ${orderId}`,
      [
        located,
        consented,
        recognised,
        this.checked(
          ['prepayment', this.prepayment],
          ['goods', this.goods],
          ['goods', this.exitTime],
          ['photos', this.photos],
          ['layers', this.layers],
          ['protection', this.goodsProtection],
          ['protection', this.freightProtection],
          ['remark', this.remark],
        ),
        ticked,
        photosKept,
        weightsConfirmed,
        reviewed,
        ShipmentsModel.confrimOrderDeliver,
      ],
      new ShipmentUI({
        scene: '0',
        orderId,
        detailId,
        shipmentsEGoodInfo,
        advanceInfo,
        despatchDocumentNumber: this.despatchDocumentNumber,
        haveOpenSdk: shipmentsEGoodInfo?.haveOpenSdk === '1',
      }),
    );
    onEvent({pageId: 'qrfh', tableId: 'qrfh_qrfh', requestParam: {orderid: orderId}});
  };

  render() {
    const {scene} = this.state;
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
    const {isAdvanceButtonOn, showProView} = this.state;
    const {orderId} = order;
    const policy = order.deliverPolicyInfo;
    return (
      <>
        {order.advanceState === '2' && order.advanceReason !== '' && (
          <Notice refused icon="base_message_black_ic" text={`未通过原因：${order.advanceReason}`} />
        )}
        {order.orderPolicyFlag === '1' && <BoughtProtection fee={order.orderPolicyMoney} />}
        <ShipmentsNewOrderInfoView
          endAddress={order.orderEndCityDis}
          orderId={orderId}
          startAddress={order.orderStartCityDis}
        />
        {order.bulkCargoTipFlag === '1' && <Notice text={BULKY} />}

        <FormCard place="goods" title="发货信息">
          {order.goodsSource === '1' ? (
            <ShipmentsContainerGoodsView advanceInfo={offer} ref={this.goods} shipmentsEGoodInfo={order} />
          ) : (
            <ShipmentsGoodsView ref={this.goods} shipmentsEGoodInfo={order} />
          )}
          {order.deliverOutStageFlag === '1' && <ShipmentTeaveFactoryTimeView ref={this.exitTime} />}
          <Requirements folds {...order} />
        </FormCard>

        {this.hasPrepayment(scene) && (
          <FormCard place="prepayment">
            <ShipmentsTerracePay
              advanceInfo={offer}
              isAdvanceButtonOn={isAdvanceButtonOn}
              ref={this.prepayment}
              sceneAdvance={0}
              shipmentsEGoodInfo={order}
              onSwitch={this.switchPrepayment}
            />
          </FormCard>
        )}

        <FormCard place="photos">
          <ShipmentPhotos
            orderId={orderId}
            ref={this.photos}
            wanted={[
              {
                kind: 'documents',
                rule: ShipmentsModel.selectOrderImgObj(isAdvanceButtonOn, order, offer),
                photos: order.imageJsonObjArr,
                after: order.uploadGrossAndTareWeightFlag === '1' && (
                  <ReceiptNumberInputer
                    value={this.despatchDocumentNumber}
                    onChange={number => (this.despatchDocumentNumber = number)}
                  />
                ),
              },
              {
                kind: 'people',
                rule: ShipmentsModel.selectPeopleVehicleImgObj(isAdvanceButtonOn, order, offer),
                photos: order.imageJsonObjArr2,
                min: order.minLimitCount,
              },
              {
                kind: 'trailer',
                rule: ShipmentsModel.selectTrailerImageObj(isAdvanceButtonOn, order, offer),
                photos: order.trailerImageJsonObjArr,
              },
            ]}
            onChange={(kind, photos) => {
              if (kind === 'people') this.tempImages = photos;
            }}
          />
        </FormCard>

        {order.showBatchNo === '1' && (
          <FormCard place="layers">
            <ShipmentsLoadingDetailsView
              chooseBatchNo={order.chooseBatchNo}
              orderId={orderId}
              ref={this.layers}
            />
          </FormCard>
        )}

        <FormCard place="protection">
          {showProView && <ProtectionBanner />}
          {policy?.canBuyPolicy === '1' && (
            <OrderShipmentInsuranceView
              offer={policy}
              ref={this.goodsProtection}
              onSelect={this.agreeTo(EAgreementType.INSURANCE)}
            />
          )}
          <ShipmentPersonalProtectionView orderId={orderId} page={this} showIcon={this.showProtection} />
          <ShipmentMoneyInsuranceView
            orderId={orderId}
            ref={this.freightProtection}
            showIcon={this.showProtection}
            onSelect={this.agreeTo(EAgreementType.FREIGHT)}
          />
        </FormCard>

        <FormCard place="remark">
          <ShipmentVideoRemarkView
            deliverVideoArray={order.deliverVideoJsonArr}
            ref={this.remark}
            remark={order.carrierDeliverRemark}
          />
        </FormCard>
        <FormPlace name={AGREEMENTS}>
          <ShowIntegrityView
            advanceInfo={offer}
            getChoice={() => this.prepayment.current?.getChoice()}
            isAdvanceButtonOn={isAdvanceButtonOn}
            ref={this.agreements}
            shipmentsEGoodInfo={order}
            onCheck={isTicked => (this.checkIntegrity = isTicked)}
          />
        </FormPlace>
        <AntiDraudDialog
          goodsSource={order.goodsSource || this.params.goodsSource}
          orderId={orderId}
          selectNode="5"
          setId={this.params.setId}
        />
      </>
    );
  }
}
