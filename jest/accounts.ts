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
