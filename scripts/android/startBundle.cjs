// Starts the phone's bundle in Node, with stand-ins for everything native: does the app get past its start-up
// picture to the first texts, without an error? Usage: node startBundle.cjs BUNDLE NAME
const { readFileSync } = require('node:fs');
const { setTimeout: sleep } = require('node:timers/promises');
const vm = require('node:vm');

const LONGEST_START_MS = 10_000;
/** Time for the errors of what the first texts bring with them. */
const SETTLE_MS = 300;

const [, , bundle, appName] = process.argv;
const errors = [];
const report = (error) => errors.push(String(error?.stack ?? error));
process.on('unhandledRejection', report);
process.on('uncaughtException', report);

const pixels = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 };
const constants = {
  DeviceInfo: { Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true },
  PlatformConstants: {
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 36,
  },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 24, right: 0, bottom: 16, left: 0 },
      frame: { x: 0, y: 0, width: 360, height: 780 },
    },
  },
  SourceCode: { scriptURL: 'file://index.android.bundle' },
};
const methods = {
  NativeMicrotasksCxx: { queueMicrotask },
  // Of the names that async-storage tries, the first.
  PlatformLocalStorage: {
    multiGet: (keys, done) =>
      done(
        null,
        keys.map((key) => [key, null]),
      ),
    multiSet: (_entries, done) => done(null),
  },
};

/** Has every method: those not written down above return nothing. */
const nativeModule = (name) =>
  new Proxy(
    {},
    {
      get(_, key) {
        if (typeof key === 'symbol' || key === 'then') return undefined;
        if (key === 'getConstants') return () => constants[name] ?? {};
        return methods[name]?.[key] ?? (() => undefined);
      },
    },
  );

/** Whatever is asked of it or called on it gives itself. */
const anything = new Proxy(() => {}, {
  get: (_, key) => (typeof key === 'symbol' || key === 'then' ? undefined : anything),
  apply: () => anything,
});

let drawn = [];
const renderer = {
  createNode: (tag, view, _root, props, instance) => ({
    tag,
    view,
    props: { ...props },
    instance,
    children: [],
  }),
  cloneNode: (node) => ({ ...node }),
  cloneNodeWithNewChildren: (node) => ({ ...node, children: [] }),
  cloneNodeWithNewChildrenAndProps: (node, props) => ({ ...node, props, children: [] }),
  cloneNodeWithNewProps: (node, props) => ({ ...node, props }),
  appendChild(parent, child) {
    parent.children.push(child);
    return parent;
  },
  createChildSet: () => [],
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot: (_root, set) => {
    drawn = set;
  },
};

const callable = {};
const phone = {
  console: {
    ...console,
    log() {},
    info() {},
    debug() {},
    warn() {},
    error: (...words) => words.forEach(report),
  },
  performance: { now: () => performance.now() },
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  setImmediate,
  queueMicrotask,
  HermesInternal: { hasPromise: () => true },
  NitroModulesProxy: anything,
  RN$Bridgeless: true,
  RN$handleException(error) {
    report(error);
    return true;
  },
  RN$registerCallableModule: (name, factory) => {
    callable[name] = factory;
  },
  __turboModuleProxy: nativeModule,
  nativeFabricUIManager: new Proxy(renderer, {
    get: (target, key) => target[key] ?? (typeof key === 'symbol' ? undefined : () => undefined),
  }),
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_now: () => performance.now(),
    unstable_requestPaint() {},
    unstable_shouldYield: () => false,
    unstable_scheduleCallback(_priority, callback) {
      const run = () => {
        let next = callback;
        while (typeof next === 'function') next = next(false);
      };
      return { timer: setTimeout(run) };
    },
    unstable_cancelCallback: (task) => clearTimeout(task.timer),
  },
};
phone.globalThis = phone.global = phone.window = phone.self = phone;

const textsOf = (nodes) =>
  nodes.flatMap((node) => (node.view === 'RCTRawText' ? [node.props.text] : textsOf(node.children)));

async function start() {
  vm.runInContext(readFileSync(bundle, 'utf8'), vm.createContext(phone), { filename: bundle });
  callable.AppRegistry().runApplication(appName, { rootTag: 1, initialProps: {}, fabric: true });
  const end = performance.now() + LONGEST_START_MS;
  while (!errors.length && !textsOf(drawn).length) {
    if (performance.now() > end) throw 'No text is drawn';
    await sleep(20);
  }
  await sleep(SETTLE_MS);
}

function finish() {
  for (const error of errors) console.error(error.slice(0, 1000));
  if (!errors.length) console.log(`The app starts, and its first text is "${textsOf(drawn)[0]}".`);
  process.exit(errors.length ? 1 : 0);
}

void start().catch(report).then(finish);
