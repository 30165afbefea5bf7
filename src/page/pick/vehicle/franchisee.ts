import {ResultData} from '../../../core/http/ResultData';
import {service, text, texts} from '../../../core/http/service';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';

class RspQueryCheckFranchiseesBlack extends ResultData {
  isFranchiseesBlack = '';
}

/** Whether a franchisee bars the vehicle or the driver from the order. */
export class ReqQueryCheckFranchiseesBlack extends service(
  'oms-app/carrier/common/queryCheckFranchiseesBlack',
  {orderId: text, ...texts('plateNumber', 'driverUserId')},
  RspQueryCheckFranchiseesBlack,
) {}

export const BARRED = '该车辆被加盟商限制承运，请选择其他车辆';

/** Whether no franchisee bars them. Otherwise the user has been told. */
export const isLetIn = async (page: BaseCommPage, driving: ReqQueryCheckFranchiseesBlack['params']) => {
  const check = await load(page, new ReqQueryCheckFranchiseesBlack(driving));
  const isBarred = check?.isFranchiseesBlack === '1';
  if (isBarred) page._showMsgDialog(BARRED);
  return Boolean(check) && !isBarred;
};
