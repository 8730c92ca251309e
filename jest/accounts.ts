import { spawn, type ChildProcess } from 'node:child_process';
import { join } from 'node:path';

/**
 * The accounts' emulator, at the address that the app in this test calls. It needs a process of its
 * own: beside it, its libraries would get the versions meant for phones.
 */
export function accounts() {
  const url = process.env.EXPO_PUBLIC_FIREBASE_EMULATOR_URL!;
  let emulator: ChildProcess;

  beforeAll(async () => {
    const script = join(__dirname, 'accountsProcess.ts');
    emulator = spawn(process.execPath, ['--import', 'tsx', script, new URL(url).port], {
      stdio: ['pipe', 'pipe', 'inherit'],
    });
    await new Promise((resolve, reject) => {
      emulator.stdout!.once('data', resolve);
      emulator.once('exit', () => reject(new Error('The accounts did not start')));
    });
  }, 20_000);
  afterAll(() => void emulator.stdin!.end());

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
