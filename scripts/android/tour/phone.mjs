// Runs the phone's bundle in Node: React Native's own JavaScript on stand-ins for everything native.
import { readFileSync } from 'node:fs';
import { setImmediate as nextTurn } from 'node:timers/promises';
import vm from 'node:vm';
import { bundle } from '../metro.mjs';
import { createCamera } from './camera.mjs';
import { createClock } from './clock.mjs';
import { createDeviceModules } from './device.mjs';
import { createNativeDriver } from './driver.mjs';
import { inputTypesAfter } from './keyboard.mjs';
import { isScroller, layOut } from './layout.mjs';
import { viewAt } from './mounted.mjs';
import { createNetwork } from './network.mjs';
import { createNitro } from './nitro.mjs';
import { checkChanges, checkProps, checkView } from './rules.mjs';

export const KEYBOARD_HEIGHT = 300;
/** How long a picture takes to load. Until then its view is empty. */
export const PICTURE_MS = 100;

/** A fresh context has the language alone, without what Node and browsers add. Hermes lacks these too. */
const REMOVE = `{
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  for (const [owner, names] of [
    [globalThis, 'AsyncDisposableStack Atomics DisposableStack FinalizationRegistry Float16Array Iterator'],
    [globalThis, 'SharedArrayBuffer SuppressedError Temporal WebAssembly'],
    [Array, 'fromAsync'],
    [Array.prototype, 'toSorted'],
    [Object.getPrototypeOf(Int8Array).prototype, 'toReversed toSorted with'],
    [Intl, 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter'],
    [Intl, 'supportedValuesOf'],
    [iterators, 'drop every filter find flatMap forEach map reduce some take toArray'],
    [Map, 'groupBy'],
    [Object, 'groupBy'],
    [RegExp, 'escape'],
  ])
    for (const name of names.split(' ')) delete owner[name];
}`;

let script;
/** The bundle, compiled once for all phones of this process. */
function readScript() {
  script ??= new vm.Script(readFileSync(bundle, 'utf8'), { filename: 'bundle' });
  return script;
}
const { name: appName } = JSON.parse(readFileSync('app.json', 'utf8'));

/** Gives what the bundle's modules export, as they are loaded. Metro defines them through the global `__d`. */
function watchModules(context) {
  const loaded = [];
  let define;
  const watched = (factory, ...rest) =>
    define(
      (...args) => {
        factory(...args);
        loaded.push(args[5]);
      },
      ...rest,
    );
  Object.defineProperty(context, '__d', {
    get: () => watched,
    set(given) {
      define = given;
    },
  });
  return loaded;
}

/** More steps than this in one wait, and the app is going round in circles. */
const MOST_STEPS = 20_000;

/** The app's components around a view, from the inside. */
export function ownersOf(fiber) {
  const names = [];
  for (let at = fiber; at; at = at.return) {
    const name = typeof at.type === 'function' && at.type.name;
    if (
      name &&
      !/^(View|Text|Image|BaseImage|Picture|FigmaImage|PressArea|Pressable|Svg|VectorPicture|Animated|Internal|ScrollView|Wrapper|Keyboard|Virtualized|Modal|AppContainer|_)/.test(
        name,
      )
    ) {
      names.push(name);
    }
  }
  return names;
}

/**
 * `secrets` is what its keystore holds: none in a new install. `below` is how much of the screen lies under the window,
 * as under the upper half of a split screen. `report` is told of each fault, `count` of what was done.
 */
