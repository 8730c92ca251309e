import type { Page } from 'playwright-core';

import { newAddress } from '@tests/accounts';

import { SAMPLE_PASSWORD } from '../server/sampleAccounts';
import { flow } from './flow';
import { answerQuestion, button, pressBack } from './Person';
import { failNext } from './steer';

const openSettings = async (page: Page) => {
  await page.locator('a[href="/us"]').click();
  await page.getByRole('button', { name: 'Settings' }).first().click();
};

flow('changes the language of the whole app without a restart', async ({ single }) => {
  const { page } = await single();
  const otherTab = await page.context().newPage();
  await otherTab.goto('/');
  await otherTab.getByText('Welcome Question').waitFor();
  await openSettings(page);
  await page.getByText('Language', { exact: true }).click();
  await page.getByText('Deutsch').click();
  await button(page, 'Switch to German').click();
  await page.getByText('Sprache').last().waitFor();
  await otherTab.getByText('Willkommensfrage').waitFor();
  await page.goBack();
  await page.getByText('Abmelden').last().waitFor();
  await button(page, 'Verstanden').click();
  await page.goBack();
  await page.waitForURL('/us');

  // The tabs were redrawn below the settings.
  const icons = page.locator('a[href="/us"]').locator('img, svg');
  const areVisible = await icons.evaluateAll(all =>
    all.map(icon => icon.checkVisibility({ opacityProperty: true })),
  );
  expect(areVisible).toContain(true);
});

flow(
  'after unpairing, signing out or deleting the account, no data is left',
  async ({ couple }) => {
    const { ann, ben } = await couple();
    await openSettings(ann.page);
    await ann.page.getByText('About your relationship').click();
    await ann.page.getByText('Unpair with my partner').dblclick();
    await button(ann.page, 'Confirm unpairing').click();
    await ann.page.getByText('Unpair with my partner').waitFor({ state: 'detached' });
    // Ben's app is notified; it isn't reloaded.
    await ben.page.getByRole('button', { name: 'Invite partner' }).first().waitFor();
    await ben.page.locator('a[href="/us"]').click();
    await ben.page.getByText('Add partner').waitFor();

    await openSettings(ben.page);
    await ben.page.getByText('About you', { exact: true }).click();
    await ben.page.getByText('Delete account').click();
    await ben.page.getByRole('switch').click();
    await failNext({ method: 'DELETE', path: '/authV2/account', status: 400 });
    await ben.page.getByRole('button', { name: 'Delete account' }).click();
    const alert = ben.page.getByText('There was an error with the request');
    await alert.waitFor();
    await alert.waitFor({ state: 'detached' });
    await ben.page.getByRole('button', { name: 'Delete account' }).click();
    await button(ben.page, 'Continue with Email').click();

    // Another user on the same phone.
    await ben.page.getByPlaceholder('Your email').fill(newAddress('Eve'));
    await ben.page.getByPlaceholder('Your password').fill(SAMPLE_PASSWORD);
    await button(ben.page, 'Continue').click();
    await button(ben.page, 'Skip').click();
  },
);

flow('the next user of a device doesn’t see an answer that was still being sent', async users => {
  const [{ ann }, eve] = await Promise.all([users.couple(), users.single('Eve')]);
  const { page } = ann;
  await failNext({ path: '/questions', method: 'POST', user: ann.email, delayMs: 5000 });
  await answerQuestion(page, 'For Ben only');
  await page.getByRole('button', { name: 'Back' }).first().click();
  await openSettings(page);
  const logOut = page.getByRole('button', { name: 'Log out' });
  const dialog = page.getByRole('alertdialog');
  await logOut.click();
  await dialog.waitFor();
  await pressBack(page);
  await dialog.waitFor({ state: 'detached' });
  // Sooner, it would be the second tap of a double tap.
  await page.waitForTimeout(1000);
  await logOut.click();
  await dialog.getByRole('button', { name: 'Log out' }).click();

  await button(page, 'Log in').click();
  await page.getByPlaceholder('Your email').fill(eve.email);
  await page.getByPlaceholder('Your password').fill(SAMPLE_PASSWORD);
  await button(page, 'Log in').click();
  for (const title of ['Partner Pairing', 'Never Miss Out']) {
    await page.locator('h1:not([inert] *)').filter({ hasText: title }).waitFor();
    await button(page, 'Skip').click();
  }
  await page.getByTestId('question_card_home').filter({ hasText: 'Tap to answer' }).click();
  const field = page.getByPlaceholder('Add your answer');
  await field.waitFor();
  // Ann's answer reaches the service by now.
  await page.waitForTimeout(5000);
  expect(await field.inputValue()).toBe('');
  expect(await page.getByText('For Ben only').count()).toBe(0);
});
