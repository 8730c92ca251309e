import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { runProgram } from './runProgram';

const BUILDS = join('.local', 'build');
export const BROWSER_BUILD = join(BUILDS, 'web');
export const PHONE_BUILD = join(BUILDS, 'phones');
export const PHONE_SCRIPTS = join(BUILDS, 'phone-scripts');

const expo = (args: string[], cwd?: string, env?: Record<string, string>) =>
  runProgram('expo', args, {
    cwd,
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });

type Platform = 'web' | 'android' | 'ios';

export function exportApp(
  folder: string,
  platforms: Platform[],
  { project, options = [] }: { project?: string; options?: string[] } = {},
) {
  rmSync(folder, { recursive: true, force: true });
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  return expo(['export', '--output-dir', resolve(folder), ...chosen, ...options], project);
}

export const buildForBrowsers = () => exportApp(BROWSER_BUILD, ['web']);

/** With this option, as in a release, Hermes writes where each line comes from into files of their own. */
export const AS_RELEASED = ['--source-maps'];

/** The bundles as the phones get them, compiled by Hermes. */
export const buildForPhones = () =>
  exportApp(PHONE_BUILD, ['android', 'ios'], { options: AS_RELEASED });

/** The same before Hermes compiles them, so that Node can run them. */
export const buildPhoneScripts = () =>
  exportApp(PHONE_SCRIPTS, ['android', 'ios'], { options: ['--no-bytecode', '--no-minify'] });

/** With these settings `app.config.ts` uses all plugins, as in a release. */
const EXAMPLE_SETTINGS = {
  EXPO_PUBLIC_ADJUST_TOKEN: 'example',
  EXPO_PUBLIC_ATTRIBUTION_LINK_BASE: 'https://links.example.com',
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: 'example.apps.googleusercontent.com',
  EXPO_PUBLIC_ONE_SIGNAL_APP_ID: 'example',
};

/** Generates the native projects in a temporary folder, as Expo writes them into the folder it reads. */
export async function makePhoneProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-projects-'));
  for (const name of ['package.json', 'app.config.ts', 'assets', 'plugins'])
    cpSync(name, join(folder, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const outcome = await expo(
    ['prebuild', '--no-install', '--platform', 'all'],
    folder,
    EXAMPLE_SETTINGS,
  );
  rmSync(folder, { recursive: true });
  return outcome;
}
