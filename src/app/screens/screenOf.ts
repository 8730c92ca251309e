import type { ComponentType } from 'react';

import { lazyScreen } from './lazyScreen';
import { PlaceholderScreen } from './PlaceholderScreen';
import type { ScreenName } from './screenNames';
import { screens } from './screens';

const made = new Map<ScreenName, ComponentType>();

const make = (name: ScreenName) => {
  const load = screens[name];
  return load ? lazyScreen(load) : PlaceholderScreen;
};

/** The component that a route shows: the same one each time, as another would start afresh. */
export function screenOf(name: ScreenName): ComponentType {
  const component = made.get(name) ?? make(name);
  made.set(name, component);
  return component;
}
