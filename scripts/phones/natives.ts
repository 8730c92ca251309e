import nitro from 'react-native-nitro-modules/package.json';

import { standIn } from './standIn';

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const frame = { x: 0, y: 0, ...screen };

/** Without these values the app would not start, or would start differently. */
const KNOWN = {
  'DeviceInfo.getConstants()': { Dimensions: { window: screen, screen } },
  'RNCSafeAreaContext.getConstants()': { initialWindowMetrics: { frame, insets: { top: 40 } } },
  'RNCNetInfo.getCurrentState()': Promise.resolve({ isConnected: true }),
  'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
  'NitroModulesProxy.version': nitro.version,
  'ExponentConstants.manifest': {},
  // React Native then has its usual features.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
  // Nothing is stored yet.
  'NitroModulesProxy.createHybridObject().createMMKV().getString()': undefined,
  'FileSystem.FileSystemDirectory.prototype.listAsRecords()': [],
  // Only development builds and updates have these.
  EXDevLauncher: undefined,
  ExpoGo: undefined,
  'ExpoUpdates.manifestString': undefined,
};

/** Global names that only need a stand-in. */
const GLOBALS = [
  'nativeFabricUIManager',
  'NitroModulesProxy',
  'RN$LegacyInterop_UIManager_getConstants',
  'RN$registerCallableModule',
  '__nativeComponentRegistry__hasComponent',
  '__reanimatedModuleProxy',
  '__workletsModuleProxy',
];

/**
 * What native code puts into the global scope of the app's scripts. `onText` is called with each text that the
 * app draws, `onError` with each error that it reports.
 */
export function makeNatives(onText: (text: string) => void, onError: (error: Error) => void) {
  const createNode = (_tag: number, _name: string, _root: number, props?: { text?: string }) => {
    if (props?.text) onText(props.text);
    return {};
  };
  const known = { ...KNOWN, 'nativeFabricUIManager.createNode': createNode };
  const native = (name: string) => standIn(name, known);
  const modules = new Proxy({}, { get: (_, name: string) => native(name) });
  return {
    ...Object.fromEntries(GLOBALS.map(name => [name, native(name)])),
    __turboModuleProxy: native,
    nativeModuleProxy: modules,
    expo: Object.assign(native('expo') as object, { modules }),
    RN$Bridgeless: true,
    RN$handleException(error: Error) {
      onError(error);
      return true;
    },
    HermesInternal: { hasPromise: () => true },
    TextEncoder,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
  };
}
