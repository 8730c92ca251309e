import { memo, type Ref } from 'react';

import { ButtonWithIcon, Column, ImageIcon, Label, PulseIndicator } from '@/components';
import { useShowActionSheet } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { ExerciseCard } from '@/features/exercises';
import { CoupleGameCard } from '@/features/games';
import { DailyQuestionCard } from '@/features/question';
import { PartnerQuizCard } from '@/features/quizzes';
import { useScreenNavigation } from '@/navigation/routes';
import {
  ConversationRecommendationState as State,
  type ConversationEntry,
  type ConversationRecommendation,
  type CoupleGameRecord,
  type ExerciseRecord,
  type QuestionRecord,
  type QuizRecord,
} from '@contract/content';

import { ShuffleAnimation, type ShuffleHandle } from './ShuffleAnimation';
import { DrainedRecommendationsCard, ErrorText, PreferencesNotSetCard } from './StateCards';
import { useShuffle } from './useShuffle';

function OptionsMenu() {
  const t = useTranslation();
  const showActionSheet = useShowActionSheet();
  const { goToConversationPreferences } = useScreenNavigation();
  const open = () =>
    showActionSheet({
      options: [
        { title: t('preferences.consent_modal_edit_cta'), onPress: goToConversationPreferences },
      ],
    });
  return (
    <ImageIcon
      icon="moreIcon"
      rotate={90}
      color="textColorLightest"
      hitSlop={10}
      onPress={open}
      inline="pos:absolute t:20 r:20 z:1"
    />
  );
}

function Content({ recommendation }: { recommendation: ConversationRecommendation }) {
  const { state, conversation } = recommendation;
  const { shuffleRef, ...shuffling } = useShuffle(recommendation);
  switch (state) {
    case State.ConversationPreferencesNotSet:
      return <PreferencesNotSetCard />;
    case State.Drained:
      return <DrainedRecommendationsCard />;
    case State.Error:
      return (
        <>
          <ErrorText />
          <ShuffleButton {...shuffling} />
        </>
      );
    default:
      return conversation ? (
        <RecommendationCard {...{ conversation, shuffleRef }} {...shuffling} />
      ) : null;
  }
}

/** A conversation recommended to the user, on the Today tab. */
export const RecommendedForYou = memo(function RecommendedForYou(props: {
  recommendation: ConversationRecommendation;
}) {
  return (
    <Column inline="ph:20 pt:20 pb:30 bg:@primaryColorLighter">
      <OptionsMenu />
      <Label
        title2Bold
        accessibilityRole="header"
        tr="preferences.home_tab_title"
        inline="mr:40 mb:8"
      />
      <Content {...props} />
    </Column>
  );
});

interface ShuffleProps {
  shuffle: () => void;
  isShuffling: boolean;
}

const ShuffleButton = ({ shuffle, isShuffling }: ShuffleProps) => (
  <ButtonWithIcon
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

/** The recommended conversation, with a button to get another one. */
const RecommendationCard = ({ conversation, shuffleRef, ...shuffling }: Props) => (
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
