import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import type {DataOf} from '../../../core/navigation/ScreenName';
import {ReqContainerDeliverFlag} from '../../shipments/form/deliverRequests';
import {overloaded, type RefusalOf, refuseBy, tellRefusedToHost} from '../../shipments/form/ending';
import {UserType} from '../../common/login/UserType';
import {closeAll} from '../../widget/page/closeAll';
import {finished} from '../../widget/page/finish';
import {showInstead} from '../../widget/page/showInstead';
import {type EasyPayAnswer, EasyPayDialog} from '../quickPay/EasyPayDialog';
import {ReqSettleApplyQuickPay} from '../quickPay/quickPayRequests';
import {RENEWED} from './BillPage';
import type {BillUI} from './BillUI';
import {type EBillDetail, outcomeOf} from './EBillDetail';
import {fieldsOf} from './fieldsOf';
import {
  type EBillSuccess,
  ReqBigCarrierUpdateFileAndWeight,
  ReqCarrierUpdateFileAndWeight,
  ReqDoConfirmLTLReceive,
  ReqDoConfirmReceive,
  ReqDoConfirmReceiveJY,
  ReqDoConfirmReceiveOffLine,
  ReqDoContainerConfirmReceive,
  ReqDoTrnConfirmReceive,
} from './receiveRequests';
import {SelectCopaLoadDialog} from './SelectCopaLoadDialog';
import {photosWanted, type ReceiptPage, type ReceiptRun, type ReceiptStep, tonnageRight} from './tonnage';

type Reply = BaseResponse<EBillSuccess>;
type Refusal = RefusalOf<BillUI, ReceiptPage, EBillSuccess>;

/** What a receipt says when no answer came. */
export const LOST = {lost: '收货提交异常,请重试！'};
export const RECEIVED = '确认卸货成功！';

// ---- After an accepted receipt ----

/** What the host has to do after a receipt, whether the user is still there or not. */
export const onReceiveSuccsss = ({
  coordinateFlag,
  detailId,
  orderId,
  haveOpenSdk,
  sdkInfoObj,
}: Pick<BillUI, 'orderId' | 'detailId'> & Partial<BillUI>) =>
  Method.onReceiveSuccsss(
    JSON.stringify({coordinateFlag, detailId, orderId, haveOpenSdk: haveOpenSdk ? '1' : '0', sdkInfoObj}),
  );

/** A part of the freight can be paid at once. The sheet comes back with a press on the form as long as it is unanswered. */
const payOffered =
  (offer: EBillSuccess, outcome: ReceiptStep): ReceiptStep =>
  async run => {
    const {orderId = '', detailId = ''} = run.form;
    const answer = await run.askView<EasyPayAnswer>(give => (
      <EasyPayDialog billSuccess={offer} orderId={orderId} onClose={give} onFinish={give} />
    ));
    if (!answer?.isWanted) return Boolean(answer) && run.go([outcome]);
    const {userCouponId} = answer;
    const reply = await run.send(new ReqSettleApplyQuickPay({detailId, orderId, userCouponId}));
    // The receipt stands in any case.
    const msg = reply?.getMsg();
    return run.accept(msg ?? '', [next => !reply || next.ask({msg, canBack: false}), outcome]);
  };

export const showOutcome =
  (outcome: DataOf<'BillSuccessPage'>): ReceiptStep =>
  ({page, form: {orderId = '', detailId = ''}}) => {
    page._openPageExit2('BillSuccessPage', {orderId, detailId, ...outcome});
    return true;
  };

/** The outcome of a receipt for one order. One that is renewed does not ask about the way back again. */
const ofOrder = (detail: EBillDetail, {isLoadPay}: EBillSuccess) => ({
  ...outcomeOf(detail),
  isLoadPay: isLoadPay === '1',
  roundTripCargoFlag: detail.isRollBackReceive === '1' ? '' : detail.roundTripCargoFlag,
});

const detailOf = ({page}: ReceiptRun) => page.state.detail as EBillDetail;

const conclude = (
  run: ReceiptRun,
  reply: Reply | undefined,
  refusals: Record<string, Refusal> = {},
  canBePaid = false,
) => {
  if (!reply) return false;
  if (!reply.isSuccess()) return refuseBy(run, reply, refusals);
  onReceiveSuccsss(run.form);
  const outcome = showOutcome(ofOrder(detailOf(run), reply.data));
  run.page.leaveReceived = () => void outcome(run);
  const isOffered = canBePaid && reply.data.quickPayFlag === '1';
  return run.accept(RECEIVED, [isOffered ? payOffered(reply.data, outcome) : outcome]);
};

// ---- After a refused one ----

/** The shipper cannot pay. True: the carrier unloads at his own risk. */
export const filed: ReceiptStep = async run => {
  const isFiled = await run.askView<true>(give => (
    <SelectCopaLoadDialog onClick={() => give(true)} onClose={give} />
  ));
  if (isFiled) run.form.riskReceiveFlag = '2';
  return Boolean(isFiled);
};

