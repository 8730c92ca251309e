import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { Channel, ChannelFilters } from 'stream-chat';

import { useApiCache, useCachedApi } from '@/core/cache';
import { logError } from '@/core/logging';
import { useCurrentPairing, useUserId } from '@/core/profile';
import { CHAT_LIST_KEY, useChatClient, useChatEventListener } from '@/features/chat';

import { mergeRows, toChannelRow, type ChannelRow } from './channelRow';

const PAGE_SIZE = 10;
/** If there is no connection for this long, an error is shown. */
const CONNECTING_MS = 15_000;

interface KnownRows {
  coupleId: string;
  rows: ChannelRow[];
}

/** The rows stored on the device. The list always reads them from there. */
function useKnownRows() {
  const { coupleId } = useCurrentPairing();
  const userId = useUserId();
  const cache = useApiCache();
  const known = useCachedApi<KnownRows>(CHAT_LIST_KEY);

  const put = useCallback(
    (channels: Channel[]) => {
      const held = cache.get(CHAT_LIST_KEY)?.data as KnownRows | undefined;
      const rows = held?.coupleId === coupleId ? held.rows : [];
      const news = channels.flatMap(channel => toChannelRow(channel, userId) ?? []);
      cache.set(CHAT_LIST_KEY, { data: { coupleId, rows: mergeRows(rows, news) } });
    },
    [cache, coupleId, userId],
  );
  return { rows: known?.coupleId === coupleId ? known.rows : undefined, put };
}

/** The chats about the couple's conversations, the latest first. They are kept up to date. */
export function useChannelRows() {
  const { chatClient, isConnected } = useChatClient();
  const { coupleId } = useCurrentPairing();
  const userId = useUserId();
  const { rows, put } = useKnownRows();
  const [error, setError] = useState<unknown>();
  const [isLoadingPage, setLoadingPage] = useState(false);
  const pages = useRef({ loaded: 0, hasMore: true, isLoading: false });

  const find = useCallback(
    async (filter: ChannelFilters, offset = 0) => {
      if (!chatClient || !isConnected) return [];
      const ours = { coupleId, members: { $in: [userId] }, ...filter } as ChannelFilters;
      const options = { limit: PAGE_SIZE, offset, watch: true, state: true };
      const channels = await chatClient.queryChannels(ours, [{ last_updated: -1 }], options);
      put(channels);
      return channels;
    },
    [chatClient, isConnected, coupleId, userId, put],
  );

  const loadPage = useCallback(
    (offset: number): Promise<void> => {
      const state = pages.current;
      if (!isConnected || state.isLoading) return Promise.resolve();
      state.isLoading = true;
      const finish = (failure?: unknown) => {
        state.isLoading = false;
        setError(failure);
      };
      return find({}, offset).then(
        ({ length }) => {
          state.loaded = Math.max(state.loaded, offset + length);
          state.hasMore = length === PAGE_SIZE;
          finish();
        },
        failure => {
          logError(failure, 'Could not load the conversations');
          finish(failure);
        },
      );
    },
    [isConnected, find],
  );
  const refresh = useCallback(() => loadPage(0), [loadPage]);
  const onEndReached = useCallback(async () => {
    const { loaded, hasMore, isLoading } = pages.current;
    if (!loaded || !hasMore || isLoading) return;
    setLoadingPage(true);
    await loadPage(loaded);
    setLoadingPage(false);
  }, [loadPage]);
  useEffect(() => void refresh(), [refresh]);

  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isConnected) return;
    const timer = setTimeout(() => setLate(true), CONNECTING_MS);
    return () => clearTimeout(timer);
  }, [isConnected]);
  const hasFailed = Boolean(error) || (isLate && !isConnected);

  useChatEventListener(
    ['message.new', 'message.updated', 'message.deleted', 'message.read', 'notification.mark_read'],
    ({ cid }) => {
      const channel = cid && chatClient?.activeChannels[cid];
      if (channel) put([channel]);
    },
  );
  // These events come from channels that aren't being watched yet.
  useChatEventListener(['notification.added_to_channel', 'notification.message_new'], ({ cid }) => {
    if (cid) void find({ cid }).catch(failure => logError(failure, 'Could not load a new chat'));
  });
  useChatEventListener(['connection.recovered'], () => void refresh());

  return useMemo(
    () => ({ rows, error, hasFailed, isLoadingPage, refresh, onEndReached }),
    [rows, error, hasFailed, isLoadingPage, refresh, onEndReached],
  );
}
