import {createRef} from 'react';
import {mayLocate} from '../../../core/device/locationGate';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {FormCard} from '../../shipments/form/FormCard';
import {FormPage, type FormSection} from '../../shipments/form/FormPage';
import {load, quiet} from '../../widget/page/exchange';
import type {Step} from '../../widget/page/Run';
import {BillReceiptTypeView} from '../settlement/BillReceiptTypeView';
import {PayTypes, type ReceivePayType, ReqQueryReceivePayTypeShowConfig} from '../settlement/payRequests';
import type {BillUI} from './BillUI';

/** The tag with which the host opens a receipt that was sent back. */
export const RENEWED = '重新上传';

/** The title and the button of a receipt, also of one that was sent back. */
export const receiptTexts = (tag?: string) =>
  tag === RENEWED
    ? {title: RENEWED, button: RENEWED}
    : {title: LanguageType.getTxt('上传回单'), button: LanguageType.getTxt('确认卸货')};

export interface BillState<Detail> {
  detail?: Detail;
  payTypeConfig?: ReceivePayType;
}

export const SETTLEMENT = '结算方式';

/** The base of the forms for receipts. They ask before they are left. */
export abstract class BillPage<Detail = unknown> extends FormPage<BillState<Detail>> {
  state: BillState<Detail> = {};

  protected readonly settlement = createRef<FormSection<BillUI>>();
  protected leaveQuestion = '确认收货未完成，您确认要离开？';
  /** Under this name the host counts who leaves. */
  protected leaveId = 'BillNormalPage';

  askToLeave = async () => {
    if (!(await this.mayLeave())) return;
    this._goBack();
    onEvent({pageId: this.leaveId, tableId: 'UploadReceipt_back'});
  };

  /** The host keeps from where a receipt was sent. */
  findPlace = async () => {
    const place = await this.position.follow();
    if (place) Method.postException(`卸货位置：${JSON.stringify(place)}`);
  };

  /** Asks for the position early, so that it is there when the receipt is sent. */
  protected async prepareLocation() {
    if (Method.isOpenGPS() && (await mayLocate({refused: Method.showToast}))) await this.findPlace();
  }

  protected async queryReceivePayTypeShowConfig(orderId: string | undefined, scene: '1' | '2' | '3') {
    const request = orderId && new ReqQueryReceivePayTypeShowConfig({orderId, scene});
    const payTypeConfig = request ? await load(this, request, quiet) : undefined;
    if (payTypeConfig) this.setState({payTypeConfig});
  }

  /** Where the platform leaves the choice to the carrier. */
  protected settlementCard(order: {orderId?: string; sourceId?: string}) {
    const {payTypeConfig} = this.state;
    return (
      payTypeConfig?.isShowPayMent() && (
        <FormCard place={SETTLEMENT}>
          <BillReceiptTypeView payTypeConfig={payTypeConfig} ref={this.settlement} {...order} />
        </FormCard>
      )
    );
  }
}

/** The phone may be located. */
export const allowed: Step = run => run.pause(() => mayLocate({refused: Method.showToast})).then(Boolean);

/** A receipt waits for a position, but goes without one when there is none. */
export const placed: Step<unknown, BillPage> = async run => {
  if (!(await allowed(run))) return false;
  await run.query(run.page.findPlace, quiet);
  return true;
};

/** Without a choice the carrier asks for his money himself. */
export const paidByLedger: Step<BillUI, BillPage> = ({form}) => {
  form.payType ||= PayTypes.PAY_TYPE_HYB;
  return true;
};
