import { useMemo } from 'react';

import { useCurrentPairing, useUserId } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { isCounted, useCoupleChannel, useTranscript } from '@/features/chat';
import { UserAvatar } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

import { toLastMessage } from './channelRow';
import { DiscussRow } from './DiscussRow';
import { messageSubtitle, unreadStatus, type Subtitle } from './turnStatus';

/** The couple's own chat, pinned above the conversations. */
export function CoupleChatItem() {
  const t = useTranslation();
  const userId = useUserId();
  const { partnerName } = useCurrentPairing();
  const { goToCoupleChat } = useScreenNavigation();
  const { channelId, channel, unreadCount } = useCoupleChannel();
  // Without a connection these are the stored messages.
  const transcript = useTranscript(channelId, channel);
  const messages = useMemo(() => transcript?.filter(isCounted), [transcript]);

  const last = toLastMessage(messages?.at(-1), userId);
  const invitation: Subtitle | undefined =
    messages?.length === 0 ? { tr: 'discuss.send_first_message' } : undefined;
  const time = messages?.at(-1)?.created_at;
  return (
    <DiscussRow
      status={unreadStatus(unreadCount)}
      picture={<UserAvatar size={68} name={partnerName} />}
      title={t('discuss.couple_chat')}
      titleIcon="pinIcon"
      subtitle={last ? messageSubtitle(last) : invitation}
      time={time && new Date(time).toISOString()}
      onPress={goToCoupleChat}
    />
  );
}
