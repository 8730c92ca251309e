import { loadScreen } from './loadScreen';
import type { ScreenName } from './screenNames';
import { screens } from './screens';

/** Loads code ahead of its first use. When that fails, the screen itself tries again. */
export const preloadScreens = (names: readonly ScreenName[]) =>
  Promise.allSettled(
    names.map(name => {
      const load = screens[name];
      return load && loadScreen(load);
    }),
  );
