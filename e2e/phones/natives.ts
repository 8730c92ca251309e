import { randomUUID } from 'node:crypto';
import nitro from 'react-native-nitro-modules/package.json';

import { createMemoryStore } from '@/services/storage/keyValueStore';

import { network, type Device } from './network';
import { standIn } from './standIn';

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const frame = { x: 0, y: 0, ...screen };
const granted = async () => ({ granted: true, status: 'granted', ios: { status: 2 } });

/** What native modules answer, where the app would not start without it, or would do something else. */
const usualAnswers = ({ stored, signal }: Device) => ({
  'DeviceInfo.getConstants()': { Dimensions: { window: screen, screen } },
  'RNCSafeAreaContext.getConstants()': { initialWindowMetrics: { frame, insets: { top: 40 } } },
  'RNCNetInfo.getCurrentState()': Promise.resolve({ isConnected: true }),
  'AppState.getConstants()': { initialAppState: 'active' },
  'NativeMicrotasksCxx.queueMicrotask': (run: () => void) =>
    queueMicrotask(() => signal.aborted || run()),
  'NativePerformanceCxx.now': () => performance.now(),
  'NativeIdleCallbacksCxx.requestIdleCallback': (run: (deadline: object) => void) =>
    setTimeout(() => run({ timeRemaining: () => 20 })),
  'NitroModulesProxy.version': nitro.version,
  'NitroModulesProxy.createHybridObject().createMMKV': ({ id }: { id: string }) => {
    const texts = stored.get(id) ?? new Map<string, string>();
    stored.set(id, texts);
    const { onChange, ...store } = createMemoryStore(texts);
    const report = (callback: (key: string) => void) => ({
      // Native code, too, calls back only later.
      remove: onChange(key => queueMicrotask(() => signal.aborted || callback(key))),
    });
    return { ...store, addOnValueChangedListener: report };
  },
  'ExponentConstants.manifest': {},
  'ExpoLinking.getLinkingURL()': null,
  'ExpoNotificationsEmitter.getLastNotificationResponse()': null,
  'ExpoNotificationPermissionsModule.getPermissionsAsync': granted,
  'ExpoTrackingTransparency.getPermissionsAsync': granted,
  'ExpoCrypto.randomUUID': randomUUID,
  ExpoDevice: { modelId: 'phone', osVersion: '15' },
  ExpoApplication: { androidId: 'phone', getIosIdForVendorAsync: async () => 'phone' },
  'ExpoLocalization.getLocales()': [{ languageTag: 'en-US', languageCode: 'en' }],
  'ExpoLocalization.getCalendars()': [{ timeZone: 'UTC' }],
  'ExpoImage.prefetch': async () => true,
  ExpoBadgeModule: { getBadgeCountAsync: async () => 0 },
  // React Native then has its usual features.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
  'FileSystem.FileSystemDirectory.prototype.listAsRecords()': [],
  // Only development builds and updates have these.
  EXDevLauncher: undefined,
  ExpoGo: undefined,
  'ExpoUpdates.manifestString': undefined,
});

/** Global names that only need a stand-in. */
const GLOBALS = [
  'nativeFabricUIManager',
  'NitroModulesProxy',
  'RN$LegacyInterop_UIManager_getConstants',
  '__nativeComponentRegistry__hasComponent',
  '__reanimatedModuleProxy',
  '__workletsModuleProxy',
];

/** The calls that start these services. Their libraries lose earlier calls, or even end the app. */
const STARTS: Record<string, string> = {
  OneSignal: 'initialize',
  BrazeReactBridge: 'initialize',
  Adjust: 'initSdk',
};

/** Calls that may come before the start: listeners, and settings for the start itself. */
const PREPARATION = /^on|^(add|remove)Listeners?$|(Required|Implemented)$/;

/** What native code puts into the global scope of the app's scripts. */
export function makeNatives(device: Device, answers?: Record<string, unknown>) {
  const known = { ...usualAnswers(device), ...network(device), ...answers };
  const started = new Set<string>();
  const native = (name: string) => {
    const module = standIn(name, known);
    if (!STARTS[name]) return module;
    return new Proxy(module as Record<string, unknown>, {
      get(functions, key: string) {
        if (key === STARTS[name]) started.add(name);
        else if (!started.has(name) && !PREPARATION.test(key))
          device.fail(new Error(`${name}.${key} was called before ${name}.${STARTS[name]}`));
        return functions[key];
      },
    });
  };
  const modules = new Proxy({}, { get: (_, name: string) => native(name) });
  /** Timers end with the app, and don't keep the tests from ending. */
  const timer =
    (start: (run: () => void, ms?: number) => NodeJS.Timeout) =>
    (run: (...inputs: unknown[]) => void, ms?: number, ...inputs: unknown[]) =>
      start(() => device.signal.aborted || run(...inputs), ms).unref();
  return {
    ...Object.fromEntries(GLOBALS.map(name => [name, native(name)])),
    __turboModuleProxy: native,
    nativeModuleProxy: modules,
    expo: Object.assign(native('expo') as object, { modules }),
    RN$Bridgeless: true,
    HermesInternal: { hasPromise: () => true },
    TextEncoder,
    atob,
    btoa,
    setTimeout: timer(setTimeout),
    clearTimeout,
    setInterval: timer(setInterval),
    clearInterval,
    requestAnimationFrame: (draw: (time: number) => void) =>
      timer(setTimeout)(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
  };
}
