/*
 * Lets a carrier correct the receipt of an order. `open` loads the receipt, shows it and then sees
 * to the Alipay account; `submit` checks the form, has the changed weights confirmed and sends the
 * correction. The loaded detail stays in the state as the source of the old receipt weight,
 * against which `changesConfirmed` holds the one in the form.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {UserType} from '../../common/login/UserType';
import {confirmChanges, shippedChanges} from '../../shipments/form/weightChanges';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {BillDto} from '../form/BillDto';
import {BillUI} from '../form/BillUI';
import {CONSIGNEE_FIRST} from '../form/notices';
import {
  ReqBeforeCarrierUpdateFileAndWeightQuery,
  ReqBigCarrierUpdateFileAndWeight,
  ReqCarrierUpdateFileAndWeight,
} from '../form/receiveRequests';
import {tonnageRight} from '../form/tonnage';
import {OrdinaryReceiptPage, type WaybillParams} from './OrdinaryReceiptPage';

/** Shows what becomes of the weights, of the receipt and of the shipment. */
const changesConfirmed: Step<BillUI, BillNormalEditPage> = run => {
  // The fallbacks keep both weights strings, so that an absent weight and an empty one count as
  // equal below.
  const {receiveWeight: before = '', rootArray: goods = []} = run.page.state.detail ?? {};
  const {receiveWeight: now = ''} = run.form;
  const received = {
    name: goods.map(({cargoName}) => cargoName).join(','),
    what: '收货' as const,
    before,
    now,
    unit: goods.at(-1)?.getCargoCategory() ?? '',
  };
  // All goods share one entry for the receipt, with their names joined. The weights are compared
  // as text: from "30" to "28" adds the entry, "30" twice adds none, and "30" against "30.0" would
  // count as a change.
  const changes = [...shippedChanges(run.form.getChangeSize()), ...(before === now ? [] : [received])];
  // Covers the run without changes. `confirmChanges` is called then too, with an empty list.
  if (!changes.length) onEvent({pageId: 'BillNormalEditPage', tableId: 'UploadReceipt_unload'});
  return confirmChanges(run, changes);
};

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillNormalEditPage: WaybillParams;
  }
}

/** Corrects the receipt of an order. */
export class BillNormalEditPage extends OrdinaryReceiptPage {
  readonly params = this.getParams<WaybillParams>();
  isRepeatable = true;
  protected readonly settlementScene = '3';

  /**
   * A function rather than a fixed class, so the kind of user is looked up when the request is
   * needed.
   */
  protected requestFor = () =>
    UserType.isCys() ? ReqBigCarrierUpdateFileAndWeight : ReqCarrierUpdateFileAndWeight;

  protected async open() {
    const {orderId, detailId} = this.params;
    const detail = await load(this, new ReqBeforeCarrierUpdateFileAndWeightQuery({orderId, detailId}));
    if (!detail) return;
    // Comes before the question about the account, so that the user already has his receipt on the
    // screen.
    this.show(detail);
    await this.bindAlipay(detail);
    // The wait for the account can outlast the page, so the dialog is opened only if the page is
    // still at work.
    if (this.isUIWorking() && detail.deliverConfirmFlag === '1') this._showMsgDialog(CONSIGNEE_FIRST);
  }

  /**
   * The roles of the buttons are turned round here: "ok" stays on the form and "cancel" leaves it.
   * That is why the way out is in `onCancel`.
   */
  askToLeave = async () => {
    await this.ask({
      msg: '回单信息尚未保存，离开将丢失本次填写/上传内容，确认要离开？',
      cancel: '直接离开',
      onCancel: () => {
        this._goBack();
        onEvent({pageId: 'BillNormalEditPage', tableId: 'UploadReceipt_back'});
      },
      ok: '继续修改',
    });
  };

  submit = () => {
    const {orderId = '', detailId = ''} = this.params;
    const {detail} = this.state;
    // Gaps in the form are found before the user is shown his changes, and the tonnage is looked
    // at after he has confirmed them. The request comes last.
    void Run.start(
      this,
      `receive ${detailId}`,
      [this.checked(), changesConfirmed, tonnageRight('dialog'), BillDto.doConfirmReceiveEdit],
      new BillUI({orderId, detailId, deliverUpdateInfoFlag: detail?.deliverUpdateInfoFlag}),
    );
  };

  render() {
    const {detail} = this.state;
    return this.frame({
      title: LanguageType.getTxt('回单修改'),
      button: '确认修改',
      submit: this.submit,
      onBack: this.askToLeave,
      children: detail && this.sections(detail),
    });
  }
}
