import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';

import { readAddresses } from './addresses';
import { keepOnline } from './keepOnline';

/** Long on purpose: it only stops tests that hang, and must not fail them on a busy machine. */
const TIMEOUT_MS = 60_000;

const PHONE: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  locale: 'en-US',
  // For requests without a time zone, as tests send them, the service takes that of the app's last one, or this.
  timezoneId: 'UTC',
};

type Stored = { name: string; value: string }[];

/** One user in a flow test: a browser context of their own and everything the app logged in it. */
export class Person {
  readonly log: string[] = [];
  /** Uncaught errors. */
  readonly crashes: string[] = [];

  private constructor(
    readonly name: string,
    readonly page: Page,
  ) {
    page.setDefaultTimeout(TIMEOUT_MS);
    page.on('console', message => this.log.push(`${message.type()}: ${message.text()}`));
    page.on('requestfailed', request =>
      this.log.push(`failed: ${request.url()} ${request.failure()?.errorText ?? ''}`),
    );
    page.on('pageerror', error => {
      this.crashes.push(error.message);
      this.log.push(`crash: ${error.stack ?? error.message}`);
    });
  }

  static async open(
    browser: Browser,
    name: string,
    stored: Stored = [],
    phone: BrowserContextOptions = {},
  ): Promise<Person> {
    const { app } = readAddresses();
    const context = await browser.newContext({
      ...PHONE,
      ...phone,
      baseURL: app,
      storageState: { cookies: [], origins: [{ origin: app, localStorage: stored }] },
    });
    keepOnline(context);
    const person = new Person(name, await context.newPage());
    await person.page.goto('/');
    return person;
  }

  /** Saves the log, the accessibility tree and a screenshot, to explain a failed test. */
  async saveEvidence(folder: string) {
    mkdirSync(folder, { recursive: true });
    const seen = await this.page.locator('body').ariaSnapshot();
    writeFileSync(join(folder, `${this.name}.log`), [...this.log, '', seen].join('\n'));
    await this.page.screenshot({ path: join(folder, `${this.name}.png`) });
  }
}

/** Presses the first button with this accessible name. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().click();

/** Presses a message at the top. `click()` waits until it stands still, and on a slow machine it is gone by then. */
export const pressBanner = (page: Page, text: string) =>
  page.getByText(text).dispatchEvent('click');

/** Answers the question of the day, from the Today tab. */
export async function answerQuestion(page: Page, answer = 'A walk in the rain') {
  await page.getByTestId('question_card_home').filter({ hasText: 'Tap to answer' }).click();
  await page.getByPlaceholder('Add your answer').fill(answer);
  await press(page, 'Send');
}

/** Waits for the chat's connection, over which the service also reports recommendations and the meter. */
export const waitForChat = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('connection_id=')),
  );

/** Buttons on the visible page. A pager also mounts the neighbouring pages, which are `inert`. */
export const button = (page: Page, name: string) =>
  page.locator('[role=button]:not([inert] *)').filter({ hasText: new RegExp(`^${name}$`) });

/**
 * Presses the back button of the browser (of a mouse, to be exact), as soon as a user could. Unlike
 * `page.goBack()`, it skips what browsers skip: pages that were added without a press.
 */
export async function pressBack(page: Page) {
  await page.waitForTimeout(300);
  const browser = await page.context().newCDPSession(page);
  for (const type of ['mousePressed', 'mouseReleased'] as const)
    await browser.send('Input.dispatchMouseEvent', { type, x: 1, y: 1, button: 'back' });
}
