import { Column } from '@/components';
import { useSinglePress } from '@/components/pressing/throttle';
import { useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { useFeatures } from '@/core/toggles';

import { UserAvatars } from '../avatars/UserAvatars';
import { AnsweredCounter } from './AnsweredCounter';
import { ContentCard, type ContentCardProps } from './ContentCard';
import { nextAction, type AnswerState, type NextAction } from './nextAction';

interface Props extends AnswerState, Omit<ContentCardProps, 'cta' | 'onCtaPress' | 'avatars'> {
  /** The button's text for each next step. */
  texts: Record<NextAction, TextKey>;
  /** How many users have answered, shown below the card. */
  answeredCount?: number;
}

/** The card of an item that both partners answer. */
export function ConversationCard({ texts, answeredCount, onPress, ...card }: Props) {
  const { kind, disabled, hasUserAnswer, hasPartnerAnswer } = card;
  const { profile } = useProfile();
  const { hasNudges } = useFeatures();
  const step = nextAction(card, { isPaired: Boolean(profile.pairingCompleted), hasNudges });
  const open = useSinglePress(onPress);
  return (
    <Column>
      <ContentCard
        {...card}
        onPress={open}
        cta={step && texts[step]}
        onCtaPress={disabled && kind === 'question' ? undefined : open}
        avatars={
          hasUserAnswer || hasPartnerAnswer ? (
            <UserAvatars showCompleted showMe={hasUserAnswer} showPartner={hasPartnerAnswer} />
          ) : null
        }
      />
      <AnsweredCounter count={answeredCount} />
    </Column>
  );
}
