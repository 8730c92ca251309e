import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { startChat } from './chat/startChat';
import { startService } from './startService';
import { couple } from './testing/visitor';

const keys = { apiKey: 'local', secret: 'secret' };

/** Service and chat in a process of their own, which can be killed. */
async function startProcess(stateDir: string) {
  const script = `(async () => {
    const keys = ${JSON.stringify(keys)};
    const stateDir = ${JSON.stringify(stateDir)};
    const chat = await require('./server/chat/startChat.ts').startChat({ ...keys, stateDir });
    const { startService } = require('./server/startService.ts');
    const { apiUrl } = await startService({ stateDir, chat: { ...keys, url: chat.url } });
    console.log(apiUrl);
  })()`;
  const running = spawn(process.execPath, ['--import', 'tsx', '--eval', script]);
  running.stderr.pipe(process.stderr);
  const [apiUrl] = (await once(running.stdout, 'data')) as [Buffer];
  return { running, apiUrl: apiUrl.toString().trim() };
}

test('a process that is killed loses no confirmed change, and leaves none half done', async () => {
  const stateDir = mkdtempSync(join(tmpdir(), 'crash-'));
  const { running, apiUrl } = await startProcess(stateDir);

  /** The last name that each couple's first partner had confirmed, by user id. */
  const confirmed = new Map<string, number>();
  const writeOn = async () => {
    const { ann } = await couple({ apiUrl });
    for (let count = 1; ; count += 1) {
      await ann.call('PATCH', '/profile', { name: `${count}` });
      confirmed.set(ann.userId, count);
      if (count > 50) running.kill('SIGKILL');
    }
  };
  await Promise.allSettled(Array.from({ length: 8 }, writeOn));

  const chat = await startChat({ ...keys, stateDir });
  const service = await startService({ stateDir, chat: { ...keys, url: chat.url } });
  const { people, queuedRequests } = service.state;
  for (const [userId, count] of confirmed)
    expect(Number(people[userId]?.profile.name)).toBeGreaterThanOrEqual(count);

  // Pairing and getting a chat are one change, even if the process was killed in between.
  while (Object.keys(queuedRequests).length) await new Promise(resolve => setTimeout(resolve, 10));
  const greeted = chat.messages().filter(({ text }) => text?.endsWith('! ❤️'));
  const linked = Object.values(people).filter(({ partnerId }) => partnerId);
  for (const { profile, partnerId } of linked)
    expect(people[partnerId!]?.partnerId).toBe(profile.userId);
  expect(greeted).toHaveLength(linked.length / 2);
  expect(linked.length).toBeGreaterThanOrEqual(confirmed.size * 2);

  await service.close();
  await chat.close();
  rmSync(stateDir, { recursive: true });
});
