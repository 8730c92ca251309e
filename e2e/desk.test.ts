import { flow } from './flow';
import { button } from './Person';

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
    x - 90,
  ] as const);
  expect(new URL(page.url()).pathname).toBe('/');

  // The wheel works beside the app, too.
  await page.mouse.move(100, 500);
  await page.mouse.wheel(0, 100);
  await page.waitForFunction(([element, limit]) => element.getBoundingClientRect().y < limit, [
    title,
    y - 90,
  ] as const);

  // The search opens in its place, and a menu inside the app.
  await page.getByRole('tab', { name: 'Explore', exact: true }).click();
  const search = page.getByText('Search for a relationship topic');
  const place = (await search.boundingBox())!;
  await search.click();
  expect((await page.getByRole('searchbox').boundingBox())!.y).toBe(place.y);
  await page.goto('/us');
  await page.getByRole('button', { name: 'Add: Profile Photo' }).click();
  const cancel = button(page, 'Cancel');
  // Waits until the menu has arrived.
  await cancel.click({ trial: true });
  const isAtEnd = () =>
    cancel.evaluate(
      element =>
        element.getBoundingClientRect().bottom === document.body.getBoundingClientRect().bottom,
    );
  expect(await isAtEnd()).toBe(true);
  await page.setViewportSize({ width: 600, height: 500 });
  expect(await isAtEnd()).toBe(true);
  await page.setViewportSize(DESK.viewport);

  // Messages can be copied.
  for (const one of [ann, ben]) await one.page.goto('/couple-chat');
  await ben.page.getByRole('textbox').fill('Marmalade');
  await ben.page.keyboard.press('Enter');
  await page.getByText('Marmalade').dblclick();
  expect(await page.evaluate(() => `${getSelection()}`)).toBe('Marmalade');
  const isLeftToBrowser = page.evaluate(
    () =>
      new Promise(resolve =>
        document.addEventListener('contextmenu', event => resolve(!event.defaultPrevented)),
      ),
  );
  await page.getByText('Marmalade').click({ button: 'right' });
  expect(await isLeftToBrowser).toBe(true);

  // The menu of a message stays in the window when that gets smaller.
  await page.getByRole('button', { name: /Marmalade/ }).press('Enter');
  await button(page, 'Reply').click({ trial: true });
  await page.setViewportSize({ width: 600, height: 500 });
  await button(page, 'Reply').click();

  // Icons can be seen in a contrast theme of the system.
  await page.emulateMedia({ forcedColors: 'active' });
  const [icon, text] = await page
    .getByRole('button', { name: 'Back' })
    .evaluate(back => [
      getComputedStyle(back.querySelector('g')!).fill,
      getComputedStyle(back).color,
    ]);
  expect(icon).toBe(text);
});

flow('people at a desk can do everything with the keyboard', async ({ couple }) => {
  const { page } = (await couple(undefined, undefined, DESK)).ann;
  const { keyboard } = page;

  // The arrow keys lead through tabs.
  await page.getByRole('tab', { name: 'Us', exact: true }).focus();
  await keyboard.press('ArrowRight');
  await page.getByRole('tab', { name: 'Home', exact: true }).and(page.locator(':focus')).waitFor();
  await keyboard.press('ArrowLeft');
  await keyboard.press('Enter');
  await page.waitForURL('/us');

  // A new page begins at its heading, which screen readers then read.
  await page.getByRole('button', { name: 'Settings' }).first().press('Enter');
  await page.getByRole('heading', { name: 'Settings' }).and(page.locator(':focus')).waitFor();

  // Options keep the focus when they are chosen.
  await page.goto('/settings/about-your-topics');
  await page.getByRole('checkbox').first().press('Space');
  await page.locator('[role=checkbox][aria-checked=true]:focus').waitFor();

  // What the Tab key reaches isn't covered by the button at the bottom.
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/conversation-preferences');
  const topic = page.getByRole('checkbox', { name: 'Fun & excitement' });
  await page.getByRole('checkbox').first().focus();
  while (!(await topic.and(page.locator(':focus')).count())) await keyboard.press('Tab');
  const { y, height } = (await topic.boundingBox())!;
  expect(y + height).toBeLessThanOrEqual((await button(page, 'Submit').boundingBox())!.y);

  // In the chat, the input comes after the button for notifications and the one for photos.
  await page.goto('/discuss');
  await page.getByRole('button', { name: /General Chat/ }).press('Enter');
  await page.getByRole('heading', { name: 'Ben' }).and(page.locator(':focus')).waitFor();
  await page.getByRole('textbox').waitFor();
  for (let presses = 0; presses < 3; presses += 1) await keyboard.press('Tab');
  await page.getByRole('textbox').and(page.locator(':focus')).waitFor();
});
