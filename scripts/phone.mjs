// Runs a release bundle in Node as the host app would on a phone, with stand-ins for React Native's native side, and does
// there what a user does. Prints what each step took.
//
//   node scripts/phone.mjs BUNDLE STEPS [--host FILE] [--compiled FILE | --count]
//
// STEPS are JSON. A step ends when the screen has the text that it `shows`, and stays as it is:
//
//   {"open": "TestPage", "shows": "测试页面"}   The first starts the app. With `data`, or the sample data of the host.
//   {"type": "12.5", "shows": "12.5"}           into the last text field, key by key
//   {"scrolls": true, "shows": "没有更多了"}     to the end of the list, as often as it takes
//
// The host is a module with `startHost` and `startData`; without one it answers nothing. A phone gets the bundle compiled:
// the first run with --compiled writes that file, later ones use it. With --count the run is slow, but tells how much code
// it took, which is the same each time: all characters that ran, as often as they did.
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';
import {pathToFileURL} from 'node:url';
import {parseArgs} from 'node:util';
import vm from 'node:vm';
import {countCode} from './phone/countCode.mjs';
import {nativeModules} from './phone/nativeModules.mjs';
import {nativeViews} from './phone/views.mjs';

/** A screen that has not changed for that long has come to rest. After a typed text it may act only once the user pauses. */
const REST_MS = 150;
const PAUSE_MS = 1000;
const KEY_MS = 100;
const LATEST_MS = 30_000;

const {values: options, positionals} = parseArgs({
  allowPositionals: true,
  options: {host: {type: 'string'}, compiled: {type: 'string'}, count: {type: 'boolean'}},
});
const [bundleFile, steps] = positionals;
const cachedData =
  options.compiled && existsSync(options.compiled) ? readFileSync(options.compiled) : undefined;

// React Native replaces the console's functions.
const print = console.log.bind(console);
const fail = reason => {
  print(reason);
  process.exit(1);
};
const nothing = () => {};

/** Milliseconds that this process has computed, whatever else the machine does. */
const computed = () => {
  const {user, system} = process.cpuUsage();
  return (user + system) / 1000;
};

/** What the stand-in for the native side took of it. */
let aside = 0;
/** When the screen last changed: by the clock, and by what the app had computed. */
let changed = {at: 0, computed: 0};
const views = nativeViews(layOut => {
  const before = computed();
  changed = {at: performance.now(), computed: before - aside};
  layOut();
  aside += computed() - before;
});

const callable = {};
const deliver = event => callable.RCTDeviceEventEmitter().emit('NativeEventBus', event);
const host = options.host && (await import(pathToFileURL(path.resolve(options.host))));
const nativeModule = nativeModules(host?.startHost(deliver).module, fail);

const phone = vm.createContext({
  console: {...console, log: nothing, warn: nothing},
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
  nativeFabricUIManager: views.manager,
});
phone.global = phone;

const takeCount = options.count ? countCode(phone, bundleFile) : nothing;
const script = new vm.Script(readFileSync(bundleFile, 'utf8'), {filename: bundleFile, cachedData});

let isStarted = false;
const act = async ({open: page, data = host?.startData(page) ?? {}, type = '', scrolls}) => {
  for (let keys = 1; keys <= type.length; keys++) {
    views.type(type.slice(0, keys));
    await wait(KEY_MS);
  }
  if (type) return;
  if (scrolls) return views.scrollToEnd();
  const text = typeof data === 'string' ? data : JSON.stringify(data);
  if (isStarted) return deliver({eventName: 'pageToJumpKey', page, data: text});
  isStarted = true;
  script.runInContext(phone);
  callable.AppRegistry().runApplication('ReactHost', {rootTag: 1, initialProps: {page, data: text}});
};

/** Until the screen has the awaited text and has come to rest. A list needs some scrolling until its end shows. */
const settle = async step => {
  const rest = step.type ? PAUSE_MS : REST_MS;
  const latest = performance.now() + LATEST_MS;
  for (let acted = performance.now(); ; await wait(REST_MS / 4)) {
    const now = performance.now();
    if (now > latest) fail(`${bundleFile} never had "${step.shows}": ${JSON.stringify(step)}`);
    if (now - Math.max(acted, changed.at) < rest) continue;
    if (views.texts().includes(step.shows)) return;
    if (step.scrolls) {
      await act(step);
      acted = now;
    }
  }
};

const results = [];
for (const step of JSON.parse(steps)) {
  takeCount();
  globalThis.gc?.();
  const before = computed() - aside;
  await act(step);
  await settle(step);
  results.push({milliseconds: changed.computed - before, ...takeCount()});
}
if (options.compiled && !cachedData) writeFileSync(options.compiled, script.createCachedData());
print(JSON.stringify(results));
process.exit();
