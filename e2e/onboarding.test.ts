import type { Page } from 'playwright-core';

import { newAddress } from '@tests/accounts';

import { SAMPLE_PASSWORD } from '../server/sampleAccounts';
import { readAddresses } from './addresses';
import { flow } from './flow';
import { button } from './Person';
import { coverPage } from './steer';

const heading = (page: Page, title: string) =>
  page.locator('h1:not([inert] *), [role=heading]:not([inert] *)').filter({ hasText: title });

/** Checks that the page shows, and shows again after a reload. */
async function restartAt(page: Page, title: string) {
  await heading(page, title).waitFor();
  await page.reload();
  await heading(page, title).waitFor();
}

/** Presses every button twice, to check that its action runs only once. */
const press = (page: Page, name: string) => button(page, name).dblclick();

/** A picture that reaches over its page must not make it scroll. */
const canScroll = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('*')].some(
      element =>
        !element.closest('[inert]') &&
        ['auto', 'scroll'].includes(getComputedStyle(element).overflowY) &&
        element.scrollHeight > element.clientHeight,
    ),
  );

/** Makes the window lower, as when it is no longer maximised, and checks that the button can still be reached. */
async function shrinkWindow(page: Page, name: string) {
  const height = 560;
  await page.setViewportSize({ width: 390, height });
  await page.evaluate(() => new Promise(requestAnimationFrame));
  const { y = Infinity } = (await button(page, name).boundingBox()) ?? {};
  expect(y).toBeLessThan(height);
}

const cutOff = (page: Page) =>
  page.route(
    ({ origin }) => origin !== readAddresses().app,
    route => route.abort(),
  );

async function signUp(page: Page, email: string) {
  await press(page, 'Continue with Email');
  await page.getByPlaceholder('Your email').fill(email);
  await page.getByPlaceholder('Your password').fill(SAMPLE_PASSWORD);
  await press(page, 'Continue');
}

async function goToCodes(page: Page, name: string) {
  await press(page, 'Skip');
  for (const title of [
    'Conversations worth having',
    'Made with care for couples',
    'A few minutes a day together',
    'Partner Pairing',
  ]) {
    await heading(page, title).waitFor();
    expect(await canScroll(page)).toBe(false);
    await press(page, 'Continue');
  }
  await page.locator('input:not([inert] *)').fill(name);
  await press(page, 'Continue');
  await heading(page, 'Add a profile photo').waitFor();
  await press(page, 'Skip');
  await button(page, 'Share my code').waitFor();
}

flow('two partners sign up at the same time and pair during the onboarding', async users => {
  const people = await Promise.all([users.newcomer('Ann'), users.newcomer('Ben')]);
  const [ann, ben] = people.map(({ page }) => page) as [Page, Page];
  // Safari's database sometimes never answers.
  await ann.addInitScript(() => {
    IDBFactory.prototype.open = () => new EventTarget() as IDBOpenDBRequest;
  });
  await ann.reload();
  await Promise.all(
    people.map(async ({ page, name }) => {
      await signUp(page, newAddress(name));
      await goToCodes(page, name);
    }),
  );

  const code = await ann.getByLabel('My code').inputValue();
  await ben.getByPlaceholder('Enter code').fill(code);
  await press(ben, 'Pair with my partner');
  await heading(ben, 'You’re twained with Ann.').waitFor();
  // Ann's app was notified, so it no longer offers to enter another code.
  await heading(ann, 'You’re twained with Ben.').waitFor();

  for (const page of [ann, ben]) {
    expect(await page.locator('[aria-label=Back]:not([inert] *)').count()).toBe(0);
    await press(page, 'Next');
    await heading(page, 'How did you hear about Twained?').waitFor();
    await press(page, 'Skip');
    await page.getByRole('checkbox', { name: 'Communication' }).click();
    await press(page, 'Continue');
    await heading(page, 'Never Miss Out').waitFor();
    await press(page, 'Skip');
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  }
});

flow(
  'a new user can close the app on each page of the onboarding and continue there',
  async users => {
    const { service } = await users.single('Ben');
    const { page } = await users.newcomer('Ann');
    const email = newAddress();

    await press(page, 'Continue with Email');
    await page.getByPlaceholder('Your email').fill(email);
    await restartAt(page, 'Create your Twained account');
    expect(await page.getByPlaceholder('Your email').inputValue()).toBe(email);
    await page.getByPlaceholder('Your password').fill(SAMPLE_PASSWORD);
    await press(page, 'Continue');

    await restartAt(page, 'Never Miss a New Idea');
    await press(page, 'Yes sure');
    await restartAt(page, 'Conversations worth having');
    await shrinkWindow(page, 'Continue');
    await press(page, 'Continue');
    await heading(page, 'Made with care for couples').waitFor();
    await cutOff(page);
    await restartAt(page, 'Made with care for couples');
    await press(page, 'Continue');
    await restartAt(page, 'A few minutes a day together');
    await page.unrouteAll();
    await page.reload();
    await press(page, 'Continue');

    await restartAt(page, 'Partner Pairing');
    await press(page, 'Continue');
    await page.locator('input:not([inert] *)').fill('Ann');
    await restartAt(page, 'your first name');
    expect(await page.locator('input:not([inert] *)').inputValue()).toBe('Ann');
    await press(page, 'Continue');
    await restartAt(page, 'Add a profile photo');
    await press(page, 'Skip');
    const code = page.getByPlaceholder('Enter code');
    await code.fill(service.pairingCode);
    await coverPage(page, 240);
    expect((await code.boundingBox())!.y).toBeLessThan(320);
    await press(page, 'Pair with my partner');
    await heading(page, 'You’re twained with Ben.').waitFor();
    await coverPage(page, 0);
    await press(page, 'Next');

    await page.getByRole('radio', { name: 'Podcast' }).click();
    await restartAt(page, 'How did you hear about Twained?');
    await press(page, 'Continue');
    await page.getByRole('checkbox', { name: 'Communication' }).click();
    await restartAt(page, 'What brings you to Twained?');
    await press(page, 'Continue');
    await restartAt(page, 'Never Miss Out');
    await press(page, 'Yes please');
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.reload();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);
