import { createServer, type RequestListener } from 'node:http';

import { accountsEmulator } from '../server/accounts/startAccounts';
import { listen } from '../server/http/serve';

/**
 * Starts one accounts emulator for all tests of a run. It runs in Jest's parent process, because
 * inside a test its libraries would resolve to their React Native versions. It takes seconds to load,
 * so it waits for the first request.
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
