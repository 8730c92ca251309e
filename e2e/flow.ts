import { join } from 'node:path';
import { chromium, type Browser, type BrowserContextOptions } from 'playwright-core';

import type { FeatureOverrides } from '@/core/toggles';

import { newMember } from './newMember';
import { Person } from './Person';
import { storedFeatures, storedSession } from './storedSession';

let browser: Browser;
beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
});
afterAll(() => browser?.close());

type Member = Awaited<ReturnType<typeof newMember>>;

/**
 * Creates the users of a flow. Each can have toggles and experiments of their own, named as in `useFeatures`:
 * `couple({ hasGuidedPacks: false })`.
 */
function newUsers() {
  const people: Person[] = [];

  const openApp = async (
    name: string,
    stored?: ReturnType<typeof storedSession>,
    phone?: BrowserContextOptions,
  ) => {
    const person = await Person.open(browser, name, stored, phone);
    people.push(person);
    return person;
  };

  const openSignedIn = async (
    name: string,
    { email, account, service }: Member,
    features?: FeatureOverrides,
    phone?: BrowserContextOptions,
  ) => {
    const stored = storedSession(account, await service.profile(), features);
    return Object.assign(await openApp(name, stored, phone), { email, service });
  };

  /**
   * A signed-in user who has finished the onboarding and has no partner. `phone` overrides
   * browser options, such as the time zone.
   */
  async function single(name = 'Ann', features?: FeatureOverrides, phone?: BrowserContextOptions) {
    return openSignedIn(name, await newMember(name), features, phone);
  }

  return {
    people,
    /** A user who opens the app for the first time. */
    newcomer: (name = 'Ann', features?: FeatureOverrides) =>
      openApp(name, features && storedFeatures(features)),
    single,

    /** Two linked partners, both with the app open. */
    async couple(
      features?: FeatureOverrides,
      bensFeatures = features,
      phone?: BrowserContextOptions,
    ) {
      const [ann, ben] = await Promise.all([newMember('Ann'), newMember('Ben')]);
      await ann.service.call('POST', '/pairing', { pairingCode: ben.service.pairingCode });
      const [annInApp, benInApp] = await Promise.all([
        openSignedIn('Ann', ann, features, phone),
        openSignedIn('Ben', ben, bensFeatures, phone),
      ]);
      return { ann: annInApp, ben: benInApp };
    },
  };
}

export type FlowUsers = ReturnType<typeof newUsers>;

/**
 * Longer than every wait inside a flow: those must time out first, as their messages say what was missing.
 */
const LIMIT_MS = 600_000;

const folderFor = (name: string) =>
  join('.local', 'flows', name.toLowerCase().replace(/[^a-z0-9]+/g, '-'));

/**
 * Defines an end-to-end test with one or several users. When it fails, each user's screen and the
 * app's log are kept in `.local/flows`.
 */
export function flow(name: string, run: (users: FlowUsers) => Promise<void>) {
  test(
    name,
    async () => {
      const users = newUsers();
      try {
        await run(users);
        expect(users.people.flatMap(({ crashes }) => crashes)).toEqual([]);
      } catch (failure) {
        const folder = folderFor(name);
        await Promise.all(users.people.map(person => person.saveEvidence(folder)));
        if (failure instanceof Error) failure.message += `\n\nScreens and logs are in ${folder}`;
        throw failure;
      } finally {
        await Promise.all(users.people.map(({ page }) => page.context().close()));
      }
    },
    LIMIT_MS,
  );
}
