import type { Page } from 'playwright-core';

import type { TodaysConversationsReply } from '../contract/conversations';
import type { QuestionRecord } from '../contract/questions';
import { flow, type FlowUsers } from './flow';
import { button, press } from './Person';
import { control, failNext, returnTo, wakeAt } from './steer';

type Member = Awaited<ReturnType<FlowUsers['couple']>>['ann'];

const todaysQuestion = async ({ service }: Member) => {
  const { data } = await service.call<TodaysConversationsReply>('GET', '/conversations/today');
  return data.question as QuestionRecord;
};
const read = async ({ service }: Member, id: string) =>
  (await service.call<QuestionRecord>('GET', `/conversations/question/${id}`)).data;

const field = (page: Page) => page.getByPlaceholder('Add your answer');
const openQuestion = async (page: Page) => {
  await page.getByTestId('question_card_home').click();
  await field(page).waitFor();
};
const send = (page: Page) => page.getByRole('button', { name: 'Send' }).last().click();
const answer = async (page: Page, text: string) => {
  await field(page).fill(text);
  await send(page);
};
const waitForReply = (page: Page, method: string, path: string) =>
  page.waitForResponse(reply => reply.url().includes(path) && reply.request().method() === method);
/** Closes the celebration of the day's first activity. */
const celebrate = (page: Page) => button(page, 'Continue').click();

flow('both partners answer, react, edit, chat and rate', async ({ couple }) => {
  const { ann, ben } = await couple();
  await Promise.all([openQuestion(ann.page), openQuestion(ben.page)]);
  await answer(ann.page, 'The roof that leaked');
  await celebrate(ann.page);
  await ben.page.getByText('Answer to unlock').waitFor();
  expect(await ben.page.content()).not.toContain('The roof');

  await answer(ben.page, 'The lake');
  await celebrate(ben.page);
  await ben.page.getByText('The roof that leaked').waitFor();
  await ann.page.getByText('The lake').waitFor();

  await button(ben.page, 'Add a reaction').click();
  await button(ben.page, '😍').click();
  await ann.page.getByText('Ben reacted with: 😍').waitFor();
  const edit = async () => {
    await ann.page.getByRole('button', { name: 'More options' }).click();
    await button(ann.page, 'Edit answer').click();
  };
  await edit();
  await field(ann.page).press('Escape');
  await edit();
  await field(ann.page).pressSequentially(', and the bucket');
  await send(ann.page);
  await ben.page.getByText('The roof that leaked, and the bucket').waitFor();

  await button(ben.page, 'Discuss with Ann').click();
  await ben.page.getByPlaceholder('Type a message').fill('I still have the bucket');
  await send(ben.page);
  await ann.page.getByRole('tab', { name: 'Discuss' }).last().click();
  await ann.page.getByText('I still have the bucket').waitFor();

  await ann.page.getByRole('tab', { name: 'Answer' }).click();
  await ann.page.getByRole('radio', { name: 'Like', exact: true }).click();
  const rated = waitForReply(ann.page, 'PUT', '/ratings/');
  await button(ann.page, 'Submit').click();
  expect((await rated).status()).toBe(200);
});

flow('both answer at the same time, and the replies are lost or late', async ({ couple }) => {
  const { ann, ben } = await couple();
  const post = { path: '/questions', method: 'POST' };
  await failNext({ ...post, user: ann.email, loseReply: true, times: 3 });
  await failNext({ ...post, user: ben.email, delayMs: 3000 });
  await Promise.all([openQuestion(ann.page), openQuestion(ben.page)]);
  await Promise.all([answer(ann.page, 'The roof that leaked'), answer(ben.page, 'The lake')]);

  for (const { page } of [ann, ben]) {
    await celebrate(page);
    await page.getByText('The roof that leaked').waitFor();
    await page.getByText('The lake').waitFor();
    expect(await page.getByText(/^The (roof that leaked|lake)$/).count()).toBe(2);
  }
});

