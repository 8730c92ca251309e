import type { Account, Mail } from 'firebase-tools/lib/emulator/auth/state.js';
import { createServer, type RequestListener } from 'node:http';
import { join } from 'node:path';

import { listen } from '../http/serve';
import { openDatabase } from '../storage/database';

export const PROJECT_ID = 'demo-twained';

interface EmulatorOptions {
  /** Folder for the accounts; without it they are lost when the process ends. */
  stateDir?: string;
  /** Called with every mail that would have been sent. */
  onMail?: (mail: Mail) => void;
}

export interface AccountsOptions extends EmulatorOptions {
  port?: number;
}

/** The emulator changes accounts in place, so each one that it has read may have changed. */
class Accounts extends Map<string, Account> {
  readonly touched = new Set<string>();

  override get(id: string) {
    this.touched.add(id);
    return super.get(id);
  }

  override delete(id: string) {
    this.touched.add(id);
    return super.delete(id);
  }

  override clear() {
    for (const id of this.keys()) this.touched.add(id);
    super.clear();
  }
}

/**
 * The authentication service's own emulator, inside this process. Its command line could restore accounts as
 * well, but gives them new dates, which ends every session.
 */
export async function accountsEmulator({ stateDir, onMail }: EmulatorOptions = {}) {
  // Imported on demand, since loading it takes longer than everything else together.
  const { AgentProjectState } = await import('firebase-tools/lib/emulator/auth/state.js');
  const { createApp } = await import('firebase-tools/lib/emulator/auth/server.js');
  const users = new Accounts();
  const state = Object.assign(new AgentProjectState(PROJECT_ID), {
    users,
    // As in all new projects, a failed sign-in doesn't tell whether the address has an account.
    enableImprovedEmailPrivacy: true,
  });
  const database = await openDatabase(stateDir && join(stateDir, 'accounts.mdb'));
  const textOf = (id: string) => JSON.stringify(users.get(id)) as string | undefined;
  /** The accounts as they are stored, since most requests only read them. */
  const stored = new Map<string, string | undefined>();
  for (const [, id, account] of database.records()) {
    state.overwriteUserWithLocalId(id, account as Account);
    stored.set(id, textOf(id));
  }

  const save = () => {
    const changed = [...users.touched].filter(id => textOf(id) !== stored.get(id));
    database.write(changed.map(id => ['accounts', id, users.get(id) ?? null]));
    for (const id of changed) stored.set(id, textOf(id));
    users.touched.clear();
  };

  const reported = new Set<string>();
  const reportMails = () =>
    state.oobs.forEach((mail, code) => {
      if (!reported.has(code)) onMail?.(mail);
      reported.add(code);
    });

  const emulator = await createApp(PROJECT_ID, 0, new Map([[PROJECT_ID, state]]));
  const answer: RequestListener = (request, response) => {
    const end = response.end.bind(response) as (...content: unknown[]) => typeof response;
    // Save the accounts before the reply is sent.
    response.end = (...content: unknown[]) => {
      save();
      reportMails();
      return end(...content);
    };
    emulator(request, response);
  };
  return { answer, close: database.close };
}

export async function startAccounts({ port, ...options }: AccountsOptions = {}) {
  const emulator = await accountsEmulator(options);
  const running = await listen(createServer(emulator.answer), port);
  return {
    ...running,
    close: async () => {
      await running.close();
      emulator.close();
    },
  };
}
