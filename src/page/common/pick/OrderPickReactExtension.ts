import {Method} from '../../../core/Method';
import {query} from '../../widget/page/exchange';
import {askOrderPick, tellOrderPick} from './orderPickHost';
import {pickRole} from './pickRole';
import {ReqCheckOrderCarrierCanChange} from './ReqCheckOrderCarrierCanChange';

type MaybeText = string | null;

const showActivity = (operation: string) => (activityShowFlag?: MaybeText, activityInfo?: MaybeText) =>
  tellOrderPick(operation, {activityShowFlag: activityShowFlag ?? '', activityInfo: activityInfo ?? ''});

/** What the host does around picking: its screens and notices, and the role that the user picks in. */
export const OrderPickReactExtension = {
  ...pickRole,

  /** 1 after a pick, 0 after an offer, and again 0 as the result of a pick is left. */
  orderPickEvent: (type: 0 | 1) => tellOrderPick('orderPickEvent', {type}),
  showPolicyActivity: showActivity('showPolicyActivity'),
  showEActivityInfo: showActivity('showEActivityInfo'),
  startNavigation: (orderId: string, eWaybill: object, orderCoordinate: object) =>
    tellOrderPick('startNavigation', {orderId, eWaybill, orderCoordinate}),
  /** For users who are not certified, in place of an order. */
  openOrderSourceDialog: () => tellOrderPick('openOrderSourceDialog'),
  openWaybillDetails: (orderId?: string, sourceType?: string) =>
    tellOrderPick('openWaybillDetails', {orderId, sourceType}),
  userAuthent: () => tellOrderPick('userAuthent'),
  openOrderViolateMainActivity: () => tellOrderPick('openOrderViolateMainActivity'),
  goRecharge: () => tellOrderPick('goRecharge'),
  /** The host's cargo list. */
  jumpToOrder: () => tellOrderPick('jumpToOrder'),
  gotoVehicleManagement: () => tellOrderPick('gotoVehicleManagement'),

  /** Answers once the user has read the notice. */
  showFactoryInformDialog: (notice: object) =>
    askOrderPick('showFactoryInformDialog', {data: JSON.stringify(notice)}),
  openBillOrderListPage: () => askOrderPick('openBillOrderListPage'),
  openWaybillExceptionPage: (tabIndex: 0 | 1) => askOrderPick('openWaybillExceptionPage', {tabIndex}),
  openShipmentOrderListPage: () => askOrderPick('openShipmentOrderListPage'),

  /** Whether the shipper lets another carrier take over the order. A failure counts as no, and the user is told. */
  checkOrderCarrierCanChange: async (
    orderId: string,
    onResult?: (canChange: boolean, message?: string) => void,
    onError?: (message: string) => void,
  ) => {
    const fail = (message: string) => {
      onError?.(message);
      Method.showToast(message);
      return false;
    };
    const reply = await query(new ReqCheckOrderCarrierCanChange({orderId}), {
      indicator: 'none',
      lost: () => fail('网络异常'),
    });
    if (!reply) return false;
    if (!reply.isSuccess()) return fail(reply.getMsg() || '检查失败');

    const canChange = reply.data.isConsignorLimitFlag === '0';
    onResult?.(canChange, reply.data.resultMsg);
    return canChange;
  },
};
