import {useEffect, useState} from 'react';
import {onEvent} from '../../../core/tracking/Tracking';

/** The screen that shows the card: 1 after a pick, 3 after a receipt, 4 the exclusive recommendations. */
const pages = {1: 'qdjg', 3: 'xhcgy', 4: 'wyzhy'};

type ExposureType = keyof typeof pages;

/** Reports once that the user has seen the order. */
export const useExposure = (orderId?: string, type?: ExposureType) => {
  const [seen] = useState({orderId, type});

  useEffect(() => {
    if (!seen.orderId) return;
    onEvent({pageId: 'SourceExclusivePage', tableId: 'showGoodSourceRecommendItemView'});
    const pageId = seen.type && pages[seen.type];
    if (pageId) {
      onEvent({
        pageId,
        tableId: `${pageId}_ydkw`,
        event: 'exposure',
        requestParam: {orderid: seen.orderId},
      });
    }
  }, [seen]);
};
