import { initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  getAuth,
  sendPasswordResetEmail,
} from 'firebase/auth';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { PROJECT_ID, startAccounts } from './startAccounts';

test('users are still signed in after a restart', async () => {
  const stateDir = mkdtempSync(join(tmpdir(), 'accounts-'));
  const onMail = jest.fn();
  const before = await startAccounts({ stateDir, onMail });
  const auth = getAuth(initializeApp({ projectId: PROJECT_ID, apiKey: 'local' }));
  connectAuthEmulator(auth, before.url, { disableWarnings: true });
  const { user } = await createUserWithEmailAndPassword(auth, 'ann@example.com', 'Together1');
  await sendPasswordResetEmail(auth, 'ann@example.com');
  expect(onMail).toHaveBeenCalledTimes(1);
  await before.close();

  // An account's sessions have timestamps in whole seconds.
  await new Promise(resolve => setTimeout(resolve, 1100));
  const after = await startAccounts({ stateDir, port: before.port });
  await user.reload();
  expect(user.email).toBe('ann@example.com');
  await expect(user.getIdToken(true)).resolves.toBeTruthy();

  await after.close();
  rmSync(stateDir, { recursive: true });
});
