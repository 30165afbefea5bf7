import {ResultData} from '../../core/http/ResultData';
import {service, text} from '../../core/http/service';
import {TextUtils} from '../../core/utils/TextUtils';
import {type ExchangeOptions, quiet} from '../widget/page/exchange';
import type {Step} from '../widget/page/Run';

class ClaimLimit extends ResultData {
  /** 1: a claim on the waybill is being handled. */
  claimLimit?: number | string;
  confirmMsg?: string;
}

class ReqClaimLimit extends service(
  '/wo-app/order/breach/checkOrderClaimLimit',
  {orderId: text},
  ClaimLimit,
) {}

class ReqReleaseClaimLimit extends service(
  '/wo-app/order/breach/releaseOrderClaimLimit',
  {orderId: text},
  ResultData,
) {}

const checkOrderClaimLimit = (orderId?: string) => new ReqClaimLimit({orderId});
const releaseOrderClaimLimit = (orderId?: string) => new ReqReleaseClaimLimit({orderId});

/** Before a waybill is cancelled: asks whether to do so while a claim on it is being handled. */
export const mayCancel =
  (orderId?: string, refused: ExchangeOptions['refused'] = 'dialog'): Step =>
  async run => {
    // Without an answer it goes on: the service looks again itself.
    const reply = await run.query(checkOrderClaimLimit(orderId), quiet);
    if (!reply?.isSuccess() || !TextUtils.equals(reply.data.claimLimit, '1')) return true;
    const isSure = await run.ask({
      msg: reply.data.confirmMsg || '当前运单正在理赔中，建议理赔完成后操作，请确认是否继续取消运单？',
      cancel: '暂不处理',
      ok: '确认取消运单',
    });
    return isSure && Boolean(await run.submit(releaseOrderClaimLimit(orderId), {refused}));
  };
