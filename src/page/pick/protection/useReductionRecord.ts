import {useEffect} from 'react';
import {onEvent} from '../../../core/tracking/Tracking';
import {useForm} from '../form/FormContext';

/** Records that a protection costs less by the platform's own reduction. */
export const useReductionRecord = (pageId: string, proActId = '') => {
  const {record, source} = useForm();
  const {orderId} = record;
  useEffect(() => {
    if (proActId) onEvent({pageId, tableId: `${pageId}${source}`, requestParam: {orderId, proActId}});
  }, [orderId, pageId, proActId, source]);
};
