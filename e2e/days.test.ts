import type { Page } from 'playwright-core';

import { flow } from './flow';
import { wakeAt } from './wakeAt';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).first().click();

async function answerQuestion(page: Page) {
  await page.getByText('Tap to answer').first().click();
  await page.getByPlaceholder('Add your answer').fill('A walk in the rain');
  await press(page, 'Send');
}

/** Answers the question of the day and closes the celebration that follows. */
async function celebrate(page: Page, days: string) {
  await answerQuestion(page);
  const celebration = page.getByText(`You're on a ${days} streak`);
  await celebration.waitFor();
  await press(page, 'Continue');
  await celebration.waitFor({ state: 'detached' });
  await press(page, 'Back');
}

/** Reads the modal behind the flame. */
async function expectStreak(page: Page, days: string, isDoneToday: boolean) {
  await press(page, `Streak, ${days}`);
  const text = page.getByText(isDoneToday ? /^Well done/ : /^Answer a conversation today/);
  await text.waitFor();
  await press(page, 'Close');
  await text.waitFor({ state: 'detached' });
}

const zones = ['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'];

flow(
  'a streak counts the days of the user’s own calendar, in every time zone',
  async ({ single }) => {
    const live = async (timezoneId: string) => {
      const ann = await single('Ann', undefined, { timezoneId });
      const { page } = ann;
      await wakeAt(ann, 0, 21);
      await expectStreak(page, '0 days', false);
      await celebrate(page, '1 day');
      await expectStreak(page, '1 day', true);

      await wakeAt(ann, 1, 7);
      await expectStreak(page, '1 day', false);
      await celebrate(page, '2 day');
      await wakeAt(ann, 1, 23);
      await expectStreak(page, '2 days', true);

      await wakeAt(ann, 3, 1);
      await expectStreak(page, '0 days', false);
      await celebrate(page, '1 day');
    };
    await Promise.all(zones.map(live));
  },
);
