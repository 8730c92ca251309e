import { useEffect, useRef, useState } from 'react';
import type { Channel } from 'stream-chat';

import { useProfile, useUserId } from '@/core/profile';

import { useChannelEventListener } from '../channels/channelHooks';
import { useChatEventListener } from '../client/ChatClientContext';

/** Whether the partner is typing. A pause between two keys doesn't end it. */
export function useChatTyping(channel: Channel | undefined): boolean {
  const userId = useUserId();
  const [isTyping, setTyping] = useState(false);
  const stop = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(stop.current), []);

  useChannelEventListener(channel, ['typing.start', 'typing.stop'], ({ type, user }) => {
    if (user?.id === userId) return;
    clearTimeout(stop.current);
    if (type === 'typing.start') setTyping(true);
    else stop.current = setTimeout(() => setTyping(false));
  });
  return isTyping;
}

const PRESENCE_EVENTS = [
  'user.watching.start',
  'user.watching.stop',
  'user.presence.changed',
  'user.updated',
] as const;

/** Whether the partner is in the app. Most of what tells it belongs to no channel. */
export function useChatOnline(channel: Channel | undefined): boolean {
  const { partnerUserId } = useProfile().profile;
  const [heard, setHeard] = useState<{ channel?: Channel; isOnline: boolean }>();

  useChatEventListener([...PRESENCE_EVENTS], ({ user }) => {
    if (user && user.id === partnerUserId) setHeard({ channel, isOnline: Boolean(user.online) });
  });
  // Nobody told what happened during a break, but the members have been loaded anew.
  useChatEventListener(['connection.recovered'], () => setHeard(undefined));

  if (heard && heard.channel === channel) return heard.isOnline;
  return Boolean(partnerUserId && channel?.state.members[partnerUserId]?.user?.online);
}
