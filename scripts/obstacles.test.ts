import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { listen } from '../server/http/serve';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'clone-'));
  for (const name of ['scripts', 'server', 'contract', 'package.json', 'package-lock.json'])
    cpSync(name, join(folder, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const run = (command: string, env: Record<string, string> = {}) => {
  const { status, stdout, stderr } = spawnSync(process.execPath, ['scripts/run.js', command], {
    cwd: folder,
    env: { ...process.env, ...env },
    encoding: 'utf8',
  });
  return { status, said: `${stdout}${stderr}`.trim() };
};

test('asks for a newer version of Node', () => {
  const old = join(folder, 'old.js');
  writeFileSync(old, "Object.defineProperty(process.versions, 'node', { value: '18.20.0' })");
  expect(run('start', { NODE_OPTIONS: `--require ${old}` })).toEqual({
    status: 1,
    said: expect.stringMatching(/^Node 18.20.0 is too old. Install .*$/),
  });
});

test('says how to restore a broken lock file', () => {
  writeFileSync(join(folder, 'package-lock.json'), '<<<<<<< HEAD');
  expect(run('start')).toEqual({
    status: 1,
    said: 'package-lock.json is broken. Take it back: git checkout package-lock.json',
  });
});

test('asks to install the packages if the lock file doesn’t match them', () => {
  writeFileSync(join(folder, 'package.json'), JSON.stringify({ dependencies: { react: '1' } }));
  expect(run('start')).toEqual({ status: 1, said: expect.stringMatching(/: npm install$/) });
});

test('names the settings for all ports that are taken', async () => {
  const [one, two] = await Promise.all([listen(createServer()), listen(createServer())]);
  const free = { APP_PORT: '0', SERVICE_PORT: '0', SERVICE_CONTROL_PORT: '0' };
  const taken = { ACCOUNTS_PORT: `${one.port}`, CHAT_PORT: `${two.port}` };
  expect(run('start', { ...free, ...taken })).toEqual({
    status: 1,
    said: expect.stringMatching(
      new RegExp(
        `^Taken ports: ${one.port}, ${two.port}.* ACCOUNTS_PORT=\\d+ CHAT_PORT=\\d+ npm start$`,
      ),
    ),
  });
  await Promise.all([one.close(), two.close()]);
});

test('names a browser that doesn’t exist', () => {
  expect(run('test', { CHROMIUM: '/nowhere/chromium' })).toEqual({
    status: 1,
    said: expect.stringMatching(/^CHROMIUM names no program: .*$/),
  });
});
