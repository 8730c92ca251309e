import type { ComponentProps, ComponentType } from 'react';
import { Platform } from 'react-native';

import { stackNavigator, stackOptions } from '@/navigation/stacks';

import { pathOf } from '../addresses/paths';
import { screenOf } from '../screens/lazyScreen';
import type { ScreenName } from '../screens/screenNames';
import { FEATURE_STACKS, isStack, type StackName } from './routeTree';

type Listeners = ComponentProps<ReturnType<typeof stackNavigator>['Navigator']>['screenListeners'];

/**
 * When the browser's back button leads to another tab of the app, the library closes a page of this tab instead. The
 * actions of the app's own back buttons have a `source`; the one that the library dispatches for the browser has none.
 */
const leaveWithBrowser =
  (stack: StackName): Listeners =>
  ({ navigation }) => ({
    beforeRemove(event) {
      const { type, source } = event.data.action;
      const isHere = window.location.pathname.startsWith(`/${pathOf(stack)}`);
      if (type !== 'GO_BACK' || source || isHere) return;
      event.preventDefault();
      navigation.getParent()?.goBack();
    },
  });

/** A stack of cards; it opens on the first of its routes. */
function makeStack(stack: StackName): ComponentType {
  const Stack = stackNavigator();
  const listeners = Platform.OS === 'web' ? leaveWithBrowser(stack) : undefined;
  return function FeatureStack() {
    return (
      <Stack.Navigator screenOptions={stackOptions} screenListeners={listeners}>
        {FEATURE_STACKS[stack].map(name => (
          <Stack.Screen key={name} name={name} getComponent={() => screenOf(name)} />
        ))}
      </Stack.Navigator>
    );
  };
}

const stacks = new Map<StackName, ComponentType>();

function stackOf(name: StackName) {
  const stack = stacks.get(name) ?? makeStack(name);
  stacks.set(name, stack);
  return stack;
}

/** What a route shows: a screen, or a navigator with screens of its own. */
export const componentOf = (name: ScreenName | StackName): ComponentType =>
  isStack(name) ? stackOf(name) : screenOf(name);
