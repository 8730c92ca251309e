import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import { ActionCard, Container, Footer, Gap, List, Logo, NextFrame, QueryView } from '@/components';
import { useRefreshStreak } from '@/content/streaks';
import { useTodayTab } from '@/content/today';
import { useOnMidnight } from '@/core/hooks';
import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useConnectionMeterStatusModal } from '@/features/meter';
import { ConversationReminder } from '@/features/onboarding';
import { useShareText } from '@/features/shared';
import { useEffectEvent } from '@/lib/hooks';
import { useParams } from '@/navigation/routes';
import type { TodayItem } from '@contract/content';

import { TodayHeader, TodayToolbar } from './TodayHeader';
import { TodayRow } from './TodayRow';
import { useTodayModals } from './useTodayModals';

function ShareWithFriendCard() {
  const t = useTranslation();
  const share = useShareText();
  const message = `${t('home.share-friend_body1')}\n${sharingLink('home_card')}`;
  return (
    <ActionCard
      style="secondary"
      IconComponent={<Logo size={20} color1={Colors.primaryColor} />}
      body="home.share-friend_title"
      cta="home.share-friend_cta"
      onAction={() =>
        share({ message }, { content_type: 'download_link', source: 'share_with_friend' })
      }
    />
  );
}

/** Shown after all entries. The first frame has only two of them, so the footer is rendered later. */
const TodayFooter = () => (
  <NextFrame>
    <Gap height={10} />
    <ShareWithFriendCard />
    <Footer />
  </NextFrame>
);

const keyOf = ({ type }: TodayItem, index: number) => `_today_item_key_${type}_${index}`;

/** Opens the modal that is named in a link, but only once. */
function useLinkedModal() {
  const { deepLinkMeta } = useParams<'Today'>();
  const navigation = useNavigation();
  const { showConnectionMeterStatusModal } = useConnectionMeterStatusModal();
  const open = useEffectEvent(() => {
    showConnectionMeterStatusModal();
    navigation.setParams({ deepLinkMeta: undefined } as object);
  });
  useEffect(() => {
    if (deepLinkMeta?.modal === 'connection_meter') open();
  }, [deepLinkMeta]);
}

/** The home screen, with the feed that the service composes for the couple's day. */
export function TodayTab() {
  const { today, loading, error, refresh } = useTodayTab();
  const refreshStreak = useRefreshStreak();
  useOnMidnight(() => {
    void refresh();
    void refreshStreak();
  });
  const list = useRef<FlatList<TodayItem>>(null);
  useScrollToTop(list);
  useLinkedModal();
  useTodayModals();

  return (
    <Container fill>
      <ConversationReminder />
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
            // They fill a phone; the first frame needn't wait for the others.
            initialNumToRender={2}
            ListHeaderComponent={TodayHeader}
            ListFooterComponent={TodayFooter}
            header={<TodayToolbar />}
          />
        )}
      </QueryView>
    </Container>
  );
}
