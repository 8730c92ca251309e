import type { Page } from 'playwright-core';

import type { ChallengeRecord } from '@contract/challenges';
import { TodayItemType } from '@contract/content';
import type { TodayReply } from '@contract/progress';

import { challengeIdOf, challengeItem } from '../server/content/challenge';
import { dailyQuestions } from '../server/content/questions';
import { flow } from './flow';
import { answerQuestion, press, pressBack, pressBanner, waitForChat } from './Person';
import { wakeAt } from './steer';

/** Closes one celebration after the other, by its button or the browser's, and checks that none comes back. */
async function celebrate(page: Page, moments: [text: string | RegExp, button?: string][]) {
  for (const [text, name] of moments) {
    await page.getByText(text).waitFor();
    await (name ? press(page, name) : pressBack(page));
    await page.getByText(text).waitFor({ state: 'detached' });
  }
  await press(page, 'Back');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  for (const [text] of moments) expect(await page.getByText(text).count()).toBe(0);
}

/** The number of days until a month whose challenge counts questions. */
function daysToOpenChallenge() {
  const takesAll = (days: number) => {
    const day = new Date(Date.now() + days * 86_400_000).toISOString();
    return challengeItem(challengeIdOf(day))?.contentTypes.length === 0;
  };
  return [0, 31, 62].find(takesAll) ?? 0;
}

flow('celebrates a streak and a challenge one after the other', async ({ single }) => {
  const ann = await single();
  const { page, service } = ann;
  await wakeAt(ann, daysToOpenChallenge(), 12);
  const { data: challenge } = await service.call<ChallengeRecord>('GET', '/challenges/current');
  await service.call('POST', `/challenges/${challenge.challengeId}/join`);

  const { data } = await service.call<TodayReply>('GET', '/today');
  const today = data.today.find(({ type }) => type === TodayItemType.Question)?.item;
  const others = dailyQuestions.filter(question => JSON.stringify(today).indexOf(question.id) < 0);
  for (const { id: questionId } of others.slice(1, challenge.targetNumberOfConversations))
    await service.call('POST', '/questions', { questionId, message: 'Yes' });
  await page.reload();

  await answerQuestion(page);
  await celebrate(page, [
    [/You're on a 1 day streak/],
    [/You’ve completed the/, 'Collect reward'],
    [/You've earned the/],
  ]);
});

flow('asks after some days what users think of the app', async ({ single }) => {
  const ann = await single();
  const { page } = ann;
  await wakeAt(ann, 10, 12);
  await page.getByText(/^How likely are you/).waitFor();
  await page.getByRole('radio', { name: '9', exact: true }).click();
  await press(page, 'Continue');
  const field = page.getByPlaceholder('Type your answer...');
  await field.fill('We talk more');
  // Safari would zoom into the page for a smaller text.
  const size = await field.evaluate(element => parseFloat(getComputedStyle(element).fontSize));
  expect(size).toBeGreaterThanOrEqual(16);
  await press(page, 'Submit');
  await page.getByText('Thanks for your feedback!').waitFor();
});

flow(
  'explains the meter when it first rises, and lets a user nudge the partner',
  async ({ couple }) => {
    const { ann, ben } = await couple({ isConnectionMeterTreatment: true });
    await waitForChat(ann.page);
    await answerQuestion(ann.page, 'A walk in the rain');
    await ann.page.getByText(/You're on a 1 day streak/).waitFor();
    await press(ann.page, 'Continue');
    for (const [text, name] of [
      ['Congrats Ann!', 'Next'],
      ['will keep your Meter full', 'Next'],
      ['let it run empty', 'Next'],
      ['at the top of the Home tab', 'Got it'],
    ] as const) {
      await ann.page.getByRole('dialog', { name: 'Connection Meter' }).getByText(text).waitFor();
      await press(ann.page, name);
    }

    await press(ann.page, 'Nudge Ben');
    await ann.page.getByText(/^Nudge available in 59m/).waitFor();
    await pressBanner(ben.page, 'Ann nudged you');
    await ben.page.getByText('Answer to unlock').waitFor();
  },
);
