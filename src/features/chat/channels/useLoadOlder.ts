import { useCallback, useEffect, useRef } from 'react';
import type { Channel } from 'stream-chat';

import { loadOlder } from './loadChannel';

/** Loads older messages, one page at a time. Stops when the chat is closed. */
export function useLoadOlder(channel: Channel | undefined) {
  const loading = useRef<AbortController>(undefined);
  /** The list asks only once, perhaps before the channel has loaded. */
  const isWaiting = useRef(false);

  const load = useCallback(() => {
    isWaiting.current = !channel;
    if (!channel || loading.current) return;
    const chain = new AbortController();
    loading.current = chain;
    const end = () => {
      if (loading.current === chain) loading.current = undefined;
    };
    loadOlder(channel, chain.signal).then(end, end);
  }, [channel]);

  useEffect(() => {
    if (isWaiting.current) load();
    return () => {
      loading.current?.abort();
      loading.current = undefined;
    };
  }, [load]);
  return load;
}
