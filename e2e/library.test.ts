import type { Page } from 'playwright-core';

import type { BookmarkEntry } from '../contract/bookmarks';
import type { TodaysConversationsReply } from '../contract/conversations';
import type { ExerciseRecord } from '../contract/exercises';
import type { QuestionPackReply } from '../contract/questions';
import { dailyQuestions, questionIn } from '../server/content/questions';
import { flow } from './flow';
import { press, button, waitForChat } from './Person';
import { failNext } from './steer';

const PACK = 'cpackteapot00000000000001';
const REFUSED = 'There was an error with the request';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const row = (page: Page, title: string) =>
  page.locator('[role=button]:not([inert] *)').filter({ hasText: new RegExp(`^${title}`) });

/** Safari does so if the press was too long ago, as when the code of the player has come slowly. */
const refuseToPlayOnce = (page: Page) =>
  page.evaluate(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = () => {
      HTMLMediaElement.prototype.play = play;
      return new Promise(() => undefined);
    };
  });

/** The field on the visible page. A pager also mounts the neighbouring questions. */
const answerField = (page: Page) => page.locator('[placeholder="Add your answer"]:not([inert] *)');
const send = (page: Page) => page.locator('[aria-label=Send]:not([inert] *)').click();

async function openCategory(page: Page, name: string) {
  await openTab(page, 'Explore');
  await row(page, name).last().click();
  await page.getByRole('tab', { name: 'Unanswered' }).last().waitFor();
}

flow('a couple finds a pack with the search and completes it', async ({ couple }) => {
  const { ann, ben } = await couple();
  const { page } = ann;
  await openTab(page, 'Explore');
  await press(page, 'Search for a relationship topic');
  await page.getByRole('button', { name: 'Cancel' }).press('Enter');
  await page.locator('[role=button]:focus').filter({ hasText: 'Search' }).press('Enter');
  await page.getByRole('searchbox').fill('teapot');
  await row(page, 'Tempest in a teapot').click();

  await refuseToPlayOnce(page);
  await button(page, 'Play').click();
  const video = page.getByRole('dialog');
  await video.getByRole('button', { name: 'Play' }).click();
  await video.getByRole('button', { name: 'Pause' }).waitFor();
  await video.getByRole('button', { name: 'Close' }).click();
  await button(page, 'Start Pack').click();

  const { data } = await ben.service.call<QuestionPackReply>('GET', `/questionPacks/${PACK}`);
  const { questions } = data.pack;
  const field = answerField(page);
  await field.fill('The potato salad');
  await failNext({ path: '/questionPacks/answer', user: ann.email, status: 409 });
  await send(page);
  await page.getByText(REFUSED).waitFor();
  expect(await field.inputValue()).toBe('The potato salad');

  for (const [index] of questions.entries()) {
    await field.fill(`Answer ${index + 1}`);
    await send(page);
    if (index === 0) await button(page, 'Continue').click();
    if (index < questions.length - 1) await button(page, 'Next Question').click();
  }
  await page.getByText('Pack Completed!').waitFor();
  await button(page, 'Got it').click();

  for (const { id } of questions.slice(1))
    await ben.service.call('POST', '/questionPacks/answer', {
      packId: PACK,
      questionId: id,
      message: 'From Ben',
    });
  await openCategory(ben.page, 'Question packs');
  await row(ben.page, 'Tempest in a teapot').click();
  await button(ben.page, 'Continue Pack').click();
  await ben.page.getByText('Answer to unlock').waitFor();
  await answerField(ben.page).fill('The salad');
  await send(ben.page);
  await ben.page.getByText('Answer 1', { exact: true }).waitFor();

  for (const one of [ann, ben]) {
    await one.page.goto('/');
    await openCategory(one.page, 'Question packs');
    await one.page.getByRole('tab', { name: 'Answered', exact: true }).last().click();
    await row(one.page, 'Tempest in a teapot').waitFor();
  }
});

flow('a list loads its next page before the user gets to the end', async ({ single }) => {
  const { page } = await single();
  await openCategory(page, 'Daily questions');
  await page.getByText(questionIn('en-US', dailyQuestions[12]!.id)!.question).waitFor();
});

flow('a title gets smaller only where it would be cut off', async ({ single }) => {
  const { page, service } = await single();
  // In many fonts, letters have room that reaches below the last line.
  const room = "content: ''; display: inline-block; width: 1px; height: 1px; margin-left: -1px";
  const content = `[dir=auto]::after { ${room}; position: relative; top: 10px }`;
  await page.addStyleTag({ content });
  await openTab(page, 'Explore');
  const title = (await page.getByText('Three small thank-yous').elementHandle())!;
  const { fullSize, firstLine } = await title.evaluate(element => {
    const range = document.createRange();
    range.setStart(element.firstChild!, 0);
    range.setEnd(element.firstChild!, 'Three small'.length);
    const { width } = range.getBoundingClientRect();
    return { fullSize: getComputedStyle(element).fontSize, firstLine: width };
  });

  for (const [width, isFull] of [
    [firstLine * 0.9, false],
    [firstLine + 1, true],
  ] as const) {
    await title.evaluate((element, value) => (element.style.width = `${value}px`), width);
    await page.waitForFunction(
      ([element, size, isExpected]) => (getComputedStyle(element).fontSize === size) === isExpected,
      [title, fullSize, isFull] as const,
    );
  }

  // The size that users have set for texts in their browser isn't applied twice.
  await page.goto('/');
  const heading = page.getByRole('heading', { name: 'First steps' });
  const size = () => heading.evaluate(element => element.style.fontSize);
  const normal = await size();
  const placeOf = async (text: string | RegExp) =>
    (await page.getByText(text, { exact: true }).first().boundingBox())!;
  const tab = await placeOf('Explore');
  await page.addInitScript(() =>
    document.addEventListener('DOMContentLoaded', () =>
      document.body.style.setProperty('-webkit-text-size-adjust', '140%'),
    ),
  );
  await page.setViewportSize({ width: 320, height: 640 });
  await page.reload();
  expect(await size()).toBe(normal);

  // Cards grow with their texts, so that none covers another.
  const { data } = await service.call<TodaysConversationsReply>('GET', '/conversations/today');
  for (const [upper, lower] of [
    [/^Question • /, data.question!.question],
    ['5 Questions', 'Start Game'],
    ['Quiz • Your relationship', 'How are the two of you doing?'],
  ] as const) {
    const { y, height } = await placeOf(upper);
    expect(y + height).toBeLessThanOrEqual((await placeOf(lower)).y);
  }
  // The height of the tab bar is fixed, so its labels don't grow.
  expect((await placeOf('Explore')).height).toBe(tab.height);
});

