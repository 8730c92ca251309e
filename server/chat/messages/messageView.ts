import type { ChatState, Message, Reaction } from '../records';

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

export const findMessage = (state: ChatState, id: string | undefined): Message | undefined =>
  id === undefined
    ? undefined
    : Object.values(state.channels)
        .flatMap(({ messages }) => messages)
        .find(message => message.id === id);

export const reactionView = (state: ChatState, reaction: Reaction) => ({
  ...reaction,
  user: state.people[reaction.user_id],
});

/** A message as `userId` sees it; an event goes to everybody and so names nobody. */
export function messageView(state: ChatState, message: Message, userId?: string): object {
  const { id, cid, type, content, created_at, updated_at, deleted_at } = message;
  const siblings = state.channels[cid]?.messages ?? [];
  const quoted = siblings.find(other => other.id === content.quoted_message_id);
  const reactions = message.reactions.map(reaction => reactionView(state, reaction));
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
    user: state.people[message.userId],
    created_at,
    updated_at,
    deleted_at,
    reply_count: siblings.filter(other => other.content.parent_id === id).length,
    latest_reactions: reactions.slice(-LATEST_REACTIONS).reverse(),
    own_reactions: reactions.filter(reaction => reaction.user_id === userId),
    reaction_groups: groupByType(message.reactions),
    // Only the first quote is filled in: a quote in a quote would never end.
    quoted_message:
      quoted &&
      messageView(state, {
        ...quoted,
        content: { ...quoted.content, quoted_message_id: undefined },
      }),
  };
}
