import { existsSync, statSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';

import type { Outcome } from '../scripts/runProgram';

const FOLDERS = ['src', 'contract', 'assets', 'public', 'scripts'];
const SETTINGS = /^\.env|\.(js|ts|json)$/;

async function changedAt(path: string): Promise<number> {
  if (!statSync(path).isDirectory()) return statSync(path).mtimeMs;
  const names = await readdir(path, { recursive: true });
  return Math.max(...names.map(name => statSync(join(path, name)).mtimeMs));
}

/** Builds the app, unless `file` of the last build is newer than everything that the app is made of. */
export async function ensureBuilt(file: string, build: () => Promise<Outcome>) {
  const settingFiles = (await readdir('.')).filter(name => SETTINGS.test(name));
  const changes = await Promise.all([...FOLDERS, ...settingFiles].map(changedAt));
  if (existsSync(file) && Math.max(...changes) < statSync(file).mtimeMs) return;
  console.log('Building the app, which takes some minutes…');
  const { isGood, output } = await build();
  if (!isGood) throw new Error(output);
}
