/*
 * Checks what lands in the host's reports when script code throws, or a promise is rejected with
 * nobody to handle it. Importing AppGlobals installs the global handler; the tests then fetch that
 * handler and call it directly, so nothing has to crash for real. The rejection tests load the
 * module again for each engine, because it chooses its tracker once, while loading.
 */
import {host} from '../../host/testing/host';
import './AppGlobals';

const reported = () => host.reports.map(report => JSON.parse(report));
const throwUncaught = ErrorUtils.getGlobalHandler();

test('an uncaught error is reported and ends nothing', () => {
  throwUncaught(new TypeError('no order'), true);
  expect(reported()).toEqual([
    {
      type: 'js_error',
      name: 'TypeError',
      message: 'no order',
      stack: expect.stringContaining('no order'),
      isFatal: true,
    },
  ]);
});

test.each([
  ['broken', 'broken'],
  [{code: 1}, '{"code":1}'],
])('%j that was thrown is reported as it is', (raw, message) => {
  throwUncaught(raw, true);
  expect(reported()).toEqual([{type: 'promise_rejection', message, raw}]);
});

test('a value that cannot be reported raises nothing', () => {
  const circular: {self?: object} = {};
  circular.self = circular;
  // JSON cannot express a circular value. The handler must swallow that failure, or reporting one
  // error would raise another.
  throwUncaught(circular);
  expect(host.reports).toEqual([]);
});

describe.each(['Hermes', 'another engine'])('an unhandled rejection on %s', engine => {
  const reject = (reason: unknown) => {
    // A fresh module registry makes AppGlobals choose its tracker again, and lets the tracker and
    // the rejecting promise share one copy of the package.
    jest.isolateModules(() => {
      const tracking = require('promise/setimmediate/rejection-tracking');
      const hermes = engine === 'Hermes' && {enablePromiseRejectionTracker: tracking.enable};
      Object.assign(globalThis, {HermesInternal: hermes || undefined});
      require('./AppGlobals');
      require('promise/setimmediate/es6-extensions').reject(reason);
    });
    // The tracker waits on a timer before it calls a rejection unhandled, so the fake clock must
    // run out before the reports are read.
    jest.runAllTimers();
  };

  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  test.each([
    [new TypeError('no order'), 'TypeError', 'no order'],
    ['broken', 'Error', 'broken'],
    [{code: 1}, 'Error', '{"code":1}'],
    [undefined, 'Error', ''],
  ])('is reported once as an error: %p', (reason, name, message) => {
    reject(reason);
    expect(reported()).toEqual([
      {type: 'js_error', name, message, stack: expect.any(String), isFatal: false},
    ]);
  });
});
