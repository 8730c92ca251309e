import type { Page } from 'playwright-core';

import { newAddress } from '@tests/accounts';

import { flow } from './flow';
import { replaceGoogleScript } from './googleFrames';
import { button, press } from './Person';

/** Reloads the app as a build that signs in with the accounts service's own pop-up. */
async function usePopup(page: Page) {
  await replaceGoogleScript(page);
  await page.addInitScript(() => {
    let fromPage = {};
    Object.defineProperty(globalThis, 'buildSettings', {
      get: () => ({ ...fromPage, FIREBASE_AUTH_DOMAIN: 'accounts.example' }),
      set: settings => (fromPage = settings),
    });
  });
  await page.goto('/');
}

const openPopup = async (page: Page) => {
  const [popup] = await Promise.all([
    page.waitForEvent('popup'),
    press(page, 'Sign in with Google'),
  ]);
  return popup;
};

flow('the pop-up for Google can be closed and opened again', async users => {
  const { page } = await users.newcomer();
  await usePopup(page);
  await button(page, 'Log in').click();
  const first = await openPopup(page);
  await first.close();
  await page.waitForTimeout(300);

  const popup = await openPopup(page);
  const email = newAddress('google');
  await popup.locator('.js-new-account').click();
  await popup.locator('#email-input').fill(email);
  await popup.locator('#sign-in').click();
  await page.getByText('Never Miss a New Idea').waitFor();
});
