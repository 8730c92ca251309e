import type { Chat } from '../Chat';
import { personView } from '../connections/people';
import type { Message, Reaction } from '../records';

const LATEST_REACTIONS = 10;

interface ReactionGroup {
  count: number;
  sum_scores: number;
  first_reaction_at: string;
  last_reaction_at: string;
}

function groupByType(reactions: Reaction[]): Record<string, ReactionGroup> {
  const groups: Record<string, ReactionGroup> = {};
  for (const { type, score, created_at } of reactions) {
    const group = (groups[type] ??= {
      count: 0,
      sum_scores: 0,
      first_reaction_at: created_at,
      last_reaction_at: created_at,
    });
    group.count += 1;
    group.sum_scores += score;
    group.last_reaction_at = created_at;
  }
  return groups;
}

export const reactionView = (chat: Chat, reaction: Reaction) => ({
  ...reaction,
  user: personView(chat, reaction.user_id),
});

/** A message as `userId` sees it; events go to all members and have no `userId`. */
export function messageView(chat: Chat, message: Message, userId?: string): object {
  const { id, cid, type, content, created_at, updated_at, deleted_at } = message;
  const quoted = chat.state.messages[content.quoted_message_id ?? ''];
  const reactions = message.reactions.map(reaction => reactionView(chat, reaction));
  return {
    attachments: [],
    mentioned_users: [],
    silent: false,
    pinned: false,
    ...content,
    text: content.text ?? '',
    id,
    cid,
    type,
    user: personView(chat, message.userId),
    created_at,
    updated_at,
    deleted_at,
    reply_count: chat.lists.messageIds(id).length,
    latest_reactions: reactions.slice(-LATEST_REACTIONS).reverse(),
    own_reactions: reactions.filter(reaction => reaction.user_id === userId),
    reaction_groups: groupByType(message.reactions),
    // Only the first quote is filled in: a quote in a quote would never end.
    quoted_message:
      quoted?.cid === cid
        ? messageView(chat, {
            ...quoted,
            content: { ...quoted.content, quoted_message_id: undefined },
          })
        : undefined,
  };
}
