import { memo, type ReactNode } from 'react';

import { Card, Column, Filler, ImageIcon, Label, Row } from '@/components';
import { useSinglePress } from '@/components/pressing/throttle';
import { useUnbookmark } from '@/content/bookmarks';
import { useProfile } from '@/core/profile';
import { useTranslation, type TextKey } from '@/core/texts';
import { useAppDimensions, useViewport } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { formatNumber } from '@/lib/utils';

import { UserAvatars } from '../avatars/UserAvatars';
import { BookmarkCardIcon } from '../bookmarks/BookmarkIcons';
import { nextStep, type AnswerState, type NextStep } from './nextStep';

/** What a feed says of each of its cards. */
export interface CardPlace {
  /** Names the feed, such as "home", for the screen that opens. */
  source: string;
  /** So narrow that the next card of a row shows. */
  carousel?: boolean;
  disabled?: boolean;
}

/** Narrow phones show the same texts, which need the whole height there too. */
const HEIGHT = 220;

/** As wide as the screen, or so narrow that the next card of a row shows. */
export function useCardSize(isInCarousel = false) {
  const { width } = useViewport();
  const { cardRatio, carouselRatio } = useAppDimensions();
  return isInCarousel
    ? { aspectRatio: carouselRatio, minHeight: HEIGHT, width: width - 60 }
    : { aspectRatio: cardRatio, minHeight: HEIGHT };
}

interface ContentCardProps extends CardPlace {
  kind: 'question' | 'quiz' | 'game' | 'tip' | 'question_pack';
  item: { id: string; bookmarked?: boolean };
  onPress: () => void;
  /** Says what a press on the card leads to. */
  cta?: TextKey;
  /** Also where the card itself is disabled. */
  onCtaPress?: () => void;
  /** Stands below the text: beside it there is no room on most phones. */
  news?: ReactNode;
  avatars?: ReactNode;
  /** Fills the card above its lower edge. */
  children: ReactNode;
}

/** An item in a feed. */
export function ContentCard({ kind, item, source, carousel, disabled, ...card }: ContentCardProps) {
  const { onPress, cta, onCtaPress, news, avatars, children } = card;
  const unbookmark = useUnbookmark();
  return (
    <Card
      onPress={onPress}
      disabled={disabled}
      testID={`${kind}_card_${source}`}
      style={useCardSize(carousel)}
    >
      {children}
      <Row inline="h:60 ph:16">
        <BookmarkCardIcon
          bookmarked={item.bookmarked}
          onPress={() => void unbookmark(item.id, kind, 'home')}
        />
        <Filler />
        <Column inline="fs:1 ai:flex-end">
          {cta ? (
            <Label
              callout
              numberOfLines={1}
              tr={cta}
              onPress={onCtaPress}
              inline="c:@primaryColor"
            />
          ) : null}
          {news}
        </Column>
        {avatars ? <Row inline="ml:8">{avatars}</Row> : null}
      </Row>
    </Card>
  );
}

interface Props extends AnswerState, Omit<ContentCardProps, 'cta' | 'onCtaPress' | 'avatars'> {
  /** Say what a press on the card leads to. */
  texts: Record<NextStep, TextKey>;
  /** How many people have answered, told below the card. */
  answeredCount?: number;
}

/** The card of something that both partners answer. */
export function ConversationCard({ texts, answeredCount, onPress, ...card }: Props) {
  const { hasUserAnswer, hasPartnerAnswer } = card;
  const { profile } = useProfile();
  const { hasNudges } = useFeatures();
  const step = nextStep(card, { isPaired: Boolean(profile.pairingCompleted), hasNudges });
  const open = useSinglePress(onPress);
  return (
    <Column>
      <ContentCard
        {...card}
        onPress={open}
        cta={step && texts[step]}
        onCtaPress={open}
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

/** A strip that shows under the card above it. */
export const AnsweredCounter = memo(function AnsweredCounter({ count }: { count?: number }) {
  const t = useTranslation();
  if (!count) return null;
  return (
    <Row inline="bg:@primaryColorLight bblr:4 bbrr:4 z:-1 mt:-10 pt:20 ph:10 pb:10">
      <ImageIcon icon="answeredBubble" />
      <Label caption1 inline="ml:2">
        <Label caption1 bold>
          {t('conversations.people_answered_count', { count: formatNumber(count) })}
        </Label>{' '}
        {t('conversations.people_answered_text')}
      </Label>
    </Row>
  );
});
