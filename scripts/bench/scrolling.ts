import type { Browser, Page } from 'playwright-core';

import { slowDown } from './measure';

export const PHONE = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true };
const FRAME_MS = 1000 / 60;

/** Scrolls as fast as a thumb can on a slow phone and returns the share of dropped frames. */
export async function flick(page: Page) {
  const devTools = await slowDown(page);
  await page.addScriptTag({ path: 'scripts/bench/countFrames.js' });
  const touch = (type: string, y?: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type: type as 'touchMove',
      touchPoints: y === undefined ? [] : [{ x: 100, y }],
    });
  for (const [from, to] of [...Array(12).fill([200, 700]), ...Array(12).fill([700, 200])]) {
    await touch('touchStart', from);
    for (let step = 1; step <= 10; step += 1) {
      await touch('touchMove', from + ((to - from) * step) / 10);
      await page.waitForTimeout(8);
    }
    await touch('touchEnd');
    await page.waitForTimeout(350);
  }
  const frames = await page.evaluate(
    () => (window as unknown as { frameTimes: number[] }).frameTimes,
  );
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  const expected = Math.round((frames.at(-1)! - frames[0]!) / FRAME_MS);
  return Math.max(0, 1 - (frames.length - 1) / expected);
}

/** Scrolls a plain page with the same texts: the share of frames that the machine drops in any case. */
export async function flickPlainPage(browser: Browser, texts: string[]) {
  const page = await browser.newPage(PHONE);
  await page.setContent(texts.map(text => `<p>${text}</p>`).join(''));
  return flick(page);
}
