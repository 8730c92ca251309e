import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { runProgram } from './runProgram';

const BUILDS = join('.local', 'build');
export const BROWSER_BUILD = join(BUILDS, 'web');

const expo = (args: string[], cwd?: string) =>
  runProgram('expo', args, {
    cwd,
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });

const exportTo = (folder: string, ...platforms: string[]) => {
  rmSync(folder, { recursive: true, force: true });
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  return expo(['export', '--output-dir', folder, ...chosen]);
};

export const buildForBrowsers = () => exportTo(BROWSER_BUILD, 'web');

/** The bundles as the phones get them, compiled by Hermes. */
export const buildForPhones = () => exportTo(join(BUILDS, 'phones'), 'android', 'ios');

/** Makes the native projects somewhere else, since Expo writes them beside what it reads. */
export async function makePhoneProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-projects-'));
  for (const name of ['package.json', 'app.config.ts', 'assets'])
    cpSync(name, join(folder, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const outcome = await expo(['prebuild', '--no-install', '--platform', 'all'], folder);
  rmSync(folder, { recursive: true });
  return outcome;
}
