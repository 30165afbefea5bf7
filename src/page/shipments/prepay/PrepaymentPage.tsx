import {createRef, type ReactNode} from 'react';
import {Method} from '../../../core/Method';
import type {AgreementHandle} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {FormPlace} from '../../widget/form/FormPlace';
import {Run, type Step} from '../../widget/page/Run';
import {BoughtProtection, ProtectionBanner} from '../confirm/orderNotices';
import type {Scene, SceneParams} from '../confirm/openScene';
import {ShipmentsModel} from '../confirm/ShipmentsModel';
import {ShipmentsContainerGoodsView} from '../form/containers';
import {FormCard} from '../form/FormCard';
import {FormPage, type Section} from '../form/FormPage';
import {ShipmentsNewOrderInfoView} from '../form/OrderHeader';
import {ReceiptNumberInputer, Requirements} from '../form/rows';
import {ShipmentPhotos, type ShipmentPhotosHandle} from '../form/ShipmentPhotos';
import {ShipmentsGoodsView} from '../form/ShipmentsGoodsView';
import {ShipmentUI} from '../form/ShipmentUI';
import {ShipmentVideoRemarkView} from '../form/ShipmentVideoRemarkView';
import {AGREEMENTS, located, ticked} from '../form/steps';
import {ShipmentMoneyInsuranceView} from '../protection/ShipmentMoneyInsuranceView';
import {reviewed} from './reviewed';
import {
  hasPrepayment,
  type PrepaymentHandle,
  type PrepayScene,
  ShipmentsTerracePay,
} from './ShipmentsTerracePay';
import {ShowIntegrityView} from './ShowIntegrityView';

interface PrepaymentState {
  scene?: Scene;
  isAdvanceButtonOn: boolean;
  /** A protection is on offer. */
  showProView: boolean;
}

const possible: Step<ShipmentUI> = run => {
  const {advanceInfo} = run.form;
  return !advanceInfo || advanceInfo.isAdvance === '1' || run.refuse(advanceInfo.noAdvanceReason);
};

/** The base of the two forms that apply for a prepayment once an order has been shipped. */
export abstract class PrepaymentPage extends FormPage<PrepaymentState> {
  params = this.getParams<SceneParams>();
  state: PrepaymentState = {isAdvanceButtonOn: true, showProView: false};

  /** How the back end and the prepayment block tell the two apart. */
  protected abstract readonly scene: '1' | '2';
  protected abstract readonly sceneAdvance: PrepayScene;
  protected readonly querySource: string = '';
  abstract readonly reviewId: string;

  checkIntegrity = false;
  readonly prepayment = createRef<PrepaymentHandle>();
  protected readonly goods = createRef<Section<ShipmentUI>>();
  protected readonly photos = createRef<ShipmentPhotosHandle>();
  protected readonly remark = createRef<Section<ShipmentUI>>();
  private readonly freightProtection = createRef<Section<ShipmentUI>>();
  private readonly agreements = createRef<AgreementHandle>();
  private despatchDocumentNumber = '';

  async componentDidMount() {
    super.componentDidMount();
    const scene = await ShipmentsModel.openScene(this, this.params, this.querySource);
    if (!scene) return;
    const {isAdvance, noAdvanceReason} = scene.advanceInfo;
    if (isAdvance) {
      this.despatchDocumentNumber = scene.shipmentsEGoodInfo.despatchDocumentNumber;
      this.setState({scene});
    } else {
      Method.showDialogToast(noAdvanceReason, () => this._finish());
    }
  }

  /** Checks the sections in the order of the form. */
  protected abstract checkedSections(): Step<ShipmentUI>;

  /** Whatever else has to be right. */
  protected readonly rules: Step<ShipmentUI>[] = [];

  /** What sends the form once it has been reviewed. */
  protected send: Step<ShipmentUI, PrepaymentPage> = ShipmentsModel.confrimOrderDeliver;

  submit = () => {
    const {orderId, detailId} = this.params;
    const {shipmentsEGoodInfo, advanceInfo} = this.state.scene ?? {};
    const form = new ShipmentUI({
      scene: this.scene,
      orderId,
      detailId,
      shipmentsEGoodInfo,
      advanceInfo,
      applyAdvance: '1',
      despatchDocumentNumber: this.despatchDocumentNumber,
    });
    const protection = this.checked<ShipmentUI>(['protection', this.freightProtection]);
    return Run.start(
      this,
      `ship ${orderId}`,
      [located, possible, this.checkedSections(), protection, ...this.rules, ticked, reviewed, this.send],
      form,
    );
  };

  protected agreeToFreight = (isChosen: boolean) => {
    if (isChosen) this.agreements.current?.showKey(EAgreementType.FREIGHT);
    else this.agreements.current?.hiddenKey(EAgreementType.FREIGHT);
  };

  /** `more` stands under the header, under the goods, under the photos and at the end. */
  protected sections(
    {shipmentsEGoodInfo: order, advanceInfo: offer}: Scene,
    more: {head?: ReactNode; goods?: ReactNode; photos?: ReactNode; end?: ReactNode} = {},
  ) {
    const {isAdvanceButtonOn, showProView} = this.state;
    const {orderId} = order;
    return (
      <>
        {order.orderPolicyFlag === '1' && <BoughtProtection fee={order.orderPolicyMoney} />}
        <ShipmentsNewOrderInfoView
          endAddress={order.orderEndCityDis}
          orderId={orderId}
          startAddress={order.orderStartCityDis}
        />
        {more.head}

        <FormCard place="goods" title="发货信息">
          {order.goodsSource === '1' ? (
            <ShipmentsContainerGoodsView advanceInfo={offer} ref={this.goods} shipmentsEGoodInfo={order} />
          ) : (
            <ShipmentsGoodsView
              ref={this.goods}
              sceneAdvance={this.sceneAdvance}
              shipmentsEGoodInfo={order}
            />
          )}
          {more.goods}
          <Requirements {...order} />
        </FormCard>

        {hasPrepayment(order, offer) && (
          <FormCard place="prepayment">
            <ShipmentsTerracePay
              advanceInfo={offer}
              isAdvanceButtonOn={isAdvanceButtonOn}
              ref={this.prepayment}
              sceneAdvance={this.sceneAdvance}
              shipmentsEGoodInfo={order}
              onSwitch={isOn => this.setState({isAdvanceButtonOn: isOn})}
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
                rule: offer.orderImgObj,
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
                rule: offer.peopleVehicleImgObj,
                photos: order.imageJsonObjArr2,
                min: order.minLimitCount,
              },
              {kind: 'trailer', rule: offer.trailerImageObj, photos: order.trailerImageJsonObjArr},
            ]}
          />
          {more.photos}
        </FormCard>

        <FormCard place="protection">
          {showProView && <ProtectionBanner />}
          <ShipmentMoneyInsuranceView
            orderId={orderId}
            ref={this.freightProtection}
            showIcon={() => this.setState({showProView: true})}
            onSelect={this.agreeToFreight}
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
        {more.end}
      </>
    );
  }
}
