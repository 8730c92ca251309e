import { unreadChannels, unreadCounts } from '../channels/unread';
import { route } from '../ChatCall';
import { savePerson } from './people';

export const peopleRoutes = [
  route<{ users: Record<string, { id: string }> }>('POST', '/users', ({ chat, body }) => {
    const people = Object.values(body.users).map(details => savePerson(chat, details));
    return { users: Object.fromEntries(people.map(person => [person.id, person])) };
  }),

  route('GET', '/unread', ({ chat, userId }) => ({
    total_unread_count: unreadCounts(chat, userId).total_unread_count,
    total_unread_threads_count: 0,
    threads: [],
    channel_type: [],
    channels: unreadChannels(chat, userId),
  })),
];
