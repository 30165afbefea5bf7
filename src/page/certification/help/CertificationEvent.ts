import {onEvent} from '../../../core/tracking/Tracking';

/** The page of each licence, as the host counts it. */
const pages: Record<string, string> = {
  '1': 'sfzscy',
  '2': 'jszscy',
  '3': 'clrz_cyzgz',
  '4': 'clrz_xsz',
  '5': 'clrz_qyxsz',
  '6': 'clrz_gcxsz',
  '7': 'clrz_dlysz',
  '8': 'clrz_cxlp',
  '9': 'clrz_dlysjyxkz',
  '10': 'clrz_rchy',
};

export const licenceEvents = {
  back: 2,
  customerService: 3,
  guide: 4,
  submit: 5,
  uploads: 6,
  timeOut: 7,
} as const;
type LicenceEvent = (typeof licenceEvents)[keyof typeof licenceEvents];

const elements: Record<LicenceEvent, string> = {
  2: 'fh',
  3: 'lxkf',
  4: 'czzy',
  5: 'tjscan',
  6: 'djscan',
  7: 'exc',
};

const exceptions: Partial<Record<LicenceEvent, string>> = {
  6: 'upload_repeat_exception',
  7: 'page_timeout_exception',
};

export const CertificationEvent = {
  /** Counts what the user does with a licence. One without a page of its own is not counted. */
  onEvent21088(scope: string, event: LicenceEvent, timeout?: string) {
    const pageId = pages[scope];
    if (!pageId) return;
    const element = scope === '2' && event === licenceEvents.submit ? 'bcan' : elements[event];
    const exception = exceptions[event];
    onEvent({
      pageId,
      tableId: `${pageId}_${element}`,
      event: 'click',
      requestParam: exception ? {[exception]: 1, timeout_value: timeout} : undefined,
    });
  },
};
