import { I18nManager, LogBox, StatusBar } from 'react-native';

import { init } from '@/core/logging';

/** Known to the libraries that cause them. */
const NOISE = [
  'InteractionManager has been deprecated',
  'SafeAreaView has been deprecated',
  'new NativeEventEmitter',
  'Require cycle:',
];

/** What holds for the whole app, before any of it is drawn. */
export function prepare() {
  StatusBar.setBarStyle('dark-content');
  // All texts are written from left to right, whatever the device speaks.
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
  LogBox.ignoreLogs(NOISE);
  init();
}
