import type { Page } from 'playwright-core';

import { SAMPLE_PASSWORD } from '../server/sampleAccounts';
import { flow } from './flow';
import { pressBanner } from './Person';
import { steer } from './steer';

const openLink = (page: Page, link: string) => steer(page, 'openedLinks', 'open', link);
const startByLink = (link: string) => `/?link=${encodeURIComponent(link)}`;

const links = [
  ['twained://daily_question/q1', '/daily-question?id=q1&source=push'],
  ['twained://quiz/z1', '/quiz-intro?id=z1&source=push'],
  ['twained://tip/t1', '/exercise?id=t1&source=push'],
  ['twained://pack/p1', '/question-pack?packId=p1&source=push'],
  ['twained://pack/p1/q1', '/pack-questions?packId=p1&source=push&id=q1'],
  ['twained://game/g1', '/couple-game?coupleGameId=g1&source=push'],
  ['twained://challenge', '/challenge?source=push'],
  ['twained://us', '/us?tab=profile'],
  ['twained://anniversary', '/special-dates/set-anniversary?source=push'],
  ['twained://about_you', '/about-you-form?source=push'],
  ['twained://about_your_relationship', '/about-your-relationship-form?source=push'],
  ['twained://switch_language', '/settings/switch-language?source=push'],
  ['twained://discuss', '/discuss'],
  ['twained://conversation_preferences', '/conversation-preferences'],
  ['twained://pairing?campaign=mail&pairing_code=ABC', '/pairing?source=push&pairingCode=ABC'],
  ['https://links.twained.example/a/quiz/z2', '/quiz-intro?id=z2&source=push'],
] as const;

flow('each kind of link opens its screen, even at the start of the app', async users => {
  const { page } = await users.single();
  const [[first, firstAddress], ...others] = links;
  await page.goto(startByLink(first));
  await page.waitForURL(firstAddress);
  for (const [link, address] of others) {
    await openLink(page, link);
    await page.waitForURL(address);
  }
  await openLink(page, 'twained://home/modal/connection_meter');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

flow('a link is opened after the sign-in', async users => {
  const { page, email } = await users.single();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // On a page without the app, which would write the deleted values back.
  await page.goto('/favicon.png');
  await page.evaluate(() =>
    Object.keys(localStorage)
      .filter(key => /^(firebase:|twained-identity)/.test(key))
      .forEach(key => localStorage.removeItem(key)),
  );
  await page.goto('/');
  const login = page.getByRole('button', { name: 'Log in', exact: true });
  await login.waitFor();
  await openLink(page, 'twained://quiz/z1');
  await page.getByLabel('Your email').fill(email);
  await page.getByLabel('Your password').fill(SAMPLE_PASSWORD);
  await login.click();
  await page.waitForURL('/quiz-intro?id=z1&source=push');
  // As after a reload during the sign-in.
  await page.goto('/login?source=session_expired&hideCloseButton=true');
  await page.waitForURL('/');
});

flow('pushes and reminders open their screens', async users => {
  const { page } = await users.single();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await steer(page, 'pushMessaging', 'open', { additionalData: { tipId: 't1' } });
  await page.waitForURL('/exercise?id=t1&source=push');

  const push = { title: 'A quiz for you', additionalData: { quizId: 'z1' } };
  await steer(page, 'pushMessaging', 'receive', push);
  await pressBanner(page, push.title);
  await page.waitForURL('/quiz-intro?id=z1&source=push');

  await steer(page, 'localNotifications', 'report', {
    foreground: false,
    data: { type: 'partner_chat', channelId: 'messaging:twncht1' },
  });
  await page.waitForURL('/couple-chat');
});

/** Simulates that another window covers the browser, or no longer does. */
const setVisible = (page: Page, isVisible: boolean) =>
  page.evaluate(visible => {
    const state = visible ? 'visible' : 'hidden';
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    Object.defineProperty(document, 'hidden', { value: !visible, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, isVisible);

flow('the lock screen covers the app and new messages', async users => {
  const { page } = await users.single();
  await page.goto('/settings/screen-lock');
  await page.getByRole('switch', { name: 'Require unlock' }).click();

  const lock = page.getByRole('dialog', { name: 'Twained Locked' });
  await setVisible(page, false);
  await lock.waitFor();
  await setVisible(page, true);
  await lock.waitFor({ state: 'detached' });

  await steer(page, 'biometrics', 'next', false);
  await setVisible(page, false);
  await setVisible(page, true);
  const tryAgain = lock.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();
  await steer(page, 'pushMessaging', 'receive', { title: 'For your eyes only' });
  await openLink(page, 'twained://tip/t1');
  await page.waitForURL('/exercise?id=t1&source=push');
  expect(await page.getByText('For your eyes only').count()).toBe(0);

  await tryAgain.click();
  await lock.waitFor({ state: 'detached' });
});
