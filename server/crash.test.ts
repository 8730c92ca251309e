import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { startService, type RunningService } from './startService';
import { member } from './testing/visitor';

const PORT = 20_000 + (process.pid % 20_000);

test('a crash in the middle of writing leaves whole records behind', async () => {
  const stateDir = mkdtempSync(join(tmpdir(), 'crash-'));
  const env = {
    ...process.env,
    STATE_DIR: stateDir,
    SERVICE_PORT: `${PORT}`,
    SERVICE_CONTROL_PORT: '0',
    ACCOUNTS_URL: '',
  };
  const running = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], { env });
  await once(running.stdout, 'data');

  const service = { apiUrl: `http://127.0.0.1:${PORT}/v1` } as RunningService;
  const ann = await member(service, 'ann', 'Name 0');
  let written = 0;
  const writing = (async () => {
    for (;;) {
      await ann.call('PATCH', '/profile', { name: `Name ${written + 1}` });
      written += 1;
    }
  })().catch(() => undefined);
  await wait(400);
  running.kill('SIGKILL');
  await writing;

  const after = await startService({ stateDir });
  const { name, pairingCode } = after.state.people.ann!.profile;
  expect(pairingCode).toBe(ann.pairingCode);
  expect(name).toMatch(/^Name [1-9]\d*$/);
  await after.close();
  rmSync(stateDir, { recursive: true });
}, 20_000);
