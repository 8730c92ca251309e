import { chromium, type Browser } from 'playwright-core';

import type { Addresses } from '../../e2e/addresses';
import { findOrInstallBrowser } from '../browser';
import { median, slowDown, whenUsable } from './measure';
import { newCouple } from './newCouple';
import { PHONE } from './scrolling';

const ROUNDS = 3;
const KILOBIT = 1000 / 8;
/** A phone at the edge of the network. */
const LINE = {
  offline: false,
  latency: 400,
  downloadThroughput: 400 * KILOBIT,
  uploadThroughput: 400 * KILOBIT,
};

const BUTTON = '[role=button]';
const CARD = '[data-testid=question_card_home]';
const FIELD = '[placeholder="Add your answer"]:not([inert] *)';

type Stored = Awaited<ReturnType<typeof newCouple>>['stored'];

/** Opens the address in a browser that has never loaded anything from it. */
async function open(browser: Browser, address: string, stored: Stored = []) {
  const context = await browser.newContext({
    ...PHONE,
    storageState: { cookies: [], origins: [{ origin: address, localStorage: stored }] },
  });
  const page = await context.newPage();
  await page.addInitScript({ path: 'scripts/bench/whenUsable.js' });
  const devTools = await slowDown(page);
  await devTools.send('Network.emulateNetworkConditions', LINE);
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

async function firstVisit(browser: Browser, address: string) {
  const page = await open(browser, address);
  const ms = await whenUsable(page, BUTTON);
  await page.context().close();
  return ms;
}

/** Signed in, but with nothing stored: Today, and then the question, pressed as soon as it is there. */
async function firstQuestion(browser: Browser, addresses: Addresses) {
  const { stored } = await newCouple(addresses);
  const page = await open(browser, addresses.app, stored);
  const today = await whenUsable(page, CARD);
  await page.locator(CARD).tap();
  const question = (await whenUsable(page, FIELD)) - today;
  await page.context().close();
  return { today, question };
}

/** Measures the first minute on a slow line, beside the minimal app on the same line. */
export async function benchSlowLine(addresses: Addresses, floor: string) {
  const browser = await chromium.launch({ executablePath: findOrInstallBrowser() });
  const measure = async () => ({
    floor: await firstVisit(browser, floor),
    welcome: await firstVisit(browser, addresses.app),
    ...(await firstQuestion(browser, addresses)),
  });
  const rounds: Awaited<ReturnType<typeof measure>>[] = [];
  for (let round = 0; round < ROUNDS; round += 1) rounds.push(await measure());
  await browser.close();
  const medianOf = (name: keyof (typeof rounds)[number]) =>
    median(rounds.map(round => round[name]));
  return {
    floor: medianOf('floor'),
    welcome: medianOf('welcome'),
    today: medianOf('today'),
    question: medianOf('question'),
  };
}
