import type { Page } from 'playwright-core';

import { readAddresses } from './addresses';
import { flow } from './flow';
import { answerQuestion, press } from './Person';
import { waitUntilStored, wakeAt } from './steer';

/** Answers the question of the day and closes the celebration that follows. */
async function celebrate(page: Page, days: string) {
  await answerQuestion(page);
  const celebration = page.getByText(`You're on a ${days} streak`);
  await celebration.waitFor();
  await press(page, 'Continue');
  await celebration.waitFor({ state: 'detached' });
  await press(page, 'Back');
}

/** Opens the streak modal and checks its text. */
async function expectStreak(page: Page, days: string, isDoneToday: boolean) {
  await press(page, `Streak, ${days}`);
  const text = page.getByText(isDoneToday ? /^Well done/ : /^Answer a conversation today/);
  await text.waitFor();
  await press(page, 'Close');
  await text.waitFor({ state: 'detached' });
}

const zones = ['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'];

flow('a streak counts the user’s own calendar days in each time zone', async ({ single }) => {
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
    await expectStreak(page, '2 days', true);

    await wakeAt(ann, 3, 1);
    await expectStreak(page, '0 days', false);
  };
  await Promise.all(zones.map(live));
});

flow(
  'shows the last feed while the service is down, and the new one afterwards',
  async ({ single }) => {
    const ann = await single();
    const { page } = ann;
    const question = page.getByTestId('question_card_home');
    await question.waitFor();
    const before = await question.innerText();
    await waitUntilStored(page);

    const service = `${readAddresses().apiUrl}/**`;
    await page.route(service, route => route.abort());
    await wakeAt(ann, 1, 8);
    await question.waitFor();
    expect(await question.innerText()).toBe(before);

    await page.unroute(service);
    let deliver: () => void = () => undefined;
    const isDelivered = new Promise<void>(resolve => (deliver = resolve));
    await page.route('**/v1/today', async route => {
      await isDelivered;
      await route.continue();
    });
    const asksAgain = page.waitForRequest('**/v1/today');
    await page.evaluate(() => void window.dispatchEvent(new Event('online')));
    await asksAgain;
    const [, title = ''] = before.split('\n');
    // The card still shows the former question, but opens today's.
    await question.filter({ hasText: title }).click();
    await page.getByPlaceholder('Add your answer').waitFor();
    const header = await page.getByRole('heading').last().innerText();
    expect(header).not.toBe(title);

    await press(page, 'Back');
    deliver();
    await question.filter({ hasText: header }).waitFor();
  },
);
