import {mayLocate} from '../../../core/device/locationGate';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {FormPage} from '../../shipments/form/FormPage';
import {quiet} from '../../widget/page/exchange';
import type {Step} from '../../widget/page/Run';
import {PayTypes} from '../settlement/payRequests';
import type {BillUI} from './BillUI';

/** The tag with which the host opens a receipt that was sent back. */
export const RENEWED = '重新上传';

/** The title and the button of a receipt, also of one that was sent back. */
export const receiptTexts = (tag?: string) =>
  tag === RENEWED
    ? {title: RENEWED, button: RENEWED}
    : {title: LanguageType.getTxt('上传回单'), button: LanguageType.getTxt('确认卸货')};

interface BillState<Detail> {
  detail?: Detail;
  /** The carrier has given his Alipay account. */
  isBound?: boolean;
}

/** The base of the forms for receipts. They ask before they are left. */
export abstract class BillPage<Detail = unknown> extends FormPage<BillState<Detail>> {
  state: BillState<Detail> = {};

  protected leaveQuestion = '确认收货未完成，您确认要离开？';
  /** Under this name the host counts who leaves, if at all. */
  protected leaveId = 'BillNormalPage';

  /** Once the receipt is accepted, the way back leads to its outcome. */
  leaveReceived?: () => void;

  askToLeave = async () => {
    if (this.leaveReceived) {
      this.leaveReceived();
      return;
    }
    if (!(await this.ask({msg: this.leaveQuestion, cancel: '取消'}))) return;
    this._goBack();
    if (this.leaveId) onEvent({pageId: this.leaveId, tableId: 'UploadReceipt_back'});
  };

  /** The host keeps from where a receipt was sent. */
  findPlace = async () => {
    const place = await this.position.find();
    if (place) Method.postException(`卸货位置：${JSON.stringify(place)}`);
  };

  /** Asks for the position early, so that it is there when the receipt is sent. */
  protected async prepareLocation() {
    if (Method.isOpenGPS() && (await mayLocate({refused: Method.showToast}))) await this.findPlace();
  }
}

/** The phone may be located. */
export const allowed: Step = run => run.askBy(() => mayLocate({refused: Method.showToast})).then(Boolean);

/** The host counts a press on the button only while the phone can be located. */
export const countPress = (requestParam: Record<string, string>) => {
  if (Method.isOpenGPS()) onEvent({pageId: 'schdy', tableId: 'schdy_qrxh', event: 'click', requestParam});
};

/** The host counts the receipts whose form is right. */
export const counted: Step = () => {
  onEvent({pageId: 'BillNormalPage', tableId: 'UploadReceipt_unload'});
  return true;
};

/**
 * A receipt waits for a position, but goes without one when there is none. The form is checked before that: the user hears
 * at once what is missing.
 */
export const placed: Step<unknown, BillPage> = async run => {
  await run.query(run.page.findPlace, quiet);
  return true;
};

/** Without a choice the carrier asks for his money himself. */
export const paidByLedger: Step<BillUI, BillPage> = ({form}) => {
  form.payType ||= PayTypes.PAY_TYPE_HYB;
  return true;
};
