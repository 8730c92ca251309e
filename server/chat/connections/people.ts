import type { Chat } from '../Chat';
import type { Person } from '../records';
import { send } from './Connections';

/** What a user or a server may change of a person; the service alone decides everything else. */
export type Details = Pick<Person, 'id' | 'name'> & { image?: string };

export function savePerson({ state, now }: Chat, { id, name, image }: Details): Person {
  const at = now();
  const before = state.people[id] ?? { id, created_at: at, updated_at: at };
  const person = { ...before, name: name ?? before.name, image: image ?? before.image };
  if (person.name === before.name && person.image === before.image && state.people[id])
    return before;
  return (state.people[id] = { ...person, updated_at: at });
}

/** A person as others see them. */
export const personView = ({ state, connections }: Chat, userId: string) => ({
  ...state.people[userId],
  id: userId,
  role: 'user',
  banned: false,
  online: connections.isOnline(userId),
});

/** Sends a presence event to the members of a person's channels who have asked for it. */
export function sendPresenceEvent(chat: Chat, userId: string) {
  const known = new Set(chat.lists.channelsOf(userId).flatMap(({ members }) => members));
  known.delete(userId);
  const event = { type: 'user.presence.changed', user: personView(chat, userId) };
  for (const connection of [...known].flatMap(chat.connections.of))
    if (connection.wantsPresence) send(connection, { ...event, created_at: chat.now() });
}
