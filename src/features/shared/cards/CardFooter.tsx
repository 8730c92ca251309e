import { memo, type ReactNode } from 'react';

import { Column, Filler, ImageIcon, Label, Row } from '@/components';
import { useProfile } from '@/core/profile';
import { useTranslation, type TextKey } from '@/core/texts';
import { useAppDimensions, useViewport } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { formatNumber } from '@/lib/utils';

import { UserAvatars } from '../avatars/UserAvatars';
import { nextStep, type AnswerState, type NextStep } from './nextStep';

/** Full-width, or narrow enough to show the edge of the next card in a carousel. */
export function useCardSize(isInCarousel = false) {
  const { width } = useViewport();
  const { cardRatio, carouselRatio } = useAppDimensions();
  return isInCarousel
    ? { aspectRatio: carouselRatio, width: width - 60 }
    : { aspectRatio: cardRatio };
}

interface CardBarProps {
  /** Stands at the start. */
  bookmark?: ReactNode;
  /** Says what a press on the card leads to. */
  cta?: TextKey;
  onPress?: () => void;
  /** Stands below the text: beside it there is no room on most phones. */
  news?: ReactNode;
  avatars?: ReactNode;
}

/** The lower edge of a content card. */
export const CardBar = ({ bookmark, cta, onPress, news, avatars }: CardBarProps) => (
  <Row inline="h:60 ph:16 bg:@backgroundColor">
    {bookmark}
    <Filler />
    <Column inline="fs:1 ai:flex-end">
      {cta ? (
        <Label callout numberOfLines={1} tr={cta} onPress={onPress} inline="c:@primaryColor" />
      ) : null}
      {news}
    </Column>
    {avatars ? <Row inline="ml:8">{avatars}</Row> : null}
  </Row>
);

interface Props extends AnswerState {
  /** Say what a press on the card leads to. */
  texts: Record<NextStep, TextKey>;
  onPress: () => void;
  /** Stands at the start, as the bookmark does. */
  children?: ReactNode;
  /** Stands with the text, such as a number of unread messages. */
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
      news={news}
      avatars={
        hasUserAnswer || hasPartnerAnswer ? (
          <UserAvatars showCompleted showMe={hasUserAnswer} showPartner={hasPartnerAnswer} />
        ) : null
      }
    />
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
