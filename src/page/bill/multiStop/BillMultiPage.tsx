/*
 * Shows what is to be unloaded at one stop of an order and sends the receipt for it. Opening loads
 * the line into the state, from which the form is drawn. A press starts a run with a new form,
 * which the checks of the mounted cards fill before the steps turn it into requests. A subclass
 * changes the course through the protected fields, which are read only when they are needed.
 */
import {StyleSheet} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {LanguageType} from '../../../core/language/LanguageType';
import {tellOfAccount} from '../../common/account/tellOfAccount';
import {FormCard} from '../../shipments/form/FormCard';
import {BillNewMultiOrderInfoView} from '../../shipments/form/OrderHeader';
import {located, positionOf} from '../../shipments/form/steps';
import {toldAndLeft} from '../../shipments/form/ending';
import type {EGoodInfo} from '../../shipments/goods/EGoodInfo';
import {useCheck} from '../../widget/form/useCheck';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {LOST, RECEIVED, showOutcome} from '../form/BillDto';
import {BillNewGoodInfoView} from '../form/BillNewGoodInfoView';
import {BillPage, paidByLedger} from '../form/BillPage';
import {BillUI} from '../form/BillUI';
import {fieldsOf} from '../form/fieldsOf';
import {ReceiptPhotos} from '../form/ReceiptPhotos';
import {weightList} from '../form/receivedWeights';
import {PayTypes} from '../settlement/payRequests';
import {SettlementCard} from '../settlement/SettlementCard';
import {
  ReqCheckBeforeMultiReceive,
  ReqConfirmMultiReceive,
  ReqQueryMultiReceiveCargo,
  type RspMultiReceiveCargo,
} from './multiReceipt';

export type LineStep = Step<BillUI, BillMultiPage>;

/** What was unloaded at the line of the screen. */
export const lineOf = (run: Run<BillUI, BillMultiPage>) => {
  // Call this only after the checks have run, since they put the weights into the form.
  // `bankCardId` has to follow the spread to override the one from `fieldsOf`, and the same
  // weights are given under a second name.
  const {form, page} = run;
  return {
    ...fieldsOf(run),
    // Here the Alipay account needs no number.
    bankCardId: form.payType === PayTypes.PAY_TYPE_BANK ? form.eBank?.cid : undefined,
    lineId: page.params.lineId,
    receiveWeightArray: form.receiveCargoJsonArray,
    trailerPicUrlsJsonArr: form.images.trailer,
  };
};

const received: LineStep = async run => {
  // Built once, so that the check and the receipt carry the same data even if a field is changed
  // between them.
  const line = {...lineOf(run), ...(await positionOf(run)), payType: Number(run.form.payType)};
  const refused = (reply: BaseResponse<object>) => tellOfAccount(run.page, reply.getMsg());
  // A refused check ends the run before anything is submitted; the reason is told by
  // `tellOfAccount`.
  if (!(await run.load(new ReqCheckBeforeMultiReceive(line), {refused}))) return false;
  const done = await run.submit(new ReqConfirmMultiReceive(line), LOST);
  if (!done) return false;
  // While other stops remain, the driver is told and leaves. Only the last line goes on to report
  // the success and show the outcome.
  if (!done.lastReceiveLineFlag) return toldAndLeft(run, done.resultMsg);

  Method.onEventShipmentsBillSuccess(1);
  const {orderId, lineId} = line;
  Method.onReceiveSuccsss(JSON.stringify({orderId, lineId}));
  return run.accept(RECEIVED, [showOutcome({lineId})]);
};

interface LineParams {
  orderId?: string;
  lineId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillMultiPage: LineParams;
    BillMultiEditPage: LineParams;
  }
}

/** Confirms that an order with several stops was unloaded at one of them. */
export class BillMultiPage extends BillPage<RspMultiReceiveCargo> {
  params = this.getParams<LineParams>();

  protected readonly texts = {title: LanguageType.getTxt('上传回单'), button: '确认卸货'};
  protected readonly steps: LineStep[] = [received];
  /**
   * Runs before the form is checked.
   */
  protected readonly gate: Step[] = [located];
  /** The payment is chosen, once the last line is unloaded. */
  protected readonly isPaid: boolean = true;

  /** Why the order can't be loaded. */
  protected tellRefused = (reply: BaseResponse<object>) => tellOfAccount(this, reply.getMsg());

  protected async open() {
    const {orderId, lineId} = this.params;
    // When the load yields nothing, `detail` stays unset and the screen shows its frame without a
    // form.
    const detail = await load(this, new ReqQueryMultiReceiveCargo({orderId, lineId}), {
      refused: this.tellRefused,
    });
    if (detail) this.setState({detail});
  }

  /**
   * The order matters: `checked()` fills the new `BillUI`, and `paidByLedger` and the steps work
   * on that. Each press starts from an empty form, so nothing is left over from an attempt that
   * failed. The name of the run contains the line, because two stops of one order are separate
   * receipts.
   */
  postBill = () => {
    const {orderId, lineId} = this.params;
    void Run.start(
      this,
      `receive ${orderId} ${lineId}`,
      [...this.gate, this.checked(), paidByLedger, ...this.steps],
      new BillUI({orderId}),
    );
  };

  render() {
    const {detail} = this.state;
    const {orderId} = this.params;
    // `askToLeave` comes from the base class, as does the frame.
    return this.frame({
      ...this.texts,
      submit: this.postBill,
      onBack: this.askToLeave,
      children: detail && (
        <>
          <BillNewMultiOrderInfoView endAddress={detail.receiveAddrList[0]?.address} orderId={orderId} />
          <UIImage
            resizeMode="stretch"
            source={http.imagUrl(pictures.multiStopBanner)}
            style={styles.banner}
          />
          <FormCard place="goods" title="卸货信息">
            <BillNewMultiGoodsView goods={detail.cargoInfoObj.receiveCargoArray} />
          </FormCard>
          <FormCard place="photos">
            <ReceiptPhotos
              orderId={orderId}
              wanted={[
                {kind: 'documents', rule: detail.orderImgObj, photos: detail.receiveImageJsonObjArr},
                {kind: 'people', rule: detail.peopleVehicleImgObj, photos: detail.receiveOrderImageJsonArr},
                {kind: 'trailer', rule: detail.trailerImageObj, photos: detail.receiveTrailerImageJsonArr},
              ]}
            />
          </FormCard>
          {this.isPaid && detail.lastReceiveLineFlag && <SettlementCard orderId={orderId} scene="1" />}
        </>
      ),
    });
  }
}

/** What was unloaded at the stop: any weight will do, also none. */
const BillNewMultiGoodsView = ({goods}: {goods: EGoodInfo[]}) => {
  // The check runs with the press and writes the weights as they stand by then. It returns true in
  // any case, so it can't stop the receipt: goods that were never weighed go out as '', those
  // taken back as '0.0'. Only the id and the weight are kept of what `weightList` gives.
  useCheck((form: BillUI) => {
    form.receiveCargoJsonArray = weightList(goods).map(({cargoId, cargoWeight}) => ({cargoId, cargoWeight}));
    return true;
  });
  // A single kind of goods gets no number; two are labelled 1 and 2. The index serves as the key
  // where goods have no id.
  return goods.map((each, index) => (
    <BillNewGoodInfoView
      key={each.cargoId || index}
      isWeighed
      goods={each}
      indexCode={goods.length > 1 ? String(index + 1) : ''}
      name={each.cargoName}
    />
  ));
};

const styles = StyleSheet.create({
  banner: {alignSelf: 'center', width: gScreen_width - 10, height: 45, marginTop: 7},
});