flow('an answer is kept after a lost connection and a restart', async ({ couple }) => {
  const { ann, ben } = await couple();
  const { id } = await todaysQuestion(ben);
  await ben.service.call('POST', '/questions', { questionId: id, message: 'The lake' });
  await openQuestion(ann.page);

  await ann.page.context().setOffline(true);
  await answer(ann.page, 'The roof that leaked');
  await ann.page.waitForFunction(
    text => document.querySelector('textarea')?.value === text,
    'The roof that leaked',
  );
  await ann.page.getByText('Answer to unlock').waitFor();

  await ann.page.context().setOffline(false);
  await ann.page.reload();
  await field(ann.page).waitFor();
  expect(await field(ann.page).inputValue()).toBe('The roof that leaked');
  await send(ann.page);
  await ann.page.getByText('The lake').waitFor();
  expect((await read(ann, id)).hasUserAnswer).toBe(true);
});

flow('a question stays open at midnight while the user is typing', async ({ couple }) => {
  const { ann } = await couple();
  const { id } = await todaysQuestion(ann);
  await ann.page.goto('/daily-question');
  await field(ann.page).fill('The roof');
  await control('PUT', '/clock', { days: 1, user: ann.email });
  expect((await todaysQuestion(ann)).id).not.toBe(id);
  await returnTo(ann.page);
  await ann.page.waitForTimeout(1000);
  expect(await field(ann.page).inputValue()).toBe('The roof');
  const sent = waitForReply(ann.page, 'POST', '/questions');
  await send(ann.page);
  await sent;
  expect((await read(ann, id)).hasUserAnswer).toBe(true);
});

flow('a partner whose app was closed finds the answer on the next day', async ({ couple }) => {
  const { ann, ben } = await couple();
  const card = ben.page.getByTestId('question_card_home');
  const [, asked = ''] = (await card.innerText()).split('\n');
  // On a page without the app, Ben hears nothing.
  await ben.page.goto('/favicon.ico');
  await openQuestion(ann.page);
  await answer(ann.page, 'The roof that leaked');
  await celebrate(ann.page);

  await wakeAt(ben, 1, 9);
  await card.filter({ hasNotText: asked }).waitFor();
  await ben.page.getByRole('tab', { name: 'Discuss' }).click();
  await ben.page.getByText('Your turn').waitFor();
  await ben.page.getByText('Ann answered this question').click();
  await answer(ben.page, 'The lake');
  await ben.page.getByText('The roof that leaked').waitFor();
});

flow(
  'partners on different calendar days can answer each other’s questions',
  async ({ single }) => {
    const [ann, ben] = await Promise.all([
      single('Ann', undefined, { timezoneId: 'Pacific/Honolulu' }),
      single('Ben', undefined, { timezoneId: 'Pacific/Kiritimati' }),
    ]);
    const card = ({ page }: typeof ann) => page.getByTestId('question_card_home');
    await Promise.all([card(ann).waitFor(), card(ben).waitFor()]);
    await ann.service.call('POST', '/pairing', { pairingCode: ben.service.pairingCode });
    await Promise.all([returnTo(ann.page), returnTo(ben.page)]);
    expect(await card(ann).textContent()).not.toBe(await card(ben).textContent());

    await openQuestion(ann.page);
    await answer(ann.page, 'The roof that leaked');
    await celebrate(ann.page);
    await ben.page.getByRole('tab', { name: 'Discuss' }).click();
    await ben.page.getByText('Ann answered this question').click();
    await answer(ben.page, 'The lake');
    await ben.page.getByText('The roof that leaked').waitFor();
    await ann.page.getByText('The lake').waitFor();
  },
);

flow('closed pages with an animation leave the browser’s memory', async ({ couple }) => {
  const { ann, ben } = await couple();
  await openQuestion(ben.page);
  await answer(ben.page, 'The lake');

  const { page } = ann;
  const locked = page.getByText('Answer to unlock');
  const visit = async () => {
    await openQuestion(page);
    await page.locator('canvas').first().waitFor();
    const text = await locked.evaluateHandle(element => new WeakRef(element));
    await press(page, 'Back');
    await locked.waitFor({ state: 'detached' });
    return text;
  };
  const first = await visit();
  // React keeps the page that was closed last.
  await visit();
  await page.requestGC();
  expect(await first.evaluate(text => text.deref())).toBeUndefined();
});
