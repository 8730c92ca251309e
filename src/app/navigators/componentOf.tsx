import type { ComponentType } from 'react';

import { stackNavigator, stackOptions } from '@/navigation/stacks';

import { screenOf } from '../screens/lazyScreen';
import type { ScreenName } from '../screens/screenNames';
import { FEATURE_STACKS, isStack, type StackName } from './routeTree';

/** A stack of cards; it opens on the first of its routes. */
function makeStack(routes: readonly ScreenName[]): ComponentType {
  const Stack = stackNavigator();
  return function FeatureStack() {
    return (
      <Stack.Navigator screenOptions={stackOptions}>
        {routes.map(name => (
          <Stack.Screen key={name} name={name} getComponent={() => screenOf(name)} />
        ))}
      </Stack.Navigator>
    );
  };
}

const stacks = new Map<StackName, ComponentType>();

function stackOf(name: StackName) {
  const stack = stacks.get(name) ?? makeStack(FEATURE_STACKS[name]);
  stacks.set(name, stack);
  return stack;
}

/** What a route shows: a screen, or a navigator with screens of its own. */
export const componentOf = (name: ScreenName | StackName): ComponentType =>
  isStack(name) ? stackOf(name) : screenOf(name);
