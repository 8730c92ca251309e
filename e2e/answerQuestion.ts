import type { Page } from 'playwright-core';

/** Presses what screen readers call by that name. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().click();

/** Answers the question of the day, from the Today tab. */
export async function answerQuestion(page: Page, answer = 'A walk in the rain') {
  await page.getByTestId('question_card_home').filter({ hasText: 'Tap to answer' }).click();
  await page.getByPlaceholder('Add your answer').fill(answer);
  await press(page, 'Send');
}
