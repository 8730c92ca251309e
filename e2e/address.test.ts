import type { Page } from 'playwright-core';

import { flow } from './flow';
import { button, pressBack } from './Person';
import { steer } from './steer';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

flow('the address follows the screen, and a reload returns to it', async ({ single }) => {
  const { page } = await single();
  const question = page.getByTestId('question_card_home');
  await question.click();
  await page.waitForURL('/daily-question?**');
  await page.getByRole('tab', { name: 'Discuss' }).last().click();
  const chat = page.getByText('Discuss will be unlocked');
  await chat.waitFor();
  await page.reload();
  await chat.waitFor();
  // What stays open isn't drawn anew, which would also connect the chat again.
  const home = await page.locator('a[href="/"]').elementHandle();
  await pressBack(page);
  await question.waitFor();
  expect(await home!.evaluate(element => element.isConnected)).toBe(true);

  // A button that closes the question and opens another tab.
  await question.click();
  await page.getByRole('button', { name: 'Add to Favorites' }).click();
  await page.getByRole('button', { name: 'See all', exact: true }).click();
  await page.waitForURL('/discuss/bookmarks');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.waitForURL('/discuss');
  await pressBack(page);
  await page.waitForURL('/');
  await question.waitFor();

  // The app's own back button leads the same way as the browser's, also after a reload.
  await openTab(page, 'Explore');
  await page.getByRole('button', { name: /^Exercises/ }).click();
  await page.getByRole('button', { name: /^Three small thank-yous/ }).click();
  await page.waitForURL('/exercise?**');
  await page.reload();
  const back = page.getByRole('button', { name: 'Back' }).last();
  await back.click();
  await page.waitForURL('/explore/explore-category?**');
  await back.click();
  await page.waitForURL('/explore');
  await pressBack(page);
  await page.waitForURL('/');

  await question.click();
  await steer(page, 'openedLinks', 'open', 'twained://daily_question');
  await page.waitForURL('/daily-question?source=push');
  await page.reload();
  await back.click();
  await page.waitForURL('/daily-question?id=**');
  await pressBack(page);
  await page.waitForURL('/');

  await openTab(page, 'Explore');
  await openTab(page, 'Home');
  await page.waitForURL('/');
  await pressBack(page);
  await page.waitForURL('/explore');

  for (const [tab, address] of [
    ['Discuss', '/discuss'],
    ['Us', '/us'],
    ['Explore', '/explore'],
    ['Home', '/'],
    ['Discuss', '/discuss'],
    ['Home', '/'],
  ] as const) {
    await openTab(page, tab);
    await page.waitForURL(address);
  }
  for (const address of ['/discuss', '/', '/explore']) {
    await pressBack(page);
    await page.waitForURL(address);
  }

  await page.goto('/settings/screen-lock');
  const lock = page.getByRole('switch');
  await lock.waitFor();
  await page.reload();
  await lock.waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.waitForURL('/settings');

  // The focus returns, too, for those who use the keyboard.
  await page.getByRole('button', { name: 'Language' }).press('Enter');
  await page.waitForURL('/settings/switch-language');
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await page.locator('[role=button]:focus').filter({ hasText: 'Language' }).waitFor();

  // Phones' browsers keep a page for months, and store what its entries have.
  const [size, laterSize] = await page.evaluate(() =>
    [110, 40].map(steps => {
      for (let step = 0; step < steps; step += 1) window.history.pushState({}, '');
      return JSON.stringify(window.history.state).length;
    }),
  );
  expect(laterSize).toBe(size);
});

flow('the back button returns to the tab before, whatever is open inside this one', async users => {
  const { page } = await users.single();
  await openTab(page, 'Explore');
  await page.getByRole('button', { name: /^Exercises/ }).click();
  await openTab(page, 'Home');
  await openTab(page, 'Explore');
  await page.waitForURL('/explore/explore-category?**');
  await pressBack(page);
  await page.waitForURL('/');
});

flow('users with the debug drawer have the same addresses', async ({ single }) => {
  const { page } = await single('Ann', { hasDebugDrawer: true });
  await page.goto('/settings/screen-lock');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.waitForURL('/settings');
  await page.reload();
  await page.getByText('Language', { exact: true }).waitFor();
});

flow(
  'the back button leads through the pages of a quiz and back to the search',
  async ({ single }) => {
    const { page } = await single();
    await openTab(page, 'Explore');
    await page.getByText('Search for a relationship topic').click();
    await page.getByPlaceholder('Search for a relationship topic').fill('quiz');
    await page.getByRole('button', { name: /^How are the two of you doing/ }).click();
    await button(page, 'Start Quiz').click();
    await button(page, 'Let’s Begin').click();
    await button(page, 'Let’s Begin').waitFor({ state: 'detached' });
    await pressBack(page);
    await button(page, 'Let’s Begin').waitFor();
    await pressBack(page);
    await button(page, 'Start Quiz').waitFor();
    await page.reload();
    await button(page, 'Start Quiz').waitFor();
    await pressBack(page);
    await page.getByRole('button', { name: /^How are the two of you doing/ }).waitFor();
    await pressBack(page);
    await button(page, 'Cancel').waitFor({ state: 'detached' });
    await page.waitForURL('/explore');
  },
);

flow(
  'the back button closes a dialog first, then goes back one page, then leaves the screen',
  async ({ single }) => {
    const { page } = await single();
    await openTab(page, 'Us');
    await page.getByRole('button', { name: 'Couple Photo' }).click();
    const choose = page.getByText('Choose from library');
    await choose.waitFor();
    await pressBack(page);
    await choose.waitFor({ state: 'detached' });
    await steer(page, 'openedLinks', 'open', 'twained://pairing');
    await button(page, 'Continue').click();
    await button(page, 'Skip for now').click();
    await page.getByPlaceholder('Enter code').fill('xyz000');
    await button(page, 'Pair with my partner').click();
    const dialog = page.getByRole('dialog');
    await dialog.waitFor();

    await pressBack(page);
    await dialog.waitFor({ state: 'detached' });
    expect(new URL(page.url()).pathname).toBe('/pairing');
    await pressBack(page);
    await button(page, 'Skip for now').waitFor();
    await pressBack(page);
    await button(page, 'Continue').waitFor();
    await pressBack(page);
    await page.waitForURL('/us');

    await steer(page, 'openedLinks', 'open', 'twained://pairing');
    await button(page, 'Continue').click();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await page.waitForURL('/us');
  },
);
