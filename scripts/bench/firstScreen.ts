import { chromium, type Browser } from 'playwright-core';

import { findOrInstallBrowser } from '../browser';
import { median, ROUNDS, slowDown, whenUsable } from './measure';

export interface FirstScreen {
  /** Time until there is something to press. */
  ms: number;
  /** How much was loaded by then. */
  bytes: number;
}

async function open(browser: Browser, address: string): Promise<FirstScreen> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript({ path: 'scripts/bench/whenUsable.js' });
  await slowDown(page);
  await page.goto(address);
  const ms = await whenUsable(page, '[role=button], [role=tab]');
  // Read from the browser's records afterwards: intercepting the downloads would slow the page down.
  const bytes = await page.evaluate(() =>
    [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')]
      .map(entry => (entry as PerformanceResourceTiming).decodedBodySize)
      .reduce((sum, size) => sum + size, 0),
  );
  await context.close();
  return { ms, bytes };
}

/** Opens all of them in turn, so that a busy moment of the machine meets each of them. */
export async function firstScreens<Name extends string>(
  addresses: Record<Name, string>,
): Promise<Record<Name, FirstScreen>> {
  const browser = await chromium.launch({ executablePath: findOrInstallBrowser() });
  const names = Object.keys(addresses) as Name[];
  const rounds = Object.fromEntries(names.map(name => [name, [] as FirstScreen[]]));
  for (let round = 0; round < ROUNDS; round += 1)
    for (const name of names) rounds[name]!.push(await open(browser, addresses[name]));
  await browser.close();
  return Object.fromEntries(
    names.map(name => [
      name,
      {
        ms: median(rounds[name]!.map(({ ms }) => ms)),
        bytes: median(rounds[name]!.map(({ bytes }) => bytes)),
      },
    ]),
  ) as Record<Name, FirstScreen>;
}
