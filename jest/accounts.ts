import type { Identity } from '@/services/identity';

const url = process.env.EXPO_PUBLIC_FIREBASE_EMULATOR_URL!;

/** Long on purpose: on a busy machine the emulator can take a minute to load. */
const MAX_LOAD_MS = 300_000;

/**
 * The accounts emulator that all tests of a run share. Use addresses from `newAddress`, so that
 * tests don't get each other's accounts.
 */
export function accounts() {
  beforeAll(() => fetch(url), MAX_LOAD_MS);

  const call = async (operation: string, body: object) => {
    const answer = await fetch(`${url}/identitytoolkit.googleapis.com/v1/${operation}?key=local`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: 'Bearer owner' },
      body: JSON.stringify(body),
    });
    return (await answer.json()) as { localId: string };
  };

  return {
    /** Ends every session of the account. */
    disable: (localId: string) =>
      call('projects/demo-twained/accounts:update', { localId, disableUser: true }),
    /** Deletes the account, as the user does on another device. */
    delete: (localId: string) => call('projects/demo-twained/accounts:delete', { localId }),
  };
}

/** An account with an address and a password. */
export const anIdentity = (changes: Partial<Identity> = {}): Identity => ({
  uid: 'ann',
  email: 'ann@example.com',
  isAnonymous: false,
  providerIds: ['password'],
  ...changes,
});

let addresses = 0;

/** A new e-mail address, which has no account yet. */
export const newAddress = (name = 'somebody') =>
  `${name}-${process.pid}-${Date.now()}-${++addresses}@example.com`.toLowerCase();
