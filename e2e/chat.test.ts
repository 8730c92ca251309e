import type { Locator, Page } from 'playwright-core';

import type { ChatTokenReply, CoupleChannelReply } from '../contract/chat';
import { readAddresses } from './addresses';
import { flow, type FlowUsers } from './flow';
import { pressBack } from './Person';
import { coverPage, returnTo, steer } from './steer';

type Member = Awaited<ReturnType<FlowUsers['single']>>;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

const openChat = async ({ page }: Member) => {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.goto('/couple-chat');
  await page.getByRole('textbox').waitFor();
};

const write = async ({ page }: Member, text: string) => {
  await page.getByRole('textbox').fill(text);
  await button(page, 'Send').click();
};

/** Opens the menu of a message; a right click does what a long press does on phones. */
const openMenu = ({ page }: Member, text: string) =>
  page.getByText(text, { exact: true }).last().click({ button: 'right' });

/** As Safari reports a finger that rests on an element. It opens no context menu itself. */
const touchLong = (element: Locator) =>
  element.evaluate(target => {
    for (const [type, clientX] of [
      ['touchstart', 0],
      ['touchmove', 3],
    ] as const) {
      const touches = [new Touch({ identifier: 0, target, clientX })];
      target.dispatchEvent(
        new TouchEvent(type, { touches, changedTouches: touches, bubbles: true }),
      );
    }
  });

/** As browsers do that translate a page: they replace each text by an element of their own. */
const translate = (text: Locator) =>
  text.evaluate(element => (element.innerHTML = `<font>${element.textContent}</font>`));

/** Both partners' messages, oldest first. The list itself is inverted. */
const transcript = async ({ page }: Member) =>
  (await page.getByText(/^(Ann|Ben) \d$/).allTextContents()).reverse();

/** Matches requests to the services, but not for the app's own files. */
const isService = ({ origin }: URL) => origin !== new URL(readAddresses().app).origin;

