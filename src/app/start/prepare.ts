import { I18nManager, LogBox, StatusBar } from 'react-native';

import { init } from '@/core/logging';

/** Warnings from libraries about themselves, which we can't fix. */
const IGNORED_WARNINGS = [
  'InteractionManager has been deprecated',
  'SafeAreaView has been deprecated',
  'new NativeEventEmitter',
  'Require cycle:',
];

/** Global settings that have to be made before the first render. */
export function prepare() {
  StatusBar.setBarStyle('dark-content');
  // All our texts are written from left to right, whatever the device's language.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  LogBox.ignoreLogs(IGNORED_WARNINGS);
  init();
}
