import type { ComponentType } from 'react';

import { loadInTurn, loadWithAssets, loadWithTexts } from '@/core/lazyParts';

import type { ScreenName } from './screenNames';
import { type LoadScreen, screens } from './screens';

const loaded = new Map<LoadScreen, ComponentType>();

/** The first page has its texts and icons already, and Today its icons. */
function loaderFor(load: LoadScreen) {
  if (load === screens.AppOnboarding) return () => load();
  return load === screens.Today ? loadWithTexts : loadWithAssets;
}

export async function loadScreen(load: LoadScreen, loader = loaderFor(load)) {
  const screen = loaded.get(load) ?? (await loader(load));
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
