import { useEffect, useState } from 'react';

import { useRealtimeNotifications, type ChatEvent } from '@/core/realtime';
import { useSettings } from '@/core/settings';

const toCount = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** The chat sends these to both partners, also to the one who completed the conversation. */
const isAboutCompletion = ({ message }: ChatEvent) =>
  message?.type === 'system' && message.text?.startsWith('Conversation completed by');

/** The number of unread messages; 0 until the couple's conversations have been copied into the chat. */
export function useChatUnreadCount() {
  const { connection } = useRealtimeNotifications();
  const { coupleBackfillData } = useSettings().settings;
  const [reported, setReported] = useState<number>();

  useEffect(() => {
    const subscription = connection?.on(event => {
      // The first event of each connection has the count among the user's data.
      const count = toCount(event.total_unread_count ?? event.me?.total_unread_count);
      if (count !== undefined && !isAboutCompletion(event)) setReported(count);
    });
    return () => subscription?.unsubscribe();
  }, [connection]);

  const count = reported ?? toCount(connection?.user?.total_unread_count) ?? 0;
  return coupleBackfillData ? count : 0;
}
