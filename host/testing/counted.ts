import {host} from './host';

/** The usage records of an element, such as "UploadReceipt_back". */
export const counted = (tableId: string) =>
  host
    .called('UITrackingPostAction.onEvent')
    .filter(([record]) => (record as {tableId?: string}).tableId === tableId);
