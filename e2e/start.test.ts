import { readAddresses } from './addresses';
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

flow('without a network the app opens as it was left', async ({ couple }) => {
  const { page, crashes } = (await couple()).ann;
  const home = page.getByRole('tab', { name: 'Home' });
  await home.waitFor();
  await page.route(
    ({ origin }) => origin !== readAddresses().app,
    route => route.abort(),
  );
  await page.reload();
  await home.waitFor();
  expect(crashes).toEqual([]);
});
