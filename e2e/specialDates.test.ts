import type { Page } from 'playwright-core';

import { flow } from './flow';
import { press } from './Person';

async function save(page: Page, day: string) {
  await page.getByTestId('date_picker').click();
  await page.locator('input[type=date]').fill(day);
  await press(page, 'Confirm');
  await press(page, 'Continue');
  await page.getByTestId('date_picker').waitFor({ state: 'detached' });
}

async function addDate(page: Page, title: string, day: string) {
  await page.goto('/special-dates/add-other-special-date');
  await page.getByRole('textbox', { name: 'Title' }).fill(title);
  await save(page, day);
}

/** The card of a date on the Us tab. It begins with the day. */
const card = (page: Page, day: string, title: string) =>
  page.locator('div', { hasText: new RegExp(`^${day}.*${title}`) }).first();

/** Presses an empty part of a dialog, which mustn't close it. */
async function pressAbove(page: Page, text: string) {
  // Waits until the dialog has arrived.
  await page.getByText(text).click();
  const { x, y } = (await page.getByText(text).boundingBox())!;
  await page.mouse.click(x, y - 8);
}

flow('partners on different calendar days see the same special dates', async ({ single }) => {
  const [ann, ben] = await Promise.all([
    single('Ann', undefined, { timezoneId: 'Pacific/Honolulu' }),
    single('Ben', undefined, { timezoneId: 'Pacific/Kiritimati' }),
  ]);
  await ann.service.call('POST', '/pairing', { pairingCode: ben.service.pairingCode });
  await ann.page.goto('/special-dates/set-anniversary');
  await save(ann.page, '2020-03-14');
  await Promise.all([
    addDate(ann.page, 'Lisbon', '2024-05-10'),
    addDate(ben.page, 'First snow', '2023-11-30'),
  ]);

  for (const { page } of [ann, ben]) {
    await page.goto('/us');
    await card(page, '14\\s?Mar', 'Your Anniversary').waitFor();
    await card(page, '10\\s?May', 'Lisbon').waitFor();
    await card(page, '30\\s?Nov', 'First snow').waitFor();
  }

  await card(ben.page, '10\\s?May', 'Lisbon').getByRole('button').first().click();
  await ben.page.getByText('Delete special date').click();
  await pressAbove(ben.page, 'Do you really want to delete your special date?');
  await press(ben.page, 'Delete special date');
  await ben.page.getByText('Lisbon').waitFor({ state: 'detached' });
  await ann.page.reload();
  await ann.page.getByText('Lisbon').waitFor({ state: 'detached' });
  await card(ann.page, '30\\s?Nov', 'First snow').waitFor();
});
