import { useCallback, useEffect, useRef, useState } from 'react';
import type { Channel } from 'stream-chat';

import { logError } from '@/core/logging';
import { useCurrentPairing } from '@/core/profile';
import { RequestError, toFailure } from '@/core/requests';

import { useChatClient, useOnChatReconnect } from '../client/ChatClientProvider';
import { onRetrySignal } from '../client/waitToRetry';
import { useChannelMessages, useChannelUnreadCount } from './channelHooks';
import { fillGaps, loadChannel } from './loadChannel';
import { useKeepOfflineCopy } from './offlineCopy';

interface Outcome {
  channelId?: string;
  channel?: Channel;
  error?: unknown;
}

/** Loads a channel of the couple and keeps it up to date. `label` is the caller's name in the logs. */
export function useChannel(channelId: string | undefined, label: string) {
  const { isTwained } = useCurrentPairing();
  const { chatClient, isConnected } = useChatClient();
  const [outcome, setOutcome] = useState<Outcome>({});
  const loading = useRef<AbortController>(undefined);
  const canLoad = Boolean(channelId && chatClient && isConnected && isTwained);

  const reconnect = useCallback(() => {
    if (!canLoad || !channelId || !chatClient || loading.current) return;
    const chain = new AbortController();
    loading.current = chain;
    const finish = (changes: Outcome) => {
      if (chain.signal.aborted) return;
      loading.current = undefined;
      // Keep the loaded channel, which is still usable when reloading fails.
      setOutcome(before => ({
        channel: before.channelId === channelId ? before.channel : undefined,
        channelId,
        ...changes,
      }));
    };
    setOutcome(before => ({ ...before, error: undefined }));
    loadChannel(chatClient, channelId, chain.signal).then(
      channel => finish({ channel }),
      error => {
        if (!chain.signal.aborted)
          logError(error, `[Discuss ${label}] error trying to get channel`);
        // Its message is for the log, not for the user.
        finish({ error: new RequestError(toFailure(error).error) });
      },
    );
  }, [canLoad, channelId, chatClient, label]);

  useEffect(() => {
    reconnect();
    // Ignore the pending result, which belongs to another channel or user.
    return () => {
      loading.current?.abort();
      loading.current = undefined;
    };
  }, [reconnect]);

  const isOurs = isTwained && outcome.channelId === channelId;
  const { channel: loaded, error } = isOurs ? outcome : {};
  // A channel throws once its couple has parted or its user has signed out. Whoever returns gets a new one.
  const channel = loaded?.disconnected ? undefined : loaded;
  useEffect(() => (error ? onRetrySignal(reconnect) : undefined), [error, reconnect]);
  useOnChatReconnect(() => (error ? reconnect() : undefined));
  // The partner may have left since the render.
  useEffect(() => (channel?.disconnected === false ? fillGaps(channel) : undefined), [channel]);
  useKeepOfflineCopy(channel);

  const unreadCount = useChannelUnreadCount(channel);
  const { count: messageCount } = useChannelMessages(channel);
  return { channel, unreadCount, messageCount, isUnread: Boolean(unreadCount), error, reconnect };
}

export type ChannelState = ReturnType<typeof useChannel>;
