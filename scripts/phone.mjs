// Runs a release bundle in Node as the host app would on a phone, with stand-ins for React Native's native side,
// until the views that it hands over hold the awaited text. Prints what that took.
//
//   node scripts/phone.mjs BUNDLE PAGE TEXT [COMPILED]
//
// A phone gets the bundle compiled. The first run with the name of a file COMPILED writes it, later ones use it.
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import vm from 'node:vm';

const [bundleFile, page, awaitedText, compiledFile] = process.argv.slice(2);
const cachedData = compiledFile && existsSync(compiledFile) ? readFileSync(compiledFile) : undefined;

// React Native replaces the console's functions.
const print = console.log.bind(console);
const fail = reason => {
  print(reason);
  process.exit(1);
};
const nothing = () => {};

const window = {width: 360, height: 800, scale: 3, fontScale: 1};
const initialWindowMetrics = {
  frame: {x: 0, y: 0, width: window.width, height: window.height},
  insets: {top: 24, right: 0, bottom: 0, left: 0},
};

/** A native module whose operations do nothing. */
const silent = (known = {}) =>
  new Proxy({getConstants: () => ({}), ...known}, {get: (target, name) => target[name] ?? nothing});

const nativeModules = {
  DeviceInfo: {getConstants: () => ({Dimensions: {window, screen: window}})},
  ExceptionsManager: {reportException: ({message, stack}) => fail(`${message}\n${JSON.stringify(stack)}`)},
  NativeDOMCxx: {linkRootNode: () => ({})},
  NativeMicrotasksCxx: {queueMicrotask},
  NativePerformanceCxx: null,
  NativeReactNativeFeatureFlagsCxx: {},
  OpenNativeModule: silent({
    getStringExtra: () => '',
    postException: report => report.includes('"stack"') && fail(report),
  }),
  PlatformConstants: {getConstants: () => ({Version: 34, reactNativeVersion: {}})},
  RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics})},
};
const nativeModule = name => (name in nativeModules ? nativeModules[name] : silent());

const textsOf = ({props, children}) => [props.text, ...children.flatMap(textsOf)];

/** Keeps the views as plain records, as the native side does before it lays them out. */
const nativeFabricUIManager = {
  createNode: (_tag, _name, _root, props) => ({props: {...props}, children: []}),
  cloneNodeWithNewChildren: ({props}) => ({props, children: []}),
  cloneNodeWithNewProps: ({props, children}, changes) => ({props: {...props, ...changes}, children}),
  cloneNodeWithNewChildrenAndProps: ({props}, changes) => ({props: {...props, ...changes}, children: []}),
  appendChild: (node, child) => node.children.push(child),
  createChildSet: () => [],
  appendChildToSet: (set, child) => set.push(child),
  completeRoot: (_root, set) => {
    if (set.flatMap(textsOf).includes(awaitedText)) finish();
  },
  registerEventHandler: nothing,
  unstable_getCurrentEventPriority: () => 16,
  unstable_DefaultEventPriority: 16,
};

const callable = {};
const phone = vm.createContext({
  console: {...console, log: nothing},
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  requestAnimationFrame: callback => setTimeout(callback, 16),
  cancelAnimationFrame: clearTimeout,
  HermesInternal: {hasPromise: () => true, enablePromiseRejectionTracker: nothing},
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, load) => (callable[name] = load),
  __turboModuleProxy: nativeModule,
  nativeModuleProxy: new Proxy({}, {get: (_target, name) => nativeModule(name)}),
  nativeFabricUIManager,
});
phone.global = phone;

let moduleCount = 0;
const counted =
  define =>
  (evaluate, ...rest) =>
    define(
      (...args) => {
        moduleCount++;
        evaluate(...args);
      },
      ...rest,
    );
if (!cachedData) {
  // The bundle defines each of its modules through this global, which it sets itself.
  let define;
  const set = value => {
    define = counted(value);
  };
  Object.defineProperty(phone, '__d', {get: () => define, set});
}

const script = new vm.Script(readFileSync(bundleFile, 'utf8'), {filename: bundleFile, cachedData});

const start = performance.now();
const finish = () => {
  const milliseconds = performance.now() - start;
  if (compiledFile && !cachedData) writeFileSync(compiledFile, script.createCachedData());
  print(JSON.stringify({milliseconds, moduleCount}));
  process.exit();
};
setTimeout(() => fail(`${bundleFile} never showed "${awaitedText}" on ${page}.`), 10_000);

script.runInContext(phone);
callable.AppRegistry().runApplication('ReactHost', {rootTag: 1, initialProps: {page}});
