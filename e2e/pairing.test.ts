import type { Page } from 'playwright-core';

import { flow } from './flow';
import { button } from './Person';
import { failNext, returnTo } from './steer';

const twained = (page: Page, name: string) =>
  page.locator('h1, [role=heading]').filter({ hasText: `You’re twained with ${name}.` });

async function openCodes(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.goto('/pairing?source=settings');
  await button(page, 'Continue').click();
  await button(page, 'Skip for now').click();
  await button(page, 'Pair with my partner').waitFor();
}

flow('partners pair with a code, despite failed requests', async ({ single }) => {
  const [ann, ben] = await Promise.all([single('Ann'), single('Ben')]);
  await Promise.all([openCodes(ann.page), openCodes(ben.page)]);

  const field = ann.page.getByPlaceholder('Enter code');
  await field.fill('xyz000');
  await button(ann.page, 'Pair with my partner').click();
  await button(ann.page, 'Try again').click();
  await field.fill(ben.service.pairingCode);

  await failNext({ path: '/pairing', user: ann.email, status: 503 });
  await button(ann.page, 'Pair with my partner').click();
  await ann.page.getByText('There was an error with the request').waitFor();
  expect(await field.inputValue()).toBe(ben.service.pairingCode);

  // Without a pause the next press would count as the second half of a double tap.
  await ann.page.waitForTimeout(300);
  await failNext({ path: '/pairing', user: ann.email, loseReply: true });
  await button(ann.page, 'Pair with my partner').dblclick();
  await twained(ann.page, 'Ben').waitFor();
  await twained(ben.page, 'Ann').waitFor();

  for (const { page } of [ann, ben]) {
    await button(page, 'Next').dblclick();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  }
  await ann.page.getByRole('tab', { name: 'Discuss' }).click();
  await ann.page.getByText('Ben').first().click();
  await ann.page.getByPlaceholder('Type a message').waitFor();
});

flow('a user who was offline learns of the pairing afterwards', async users => {
  const [{ page, service }, ben] = await Promise.all([users.single('Ann'), users.single('Ben')]);
  await openCodes(page);
  await page.context().setOffline(true);
  await ben.service.call('POST', '/pairing', { pairingCode: service.pairingCode });
  await page.context().setOffline(false);
  await twained(page, 'Ben').waitFor();
});

async function sharedLink(page: Page) {
  const message = await page.waitForFunction(() => {
    interface Shared {
      inputs: [{ message: string }];
    }
    const { recordedCalls } = globalThis as unknown as { recordedCalls(name: string): Shared[] };
    return recordedCalls('shareSheet').at(-1)?.inputs[0].message;
  });
  return (await message.jsonValue())?.split('\n').at(-1) ?? '';
}

flow('partners can pair again with an invitation', async ({ couple }) => {
  const { ann, ben } = await couple({}, { hasDeferredDeeplinking: true });
  await Promise.all(
    [ann, ben].map(({ page }) => page.getByRole('tab', { name: 'Home' }).waitFor()),
  );
  await ann.service.call('DELETE', '/pairing', { reason: 'technical' });
  await Promise.all([returnTo(ann.page), returnTo(ben.page)]);
  for (const { page } of [ann, ben])
    await page.getByRole('button', { name: 'Invite partner' }).first().waitFor();

  await openCodes(ann.page);
  await button(ann.page, 'Share my code').click();
  const link = await sharedLink(ann.page);

  await ben.page.goto(`/?link=${encodeURIComponent(link)}`);
  await ben.page.getByText('Ann sent you a pairing request!').waitFor();
  await button(ben.page, 'Pair with Ann').click();
  await twained(ben.page, 'Ann').waitFor();
  await returnTo(ann.page);
  await twained(ann.page, 'Ben').waitFor();
});
