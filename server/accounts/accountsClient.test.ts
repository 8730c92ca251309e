import { startAccounts } from '../accounts/startAccounts';
import type { RunningServer } from '../http/serve';
import { startService, type RunningService } from '../startService';
import { visitor } from '../testing/visitor';

let accounts: RunningServer;
let service: RunningService;
beforeAll(async () => {
  accounts = await startAccounts();
  service = await startService({ accountsUrl: accounts.url, controlPort: 0 });
});
afterAll(() => Promise.all([service.close(), accounts.close()]));

async function signUp(email: string) {
  const answer = await fetch(
    `${accounts.url}/identitytoolkit.googleapis.com/v1/accounts:signUp?key=local`,
    {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email, password: 'Together1', returnSecureToken: true }),
    },
  );
  const { localId, idToken } = (await answer.json()) as { localId: string; idToken: string };
  return visitor(service, localId, idToken);
}

const statusOf = async (one: ReturnType<typeof visitor>) =>
  (await one.call('GET', '/profile')).status;

test('refuses the token of a disabled account until it is enabled again', async () => {
  const ann = await signUp('ann@example.com');
  const setDisabled = (disabled: boolean) =>
    fetch(`http://127.0.0.1:${service.controlPort}/account`, {
      method: 'PUT',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ user: 'ann@example.com', disabled }),
    });
  const statuses = [await statusOf(ann)];
  await setDisabled(true);
  statuses.push(await statusOf(ann));
  await setDisabled(false);
  statuses.push(await statusOf(ann));
  expect(statuses).toEqual([200, 401, 200]);
});

test('a deleted account and its token are invalid at once', async () => {
  const ben = await signUp('ben@example.com');
  expect((await ben.call('DELETE', '/authV2/account')).status).toBe(202);
  expect(await statusOf(ben)).toBe(401);
  expect(service.state.people[ben.userId]).toBeUndefined();
  await expect(signUp('ben@example.com')).resolves.toBeTruthy();
});
