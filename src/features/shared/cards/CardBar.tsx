import type { ReactNode } from 'react';

import { Filler, Label, Row } from '@/components';
import type { TextKey } from '@/core/texts';
import { useAppDimensions, useViewport } from '@/core/theme';

/** Full-width, or so much narrower that the next card of a row shows. */
export function useCardSize(isInCarousel = false) {
  const { width } = useViewport();
  const { cardRatio, carouselRatio } = useAppDimensions();
  return isInCarousel
    ? { aspectRatio: carouselRatio, width: width - 60 }
    : { aspectRatio: cardRatio };
}

interface Props {
  /** Stands at the start. */
  bookmark?: ReactNode;
  /** Says what a press on the card leads to. */
  cta?: TextKey;
  onPress?: () => void;
  avatars?: ReactNode;
}

/** The lower edge of a content card. */
export const CardBar = ({ bookmark, cta, onPress, avatars }: Props) => (
  <Row inline="h:60 ph:16 bg:@backgroundColor">
    {bookmark}
    <Filler />
    {cta ? (
      <Label callout numberOfLines={1} tr={cta} onPress={onPress} inline="c:@primaryColor" />
    ) : null}
    {avatars ? <Row inline="ml:8">{avatars}</Row> : null}
  </Row>
);
