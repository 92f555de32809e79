// The phone beneath the app. Only what is native is stood in for: the libraries' own scripts run.
import { Dimensions, NativeModules } from 'react-native';

import { serverUrl, size, statusBar, underWay, world } from './device';
import lacking from './lacking';

/**
 * The global `fetch` is replaced at the end of this file, so `ask` reaches the local server
 * through this other global.
 */
declare const nodeFetch: typeof fetch;

// The app draws when it will, as on a phone, and its time passes only when a test lets it.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
// These four stay real because `Phone.settle` waits on a real `setImmediate` for answers and
// promises. Were it faked, that wait would never end, for nothing moves the clock while it lasts.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask'] });
// Must follow `useFakeTimers`: `clearTimeout` is taken by value here, and the real one could not
// cancel an idle callback that was set on the faked clock.
Object.assign(globalThis, {
  requestIdleCallback: (work: (idle: object) => void) => setTimeout(work, 1, { timeRemaining: () => 50 }),
  cancelIdleCallback: clearTimeout,
});

// A key is a path from `globalThis`: `A.b` leads to `A` and then to its `b`, and the names listed
// under it are deleted from that object.
for (const [owner, names] of Object.entries(lacking)) {
  const object = owner.split('.').reduce((each, name) => Reflect.get(each, name), globalThis as object);
  for (const name of names) Reflect.deleteProperty(object, name);
}

// React Native's own components in place of the preset's, so that the tree holds what the native side would get.
jest.unmock('react-native/Libraries/Components/RefreshControl/RefreshControl');
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');
jest.unmock('react-native/Libraries/Components/View/View');
jest.unmock('react-native/Libraries/Components/View/ViewNativeComponent');
jest.unmock('react-native/Libraries/Image/Image');
jest.unmock('react-native/Libraries/Linking/Linking');
jest.unmock('react-native/Libraries/Modal/Modal');
jest.unmock('react-native/Libraries/Text/Text');
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
  dispatchCommand() {},
  sendAccessibilityEvent() {},
  // Every view has the same handle, the 1 that `Phone` also gives its views as `__nativeTag`;
  // without a view there is none.
  findNodeHandle: (view: unknown) => (view ? 1 : null),
}));
// A native view is a host element of its name.
jest.mock('react-native/Libraries/NativeComponent/NativeComponentRegistry', () => ({
  get: (name: string) => name,
  getWithFallback_DEPRECATED: (name: string) => name,
  setRuntimeConfigProvider() {},
}));
jest.mock('react-native/Libraries/ReactNative/requireNativeComponent', () => ({
  __esModule: true,
  default: (name: string) => name,
}));

/** A native module that takes every call, and answers with nothing but for those that it is given. */
const standIn = (answers: Record<string | symbol, unknown> = {}) =>
  new Proxy({ getConstants: () => ({}), then: undefined, __esModule: false, ...answers } as typeof answers, {
    // `in` also finds the keys that hold undefined, and `then` needs that: answered with a
    // function, it would make the module look like a promise, and an `await` of it would never
    // end.
    get: (known, name) => (name in known || typeof name === 'symbol' ? known[name] : async () => undefined),
  });

const allowed = async () => ({ authorizationStatus: 1, android: { alarm: 0 } });
/**
 * What a share sheet or a date picker answers when she closes it without choosing, so opening one
 * here never yields a date.
 */
const dismissed = async () => ({ action: 'dismissedAction' });

const modules = {
  ImageLoader: standIn({ getSize: async () => ({ width: 320, height: 240 }) }),
  IntentAndroid: standIn({ getInitialURL: async () => null }),
  LinkingManager: standIn({ getInitialURL: async () => null }),
  PermissionsAndroid: standIn({ requestPermission: async () => 'granted' }),
  PlatformConstants: {
    // The same API level that `NotifeeApiModule` gives below; change both together, or the
    // libraries will disagree about the phone.
    getConstants: () => ({ Version: 35, reactNativeVersion: { major: 0, minor: 86, patch: 3 } }),
  },
  StatusBarManager: standIn({ setStyle: (style: string) => void (statusBar.style = style) }),
  ShareModule: standIn({ share: dismissed }),

  // As in a build without `google-services.json`: the modules are there, but no account.
  NativeRNFBTurboApp: standIn({
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }),
  }),
  NativeRNFBTurboAnalytics: standIn(),
  NativeRNFBTurboCrashlytics: standIn(),
  NativeRNFBTurboMessaging: standIn(),
  NativeRNFBTurboPerf: standIn(),
  NativeRNFBTurboUtils: standIn(),

  NotifeeApiModule: standIn({
    getConstants: () => ({ ANDROID_API_LEVEL: 35 }),
    getInitialNotification: async () => null,
    getNotificationSettings: allowed,
    // Stays empty whatever the app schedules, since the calls that create a notification are
    // answered but not remembered.
    getTriggerNotifications: async () => [],
    requestPermission: allowed,
  }),
  ReactNativeSmsUserConsent: standIn(),
  RNCDatePicker: standIn({ open: dismissed }),
  RNCMaterialDatePicker: standIn(),
  RNCMaterialTimePicker: standIn(),
  RNCTimePicker: standIn({ open: dismissed }),
  RNCWebViewModule: standIn(),
  RNShare: standIn(),
  RNViewShot: standIn(),
  VideoManager: standIn(),
};
// Defined, not assigned, so that a value also takes the place of a getter, and can itself be
// defined anew later.
for (const [name, value] of Object.entries(modules)) {
  Object.defineProperty(NativeModules, name, { value, configurable: true });
}

