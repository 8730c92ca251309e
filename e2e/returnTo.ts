import type { Page } from 'playwright-core';

/** The user turns to another window, and back. */
export async function returnTo(page: Page) {
  for (const event of ['blur', 'focus'])
    await page.evaluate(name => void window.dispatchEvent(new Event(name)), event);
}
