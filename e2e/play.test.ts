import type { Page } from 'playwright-core';

import type { ChallengeRecord } from '../contract/challenges';
import { flow } from './flow';
import { button } from './Person';
import { failNext, returnTo } from './steer';

const QUIZ = 'cquizallears0000000000001';
const GAMES = [
  'cgamelastslice00000000001',
  'cgametoaster0000000000001',
  'cgamesandbox0000000000001',
  'cgameusermanual0000000001',
];
const QUESTIONS = 5;

/** The choices on the visible page. A pager also mounts the neighbouring questions. */
async function choicesOf(page: Page, question: number) {
  const counter = new RegExp(`^Question ${question} of ${QUESTIONS}$`);
  await page.locator('div:not([inert] *)').filter({ hasText: counter }).first().waitFor();
  return page.locator('[role=radio]:not([inert] *)');
}

async function rate(page: Page, statement: number, score: number) {
  const faces = await choicesOf(page, statement);
  await faces.nth(score - 1).click();
  // An impatient second press on another face changes nothing.
  await faces.first().dispatchEvent('click');
}

flow('the results of a quiz are shown only to partners who have answered', async ({ couple }) => {
  const { ann, ben } = await couple();
  await ann.page.goto(`/quiz-results?id=${QUIZ}`);
  await button(ann.page, 'Start Quiz').click();
  await button(ann.page, 'Let’s Begin').click();
  // A phone's page is this small when it is zoomed to 200 %. All answers can still be pressed.
  await ann.page.setViewportSize({ width: 195, height: 422 });
  for (let statement = 1; statement < QUESTIONS; statement++) await rate(ann.page, statement, 5);
  await ann.page.setViewportSize({ width: 390, height: 844 });
  await choicesOf(ann.page, QUESTIONS);
  await ann.page.goto(`/quiz-intro?id=${QUIZ}`);
  await button(ann.page, 'Start Quiz').click();
  // Another tab doesn't hear that this one has sent the answers.
  const otherTab = await ann.page.context().newPage();
  await otherTab.goto(`/quiz?id=${QUIZ}`);
  await choicesOf(otherTab, QUESTIONS);
  await otherTab.route(`**/conversations/quiz/${QUIZ}`, route => route.abort());

  await failNext({ path: '/quiz', method: 'POST', user: ann.email, status: 503 });
  await rate(ann.page, QUESTIONS, 2);
  await button(ann.page, 'Try again').click();
  await button(ann.page, 'Get My Results').click();
  // The celebration opens while the browser still leaves the quiz.
  await ann.page.waitForURL('**/quiz-results?**');
  await button(ann.page, 'Continue').click();
  await ann.page.getByText('Great work! Waiting for Ben').waitFor();
  await rate(otherTab, QUESTIONS, 3);
  await button(otherTab, 'Try again').waitFor();
  await otherTab.unrouteAll();
  await button(otherTab, 'Try again').click();
  await otherTab.getByText('Great work! Waiting for Ben').waitFor();

  const { data } = await ben.service.call<{ quizQuestions: { id: string }[] }>(
    'GET',
    `/conversations/quiz/${QUIZ}`,
  );
  const responses = data.quizQuestions.map(({ id }) => ({ questionId: id, score: 4 }));
  await ben.page.goto(`/quiz-intro?id=${QUIZ}`);
  await ben.page.getByText('Complete this quiz to see Ann’s answers').waitFor();
  await button(ben.page, 'Start Quiz').click();
  await button(ben.page, 'Let’s Begin').waitFor();
  // Ben answers on another device and then returns to this one.
  await ben.service.call('POST', '/quiz', { quizId: QUIZ, responses });
  await returnTo(ben.page);
  await ben.page.getByText('Great work you both!').waitFor();

  await ann.page.getByText('Great work you both!').waitFor();
  const answers = (name: string, score: number) =>
    ann.page.getByRole('img', { name: `${name}: ${score} of 5` });
  expect([await answers('Ann', 5).count(), await answers('Ann', 2).count()]).toEqual([4, 1]);
  // One more for the overall result.
  expect(await answers('Ben', 4).count()).toBe(QUESTIONS + 1);

  // A dialog that a menu has opened returns the focus to the menu's button.
  const menu = ann.page.getByRole('button', { name: 'More options' }).last();
  await menu.press('Enter');
  await button(ann.page, 'Edit Answer').click();
  await ann.page.getByRole('dialog').getByText('Editing Answer').waitFor();
  await ann.page.keyboard.press('Escape');
  await ann.page.locator('[aria-label="More options"]:focus').waitFor();

  // The address of the statements doesn't start them over.
  await ann.page.goto(`/quiz?id=${QUIZ}`);
  await ann.page.getByText('Great work you both!').waitFor();
});

