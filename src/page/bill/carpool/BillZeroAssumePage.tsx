/*
 * Confirms in one go the unloading of several orders that share a vehicle. Opening the page loads
 * the detail, and the views drawn from it take the weights. A press on the button starts a run of
 * steps on one ZeroBillUI: the checks of the views write weights and orders into it, and the later
 * steps read them. The order of the steps therefore matters, with the sending last. The answer may
 * name refused orders beside accepted ones, so the ending depends on whether the order of the form
 * is among them.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {onEvent} from '../../../core/tracking/Tracking';
import {refuseBy, tellRefusedToHost} from '../../shipments/form/ending';
import {FormCard} from '../../shipments/form/FormCard';
import {ShipmentTeaveFactoryTimeView} from '../../shipments/form/rows';
import {isAllRefused, toldOf} from '../../shipments/form/sharedOutcome';
import {confirmChanges} from '../../shipments/form/weightChanges';
import {isPlainRemark} from '../../shipments/photos/ShipmentVideoRemarkView';
import {FormTextBox} from '../../widget/form/FormRow';
import {load} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {filed, LOST, onReceiveSuccsss, RECEIVED, showOutcome} from '../form/BillDto';
import {allowed, BillPage, paidByLedger, placed} from '../form/BillPage';
import {outcomeOf} from '../form/EBillDetail';
import {fieldsOf} from '../form/fieldsOf';
import {CONSIGNEE_FIRST} from '../form/notices';
import {ReceiptPhotos} from '../form/ReceiptPhotos';
import {tonnageRight} from '../form/tonnage';
import {SettlementCard} from '../settlement/SettlementCard';
import {
  type EBillDetailZeroAssume,
  ReqBeforeReceiveLTLListQuery,
  ReqCheckLTLMoneyIsEnough,
  ReqDoConfirmLTLListReceive,
  ZeroBillUI,
} from './batchRequests';
import {BillGoodsZeroAssumeView, BillSameOwnerOrderGoodsView} from './zeroGoods';

type ZeroStep = Step<ZeroBillUI, BillZeroAssumePage>;

const pageId = 'BillZeroAssumePage';

/**
 * The list comes from the check of the main order, so goods of the other orders are not compared
 * here. Both sides are compared as they stand, without conversion: "10.0" against "10" counts as a
 * change.
 */
const changesConfirmed: ZeroStep = run => {
  const changed = run.form.goodInfos.filter(
    each => each.beforeReceiveCargoWeight !== each.oldBeforeDeliverCargoWeight,
  );
  // The event marks a receipt without differences, which includes an order that has no goods to be
  // weighed one by one. confirmChanges is called with the empty list all the same.
  if (!changed.length) onEvent({pageId, tableId: 'UploadReceipt_unload'});
  const unit = run.page.state.detail?.getCargoCategoryUI() ?? '';
  return confirmChanges(
    run,
    changed.map(each => ({
      name: each.cargoName,
      what: '收货',
      before: each.oldBeforeDeliverCargoWeight,
      now: each.beforeReceiveCargoWeight,
      unit,
    })),
  );
};

/** Whether the shipper can pay for all of them, and the vehicle is where it should be. */
const moneyEnough: ZeroStep = async run => {
  const {orderId, detailId, receiveWeight = '', topOrderArray, ltlCargoArray} = run.form;
  const {longitude, latitude} = run.page.position;
  // The first entry is the order of the form with its total, and the rest are those others on
  // which something was entered. For 30 on the main order and 5 and 8 on two others, the list
  // holds three entries: 30, 5 and 8. allWeight can be used for the others because toReceipt fills
  // it with the total even where goods were weighed one by one.
  const checkLtlMoneyList = [
    {orderId: topOrderArray[0]?.orderId ?? '', receiveWeight},
    ...ltlCargoArray.map(order => ({orderId: order.orderId, receiveWeight: order.allWeight})),
  ];
  const reply = await run.query(
    new ReqCheckLTLMoneyIsEnough({orderId, detailId, checkLtlMoneyList, longitude, latitude}),
  );
  if (!reply) return false;
  if (!reply.isSuccess()) {
    // A carrier who accepts the risk gets riskReceiveFlag "2" on the form, and the run can go on
    // to the sending. This has to happen before the last step builds its request from the form.
    // The distance question below is not reached on this path.
    if (reply.getCode() === '21173') return filed(run);
    tellRefusedToHost(reply, detailId, '2');
    return refuseBy(run, reply);
  }
  // Any value but "1" lets the run go on without a question.
  if (reply.data.distanceWarningFlag !== '1') return true;
  const goesOn = await run.ask({
    msg: '系统检测到您距离收货地较远，为保证运费顺利结算，请您确保在收货地操作。',
    cancel: '取消',
    ok: '确认继续',
  });
  // Both answers are tracked, so the event has to come before the return.
  onEvent({pageId, tableId: goesOn ? '#tv_end_unbill_ok' : '#tv_end_unbill_cancel'});
  return goesOn;
};

