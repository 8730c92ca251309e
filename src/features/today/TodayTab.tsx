import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';

import { Container, QueryView } from '@/components';
import { useRefreshStreak } from '@/content/streaks';
import { useTodayTab } from '@/content/today';
import { useOnMidnight } from '@/core/hooks';
import { backgroundPart, lazyPart } from '@/core/lazyParts';
import { useConnectionMeterStatusModal } from '@/features/meter';
import { useEffectEvent } from '@/lib/hooks';
import { useParams, useSetParams } from '@/navigation/routes';

import { TodayEntries } from './TodayEntries';
import { TodayHeader } from './TodayHeader';

// Nobody sees the toolbar before they scroll.
const FloatingToolbar = lazyPart(() =>
  import('./FloatingToolbar').then(module => module.FloatingToolbar),
);
const TodayModals = backgroundPart(() =>
  import('./TodayModals').then(module => module.TodayModals),
);

/** Opens the modal that is named in a link, but only once. */
function useLinkedModal() {
  const { deepLinkMeta } = useParams<'Today'>();
  const setParams = useSetParams<'Today'>();
  const { showConnectionMeterStatusModal } = useConnectionMeterStatusModal();
  const open = useEffectEvent(() => {
    showConnectionMeterStatusModal();
    setParams({ deepLinkMeta: undefined });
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
  const feed = useRef<ScrollView>(null);
  useScrollToTop(feed);
  useLinkedModal();

  return (
    <Container fill>
      <TodayModals />
      <ScrollView
        ref={feed}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <TodayHeader />
        <QueryView
          data={today}
          loading={loading}
          error={error}
          refresh={refresh}
          source="today_tab"
        >
          {entries => <TodayEntries entries={entries} />}
        </QueryView>
      </ScrollView>
      {today ? <FloatingToolbar scrollView={feed} /> : null}
    </Container>
  );
}
