import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {isShown, query, quiet} from '../../widget/page/exchange';
import type {Run, Step} from '../../widget/page/Run';
import {showInstead} from '../../widget/page/showInstead';
import {
  type EShipmentsSuccess,
  ReqConfrimOrderDeliver,
  ReqContainerConfirmDeliver,
  ReqContainerDeliverFlag,
  ReqDespatchBookFreightPolicy,
  ReqDoAdvanceApplyByDeliverAndNotReceive,
  ReqQueryStartPlaceLocationBetweenOrderPlaceWarningFlag,
  ReqTrnConfrimOrderDeliver,
} from '../form/deliverRequests';
import {fieldsOf} from '../form/fieldsOf';
import type {FormPage} from '../form/FormPage';
import {refuseBy, tellRefusedToHost} from '../form/ending';
import {
  commonRefusals,
  inDebt,
  LOST,
  type ShipmentRefusal,
  SHIPPED,
  tellHost,
  withService,
} from '../form/outcome';
import type {ShipmentUI} from '../form/ShipmentUI';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {ReqOrderCoordinate} from '../../common/waybill/ReqOrderCoordinate';
import {NOT_PREPAYABLE} from '../prepay/NotPrepayable';
import {FloodSeasonDialog} from './FloodSeasonDialog';
import {LoadUnloadCargoModal} from './LoadUnloadCargoModal';
import {tonnageRefused} from './tonnageRefused';

/** A screen with a prepayment may take it back when it alone was refused. */
interface DeliverPage extends FormPage {
  cancelAdvance?: () => void;
}

type Reply = BaseResponse<EShipmentsSuccess>;
type DeliverStep = Step<ShipmentUI, DeliverPage>;

// ---- After an accepted shipment ----

const guided: DeliverStep = async run => {
  const {orderId, shipmentsEGoodInfo} = run.form;
  if (shipmentsEGoodInfo?.autoGuidFlag !== '1') return true;
  const place = await run.load(new ReqOrderCoordinate({orderId}), quiet);
  // The order is shipped, so its outcome shows all the same. Another form may lie above by now, and must not close, too.
  if (!place?.isLocated() || !isShown(run.page)) return true;
  const {deliverCoordinateY = '', deliverCoordinateX = '', deliverProCityDisPlace = ''} = place;
  void Method.openMapNaviPage(deliverCoordinateY, deliverCoordinateX, deliverProCityDisPlace);
  run.page._finish();
  return false;
};

/** By choice, or always. */
const isPrepaid = ({isAdvanceButtonOn, advanceInfo}: ShipmentUI) =>
  isAdvanceButtonOn === '1' || ['1', '3'].includes(advanceInfo?.advanceType ?? '');

const showOutcome: DeliverStep = ({form, page}) => {
  const {shipmentsEGoodInfo: order, advanceInfo: offer} = form;
  const isChosen = form.isAdvanceButtonOn === '1';
  page._openPageExit2('ShipmentsSuccessPage', {
    orderId: form.orderId ?? '',
    detailId: form.detailId ?? '',
    endAddress: order?.addressInfoObj?.endAddress ?? '',
    scene: form.scene ?? '',
    type: offer && (isChosen ? '1' : '0'),
    isAdvance: isPrepaid(form),
    activityShowFlag: isChosen && form.advanceWay !== '2' && offer?.activityShowFlag === '1' ? '1' : '0',
    activityInfo: offer?.activityInfo ? JSON.stringify(offer.activityInfo) : '',
    promptFlag: order?.promptFlag ?? '',
    consignorPrompt: order?.consignorPrompt ?? '',
    platFormCargoPrompt: order?.platFormCargoPrompt ?? '',
    highCargoMoneyFlag: order?.highCargoMoneyFlag ?? '',
    cargoMoney: order?.cargoMoney ?? '',
  });
  return true;
};

/** The shipment stands, whatever becomes of the rest. */
const onSuccessNext = (run: Run<ShipmentUI, DeliverPage>, reply: Reply, notice = '') => {
  const {orderId, detailId, isPayMoneyInsuranceServer, shipmentsEGoodInfo} = run.form;
  if (isPayMoneyInsuranceServer) void query(new ReqDespatchBookFreightPolicy({orderId}), quiet);
  tellHost(run, shipmentsEGoodInfo, reply, {detailId, reqNo: reply.data?.reqNo});
  const noticed: DeliverStep = next => !notice || next.ask({msg: notice, ok: '知道了', canBack: false});
  const told = run.form.applyAdvance && isPrepaid(run.form) ? '预付申请成功！' : SHIPPED;
  return run.accept(told + notice, [noticed, guided, showOutcome]);
};

