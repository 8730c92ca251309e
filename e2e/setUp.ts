import { join } from 'node:path';

import { findOrInstallBrowser } from '../scripts/browser';
import { BROWSER_BUILD, buildForBrowsers } from '../scripts/builds';
import { settings } from '../server/settings';
import { shareAddresses } from './addresses';
import { ensureBuilt } from './ensureBuilt';
import { startApp } from './startApp';
import { closeAtEnd } from './tearDown';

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

  await ensureBuilt(join(BROWSER_BUILD, 'index.html'), buildForBrowsers);
  const { close, ...addresses } = await startApp();
  shareAddresses(addresses);
  closeAtEnd(close);
}