// An animation of the native driver takes its time, and tells the script only where it ended.
interface Motion {
  frames?: number[];
  toValue?: number;
  iterations: number;
}
/**
 * The animations still running, by the id that the script gave them. One without a timer runs
 * until it is stopped.
 */
const motions = new Map<number, { timer?: ReturnType<typeof setTimeout>; tell(result: object): void }>();
/**
 * The entry goes first, so an animation is told of its end once: a second end for the same id
 * finds nothing and does nothing. The telling waits for a microtask, so that whoever called
 * `stopAnimation` has returned by then.
 */
function endMotion(id: number, result: object) {
  const motion = motions.get(id);
  motions.delete(id);
  clearTimeout(motion?.timer);
  queueMicrotask(() => motion?.tell(result));
}
Object.assign(NativeModules.NativeAnimatedModule, {
  startAnimatingNode(id: number, _node: number, { frames, toValue, iterations }: Motion, tell: () => void) {
    // Frames are counted at 60 a second: 30 of them last 30 * 1000 / 60 = 500 ms. A motion that
    // comes without frames gets 300 ms. The timer is a faked one, so it ends only as `Phone.pass`
    // moves the clock.
    const lasts = frames ? (frames.length * 1000) / 60 : 300;
    const end = () => endMotion(id, { finished: true, value: toValue });
    // A negative count of iterations means without end, so no timer is set and only
    // `stopAnimation` removes the entry.
    motions.set(id, { tell, timer: iterations < 0 ? undefined : setTimeout(end, lasts) });
  },
  stopAnimation: (id: number) => endMotion(id, { finished: false }),
});

/**
 * Taken from the same `size` by which `Phone` measures its views, so that the app and the layout
 * agree on the width and height.
 */
const screen = { ...size, scale: 3, fontScale: 1 };
Dimensions.set({ window: screen, screen });

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
// The preset takes the app for one that runs in the tools' own.
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('expo-audio', () => {
  // Made once, outside the hooks, so that each drawing gets the same player and status; new ones
  // each time would set off again any effect that depends on them.
  const player = { play() {}, pause() {}, replace() {}, setActiveForLockScreen() {}, async seekTo() {} };
  const status = { playing: false, playbackState: 'ready', currentTime: 0, duration: 60 };
  return { async setAudioModeAsync() {}, useAudioPlayer: () => player, useAudioPlayerStatus: () => status };
});
jest.mock('expo-camera', () => {
  const ask = async () => ({ granted: true });
  return {
    CameraView: 'CameraView',
    Camera: { requestCameraPermissionsAsync: ask },
    useCameraPermissions: () => [{ granted: true }, ask],
  };
});
jest.mock('expo-image-manipulator', () => ({ ImageManipulator: {}, SaveFormat: {} }));
jest.mock('expo-media-library', () => ({ Album: {}, Asset: {} }));
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  // Letters, digits, `_`, `.` and `-` will do: `a.b-1` passes, while `a b` and an empty key are
  // reported. The call still goes through, but once a `Phone` is made, `console.error` counts as
  // one of its faults.
  const checked = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) console.error(`The protected store refuses the key "${key}"`);
    return key;
  };
  return {
    getItemAsync: async (key: string) => values.get(checked(key)) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(checked(key), value),
    deleteItemAsync: async (key: string) => void values.delete(checked(key)),
  };
});
jest.mock('expo-sensors', () => ({
  Accelerometer: { setUpdateInterval() {}, addListener: () => ({ remove() {} }) },
}));
// The app has one table: her cycles.
jest.mock('expo-sqlite', () => {
  const rows: object[] = [];
  // The SQL is not read: each call adds a row from its two values, the days first. The newest row
  // stands first, and ids count up from 1.
  const runAsync = async (_statement: string, days: string, user_date: string) =>
    rows.unshift({ user_id: rows.length + 1, user_day: Number(days), user_date });
  return {
    openDatabaseAsync: async () => ({ async execAsync() {}, runAsync, getAllAsync: async () => rows }),
  };
});

/** Node's `fetch`, held to the headers that the phone's client accepts. Only the local server answers. */
async function ask(url: string, { method, headers = {}, body }: RequestInit) {
  for (const [name, value] of Object.entries(headers)) {
    // Only tabs and printable ASCII pass. A value such as `é`, or the number 42 not made a string,
    // is reported as a fault, though the request still goes out.
    const isPlain = typeof value === 'string' && /^[\t\x20-\x7e]*$/.test(value);
    if (!isPlain) console.error(`The phone refuses the header ${name}: ${value}`);
  }
  // Thrown within an async function, so the app gets a rejected promise, with the error that React
  // Native gives when there is no connection.
  if (!url.startsWith(serverUrl)) throw new TypeError('Network request failed');
  // `x-world` comes last, so that no header of the app can replace it; the tests ask the server
  // for the calls of this same world.
  const answer = await nodeFetch(url, { method, headers: { ...headers, 'x-world': world }, body });
  // The whole body is read before the request counts as done. After that, `text` and `json` need
  // no network, and may be called more than once.
  const text = await answer.text();
  const { ok, status } = answer;
  return { ok, status, headers: answer.headers, text: async () => text, json: async () => JSON.parse(text) };
}

Object.defineProperty(globalThis, 'fetch', {
  value(url: string | URL, options: RequestInit = {}) {
    // What is kept is the promise after its own removal, so once it has settled it is already out
    // of `underWay`. `Phone.settle` waits for that set to empty before it lays out the screen, and
    // the app's clock stands still meanwhile.
    const request = ask(String(url), options).finally(() => underWay.delete(request));
    underWay.add(request);
    return request;
  },
});
