import type { Locator, Page } from 'playwright-core';

import { flow } from './flow';
import { press } from './Person';
import { coverPage } from './steer';

/** Presses an empty part of a dialog, which mustn't close it. */
async function pressAbove(content: Locator) {
  // Waits until the dialog has arrived.
  await content.click();
  const { x, y } = (await content.boundingBox())!;
  await content.page().mouse.click(x, y - 8);
}

async function save(page: Page, day: string) {
  await page.getByTestId('date_picker').click();
  const field = page.locator('input[type=date]');
  await pressAbove(field);
  await field.fill(day);
  await press(page, 'Confirm');
  await press(page, 'Continue');
  await page.getByTestId('date_picker').waitFor({ state: 'detached' });
}

const isInSight = (element: Element | null) => {
  const { x, y, height } = element!.getBoundingClientRect();
  return document.elementFromPoint(x + 10, y + height / 2) === element;
};

async function addDate(page: Page, title: string, day: string) {
  await page.goto('/special-dates/add-other-special-date');
  const field = page.getByRole('textbox', { name: 'Title' });
  await field.fill(title);
  // On small phones little is left above the keyboard, and the button mustn't cover that.
  await coverPage(page, 595);
  await page.waitForFunction(isInSight, await field.elementHandle());
  await coverPage(page, 0);
  await save(page, day);
}

/** The card of a date on the Us tab. It begins with the day. */
const card = (page: Page, day: string, title: string) =>
  page.locator('div', { hasText: new RegExp(`^${day}.*${title}`) }).first();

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
  await pressAbove(ben.page.getByText('Do you really want to delete your special date?'));
  await press(ben.page, 'Delete special date');
  await ben.page.getByText('Lisbon').waitFor({ state: 'detached' });
  await ann.page.reload();
  await ann.page.getByText('Lisbon').waitFor({ state: 'detached' });
  await card(ann.page, '30\\s?Nov', 'First snow').waitFor();
});
