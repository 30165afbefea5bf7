import {onEvent} from '../../../core/tracking/Tracking';
import {orderOrigin} from '../../common/orderOrigin';
import type {UIPickData} from '../../common/pick/UIPickData';

interface UsedForm {
  record: UIPickData;
  openedAt: number;
}

/** 'pick' is the press, 'check' follows before the sections are asked, and 'complete' once none has refused. */
export type TrackedAction = 'back' | 'service' | 'pick' | 'check' | 'complete' | 'premium';

/** Tells the usage records what the user does on a form. */
export type Usage = (action: TrackedAction, form: UsedForm) => void;

type Elements = Partial<Record<TrackedAction, [pageId: string, tableId: string][]>>;

/** The element whose records tell how long the user took. */
const TIMED = 'UIButton/onClickPick';

/** The pages whose records name the order in small letters. */
const NEWER_PAGES = ['qdy', 'yjy', 'zcbj'];

/** The pages and elements whose records also tell how the user came to the order. */
const TELL_WAY = ['qdy', 'qdy_qrqd', 'qdy_wyjj', 'yjy', 'yjy_tjqwyj'];

/** What the record of a newer page, or of an element there, carries. */
export const orderParams = (id: string, {orderId}: UIPickData) => ({
  orderid: orderId,
  ...(TELL_WAY.includes(id) && orderOrigin.get()),
});

export const usage =
  (elements: Elements): Usage =>
  (action, {record, openedAt}) => {
    for (const [pageId, tableId] of elements[action] ?? []) {
      const requestParam = NEWER_PAGES.includes(pageId)
        ? orderParams(tableId, record)
        : {orderId: record.orderId, ...(tableId === TIMED && {time: Date.now() - openedAt})};
      onEvent({pageId, tableId, requestParam});
    }
  };

export const carrierUsage = usage({
  back: [['qdy', 'qdy_fh']],
  service: [['qdy', 'qdy_kf']],
  pick: [['qdy', 'qdy_qrqd']],
  check: [['OrderCyrPickingPage', 'picking']],
  premium: [['qdy', 'qdy_wyjj']],
});

export const ownerUsage = usage({
  back: [['OrderBossPickingPage', 'back']],
  check: [['OrderBossPickingPage', 'picking']],
});

export const enterpriseUsage = usage({
  back: [['OrderCysPickingPage', 'pick_detail_back']],
  pick: [['OrderCysPickingPage', 'UIButton/onClickPick']],
  check: [['OrderCysPickingPage', 'picking']],
});
