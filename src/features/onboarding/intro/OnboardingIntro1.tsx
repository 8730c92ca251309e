import { useEffect } from 'react';

import type { PageProps } from '@/components';
import { Intro1Background } from '@/features/shared/onboardingKit';

import { IntroPage } from './IntroPage';
import { useShowInclusivityDisclaimerModal } from './useShowInclusivityDisclaimerModal';

export function OnboardingIntro1({ next, isVisible }: Pick<PageProps, 'next' | 'isVisible'>) {
  const showDisclaimer = useShowInclusivityDisclaimerModal();
  useEffect(() => {
    if (isVisible) showDisclaimer();
  }, [isVisible, showDisclaimer]);

  return (
    <IntroPage
      titleTr="onboarding.about_conversations_title"
      descriptionTr="onboarding.about_conversations_subtitle"
      testID="onboarding_welcome1_cta"
      next={next}
    >
      <Intro1Background />
    </IntroPage>
  );
}
OnboardingIntro1.displayName = 'OnboardingIntro1';
