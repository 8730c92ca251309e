import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import type { FlatList } from 'react-native';

import { Container, List, QueryView } from '@/components';
import { useTodayTab } from '@/content/today';
import type { TodayItem } from '@contract/content';

import { TodayFooter } from './TodayFooter';
import { TodayHeader, TodayToolbar } from './TodayHeader';
import { TodayRow } from './TodayRow';

const keyOf = ({ type }: TodayItem, index: number) => `_today_item_key_${type}_${index}`;

/** The home screen: what the service has put together for the couple's day. */
export function TodayTab() {
  const { today, loading, error, refresh } = useTodayTab();
  const list = useRef<FlatList<TodayItem>>(null);
  useScrollToTop(list);

  return (
    <Container fill>
      {today ? null : <TodayHeader />}
      <QueryView
        data={today}
        isLoading={loading}
        error={error}
        refresh={refresh}
        source="today_tab"
      >
        {entries => (
          <List
            ref={list}
            data={entries}
            keyExtractor={keyOf}
            renderItem={({ item }) => <TodayRow entry={item} />}
            ListHeaderComponent={TodayHeader}
            ListFooterComponent={TodayFooter}
            header={<TodayToolbar />}
          />
        )}
      </QueryView>
    </Container>
  );
}
