import type { ComponentType } from 'react';

import { loadInTurn, loadWithTexts } from '@/core/lazyParts';

import type { ScreenName } from './screenNames';
import { type LoadScreen, screens } from './screens';

const loaded = new Map<LoadScreen, ComponentType>();

export async function loadScreen(load: LoadScreen) {
  // The first page has its texts already.
  const loadAll = load === screens.AppOnboarding ? load : () => loadWithTexts(load);
  const screen = loaded.get(load) ?? (await loadAll());
  loaded.set(load, screen);
  return screen;
}

/** The screen's component; undefined until it has loaded. */
export const loadedScreen = (load: LoadScreen) => loaded.get(load);

/** Loads code ahead of its first use, in this order. When that fails, the screen itself tries again. */
export async function preloadScreens(names: readonly ScreenName[]) {
  for (const name of names)
    await loadInTurn(() => loadScreen(screens[name])).catch(() => undefined);
}
