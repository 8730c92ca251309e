import { flow } from './flow';

const DESK = { isMobile: false, hasTouch: false, viewport: { width: 1920, height: 1080 } };

flow('people at a desk can do everything with the mouse', async ({ couple }) => {
  const { ann, ben } = await couple(undefined, undefined, DESK);
  const { page } = ann;

  // Messages can be copied.
  for (const one of [ann, ben]) await one.page.goto('/couple-chat');
  await ben.page.getByRole('textbox').fill('Marmalade');
  await ben.page.keyboard.press('Enter');
  await page.getByText('Marmalade').dblclick();
  expect(await page.evaluate(() => `${getSelection()}`)).toBe('Marmalade');
});
