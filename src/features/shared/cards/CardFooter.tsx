import type { ReactNode } from 'react';

import { useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { useFeatures } from '@/core/toggles';

import { UserAvatars } from '../avatars/UserAvatars';
import { CardBar } from './CardBar';
import { nextStep, type AnswerState, type NextStep } from './nextStep';

interface Props extends AnswerState {
  /** Say what a press on the card leads to. */
  texts: Record<NextStep, TextKey>;
  onPress: () => void;
  /** Stands at the start, as the bookmark does. */
  children?: ReactNode;
  /** Stands after the text. */
  news?: ReactNode;
}

/** The lower edge of a card that shows something both partners answer. */
export function CardFooter({ texts, onPress, children, news, ...state }: Props) {
  const { profile } = useProfile();
  const { hasNudges } = useFeatures();
  const { hasUserAnswer, hasPartnerAnswer } = state;
  const step = nextStep(state, { isPaired: Boolean(profile.pairingCompleted), hasNudges });
  return (
    <CardBar
      bookmark={children}
      cta={step && texts[step]}
      onPress={onPress}
      avatars={
        hasUserAnswer || hasPartnerAnswer ? (
          <UserAvatars showCompleted showMe={hasUserAnswer} showPartner={hasPartnerAnswer} />
        ) : null
      }
    />
  );
}
