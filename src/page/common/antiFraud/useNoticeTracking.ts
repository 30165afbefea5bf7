import {onEvent} from '../../../core/tracking/Tracking';
import {useVisit} from '../../widget/page/useVisit';
import {orderOrigin} from '../orderOrigin';

interface NoticeElements {
  pageId: string;
  /** One for each address; the last one also stands for all that follow. */
  addresses: string[];
  back: string;
  confirm: string;
}

/** By the step of the order. The other steps are not tracked. */
const steps: Record<string, NoticeElements | undefined> = {
  '1': {
    pageId: 'qdy_fzptstc',
    addresses: ['qdy_fzptstc_xhdzxx'],
    back: 'qdy_fzptstc_fhwzkkdz',
    confirm: 'qdy_fzptstc_tywyqrgdz',
  },
  '2': {
    pageId: 'yjy_fzpts',
    addresses: ['yjy_fzpts_a', 'yjy_fzpts_b', 'yjy_fzpts_c'],
    back: 'yjy_fzpts_fh',
    confirm: 'yjy_fzpts_ty',
  },
};

/** Reports the address notice as a page of its own. Returns a function that reports the clicks on it. */
export const useNoticeTracking = (selectNode: string, orderId?: string) => {
  const elements = steps[selectNode];

  useVisit(elements?.pageId, {orderid: orderId, ...orderOrigin.get()});

  const click = (tableId: (elements: NoticeElements) => string) => {
    if (elements) {
      onEvent({pageId: elements.pageId, tableId: tableId(elements), requestParam: {orderid: orderId}});
    }
  };

  return {
    addressPressed: (position: number) =>
      click(({addresses}) => addresses[Math.min(position, addresses.length - 1)]),
    backPressed: () => click(({back}) => back),
    confirmPressed: () => click(({confirm}) => confirm),
  };
};