// ---- After a refused one ----

const shippedUnprotected: ShipmentRefusal<DeliverPage> = (run, reply) =>
  onSuccessNext(run, reply, '该货物已不支持购买货物保障服务');

const prepaymentRefused: ShipmentRefusal<DeliverPage> = (run, reply) =>
  run.refuse({
    msg: reply.getMsg(),
    cancel: '我再看看',
    ok: '取消使用',
    onOk: () => run.page.cancelAdvance?.(),
  });

/** These codes say more than that the prepayment was refused, and so come first. */
const firstRefusals: Record<string, ShipmentRefusal<DeliverPage>> = {
  2021: withService,
  31032: tonnageRefused,
  6000: shippedUnprotected,
  21161: inDebt,
};

const onSuccess = (run: Run<ShipmentUI, DeliverPage>, reply?: Reply) => {
  if (!reply) return false;
  if (reply.isSuccess()) return onSuccessNext(run, reply);
  tellRefusedToHost(reply, run.form.detailId, '1');
  const isPrepaymentRefused =
    reply.data?.advanceErrorFlag === '1' && !(String(reply.getCode()) in firstRefusals);
  if (isPrepaymentRefused) return prepaymentRefused(run, reply);
  return refuseBy(run, reply, {...commonRefusals, ...firstRefusals});
};

// ---- The way there ----

const warnedOfFloods: DeliverStep = async run =>
  run.form.shipmentsEGoodInfo?.floodSafeTipFlag !== '1' ||
  Boolean(await run.askView<true>(give => <FloodSeasonDialog onClose={give} onNext={() => give(true)} />));

/** The vehicle should be where the goods are. */
export const confrimOrderDeliver1: DeliverStep = async run => {
  const {orderId} = run.form;
  const {longitude, latitude} = run.page.position;
  const warning = await run.load(
    new ReqQueryStartPlaceLocationBetweenOrderPlaceWarningFlag({orderId, longitude, latitude}),
  );
  if (!warning) return false;
  if (warning.distanceWarningFlag === '1') {
    const goesOn = await run.askView<true>(give => (
      <LoadUnloadCargoModal action="Load" orderId={orderId} onCancel={give} onConfirm={() => give(true)} />
    ));
    const tableId = `#tv_distanceWarning_${goesOn ? 'ok' : 'cancel'}`;
    onEvent({pageId: 'ShipmentActivity', tableId});
    return Boolean(goesOn);
  }
  if (warning.vehicleLocationWarningFlag !== '1') return true;
  const msg = warning.vehicleLocationWarningMsg || '请确认车辆位置是否正确';
  return run.ask({title: '提醒', msg, ok: '我知道了'});
};

export const confrimOrderDeliver2: DeliverStep = async run => {
  const {form} = run;
  if (!form.shipmentsEGoodInfo?.isContainerOrder()) {
    return onSuccess(run, await run.send(new ReqConfrimOrderDeliver(fieldsOf(run)), LOST));
  }
  // Containers are shipped without a prepayment: nobody applies for one by that, and the outcome speaks of none.
  if (form.applyAdvance) return run.refuse(NOT_PREPAYABLE);
  form.advanceInfo = undefined;
  const mayGo = await run.load(new ReqContainerDeliverFlag(fieldsOf(run)));
  return (
    Boolean(mayGo) && onSuccess(run, await run.send(new ReqContainerConfirmDeliver(fieldsOf(run)), LOST))
  );
};

export const confrimOrderDeliver: DeliverStep = run =>
  run.go([warnedOfFloods, ...(run.form.scene === '0' ? [confrimOrderDeliver1] : []), confrimOrderDeliver2]);

export const doAdvanceApplyByDeliverAndNotReceive: DeliverStep = async run =>
  onSuccess(run, await run.send(new ReqDoAdvanceApplyByDeliverAndNotReceive(fieldsOf(run)), LOST));

/** The shipment of an order of another system. */
export const doTrnConfirmDeliver: Step<ShipmentUI, FormPage> = async run => {
  const reply = await run.send(new ReqTrnConfrimOrderDeliver(fieldsOf(run)), LOST);
  if (!reply) return false;
  if (!reply.isSuccess()) return refuseBy(run, reply, {2021: withService, 21161: inDebt});

  Method.onEventShipmentsBillSuccess(0);
  const {orderId, sourceId, shipmentsEGoodInfo} = run.form;
  const outcome = {orderId, sourceId, highCargoMoneyFlag: shipmentsEGoodInfo?.highCargoMoneyFlag};
  return run.accept(SHIPPED, [showInstead('ShipmentsTrnSuccessPage', outcome)]);
};
