/*
 * Answers React Native's requests for native modules by name when no phone is there. A few names
 * carry values, such as the window size shared with the view records; other names get a proxy
 * whose operations do nothing, and errors that the app reports reach `fail`.
 */
import {window} from './views.mjs';

const nothing = () => {};

const initialWindowMetrics = {
  frame: {x: 0, y: 0, width: window.width, height: window.height},
  insets: {top: 24, right: 0, bottom: 0, left: 0},
};

/** A native module whose operations do nothing. */
const silent = (known = {}) =>
  new Proxy({getConstants: () => ({}), ...known}, {get: (target, name) => target[name] ?? nothing});

/** React Native's native modules by name, and the host's. `fail` gets the errors of the app. */
export function nativeModules(hostModule, fail) {
  // A report without a stack is dropped here and does not count as a failure.
  const postException = report => report.includes('"stack"') && fail(report);
  const known = {
    DeviceInfo: {getConstants: () => ({Dimensions: {window, screen: window}})},
    ExceptionsManager: {
      reportException: ({message, stack}) => fail(`${message}\n${JSON.stringify(stack)}`),
    },
    NativeDOMCxx: {linkRootNode: () => ({}), measure: nothing},
    NativeMicrotasksCxx: {queueMicrotask},
    NativePerformanceCxx: null,
    NativeReactNativeFeatureFlagsCxx: {},
    OpenNativeModule: hostModule
      ? Object.assign(hostModule, {postException})
      : silent({getStringExtra: () => '', postException}),
    PlatformConstants: {getConstants: () => ({Version: 34, reactNativeVersion: {}})},
    RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics})},
  };
  // `in` keeps the null of NativePerformanceCxx; `??` would replace it with a silent module.
  return name => (name in known ? known[name] : silent());
}
