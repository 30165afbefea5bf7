import {PermissionType, PermissionUtil} from '../../../core/device/PermissionUtil';
import type {ResultData} from '../../../core/http/ResultData';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {submit, type SubmitOptions} from '../../widget/page/Run';
import {ReqCarrierExpressSaveForMobile} from './outcomeRequests';

const CAMERA =
  '栖木衡远需申请您的摄像头拍摄权限,以便为您提供二维码识别、实现快递录入服务。拒绝或取消授权不影响使用其他服务';

/** Opens the host's screen for the parcel in which the receipt goes to the shipper on paper. */
export const enterExpress = (receipt: {orderId: string}, onOpen?: () => void) => {
  const open = (code: number, message: string) => {
    if (code !== 200) {
      Method.showToast(message);
      return;
    }
    void RouterUtils.skipRouter(RouterUrl.OrderExpressEntry, {EXTRA_EXPRESS_DATA: JSON.stringify(receipt)});
    onOpen?.();
  };
  void PermissionUtil.applyPermission(CAMERA, open, PermissionType.CAMERA);
};

/** The carrier has handed it over himself: the screen closes, or the `list` loads anew in which it has a row. */
export const handOver = async (
  page: BaseCommPage,
  orderId: string,
  list?: Pick<SubmitOptions<ResultData>, 'row' | 'reload'>,
) => {
  const done = await submit(
    page,
    `paper receipt ${orderId}`,
    new ReqCarrierExpressSaveForMobile({orderId, type: '0'}),
    {asked: run => run.ask({msg: '请确认是否线下送达？', cancel: '取消'}), ...list},
  );
  if (!done) return;
  Method.showToast('已经登记为线下已送达');
  if (!list) leave(page);
};
