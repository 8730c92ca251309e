import type { Page } from 'playwright-core';

import { SAMPLE_PASSWORD } from '../server/sampleAccounts';
import { readAddresses } from './addresses';
import { flow } from './flow';
import { press } from './Person';
import { control, returnTo, waitUntilStored } from './steer';

flow('the app opens for a new user', async ({ newcomer }) => {
  const { page, log } = await newcomer();
  await page.getByRole('button').first().waitFor();
  expect(log.filter(line => line.startsWith('error'))).toEqual([]);
});

flow('a malformed address opens the app, too', async ({ newcomer }) => {
  const { page } = await newcomer();
  await page.goto('/explore%');
  await page.getByRole('button').first().waitFor();
});

flow('users are still signed in after a reload', async ({ couple }) => {
  const { ann, ben } = await couple();
  for (const { page } of [ann, ben]) {
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.reload();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  }
});

flow(
  'Today opens even if the scripts that it needs arrive in another order',
  async ({ single }) => {
    const page = await (await single()).page.context().newPage();
    const html = await (await fetch(readAddresses().app)).text();
    let isFirst = true;
    await page.route(
      ({ pathname }) => pathname.endsWith('.js') && !html.includes(pathname),
      async route => {
        const isLate = isFirst;
        isFirst = false;
        if (isLate) await page.waitForTimeout(2000);
        await route.continue();
      },
    );
    await page.goto('/');
    await page.getByText('Welcome Question').waitFor();
    expect(isFirst).toBe(false);
  },
);

flow('shows the last data without a network', async ({ couple }) => {
  const { page, crashes } = (await couple()).ann;
  const feed = page.getByText('Welcome Question');
  await feed.waitFor();
  await waitUntilStored(page);
  await page.route(
    ({ origin }) => origin !== readAddresses().app,
    route => route.abort(),
  );
  await page.reload();
  await feed.waitFor();
  expect(crashes).toEqual([]);
});

flow('signing out in one tab also signs out the others', async ({ single }) => {
  const { page } = await single();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  const other = await page.context().newPage();
  await other.goto('/');
  await other.getByRole('tab', { name: /Us$/ }).click();
  await other.getByRole('button', { name: 'Settings' }).click();
  await other.getByRole('button', { name: 'Log out' }).click();
  await other.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Continue with Email' }).waitFor();
});

flow('who signs in again after the session has expired does so in all tabs', async ({ single }) => {
  const { page, email } = await single();
  const home = (tab: Page) => tab.getByRole('tab', { name: 'Home' });
  await home(page).waitFor();
  const other = await page.context().newPage();
  await other.goto('/');
  await home(other).waitFor();
  await control('PUT', '/account', { user: email, disabled: true });
  await returnTo(page);
  for (const tab of [page, other]) await tab.getByPlaceholder('Your email').waitFor();

  await control('PUT', '/account', { user: email, disabled: false });
  await page.getByPlaceholder('Your email').fill(email);
  await page.getByPlaceholder('Your password').fill(SAMPLE_PASSWORD);
  await press(page, 'Log in');
  for (const tab of [page, other]) await home(tab).waitFor();
});

flow(
  'an open app reloads when its build was replaced, and returns to the same screen',
  async ({ single }) => {
    const { page } = await single();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    const isReplaced = { now: true };
    await page.route('**/exercises-*.js', route =>
      isReplaced.now ? route.fulfill({ status: 404 }) : route.continue(),
    );
    await page.route(`${readAddresses().app}/`, route =>
      route.fulfill({ contentType: 'text/html', body: '<script src="/new.js"></script>' }),
    );
    page.on('request', request => {
      if (request.isNavigationRequest()) isReplaced.now = false;
    });
    // Texts hold up the reload, but not those of earlier screens.
    await page.getByRole('tab', { name: 'Explore' }).click();
    await page.getByText('Search for a relationship topic').click();
    await page.locator('input:visible').fill('money');
    await page.getByText('The best receipts of the month').click();
    await page.getByText('Keep reading to answer').waitFor();
    expect(isReplaced.now).toBe(false);
  },
);

flow(
  'the app starts although its page, from an older build, names scripts that are gone',
  async users => {
    const { page, crashes } = await users.newcomer();
    const html = '<!doctype html>';
    const scripts = /(runtime|early|index)-\w+\.js$/;
    await page.route(scripts, route => route.fulfill({ body: html }), { times: 3 });
    await page.reload();
    await page.getByRole('button').first().waitFor();
    expect(crashes.splice(0)).toEqual(Array(3).fill(expect.stringContaining("'<'")));
  },
);

flow('a menu over a text that isn’t sent doesn’t let an old build reload', async ({ couple }) => {
  const { page } = (await couple()).ann;
  await page.getByRole('tab', { name: 'Discuss' }).click();
  await page.getByText('General Chat').click();
  const field = page.getByPlaceholder('Type a message');
  await field.fill('Good morning');
  await press(page, 'Send');
  await field.fill('Did you');
  await page.route(`${readAddresses().app}/`, route => route.fulfill({ body: 'A new build' }));
  await page.evaluate(() => void window.dispatchEvent(new Event('scriptmissing')));
  await page.getByText('Good morning').last().click({ button: 'right' });
  await page.getByText('Edit Message').waitFor();

  const reload = page.waitForRequest(request => request.isNavigationRequest());
  const isHeldUp = page.waitForTimeout(2500).then(() => true);
  expect(await Promise.race([isHeldUp, reload.then(() => false)])).toBe(true);
  await page.keyboard.press('Escape');
  // The browser can hang if it is closed while a page loads.
  await Promise.all([page.waitForEvent('load'), field.fill('')]);
});

flow('a build for users offers nothing that only phones can do', async ({ single }) => {
  const { page } = await single();
  // Only other builds simulate phones.
  await page.addInitScript(() => {
    let settings = {};
    Object.defineProperty(window, 'buildSettings', {
      get: () => settings,
      set: (given: object) => (settings = { ...given, IS_STEERABLE: '' }),
    });
  });
  const sent: string[] = [];
  page.on('request', request => sent.push(request.postData() ?? ''));
  await page.goto('/settings');
  await page.getByText('Copy my user ID').waitFor();
  const count = (text: string) => page.getByText(text, { exact: true }).count();
  expect([await count('Screen lock'), await count('Get help')]).toEqual([0, 0]);
  await page.getByText('Notifications', { exact: true }).click();
  await page.getByText('Newsletter').waitFor();
  expect(await count('Enable notifications')).toBe(0);
  expect(sent.some(text => text.includes('"oneSignalId"'))).toBe(true);
  expect(sent.filter(text => text.includes('"local-'))).toEqual([]);
});
