import {createRef} from 'react';
import {FormCard} from '../../shipments/form/FormCard';
import type {FormSection} from '../../shipments/form/FormPage';
import {OrderRoute} from '../../shipments/form/OrderHeader';
import {ShipmentVideoRemarkView} from '../../shipments/photos/ShipmentVideoRemarkView';
import {leave} from '../../widget/page/exchange';
import {BillNewControlShipmentsView} from '../form/BillNewControlShipmentsView';
import {BillNewControlView} from '../form/BillNewControlView';
import {BillPage} from '../form/BillPage';
import type {BillUI} from '../form/BillUI';
import type {EBillDetail} from '../form/EBillDetail';
import {SHIPPED, type ShippedSideHandle} from '../form/ShippedSide';
import {BillAliPayBindDialog} from './BillAliPayBindDialog';

export interface WaybillParams {
  orderId?: string;
  detailId?: string;
  /** "重新上传": an earlier receipt was sent back. */
  tag?: string;
}

export const REMARK = '备注';

/** The base of the forms for the receipt of an ordinary order, and for its correction. */
export abstract class OrdinaryReceiptPage extends BillPage<EBillDetail> {
  abstract readonly params: WaybillParams;

  protected readonly shipped = createRef<ShippedSideHandle>();
  protected readonly received = createRef<FormSection<BillUI>>();
  protected readonly remark = createRef<FormSection<BillUI>>();

  /** What a receipt needs of the shipment is folded away at first. */
  openBillPhoto = () => {
    this.shipped.current?.openBillPhoto();
    this.form.current?.scrollTo(SHIPPED);
  };

  protected abstract querySettlement(): Promise<void>;

  /** The state wants the freight to be paid to an account of the carrier's own. */
  protected async bindAlipay({alipayBindFlag, unbindPaytypePromptModel: force}: EBillDetail) {
    if (alipayBindFlag !== '0' || force === '2') return;
    const {orderId = ''} = this.params;
    const isBound = await this.askView<boolean>(give => (
      <BillAliPayBindDialog forceBlock={force} orderId={orderId} onClose={give} />
    ));
    if (isBound) void this.querySettlement();
    else if (force === '1') leave(this);
  }

  protected sections(detail: EBillDetail) {
    return (
      <>
        <OrderRoute order={detail} />
        <BillNewControlShipmentsView detail={detail} ref={this.shipped} />
        <BillNewControlView detail={detail} ref={this.received} />
        {this.settlementCard({orderId: this.params.orderId})}
        <FormCard place={REMARK}>
          <ShipmentVideoRemarkView
            deliverVideoArray={detail.receiveVideoJsonArr}
            ref={this.remark}
            remark={detail.carrierReceiveRemark}
          />
        </FormCard>
      </>
    );
  }
}
