/*
 * Shows one order of a shared vehicle and ships it alone. The order is loaded into the state on
 * opening, and the cards appear once it is there. The protection card is tied to the agreements
 * further down: choosing an insurance reaches them through the ref of the base class.
 */
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {ProtectionBanner} from '../../common/protection/ProtectionCard';
import {BoughtProtection} from '../confirm/orderNotices';
import {FormCard, OrderNumber} from '../form/FormCard';
import {Requirements, shippingTitle} from '../form/rows';
import {agreeTo} from '../form/ShipmentAgreements';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {ShipmentsGoodsView} from '../goods/ShipmentsGoodsView';
import {RemarkCard} from '../photos/ShipmentVideoRemarkView';
import {OrderShipmentInsuranceView} from '../protection/OrderShipmentInsuranceView';
import {CarpoolPage} from './CarpoolPage';
import {ShipmentsZeroDto} from './ShipmentsZeroDto';

const {SHIP, INSURANCE, LOCAL} = EAgreementType;

/** Ships one of the orders that share a vehicle. */
export class ShipmentsZeroPage extends CarpoolPage<ShipmentsEGoodInfoRsp> {
  protected async open() {
    this.setState({order: await ShipmentsZeroDto.openScene(this, this.params)});
  }

  /**
   * An arrow field keeps its this when the frame calls it from the button. The confirming step is
   * passed on uncalled, and ship puts it at the end of its chain.
   */
  submit = () => void this.ship(ShipmentsZeroDto.confrimOrderDeliver);

  render() {
    const {order} = this.state;
    // The first render has no order yet, so this may be undefined. The protection is offered only
    // if canBuyPolicy is '1'; any other value hides the card.
    const policy = order?.deliverPolicyInfo;
    // The title ignores the state of the order, while the button follows its advanceState. In
    // Requirements the undefined waiting time comes after the spread, so it replaces the one of
    // the order.
    return this.frame({
      title: shippingTitle(),
      plain: true,
      button: shippingTitle(order?.advanceState),
      submit: this.submit,
      children: order && (
        <>
          <BoughtProtection order={order} />
          <OrderNumber number={order.orderId} />
          <FormCard place="goods">
            <ShipmentsGoodsView shipmentsEGoodInfo={order} />
            <Requirements {...order} despatchQueueWaitTime={undefined} />
          </FormCard>
          {this.photoCard(order)}
          {policy?.canBuyPolicy === '1' && (
            <FormCard place="protection">
              <ProtectionBanner />
              <OrderShipmentInsuranceView offer={policy} onSelect={agreeTo(this.agreements, INSURANCE)} />
            </FormCard>
          )}
          <RemarkCard order={order} />
          {this.notices(order, [SHIP, INSURANCE, LOCAL])}
        </>
      ),
    });
  }
}
