import { useCallback, useEffect } from 'react';
import type { Channel } from 'stream-chat';

import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useAppState, useTask } from '@/core/hooks';
import { logError } from '@/core/logging';

const PAGE = 50;

/** What arrives counts as read while the chat can be seen. */
export function useMarkRead(channel: Channel | undefined, isShown: boolean) {
  const isFocused = useScreenFocused();
  const isInFront = useAppState() !== 'background';
  const isSeen = isShown && isFocused && isInFront;
  useEffect(() => {
    if (!channel || channel.disconnected || !isSeen) return;
    const markRead = () => {
      if (!channel.disconnected && channel.countUnread())
        channel.markRead().catch(error => logError(error, 'Could not mark the chat as read'));
    };
    markRead();
    const subscriptions = [
      channel.on('message.new', markRead),
      // What came during a break comes without events of its own.
      channel.getClient().on('connection.recovered', markRead),
    ];
    return () => subscriptions.forEach(subscription => subscription.unsubscribe());
  }, [channel, isSeen]);
}

export function useLoadOlder(channel: Channel | undefined) {
  const { run } = useTask<'loading older messages'>();
  return useCallback(() => {
    const oldest = channel?.state.messages[0];
    if (!channel || !oldest || !channel.state.messagePagination.hasPrev) return;
    const page = { id_lt: oldest.id, limit: PAGE };
    void run('loading older messages', () => channel.query({ messages: page }));
  }, [channel, run]);
}
