import type { Page } from 'playwright-core';

import type { TodaysConversationsReply } from '../contract/conversations';
import { flow } from './flow';
import { button } from './Person';

/** How often the app sends a failing request. It doesn't retry POST, which might be carried out twice. */
const tries = (method: string) => (method === 'POST' ? 1 : 3);

const failNext = (page: Page, method: string, path: string) => {
  let left = tries(method);
  return page.route(
    url => url.pathname.includes(path),
    route => {
      if (route.request().method() !== method || left === 0) return route.fallback();
      left -= 1;
      return route.abort('connectionreset');
    },
  );
};

flow(
  'a question can be answered and rated although each request fails once',
  async ({ couple }) => {
    const { ann, ben } = await couple();
    const { data } = await ben.service.call<TodaysConversationsReply>(
      'GET',
      '/conversations/today',
    );
    const questionId = data.question?.id;
    await ben.service.call('POST', '/questions', { questionId, message: 'The lake' });

    const { page } = ann;
    const field = page.getByPlaceholder('Add your answer');
    const refusal = page.getByText('There was an error with the request');
    const send = () => page.getByRole('button', { name: 'Send' }).last().click();
    const expectRefusal = async () => {
      await refusal.waitFor();
      await refusal.waitFor({ state: 'detached' });
    };

    await failNext(page, 'GET', '/conversations/question/');
    await page.getByTestId('question_card_home').click();
    await field.fill('The roof');
    await failNext(page, 'POST', '/questions');
    await send();
    await expectRefusal();
    expect(await field.inputValue()).toBe('The roof');
    await send();
    await page.getByText('The lake').waitFor();
    await button(page, 'Continue').click();

    await failNext(page, 'PUT', '/questions/reaction');
    await button(page, 'Add a reaction').click();
    await button(page, '😍').click();
    await expectRefusal();
    await button(page, 'Add a reaction').waitFor();

    await page.getByRole('button', { name: 'More options' }).click();
    await button(page, 'Edit answer').click();
    await field.fill('The roof, and the bucket');
    await failNext(page, 'POST', '/questions/edit');
    await send();
    await expectRefusal();
    expect(await field.inputValue()).toBe('The roof, and the bucket');
    await send();
    await page.getByText('Edited').waitFor();

    await failNext(page, 'GET', '/chat/question/');
    await page.getByRole('tab', { name: 'Discuss' }).last().click();
    await page.getByPlaceholder('Type a message').waitFor();
    await page.getByRole('tab', { name: 'Answer' }).click();

    await failNext(page, 'PUT', '/ratings/');
    await page.getByRole('radio', { name: 'Like', exact: true }).click();
    await button(page, 'Submit').click();
    await page.getByText('Oops!').waitFor();
    await button(page, 'Submit').waitFor();
  },
);

flow('a dialog opens once, however often users press while its code is loading', async users => {
  const { page } = await users.single();
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => (arrive = resolve));
  await page.route('**/answered-*.js', route => arrival.then(() => route.continue()));
  await page.reload();
  const streak = page.getByTestId('today_streak_cta').first();
  await streak.click();
  await streak.click();
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
  arrive();
  const dialog = page.getByRole('dialog');
  await dialog.click();
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
});

flow('new users can read and leave every page while other scripts are missing', async users => {
  const { page } = await users.newcomer();
  const others = /\/js\/web\/(?!runtime|early|start|index|welcome)[^/]+\.js$/;
  await page.route(others, route => route.abort());
  await page.reload();
  const goBack = () => page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('link', { name: 'Privacy Policy' }).click();
  await button(page, 'Try again').waitFor();
  await page.getByText('There was an issue processing your request.').waitFor();
  await goBack();
  await button(page, 'Continue with Email').click();
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
  await goBack();
  await button(page, 'Log in').click();
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
  await page.unroute(others);
  await page.getByPlaceholder('Your password').waitFor();
});
