import type { Page } from 'playwright-core';

import { flow } from './flow';
import { button } from './Person';

/** A wide picture whose left half is transparent and whose right half is red. */
const drawPicture = (page: Page) =>
  page.evaluate(() => {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: 2400, height: 600 });
    const context = canvas.getContext('2d')!;
    context.fillStyle = '#ff0000';
    context.fillRect(1200, 0, 1200, 600);
    return canvas.toDataURL().replace(/^.*,/, '');
  });

/** The picture's size, and its colours at an eighth and at three eighths of the width. */
const describePicture = (page: Page, url: string) =>
  page.evaluate(async address => {
    const picture = await createImageBitmap(await (await fetch(address)).blob());
    const { width, height } = picture;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(picture, 0, 0);
    const colours = [width / 8, (width * 3) / 8].map(x => {
      const [red = 0, green = 0] = context.getImageData(x, height / 2, 1, 1).data;
      return [red > 250, green > 250];
    });
    return { width, height, colours };
  }, url);

flow('the chosen part of a large photo becomes the profile photo', async ({ single }) => {
  const { page, service } = await single();
  await page.getByRole('tab', { name: 'Us', exact: true }).click();
  await page.getByRole('button', { name: 'Add: Profile Photo' }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  const buffer = Buffer.from(await drawPicture(page), 'base64');
  await (await chooser).setFiles({ name: 'wide.png', mimeType: 'image/png', buffer });
  // Waits until the dialog has arrived. A press beside the photo doesn't close it.
  await button(page, 'Confirm').click({ trial: true });
  await page.mouse.click(200, 60);
  // Moves the border between the colours from the middle to the first quarter.
  await page.locator('[role=dialog] img').hover();
  await page.mouse.down();
  await page.mouse.move(95, 400, { steps: 20 });
  await page.mouse.up();
  const stored = page.waitForResponse(/userImages/);
  await button(page, 'Confirm').click();
  await stored;

  const { userImg } = await service.profile();
  const [white, red] = [
    [true, true],
    [true, false],
  ];
  expect(await describePicture(page, userImg!.url)).toEqual({
    width: 300,
    height: 300,
    colours: [white, red],
  });
});
