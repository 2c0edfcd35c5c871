import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { startSandbox } from '../journeys/support/sandbox.ts';
import { settingsOf } from '../sandbox/services/buildConfig.ts';
import { DEMO_CODE, DEMO_PHONE } from '../sandbox/world/accounts.ts';
import { sharedPages } from '../src/app/root/sharedPages.ts';
import { pageLinks } from '../src/base/routes/pageLinks.ts';
import { bundleForAndroid, run } from './build.mjs';

/**
 * Bundles a country's phone app and opens each of its pages without a phone: `simulatePhone.mjs th`. The app's code is what ships.
 * The system and the packages' native modules are fakes, which accept any call and return almost nothing. Fails if the code
 * throws. A second argument opens only the pages whose link contains it; "start" opens none, and only reports on the app's start.
 */
const [country, wanted = ''] = process.argv.slice(2);
const LIMIT = 60_000;
const SETTLED_WITHIN = 5000;
const PAUSE = 250;

/** The server's address in the bundle. Requests to it go to the sandbox. */
const SERVER = 'http://sandbox.test';

/** Services that the sandbox doesn't replace. Without Sentry's key, the app writes its errors to the console. */
const SILENT = /^(SENTRY|POST_HOG|TIKTOK|FACEBOOK)/;
const settings = Object.entries(settingsOf(country, SERVER))
  .filter(([key]) => !SILENT.test(key))
  .map(([key, value]) => [`EXPO_PUBLIC_${key}`, value]);

const folder = `.build/phone-${country}`;
if (!process.env.NO_BUNDLE) {
  console.log("Bundling the phone's code ...");
  await bundleForAndroid(folder, Object.fromEntries(settings));
}

const sandbox = await startSandbox({ country });

let link = 'the start';
/** Each error once, with the link that was open. */
const problems = new Map();
const fail = (error) => {
  const text = String(error?.stack ?? error);
  if (!problems.has(text)) problems.set(text, link);
};
/** The signed-in user's entry in the phone's keychain. */
let credentials;

process.on('uncaughtException', fail);
process.on('unhandledRejection', fail);

const nothing = () => {};
const subscription = { remove: nothing };

const screen = { width: 1080, height: 2340, scale: 2.75, fontScale: 1, densityDpi: 440 };
const insets = { top: 24, right: 0, bottom: 24, left: 0 };
/** The position and size of every view. */
const layout = { x: 0, y: 0, width: 393, height: 400 };
const place = Object.values(layout);

/** Constants that are read while the code loads. */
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
      isFatal && fail([message, ...stack.map(({ methodName }) => `  at ${methodName}`)].join('\n')),
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    getBoundingClientRect: () => place,
    measure: (_view, done) => done(...place, 0, 0),
    measureInWindow: (_view, done) => done(...place),
    measureLayout: (_view, _other, _fail, done) => done(...place),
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

/** Modules for development, or of packages that the app doesn't use. */
const MISSING = /^(Expo|EXDev|RNEdgeToEdge|NativePerformance|NativeIntersection|NativeMutation)/;
const MISSING_OF_EXPO = /^Expo(Go|Updates|Observe|AppMetrics)$/;

/** Modules of Facebook's SDK, which throws without a key as soon as one of them is used. */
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
/** An object on the native side, which accepts any call. */
class Shared extends Emitter {
  constructor() {
    super();
    // biome-ignore lint/correctness/noConstructorReturn: the proxy accepts members that aren't known here.
    return new Proxy(this, {
      get: (known, member) => (member in known || member === 'then' ? known[member] : nothing),
    });
  }
  /** Lists a folder. The package looks this method up in the class, where the proxy doesn't help. */
  listAsRecords() {
    return [];
  }
}

let isLaunchScreenGone = false;

/** Answers where `null` isn't enough. */
const ANSWERS = {
  randomUUID: () => crypto.randomUUID(),
  getValueWithKeyAsync: () => JSON.stringify(credentials),
  getCurrentPositionAsync: () => ({ coords: { latitude: 13.7563, longitude: 100.5018 } }),
};
const ALLOWED = { status: 'granted', granted: true, canAskAgain: true };

/** Expo's own modules have functions, classes and values. */
const expoModule = (name) => {
  if (MISSING_OF_EXPO.test(name)) return undefined;
  return new Proxy(new Emitter(), {
    get: (emitter, member) => {
      if (typeof member === 'symbol' || member in emitter) return emitter[member];
      if (/Permissions(Async)?$/.test(member)) return async () => ALLOWED;
      if (/Async$/.test(member)) return async () => ANSWERS[member]?.() ?? null;
      if (name in CONSTANTS) return CONSTANTS[name][member] ?? null;
      if (name === 'ExpoSplashScreen' && member === 'hide') isLaunchScreenGone = true;
      return /^[A-Z][a-z]/.test(member) ? Shared : () => ANSWERS[member]?.() ?? null;
    },
  });
};

