import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import { sendToWatchers } from '../connections/events';
import type { Channel, Message, Reaction } from '../records';
import { messageView, reactionView } from './messageView';

const sendChange = (
  chat: Chat,
  channel: Channel,
  message: Message,
  change: { type: string; reaction: Reaction },
) =>
  sendToWatchers(chat, channel, {
    type: change.type,
    userId: change.reaction.user_id,
    message: messageView(chat, message),
    reaction: reactionView(chat, change.reaction),
  });

interface NewReaction {
  userId: string;
  reaction: { type: string; score?: number };
  /** Replaces the person's earlier reactions. */
  isOnlyOne: boolean;
}

export function react(
  chat: Chat,
  channel: Channel,
  message: Message,
  { userId, reaction: input, isOnlyOne }: NewReaction,
): Reaction {
  const isReplaced = ({ user_id, type }: Reaction) =>
    user_id === userId && (isOnlyOne || type === input.type);
  const type = message.reactions.some(isReplaced) ? 'reaction.updated' : 'reaction.new';
  const created_at = chat.now();
  const reaction: Reaction = {
    score: 1,
    ...input,
    message_id: message.id,
    user_id: userId,
    created_at,
    updated_at: created_at,
  };
  message.reactions = [...message.reactions.filter(other => !isReplaced(other)), reaction];
  sendChange(chat, channel, message, { type, reaction });
  return reaction;
}

export function takeReactionBack(
  chat: Chat,
  channel: Channel,
  message: Message,
  { userId, type }: { userId: string; type: string },
): Reaction {
  const reaction = message.reactions.find(other => other.user_id === userId && other.type === type);
  if (!reaction) throw new ChatError('notFound', 'reaction not found');
  message.reactions = message.reactions.filter(other => other !== reaction);
  sendChange(chat, channel, message, { type: 'reaction.deleted', reaction });
  return reaction;
}
