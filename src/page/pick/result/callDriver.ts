/*
 * Gives a boss two ways to reach the driver of an order: a phone call after a confirmation, or a
 * shared mini program page that carries the orderId.
 */
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {NumUtil} from '../../../core/utils/NumUtil';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';

export const callDriver = async (page: BaseCommPage, mobile?: string) => {
  if (!mobile) {
    Method.showToast('未获取到司机联系电话');
    return;
  }
  // The dialog shows the number only in the form hideMobile returns; the full number is dialled
  // after a yes.
  const calls = await page.ask({
    title: '司机联系电话',
    msg: NumUtil.hideMobile(mobile),
    cancel: '取消',
    ok: '立即拨打',
  });
  if (calls) Method.callPhone(mobile);
};

/** The platform's own mini program, in which drivers see their waybills. */
const MINI_PROGRAM = 'gh_waybill';

export const shareWithDriver = (orderId = '', title = '') =>
  Method.transferNativeMethod('CommonReactNativeExtension', 'openSharXWMimi', {
    url: http.webUrl(),
    path: `packageWayBill/wayBillDetails/wayBillDetails?orderId=${orderId}&formType=1`,
    appSmallId: MINI_PROGRAM,
    title,
    drawable: 'icon_wx_min_boss_look',
  });
