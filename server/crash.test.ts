import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { startService } from './startService';
import { member } from './testing/visitor';

/** A process of its own, which can be killed. */
async function startProcess(stateDir: string) {
  const options = JSON.stringify({ stateDir });
  const script = `require('./server/startService.ts').startService(${options})
    .then(({ apiUrl }) => console.log(apiUrl))`;
  const running = spawn(process.execPath, ['--import', 'tsx', '--eval', script]);
  running.stderr.pipe(process.stderr);
  const [apiUrl] = (await once(running.stdout, 'data')) as [Buffer];
  return { running, apiUrl: apiUrl.toString().trim() };
}

test('a crash in the middle of writing leaves whole records behind', async () => {
  const stateDir = mkdtempSync(join(tmpdir(), 'crash-'));
  const { running, apiUrl } = await startProcess(stateDir);

  const ann = await member({ apiUrl }, 'ann', 'Name 0');
  const writing = (async () => {
    for (let count = 1; ; count += 1)
      await ann.call('PATCH', '/profile', { name: `Name ${count}` });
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
