import { useState } from 'react';

import {
  Button,
  Column,
  Filler,
  Gap,
  Label,
  Lottie,
  Pressable,
  SlideInBottom,
  type PageProps,
} from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import onboardingConversation from '@assets/animations/onboardingConversation.json';

interface Props extends Partial<Pick<PageProps, 'isVisible' | 'next'>> {
  /** The partner has sent an invitation or has answered first. */
  isReceiver: boolean;
}

/** An animation that introduces the couple's first question. */
export function OnboardingWithConversation({ isVisible = false, next, isReceiver }: Props) {
  const t = useTranslation();
  // If the partners were linked on the previous page, there is no pairing left to do.
  const hasToPair = !useCurrentPairing().isTwained && isReceiver;
  const [hasStarted, setStarted] = useState(false);
  const [hasFinished, setFinished] = useState(false);
  if (isVisible && !hasStarted) setStarted(true);
  const finish = () => setFinished(true);

  return (
    <Column inline="f:1">
      <Gap top />
      <Filler height={50} />
      <Label
        title1Bold
        center
        tr="onboarding-conversation.welcome_title"
        accessibilityRole="header"
        inline="mh:20"
      />
      <Column inline="f:1">
        {hasStarted ? (
          <Pressable
            noFeedback
            disabled={hasFinished}
            accessibilityLabel={t('accessibility.next')}
            onPress={finish}
            inline="f:1"
          >
            {/* As wide as the window, but no higher than the space between the texts. */}
            <Lottie once source={onboardingConversation} inline="f:1" onAnimationFinish={finish} />
          </Pressable>
        ) : null}
      </Column>
      <SlideInBottom visible={hasFinished}>
        <Button
          testID="onboarding_topics_cta"
          tr={
            hasToPair
              ? 'onboarding-conversation.conversation_screen_partner_teaser'
              : 'onboarding-conversation.welcome_cta'
          }
          inline="mh:20"
          onPress={() => next?.()}
        />
      </SlideInBottom>
      <Gap bottom />
    </Column>
  );
}
OnboardingWithConversation.displayName = 'OnboardingConversationAnimation';
