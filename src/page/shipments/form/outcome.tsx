import type {BaseResponse} from '../../../core/http/BaseResponse';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {Run} from '../../widget/page/Run';
import type {EShipmentsSuccess} from './deliverRequests';
import {overloaded, type RefusalOf} from './ending';
import type {FormPage} from './FormPage';
import type {ShipmentsEGoodInfoRsp} from './ShipmentsEGoodInfoRsp';
import type {ShipmentUI} from './ShipmentUI';

/** What a shipment says when no answer came. */
export const LOST = {lost: '提交失败，请稍后再试！'};
/** And when it was accepted. */
export const SHIPPED = '确认发货成功！';

export type ShipmentRun<Page extends FormPage = FormPage> = Run<ShipmentUI, Page>;
type Reply = BaseResponse<EShipmentsSuccess>;

/** Tells the user why the shipment was refused, and what he can do about it. */
export type ShipmentRefusal<Page extends FormPage = FormPage> = RefusalOf<
  ShipmentUI,
  Page,
  EShipmentsSuccess
>;

export const withService: ShipmentRefusal = (run, reply) =>
  run.refuse({
    title: '确认发货失败',
    msg: reply.getMsg(),
    cancel: '联系客服',
    onCancel: Method.openLineServer,
  });

export const inDebt: ShipmentRefusal = run =>
  run.refuse({
    msg: '您的账户存在欠款，还款后才能继续使用预付服务。',
    ok: '对账还款',
    onOk: () => RouterUtils.skipRouter(RouterUrl.QuarroReconciliationRouter),
    cancel: '取消',
  });

/** The photos have to be stored before. */
const photosFirst: ShipmentRefusal = (run, reply) => {
  const {orderId = '', detailId = ''} = run.form;
  const store = () => run.page._openPageExit2('ShipmentsReservationPage', {orderId, detailId});
  return run.refuse({msg: reply.getMsg(), ok: '确认', onOk: store, cancel: '取消'});
};

/** What all shipments of the platform's own have in common. */
export const commonRefusals: Record<string, ShipmentRefusal> = {
  2021: withService,
  21181: photosFirst,
  21241: overloaded(),
  21242: overloaded(),
};

interface Shipped {
  /** The number under which the host uploads positions, and that of its request. */
  detailId?: string;
  reqNo?: string;
}

type NotedOrder = Pick<ShipmentsEGoodInfoRsp, 'deliverPicConfig' | 'sdkInfoObj'>;

/** What the host has to do after a shipment, whether the user is still there or not. */
export const tellHost = (
  {form}: ShipmentRun,
  order: NotedOrder | undefined,
  {data}: Reply,
  {detailId, reqNo}: Shipped,
) => {
  const {orderId, haveOpenSdk} = form;
  Method.onEventShipmentsBillSuccess(0);
  if (haveOpenSdk && order?.sdkInfoObj) {
    const {sdkInfoObj} = order;
    Method.onPostESDKInfoObj(JSON.stringify({orderId, haveOpenSdkType: '1', haveOpenSdk: '1', sdkInfoObj}));
  }
  if (data?.synUploadLocationFlag === '1') {
    const coordinateFlag = order?.deliverPicConfig;
    Method.onBillShipmentsServerNew(JSON.stringify({detailId, reqNo, type: '1', coordinateFlag, count: 1}));
  }
};