const byName = (find) => new Proxy({}, { get: (_, name) => (typeof name === 'string' ? find(name) : undefined) });

/** The rendered views, and the function that sends them events, such as their size. */
let page = [];
let sendToView = nothing;
const measured = new Set();
/** On Android these views ignore `pointerEvents`. */
const TAKES_TOUCHES = /^(RCTText|RCTImage|AndroidTextInput|ViewManagerAdapter_)/;
const measure = (views) => {
  for (const view of views) {
    const { tag, name, props, handle, children } = view;
    const described = `${name} ${props.accessibilityLabel ?? textsOf(view).join(' ')}`;
    if (props.pointerEvents === 'none' && TAKES_TOUCHES.test(name))
      fail(`Android ignores pointerEvents="none" on this view, put it on a View around it: ${described}`);
    const isPressable =
      name === 'RCTView' && props.accessible && props.focusable && !props.accessibilityState?.disabled;
    if (isPressable && !props.role && !props.accessibilityRole)
      fail(`This has no role for Android's screen readers. Touchables ignore \`role\`, use Pressable: ${described}`);
    if (!measured.has(tag)) {
      measured.add(tag);
      if (props.onLayout) sendToView(handle, 'topLayout', { layout });
      if (name === 'RNCSafeAreaProvider') sendToView(handle, 'topInsetsChange', { insets, frame: layout });
    }
    measure(children);
  }
};
const textsOf = ({ name, props, children }) => {
  if (name === 'RNCWebView') return [JSON.stringify(props.newSource)];
  return name === 'RCTRawText' ? [props.text] : children.flatMap(textsOf);
};

const changed = (view, props, children) => ({ ...view, props: { ...view.props, ...props }, children });
const VIEWS = {
  createNode: (tag, name, _root, props, handle) => ({ tag, name, props: props ?? {}, handle, children: [] }),
  cloneNodeWithNewProps: (view, props) => changed(view, props, view.children),
  cloneNodeWithNewChildren: (view, children = []) => changed(view, {}, children),
  cloneNodeWithNewChildrenAndProps: (view, ...changes) =>
    changed(view, changes.at(-1), changes.length > 1 ? changes[0] : []),
  appendChild: (view, child) => {
    // No `push`: a clone with other props shares this list.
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
    sendToView = handler;
  },
};

const nitro = JSON.parse(readFileSync('node_modules/react-native-nitro-modules/package.json', 'utf8'));
const emptyStore = {
  ...{ getAllKeys: () => [], getString: nothing, getNumber: nothing, getBoolean: nothing },
  ...{ set: nothing, remove: nothing },
};

const callable = {};

/** The globals for the app's code. They need a context of their own, as the app replaces much of what Node needs. */
const phone = createContext({
  ...{ performance, queueMicrotask, setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, TextDecoder },
  // A release build reports its errors here.
  console: { log: nothing, info: nothing, warn: nothing, error: fail, debug: nothing, assert: nothing },
  requestAnimationFrame: (draw) => setTimeout(draw, 16, Date.now()),
  cancelAnimationFrame: clearTimeout,
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, load) => {
    callable[name] = load;
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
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
    // Objects for the animation thread don't have to arrive there.
    box: () => runInContext('({ unbox: () => ({ isHybridObject: () => true, box: () => ({}) }) })', phone),
  },
  __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
  // If this is defined, animations do without that thread.
  jest: {},
  _getAnimationTimestamp: () => performance.now(),
});
Object.assign(phone, { globalThis: phone, global: phone, window: phone });

/** How many of the bundle's modules run until the home page is shown. They determine how long a start takes. */
const modules = { all: 0, run: 0 };
let define;
Object.defineProperty(phone, '__d', {
  get: () => define,
  set: (defineModule) => {
    define = (load, ...rest) => {
      modules.all += 1;
      const count = (...given) => {
        modules.run += 1;
        return load(...given);
      };
      return defineModule(count, ...rest);
    };
  },
});

const files = join(folder, '_expo/static/js/android');
const [file] = readdirSync(files).filter((name) => name.endsWith('.js'));
const bundle = join(files, file);

/** The phone's own JavaScript engine, Hermes, which supports less syntax than Node. */
const ENGINE = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];
const compiled = run(`node_modules/hermes-compiler/hermesc/${ENGINE}/hermesc`, [
  ...['-O0', '-w', '-emit-binary', '-out', `${folder}/compiled`, bundle],
]).catch(fail);

