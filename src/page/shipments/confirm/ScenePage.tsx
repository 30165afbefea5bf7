/*
 * Holds the state and the building blocks shared by the forms of one order. A subclass puts the
 * opened scene into the state and arranges the cards in its own render. When the prepayment block
 * is switched, the value goes through switchPrepayment into the state and returns as a prop to
 * that block and to the agreement row. The two refs let one card reach another: the protection
 * ticks go to the agreements, and the agreements ask the prepayment for its choice.
 */
import {createRef, type ReactNode} from 'react';
import type {AgreementHandle} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {FormCard} from '../form/FormCard';
import {FormPage} from '../form/FormPage';
import {Requirements} from '../form/rows';
import {agreeTo} from '../form/ShipmentAgreements';
import {ShipmentUI} from '../form/ShipmentUI';
import {ShipmentsContainerGoodsView} from '../goods/containers';
import {ShipmentsGoodsView} from '../goods/ShipmentsGoodsView';
import {type PrepaymentHandle, type PrepayScene, ShipmentsTerracePay} from '../prepay/ShipmentsTerracePay';
import {ShowIntegrityView} from '../prepay/ShowIntegrityView';
import {ShipmentMoneyInsuranceView} from '../protection/ShipmentMoneyInsuranceView';
import type {Scene, SceneParams} from './openScene';
import {ProtectionBanner} from '../../common/protection/ProtectionCard';

interface SceneState {
  /**
   * Undefined until the order has been opened, so code that may run earlier has to allow for that,
   * as newForm does.
   */
  scene?: Scene;
  isAdvanceButtonOn: boolean;
  /** A protection is on offer. */
  showProView: boolean;
}

/** The base of the forms for an order with its prepayment: the shipment, and the two applications that may follow it. */
export abstract class ScenePage extends FormPage<SceneState> {
  params = this.getParams<SceneParams>();
  state: SceneState = {isAdvanceButtonOn: true, showProView: false};

  /** How the back end and the prepayment block tell the three apart. */
  protected abstract readonly scene: '0' | '1' | '2';
  protected abstract readonly sceneAdvance: PrepayScene;

  /**
   * Null while no prepayment card is mounted, hence the optional calls on it.
   */
  readonly prepayment = createRef<PrepaymentHandle>();
  protected readonly agreements = createRef<AgreementHandle>();

  /**
   * Builds a new form on every call. `fields` is spread last, so a subclass can add values or
   * override the ones set here. Before the order is loaded only the scene and the two ids are
   * filled in.
   */
  protected newForm(fields: Partial<ShipmentUI>) {
    const {orderId, detailId} = this.params;
    const {shipmentsEGoodInfo: order, advanceInfo} = this.state.scene ?? {};
    return new ShipmentUI({
      scene: this.scene,
      orderId,
      detailId,
      shipmentsEGoodInfo: order,
      advanceInfo,
      despatchDocumentNumber: order?.despatchDocumentNumber,
      ...fields,
    });
  }

  /**
   * A subclass may override this to react to the change, but has to call it through super, or the
   * state keeps the old value.
   */
  protected switchPrepayment(isAdvanceButtonOn: boolean) {
    this.setState({isAdvanceButtonOn});
  }

  /**
   * An arrow function, because it is handed over as a bare callback and still needs `this`.
   */
  protected showProtection = () => this.setState({showProView: true});

  /** `more` stands under the goods. */
  protected goodsCard({shipmentsEGoodInfo: order, advanceInfo: offer}: Scene, more?: ReactNode) {
    // Goods in containers have a view of their own, which takes the offer; the other view takes
    // sceneAdvance instead.
    return (
      <FormCard place="goods" title={this.scene === '1' ? undefined : '发货信息'}>
        {order.isContainerOrder() ? (
          <ShipmentsContainerGoodsView advanceInfo={offer} shipmentsEGoodInfo={order} />
        ) : (
          <ShipmentsGoodsView sceneAdvance={this.sceneAdvance} shipmentsEGoodInfo={order} />
        )}
        {more}
        <Requirements folds={this.scene === '0'} {...order} />
      </FormCard>
    );
  }

  protected prepaymentCard({shipmentsEGoodInfo: order, advanceInfo: offer}: Scene) {
    return (
      <FormCard place="prepayment">
        <ShipmentsTerracePay
          advanceInfo={offer}
          isAdvanceButtonOn={this.state.isAdvanceButtonOn}
          ref={this.prepayment}
          sceneAdvance={this.sceneAdvance}
          shipmentsEGoodInfo={order}
          onSwitch={isOn => this.switchPrepayment(isOn)}
        />
      </FormCard>
    );
  }

  /** `more` stands before the protection of the freight. */
  protected protectionCard({shipmentsEGoodInfo: {orderId}}: Scene, more?: ReactNode) {
    return (
      <FormCard place="protection">
        {this.state.showProView && <ProtectionBanner />}
        {more}
        <ShipmentMoneyInsuranceView
          orderId={orderId}
          showIcon={this.showProtection}
          onSelect={agreeTo(this.agreements, EAgreementType.FREIGHT)}
        />
      </FormCard>
    );
  }

  protected agreementRow({shipmentsEGoodInfo: order, advanceInfo: offer}: Scene) {
    // The choice is read through the ref when getChoice is called, not when this row renders, so
    // it is the current one. Without a prepayment card it is undefined.
    return (
      <ShowIntegrityView
        advanceInfo={offer}
        getChoice={() => this.prepayment.current?.getChoice()}
        isAdvanceButtonOn={this.state.isAdvanceButtonOn}
        ref={this.agreements}
        shipmentsEGoodInfo={order}
      />
    );
  }
}
