import {FormCard} from '../../shipments/form/FormCard';
import {OrderRoute} from '../../shipments/form/OrderHeader';
import {ShipmentVideoRemarkView} from '../../shipments/photos/ShipmentVideoRemarkView';
import {leave} from '../../widget/page/exchange';
import {BillNewControlShipmentsView} from '../form/BillNewControlShipmentsView';
import {BillNewControlView} from '../form/BillNewControlView';
import {BillPage} from '../form/BillPage';
import type {EBillDetail} from '../form/EBillDetail';
import {SHIPPED_PLACE} from '../form/ShippedSide';
import {SettlementCard} from '../settlement/SettlementCard';
import {BillAliPayBindDialog} from './BillAliPayBindDialog';

export interface WaybillParams {
  orderId?: string;
  detailId?: string;
  /** "重新上传": an earlier receipt was sent back. */
  tag?: string;
}

const REMARK = '备注';

/** The base of the forms for the receipt of an ordinary order, and for its correction. */
export abstract class OrdinaryReceiptPage extends BillPage<EBillDetail> {
  abstract readonly params: WaybillParams;

  /** What a receipt needs of the shipment is folded away at first. */
  openBillPhoto = () => this.form.current?.scrollTo(SHIPPED_PLACE);

  protected abstract readonly settlementScene: '1' | '2' | '3';

  /** The form asks for what this request takes. */
  protected abstract requestFor(detail: EBillDetail): {fields: object};

  protected show(detail: EBillDetail) {
    detail.keepWeights();
    detail.askFor(this.requestFor(detail));
    this.setState({detail});
  }

  /** The state wants the freight to be paid to an account of the carrier's own. */
  protected async bindAlipay({alipayBindFlag, unbindPaytypePromptModel: force}: EBillDetail) {
    if (alipayBindFlag !== '0' || force === '2') return;
    const {orderId = ''} = this.params;
    const isBound = await this.askView<boolean>(give => (
      <BillAliPayBindDialog forceBlock={force} orderId={orderId} onClose={give} />
    ));
    if (isBound) this.setState({isBound});
    else if (force === '1') leave(this);
  }

  protected sections(detail: EBillDetail) {
    const {fields} = this.requestFor(detail);
    return (
      <>
        <OrderRoute order={detail} />
        <BillNewControlShipmentsView detail={detail} />
        <BillNewControlView detail={detail} />
        {'payType' in fields && (
          <SettlementCard
            also={this.state.isBound}
            keepsDefault={'defaultPayType' in fields}
            orderId={this.params.orderId}
            scene={this.settlementScene}
          />
        )}
        <FormCard place={REMARK}>
          <ShipmentVideoRemarkView
            deliverVideoArray={detail.receiveVideoJsonArr}
            remark={detail.carrierReceiveRemark}
          />
        </FormCard>
      </>
    );
  }
}
