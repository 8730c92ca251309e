import type { PageProps } from '@/components';
import { Intro2Background } from '@/features/shared/onboardingKit';

import { IntroPage } from './IntroPage';

export const OnboardingIntro2 = ({ next }: Pick<PageProps, 'next'>) => (
  <IntroPage
    titleTr="onboarding.about_experts_title"
    descriptionTr="onboarding.about_experts_subtitle"
    testID="onboarding_welcome2_cta"
    next={next}
  >
    <Intro2Background />
  </IntroPage>
);
OnboardingIntro2.displayName = 'OnboardingIntro2';
