import { chromium, type Browser, type Page } from 'playwright-core';

import type { Addresses } from '../../e2e/addresses';
import { findOrInstallBrowser } from '../browser';
import { median, ROUNDS } from './measure';
import { newCouple } from './newCouple';
import { flick, flickPlainPage, PHONE } from './scrolling';

const LOADED = 2000;

/** Texts of realistic length: mostly one line, sometimes a few. */
const text = (index: number) => `Message ${index}${' and what belongs to it'.repeat(index % 7)}`;

/** A user whose partner has written that many messages. */
async function withMessages(addresses: Addresses, count: number) {
  const { ben, stored } = await newCouple(addresses);
  const token = await ben.service.call<{ userToken: string }>('POST', '/chat/token');
  const channel = await ben.service.call<{ legacyChannelId: string }>('GET', '/chat/legacy-chat');
  const url = `${addresses.chat}/channels/messaging/${channel.data.legacyChannelId}/message`;
  for (let index = 1; index <= count; index += 1) {
    await fetch(`${url}?api_key=local`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: token.data.userToken },
      body: JSON.stringify({ message: { text: text(index) } }),
    });
  }
  return { stored, last: text(count) };
}

type Seeded = Awaited<ReturnType<typeof withMessages>>;

async function start(browser: Browser, { app }: Addresses, { stored }: Seeded) {
  const context = await browser.newContext({
    ...PHONE,
    storageState: { cookies: [], origins: [{ origin: app, localStorage: stored }] },
  });
  return context.newPage();
}

/** Measures the time from opening the chat's address until the latest message is shown. */
async function open(browser: Browser, addresses: Addresses, seeded: Seeded) {
  const page = await start(browser, addresses, seeded);
  const startedAt = Date.now();
  await page.goto(`${addresses.app}/couple-chat`);
  await page.getByText(seeded.last, { exact: true }).waitFor();
  const ms = Date.now() - startedAt;
  await page.context().close();
  return ms;
}

async function loadHistory(page: Page) {
  await page.mouse.move(200, 400);
  const oldest = page.getByText(text(10_000 - LOADED), { exact: true });
  while (!(await oldest.count())) {
    await page.mouse.wheel(0, -4000);
    await page.waitForTimeout(30);
  }
}

/** Measures how a long history slows the chat down, when it opens and while scrolling fast. */
export async function benchChat(addresses: Addresses) {
  const browser = await chromium.launch({ executablePath: findOrInstallBrowser() });
  const [short, long] = [await withMessages(addresses, 50), await withMessages(addresses, 10_000)];
  const times = { short: [] as number[], long: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.short.push(await open(browser, addresses, short));
    times.long.push(await open(browser, addresses, long));
  }
  const page = await start(browser, addresses, long);
  await page.goto(`${addresses.app}/couple-chat`);
  await page.getByText(long.last, { exact: true }).waitFor();
  await loadHistory(page);
  await page.getByRole('button', { name: /^Go to the latest messages/ }).click();
  await page.waitForTimeout(2000);
  const dropped = await flick(page);
  const droppedAnyway = await flickPlainPage(
    browser,
    Array.from({ length: LOADED }, (_, index) => text(index)),
  );
  await browser.close();
  return { shortMs: median(times.short), longMs: median(times.long), dropped, droppedAnyway };
}
