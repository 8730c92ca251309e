import { memo } from 'react';

import { HeaderButton, ImageIcon } from '@/components';
import type { InlineStyle } from '@/core/theme';
import { useFeatures } from '@/core/toggles';

interface Props {
  bookmarked?: boolean;
  onPress: () => void;
  inline?: InlineStyle;
}

const look = (bookmarked = false) =>
  bookmarked
    ? ({ icon: 'bookmarkedIcon', color: 'primaryColor' } as const)
    : ({ icon: 'bookmarkIcon', color: 'dark' } as const);

export const BookmarkSmallIcon = memo(function BookmarkSmallIcon({
  bookmarked,
  onPress,
  inline,
}: Props) {
  const { hasBookmarks } = useFeatures();
  if (!hasBookmarks) return null;
  return <ImageIcon {...look(bookmarked)} hitSlop={12} onPress={() => onPress()} inline={inline} />;
});

/** Adds or removes the bookmark of the item that the screen shows. */
export const BookmarkToolbarIcon = ({ inline = 'ml:16 mr:10', ...icon }: Props) => (
  <BookmarkSmallIcon {...icon} inline={inline} />
);

/** For cards and rows. Shown only if the item is bookmarked, to remove the bookmark. */
export const BookmarkCardIcon = ({ bookmarked, ...icon }: Props) =>
  bookmarked ? <BookmarkSmallIcon {...icon} bookmarked /> : null;

const headerHitSlop = { left: 20, right: 7, top: 10, bottom: 10 };

/** The same button for use on the picture at the top of a screen. */
export function BookmarkHeaderIcon({ bookmarked, onPress }: Omit<Props, 'inline'>) {
  const { hasBookmarks } = useFeatures();
  if (!hasBookmarks) return null;
  return (
    <HeaderButton
      {...look(bookmarked)}
      hitSlop={headerHitSlop}
      onPress={() => onPress()}
      inline="mr:10 z:1"
    />
  );
}
