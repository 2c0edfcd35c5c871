import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { startSandbox } from '../journeys/support/sandbox.ts';

/**
 * Starts a phone bundle where no phone is: "playPhone.mjs FOLDER COUNTRY". The app's code is the code that ships. What lies
 * below it, the system and the packages' native halves, is played: it takes every call and knows nothing. No service has a
 * key. Prints the texts of the first page, or fails with what would have ended the app.
 */
const [folder, country] = process.argv.slice(2);
const LIMIT = 60_000;

const sandbox = await startSandbox({ country });

const end = (code, text) => {
  console.log(text);
  sandbox.stop();
  process.exit(code);
};
process.on('uncaughtException', (error) => end(1, error.stack));
process.on('unhandledRejection', (error) => end(1, error?.stack ?? error));

const nothing = () => {};
const subscription = { remove: nothing };

const screen = { width: 1080, height: 2340, scale: 2.75, fontScale: 1, densityDpi: 440 };
const insets = { top: 24, right: 0, bottom: 24, left: 0 };
/** Of every view. */
const layout = { x: 0, y: 0, width: 393, height: 400 };
const place = Object.values(layout);

/** What is read while the code loads. */
const CONSTANTS = {
  PlatformConstants: { Version: 34, reactNativeVersion: { major: 0, minor: 86, patch: 0 } },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen } },
  SourceCode: { scriptURL: 'file:///phone.js' },
  AppState: { initialAppState: 'active' },
  NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' },
  ExponentConstants: { manifest: '{}' },
  ExpoApplication: { applicationName: 'Tavoro', nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
  ExpoDevice: { platformApiLevel: 34 },
};

const MODULES = {
  ExceptionsManager: {
    reportException: ({ isFatal, message, stack }) =>
      isFatal && end(1, [message, ...stack.map(({ methodName }) => `  at ${methodName}`)].join('\n')),
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    getBoundingClientRect: () => place,
    measure: (_view, tell) => tell(...place, 0, 0),
    measureInWindow: (_view, tell) => tell(...place),
    measureLayout: (_view, _other, _fail, tell) => tell(...place),
  },
  PlatformLocalStorage: {
    multiGet: (keys, done) =>
      done(
        null,
        keys.map((key) => [key, null]),
      ),
    multiSet: (_entries, done) => done(null),
    multiRemove: (_keys, done) => done(null),
  },
};

/** Belong to development, or to packages that the app doesn't have. */
const MISSING = /^(Expo|EXDev|RNEdgeToEdge|NativePerformance|NativeIntersection|NativeMutation)/;
const MISSING_OF_EXPO = /^Expo(Go|Updates|Observe|AppMetrics)$/;

/** Of an SDK that fails without its key as soon as one asks for a part of it. */
const KEYED = /^FB/;

const answer = (name, member) => {
  if (member === 'getConstants') return () => CONSTANTS[name] ?? {};
  if (name === 'NativeReactNativeFeatureFlagsCxx') return () => false;
  return /^on[A-Z]/.test(member) ? () => subscription : async () => null;
};

const nativeModule = (name) => {
  if (KEYED.test(name)) throw new Error(`${name} has no key`);
  if (MISSING.test(name)) return null;
  MODULES[name] ??= new Proxy({}, { get: (_, member) => (member === 'then' ? undefined : answer(name, member)) });
  return MODULES[name];
};

class Emitter {
  addListener = () => subscription;
  removeListener = nothing;
  removeAllListeners = nothing;
}
class Shared extends Emitter {}

let isLaunchScreenGone = false;

/** Expo's own kind of module holds functions, classes and values. */
const expoModule = (name) => {
  if (MISSING_OF_EXPO.test(name)) return undefined;
  return new Proxy(new Emitter(), {
    get: (emitter, member) => {
      if (typeof member === 'symbol' || member in emitter) return emitter[member];
      if (/Async$/.test(member)) return async () => null;
      if (name in CONSTANTS) return CONSTANTS[name][member] ?? null;
      if (name === 'ExpoSplashScreen' && member === 'hide') isLaunchScreenGone = true;
      return /^[A-Z][a-z]/.test(member) ? Shared : () => null;
    },
  });
};

