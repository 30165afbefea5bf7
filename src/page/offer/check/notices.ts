import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {onEvent} from '../../../core/tracking/Tracking';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import type {Pick, PickStep} from '../../pick/check/Pick';
import {when} from '../../pick/check/Pick';
import {ReqBiddingCount} from '../form/bidRequests';

const {ACTION_OFFER, ACTION_OFFER_AGAIN} = PickSourceTools;

/** The user's first bid on the order. */
export const isNew = ({record}: Pick) => record.action === ACTION_OFFER;
/** The user changes the bid that stands. */
export const isChange = ({record}: Pick) => record.action === ACTION_OFFER_AGAIN;
/** The user bids for the first time, or again after he took his bid back: the deal is made anew. */
export const isFresh = (pick: Pick) => !isChange(pick);
export const isRepeated = (pick: Pick) => isFresh(pick) && !isNew(pick);

/** A user who bids again may have to know something first. With `cancel` he can then do without the bid. */
export const bidCount =
  ({cancel}: {cancel?: string} = {}): PickStep =>
  async run => {
    const count = await run.load(new ReqBiddingCount({orderId: run.form.record.orderId}));
    if (count?.canRebidFlag !== '0') return Boolean(count);
    return run.ask({msg: count.resultMsg, cancel, ok: '我知道了'});
  };

class TimeConflict extends ResultData {
  haveSelfBidding = '';
  haveBossBidding = '';
}

class ReqExpectTimeConflict extends service(
  'oms-app/order/bidding/queryWhetherExpectTimeConflict',
  {orderId: text},
  TimeConflict,
) {}

/** The user may have bid on other cargo of about the same time. Batch orders have no time of their own. */
export const timeConflict = when(
  ({record}) => !record.batchType,
  async run => {
    const {record, driverId} = run.form;
    const {orderId} = record;
    const conflict = await run.load(new ReqExpectTimeConflict({orderId}));
    if (!conflict) return false;
    if (conflict.haveSelfBidding !== '1' && conflict.haveBossBidding !== '1') return true;
    return run.ask({
      msg: '您有相近时间段内货源，请您确认是否继续报价。',
      cancel: '返回',
      onCancel: () => OrderPickReactExtension.jumpToOrder(),
      ok: '继续报价',
      onOk: () => {
        // Counted for carriers only, who have no driver to choose.
        if (driverId !== undefined) return;
        onEvent({pageId: 'OrderCyrOfferPage', tableId: 'dialog_tv_postoffer', requestParam: {orderId}});
      },
    });
  },
);
