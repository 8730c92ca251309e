import type { Ref } from 'react';

import { Button, Column, Label, PulseIndicator } from '@/components';
import { Colors } from '@/core/theme';
import { ExerciseCard } from '@/features/exercises';
import { CoupleGameCard } from '@/features/games';
import { DailyQuestionCard } from '@/features/question';
import { PartnerQuizCard } from '@/features/quizzes';
import type {
  ConversationEntry,
  CoupleGameRecord,
  ExerciseRecord,
  QuestionRecord,
  QuizRecord,
} from '@contract/content';

import { ShuffleAnimation } from './ShuffleAnimation';
import type { ShuffleHandle } from './ShuffleAnimation';

interface ShuffleProps {
  shuffle: () => void;
  isShuffling: boolean;
}

export const ShuffleButton = ({ shuffle, isShuffling }: ShuffleProps) => (
  <Button
    transparent
    icon={isShuffling ? undefined : 'shuffleIcon'}
    iconSize={20}
    tr={isShuffling ? undefined : 'preferences.home_tab_shuffle_cta'}
    loading={isShuffling}
    textColor={Colors.primaryColor}
    onPress={shuffle}
    inline="as:stretch mt:20 bw:1 bc:@primaryColor"
  />
);

function ItemCard({ identity, item, disabled }: ConversationEntry & { disabled: boolean }) {
  const look = { source: 'home-recommended', disabled };
  switch (identity.type) {
    case 'question':
      return <DailyQuestionCard {...(item as QuestionRecord)} {...look} />;
    case 'quiz':
      return <PartnerQuizCard {...(item as QuizRecord)} {...look} />;
    case 'tip':
      return <ExerciseCard {...(item as ExerciseRecord)} {...look} />;
    case 'game':
      return <CoupleGameCard {...(item as CoupleGameRecord)} {...look} />;
    default:
      return null;
  }
}

interface Props extends ShuffleProps {
  conversation: ConversationEntry;
  shuffleRef: Ref<ShuffleHandle>;
}

/** The recommended conversation, and the way to another one. */
export const RecommendationCard = ({ conversation, shuffleRef, ...shuffling }: Props) => (
  <>
    <Label caption1 colorLight tr="preferences.home_tab_subtitle" inline="mb:16" />
    <ShuffleAnimation ref={shuffleRef}>
      <Column>
        <Column style={{ opacity: shuffling.isShuffling ? 0.3 : 1 }}>
          <ItemCard {...conversation} disabled={shuffling.isShuffling} />
        </Column>
        {shuffling.isShuffling ? (
          <Column pointerEvents="none" inline="@abs @center">
            <PulseIndicator size={40} color={Colors.textColor} />
          </Column>
        ) : null}
      </Column>
    </ShuffleAnimation>
    <ShuffleButton {...shuffling} />
  </>
);
