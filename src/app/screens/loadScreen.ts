import type { ComponentType } from 'react';

import type { LoadScreen } from './screens';

const loaded = new Map<LoadScreen, ComponentType>();

export async function loadScreen(load: LoadScreen) {
  const screen = loaded.get(load) ?? (await load());
  loaded.set(load, screen);
  return screen;
}

/** Nothing until it has been loaded. */
export const loadedScreen = (load: LoadScreen) => loaded.get(load);
