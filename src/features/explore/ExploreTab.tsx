import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScrollView as PlatformScrollView, View } from 'react-native';

import {
  Column,
  Container,
  FadeIn,
  ImageIcon,
  Label,
  Pressable,
  QueryView,
  ScrollView,
  Toolbar,
} from '@/components';
import { reach } from '@/components/pagers/SwiperPage';
import { useWayBack } from '@/components/pagers/useWayBack';
import { useExplore } from '@/content/explore';
import { useFeatures } from '@/core/toggles';
import { TabHeader } from '@/features/shared';

import { ExploreCategoriesView } from './ExploreCategoriesView';
import { SearchView } from './SearchView';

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

/** Scrolled up this far, the pill lies under the toolbar. */
const TOOLBAR = 44;

/** Opens the search; tells how far from the top of the screen it stands. */
function ExploreSearchView({ onPress }: { onPress: (top: number) => void }) {
  const { hasSearch } = useFeatures();
  const pill = useRef<View>(null);
  if (!hasSearch) return null;

  const open = () =>
    pill.current?.measureInWindow((_x, top) => {
      if (top > TOOLBAR) onPress(top);
    });
  return (
    <Pressable
      ref={pill}
      onPress={open}
      inline="mt:20 h:40 br:20 ph:8 fd:row ai:center bg:@primaryColorLight"
    >
      <ImageIcon icon="exploreIcon" />
      <Label callout lightest numberOfLines={1} tr="explore.search_placeholder" inline="ml:8" />
    </Pressable>
  );
}
