import { createServer, type RequestListener } from 'node:http';

import { accountsEmulator } from '../server/accounts/startAccounts';
import { listen } from '../server/http/serve';

/**
 * One emulator of the accounts for all tests of a run. It lives in the process that starts the tests,
 * since beside the app its libraries would get the versions meant for phones. Loading it takes
 * seconds, so it waits for the first test that asks.
 */
export default async function shareAccounts() {
  let emulator: Promise<{ answer: RequestListener }> | undefined;
  const server = createServer((request, response) => {
    emulator ??= accountsEmulator();
    emulator.then(({ answer }) => answer(request, response)).catch(() => response.destroy());
  });
  const { url, close } = await listen(server);
  process.env.SHARED_ACCOUNTS_URL = url;
  Object.assign(globalThis, { endAccounts: close });
}
