import type { ReactNode } from 'react';

import { Label, Row } from '@/components';
import { useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';

import { UserAvatars } from '../avatars/UserAvatars';
import { nextStep, type AnswerState, type NextStep } from './nextStep';

interface Props extends AnswerState {
  /** Say what a press on the card leads to. */
  texts: Record<NextStep, TextKey>;
  onPress: () => void;
  /** Stands at the start, as the bookmark does. */
  children?: ReactNode;
}

/** The lower edge of a card that shows something both partners answer. */
export function CardFooter({ texts, onPress, children, ...state }: Props) {
  const { profile } = useProfile();
  const { hasNudges } = useFeatures();
  const { hasUserAnswer, hasPartnerAnswer } = state;
  const step = nextStep(state, { isPaired: Boolean(profile.pairingCompleted), hasNudges });
  return (
    <Row inline="h:60 ph:16">
      {children}
      <Row inline="f:1 jc:flex-end">
        {step ? (
          <Label
            callout
            numberOfLines={1}
            color={Colors.primaryColor}
            tr={texts[step]}
            onPress={onPress}
          />
        ) : null}
      </Row>
      {hasUserAnswer || hasPartnerAnswer ? (
        <UserAvatars
          showCompleted
          showMe={hasUserAnswer}
          showPartner={hasPartnerAnswer}
          inline="ml:10"
        />
      ) : null}
    </Row>
  );
}
