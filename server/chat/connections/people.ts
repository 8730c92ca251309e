import type { Chat } from '../Chat';
import { ChatError } from '../ChatError';
import type { Person } from '../records';
import { send } from './Connections';

/** What nobody may say of themselves. */
const SERVICE_FIELDS = ['online', 'created_at', 'updated_at', 'last_active', 'role', 'banned'];

export function savePerson({ state, now }: Chat, details: { id?: string }): Person {
  const { id } = details;
  if (!id) throw new ChatError('badInput', 'user id is required');
  const own = Object.entries(details).filter(([field]) => !SERVICE_FIELDS.includes(field));
  const at = now();
  const person = (state.people[id] ??= {
    id,
    role: 'user',
    created_at: at,
    updated_at: at,
    online: false,
    banned: false,
  });
  return Object.assign(person, Object.fromEntries(own), { updated_at: at });
}

export function setOnline(chat: Chat, userId: string, online: boolean) {
  const person = chat.state.people[userId];
  if (!person || person.online === online) return;
  Object.assign(person, { online, last_active: chat.now() });
  chat.connections
    .all()
    .filter(connection => connection.wantsPresence && connection.userId !== userId)
    .forEach(connection =>
      send(connection, { type: 'user.presence.changed', user: person, created_at: chat.now() }),
    );
}
