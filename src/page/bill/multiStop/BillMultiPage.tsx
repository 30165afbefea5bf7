import {createRef, type Ref, useImperativeHandle} from 'react';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {LanguageType} from '../../../core/language/LanguageType';
import {tellOfAccount} from '../../common/account/tellOfAccount';
import {FormCard} from '../../shipments/form/FormCard';
import type {FormSection} from '../../shipments/form/FormPage';
import {BillNewMultiOrderInfoView} from '../../shipments/form/OrderHeader';
import {located} from '../../shipments/form/steps';
import {toldAndLeft} from '../../shipments/form/ending';
import type {EGoodInfo} from '../../shipments/goods/EGoodInfo';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {LOST, RECEIVED, showOutcome} from '../form/BillDto';
import {BillNewGoodInfoView} from '../form/BillNewGoodInfoView';
import {BillPage, paidByLedger, SETTLEMENT} from '../form/BillPage';
import {BillUI} from '../form/BillUI';
import {fieldsOf} from '../form/fieldsOf';
import {ReceiptPhotos, type ReceiptPhotosHandle} from '../form/ReceiptPhotos';
import {PayTypes} from '../settlement/payRequests';
import {
  ReqCheckBeforeMultiReceive,
  ReqConfirmMultiReceive,
  ReqQueryMultiReceiveCargo,
  type RspMultiReceiveCargo,
} from './multiReceipt';

export type LineStep = Step<BillUI, BillMultiPage>;

/** What was unloaded at the line of the screen. */
export const lineOf = (run: Run<BillUI, BillMultiPage>) => {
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
  const {longitude, latitude} = await Method.getLocation();
  const line = {...lineOf(run), longitude, latitude, payType: Number(run.form.payType)};
  const refused = (reply: BaseResponse<object>) => tellOfAccount(run.page, reply.getMsg());
  if (!(await run.load(new ReqCheckBeforeMultiReceive(line), {refused}))) return false;
  const done = await run.submit(new ReqConfirmMultiReceive(line), LOST);
  if (!done) return false;
  if (!done.lastReceiveLineFlag) return toldAndLeft(run, done.resultMsg);

  Method.onEventShipmentsBillSuccess(1);
  const {orderId, lineId} = line;
  Method.onReceiveSuccsss(JSON.stringify({orderId, lineId}));
  return run.accept(RECEIVED, [showOutcome({lineId})]);
};

/** Confirms that an order with several stops was unloaded at one of them. */
export class BillMultiPage extends BillPage<RspMultiReceiveCargo> {
  params = this.getParams<{orderId?: string; lineId?: string}>();

  protected readonly texts = {title: LanguageType.getTxt('上传回单'), button: '确认卸货'};
  protected readonly steps: LineStep[] = [received];
  protected readonly gate: Step[] = [located];
  /** The payment is chosen, once the last line is unloaded. */
  protected readonly isPaid: boolean = true;

  private readonly goods = createRef<FormSection<BillUI>>();
  private readonly photos = createRef<ReceiptPhotosHandle>();

  async componentDidMount() {
    super.componentDidMount();
    const {orderId, lineId} = this.params;
    const detail = await load(this, new ReqQueryMultiReceiveCargo({orderId, lineId}), {
      refused: reply => tellOfAccount(this, reply.getMsg()),
    });
    if (!detail) return;
    this.setState({detail});
    if (this.isPaid && detail.lastReceiveLineFlag) void this.queryReceivePayTypeShowConfig(orderId, '1');
  }

  postBill = () => {
    const {orderId, lineId} = this.params;
    const {detail} = this.state;
    void Run.start(
      this,
      `receive ${orderId} ${lineId}`,
      [
        ...this.gate,
        () => Boolean(detail),
        this.checked<BillUI>(['goods', this.goods], ['photos', this.photos], [SETTLEMENT, this.settlement]),
        paidByLedger,
        ...this.steps,
      ],
      new BillUI({orderId}),
    );
  };

  render() {
    const {detail} = this.state;
    const {orderId} = this.params;
    return this.frame({
      ...this.texts,
      submit: this.postBill,
      onBack: this.askToLeave,
      children: detail && (
        <>
          <BillNewMultiOrderInfoView endAddress={detail.receiveAddrList[0]?.address} orderId={orderId} />
          <FormCard place="goods" title="卸货信息">
            <BillNewMultiGoodsView goods={detail.cargoInfoObj.receiveCargoArray} ref={this.goods} />
          </FormCard>
          <FormCard place="photos">
            <ReceiptPhotos
              orderId={orderId}
              ref={this.photos}
              wanted={[
                {kind: 'documents', rule: detail.orderImgObj, photos: detail.receiveImageJsonObjArr},
                {kind: 'people', rule: detail.peopleVehicleImgObj, photos: detail.receiveOrderImageJsonArr},
                {kind: 'trailer', rule: detail.trailerImageObj, photos: detail.receiveTrailerImageJsonArr},
              ]}
            />
          </FormCard>
          {this.settlementCard({orderId})}
        </>
      ),
    });
  }
}

interface BillNewMultiGoodsViewProps {
  goods: EGoodInfo[];
  ref?: Ref<FormSection<BillUI>>;
}

/** What was unloaded at the stop: any weight will do, also none. */
const BillNewMultiGoodsView = ({goods, ref}: BillNewMultiGoodsViewProps) => {
  useImperativeHandle(ref, () => ({
    check: form => {
      form.receiveCargoJsonArray = goods.map(({cargoId, beforeReceiveCargoWeight: cargoWeight}) => ({
        cargoId,
        cargoWeight,
      }));
      return true;
    },
  }));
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