const start = performance.now();
runInContext(readFileSync(bundle, 'utf8'), phone, { filename: file });

let waiting = 0;
phone.fetch = async (address, { signal: _, ...request } = {}) => {
  if (!String(address).startsWith(SERVER)) return new Response('');
  waiting += 1;
  try {
    return await fetch(String(address).replace(SERVER, sandbox.url), request);
  } finally {
    waiting -= 1;
  }
};

const emit = (event, content) => callable.RCTDeviceEventEmitter().emit(event, content);
const texts = () => page.flatMap(textsOf);
const pause = (time) => new Promise((done) => setTimeout(done, time));

/** Waits until `isThere`, and until no request is running and the page no longer changes. */
const settle = async (limit, isThere = () => true) => {
  const latest = Date.now() + limit;
  for (let last; Date.now() < latest; await pause(PAUSE)) {
    if (waiting === 0 && last === page && isThere()) return;
    last = page;
  }
};

/** Signs in the demo user, and returns values for the parameters in links. An `id` has a value for each kind of page. */
const signIn = async () => {
  const ask = async (method, path) => {
    const headers = credentials && { authorization: `Bearer ${JSON.parse(credentials.password).sessionSecret}` };
    return (await fetch(`${sandbox.url}/api/v3/${path}`, { method, headers })).json();
  };
  const { token, user } = await ask('GET', `logins/${DEMO_PHONE}/check_otp?code=${DEMO_CODE}&country_code=th`);
  credentials = { username: String(user.id), password: JSON.stringify({ sessionSecret: token, mobile: DEMO_PHONE }) };

  const order = (await sandbox.orders()).at(-1);
  const bill = await ask('POST', 'offline_payments?consumption=500&location_id=101&platform=android');
  return {
    brand: 2004,
    product: 201002,
    category: 11,
    branch: 101,
    highlight: 304,
    pharmacy_chat: 1,
    cart: 'agent-offer',
    order: order.items[0].slug,
    reservation: order.items[0].slug,
    payment: order.slug,
    offline_payment: bill.data.attributes.slug,
    brand_id: 2004,
    branch_id: 0,
    package_id: 200401,
    category_id: 11,
    category_tag_id: 0,
    section_id: 3011,
    cart_id: 'agent-offer',
    coupon_id: 901,
    sort: 'offline',
    text: 'tooth',
  };
};

/** The Indonesian app has only these pages, as it has no shop. */
const IS_EVERYWHERE = new RegExp(`^(web_view_modal|${Object.keys(sharedPages).join('|')})/`);

const linksIn = (screens, given, start = '') =>
  Object.entries(screens).flatMap(([name, screen]) => {
    if (typeof screen !== 'string') return linksIn(screen.screens, given, screen.path && `${screen.path}/`);
    const [kind] = start.split('/');
    const values = { ...given, id: given[kind], url: encodeURIComponent(`${SERVER}/c/about-us-tavoro?from=${name}`) };
    const path = screen.replace(/\/:\w+\?/g, '').replace(/:(\w+)(\([^)]*\))?/g, (_, key) => values[key]);
    return path === '*' ? [] : [start + path];
  });

const openAll = async () => {
  const links = linksIn(pageLinks, await signIn())
    .filter((each) => country === 'th' || IS_EVERYWHERE.test(each))
    .filter((each) => each.includes(wanted));
  callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });
  await settle(LIMIT, () => isLaunchScreenGone && texts().length > 0);
  if (!isLaunchScreenGone) throw new Error(`The home page didn't open. The app shows: ${texts().join(' | ')}`);
  const time = Math.round(performance.now() - start);
  console.log(`The home page was shown after ${time} ms. By then ${modules.run} of ${modules.all} modules had run.`);

  for (link of links) {
    const below = new Set(texts());
    const shown = () => texts().filter((text) => /\p{L}/u.test(text) && !below.has(text));
    emit('url', { url: `${country === 'th' ? 'korvelle' : 'tavoro-id'}://${link}` });
    await settle(SETTLED_WITHIN, () => shown().length > 0);
    if (shown().length === 0 && link !== 'tab_home') fail('Nothing opens');
    if (wanted) console.log(`${link}: ${shown().join(' | ')}`);
    emit('hardwareBackPress');
    await settle(SETTLED_WITHIN);
  }
};

await openAll().catch(fail);
await compiled;
for (const [text, place] of problems) console.log(`At ${place}: ${text}`);
sandbox.stop();
process.exit(problems.size > 0 ? 1 : 0);
