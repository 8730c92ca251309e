import { memo } from 'react';
import type { ReactNode } from 'react';

import { Column, Footer, Label, Row } from '@/components';
import type { TextKey } from '@/core/texts';
import { ExploreCategory } from '@contract/content';
import type { ExploreCategories, ExploreCategoryEntry } from '@contract/explore';

import { AuthorItem } from './AuthorItem';
import { ExploreItemCard } from './ExploreItemCard';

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

/** All ways into the library. */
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
