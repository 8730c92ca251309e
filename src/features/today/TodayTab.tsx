import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';

import { Container, QueryView, ScrollView } from '@/components';
import { useRefreshStreak } from '@/content/streaks';
import { useTodayTab } from '@/content/today';
import { useOnMidnight } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { useConnectionMeterStatusModal } from '@/features/meter';
import { useEffectEvent } from '@/lib/hooks';
import { useParams } from '@/navigation/routes';

import { TodayEntries } from './TodayEntries';
import { TodayHeader, TodayToolbar } from './TodayHeader';

const TodayModals = lazyPart(() => import('./TodayModals').then(module => module.TodayModals));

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
  const feed = useRef<PlatformScrollView>(null);
  useScrollToTop(feed);
  useLinkedModal();

  return (
    <Container fill>
      <TodayModals />
      {today ? null : <TodayHeader />}
      <QueryView
        data={today}
        isLoading={loading}
        error={error}
        refresh={refresh}
        source="today_tab"
      >
        {entries => (
          <ScrollView ref={feed} showsVerticalScrollIndicator={false} header={<TodayToolbar />}>
            <TodayHeader />
            <TodayEntries entries={entries} />
          </ScrollView>
        )}
      </QueryView>
    </Container>
  );
}
