import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ActivityIndicator, type FlatList } from 'react-native';

import { Column, Container, Error as ErrorView, Label, List } from '@/components';
import { useIsConnected } from '@/core/hooks';
import { useSettings } from '@/core/settings';
import { Colors, useAppDimensions } from '@/core/theme';

import type { ChannelRow } from './channelRow';
import { ConversationChannelItem } from './ConversationChannelItem';
import { ConversationItemSkeletons } from './ConversationItemSkeleton';
import { CoupleChatItem } from './CoupleChatItem';
import { DiscussHeader, DiscussToolbar } from './DiscussHeader';
import { useChannelRows } from './useChannelRows';

const Head = () => (
  <>
    <DiscussHeader />
    <CoupleChatItem />
  </>
);

/** A couple's chats: their own, and one for every conversation. */
export function DiscussTwained() {
  const { coupleBackfillData } = useSettings().settings;
  return coupleBackfillData ? <Channels /> : <Backfilling />;
}

/** The chats of what the two have answered before are still being made. */
const Backfilling = () => (
  <Container fill>
    <DiscussHeader />
    <Column inline="ai:center pv:20">
      <ActivityIndicator size={32} color={Colors.primaryColor} />
      <Label caption1 center tr="discuss.loading_backfill" inline="mt:12" />
    </Column>
    <ConversationItemSkeletons />
  </Container>
);

function Channels() {
  const { rows, error, hasFailed, isLoadingPage, refresh, onEndReached } = useChannelRows();
  const isOnline = useIsConnected();
  const { discussItemHeight } = useAppDimensions();
  const list = useRef<FlatList<ChannelRow>>(null);
  useScrollToTop(list);

  return (
    <Container fill>
      <List
        ref={list}
        data={rows ?? []}
        keyExtractor={row => row.channelId}
        renderItem={({ item }) => <ConversationChannelItem {...item} />}
        itemHeight={discussItemHeight}
        windowSize={15}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        loadingMore={Boolean(rows?.length) && isLoadingPage}
        onRefresh={refresh}
        ListHeaderComponent={Head}
        ListEmptyComponent={
          rows ? null : hasFailed || !isOnline ? (
            <ErrorView source="discuss_tab" error={error} retry={refresh} />
          ) : (
            <ConversationItemSkeletons />
          )
        }
        header={<DiscussToolbar />}
      />
    </Container>
  );
}
