import { memo } from 'react';
import { Platform } from 'react-native';

import { useOnce } from '@/core/hooks';
import { loadParts } from '@/core/lazyParts';
import { useSettings } from '@/core/settings';
import { runLater } from '@/lib/utils';
import { RouteNames } from '@/navigation/routes';
import { modalOptions, stackNavigator } from '@/navigation/stacks';

import { GlobalEventsProvider } from '../events/GlobalEventsProvider';
import { screenOf } from '../screens/lazyScreen';
import { AppWithDrawer } from '../screens/loadFirstScreen';

const Stack = stackNavigator();

const Routes = memo(function Routes({ isOnboarded }: { isOnboarded: boolean }) {
  return (
    <Stack.Navigator screenOptions={modalOptions}>
      {isOnboarded ? (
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
});

/** The onboarding or the app; the legal pages open from both. */
export const Root = () => <Routes isOnboarded={useSettings().settings.onboardingFinished} />;

/** Deletes shared pictures of an earlier start, which other apps have read by now. */
const tidyUp = async () => {
  if (Platform.OS !== 'web') (await import('@/services/sharePicture')).deleteOldPictures();
};

export function Navigation() {
  useOnce(() => void runLater(loadParts));
  useOnce(() => void runLater(tidyUp, 5000));
  return (
    <GlobalEventsProvider>
      <Root />
    </GlobalEventsProvider>
  );
}
