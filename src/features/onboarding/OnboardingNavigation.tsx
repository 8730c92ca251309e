import { memo, type PropsWithChildren } from 'react';

import { preloadOnboardingImages } from '@/components/pictures';
import { useOnce } from '@/core/hooks';
import { runLater } from '@/lib/utils';
import { RouteNames } from '@/navigation/routes';
import { modalOptions, stackNavigator } from '@/navigation/stacks';

import { ResetPassword } from './entry/lazyPages';
import { OnboardingSwiper } from './entry/OnboardingSwiper';

/** Preloads the pictures of the later pages once the first page is shown. */
export function OnboardingImages({ children }: PropsWithChildren) {
  useOnce(() => void runLater(preloadOnboardingImages, 0));
  return children;
}

export const OnboardingProviders = memo(function OnboardingProviders({
  children,
}: PropsWithChildren) {
  return <OnboardingImages>{children}</OnboardingImages>;
});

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
