import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';

import { RouteNames } from '@/navigation/routes';
import {
  modalOptions,
  stackNavigator,
  stackOptions,
  transparentModalOptions,
} from '@/navigation/stacks';

import { AppProviders } from '../providers/AppProviders';

import { componentOf } from './componentOf';
import { MainTabs } from './MainTabs';
import { CARDS, MODALS, TRANSPARENT_MODALS } from './routeTree';

const Stack = stackNavigator();

const toScreen = (name: Parameters<typeof componentOf>[0]) => (
  <Stack.Screen key={name} name={name} getComponent={() => componentOf(name)} />
);

/** Every screen of a signed-in user. */
export function AppStack() {
  return (
    <Stack.Navigator
      screenOptions={stackOptions}
      layout={({ navigation, children }) => (
        // What lives beside the screens opens them as the screens themselves do.
        <NavigationContext.Provider value={navigation as unknown as NavigationProp<ParamListBase>}>
          <AppProviders>{children}</AppProviders>
        </NavigationContext.Provider>
      )}
    >
      <Stack.Screen name={RouteNames.Tabs} component={MainTabs} />
      {CARDS.map(toScreen)}
      <Stack.Group screenOptions={modalOptions}>{MODALS.map(toScreen)}</Stack.Group>
      <Stack.Group screenOptions={{ ...modalOptions, ...transparentModalOptions }}>
        {TRANSPARENT_MODALS.map(toScreen)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