async function choose(page: Page, question: number, option: number) {
  const options = await choicesOf(page, question);
  await options.nth(option).click();
}

async function play(page: Page, own: number, guess: number, leave?: () => Promise<unknown>) {
  await button(page, 'Start Game').click();
  await button(page, 'Let’s Begin').click();
  for (let question = 1; question <= QUESTIONS; question++) await choose(page, question, own);
  await button(page, 'Let’s Go').waitFor();
  await leave?.();
  await button(page, 'Let’s Go').click();
  for (let question = 1; question <= QUESTIONS; question++) await choose(page, question, guess);
}

flow('both partners play a game, and both see the result', async ({ couple }) => {
  const { ann, ben } = await couple();
  const address = `/couple-game?coupleGameId=${GAMES[0]}`;
  await ann.page.goto(address);
  await failNext({ path: '/coupleGames/{id}', method: 'POST', user: ann.email, status: 503 });
  await play(ann.page, 0, 1, () => ann.page.reload());
  await ann.page.getByText('There was an error with the request').waitFor();
  await button(ann.page, 'Show Results').click();
  await button(ann.page, 'Continue').click();
  await ann.page.getByText('Waiting for Ben').waitFor();

  await ben.page.goto(address);
  const secondWindow = await ben.page.context().newPage();
  await secondWindow.goto(address);
  await button(secondWindow, 'Start Game').click();
  // Browsers slow down a window behind another one.
  await ben.page.bringToFront();
  await play(ben.page, 1, 2);
  await button(ben.page, 'Show Results').click();
  for (const { page } of [ann, ben]) await page.getByText('Ann won!').waitFor();
  await returnTo(secondWindow);
  await secondWindow
    .getByText(/And the winner is|Ann won!/)
    .first()
    .waitFor();

  // The page with the picture is transparent, but the keyboard can't reach what is below.
  await button(ann.page, 'Share your results').press('Enter');
  await ann.page.waitForURL('**/couple-game-sharing?**');
  await button(ann.page, 'Share').waitFor();
  await ann.page.keyboard.press('Tab');
  await ann.page
    .locator('[role=button]:focus')
    .filter({ hasText: /^Share$/ })
    .waitFor();
});

flow('a challenge can be joined and completed, and has a reward', async ({ couple }) => {
  const { ann } = await couple();
  await ann.page.goto('/challenge');
  await button(ann.page, 'Join Challenge').click();
  await ann.page.getByText('Answer a conversation').waitFor();
  // Games count for the challenge of every month, but each month asks for another number.
  const { data: challenge } = await ann.service.call<ChallengeRecord>('GET', '/challenges/current');
  const target = challenge.targetNumberOfConversations;
  const finished = GAMES.slice(0, target - 1);
  for (const id of finished) {
    const path = `/coupleGames/${id}`;
    const { data } = await ann.service.call<{
      game: { questions: { id: string; options: { id: string }[] }[] };
    }>('GET', path);
    const answers = data.game.questions.map(({ id: questionId, options }) => ({
      questionId,
      correctOptionId: options[0]?.id,
      guessOptionIdForPartner: options[0]?.id,
    }));
    await ann.service.call('POST', path, { answers });
  }
  await ann.page.reload();
  const percent = Math.round((100 * finished.length) / target);
  await ann.page.locator(`[role=progressbar][aria-valuenow="${percent}"]:visible`).waitFor();

  await ann.page.goto('/couple-game?coupleGameId=cgamedayzero0000000000001');
  await play(ann.page, 0, 1);
  await button(ann.page, 'Show Results').click();
  await button(ann.page, 'Continue').click();
  await button(ann.page, 'Collect reward').click();
  await ann.page.getByText("You've earned the").waitFor();
});
