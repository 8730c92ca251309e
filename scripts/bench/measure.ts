import type { Page } from 'playwright-core';

export const ROUNDS = 9;

export const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** Most phones are about this much slower than our build machines. */
export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return devTools;
}

/** The time from opening the page until the element can be pressed. The page needs `whenUsable.js`. */
export const whenUsable = (page: Page, selector: string) =>
  page.evaluate<number>(`whenUsable(${JSON.stringify(selector)})`);
