import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { Column, Footer, Loading, Pressable, Row, SearchTextInput, Tabs } from '@/components';
import { isSearchable, useSearchResults } from '@/content/explore';
import { useTranslation } from '@/core/texts';
import type { CollectionItem, ItemLists } from '@contract/content';

import { CollectionItemList } from '../lists/CollectionItemList';
import { useItemTabs } from '../lists/useItemTabs';
import { CancelButton } from './CancelButton';
import { SearchNotFound } from './SearchNotFound';
import { Suggestions } from './Suggestions';

function SearchResults({ results }: { results: ItemLists }) {
  const { list, selected, onSelected, tabs } = useItemTabs();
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

interface Props {
  onCancel: () => void;
  /** Where the field stands, from the top of the screen. */
  offsetY: number;
  suggestions?: string[];
}

export function SearchView({ onCancel, offsetY, suggestions }: Props) {
  const t = useTranslation();
  const [term, setTerm] = useState('');
  const { results, isSearching } = useSearchResults(term);

  const body = () => {
    if (isSearching) return <Loading contain />;
    if (!results || !isSearchable(term))
      return <Suggestions suggestions={suggestions} onSelected={setTerm} />;
    if (!results.allItems?.length) return <SearchNotFound term={term} close={onCancel} />;
    return <SearchResults results={results} />;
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
