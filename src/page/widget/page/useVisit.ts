import {useEffect, useEffectEvent} from 'react';
import {onPageEvent} from '../../../core/tracking/Tracking';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';

/** Counts for how long something shows: a screen, or a dialog that the usage records call a page. */
export const useVisit = (pageId?: string, requestParam?: TrackingParams) => {
  const tell = useEffectEvent((phase: 0 | 1) =>
    onPageEvent({pageId: pageId ?? '', requestParam}, true, phase),
  );
  useEffect(() => {
    if (!pageId) return undefined;
    tell(0);
    return () => tell(1);
  }, [pageId]);
};