flow('partners reply, edit, delete, react and send photos', async ({ couple }) => {
  const { ann, ben } = await couple();
  await Promise.all([openChat(ann), openChat(ben)]);

  await ben.page.getByRole('textbox').pressSequentially('Hello');
  await ann.page.getByText('Ben is typing...').waitFor();
  // With an input method, Enter confirms a word and sends nothing.
  await ben.page.getByRole('textbox').dispatchEvent('keydown', { key: 'Enter', isComposing: true });
  await button(ben.page, 'Send').click();

  await openMenu(ann, 'Hello');
  await button(ann.page, '❤️').click();
  await ben.page.getByText('❤️', { exact: true }).waitFor();
  await openMenu(ann, 'Hello');
  await button(ann.page, 'Reply').click();
  await write(ann, 'Good morning');
  await button(ben.page, /^Ann, Good morning, Reply to Message: Hello, /).waitFor();
  await translate(ben.page.getByText('Good morning'));

  const edit = async () => {
    await openMenu(ann, 'Good morning');
    await button(ann.page, 'Edit Message').click();
    await ann.page.getByText('Editing Message').waitFor();
  };
  await edit();
  await pressBack(ann.page);
  await ann.page.getByText('Editing Message').waitFor({ state: 'detached' });
  await edit();
  await ann.page.route(/\/messages\//, route => route.abort(), { times: 1 });
  await write(ann, 'Good evening');
  await ann.page.getByText('There was an error with the request').waitFor();
  // The text is still in the field.
  await button(ann.page, 'Send').click();
  await ben.page.getByText('Good evening').waitFor();
  await openMenu(ann, 'Good evening');
  await button(ann.page, 'Delete Message').click();
  await button(ann.page, 'Delete').click();
  await ben.page.getByText('Message deleted').waitFor();
  await ann.page.getByText('You deleted this message').waitFor();

  await button(ann.page, 'Add').click();
  const chooser = ann.page.waitForEvent('filechooser');
  await button(ann.page, 'Choose from library').click();
  await (
    await chooser
  ).setFiles(['icon', 'splash', 'notification'].map(name => `assets/app/${name}.png`));
  await button(ann.page, 'Send').click();
  await button(ben.page, 'Photo 2').click();
  await ben.page.getByText('2 of 3').waitFor();
  await button(ben.page, 'Next').click();
  await ben.page.getByText('3 of 3').waitFor();
});

flow('the field grows with a message, also in Safari', async ({ couple }) => {
  const { ann } = await couple();
  // Older versions of Safari don't know `field-sizing`.
  await ann.page.addInitScript(() => {
    CSS.supports = () => false;
  });
  await openChat(ann);
  await ann.page.addStyleTag({ content: 'textarea { field-sizing: fixed !important }' });
  const field = ann.page.getByRole('textbox');
  const measure = async () => (await field.boundingBox())!.height;
  const low = await measure();
  await field.fill('The kettle\nThe lamp\nThe blue chair');
  expect(await measure()).toBeGreaterThan(low + 20);
  await button(ann.page, 'Send').click();
  expect(await measure()).toBe(low);
  // So the on-screen keyboard stays open for the next message.
  await ann.page.locator('textarea:focus').waitFor();

  const { y } = (await field.boundingBox())!;
  for (const covered of [336, 0]) {
    await coverPage(ann.page, covered);
    expect(await field.boundingBox()).toMatchObject({ y: y - covered });
  }

  await field.blur();
  await field.focus();
  await coverPage(ann.page, 336, false);
  await ann.page.waitForFunction(
    place => document.querySelector('textarea')!.getBoundingClientRect().y === place,
    y - 336,
  );
});

flow('a link in a message can be opened, and a long press on it opens the menu', async users => {
  const { ann, ben } = await users.couple();
  await Promise.all([openChat(ann), openChat(ben)]);
  await write(ben, 'Shall we go there? (www.example.com/lake)');
  const address = 'https://www.example.com/lake';
  await ann.page.context().route(address, route => route.fulfill({ body: 'The lake' }));
  const link = ann.page.getByRole('link', { name: 'www.example.com/lake', exact: true });
  const opened = ann.page.waitForEvent('popup');
  await link.press('Enter');
  await (await opened).waitForURL(address);
  await ann.page.bringToFront();
  // Where a long press opens the menu, it mustn't select the text as well.
  const message = ann.page.getByText('Shall we go there?');
  await message.dblclick({ position: { x: 20, y: 10 } });
  expect(await ann.page.evaluate(() => String(getSelection()))).toBe('');
  await touchLong(message);
  await button(ann.page, 'Reply').waitFor();
  await ann.page.keyboard.press('Escape');
  await button(ann.page, 'Reply').waitFor({ state: 'detached' });
  await link.click({ button: 'right' });
  await button(ann.page, 'Reply').waitFor();
});

flow('messages that are written offline arrive once and in order', async ({ couple }) => {
  const { ann, ben } = await couple();
  await Promise.all([openChat(ann), openChat(ben)]);
  await write(ann, 'Ann 0');
  await ben.page.getByText('Ann 0').waitFor();

  await ann.page.context().setOffline(true);
  for (const number of [1, 2, 3]) {
    await write(ann, `Ann ${number}`);
    await write(ben, `Ben ${number}`);
  }
  expect(await transcript(ann)).toEqual(['Ann 0', 'Ann 1', 'Ann 2', 'Ann 3']);
  await ann.page.context().setOffline(false);
  await ann.page.getByText('Ben 3').waitFor();
  await ben.page.getByText('Ann 3').waitFor();
  const all = ['Ann 0', 'Ben 1', 'Ben 2', 'Ben 3', 'Ann 1', 'Ann 2', 'Ann 3'];
  for (const one of [ann, ben]) expect(await transcript(one)).toEqual(all);

  // Ann saw the messages arrive, so none are unread.
  await button(ann.page, 'Back').click();
  await ann.page.getByRole('tab', { name: 'Discuss', exact: true }).waitFor();
});

flow('a chat can be read and written offline, even after a restart', async ({ couple }) => {
  const { ann, ben } = await couple();
  await Promise.all([openChat(ann), openChat(ben)]);
  await write(ben, 'Ben 1');
  await ann.page.getByText('Ben 1').waitFor();
  // The cached copy is written with a delay, so that a lively chat doesn't write it constantly.
  await ann.page.waitForTimeout(1000);

  await ann.page.route(isService, route => route.abort());
  await ann.page.reload();
  await ann.page.getByText('Ben 1').waitFor();
  await write(ann, 'Ann 1');
  await ann.page.reload();
  await ann.page.getByText('Ann 1').waitFor();
  expect(await transcript(ann)).toEqual(['Ben 1', 'Ann 1']);

  await ann.page.unroute(isService);
  await ben.page.getByText('Ann 1').waitFor({ timeout: 60_000 });
  expect(await transcript(ben)).toEqual(['Ben 1', 'Ann 1']);
});

flow('a refused message stays in the chat and can be sent again', async users => {
  const { ann, ben } = await users.couple();
  await Promise.all([openChat(ann), openChat(ben)]);
  const refuse = /\/message\?/;
  await ann.page.route(refuse, route => route.fulfill({ status: 403, json: { code: 17 } }));
  await write(ann, 'Ann 1');
  await button(ann.page, 'Resend').waitFor();
  await ann.page.unroute(refuse);
  await write(ann, 'Ann 2');
  await ben.page.getByText('Ann 2').waitFor();
  await button(ann.page, 'Resend').click();
  await ben.page.getByText('Ann 1').waitFor();
  expect(await transcript(ben)).toEqual(['Ann 2', 'Ann 1']);
});

flow('after a new pairing, only the new partner gets the messages', async users => {
  const { ann, ben } = await users.couple();
  const cleo = await users.single('Cleo');
  await Promise.all([openChat(ann), openChat(ben)]);
  await write(ann, 'For Ben');
  await ben.page.getByText('For Ben').waitFor();
  await ann.page.getByRole('textbox').fill('A draft for Ben');
  await steer(ben.page, 'openedLinks', 'open', 'twained://about_you');

  await ann.page.context().setOffline(true);
  await write(ann, 'Too late for Ben');
  await ann.service.call('DELETE', '/pairing', { reason: 'relationship_end' });
  await ann.service.call('POST', '/pairing', { pairingCode: cleo.service.pairingCode });
  await ann.page.context().setOffline(false);
  await Promise.all([returnTo(ann.page), returnTo(cleo.page)]);

  await ann.page.getByRole('heading', { name: 'Cleo' }).waitFor();
  await write(ann, 'For Cleo');
  await openChat(cleo);
  await cleo.page.getByText('For Cleo').waitFor();
  for (const { page } of [ann, cleo]) expect(await page.getByText(/for Ben/i).count()).toBe(0);
  expect(await ben.page.getByText(/For Cleo|Too late/).count()).toBe(0);
  // Ben's chat is beneath a form, and closes when he returns to it.
  await pressBack(ben.page);
  await ben.page.waitForURL('/');
});

/** Writes many messages in a user's name, faster than the app could. */
async function writeMany({ service }: Member, count: number) {
  const { chat } = readAddresses();
  const { userToken } = (await service.call<ChatTokenReply>('POST', '/chat/token')).data;
  const { legacyChannelId } = (await service.call<CoupleChannelReply>('GET', '/chat/legacy-chat'))
    .data;
  const headers = { 'content-type': 'application/json', authorization: userToken };
  const url = `${chat}/channels/messaging/${legacyChannelId}/message?api_key=local`;
  for (let written = 0; written < count; written += 1) {
    const body = JSON.stringify({ message: { text: `Old ${written}` } });
    const { ok } = await fetch(url, { method: 'POST', headers, body });
    if (!ok) throw new Error('The chat refused an old message');
  }
}

flow(
  'a chat with a long history opens at its end, and older messages can be loaded',
  async ({ couple }) => {
    const { ann, ben } = await couple();
    await writeMany(ben, 10_000);
    await openChat(ann);
    await ann.page.getByText('Old 9999').waitFor();
    await write(ann, 'Still here');
    await openChat(ben);
    await ben.page.getByText('Still here').waitFor();

    await ann.page.mouse.move(200, 400);
    const older = ann.page.getByText('Old 9700', { exact: true });
    for (let turns = 0; turns < 100 && !(await older.count()); turns += 1) {
      await ann.page.mouse.wheel(0, -1500);
      await ann.page.waitForTimeout(50);
    }
    await older.waitFor();
    await button(ann.page, /^Go to the latest messages/).click();
    await ann.page.getByText('Still here').waitFor();
  },
);
