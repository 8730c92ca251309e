import { createApp } from 'firebase-tools/lib/emulator/auth/server';
import { AgentProjectState, type Account, type Mail } from 'firebase-tools/lib/emulator/auth/state';
import { createServer } from 'node:http';
import { join } from 'node:path';

import { listen } from '../listen';
import { savedState } from '../savedState';

export const PROJECT_ID = 'demo-twained';

export interface AccountsOptions {
  port?: number;
  /** Where accounts are kept; without it they end with the process. */
  stateDir?: string;
  /** Hears of every mail that would have been sent. */
  onMail?: (mail: Mail) => void;
}

/**
 * The authentication service's own emulator, inside this process. Its command line could restore
 * accounts as well, but dates them anew, which ends the session of everyone who was signed in.
 */
export async function startAccounts({ port, stateDir, onMail }: AccountsOptions = {}) {
  const saved = savedState<{ accounts: Account[] }>(
    stateDir && join(stateDir, 'accounts.json'),
    () => ({ accounts: [] }),
  );
  const state = new AgentProjectState(PROJECT_ID);
  saved.value.accounts.forEach(account => state.overwriteUserWithLocalId(account.localId, account));

  const told = new Set<string>();
  const afterRequest = () => {
    saved.value.accounts = [...state.users.values()];
    saved.save();
    state.oobs.forEach((mail, code) => {
      if (!told.has(code)) onMail?.(mail);
      told.add(code);
    });
  };

  const emulator = await createApp(PROJECT_ID, 0, new Map([[PROJECT_ID, state]]));
  const server = createServer((request, response) => {
    if (request.method !== 'GET' && request.method !== 'OPTIONS')
      response.once('finish', afterRequest);
    emulator(request, response);
  });
  const running = await listen(server, port);
  return {
    ...running,
    flush: saved.flush,
    close: async () => {
      await running.close();
      saved.flush();
    },
  };
}
