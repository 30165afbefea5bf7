import {reportError, reportRejection} from './errorReport';

interface RejectionTracker {
  (options: {allRejections: boolean; onUnhandled: (id: number, reason: unknown) => void}): void;
}

// The earlier handler would end the process on a fatal error. A driver keeps the screen, and with it what he typed.
ErrorUtils.setGlobalHandler(reportError);

// Hermes brings its own promises; on other engines React Native uses this package's.
const {HermesInternal: hermes} = globalThis as {
  HermesInternal?: {enablePromiseRejectionTracker?: RejectionTracker};
};
const trackRejections: RejectionTracker =
  hermes?.enablePromiseRejectionTracker ?? require('promise/setimmediate/rejection-tracking').enable;
trackRejections({allRejections: true, onUnhandled: (_id, reason) => reportRejection(reason)});