const carrierChanged: Refusal = (run, reply) =>
  run.refuse({
    title: '温馨提示',
    msg: reply.getMsg(),
    cancel: '取消',
    ok: '去处理',
    onOk: () => Method.openOrderChangeCarrier(1),
  });

const doConfirmReceiveNormal: ReceiptStep = async run =>
  conclude(
    run,
    await run.send(new ReqDoConfirmReceive(fieldsOf(run)), LOST),
    {
      21386: photosWanted,
      21241: overloaded(),
      21242: overloaded(),
      21501: overloaded('卸货'),
      21502: overloaded('卸货'),
      21173: next => next.go([filed, tonnageRight('toast'), doConfirmReceiveNormal]),
      3038: carrierChanged,
    },
    true,
  );

/** The ways in which a receipt is sent, each the last step of a run. */
export const BillDto = {
  doConfirmReceiveNormal,

  /** One order of several that share a vehicle. */
  doConfirmReceiveNormalZero: async run =>
    conclude(run, await run.send(new ReqDoConfirmLTLReceive(fieldsOf(run)), LOST), {21386: photosWanted}),

  /** Containers that did not leave as they arrive need a second look. */
  queryContainerDeliverFlag: async run => {
    const {orderId, containerNoJsonArray} = run.form;
    const reply = await run.query(new ReqContainerDeliverFlag({orderId, containerNoJsonArray}));
    if (!reply) return false;
    if (!reply.isSuccess() && !(await run.ask({title: '', msg: reply.getMsg(), cancel: '取消'})))
      return false;
    return conclude(
      run,
      await run.send(new ReqDoContainerConfirmReceive(fieldsOf(run)), LOST),
      undefined,
      true,
    );
  },

  /** What the shipper's own system has weighed. */
  doConfirmReceiveJY: async run => {
    const {customerNumber, qrPlateNumber, receiveWeight, lossTonnage} = detailOf(run);
    const reply = await run.send(
      new ReqDoConfirmReceiveJY({
        ...fieldsOf(run),
        customerNumber,
        qrPlateNumber,
        receiptTonnage: receiveWeight,
        lossTonnage,
      }),
      LOST,
    );
    if (reply && !reply.isSuccess()) tellRefusedToHost(reply, run.form.detailId, '2');
    return conclude(run, reply);
  },

  /** An order of the offline zone. */
  doConfirmReceiveOffLine: async run => {
    const {orderId, detailId, receiveWeight, images} = run.form;
    const receipt = {orderId, detailId, receiveWeight, picUrlsJsonArr: images.documents};
    if (!(await run.submit(new ReqDoConfirmReceiveOffLine(receipt), LOST))) return false;
    onReceiveSuccsss({orderId, detailId});
    EventBus.getInstance().fireEvent(Constant.event_offlinezone_page, {});
    return run.accept(RECEIVED, [finished(RECEIVED)]);
  },

  doTrnConfirmReceive: async run => {
    const {form} = run;
    const reply = await run.send(
      new ReqDoTrnConfirmReceive({
        ...fieldsOf(run),
        // This request always takes what was loaded.
        deliverDataObj: {
          weightDetails: form.getCargoIdWeightData(),
          orderPicArray: form.images.shippedDocuments,
        },
        receiveCargoJsonArray: form.receiveCargoJsonArray?.map(({cargoId, cargoWeight}) => ({
          cargoId,
          cargoWeight,
        })),
      }),
      LOST,
    );
    if (!reply?.isSuccess()) return conclude(run, reply);
    const {vehicleLoad, modeType} = detailOf(run);
    return run.accept(RECEIVED, [
      showInstead('BillSuccessTrnPage', {orderId: form.sourceId, vehicleLoad, modeType}),
    ]);
  },

  /** Corrects a receipt. */
  doConfirmReceiveEdit: async run => {
    const changes = fieldsOf(run);
    const reply = UserType.isCys()
      ? await run.send(new ReqBigCarrierUpdateFileAndWeight(changes), LOST)
      : await run.send(new ReqCarrierUpdateFileAndWeight(changes), LOST);
    if (!reply) return false;
    if (reply.isSuccess()) return run.accept('修改成功', [closeAll()]);
    if (reply.getCode() === '21386') return photosWanted(run, reply);
    // The receipt can no longer be corrected, but it can be sent anew.
    const {orderId, detailId} = run.form;
    const renew = () =>
      run.page._openPageExit2('BillNormalPage', {orderId, detailId, tag: RENEWED, advanceState: ''});
    return run.refuse({msg: reply.getMsg(), onOk: reply.getCode() === '3028' ? renew : undefined});
  },
} satisfies Record<string, ReceiptStep>;
