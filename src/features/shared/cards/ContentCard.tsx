import type { ReactNode } from 'react';

import { Card, Column, Filler, Label, Row } from '@/components';
import { useUnbookmark } from '@/content/bookmarks';
import type { TextKey } from '@/core/texts';
import { useViewport } from '@/core/theme';

import { BookmarkCardIcon } from '../bookmarks/BookmarkIcons';

/** Props that a feed passes to each of its cards. */
export interface CardPlace {
  /** The feed's name, such as "home", which is passed to the screen that opens. */
  source: string;
  /** Narrower, so that the next card in a carousel is partly visible. */
  carousel?: boolean;
  disabled?: boolean;
}

/**
 * As wide as the screen or, in a carousel, narrow enough for the next card to be partly visible. All cards have one
 * height, until users choose larger texts.
 */
export function useCardSize(isInCarousel = false) {
  const { width } = useViewport();
  return { minHeight: 220, width: isInCarousel ? width - 60 : undefined };
}

export interface ContentCardProps extends CardPlace {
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
  /** The content, which fills the card above the bottom bar. With `flex`, a text that is too long would be cut off. */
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
      <Row inline="mnh:60 ph:16">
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
