import { useMemo } from 'react';
import type { Channel } from 'stream-chat';

import { useUserId } from '@/core/profile';
import { useShowErrorAlert } from '@/navigation/alerts';

import { refreshFeed } from './channels/channelFeed';
import type { ChatMessageRecord } from './channels/hiddenMessages';
import { escapeCommand } from './escapeCommand';
import { outbox } from './outbox/outbox';

type Send = (channel: Channel) => Promise<unknown>;
type ShowError = ReturnType<typeof useShowErrorAlert>;

/** Optimistic update: shows the change at once and reverts it if the request fails. */
async function change(
  channel: Channel | undefined,
  message: ChatMessageRecord,
  changes: Partial<ChatMessageRecord>,
  send: Send,
) {
  if (!channel) throw new Error('There is no connection to the chat');
  const put = (next: ChatMessageRecord) => {
    channel.state.addMessageSorted(next, false, false);
    refreshFeed(channel);
  };
  const before = channel.state.findMessage(message.id) ?? message;
  const changed = { ...before, ...changes };
  put(changed);
  try {
    await send(channel);
  } catch (error) {
    // Revert only if the message hasn't changed again in the meantime.
    if (channel.state.findMessage(message.id) === changed) put(before);
    throw error;
  }
}

const withReaction = (message: ChatMessageRecord, userId: string, type: string | undefined) => {
  const others = message.latest_reactions?.filter(reaction => reaction.user_id !== userId) ?? [];
  const now = new Date().toISOString();
  const dates = { created_at: now, updated_at: now };
  const own = type ? [{ type, user_id: userId, message_id: message.id, score: 1, ...dates }] : [];
  return { own_reactions: own, latest_reactions: [...own, ...others] };
};

const makeChanges = (channel: Channel | undefined, userId: string, showError: ShowError) => {
  /** Resolves to whether it succeeded. */
  const attempt = (...inputs: Parameters<typeof change>) =>
    change(...inputs).then(
      () => true,
      error => {
        showError({ source: 'chat', error });
        return false;
      },
    );
  /** `message` may be out of date, as writing a new text takes a while. */
  const isUnsent = ({ id }: ChatMessageRecord) => {
    const unsent = outbox.find(id);
    return Boolean(unsent && !unsent.isSent && !channel?.state.findMessage(id));
  };

  return {
    async edit(message: ChatMessageRecord, text: string) {
      if (!isUnsent(message))
        return attempt(channel, message, { text }, async to => {
          // Otherwise nobody would ever see the new text.
          if (to.state.findMessage(message.id)?.type === 'deleted')
            throw new Error('The message was deleted on another device');
          const changes = { set: { text: escapeCommand(text) } };
          return to.getClient().partialUpdateMessage(message.id, changes);
        });
      outbox.edit(message.id, text);
      return true;
    },

    remove: (message: ChatMessageRecord) =>
      isUnsent(message)
        ? outbox.delete(message.id)
        : attempt(channel, message, { type: 'deleted' }, to =>
            to.getClient().deleteMessage(message.id),
          ),

    /** Choosing the same reaction again removes it; another one replaces it. */
    react(message: ChatMessageRecord, type: string) {
      const before = message.own_reactions?.[0]?.type;
      const next = before === type ? undefined : type;
      return attempt(channel, message, withReaction(message, userId, next), to =>
        next
          ? to.sendReaction(message.id, { type }, { enforce_unique: true })
          : to.deleteReaction(message.id, type),
      );
    },
  };
};

export function useMessageChanges(channel: Channel | undefined) {
  const userId = useUserId();
  const showError = useShowErrorAlert();
  return useMemo(() => makeChanges(channel, userId, showError), [channel, userId, showError]);
}
