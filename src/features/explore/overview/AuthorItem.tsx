import { memo } from 'react';

import { Image, Label, Pressable } from '@/components';
import { useViewport } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import { ExploreCategory, type AuthorRecord } from '@contract/content';

const PAGE_MARGIN = 20;
/** Of a tile's width to its height, which grows where a narrow phone breaks the text. */
const RATIO = 1.1;

/** Leads to what an expert has written. */
export const AuthorItem = memo(function AuthorItem({ author }: { author: AuthorRecord }) {
  const { goToExploreCategory } = useScreenNavigation();
  const { width } = useViewport();
  const { id, name, headline, portraitImage, color } = author;
  return (
    <Pressable
      onPress={() => goToExploreCategory(id, ExploreCategory.Author, name)}
      inline="w:50% ph:10 pv:8 ai:center"
      style={{ minHeight: (width - 2 * PAGE_MARGIN) / 2 / RATIO }}
    >
      <Image image={portraitImage} placeholderColor={color?.hex} inline="w:80 h:80 br:40" />
      <Label callout semibold center numberOfLines={2} inline="mt:8">
        {name}
      </Label>
      <Label caption2 colorLight center numberOfLines={3}>
        {headline}
      </Label>
    </Pressable>
  );
});