const doConfirmReceiveZero: ZeroStep = async run => {
  const {form} = run;
  const {orderCarpoolingId: carpoolingId, topOrderArray, ltlCargoArray} = form;
  // The form calls the vehicle's id orderCarpoolingId while the request calls it carpoolingId, so
  // it is passed by hand. The named values stand after the spread and win over fields of the same
  // name.
  const done = await run.submit(
    new ReqDoConfirmLTLListReceive({...fieldsOf(run), carpoolingId, topOrderArray, ltlCargoArray}),
    LOST,
  );
  if (!done) return false;
  const {isLoadPay, totalWeightOfUnit1, totalWeightOfUnit2, successList, failList} = done;
  const {detail} = run.page.state;
  // Others may have been received without the order of the form.
  const isReceived = !failList.some(({orderId}) => orderId === form.orderId);
  // Both endings below show this outcome, so it is built before they part. What belongs to the
  // order of the form is filled in only if that order was received, while the two lists are passed
  // on in any case.
  const rest = [
    showOutcome({
      ...(isReceived && detail && outcomeOf(detail)),
      isLoadPay: isReceived && isLoadPay === '1',
      totalWeightOfUnit1,
      totalWeightOfUnit2,
      successList,
      failList,
      supportExchangeOil: false,
    }),
  ];
  const told = toldOf(done, '卸货', RECEIVED);
  // With nothing received, the receipt is not accepted and the host hears of no success, but the
  // outcome is still opened with the list of failures.
  if (isAllRefused(done)) {
    run.tellWhoIsAway(told);
    return run.go(rest);
  }
  // The host is told about the order of the form alone. If the form is for A, B succeeds and A
  // fails, the host is not told, yet the run is accepted and the outcome shows both lists.
  if (isReceived) onReceiveSuccsss(form);
  return run.accept(told, rest);
};

const RECEIPT = '回单信息';

/**
 * Merges the parameters of this page into the shared ScreenData, which is what types getParams
 * below. All three are optional, so submit falls back to empty strings.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillZeroAssumePage: {orderId?: string; detailId?: string; risk?: string};
  }
}

/** Confirms that several orders of a vehicle were unloaded at one place. */
export class BillZeroAssumePage extends BillPage<EBillDetailZeroAssume> {
  params = this.getParams<ScreenData['BillZeroAssumePage']>();
  protected leaveId = pageId;

  /**
   * A plain field and not state: typing does not redraw the page, and the value is read when the
   * receipt is submitted.
   */
  private remark = '';

  /**
   * The location is started without waiting for it, so the query is not held up. If the query
   * yields nothing, the state stays without a detail and the form is not drawn.
   */
  protected async open() {
    void this.prepareLocation();
    const {orderId, detailId} = this.params;
    const detail = await load(this, new ReqBeforeReceiveLTLListQuery({orderId, detailId}));
    if (!detail) return;
    this.setState({detail});
    if (detail.deliverConfirmFlag === '1') this._showMsgDialog(CONSIGNEE_FIRST);
  }

  submit = () => {
    const {orderId = '', detailId = '', risk = ''} = this.params;
    const {detail} = this.state;
    // The checks must come before changesConfirmed and moneyEnough, which read goodInfos,
    // receiveWeight and the two order arrays. The form is made anew for each press, so nothing
    // from an earlier attempt remains in it.
    void Run.start(
      this,
      `receive ${detailId}`,
      [
        allowed,
        this.checked(),
        () => isPlainRemark(this.remark),
        paidByLedger,
        placed,
        changesConfirmed,
        moneyEnough,
        tonnageRight('toast'),
        doConfirmReceiveZero,
      ],
      new ZeroBillUI({
        orderId,
        detailId,
        riskReceiveFlag: risk,
        orderCarpoolingId: detail?.orderCarpoolingId,
        deliverUpdateInfoFlag: detail?.deliverUpdateInfoFlag,
        haveOpenSdk: detail?.isHaveOpenSdk(),
        sdkInfoObj: detail?.sdkInfoObj,
        coordinateFlag: detail?.receivePicConfig,
        remark: this.remark,
      }),
    );
  };

  /**
   * The views appear only once the detail is there, which they need because they build their
   * orders a single time when first drawn. The remark box depends on plateType and goodsSource;
   * where it is not shown, the remark stays empty.
   */
  render() {
    const {detail} = this.state;
    return this.frame({
      title: '批量上传回单',
      plain: true,
      button: LanguageType.getTxt('确认卸货'),
      submit: this.submit,
      onBack: this.askToLeave,
      children: detail && (
        <>
          {detail.receiveOutStageFlag === '1' && <ShipmentTeaveFactoryTimeView />}
          <BillGoodsZeroAssumeView detail={detail} />
          <BillSameOwnerOrderGoodsView detail={detail} />
          <FormCard place={RECEIPT} title={RECEIPT}>
            <ReceiptPhotos
              orderId={detail.orderId}
              wanted={[
                {
                  kind: 'documents',
                  title: '单据照片',
                  manner: '发货',
                  rule: detail.receivePageUploadRequire,
                  photos: detail.receiveImageJsonObjArr,
                },
                {
                  kind: 'people',
                  title: '车货合影',
                  manner: '发货',
                  rule: detail.peopleVehicleImgObj,
                  photos: detail.receiveOrderImageJsonArr,
                },
              ]}
            />
          </FormCard>
          {(detail.plateType === '1' || detail.goodsSource !== '1') && (
            <FormTextBox
              brackets
              label="备注"
              maxLength={50}
              placeholder="请输入备注内容"
              onChangeText={text => (this.remark = text)}
            />
          )}
          <SettlementCard keepsDefault orderId={this.params.orderId} scene="1" />
        </>
      ),
    });
  }
}
