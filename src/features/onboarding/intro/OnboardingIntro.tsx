import { useEffect, type ReactNode } from 'react';

import { Button, OnboardingScreen, type PageProps } from '@/components';
import type { TextKey } from '@/core/texts';
import {
  Intro1Background,
  Intro2Background,
  Intro3Background,
} from '@/features/shared/onboardingKit';

import { useShowInclusivityDisclaimerModal } from './useShowInclusivityDisclaimerModal';

type Props = Pick<PageProps, 'next'> & {
  titleTr: TextKey;
  descriptionTr: TextKey;
  testID: string;
  /** The page's picture. */
  children: ReactNode;
};

const IntroPage = ({ titleTr, descriptionTr, testID, next, children }: Props) => (
  <OnboardingScreen titleTr={titleTr} descriptionTr={descriptionTr}>
    {children}
    <Button
      below
      testID={testID}
      tr="onboarding.welcome2_cta"
      onPress={next}
      inline="pos:absolute l:20 r:20 b:0"
    />
  </OnboardingScreen>
);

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
