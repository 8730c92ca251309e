import { useCallback, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import type { Channel, Event, EventTypes } from 'stream-chat';

import { useEffectEvent } from '@/lib/hooks';

import { useChannelFeed } from './channelFeed';
import { isCounted, isTwainedSystemMessage } from './hiddenMessages';

/** Subscribes to events of one channel. Later changes of `types` are ignored. */
export function useChannelEventListener(
  channel: Channel | undefined,
  types: EventTypes[],
  handler: (event: Event) => void,
) {
  const [first] = useState(types);
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscriptions = first.map(type => channel?.on(type, onEvent));
    return () => subscriptions.forEach(subscription => subscription?.unsubscribe());
  }, [channel, first]);
}

/** The visible messages, oldest first: those that people wrote and the service's notifications. */
export function useChannelMessages(channel: Channel | undefined) {
  const all = useChannelFeed(channel);
  const messages = useMemo(() => (channel ? all.filter(isCounted) : undefined), [channel, all]);
  const getLastMessage = useCallback(() => messages?.at(-1), [messages]);
  return { messages, count: messages?.length, getLastMessage };
}

/** Becomes false with the first visible message, even before the list has been read again. */
export function useIsChannelEmpty(channel: Channel | undefined): boolean {
  const { count } = useChannelMessages(channel);
  const [hasNew, setHasNew] = useState(false);
  useChannelEventListener(channel, ['message.new'], ({ channel_id, message }) => {
    if (channel_id === channel?.id && !isTwainedSystemMessage(message)) setHasNew(true);
  });
  return count === 0 && !hasNew;
}

const READ_EVENTS = [
  'message.new',
  'message.deleted',
  'message.read',
  'notification.mark_read',
] as const;

/** Undefined instead of 0, and while the channel contains only hidden messages. */
export function useChannelUnreadCount(channel: Channel | undefined): number | undefined {
  const { count } = useChannelMessages(channel);
  const subscribe = useCallback(
    (listener: () => void) => {
      const subscriptions = READ_EVENTS.map(type => channel?.on(type, listener));
      return () => subscriptions.forEach(subscription => subscription?.unsubscribe());
    },
    [channel],
  );
  const unread = useSyncExternalStore(subscribe, () => channel?.countUnread());
  return count ? unread || undefined : undefined;
}
