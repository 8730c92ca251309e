import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { memo } from 'react';

import { RouteNames, type RouteName } from '@/navigation/routes';
import {
  modalOptions,
  stackNavigator,
  stackOptions,
  transparentModalOptions,
  useNavigationOptions,
} from '@/navigation/stacks';

import { AppProviders } from '../providers/AppProviders';
import { componentOf } from './componentOf';
import { MainTabs } from './MainTabs';
import { CARDS, MODALS, TRANSPARENT_MODALS } from './routeTree';

const Stack = stackNavigator();

const toScreen = (name: Parameters<typeof componentOf>[0], options?: StackNavigationOptions) => (
  <Stack.Screen key={name} name={name} getComponent={() => componentOf(name)} options={options} />
);

/** On these screens a swipe may also move the video. */
const WITH_VIDEO: readonly RouteName[] = [
  RouteNames.QuestionPack,
  RouteNames.DailyQuestion,
  RouteNames.PackQuestions,
];

/** Every screen of a signed-in user. */
export const AppStack = memo(function AppStack() {
  const { gestureEnabled } = useNavigationOptions();
  return (
    <Stack.Navigator
      screenOptions={stackOptions}
      layout={({ state, navigation, children }) => (
        // Lets the providers beside the screens navigate as the screens themselves do.
        <NavigationContext.Provider value={navigation as unknown as NavigationProp<ParamListBase>}>
          <AppProviders isSigningIn={state.routes.some(({ name }) => name === RouteNames.Login)}>
            {children}
          </AppProviders>
        </NavigationContext.Provider>
      )}
    >
      <Stack.Screen name={RouteNames.Tabs} component={MainTabs} />
      {CARDS.map(name =>
        toScreen(name, WITH_VIDEO.includes(name) ? { gestureEnabled } : undefined),
      )}
      <Stack.Group screenOptions={modalOptions}>{MODALS.map(name => toScreen(name))}</Stack.Group>
      <Stack.Group screenOptions={{ ...modalOptions, ...transparentModalOptions }}>
        {TRANSPARENT_MODALS.map(name => toScreen(name))}
      </Stack.Group>
    </Stack.Navigator>
  );
});
