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
import { inertUnless } from '@/components/pagers/SwiperPage';
import { useBackButton } from '@/components/system/useBackButton';
import { useExplore } from '@/content/explore';
import { useReturningFocus } from '@/core/hooks';
import { ItemKeys, removeItem } from '@/core/settings';
import { useViewport } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { TabHeader } from '@/features/shared';
import { useParams, useSetParams } from '@/navigation/routes';

import { ExploreCategoriesView } from './ExploreCategoriesView';
import { SearchView } from './SearchView';

/** The library, with its categories and a search. */
export function ExploreTab() {
  const explore = useExplore();
  // The search covers the page. Its field is placed exactly where the search button was.
  const [searchTop, setSearchTop] = useState(0);
  const isSearching = useParams<'ExploreTab'>().view === 'search';
  const setParams = useSetParams<'ExploreTab'>();
  const page = useRef<PlatformScrollView>(null);
  useScrollToTop(page);
  const openSearch = () => {
    removeItem(ItemKeys.searchTerm);
    setParams({ view: 'search' });
  };
  const closeSearch = () => setParams({ view: undefined });
  useBackButton(isSearching, closeSearch);
  useReturningFocus(!isSearching);

  return (
    <Container fill>
      <Column {...inertUnless(!isSearching)} inline="f:1">
        <ScrollView ref={page} header={<Toolbar tr="explore.title" />}>
          <Column inline="ph:20">
            <TabHeader />
            <Label largeTitle accessibilityRole="header" tr="explore.title" />
            <ExploreSearchView onPress={openSearch} onMeasure={setSearchTop} />
          </Column>
          <QueryView {...explore} source="explore_tab">
            {categories => <ExploreCategoriesView categories={categories} />}
          </QueryView>
        </ScrollView>
      </Column>
      <FadeIn visible={isSearching} inline="@abs z:2">
        <SearchView
          offsetY={searchTop}
          suggestions={explore.data?.searchSuggestions?.map(({ term }) => term)}
          onCancel={closeSearch}
        />
      </FadeIn>
    </Container>
  );
}

/** Scrolled up this far, the search button would be under the toolbar. */
const TOOLBAR = 44;

interface SearchButtonProps {
  onPress: () => void;
  /** Gets the button's distance from the top of the screen, before a press is reported. */
  onMeasure: (top: number) => void;
}

/** The button that opens the search. */
function ExploreSearchView({ onPress, onMeasure }: SearchButtonProps) {
  const { hasSearch } = useFeatures();
  const pill = useRef<View>(null);
  // In a large window the app stands below the window's upper edge.
  const { y: edge } = useViewport();
  if (!hasSearch) return null;

  const measure = (isPressed: boolean) =>
    pill.current?.measureInWindow((_x, y) => {
      const top = y - edge;
      if (top <= TOOLBAR) return;
      onMeasure(top);
      if (isPressed) onPress();
    });
  return (
    <Pressable
      ref={pill}
      onPress={() => measure(true)}
      // After a reload the search can be open from the start.
      onLayout={() => measure(false)}
      inline="mt:20 h:40 br:20 ph:8 fd:row ai:center bg:@primaryColorLight"
    >
      <ImageIcon icon="exploreIcon" />
      <Label callout lightest numberOfLines={1} tr="explore.search_placeholder" inline="ml:8" />
    </Pressable>
  );
}
