import type { ReactNode } from 'react';

import { Column, Filler, Label, Row } from '@/components';
import { useProfile } from '@/core/profile';
import type { TextKey } from '@/core/texts';
import { useAppDimensions, useViewport } from '@/core/theme';
import { useFeatures } from '@/core/toggles';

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
