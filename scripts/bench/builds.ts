import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { BROWSER_BUILD, buildForBrowsers, buildForPhones, exportApp, PHONE_BUILD } from '../builds';

const FLOOR = join('.local', 'build', 'floor');

/** Builds the app and the minimal app (`floor`), each for browsers and for phones. */
export async function buildBoth() {
  const outcomes = [
    await buildForBrowsers(),
    await buildForPhones(),
    await exportApp(FLOOR, ['web', 'android'], join('scripts', 'bench', 'floor')),
  ];
  const failure = outcomes.find(({ isGood }) => !isGood);
  if (failure) throw new Error(failure.output);
  return { app: BROWSER_BUILD, floor: FLOOR };
}

const sizeOfBundle = (build: string) => {
  const folder = join(build, '_expo', 'static', 'js', 'android');
  return readdirSync(folder).reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
};

export const phoneBundles = () => ({ app: sizeOfBundle(PHONE_BUILD), floor: sizeOfBundle(FLOOR) });
