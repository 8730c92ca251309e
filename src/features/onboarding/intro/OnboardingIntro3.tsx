import type { PageProps } from '@/components';
import { Intro3Background } from '@/features/shared/onboardingKit';

import { IntroPage } from './IntroPage';

export const OnboardingIntro3 = ({ next }: Pick<PageProps, 'next'>) => (
  <IntroPage
    titleTr="onboarding.about_improvement_title"
    descriptionTr="onboarding.about_improvement_subtitle"
    testID="onboarding_welcome3_cta"
    next={next}
  >
    <Intro3Background />
  </IntroPage>
);
OnboardingIntro3.displayName = 'OnboardingIntro3';
