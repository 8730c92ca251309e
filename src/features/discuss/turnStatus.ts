import type { TextKey } from '@/core/texts';
import { ConversationType } from '@contract/content';

import type { LastMessage } from './channelRow';

export interface TurnStatus {
  tr: TextKey;
  /** Unread messages. */
  count?: number;
}

/** What is known of a conversation's chat; without a partner there is none. */
export interface ChatState {
  messageCount?: number;
  unreadCount?: number;
  lastMessage?: LastMessage;
}

interface Completed {
  completedByUser: boolean;
  completedByPartner: boolean;
}

export const unreadStatus = (count?: number): TurnStatus | undefined =>
  count ? { tr: count === 1 ? 'discuss.new_message' : 'discuss.new_messages', count } : undefined;

/** What the user should do next; undefined if it is the partner's turn, or nobody's. */
export function turnStatus(
  { completedByUser, completedByPartner }: Completed,
  { messageCount, unreadCount }: ChatState,
): TurnStatus | undefined {
  if (!completedByPartner) return undefined;
  if (!completedByUser) return { tr: 'discuss.your_turn', count: unreadCount };
  if (messageCount === 0) return { tr: 'discuss.start_chat' };
  return unreadStatus(unreadCount);
}

export interface Subtitle {
  tr: TextKey;
  message?: LastMessage;
}

export const messageSubtitle = (message: LastMessage): Subtitle => ({
  tr: message.fromUser
    ? 'discuss.last_message_preview_user'
    : 'discuss.last_message_preview_partner',
  message,
});

/** Who has answered, or the last message; undefined if there is neither. */
export function subtitleOf(
  type: ConversationType,
  { completedByUser, completedByPartner }: Completed,
  lastMessage?: LastMessage,
): Subtitle | undefined {
  const kind = type === ConversationType.tip ? 'exercise' : type;
  if (completedByPartner && !completedByUser) return { tr: `discuss.partner_answered_${kind}` };
  if (completedByUser && !completedByPartner) return { tr: `discuss.you_answered_${kind}` };
  if (lastMessage) return messageSubtitle(lastMessage);
  return completedByUser ? { tr: `discuss.both_answered_${kind}` } : undefined;
}
