import { memo, type PropsWithChildren } from 'react';

import { OnboardingImages } from './OnboardingImages';

export const OnboardingProviders = memo(function OnboardingProviders({
  children,
}: PropsWithChildren) {
  return <OnboardingImages>{children}</OnboardingImages>;
});
