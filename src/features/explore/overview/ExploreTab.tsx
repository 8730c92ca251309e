import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';

import { Column, Container, FadeIn, Label, QueryView, ScrollView, Toolbar } from '@/components';
import { reach } from '@/components/pagers/reach';
import { useWayBack } from '@/components/pagers/useWayBack';
import { useExplore } from '@/content/explore';
import { TabHeader } from '@/features/shared';

import { ExploreSearchView } from '../search/ExploreSearchView';
import { SearchView } from '../search/SearchView';
import { ExploreCategoriesView } from './ExploreCategoriesView';

/** The library: by areas, kinds and experts, or by a search. */
export function ExploreTab() {
  const explore = useExplore();
  // The search covers the page, with its field where the pill was.
  const [searchTop, setSearchTop] = useState<number>();
  const isSearching = searchTop !== undefined;
  const page = useRef<PlatformScrollView>(null);
  useScrollToTop(page);
  const closeSearch = () => setSearchTop(undefined);
  useWayBack(isSearching ? 1 : 0, closeSearch);

  return (
    <Container fill>
      <Column {...reach(!isSearching)} inline="f:1">
        <ScrollView ref={page} header={<Toolbar tr="explore.title" />}>
          <Column inline="ph:20">
            <TabHeader />
            <Label largeTitle accessibilityRole="header" tr="explore.title" />
            <ExploreSearchView onPress={setSearchTop} />
          </Column>
          <QueryView {...explore} source="explore_tab">
            {categories => <ExploreCategoriesView categories={categories} />}
          </QueryView>
        </ScrollView>
      </Column>
      <FadeIn visible={isSearching} inline="@abs z:2">
        <SearchView
          offsetY={searchTop ?? 0}
          suggestions={explore.data?.searchSuggestions?.map(({ term }) => term)}
          onCancel={closeSearch}
        />
      </FadeIn>
    </Container>
  );
}
