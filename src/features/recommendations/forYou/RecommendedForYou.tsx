import { memo } from 'react';

import { Column, ImageIcon, Label } from '@/components';
import { useShowActionSheet } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { useScreenNavigation } from '@/navigation/routes';
import {
  ConversationRecommendationState as State,
  type ConversationRecommendation,
} from '@contract/content';

import { RecommendationCard, ShuffleButton } from './RecommendationCard';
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

/** One conversation that was picked for the user, on Today. */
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
