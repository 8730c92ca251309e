import { useCallback, useSyncExternalStore } from 'react';
import type { Channel } from 'stream-chat';

import type { ChatMessageRecord } from './hiddenMessages';

interface Feed {
  listeners: Set<() => void>;
  /** Undefined if they have to be read from the client again. */
  messages?: ChatMessageRecord[];
  stop?: () => void;
}

const feeds = new WeakMap<Channel, Feed>();
const NONE: ChatMessageRecord[] = [];

function feedOf(channel: Channel): Feed {
  const feed = feeds.get(channel) ?? { listeners: new Set() };
  feeds.set(channel, feed);
  return feed;
}

/** The client changes its list in place. So copy it after each change, for React to notice. */
export function refreshFeed(channel: Channel) {
  const feed = feedOf(channel);
  feed.messages = undefined;
  feed.listeners.forEach(listener => listener());
}

function follow(channel: Channel) {
  const refresh = () => refreshFeed(channel);
  const subscriptions = [
    channel.on(({ message, type }) => {
      if (message || type === 'channel.truncated') refresh();
    }),
  ];
  // Sent when older messages or, after a reconnect, missed ones were loaded.
  if (!channel.disconnected)
    subscriptions.push(channel.getClient().on('channels.queried', refresh));
  return () => subscriptions.forEach(subscription => subscription.unsubscribe());
}

function subscribe(channel: Channel, listener: () => void) {
  const feed = feedOf(channel);
  if (!feed.listeners.size) {
    feed.stop = follow(channel);
    feed.messages = undefined;
  }
  feed.listeners.add(listener);
  return () => {
    feed.listeners.delete(listener);
    if (!feed.listeners.size) feed.stop?.();
  };
}

export const messagesOf = (channel: Channel): ChatMessageRecord[] =>
  (feedOf(channel).messages ??= [...channel.state.messages]);

/** All messages that the client has of a channel, oldest first; a new list after every change. */
export function useChannelFeed(channel: Channel | undefined): ChatMessageRecord[] {
  const onChange = useCallback(
    (listener: () => void) => (channel ? subscribe(channel, listener) : () => undefined),
    [channel],
  );
  return useSyncExternalStore(onChange, () => (channel ? messagesOf(channel) : NONE));
}
