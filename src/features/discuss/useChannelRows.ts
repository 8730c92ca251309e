import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { Channel, ChannelFilters } from 'stream-chat';

import { useApiCache, useCachedApi } from '@/core/cache';
import { logError } from '@/core/logging';
import { useCurrentPairing, useUserId } from '@/core/profile';
import {
  CHAT_LIST_KEY,
  useChatClient,
  useChatEventListener,
  useOnChatReconnect,
} from '@/features/chat';

import { areAllKnown, mayMissNews, mergeRows, toChannelRow, type ChannelRow } from './channelRow';

const PAGE_SIZE = 10;
/** If there is no connection for this long, an error is shown. */
const CONNECTING_MS = 15_000;
/** After a failure, the requests are repeated. The pause doubles each time, until it is five minutes. */
const FIRST_RETRY_MS = 10_000;
const LONGEST_RETRY_MS = 300_000;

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

  const getRows = useCallback(() => {
    const held = cache.get(CHAT_LIST_KEY)?.data as KnownRows | undefined;
    return held?.coupleId === coupleId ? held.rows : [];
  }, [cache, coupleId]);

  /** Returns the rows that were known before, and those of the given channels. */
  const put = useCallback(
    (channels: Channel[]) => {
      const before = getRows();
      const page = channels.flatMap(channel => toChannelRow(channel, userId) ?? []);
      cache.set(CHAT_LIST_KEY, { data: { coupleId, rows: mergeRows(before, page) } });
      return { before, page };
    },
    [cache, coupleId, userId, getRows],
  );
  return { rows: known?.coupleId === coupleId ? known.rows : undefined, getRows, put };
}

/** The chats about the couple's conversations, the latest first. They are kept up to date. */
export function useChannelRows() {
  const { chatClient, isConnected } = useChatClient();
  const { coupleId } = useCurrentPairing();
  const userId = useUserId();
  const { rows, getRows, put } = useKnownRows();
  const [error, setError] = useState<unknown>();
  const [isLoadingPage, setLoadingPage] = useState(false);
  const pages = useRef<{ loaded: number; hasMore: boolean; loading?: Promise<void> }>({
    loaded: 0,
    hasMore: true,
  });

  const find = useCallback(
    async (filter: ChannelFilters, offset = 0) => {
      if (!chatClient || !isConnected) return { count: 0, before: [], page: [] };
      const ours = { coupleId, members: { $in: [userId] }, ...filter } as ChannelFilters;
      const options = { limit: PAGE_SIZE, offset, watch: true, state: true };
      const channels = await chatClient.queryChannels(ours, [{ last_updated: -1 }], options);
      return { count: channels.length, ...put(channels) };
    },
    [chatClient, isConnected, coupleId, userId, put],
  );

  /** Chats below the first page may have been read on another device, which changes none of the first rows. */
  const updateUnread = useCallback(async () => {
    const unread = getRows()
      .slice(PAGE_SIZE)
      .filter(({ unreadCount }) => unreadCount);
    const cids = unread.map(({ channelId }) => `messaging:${channelId}`);
    if (cids.length)
      await find({ cid: { $in: cids } }).catch(failure =>
        logError(failure, 'Could not load the unread chats'),
      );
  }, [getRows, find]);

  /** Loads pages until `goesOn` is false for the last one. If pages are being loaded, it waits for those instead. */
  const loadPages = useCallback(
    (start: number, goesOn: typeof mayMissNews) => {
      const state = pages.current;
      const load = async () => {
        for (let offset = start, isOver = false; !isOver;) {
          const { count, before, page } = await find({}, offset);
          offset += count;
          state.loaded = Math.max(state.loaded, offset);
          state.hasMore = count === PAGE_SIZE;
          isOver = !state.hasMore || !goesOn(before, page);
        }
        setError(undefined);
        if (start === 0) await updateUnread();
      };
      if (isConnected)
        state.loading ??= load()
          .catch(failure => {
            logError(failure, 'Could not load the conversations');
            setError(failure);
          })
          .finally(() => (state.loading = undefined));
      return state.loading;
    },
    [isConnected, find, updateUnread],
  );
  const refresh = useCallback(() => loadPages(0, mayMissNews), [loadPages]);
  /** The user is at the end of the rows, but the next page couldn't be loaded. */
  const isNextMissing = useRef(false);
  const onEndReached = useCallback(async () => {
    await pages.current.loading;
    const { loaded, hasMore } = pages.current;
    isNextMissing.current = hasMore;
    if (!loaded || !hasMore) return;
    setLoadingPage(true);
    await loadPages(loaded, areAllKnown);
    isNextMissing.current = pages.current.hasMore && pages.current.loaded === loaded;
    setLoadingPage(isNextMissing.current);
  }, [loadPages]);

  const catchUp = useCallback(() => {
    void refresh();
    // The list reports its end only once.
    if (isNextMissing.current) void onEndReached();
  }, [refresh, onEndReached]);
  useEffect(catchUp, [catchUp]);
  useOnChatReconnect(catchUp);

  const failures = useRef(0);
  useEffect(() => {
    if (!error) return void (failures.current = 0);
    const pause = Math.min(FIRST_RETRY_MS * 2 ** failures.current++, LONGEST_RETRY_MS);
    const timer = setTimeout(catchUp, pause);
    return () => clearTimeout(timer);
  }, [error, catchUp]);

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

  return useMemo(
    () => ({ rows, error, hasFailed, isLoadingPage, refresh, onEndReached }),
    [rows, error, hasFailed, isLoadingPage, refresh, onEndReached],
  );
}
