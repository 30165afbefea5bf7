// Runs a release bundle in Node as the host app would on a phone, with stand-ins for React Native's native side: it
// starts with a screen and then opens the further ones, each once the views of the last one hold the awaited text.
// Prints what each of them took.
//
//   node scripts/phone.mjs BUNDLE PAGE TEXT [PAGE TEXT ...] [--compiled FILE | --count]
//
// A phone gets the bundle compiled. The first run with --compiled writes that file, later ones use it. With --count the
// run is slow, but tells how much code it took, which is the same each time: all characters that ran, as often as they did.
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {Session} from 'node:inspector';
import {parseArgs} from 'node:util';
import vm from 'node:vm';

const {values: options, positionals} = parseArgs({
  allowPositionals: true,
  options: {compiled: {type: 'string'}, count: {type: 'boolean'}},
});
const [bundleFile, ...names] = positionals;
const cachedData =
  options.compiled && existsSync(options.compiled) ? readFileSync(options.compiled) : undefined;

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
  NativeDOMCxx: {linkRootNode: () => ({}), measure: nothing},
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
    if (set.flatMap(textsOf).includes(awaited?.text)) showed();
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

/** Counts the code that runs from now on. Returns what tells the modules and characters since the last time. */
function countCode() {
  let modules = 0;
  // The bundle defines each of its modules through this global, which it sets itself.
  let define;
  const counted = (evaluate, ...rest) =>
    define(
      (...args) => {
        modules++;
        evaluate(...args);
      },
      ...rest,
    );
  const set = value => {
    define = value;
  };
  Object.defineProperty(phone, '__d', {get: () => counted, set});

  const session = new Session();
  session.connect();
  session.post('Profiler.enable');
  session.post('Profiler.startPreciseCoverage', {callCount: true, detailed: true});
  return () => {
    const taken = {modules, characters: 0};
    modules = 0;
    session.post('Profiler.takePreciseCoverage', (_error, {result}) => {
      const functions = result.flatMap(script => (script.url === bundleFile ? script.functions : []));
      const ranges = functions.flatMap(each => each.ranges);
      ranges.sort((a, b) => a.startOffset - b.startOffset || b.endOffset - a.endOffset);
      // Each range ran as often as it says, but for those that lie in it.
      const around = [];
      for (const range of ranges) {
        while (around.length && around.at(-1).endOffset <= range.startOffset) around.pop();
        const outer = around.at(-1)?.count ?? 0;
        taken.characters += (range.count - outer) * (range.endOffset - range.startOffset);
        around.push(range);
      }
    });
    return taken;
  };
}

const takeCount = options.count ? countCode() : nothing;
const script = new vm.Script(readFileSync(bundleFile, 'utf8'), {filename: bundleFile, cachedData});

const results = [];
let awaited;

function open() {
  const [page, text] = names.splice(0, 2);
  takeCount();
  awaited = {page, text, since: performance.now()};
  if (results.length) {
    callable.RCTDeviceEventEmitter().emit('NativeEventBus', {eventName: 'pageToJumpKey', page, data: '{}'});
  } else {
    script.runInContext(phone);
    callable.AppRegistry().runApplication('ReactHost', {rootTag: 1, initialProps: {page}});
  }
}

function showed() {
  const milliseconds = performance.now() - awaited.since;
  results.push({page: awaited.page, milliseconds, ...takeCount()});
  awaited = undefined;
  // The user looks at a screen before he opens the next one.
  if (names.length) return void setTimeout(open, 100);
  if (options.compiled && !cachedData) writeFileSync(options.compiled, script.createCachedData());
  print(JSON.stringify(results));
  process.exit();
}

setTimeout(() => fail(`${bundleFile} never showed "${awaited.text}" on ${awaited.page}.`), 10_000);
open();
