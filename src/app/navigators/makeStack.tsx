import type { ComponentType } from 'react';

import { stackNavigator, stackOptions } from '@/navigation/stacks';

import type { ScreenName } from '../screens/screenNames';
import { screenOf } from '../screens/screenOf';

/** A stack of cards; it opens on the first of its routes. */
export function makeStack(routes: readonly ScreenName[]): ComponentType {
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
