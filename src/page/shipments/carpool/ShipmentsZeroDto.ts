/*
 * Loads and ships orders that share a vehicle, for the page of one order as well as for that of
 * several. Both ways of opening differ only in the request they make and share what is done with
 * the reply. Both ways of confirming gather their fields from the form and leave the reply to
 * onSuccess, which tells a refused request from one that went through with some or all of its
 * orders refused.
 */
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {load} from '../../widget/page/exchange';
import type {Step} from '../../widget/page/Run';
import {showInstead} from '../../widget/page/showInstead';
import type {SceneParams} from '../confirm/openScene';
import type {EShipmentsSuccess} from '../form/deliverRequests';
import {fieldsOf} from '../form/fieldsOf';
import type {FormPage} from '../form/FormPage';
import {refuseBy, tellRefusedToHost} from '../form/ending';
import {commonRefusals, LOST, type ShipmentRun, SHIPPED, tellHost} from '../form/outcome';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from '../form/ShipmentUI';
import {isAllRefused, toldOf} from '../form/sharedOutcome';
import {
  ReqBeforeDeliverLTLCargoListQuery,
  ReqBeforeDeliverLTLCargoQuery,
  ReqDoConfirmLTLDeliver,
  ReqDoConfirmLTLListDeliver,
} from './carpoolRequests';

type ShipmentStep = Step<ShipmentUI, FormPage>;

/**
 * Asks for the order through the given request and prepares it for the form. It gives undefined if
 * there is no reply, so the caller has to cope with a missing order.
 */
const open = async <Order extends ShipmentsEGoodInfoRsp>(
  page: FormPage,
  {orderId, detailId, advanceState = ''}: SceneParams,
  ask: (order: {orderId?: string; detailId?: string}) => Promise<Order | undefined>,
) => {
  // The form does not wait for it.
  void page.position.follow();
  const order = await ask({orderId, detailId});
  if (!order) return undefined;
  // Goods that came with a weight are left out and keep it. In the tests C1 comes without one and
  // with a fixed quantity of 32, and is shipped as C1:32.
  order.fixWeights(order.rootArray.filter(goods => !goods.beforeDeliverCargoWeight));
  // The ids of the scene overwrite those in the reply. Assigning into the same object keeps the
  // methods of its class, which a spread copy would lose.
  return Object.assign(order, {orderId, detailId, advanceState});
};

const openScene = (page: FormPage, params: SceneParams) =>
  open(page, params, ({orderId, detailId}) =>
    load(page, new ReqBeforeDeliverLTLCargoQuery({orderId, detailId})),
  );

const openSceneMerge = (page: FormPage, params: SceneParams) =>
  open(page, params, ({orderId, detailId}) =>
    load(page, new ReqBeforeDeliverLTLCargoListQuery({orderId, detailId})),
  );

/** The host knows these orders by their number alone. */
const onSuccess = (run: ShipmentRun, reply?: BaseResponse<EShipmentsSuccess>) => {
  if (!reply) return false;
  const {orderId, shipmentsEGoodInfo: order} = run.form;
  // Here the request as a whole was refused; single orders can still be refused in a successful
  // reply, which is handled further down.
  if (!reply.isSuccess()) {
    tellRefusedToHost(reply, orderId, '1');
    return refuseBy(run, reply, commonRefusals);
  }
  const outcome = {
    shipmentsSuccess: reply.data,
    orderId,
    detailId: orderId,
    endAddress: order?.addressInfoObj?.endAddress ?? '',
    highCargoMoneyFlag: order?.highCargoMoneyFlag ?? '',
    cargoMoney: order?.cargoMoney ?? '',
  };
  const told = toldOf(reply.data, '发货', SHIPPED);
  const rest = [showInstead('ShipZeroSuccessPage', outcome)];
  // With every order refused the result page still opens, as it shows the reasons, but the host
  // must not hear of a shipment. So this branch leaves before tellHost.
  if (isAllRefused(reply.data)) {
    run.tellWhoIsAway(told);
    return run.go(rest);
  }
  tellHost(run, order, reply, {detailId: orderId, reqNo: ''});
  return run.accept(told, rest);
};

/**
 * The empty advanceWay stands after the spread, so it wins over a value from the common fields.
 */
const confrimOrderDeliver: ShipmentStep = async run =>
  onSuccess(run, await run.send(new ReqDoConfirmLTLDeliver({...fieldsOf(run), advanceWay: ''}), LOST));

const confrimMergeOrderDeliver: ShipmentStep = async run => {
  // Both lists were written into the form by the checks of the two goods views, so this step may
  // run only after them.
  const {zeroGoodInfos, zeroHZGoodInfos, shipmentsEGoodInfo} = run.form;
  const orders = {
    topOrderArray: zeroGoodInfos,
    ltlCargoArray: zeroHZGoodInfos,
    orderCarpoolingId: shipmentsEGoodInfo?.orderCarpoolingId,
  };
  return onSuccess(run, await run.send(new ReqDoConfirmLTLListDeliver({...fieldsOf(run), ...orders}), LOST));
};

/** How orders that share a vehicle are loaded and shipped: one alone, or several together. */
export const ShipmentsZeroDto = {openScene, openSceneMerge, confrimOrderDeliver, confrimMergeOrderDeliver};
