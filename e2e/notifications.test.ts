import { flow } from './flow';
import { pressBanner } from './Person';

flow('shows a nudge in the partner’s open app, and opens the question', async ({ couple }) => {
  const { ann, ben } = await couple();
  const { data } = await ann.service.call<{ question: { id: string; question: string } }>(
    'GET',
    '/conversations/today',
  );
  const { id, question } = data.question;
  await ann.service.call('POST', `/nudges/question/${id}`);
  await pressBanner(ben.page, 'Ann nudged you');
  await ben.page.waitForURL(/question/);
  await ben.page.getByText(question).filter({ visible: true }).first().waitFor();
});
