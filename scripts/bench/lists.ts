import { chromium, type Page } from 'playwright-core';

import { ExploreCategory } from '../../contract/contentEnums';
import type { ExploreItemsReply } from '../../contract/explore';
import type { Addresses } from '../../e2e/addresses';
import { findOrInstallBrowser } from '../browser';
import { median, ROUNDS, slowDown } from './measure';
import { newCouple } from './newCouple';
import { flick, flickPlainPage, PHONE } from './scrolling';

const CARD = '[data-testid=question_card_home]';

type Couple = Awaited<ReturnType<typeof newCouple>>;

/** Both partners answer every question. Returns their answers. */
async function answerAll({ ann, ben }: Couple) {
  const { data } = await ann.service.call<ExploreItemsReply>(
    'GET',
    `/explore/items/${ExploreCategory.ContentType}/questions?pageSize=100`,
  );
  const questions = data.exploreItemsResult.allItems.map(({ item }) => item);
  for (const { id } of questions)
    for (const { service } of [ann, ben])
      await service.call('POST', '/questions', { questionId: id, message: `My answer to ${id}` });
  return questions.map(({ id }) => `My answer to ${id}`);
}

/** Measures the time from pressing today's question until it can be answered. */
async function openQuestion(page: Page, app: string) {
  await page.goto(app);
  await page.locator(CARD).waitFor();
  // Wait until what loads after the first screen has loaded.
  await page.waitForTimeout(3000);
  const devTools = await slowDown(page);
  const field = page.locator('[placeholder="Add your answer"]:not([inert] *)');
  const startedAt = Date.now();
  await page.locator(CARD).tap();
  await field.waitFor();
  const ms = Date.now() - startedAt;
  await devTools.detach();
  return ms;
}

/** How quickly a question opens, and how smoothly the long lists scroll. */
export async function benchLists(addresses: Addresses) {
  const browser = await chromium.launch({ executablePath: findOrInstallBrowser() });
  const couple = await newCouple(addresses);
  const context = await browser.newContext({
    ...PHONE,
    storageState: {
      cookies: [],
      origins: [{ origin: addresses.app, localStorage: couple.stored }],
    },
  });
  const page = await context.newPage();
  const questions = [];
  for (let round = 0; round < ROUNDS; round += 1)
    questions.push(await openQuestion(page, addresses.app));

  const answers = await answerAll(couple);
  const scroll = async (path: string) => {
    await page.goto(`${addresses.app}${path}`);
    await page.waitForTimeout(4000);
    return flick(page);
  };
  const discuss = await scroll('/discuss');
  const category = await scroll(
    `/explore/explore-category?category=${ExploreCategory.ContentType}&categoryId=questions`,
  );
  const plain = await flickPlainPage(browser, answers);
  await browser.close();
  return { questionMs: median(questions), discuss, category, plain };
}
