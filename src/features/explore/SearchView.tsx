import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import {
  Column,
  Filler,
  Footer,
  Label,
  Loading,
  Pressable,
  Row,
  ScrollView,
  SearchTextInput,
  Tabs,
} from '@/components';
import { isSearchable, useSearchResults } from '@/content/explore';
import { getItem, ItemKeys, setItem } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { parseInline } from '@/core/theme';
import { EmptyState } from '@/features/shared';
import type { CollectionItem, ItemLists } from '@contract/content';

import { CollectionItemList } from './CollectionItemList';
import { useItemTabs } from './itemTabs';

interface ResultsProps {
  results: ItemLists;
  itemTabs: ReturnType<typeof useItemTabs>;
}

function SearchResults({ results, itemTabs }: ResultsProps) {
  const { list, selected, onSelected, tabs } = itemTabs;
  const rows = useRef<FlatList<CollectionItem>>(null);
  const select = (index: number) =>
    index === selected
      ? rows.current?.scrollToOffset({ offset: 0, animated: true })
      : onSelected(index);
  return (
    <>
      <Tabs separator tabs={tabs} selected={selected} onSelected={select} inline="mt:10" />
      <CollectionItemList
        key={list}
        ref={rows}
        data={results[list]}
        source="search"
        keyboardDismissMode="on-drag"
        ListFooterComponent={<Footer extraMargin={40} />}
      />
    </>
  );
}

/**
 * What is searched for. It outlasts a reload, but isn't part of the address: the browser would suggest that to whoever
 * uses the device next.
 */
function useSearchTerm() {
  const [term, setTerm] = useState(() => getItem<string>(ItemKeys.searchTerm) ?? '');
  const search = (text: string) => {
    setItem(ItemKeys.searchTerm, text);
    setTerm(text);
  };
  return [term, search] as const;
}

interface Props {
  onCancel: () => void;
  /** Distance of the search field from the top of the screen. */
  offsetY: number;
  suggestions?: string[];
}

export function SearchView({ onCancel, offsetY, suggestions }: Props) {
  const t = useTranslation();
  const [term, setTerm] = useSearchTerm();
  const { results, isSearching } = useSearchResults(term);
  const itemTabs = useItemTabs();

  const body = () => {
    if (isSearching) return <Loading contain />;
    if (!results || !isSearchable(term))
      return <Suggestions suggestions={suggestions} onSelected={setTerm} />;
    if (!results.allItems?.length) return <SearchNotFound term={term} close={onCancel} />;
    return <SearchResults {...{ results, itemTabs }} />;
  };
  return (
    <Column inline="f:1 bg:@backgroundColor" style={{ paddingTop: offsetY }}>
      <Row inline="ph:20">
        <SearchTextInput
          autoFocus
          defaultValue={term}
          placeholder={t('explore.search_placeholder')}
          onSearch={setTerm}
          onClear={() => setTerm('')}
          inline="f:1"
        />
        <Pressable testID="cancel_search_cta" onPress={onCancel} hitSlop={10}>
          <CancelButton visible />
        </Pressable>
      </Row>
      {body()}
    </Column>
  );
}

interface SuggestionsProps {
  suggestions?: string[];
  onSelected: (term: string) => void;
}

const Suggestions = ({ suggestions = [], onSelected }: SuggestionsProps) => (
  <ScrollView inline="f:1" keyboardDismissMode="none">
    <Filler height={20} />
    {suggestions.map(term => (
      <Pressable
        key={`sugg_${term}`}
        onPress={() => onSelected(term)}
        inline="h:50 mh:20 jc:center bbw:1 bbc:@line"
      >
        <Label callout colorLight numberOfLines={1}>
          {term}
        </Label>
      </Pressable>
    ))}
    <Footer />
  </ScrollView>
);

const SearchNotFound = ({ term, close }: { term: string; close: () => void }) => (
  <EmptyState
    picture="errorNoResults"
    title="explore.search_empty_title"
    titleOptions={{ word: term.trim() }}
    body="explore.search_empty_body"
    inline="f:1 ph:40 pt:40"
  >
    <Pressable onPress={close} hitSlop={12} inline="mt:20">
      <Label callout tr="explore.search_empty_cta" inline="c:@primaryColor" />
    </Pressable>
  </EmptyState>
);

const LETTER = 8;

/** Animates its width first, next to the search field, and then fades in. */
function CancelButton({ visible }: { visible: boolean }) {
  const text = useTranslation()('explore.search_cancel');
  const target = visible ? text.length * LETTER : 0;
  const width = useSharedValue(0);
  const opacity = useSharedValue(0);
  const look = useAnimatedStyle(() => ({ minWidth: width.get(), opacity: opacity.get() }));

  useEffect(() => {
    width.set(withTiming(target, { duration: 300, easing: Easing.ease }));
    opacity.set(withDelay(150, withTiming(target ? 1 : 0, { duration: 200, easing: Easing.exp })));
  }, [target, width, opacity]);

  return (
    <Animated.View style={[parseInline('h:40 ml:10 @center'), look]}>
      <Label calloutSmall numberOfLines={1} inline="c:@primaryColor">
        {text}
      </Label>
    </Animated.View>
  );
}
