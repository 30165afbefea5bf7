/*
 * Reports a page's uncaught errors, by message where there is no error object, and its unhandled
 * rejections.
 */
import {reportError, reportRejection} from './errorReport';

window.addEventListener('error', event => reportError(event.error ?? event.message));
window.addEventListener('unhandledrejection', event => reportRejection(event.reason));
