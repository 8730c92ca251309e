import { useEffect, type ComponentType } from 'react';

import { Button, OnboardingScreen, type PageProps } from '@/components';
import {
  Intro1Background,
  Intro2Background,
  Intro3Background,
} from '@/features/shared/onboardingKit';

import { useShowInclusivityDisclaimerModal } from './useShowInclusivityDisclaimerModal';

function introPage(
  number: 1 | 2 | 3,
  subject: 'conversations' | 'experts' | 'improvement',
  Background: ComponentType,
) {
  const Page = ({ next }: Pick<PageProps, 'next'>) => (
    <OnboardingScreen
      titleTr={`onboarding.about_${subject}_title`}
      descriptionTr={`onboarding.about_${subject}_subtitle`}
    >
      <Background />
      <Button
        below
        testID={`onboarding_welcome${number}_cta`}
        tr="onboarding.welcome2_cta"
        onPress={next}
        inline="pos:absolute l:20 r:20 b:0"
      />
    </OnboardingScreen>
  );
  return Object.assign(Page, { displayName: `OnboardingIntro${number}` });
}

const Conversations = introPage(1, 'conversations', Intro1Background);
export const OnboardingIntro2 = introPage(2, 'experts', Intro2Background);
export const OnboardingIntro3 = introPage(3, 'improvement', Intro3Background);

export function OnboardingIntro1({ next, isVisible }: Pick<PageProps, 'next' | 'isVisible'>) {
  const showDisclaimer = useShowInclusivityDisclaimerModal();
  useEffect(() => {
    if (isVisible) showDisclaimer();
  }, [isVisible, showDisclaimer]);
  return <Conversations next={next} />;
}
OnboardingIntro1.displayName = Conversations.displayName;