flow('bookmarks can be removed and restored', async ({ couple }) => {
  const { ann } = await couple();
  const { page, service } = ann;
  const names = ['fluent', 'teapot', 'closer', 'longtable'];
  for (const name of names)
    await service.call('POST', `/bookmarks/question_pack/cpack${name.padEnd(19, '0')}1`, {
      source: 'details',
    });
  await openCategory(page, 'Exercises');
  await row(page, 'Three small thank-yous').click();
  await press(page, 'Add to Favorites');
  await button(page, 'See all').click();

  const remove = (title: string) =>
    row(page, title).getByRole('button', { name: 'Remove from Favorites' }).click();
  await failNext({ path: '/bookmarks/{type}/{id}', method: 'DELETE', status: 409 });
  await remove('The long table');
  await page.getByText('There was an error with the request').waitFor();
  await row(page, 'The long table').waitFor();

  await remove('Tempest in a teapot');
  await remove('Fluent in each other');
  await row(page, 'Tempest in a teapot').waitFor({ state: 'detached' });
  await row(page, 'Fluent in each other').waitFor({ state: 'detached' });
  const restored = page.waitForResponse('**/bookmarks/question_pack/*/undo');
  await button(page, 'Undo').click();
  await row(page, 'Fluent in each other').waitFor();
  expect(await row(page, 'Tempest in a teapot').count()).toBe(0);

  await restored;
  const { data } = await service.call<BookmarkEntry[]>('GET', '/bookmarks');
  expect(data.map(({ item }) => 'title' in item && item.title)).toEqual([
    'Three small thank-yous',
    'The long table',
    'One step closer',
    'Fluent in each other',
  ]);
});

flow(
  'an exercise can be read offline, and answered when the network is back',
  async ({ couple }) => {
    const { ann } = await couple();
    const { page } = ann;
    await openCategory(page, 'Exercises');
    // Opening the first one loads the code that all of them need.
    await row(page, 'Three small thank-yous').click();
    await page.getByRole('button', { name: 'Back' }).first().click();
    await row(page, 'Your day on the evening news').waitFor();
    await page.context().setOffline(true);
    await row(page, 'Your day on the evening news').click();
    await page.getByText('There are no boring days.').waitFor();
    // The button to submit only shows once most of the options are on the screen.
    await page.getByRole('radio', { name: 'The happy story at the end' }).click();
    await page.context().setOffline(false);

    await failNext({ path: '/tips/{id}/answer', method: 'PUT', status: 409 });
    await button(page, 'Submit answer').click();
    await page.getByText(REFUSED).waitFor();
    await button(page, 'Submit answer').click();
    await page.getByText('Waiting for Ben').waitFor();
    const { data } = await ann.service.call<ExerciseRecord>(
      'GET',
      '/tips/cexerciseeveningnews00001',
    );
    expect(data.status.user.answer).toBe('eveningnews-4');
  },
);

flow('a recommendation can be replaced by another one', async ({ couple }) => {
  const { ann } = await couple({ hasRecommendedForYou: true });
  const { page, service } = ann;
  // The app reports experiments without a device's overrides. Block that request, as it would undo
  // the capability that is set below.
  await page.route('**/user/capabilities', route =>
    route.fulfill({ json: {}, headers: { 'access-control-allow-origin': '*' } }),
  );
  await page.reload();
  await page.getByRole('tab').first().waitFor();
  await service.call('PUT', '/user/capabilities', { capabilities: { hasRecommendedForYou: true } });
  await page.reload();
  await waitForChat(page);
  await button(page, 'Set preferences').click();
  await page.getByRole('checkbox', { name: 'Money' }).click();
  await page.getByRole('checkbox', { name: 'Conflict' }).click();
  const turnsIn = page.waitForFunction(() =>
    document
      .getAnimations()
      .some(({ effect }) =>
        (effect as KeyframeEffect)
          .getKeyframes()
          .some(({ transform }) => /rotateX/.test(`${transform}`)),
      ),
  );
  await button(page, 'Submit').click();
  await turnsIn;

  const card = page.getByTestId('question_card_home-recommended');
  await card.waitFor();
  const first = await card.innerText();
  await failNext({ path: '/conversations/recommendations', method: 'POST', status: 409 });
  const refusal = page.waitForResponse(reply => reply.status() === 409);
  await button(page, 'Shuffle conversation').click();
  await refusal;
  // A second press within this time counts as part of a double tap and is ignored.
  await page.waitForTimeout(300);
  expect(await card.innerText()).toBe(first);
  await button(page, 'Shuffle conversation').click();
  await card.filter({ hasNotText: first.split('\n')[1] }).waitFor();
});
