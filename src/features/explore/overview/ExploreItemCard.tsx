import { memo } from 'react';

import { Column, Image, Label, Pressable, RightShape, Row } from '@/components';
import { useScreenNavigation } from '@/navigation/routes';
import type { ExploreCategory } from '@contract/content';
import type { ExploreCategoryEntry } from '@contract/explore';

interface Props extends ExploreCategoryEntry {
  category: ExploreCategory;
}

/** Leads to one area of a relationship, or to one kind of content. */
export const ExploreItemCard = memo(function ExploreItemCard({
  id,
  category,
  title,
  invariantTitle,
  headline,
  description,
  image,
  color,
}: Props) {
  const { goToExploreCategory } = useScreenNavigation();
  const text = headline || description;
  return (
    <Pressable
      resize
      onPress={() => goToExploreCategory(id, category, invariantTitle)}
      inline="h:70 br:2 mb:10 ov:hidden bg:@primaryColorLight"
    >
      <Row inline="h:70 pr:10">
        <Column inline="f:1 pv:7 pl:20 pr:12 jc:center">
          <Label callout semibold>
            {title}
          </Label>
          {text ? (
            <Label caption2 colorLight numberOfLines={2}>
              {text}
            </Label>
          ) : null}
        </Column>
        {image ? (
          <Column inline="h:70 jc:flex-end ov:hidden">
            <RightShape height={65} color={color?.hex} inline="pos:absolute r:0 t:5" />
            <Image image={image} placeholder={false} inline="w:53 h:65" />
          </Column>
        ) : null}
      </Row>
    </Pressable>
  );
});
