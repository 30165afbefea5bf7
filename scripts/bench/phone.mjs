// Runs a release bundle in Node as the host app would on a phone, with stand-ins for React Native's native side,
// until the views that it hands over hold the awaited text. Prints what that took.
//
//   node phone.mjs first|again BUNDLE PAGE TEXT
//
// The first run counts the evaluated modules and keeps the compiled script, as a phone gets compiled bytecode.
import {readFileSync, writeFileSync} from 'node:fs';
import vm from 'node:vm';

const [run, bundleFile, page, awaitedText] = process.argv.slice(2);
const isFirstRun = run === 'first';
const compiledFile = `${bundleFile}.compiled`;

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

const nativeModules = {
  DeviceInfo: {getConstants: () => ({Dimensions: {window, screen: window}})},
  ExceptionsManager: {reportException: ({message, stack}) => fail(`${message}\n${JSON.stringify(stack)}`)},
  NativeAnimatedModule: new Proxy({}, {get: () => nothing}),
  NativeDOMCxx: {linkRootNode: () => ({})},
  NativeMicrotasksCxx: {queueMicrotask},
  NativeReactNativeFeatureFlagsCxx: {},
  OpenNativeModule: new Proxy({postException: fail}, {get: (known, name) => known[name] ?? (() => '')}),
  PlatformConstants: {getConstants: () => ({Version: 34, reactNativeVersion: {}})},
  RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics})},
  SourceCode: {getConstants: () => ({scriptURL: 'file:///index.bundle'})},
  StatusBarManager: {getConstants: () => ({HEIGHT: initialWindowMetrics.insets.top})},
};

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
  __turboModuleProxy: name => nativeModules[name],
  nativeModuleProxy: nativeModules,
  nativeFabricUIManager,
});
phone.global = phone;

let moduleCount = 0;
const counted =
  define =>
  (evaluate, ...rest) =>
    define((...args) => {
      moduleCount++;
      evaluate(...args);
    }, ...rest);
if (isFirstRun) {
  // The bundle defines each of its modules through this global, which it sets itself.
  let define;
  Object.defineProperty(phone, '__d', {get: () => define, set: value => (define = counted(value))});
}

const script = new vm.Script(readFileSync(bundleFile, 'utf8'), {
  filename: bundleFile,
  cachedData: isFirstRun ? undefined : readFileSync(compiledFile),
});

const start = performance.now();
const finish = () => {
  const milliseconds = performance.now() - start;
  if (isFirstRun) writeFileSync(compiledFile, script.createCachedData());
  print(JSON.stringify(isFirstRun ? {moduleCount} : {milliseconds}));
  process.exit();
};
setTimeout(() => fail(`${bundleFile} never showed "${awaitedText}" on ${page}.`), 10_000);

script.runInContext(phone);
callable.AppRegistry().runApplication('ReactHost', {rootTag: 1, initialProps: {page}});
