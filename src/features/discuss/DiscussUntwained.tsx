import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import type { FlatList } from 'react-native';

import { Column, Container, Image, Label, List, QueryView } from '@/components';
import { Illustrations } from '@/components/errors/Illustrations';
import { useLatestConversations } from '@/content/conversations';
import { useAppDimensions } from '@/core/theme';
import type { ConversationEntry } from '@contract/content';

import { ConversationItem } from './ConversationItem';
import { ConversationItemSkeletons } from './ConversationItemSkeleton';
import { DiscussHeader, DiscussToolbar } from './DiscussHeader';
import type { Conversation } from './openConversation';

/** What a user without a partner has answered. */
export function DiscussUntwained() {
  const { items, error, isLoading, refresh, listProps } = useLatestConversations();
  const { discussItemHeight } = useAppDimensions();
  const list = useRef<FlatList<ConversationEntry>>(null);
  useScrollToTop(list);

  return (
    <Container fill>
      {items?.length ? null : <DiscussHeader />}
      <QueryView
        {...{ data: items, error, isLoading, refresh }}
        source="answers_tab"
        placeholder={<ConversationItemSkeletons />}
        empty={<EmptyList />}
      >
        {() => (
          <List
            ref={list}
            {...listProps}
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
