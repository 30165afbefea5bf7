import {vehicleOwner} from '../check/approval';
import {delist, type Refusal} from '../check/delist';
import {ReqBigCarrierHugeOrderDelist, type RspEOrderID} from '../check/delistRequests';
import {earnestMoney} from '../check/earnestMoney';
import {cargoPolicy} from '../check/money';
import {mobileLimit} from '../check/notices';
import {certificate, transport, vehicleSubject} from '../check/papers';
import type {Pick} from '../check/Pick';
import {sendFields} from '../check/sendFields';
import {queryCheckWeightIsOut} from '../check/weight';

/** A container order is always taken in part, with neither coupons nor protections. How it was found is not told. */
const containerDelist = (pick: Pick) =>
  new ReqBigCarrierHugeOrderDelist({...sendFields(pick), delistMethod: undefined});

const refusal: Refusal<RspEOrderID> = reply =>
  reply.getCode() === 'OD023058' ? {title: '', msg: reply.getMsg(), cancel: '取消'} : undefined;

/** A logistics enterprise takes boxes of a container order. */
export const OrderCysContainerPickingDto = () => [
  mobileLimit,
  vehicleSubject,
  certificate(),
  cargoPolicy({notice: {title: '温馨提示', ok: '我知道了'}}),
  transport({title: '温馨提示'}),
  vehicleOwner(),
  earnestMoney({takesCoupon: () => false}),
  queryCheckWeightIsOut,
  delist(containerDelist, {refusal}),
];
