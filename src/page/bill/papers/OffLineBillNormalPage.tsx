/*
 * Confirms the unloading of an offline-zone order, with the received weight and optional receipt
 * photos. Opening loads the order's details, and the form is drawn once they are there. Submitting
 * copies the typed weight into a new form object and runs the permission step, the weight check,
 * the photo check and the confirmation in that order.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {cargoUnit} from '../../common/waybill/cargoUnit';
import {FormCard, OrderNumber} from '../../shipments/form/FormCard';
import {WeighbillRow} from '../../shipments/goods/GoodsInfoView';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {load} from '../../widget/page/exchange';
import {Run} from '../../widget/page/Run';
import {BillDto} from '../form/BillDto';
import {allowed, BillPage} from '../form/BillPage';
import {BillUI} from '../form/BillUI';
import {PartnerPhotos, ReceiptPhotos} from '../form/ReceiptPhotos';
import {type EBillDetailOffLine, ReqBeforeReceiveQueryOffLine} from './paperRequests';

/**
 * Serves both as the place of the card and as the title of its photo group, so the two stay equal.
 */
const RECEIPT = '回单信息';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OffLineBillNormalPage: {orderId?: string; detailId?: string};
  }
}

/** Confirms that an order of the offline zone was unloaded. */
export class OffLineBillNormalPage extends BillPage<EBillDetailOffLine> {
  params = this.getParams<ScreenData['OffLineBillNormalPage']>();
  /**
   * Leaving this page is not meant to be counted: papers.test.tsx expects no "UploadReceipt_back"
   * entry after the user goes back.
   */
  protected leaveId = '';

  /**
   * A plain field and not state, so typing does not redraw the page. It is empty until the user
   * enters something.
   */
  private weight = '';

  protected async open() {
    const {orderId, detailId} = this.params;
    const detail = await load(this, new ReqBeforeReceiveQueryOffLine({orderId, detailId}));
    if (detail) this.setState({detail});
  }

  /**
   * Refuses only an empty entry. The value is text, so "0" is truthy and passes; a received weight
   * of zero can be confirmed.
   */
  private weighed = () => {
    if (!this.weight) Method.showToast('请输入收货量');
    return this.weight !== '';
  };

  submit = () => {
    const {orderId, detailId} = this.params;
    // Taken when the button is pressed, so the form of this run keeps that weight even if the
    // field is edited afterwards. The weight check, by contrast, reads the field itself.
    const {weight: receiveWeight} = this;
    void Run.start(
      this,
      `receive ${detailId}`,
      [allowed, this.weighed, this.checked(), BillDto.doConfirmReceiveOffLine],
      new BillUI({orderId, detailId, receiveWeight}),
    );
  };

  render() {
    const {detail} = this.state;
    const {orderId = ''} = this.params;
    // Worked out on each render, also before the details have arrived; the unit is then undefined.
    const unit = cargoUnit(detail?.unit);
    // The sender's photos are for viewing, while the receipt group starts empty and takes up to
    // five. A receipt without any photo is accepted and sends an empty list.
    return this.frame({
      title: LanguageType.getTxt('确认卸货'),
      plain: true,
      button: LanguageType.getTxt('确认卸货'),
      submit: this.submit,
      onBack: this.askToLeave,
      children: detail && (
        <>
          <OrderNumber label="运单编号  " number={orderId} />
          <FormRow label="确认发货总量">
            <FormValue icon={null} placeholder="" value={`${detail.deliverWeight}  ${unit}`} />
          </FormRow>
          <WeighbillRow
            isEditable
            decimals={4}
            label={`实际收货${unit}数`}
            note="录入吨位须与卸货磅单一致"
            unit={unit}
            value={this.weight}
            onChangeText={text => (this.weight = text)}
          />
          <FormCard>
            <PartnerPhotos photos={detail.getImagList()} title="发货信息" />
          </FormCard>
          <FormCard place={RECEIPT}>
            <ReceiptPhotos
              orderId={orderId}
              wanted={[
                {
                  kind: 'documents',
                  title: RECEIPT,
                  rule: {showUploadFlag: '1', limitCount: '5'},
                  hasWarning: false,
                  photos: [],
                },
              ]}
            />
          </FormCard>
        </>
      ),
    });
  }
}
