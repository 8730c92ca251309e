import { useSettings } from '@/core/settings';
import { RouteNames } from '@/navigation/routes';
import { modalOptions, stackNavigator } from '@/navigation/stacks';

import { screenOf } from '../screens/screenOf';

import { AppWithDrawer } from './AppWithDrawer';

const Stack = stackNavigator();

/** The onboarding or the app; the legal pages open from both. */
export function Root() {
  const { onboardingFinished } = useSettings().settings;
  return (
    <Stack.Navigator screenOptions={modalOptions}>
      {onboardingFinished ? (
        <Stack.Screen name="AppWithDrawer" component={AppWithDrawer} />
      ) : (
        <Stack.Screen
          name={RouteNames.AppOnboarding}
          getComponent={() => screenOf(RouteNames.AppOnboarding)}
        />
      )}
      {[RouteNames.TermsAndConditions, RouteNames.PrivacyPolicy].map(name => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(name)} />
      ))}
    </Stack.Navigator>
  );
}
