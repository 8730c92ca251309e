import { memo, type ReactNode } from 'react';

import { Column, Footer, Image, Label, Pressable, RightShape, Row } from '@/components';
import type { TextKey } from '@/core/texts';
import { useViewport } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import { ExploreCategory, type AuthorRecord } from '@contract/content';
import type { ExploreCategories, ExploreCategoryEntry } from '@contract/explore';

const Section = ({ tr, children }: { tr: TextKey; children: ReactNode }) => (
  <Column inline="ph:20 mt:20">
    <Label title2Bold accessibilityRole="header" tr={tr} inline="mb:16" />
    {children}
  </Column>
);

const Cards = ({
  tr,
  category,
  entries,
}: {
  tr: TextKey;
  category: ExploreCategory;
  entries?: ExploreCategoryEntry[];
}) =>
  entries ? (
    <Section tr={tr}>
      {entries.map(entry => (
        <ExploreItemCard key={entry.id} {...entry} category={category} />
      ))}
    </Section>
  ) : null;

/** The categories of the library. */
export const ExploreCategoriesView = memo(function ExploreCategoriesView({
  categories: { relationshipAreas, contentTypes, authors },
}: {
  categories: ExploreCategories;
}) {
  return (
    <>
      <Cards
        tr="explore.relationship_areas"
        category={ExploreCategory.RelationshipArea}
        entries={relationshipAreas?.relationshipAreas}
      />
      <Cards
        tr="explore.content_type"
        category={ExploreCategory.ContentType}
        entries={contentTypes?.contentTypes}
      />
      {authors?.authors ? (
        <Section tr="explore.experts">
          <Row top inline="fw:wrap">
            {authors.authors.map(author => (
              <AuthorItem key={author.id} author={author} />
            ))}
          </Row>
        </Section>
      ) : null}
      <Footer />
    </>
  );
});

interface Props extends ExploreCategoryEntry {
  category: ExploreCategory;
}

/** A card that opens a relationship area or a content type. */
const ExploreItemCard = memo(function ExploreItemCard({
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
      // A minimum height, as the title may wrap on a narrow phone or with larger text.
      inline="mnh:70 br:2 mb:10 ov:hidden bg:@primaryColorLight"
    >
      <Row inline="mnh:70 pr:10">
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
          <Column inline="h:70 as:flex-end jc:flex-end ov:hidden">
            <RightShape height={65} color={color?.hex} inline="pos:absolute r:0 t:5" />
            <Image image={image} placeholder={false} inline="w:53 h:65" />
          </Column>
        ) : null}
      </Row>
    </Pressable>
  );
});

const PAGE_MARGIN = 20;
const TILE_RATIO = 1.1;

/** A card that opens an expert's exercises. */
const AuthorItem = memo(function AuthorItem({ author }: { author: AuthorRecord }) {
  const { goToExploreCategory } = useScreenNavigation();
  const { width } = useViewport();
  const { id, name, headline, portraitImage, color } = author;
  return (
    <Pressable
      onPress={() => goToExploreCategory(id, ExploreCategory.Author, name)}
      inline="w:50% ph:10 pv:8 ai:center"
      // A minimum height, as the text may wrap on a narrow phone.
      style={{ minHeight: (width - 2 * PAGE_MARGIN) / 2 / TILE_RATIO }}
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
