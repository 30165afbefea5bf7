import {transport} from '../host/transport';
import {dateFormat} from '../utils/DateUtils';
import {PageParamStore, type TrackingParams} from './PageParamStore';

interface TrackingRecord {
  pageId: string;
  /** The element; a page's own records do without. */
  tableId?: string;
  /** Without it, the record tells of a click. */
  event?: '' | 'view' | 'click' | 'exposure' | 'duration';
  requestParam?: TrackingParams;
}

/** Reports what the user does with an element of a page. */
export const onEvent = (record: TrackingRecord) => {
  const {pageId, event, requestParam} = record;
  if (event === 'view') {
    PageParamStore.setParams(pageId, requestParam);
    send(pageRecord(record));
  } else {
    send({
      ...record,
      event: event || 'click',
      requestParam: {...PageParamStore.getParams(pageId), ...requestParam},
    });
  }
};

/** Reports that a page is shown (phase 0) or left (phase 1). Only `withDuration` gives leaving a record of its own kind. */
export const onPageEvent = (record: TrackingRecord, withDuration: boolean, phase: 0 | 1) => {
  const {pageId, requestParam} = record;
  PageParamStore.setParams(pageId, requestParam);
  if (withDuration && phase === 1) {
    const duration = Math.max(0, Date.now() - PageParamStore.getEnterTime(pageId));
    send({...pageRecord(record), event: 'duration', eventDuration: String(duration)});
    PageParamStore.clear(pageId);
  } else {
    send({...pageRecord(record), event: 'view'});
  }
};

const pageRecord = (record: TrackingRecord) => ({
  ...record,
  tableId: record.tableId || record.pageId,
  setupTime: dateFormat(PageParamStore.getEnterTime(record.pageId), 'YYYY-MM-DD HH:mm:ss'),
  requestParam: PageParamStore.getParams(record.pageId),
});

const send = (record: object) => {
  // An older host lacks the operation. Usage records are not worth an error report for each tap.
  transport.transferNativeMethod('UITrackingPostAction', 'onEvent', {...record}).catch(() => {});
};
