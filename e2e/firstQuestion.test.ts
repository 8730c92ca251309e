import type { Page } from 'playwright-core';

import { newAddress } from '@tests/accounts';

import { SAMPLE_PASSWORD } from '../server/sampleAccounts';
import { flow } from './flow';
import { button } from './Person';

/** Signs up and answers the first question before there is a partner. */
async function answerFirst(page: Page, name: string, answer: string) {
  await button(page, 'Continue with Email').click();
  await page.getByPlaceholder('Your email').fill(newAddress(name));
  await page.getByPlaceholder('Your password').fill(SAMPLE_PASSWORD);
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  await page.getByText('Answer fun questions').waitFor();
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await button(page, 'Your turn to answer a question').click();

  await page.getByPlaceholder('Add your answer').fill(answer);
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('Now pair with your partner').waitFor();
  await button(page, 'Continue').click();
  await page.locator('input:not([inert] *)').fill(name);
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  await button(page, 'Share my code').waitFor();
}

async function enterApp(page: Page) {
  // The page before this one also has a "Next" button, so wait for this one first.
  await page.locator('h1:not([inert] *)').filter({ hasText: 'You’re twained with' }).waitFor();
  await button(page, 'Next').click();
  await button(page, 'Skip').click();
  await page.getByRole('checkbox', { name: 'Communication' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
}

flow('both partners answer the first question before they pair', async ({ newcomer }) => {
  const [ann, ben] = await Promise.all(
    ['Ann', 'Ben'].map(name => newcomer(name, { hasConversationInOnboarding: true })),
  );
  if (!ann || !ben) throw new Error('Nobody came');
  await Promise.all([
    answerFirst(ann.page, 'Ann', 'Your laugh'),
    answerFirst(ben.page, 'Ben', 'Your patience'),
  ]);
  await ben.page
    .getByPlaceholder('Enter code')
    .fill(await ann.page.getByLabel('My code').inputValue());
  await button(ben.page, 'Pair with my partner').click();
  await enterApp(ben.page);

  await button(ben.page, 'View answer').click();
  await ben.page.getByText('Your laugh').waitFor();
});
