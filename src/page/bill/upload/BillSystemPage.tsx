/*
 * Shows an order whose received weight and loss come with the loaded detail and are only
 * displayed, so that the carrier adds just photos and the way of payment. Opening loads the detail
 * into the state, and until it is there the frame has no content. Submit runs a short chain that
 * ends in the request for this kind of order, without the questions about money, tonnage or oil
 * that the ordinary form asks. The photo section is driven by rules which wantedBy derives from
 * the detail.
 */
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {tellOfAccount} from '../../common/account/tellOfAccount';
import {FormCard, OrderNumber} from '../../shipments/form/FormCard';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {Run} from '../../widget/page/Run';
import {BillDto} from '../form/BillDto';
import {CHANGED_BY_SHIPPER} from '../form/BillNewGoodsView';
import {allowed, BillPage, placed, receiptTexts, RENEWED} from '../form/BillPage';
import {BillUI} from '../form/BillUI';
import type {EBillDetail} from '../form/EBillDetail';
import {CONSIGNEE_FIRST, RejectReason} from '../form/notices';
import {PartnerPhotos, ReceiptPhotos, type WantedReceiptPhotos} from '../form/ReceiptPhotos';
import {receiptQuery} from '../form/receiveRequests';
import {SettlementCard} from '../settlement/SettlementCard';
import type {WaybillParams} from './OrdinaryReceiptPage';

/**
 * Serves both as the title of the card and as its place in the form, so the two can't drift apart.
 */
const RECEIPT = '回单信息';

/**
 * Merges the params of this screen into the shared ScreenData; the class below takes the type of
 * its params from there.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillSystemPage: WaybillParams & {isZeroAssume?: boolean};
  }
}

/** Confirms that an order was unloaded which the shipper's own system has weighed. */
export class BillSystemPage extends BillPage<EBillDetail> {
  params = this.getParams<ScreenData['BillSystemPage']>();
  protected leaveQuestion = '上传回单未完成，您确认要离开？';
  protected leaveId = 'BillSystemPage';

  protected async open() {
    // A refusal is told through tellOfAccount with the message of the reply. Without a detail
    // nothing more happens: no form, no notice and no search for the location.
    const detail = await load(this, receiptQuery(this.params), {
      refused: reply => tellOfAccount(this, reply.getMsg()),
    });
    if (!detail) return;
    this.setState({detail});
    if (detail.deliverConfirmFlag === '1') this._showMsgDialog(CONSIGNEE_FIRST);
    // Comes last, so the form and the notice are already up while the location is sought.
    await this.prepareLocation();
  }

  submit = () => {
    const {orderId = '', detailId = ''} = this.params;
    const {detail} = this.state;
    // The chain checks before it sends: doConfirmReceiveJY has to stay last, since the steps ahead
    // of it can still turn the receipt down. The key holds the detailId, so runs for different
    // orders have different names.
    void Run.start(
      this,
      `receive ${detailId}`,
      [allowed, this.checked(), placed, BillDto.doConfirmReceiveJY],
      new BillUI({
        orderId,
        detailId,
        haveOpenSdk: detail?.isHaveOpenSdk(),
        sdkInfoObj: detail?.sdkInfoObj,
      }),
    );
  };

  render() {
    const {detail} = this.state;
    const {orderId = ''} = this.params;
    return this.frame({
      ...receiptTexts(this.params.tag),
      plain: true,
      submit: this.submit,
      onBack: this.askToLeave,
      children: detail && (
        <>
          <RejectReason reason={detail.backRejectReason} />
          <OrderNumber label="运单编号  " number={orderId} />
          <BillGoodsOldView detail={detail} />
          <FormCard>
            <FormRow label="客户单号">
              <FormValue icon={null} placeholder="" value={detail.customerNumber} />
            </FormRow>
            <FormRow label="净重">
              <FormValue icon={null} placeholder="" value={detail.receiveWeight} />
            </FormRow>
            <FormRow label="路耗">
              <FormValue icon={null} placeholder="" value={detail.lossTonnage} />
            </FormRow>
          </FormCard>
          {detail.deliverImageJsonObjArr.length + detail.deliverOrderImageJsonArr.length > 0 && (
            <FormCard title="发货信息">
              <PartnerPhotos photos={detail.deliverImageJsonObjArr} title="单据照片" />
              <PartnerPhotos photos={detail.deliverOrderImageJsonArr} title="运单照片" />
            </FormCard>
          )}
          <FormCard place={RECEIPT} title={RECEIPT}>
            <ReceiptPhotos orderId={orderId} wanted={wantedBy(detail)} />
          </FormCard>
          <SettlementCard keepsDefault orderId={orderId} scene={this.params.tag === RENEWED ? '2' : '1'} />
        </>
      ),
    });
  }
}

/**
 * Turns the detail into the two photo groups of the receipt. The limit is shared: with plateType
 * '1' each group takes up to 10 photos and the group photo is shown; with any other value the
 * limit is 20 and only the documents can be shown. A receiveOrderPicOfEREM of '1' hides the
 * documents. Photos already stored are passed along with each group. Being a const below the
 * class, it is ready by the time render calls it.
 */
const wantedBy = (detail: EBillDetail): WantedReceiptPhotos[] => {
  const {plateType, receiveOrderPicOfEREM, receiveImageJsonObjArr, receiveOrderImageJsonArr} = detail;
  const hasPeople = plateType === '1';
  // Both groups are marked as required here; whether a group is shown at all is set apart from
  // that, by the showUploadFlag added to each below.
  const rule = {uploadFlag: '1', limitCount: hasPeople ? '10' : '20'};
  return [
    {
      kind: 'documents',
      title: '单据照片',
      manner: '发货',
      rule: {...rule, showUploadFlag: receiveOrderPicOfEREM === '1' ? '0' : '1'},
      photos: receiveImageJsonObjArr,
    },
    {
      kind: 'people',
      title: '车货合影',
      manner: '发货',
      rule: {
        ...rule,
        showUploadFlag: hasPeople ? '1' : '0',
        warningMsg: '当前运单结算需对收货单进行审核校验，请配合上传清晰的卸车照片、人车货合影',
      },
      photos: receiveOrderImageJsonArr,
    },
  ];
};

/** What was loaded, which can't be changed here. */
const BillGoodsOldView = ({detail}: {detail: EBillDetail}) => (
  <FormCard>
    {detail.rootArray.map((goods, index) => (
      <FormRow key={goods.cargoId || index} label={`货物明细(${index + 1})`}>
        <FormValue icon={null} value={goods.getTitle()} />
      </FormRow>
    ))}
    <FormRow
      label="确认发货总量"
      note={detail.consignorUpdateDeliverWeightFlag === '1' ? CHANGED_BY_SHIPPER : undefined}
      noteStyle={{color: colour.waiting}}
    >
      <FormValue icon={null} value={`${detail.deliverWeight}  ${detail.getCargoCategoryUI()}`} />
    </FormRow>
  </FormCard>
);
