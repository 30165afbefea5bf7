import {transport} from './host/transport';

const jsError = ({name, message, stack}: Error, isFatal: boolean) => ({
  type: 'js_error',
  name,
  message,
  stack,
  isFatal,
});

/** Anything can be thrown; what is no error object is reported as it is. */
const normalizeError = (value: unknown, isFatal: boolean) =>
  value instanceof Error
    ? jsError(value, isFatal)
    : {
        type: 'promise_rejection',
        message: typeof value === 'string' ? value : JSON.stringify(value),
        raw: value,
      };

const ensureError = (reason: unknown) =>
  reason instanceof Error ? reason : new Error(typeof reason === 'string' ? reason : JSON.stringify(reason));

const post = (makeRecord: () => unknown) => {
  try {
    transport.postException(JSON.stringify(makeRecord()));
  } catch {
    // A report about a failed report would fail as well.
  }
};

export const reportError = (value: unknown, isFatal = false) => post(() => normalizeError(value, isFatal));

export const reportRejection = (reason: unknown) => post(() => jsError(ensureError(reason), false));

/** Reports an error that keeps the screens from being drawn. */
export const reportRenderFailure = (value: unknown) =>
  post(() =>
    value instanceof Error ? {name: value.name, message: value.message, stack: value.stack} : value,
  );
