import { existsSync, statSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';

import { findOrInstallBrowser } from '../scripts/browser';
import { BROWSER_BUILD, buildForBrowsers } from '../scripts/builds';
import { settings } from '../server/settings';
import { shareAddresses } from './addresses';
import { startApp } from './startApp';

const FOLDERS = ['src', 'contract', 'assets', 'public', 'scripts'];
const SETTINGS = /^\.env|\.(js|ts|json)$/;

async function changedAt(path: string): Promise<number> {
  if (!statSync(path).isDirectory()) return statSync(path).mtimeMs;
  const names = await readdir(path, { recursive: true });
  return Math.max(...names.map(name => statSync(join(path, name)).mtimeMs));
}

async function isBuilt() {
  const page = join(BROWSER_BUILD, 'index.html');
  if (!existsSync(page)) return false;
  const settingFiles = (await readdir('.')).filter(name => SETTINGS.test(name));
  const changes = await Promise.all([...FOLDERS, ...settingFiles].map(changedAt));
  return Math.max(...changes) < statSync(page).mtimeMs;
}

/** With `APP_URL` set, the flows use an app that is already running, as `npm start` leaves it. */
function shareRunningApp(app: string) {
  const on = (port: number) => `http://127.0.0.1:${port}`;
  shareAddresses({
    app,
    apiUrl: `${on(settings.servicePort)}/v1`,
    accounts: on(settings.accountsPort),
    control: on(settings.controlPort),
    chat: on(settings.chatPort),
  });
}

/** Provides one build, one set of services and a browser for all flows, which run in parallel. */
export default async function setUp() {
  process.env.CHROMIUM = findOrInstallBrowser();
  if (process.env.APP_URL) return shareRunningApp(process.env.APP_URL);

  if (!(await isBuilt())) {
    const { isGood, output } = await buildForBrowsers();
    if (!isGood) throw new Error(output);
  }
  const { close, ...addresses } = await startApp();
  shareAddresses(addresses);
  Object.assign(globalThis, { endFlows: close });
}
