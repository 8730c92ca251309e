import type { TodaysConversationsReply } from '../contract/conversations';
import { flow } from './flow';

flow('the list of conversations follows both partners, and can be read offline', async users => {
  const { ann, ben } = await users.couple();
  const { data } = await ann.service.call<TodaysConversationsReply>('GET', '/conversations/today');
  const questionId = data.question?.id;
  await Promise.all(
    [ann, ben].map(async ({ page }) => {
      await page.getByRole('tab', { name: 'Discuss' }).click();
      await page.getByText('Send your first message').waitFor();
    }),
  );
  await ann.service.call('POST', '/questions', { questionId, message: 'The lake' });
  await ann.page.getByText('You answered this question').waitFor();
  await ben.page.getByText('Your turn').waitFor();
  await ben.service.call('POST', '/questions', { questionId, message: 'The roof' });
  await Promise.all([ann, ben].map(({ page }) => page.getByText('Discuss answers').waitFor()));

  await ben.page.getByText('You both answered this question').click();
  await ben.page.getByRole('tab', { name: 'Discuss' }).last().click();
  await ben.page.getByPlaceholder('Type a message').fill('I still have the bucket');
  // Phones' browsers reload pages that were in the background. What is typed stays.
  await ben.page.reload();
  await ben.page.getByRole('button', { name: 'Send' }).last().click();
  await ann.page.getByText('Ben: I still have the bucket').waitFor();
  await ann.page.getByText('New message', { exact: true }).last().waitFor();

  await ann.page.context().setOffline(true);
  await ann.page.waitForTimeout(500);
  await ann.page.getByText('General Chat').waitFor();
  await ann.page.getByText('Ben: I still have the bucket').waitFor();
});
