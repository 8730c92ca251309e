import type { Identity } from '@/services/identity';

const url = process.env.EXPO_PUBLIC_FIREBASE_EMULATOR_URL!;

/** Only ends what hangs: on a busy machine the accounts may take a minute to load. */
const LONGEST_LOAD_MS = 300_000;

/**
 * The accounts' emulator that all tests of a run share, where the app in this test looks for it. Each
 * test takes addresses of its own (`newAddress`).
 */
export function accounts() {
  beforeAll(() => fetch(url), LONGEST_LOAD_MS);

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

/** One that has no account yet. */
export const newAddress = (name = 'somebody') =>
  `${name}-${process.pid}-${Date.now()}-${++addresses}@example.com`.toLowerCase();