const byName = (find) => new Proxy({}, { get: (_, name) => (typeof name === 'string' ? find(name) : undefined) });

/** The views that React builds, and the events by which a phone tells how large they are. */
let page = [];
let tellView = nothing;
const measured = new Set();
const measure = (views) => {
  for (const { tag, name, props, handle, children } of views) {
    if (!measured.has(tag)) {
      measured.add(tag);
      if (props.onLayout) tellView(handle, 'topLayout', { layout });
      if (name === 'RNCSafeAreaProvider') tellView(handle, 'topInsetsChange', { insets, frame: layout });
    }
    measure(children);
  }
};
const textsOf = ({ name, props, children }) => (name === 'RCTRawText' ? [props.text] : children.flatMap(textsOf));

const changed = (view, props, children) => ({ ...view, props: { ...view.props, ...props }, children });
const VIEWS = {
  createNode: (tag, name, _root, props, handle) => ({ tag, name, props: props ?? {}, handle, children: [] }),
  cloneNodeWithNewProps: (view, props) => changed(view, props, view.children),
  cloneNodeWithNewChildren: (view, children = []) => changed(view, {}, children),
  cloneNodeWithNewChildrenAndProps: (view, ...changes) =>
    changed(view, changes.at(-1), changes.length > 1 ? changes[0] : []),
  appendChild: (view, child) => {
    // A copy with other properties shares the list.
    view.children = [...view.children, child];
    return view;
  },
  createChildSet: () => [],
  appendChildToSet: (set, child) => set.push(child),
  completeRoot: (_root, set) => {
    page = set;
    setTimeout(measure, 0, set);
  },
  registerEventHandler: (handler) => {
    tellView = handler;
  },
};

const nitro = JSON.parse(readFileSync('node_modules/react-native-nitro-modules/package.json', 'utf8'));
const emptyStore = { getString: nothing, getNumber: nothing, getBoolean: nothing, set: nothing, remove: nothing };

const callable = {};

/** All that the app's code finds. It has a world of its own, since it replaces much of what Node needs. */
const phone = createContext({
  ...{ performance, queueMicrotask, setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, TextDecoder },
  console: { log: nothing, info: nothing, warn: nothing, error: nothing, debug: nothing },
  requestAnimationFrame: (draw) => setTimeout(draw, 16, Date.now()),
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, load) => {
    callable[name] = load;
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  __turboModuleProxy: nativeModule,
  nativeModuleProxy: byName(nativeModule),
  nativeFabricUIManager: new Proxy(VIEWS, { get: (known, name) => known[name] ?? nothing }),
  __nativeComponentRegistry__hasComponent: () => true,
  expo: {
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject: Shared,
    SharedRef: Shared,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: byName(expoModule),
  },
  NitroModulesProxy: {
    version: nitro.version,
    createHybridObject: () => ({
      getBaseDirectory: () => '/',
      initializeMMKV: nothing,
      createMMKV: () => emptyStore,
    }),
    // What goes to the thread of the animations need not arrive there.
    box: () => runInContext('({ unbox: () => ({ isHybridObject: () => true, box: () => ({}) }) })', phone),
  },
  __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
  // Animations do without that thread where this is defined.
  jest: {},
  _getAnimationTimestamp: () => performance.now(),
});
Object.assign(phone, { globalThis: phone, global: phone, window: phone });

const files = join(folder, '_expo/static/js/android');
const [file] = readdirSync(files).filter((name) => name.endsWith('.js'));
runInContext(readFileSync(join(files, file), 'utf8'), phone, { filename: file });

// The bundle names no server: its requests are for this one.
phone.fetch = (path, { signal: _, ...request } = {}) => fetch(sandbox.url + path, request);

callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });

const latest = Date.now() + LIMIT;
setInterval(() => {
  const texts = page.flatMap(textsOf);
  if (isLaunchScreenGone && texts.includes('Profile')) end(0, texts.join(' | '));
  if (Date.now() > latest) end(1, `The home does not come. The app shows: ${texts.join(' | ')}`);
}, 500);
