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
import { nextAction, type AnswerState, type NextAction } from './nextAction';

/** Props that a feed passes to each of its cards. */
export interface CardPlace {
  /** The feed's name, such as "home", which is passed to the screen that opens. */
  source: string;
  /** Narrower, so that the next card in a carousel is partly visible. */
  carousel?: boolean;
  disabled?: boolean;
}

/** Fixed, since narrow phones show the same texts and need the full height. */
const HEIGHT = 220;

/** As wide as the screen or, in a carousel, narrow enough for the next card to be partly visible. */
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
  /** The text of the card's button. */
  cta?: TextKey;
  /** Called even if `disabled` is set. */
  onCtaPress?: () => void;
  /** Shown below the text, since most phones have no space beside it. */
  news?: ReactNode;
  avatars?: ReactNode;
  /** The content, which fills the card above the bottom bar. */
  children: ReactNode;
}

/** The card of an item in a feed. */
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

/** A strip that sticks out from under the card. */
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
