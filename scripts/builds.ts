import { cpSync, mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { runProgram } from './runProgram';

export const BUILDS = join('.local', 'build');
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

/** Makes the native projects aside, since Expo writes them beside whatever it reads. */
export async function makePhoneProjects() {
  const folder = join(BUILDS, 'projects');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const name of ['package.json', 'app.config.ts', 'assets'])
    cpSync(name, join(folder, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  return expo(['prebuild', '--no-install', '--platform', 'all'], folder);
}
