import type { Connections } from './connections/Connections';
import type { Uploads } from './messages/uploads';
import { type ChatState, showsInChannel, type Channel, type Message } from './records';

/** What every operation of the chat service has access to. */
export interface Chat {
  /** Changed in place, and stored before the caller gets the reply. */
  readonly state: ChatState;
  readonly lists: ChatLists;
  readonly connections: Connections;
  readonly uploads: Uploads;
  /** Rises with every call, since clients order messages by their dates. */
  now(): string;
  /** Runs work once the change is stored, such as sending events about it. */
  afterChange(work: () => void): void;
}

export function risingClock(): () => string {
  let last = 0;
  return () => {
    last = Math.max(Date.now(), last + 1);
    return new Date(last).toISOString();
  };
}

/** Indexes for finding the messages of a channel and the channels of a person without a full search. */
export function chatLists(state: ChatState) {
  /** By channel id, and replies by the id of the message that they belong to. Oldest first. */
  const messages = new Map<string, string[]>();
  const channels = new Map<string, Set<string>>();

  const placesOf = (message: Message) => [
    ...(showsInChannel(message) ? [message.cid] : []),
    ...(message.content.parent_id ? [message.content.parent_id] : []),
  ];
  const add = (message: Message) => {
    for (const place of placesOf(message)) {
      const ids = messages.get(place) ?? [];
      ids.push(message.id);
      messages.set(place, ids);
    }
  };
  const addMember = (userId: string, { cid }: Channel) =>
    channels.set(userId, (channels.get(userId) ?? new Set()).add(cid));

  const byDate = (a: Message, b: Message) => a.created_at.localeCompare(b.created_at);
  Object.values(state.messages).sort(byDate).forEach(add);
  for (const channel of Object.values(state.channels))
    for (const userId of channel.members) addMember(userId, channel);

  return {
    add,
    addMember,
    remove(message: Message) {
      for (const place of placesOf(message))
        messages.set(
          place,
          (messages.get(place) ?? []).filter(id => id !== message.id),
        );
    },
    /** The ids of the messages in a channel, or of the replies to a message. */
    messageIds: (place: string): readonly string[] => messages.get(place) ?? [],
    channelsOf: (userId: string): Channel[] =>
      [...(channels.get(userId) ?? [])]
        .flatMap(cid => state.channels[cid] ?? [])
        .filter(({ members }) => members.includes(userId)),
  };
}

type ChatLists = ReturnType<typeof chatLists>;
