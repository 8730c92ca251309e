import { RouteNames } from '@/navigation/routes';
import { modalOptions, stackNavigator } from '@/navigation/stacks';

import { ResetPassword } from './entry/lazyPages';
import { OnboardingProviders } from './entry/OnboardingProviders';
import { OnboardingSwiper } from './entry/OnboardingSwiper';

const Stack = stackNavigator();

/** What users see until their onboarding is finished. */
export const OnboardingNavigation = () => (
  <OnboardingProviders>
    <Stack.Navigator screenOptions={modalOptions}>
      <Stack.Screen name={RouteNames.Onboarding} component={OnboardingSwiper} />
      <Stack.Screen name={RouteNames.ResetPassword} component={ResetPassword} />
    </Stack.Navigator>
  </OnboardingProviders>
);
