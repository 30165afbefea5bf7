import {ResultData} from '../../../core/http/ResultData';
import {service} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {NavigationRef} from '../../../core/navigation/NavigationRef';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {load} from '../../widget/page/exchange';

class RspCheckRefrigeratedTruckAuditing extends ResultData {
  /** "1": one is under review. */
  data = '';
}

class ReqCheckRefrigeratedTruckAuditing extends service(
  'mms-app/member/checkRefrigeratedTruckAuditing',
  {},
  RspCheckRefrigeratedTruckAuditing,
) {}

/** An enterprise keeps its permit as long as one of its refrigerated trucks is under review. */
export const mayUpdatePermit = async () => {
  const screen = NavigationRef.getCurrentRoute()?.key;
  const check = await load(undefined, new ReqCheckRefrigeratedTruckAuditing());
  // The user may have gone elsewhere meanwhile.
  if (NavigationRef.getCurrentRoute()?.key !== screen) return false;
  if (check?.data !== '1') return Boolean(check);
  Method.showDialog({
    title: '温馨提示',
    message: '您名下存在审核中的冷藏车，暂不可更新证件',
    cancelText: '我知道了',
    okText: '去查看',
    okAction: () => void RouterUtils.skipRouter(RouterUrl.EnterPriseVehicleManagementRouter, {index: 1}),
  });
  return false;
};
