import { flow } from './flow';

const DESK = { isMobile: false, hasTouch: false, viewport: { width: 1920, height: 1080 } };

flow('people at a desk can do everything with the mouse', async ({ couple }) => {
  const { ann, ben } = await couple(undefined, undefined, DESK);
  const { page } = ann;

  // Lists that scroll sideways follow the mouse, which doesn't press the card below it.
  const card = page.getByText('The long hello');
  await card.hover();
  const { x, y } = (await card.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x - 100, y, { steps: 5 });
  await page.mouse.up();
  const title = (await card.elementHandle())!;
  await page.waitForFunction(([element, left]) => element.getBoundingClientRect().x < left, [
    title,
    x - 300,
  ] as const);
  expect(new URL(page.url()).pathname).toBe('/');

  // Messages can be copied.
  for (const one of [ann, ben]) await one.page.goto('/couple-chat');
  await ben.page.getByRole('textbox').fill('Marmalade');
  await ben.page.keyboard.press('Enter');
  await page.getByText('Marmalade').dblclick();
  expect(await page.evaluate(() => `${getSelection()}`)).toBe('Marmalade');
});
