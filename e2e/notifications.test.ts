import { flow } from './flow';

flow('shows a nudge in the partner’s open app, and opens the question', async ({ couple }) => {
  const { ann, ben } = await couple();
  // Only this request tells the service which device belongs to the session.
  await ben.page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('refreshSession')),
  );
  const { data } = await ann.service.call<{ question: { id: string; question: string } }>(
    'GET',
    '/conversations/today',
  );
  const { id, question } = data.question;
  await ann.service.call('POST', `/nudges/question/${id}`);
  await ben.page.getByText('Ann nudged you').click();
  await ben.page.waitForURL(/question/);
  await ben.page.getByText(question).filter({ visible: true }).first().waitFor();
});
