import { showsInChannel, type Channel, type ChatState, type Message } from './records';

/** Which messages a channel has and in which channels a person is, without a search through all. */
export function chatLists(state: ChatState) {
  /** By channel, and the replies by the message they belong to; oldest first. */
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
    /** The ids of what stands in a channel, or in the thread of a message. */
    messageIds: (place: string): readonly string[] => messages.get(place) ?? [],
    channelsOf: (userId: string): Channel[] =>
      [...(channels.get(userId) ?? [])]
        .flatMap(cid => state.channels[cid] ?? [])
        .filter(({ members }) => members.includes(userId)),
  };
}

export type ChatLists = ReturnType<typeof chatLists>;
