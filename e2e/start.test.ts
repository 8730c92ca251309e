import { flow } from './flow';

flow('the app opens for somebody new', async ({ newcomer }) => {
  const { page, log } = await newcomer();
  await page.getByRole('button').first().waitFor();
  expect(log.filter(line => line.startsWith('error'))).toEqual([]);
});

flow('partners come back signed in', async ({ couple }) => {
  const { ann, ben } = await couple();
  for (const { page } of [ann, ben]) {
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.reload();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  }
});
