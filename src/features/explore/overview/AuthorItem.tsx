import { memo } from 'react';

import { Image, Label, Pressable } from '@/components';
import { useScreenNavigation } from '@/navigation/routes';
import { ExploreCategory, type AuthorRecord } from '@contract/content';

/** Leads to what an expert has written. */
export const AuthorItem = memo(function AuthorItem({ author }: { author: AuthorRecord }) {
  const { goToExploreCategory } = useScreenNavigation();
  const { id, name, headline, portraitImage, color } = author;
  return (
    <Pressable
      onPress={() => goToExploreCategory(id, ExploreCategory.Author, name)}
      inline="w:50% ph:10 pt:8 ai:center"
      style={{ aspectRatio: 1.1 }}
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