export function startPhone({
  origin,
  secrets,
  window,
  below = 0,
  insets,
  fontScale = 1,
  lacksCamera,
  report,
  count = () => {},
}) {
  const clock = createClock((error) => fail(error));
  const { later } = clock;
  // Native work is done piece by piece while the app rests, so that a busy machine changes no order.
  const jobs = [];
  const inTurn = (work) =>
    new Promise((resolve, reject) => jobs.push(() => Promise.resolve().then(work).then(resolve, reject)));
  const fail = (error, fiber) =>
    report(
      `${error?.stack?.split('\n').slice(0, 3).join(' ') ?? error}${fiber ? ` (in ${ownersOf(fiber).slice(0, 2).join(' < ')})` : ''}`,
    );
  const callable = {};
  function attempt(work, fiber) {
    try {
      work();
    } catch (error) {
      fail(error, fiber);
    }
  }
  const emit = (name, event) => attempt(() => callable.RCTDeviceEventEmitter().emit(name, event));

  let roots = [];
  let views = [];
  let byTag;
  let told;
  let isLaidOut = false;
  let dispatch;
  let responder;
  let focused;
  let hasEnded = false;
  let statusBarStyle;
  /** The view that a screen reader was led to last. */
  let readerAt;
  const offsets = new Map();
  const frames = new Map();
  const checked = new WeakSet();

  const send = (node, name, event = {}) =>
    attempt(() => dispatch(node.fiber, name, { target: node.tag, ...event }), node.fiber);

  function placed() {
    if (isLaidOut) return views;
    views = layOut(roots, window, offsets, fontScale);
    byTag = new Map(views.map((view) => [view.tag, view]));
    isLaidOut = true;
    return views;
  }
  const find = (node) => node && placed() && byTag.get(node.tag);

  function checkTree(nodes) {
    for (const node of nodes) {
      if (checked.has(node) || node.view === 'RCTRawText') continue;
      checked.add(node);
      count('views');
      for (const fault of [...checkProps(node.props), ...checkView(node)]) fail(fault, node.fiber);
      checkTree(node.children);
    }
  }

  /** The events that follow a commit. False when there were none. */
  function tellLayout() {
    if (told === placed()) return false;
    told = views;
    let hasTold = false;
    const shown = [];
    for (const view of placed()) {
      const frame = JSON.stringify(view.frame);
      if (frames.get(view.tag) === frame) continue;
      if (!frames.has(view.tag)) shown.push(view);
      frames.set(view.tag, frame);
      if (!view.props.onLayout) continue;
      send(view, 'topLayout', { layout: view.frame });
      hasTold = true;
    }
    if (shown.length > 0) later(() => shown.filter(find).forEach(tellShown));
    if (focused && !find(focused)) focus(undefined);
    return hasTold || shown.length > 0;
  }

  /** What a native view says once it is there. */
  function tellShown(view, _index, shownWith) {
    const { autoFocus, shouldNotifyLoadEvents, newSource, hybridRef } = view.props;
    if (autoFocus) focus(view);
    // A window can't be focused until it is shown, which is after its fields have asked: ReactModalHostView.kt.
    if (autoFocus && shownWith.some((other) => other.view === 'RCTModalHostView'))
      fail('A field with autoFocus in a new window gets no keyboard', view.fiber);
    // A Nitro view, such as the camera's preview, hands over its native half.
    hybridRef?.f(withAllMethods());
    if (view.view === 'RCTModalHostView') {
      // The keyboard belongs to a field of the window on top.
      focus(undefined);
      send(view, 'topShow');
    }
    if (shouldNotifyLoadEvents) later(() => find(view) && tellLoaded(view), PICTURE_MS);
    if (view.view === 'RNCWebView') {
      for (const name of ['topLoadingStart', 'topLoadingFinish'])
        send(view, name, { url: newSource?.uri ?? '' });
    }
  }

  function tellLoaded(picture) {
    send(picture, 'topLoad', { source: { width: 600, height: 800 } });
    send(picture, 'topLoadEnd');
  }

  function focus(field) {
    if (focused?.tag === field?.tag) return;
    if (focused && find(focused)) send(focused, 'topBlur');
    focused = field;
    if (field) send(field, 'topFocus');
    // Android tells how much of the window is covered, and leaves the navigation bar out: ReactRootView.java.
    const height = field ? Math.max(KEYBOARD_HEIGHT - below, 0) : 0;
    const endCoordinates = {
      screenX: 0,
      screenY: window.height - height,
      width: window.width,
      height: Math.max(height - insets.bottom, 0),
    };
    emit(field ? 'keyboardDidShow' : 'keyboardDidHide', { endCoordinates, duration: 0, easing: 'keyboard' });
  }

  function scrollTo(node, x, y, events = ['topScroll']) {
    const view = find(node);
    if (!view) return;
    const contentSize = view.children[0].frame;
    const within = (value, side) => Math.max(Math.min(value, contentSize[side] - view[side]), 0);
    const contentOffset = { x: within(x, 'width'), y: within(y, 'height') };
    const former = offsets.get(view.tag) ?? { x: 0, y: 0 };
    if (former.x === contentOffset.x && former.y === contentOffset.y) return;
    offsets.set(view.tag, contentOffset);
    isLaidOut = false;
    const event = { contentOffset, contentSize, layoutMeasurement: view.frame, velocity: { x: 0, y: 0 } };
    for (const name of events) send(view, name, event);
  }

  const driver = createNativeDriver({ later, fail });
  function withProps(node, changes) {
    driver.checkChanges(node, changes);
    for (const fault of checkChanges(node.props, changes)) fail(fault, node.fiber);
    return {
      ...node,
      props: { ...node.props, ...changes },
      inputTypes: inputTypesAfter(changes, node.inputTypes),
    };
  }
  const measure = (node, answer) => {
    const view = find(node);
    if (view) answer(view.frame.x, view.frame.y, view.width, view.height, view.x, view.y);
  };
  const measuring = {
    measure,
    measureInWindow: (node, answer) =>
      measure(node, (_left, _top, width, height, x, y) => answer(x, y, width, height)),
    measureLayout(node, other, onFail, answer) {
      const [view, origin] = [find(node), find(other)];
      if (!view || !origin) return onFail();
      const { x = 0, y = 0 } = offsets.get(origin.tag) ?? {};
      answer(view.x - origin.x + x, view.y - origin.y + y, view.width, view.height);
    },
    getBoundingClientRect(node) {
      const { x = 0, y = 0, width = 0, height = 0 } = find(node) ?? {};
      return [x, y, width, height];
    },
  };
  const commands = {
    focus,
    blur: () => focus(undefined),
    scrollTo: (node, [x, y]) => scrollTo(node, x, y),
    scrollToEnd: (node) => scrollTo(node, Infinity, Infinity),
  };
  const renderer = {
    createNode: (tag, view, _root, props, fiber) => ({
      ...{ tag, view, fiber },
      props: { ...props },
      inputTypes: inputTypesAfter(props),
      children: [],
    }),
    cloneNode: (node) => ({ ...node }),
    cloneNodeWithNewChildren: (node) => ({ ...node, children: [] }),
    cloneNodeWithNewChildrenAndProps: (node, props) => ({ ...withProps(node, props), children: [] }),
    cloneNodeWithNewProps: withProps,
    appendChild: (parent, child) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot(_root, set) {
      roots = set;
      isLaidOut = false;
      checkTree(set);
    },
    registerEventHandler(handler) {
      dispatch = handler;
    },
    setIsJSResponder(node, isResponder) {
      if (isResponder) responder = node;
      else if (responder?.tag === node.tag) responder = undefined;
    },
    sendAccessibilityEvent(node, type) {
      if (type === 'focus') readerAt = node;
    },
    dispatchCommand: (node, name, args) => later(() => commands[name]?.(node, args)),
    ...measuring,
  };

  const pixels = {
    width: window.width * 3,
    height: window.height * 3,
    scale: 3,
    fontScale,
    densityDpi: 480,
  };
  const constants = {
    DeviceInfo: {
      Dimensions: {
        windowPhysicalPixels: pixels,
        screenPhysicalPixels: { ...pixels, height: pixels.height + below * 3 },
      },
    },
    PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 3 }, Version: 36 },
    RNCSafeAreaContext: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } } },
    SourceCode: { scriptURL: 'file://index.android.bundle' },
    StatusBarManager: { HEIGHT: insets.top },
  };
  const files = new Map();
  const camera = createCamera(later);
  let requestListener;
  const native = { files, granted: new Set(), emit, inTurn, later, fail };
  const enqueue = (task) => queueMicrotask(() => attempt(task));
  const methods = {
    ...createDeviceModules({ ...native, secrets }),
    ...createNetwork({ ...native, origin, count, onRequest: (url) => requestListener?.(url) }),
    NativeMicrotasksCxx: { queueMicrotask: enqueue },
    NativeDOMCxx: {
      ...measuring,
      isConnected: (node) => Boolean(find(node)),
      setNativeProps: driver.checkChanges,
    },
    NativeAnimatedModule: driver.NativeAnimatedModule,
    StatusBarManager: {
      setStyle(style) {
        statusBarStyle = style;
      },
    },
    DeviceEventManager: {
      invokeDefaultBackPressHandler() {
        hasEnded = true;
      },
    },
  };
  /** Has every method: those not written down return nothing. */
  const withAllMethods = (known = {}) =>
    new Proxy(known, {
      get: (_, key) => known[key] ?? (key === 'then' || typeof key === 'symbol' ? undefined : () => {}),
    });

  const say = (...words) =>
    fail(
      words
        .map((word) => word?.stack ?? (typeof word === 'object' ? JSON.stringify(word) : word))
        .join(' ')
        .slice(0, 400),
    );
  const context = vm.createContext({
    ...clock.globals,
    console: { ...console, log() {}, info() {}, debug() {}, warn: say, error: say },
    performance: { now: clock.now },
    queueMicrotask: enqueue,
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    NitroModulesProxy: withAllMethods(createNitro({ ...native, camera, lacksCamera })),
    RN$Bridgeless: true,
    RN$handleException: (error) => fail(error) ?? true,
    RN$registerCallableModule: (name, factory) => Object.assign(callable, { [name]: factory }),
    __turboModuleProxy: (name) =>
      withAllMethods({ getConstants: () => constants[name] ?? {}, ...methods[name] }),
    __nativeComponentRegistry__hasComponent: () => false,
    nativeFabricUIManager: withAllMethods(renderer),
    nativeRuntimeScheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: clock.now,
      unstable_requestPaint() {},
      unstable_shouldYield: () => false,
      unstable_scheduleCallback: (_priority, task) => ({
        timer: later(() => {
          for (let next = task; typeof next === 'function'; ) next = next(false);
        }),
      }),
      unstable_cancelCallback: ({ timer }) => clock.globals.clearTimeout(timer),
    },
  });
  const started = Date.now();
  vm.runInContext(`var global = globalThis, window = global, self = global; ${REMOVE}; Date`, context).now =
    () => started + clock.now();
  const modules = watchModules(context);
  readScript().runInContext(context);
  let rootTag = 1;
  const startSurface = () =>
    callable.AppRegistry().runApplication(appName, { rootTag, initialProps: {}, fabric: true });
  startSurface();

  /** Lets so much of the phone's time pass. The network takes none. */
  async function wait(milliseconds) {
    const end = clock.now() + milliseconds;
    for (let step = 0; step < MOST_STEPS; step++) {
      await nextTurn();
      if (clock.runNext(clock.now()) || tellLayout()) continue;
      if (jobs.length > 0) await jobs.shift()();
      else if (!clock.runNext(end)) return;
    }
    throw new Error('The app never comes to rest');
  }

  const topWindow = () => placed().findLast((view) => view.isWindow);

  return {
    window,
    report,
    count,
    wait,
    find,
    topWindow,
    views: placed,
    focused: () => find(focused),
    readerAt: () => find(readerAt),
    focus,
    /** Whether the app has asked the system to close it. */
    hasEnded: () => hasEnded,
    /** "light-content" on a dark top. */
    statusBarStyle: () => statusBarStyle,
    fontScale,
    /** By their addresses. */
    files,
    camera,
    /** The person goes to another app, or comes back. The clock goes on there, the script's timers don't. */
    setInFront(isInFront) {
      clock.setPaused(!isInFront);
      emit('appStateDidChange', { app_state: isInFront ? 'active' : 'background' });
    },
    /** Android makes the activity anew, as after a change of the font size: ReactDelegate.kt. The script lives on. */
    remakeActivity() {
      context.RN$stopSurface(rootTag);
      rootTag += 10;
      startSurface();
    },
    /** `listener` gets the address of each request, before its answer comes. */
    onRequest(listener) {
      requestListener = listener;
    },
    /** The coordinator, from the context that the screens get it from. */
    app() {
      let fiber = placed().findLast((view) => view.fiber).fiber;
      while (!fiber.memoizedProps?.value?.navigate) fiber = fiber.return;
      return fiber.memoizedProps.value;
    },
    /** What the app's code exports under this name, wherever that is. */
    exported(name) {
      const value = modules.find((exports) => Object.hasOwn(exports, name))?.[name];
      if (!value) throw new Error(`No module of the app exports \`${name}\` any more`);
      return value;
    },
    type: (field, text) =>
      send(field, 'topChange', { text, eventCount: (field.props.mostRecentEventCount ?? 0) + 1 }),
    /** The keyboard finishes its word with the send key: both reach the app before it draws again. */
    typeAndSend(field, text) {
      this.type(field, text);
      send(field, 'topSubmitEditing', { text });
      if (field.props.submitBehavior === 'blurAndSubmit') focus(undefined);
    },
    back() {
      if (topWindow().fiber) send(topWindow(), 'topRequestClose');
      else emit('hardwareBackPress', {});
    },
    /** Brings a view to the middle of whatever scrolls around it. */
    reveal(view) {
      for (let around = view.parent; !around.isWindow; around = around.parent) {
        if (!isScroller(around)) continue;
        const { x = 0, y = 0 } = offsets.get(around.tag) ?? {};
        const off = (start, side) => view[start] + view[side] / 2 - around[start] - around[side] / 2;
        scrollTo(around, x + off('x', 'width'), y + off('y', 'height'));
      }
    },
    scrollBy: (scroller, dy) => scrollTo(scroller, 0, (offsets.get(scroller.tag)?.y ?? 0) + dy),
    /** To the end of a list, where it may load more or choose what it rests on. */
    fling: (view) =>
      scrollTo(view, Infinity, Infinity, [
        'topScrollBeginDrag',
        'topScroll',
        'topScrollEndDrag',
        'topMomentumScrollBegin',
        'topMomentumScrollEnd',
      ]),
    /** A finger goes down at a point, rests, moves and goes up. Gives the view that took the touch. */
    async touch(x, y, { hold = 50, dx = 0, dy = 0, target = viewAt(topWindow(), x, y) } = {}) {
      if (!target?.fiber) return undefined;
      const finger = (name, pageX, pageY) => {
        const location = { locationX: pageX - target.x, locationY: pageY - target.y };
        const touch = {
          identifier: 0,
          target: target.tag,
          timestamp: clock.now(),
          pageX,
          pageY,
          ...location,
        };
        send(target, name, {
          ...touch,
          changedTouches: [touch],
          touches: name === 'topTouchEnd' ? [] : [touch],
        });
      };
      const touchedWindow = topWindow();
      finger('topTouchStart', x, y);
      const taker = responder;
      await wait(hold);
      for (const part of dx || dy ? [0.25, 0.5, 1] : []) {
        finger('topTouchMove', x + dx * part, y + dy * part);
        await wait(16);
      }
      // A window that has gone tells of no end: ReactModalHostView.kt.
      if (!touchedWindow.fiber || find(touchedWindow)) finger('topTouchEnd', x + dx, y + dy);
      else if (responder)
        fail('A touch is still claimed after its window has gone: the next tap is lost', responder.fiber);
      return taker;
    },
  };
}
