import { chromium, type BrowserContext } from 'playwright-core';

import type { Addresses } from '../../e2e/addresses';
import { findOrInstallBrowser } from '../browser';
import { median, ROUNDS, slowDown } from './measure';
import { newCouple } from './newCouple';

const CARD = '[data-testid=question_card_home]';
const REPLIES = 2000;
const CACHE = 'twained-user-storage-v1';

/** Runs in the page: adds as many cached replies as a year of use leaves. */
const fillCache = `new Promise(resolve => {
  const reply = JSON.stringify({ data: { id: 'bench', hint: 'Think of a day on which you laughed. '.repeat(30) } });
  indexedDB.open('${CACHE}').onsuccess = ({ target: { result: database } }) => {
    const table = database.transaction('records', 'readwrite').objectStore('records');
    table.transaction.oncomplete = () => resolve(database.close());
    table.openCursor().onsuccess = ({ target: { result: cursor } }) => {
      if (!cursor) return;
      for (let index = 0; index < ${REPLIES} / 64; index += 1)
        cursor.value.texts.set('/bench/' + cursor.key + '/' + index, reply);
      cursor.update(cursor.value);
      cursor.continue();
    };
  };
})`;
const emptyCache = `localStorage.removeItem('${CACHE}/$edition')`;

/** Measures the time until `sought` is drawn, in a browser that has opened the address before. */
async function open(context: BrowserContext, address: string, sought: string, before = '') {
  const page = await context.newPage();
  await page.addInitScript({ content: `window.sought = '${sought}'; ${before}` });
  await page.addInitScript({ path: 'scripts/bench/whenDrawn.js' });
  await slowDown(page);
  await page.goto(address);
  const found = await page.waitForFunction('window.drawnAt');
  const ms = (await found.jsonValue()) as number;
  await page.close();
  return ms;
}

/**
 * Measures how long a user waits for the first card of Today, with an empty cache and with a year's replies.
 */
export async function benchToday(addresses: Addresses, floor: string) {
  const browser = await chromium.launch({ executablePath: findOrInstallBrowser() });
  const newContext = async () => {
    const { stored } = await newCouple(addresses);
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      storageState: { cookies: [], origins: [{ origin: addresses.app, localStorage: stored }] },
    });
    const page = await context.newPage();
    await page.goto(addresses.app);
    await page.locator(CARD).waitFor();
    // Wait until everything that loads after the first screen has loaded.
    await page.waitForTimeout(8000);
    return { context, page };
  };
  const [empty, full] = [await newContext(), await newContext()];
  await full.page.goto(`${addresses.app}/favicon.png`);
  await full.page.evaluate(fillCache);
  await Promise.all([empty.page.close(), full.page.close()]);

  const least = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const times = { floor: [] as number[], empty: [] as number[], full: [] as number[] };
  await open(least, floor, '[role=button]');
  for (let round = 0; round < ROUNDS; round += 1) {
    times.floor.push(await open(least, floor, '[role=button]'));
    times.empty.push(await open(empty.context, addresses.app, CARD, emptyCache));
    times.full.push(await open(full.context, addresses.app, CARD));
  }
  await browser.close();
  return { floor: median(times.floor), empty: median(times.empty), full: median(times.full) };
}
