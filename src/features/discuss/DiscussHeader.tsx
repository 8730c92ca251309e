import { memo } from 'react';

import { Column, ImageIcon, Label, Pressable, Row, Toolbar } from '@/components';
import { useBookmarksCount } from '@/content/bookmarks';
import { useTranslation } from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { TabHeader } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

function Bookmarks({ small }: { small?: boolean }) {
  const t = useTranslation();
  const { count } = useBookmarksCount();
  const { goToBookmarks } = useScreenNavigation();
  return (
    <Pressable
      accessibilityLabel={t('saved-conversations.title')}
      hitSlop={12}
      onPress={goToBookmarks}
      inline={[
        'fd:row @center bg:@primaryColorLight',
        small ? 'w:34 h:34 br:17' : 'h:40 br:20 ph:14',
      ]}
    >
      <ImageIcon icon="bookmarkedIcon" color="primaryColor" size={small ? 18 : 20} />
      {small || count === undefined ? null : (
        <Label caption1Bold inline="ml:4">
          {count}
        </Label>
      )}
    </Pressable>
  );
}

const BookmarksIcon = (props: { small?: boolean }) =>
  useFeatures().hasBookmarks ? <Bookmarks {...props} /> : null;

/** The header at the top of the list. */
export const DiscussHeader = memo(function DiscussHeader() {
  return (
    <Column inline="bg:@light">
      <TabHeader />
      <Row between inline="ph:20 pb:10">
        <Label largeTitle accessibilityRole="header" tr="discuss.title" />
        <BookmarksIcon />
      </Row>
    </Column>
  );
});

/** Replaces the header when the list has scrolled. */
export const DiscussToolbar = () => (
  <Toolbar tr="discuss.title" rightComponent={<BookmarksIcon small />} />
);
