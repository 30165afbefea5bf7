/*
 * Loads an order that is due for its receipt, shows the form for it and, on submit, runs a chain
 * of steps that ends in the request confirming the unloading. The steps share one BillUI, so what
 * an early step changes there, such as the chosen oil ratio, is what later steps read. Container
 * orders end with the container check, while other orders pass the money and tonnage checks first,
 * and isZeroAssume then picks the request that is sent.
 */
import {confirmChanges, shippedChanges} from '../../shipments/form/weightChanges';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {BillDto} from '../form/BillDto';
import {allowed, counted, countPress, paidByLedger, placed, receiptTexts, RENEWED} from '../form/BillPage';
import {BillUI} from '../form/BillUI';
import type {EBillDetail} from '../form/EBillDetail';
import {CONSIGNEE_FIRST, RejectReason} from '../form/notices';
import {receiptQuery, ReqCheckMoneyIsEnough, ReqDoContainerConfirmReceive} from '../form/receiveRequests';
import {tonnageRight} from '../form/tonnage';
import {BillOilToastDialog} from './BillOilToastDialog';
import {moneyEnough} from './moneyEnough';
import {OrdinaryReceiptPage, type WaybillParams} from './OrdinaryReceiptPage';

interface ReceiptParams extends WaybillParams {
  risk?: string;
  advanceState?: string;
  /** The order shares its vehicle with others. */
  isZeroAssume?: boolean;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillNormalPage: ReceiptParams;
  }
}

/**
 * Only a flag of '1' makes the change of weights count; with any other value confirmChanges gets
 * an empty list.
 */
const changesConfirmed: Step<BillUI> = run =>
  confirmChanges(run, run.form.deliverUpdateInfoFlag === '1' ? shippedChanges(run.form.getChangeSize()) : []);

/** No share of the freight goes out as oil or gas before the carrier has seen what becomes of it. */
const oilRulesAccepted: Step<BillUI> = async run => {
  const {form} = run;
  // Without a chosen ratio the question is not asked. A refusal clears the ratio and still returns
  // true, so the receipt goes on without oil instead of stopping.
  if (form.chosenOilRatio && !(await run.askView<boolean>(give => <BillOilToastDialog onClose={give} />)))
    form.chosenOilRatio = undefined;
  return true;
};

/** Confirms that an order was unloaded, and sends its receipt. */
export class BillNormalPage extends OrdinaryReceiptPage {
  readonly params = this.getParams<ReceiptParams>();
  /**
   * Kept on the page and not in the BillUI, because each submit builds a new BillUI while the
   * answer must outlast a single run.
   */
  hasSubmittedFarawayReason = false;

  /**
   * Reads params, so it has to stay below that field: class fields are filled from top to bottom.
   */
  protected readonly settlementScene = this.params.tag === RENEWED ? '2' : '1';

  // The check before the receipt takes all that is entered; for a shared vehicle it alone takes photos of the trailer.
  protected requestFor = (detail: EBillDetail) =>
    detail.isContainerOrder() ? ReqDoContainerConfirmReceive : ReqCheckMoneyIsEnough;

  protected async open() {
    // Started without waiting, so that finding the location doesn't hold up the form.
    void this.prepareLocation();
    const detail = await load(this, receiptQuery(this.params));
    if (!detail) return;
    this.show(detail);
    if (!this.params.isZeroAssume) await this.bindAlipay(detail);
    // bindAlipay can leave the page when the binding is forced and not done, hence the check
    // before another dialog opens.
    if (this.isUIWorking()) this.tell(detail);
  }

  /**
   * Shows one notice at most: the one about the consignee wins over the one about the guarantee. A
   * ratio of 10 reads as "运费中的10%为保障金"; an empty one says nothing.
   */
  private tell({deliverConfirmFlag, guaranteeRatio}: EBillDetail) {
    if (deliverConfirmFlag === '1') {
      this._showMsgDialog(CONSIGNEE_FIRST);
    } else if (guaranteeRatio && !this.params.isZeroAssume) {
      void this.ask({
        title: '运费提示',
        msg: `运费中的${guaranteeRatio}%为保障金，保障金将在运费对账后由政府直接支付至您银行卡，具体以对账后实际发放为准。`,
        ok: '我知道了',
      });
    }
  }

  submit = () => {
    const {orderId = '', detailId = '', risk = '', isZeroAssume} = this.params;
    const {detail} = this.state;
    const send = isZeroAssume ? BillDto.doConfirmReceiveNormalZero : BillDto.doConfirmReceiveNormal;
    const ends = detail?.isContainerOrder()
      ? [BillDto.queryContainerDeliverFlag]
      : [moneyEnough, tonnageRight('toast'), send];
    void Run.start(
      this,
      `receive ${detailId}`,
      [allowed, this.checked(), counted, paidByLedger, placed, changesConfirmed, oilRulesAccepted, ...ends],
      new BillUI({
        orderId,
        detailId,
        riskReceiveFlag: risk,
        deliverUpdateInfoFlag: detail?.deliverUpdateInfoFlag,
        haveOpenSdk: detail?.isHaveOpenSdk(),
        sdkInfoObj: detail?.sdkInfoObj,
        coordinateFlag: detail?.receivePicConfig,
      }),
    );
    // Runs right after the start without waiting for the outcome, unlike the step `counted`, which
    // has its place inside the chain.
    countPress({orderid: orderId});
  };

  render() {
    const {detail} = this.state;
    return this.frame({
      ...receiptTexts(this.params.tag),
      submit: this.submit,
      onBack: this.askToLeave,
      pageId: 'schdy',
      pageParams: {orderid: this.params.orderId},
      children: detail && (
        <>
          {!this.params.isZeroAssume && <RejectReason reason={detail.backRejectReason} />}
          {this.sections(detail)}
        </>
      ),
    });
  }
}
