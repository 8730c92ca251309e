import { preventAutoHideAsync } from 'expo-splash-screen';

import { followTimeZone } from './followTimeZone';
import { prepare } from './prepare';

/** Phones expect the app to be registered as soon as its scripts have run. */
export function begin(register: () => void) {
  // `useHideSplash` hides the launch screen once there is something to see.
  void preventAutoHideAsync();
  followTimeZone();
  prepare();
  register();
}
