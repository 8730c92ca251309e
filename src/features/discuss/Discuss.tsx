import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Platform, View } from 'react-native';
import type { CellRendererProps, FlatList, ViewStyle } from 'react-native';

import { Column, Container, Error as ErrorView, Image, Label, List, QueryView } from '@/components';
import { Illustrations } from '@/components/illustrations';
import { useLatestConversations } from '@/content/conversations';
import { isConversationType } from '@/content/rules';
import { useIsConnected } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { Colors, useAppDimensions } from '@/core/theme';
import { hurryChatClient } from '@/features/chat';
import type { ConversationEntry } from '@contract/content';

import type { ChannelRow } from './channelRow';
import { ConversationChannelItem, ConversationItemSkeletons } from './ConversationChannelItem';
import { ConversationItem, type Conversation } from './ConversationItem';
import { CoupleChatItem } from './CoupleChatItem';
import { DiscussHeader, DiscussToolbar } from './DiscussHeader';
import { useChannelRows } from './useChannelRows';

/** The third tab: all conversations, and whose turn it is in each. */
export const Discuss = () =>
  useCurrentPairing().isTwained ? <DiscussTwained /> : <DiscussUntwained />;

const Head = () => (
  <>
    <DiscussHeader />
    <CoupleChatItem />
  </>
);

/** A couple's chats: their own, and one for every conversation. */
function DiscussTwained() {
  const { coupleBackfillData } = useSettings().settings;
  useEffect(hurryChatClient, []);
  return coupleBackfillData ? <Channels /> : <Backfilling />;
}

/** Shown while the chats for the couple's earlier conversations are being created. */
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

const unanchored = { overflowAnchor: 'none' } as unknown as ViewStyle;

/**
 * When rows move, browsers keep a visible one in its place. That mustn't be the latest conversation, or the list
 * would follow it to the top.
 */
const BrowserCell = ({ index, style, ...cell }: CellRendererProps<ChannelRow>) => (
  <View {...cell} style={[style, index === 0 && unanchored]} />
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
        CellRendererComponent={Platform.OS === 'web' ? BrowserCell : undefined}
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

/** The conversations that a user without a partner has answered. */
function DiscussUntwained() {
  const { items, error, loading, refresh, listProps } = useLatestConversations();
  const { discussItemHeight } = useAppDimensions();
  const list = useRef<FlatList<ConversationEntry>>(null);
  useScrollToTop(list);

  return (
    <Container fill>
      {items?.length ? null : <DiscussHeader />}
      <QueryView
        {...{ data: items, error, loading, refresh }}
        source="answers_tab"
        placeholder={<ConversationItemSkeletons />}
        empty={<EmptyList />}
      >
        {entries => (
          <List
            ref={list}
            {...listProps}
            data={entries.filter(({ identity }) => isConversationType(identity.type))}
            keyExtractor={({ identity }) => `${identity.type}_${identity.id}`}
            renderItem={({ item }) => (
              <ConversationItem
                entry={{ kind: item.identity.type, item: item.item } as Conversation}
              />
            )}
            itemHeight={discussItemHeight}
            ListHeaderComponent={DiscussHeader}
            header={<DiscussToolbar />}
          />
        )}
      </QueryView>
    </Container>
  );
}

const EmptyList = () => (
  <Column inline="fg:1 @center p:20">
    <Image source={Illustrations.noConversations()} placeholder={false} inline="w:150 h:150" />
    <Label bodyBold center tr="discuss.empty_title" inline="mt:20 mb:8" />
    <Label caption1 center tr="discuss.empty_body" />
  </Column>
);
