import type { Call } from '../../server/http/Call';
import { accountsClient } from '../../server/identity/accounts';
import { pictureStore } from '../../server/pictures/pictureStore';
import { newCouple } from '../../server/state/Couple';
import { newPerson } from '../../server/state/Person';
import { emptyState } from '../../server/state/ServiceState';

const now = Date.UTC(2027, 0, 1, 12);

/**
 * The first request of a new user. The local service makes its records for it, so that examples are whole,
 * look like its answers and need no second set of contents.
 */
export function firstCall(): Call {
  const me = newPerson('ann', now);
  Object.assign(me.profile, { name: 'Ann', pairingCode: 'ANN-001' });
  return {
    service: {
      state: emptyState(),
      accounts: accountsClient({ projectId: 'demo-twained' }),
      pictures: pictureStore(''),
      chat: undefined,
    },
    me,
    partner: undefined,
    couple: newCouple(me.profile.userId),
    parameters: {},
    query: new URLSearchParams(),
    language: 'en-US',
    now,
    day: '2027-01-01',
    origin: 'https://service.example',
    afterReply: () => undefined,
  };
}
