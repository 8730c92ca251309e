import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import {
  AS_RELEASED,
  BROWSER_BUILD,
  buildForBrowsers,
  buildForPhones,
  exportApp,
  PHONE_BUILD,
} from '../builds';
import { compressScripts } from './compress';

const FLOOR = join('.local', 'build', 'floor');

/** Builds the app and the minimal app (`floor`) for browsers, and also for phones. */
export async function buildBoth({ withPhones }: { withPhones: boolean }) {
  const outcomes = [
    await buildForBrowsers(),
    await exportApp(FLOOR, withPhones ? ['web', 'android'] : ['web'], {
      project: join('scripts', 'bench', 'floor'),
      options: AS_RELEASED,
    }),
    ...(withPhones ? [await buildForPhones()] : []),
  ];
  const failure = outcomes.find(({ isGood }) => !isGood);
  if (failure) throw new Error(failure.output);
  await Promise.all([BROWSER_BUILD, FLOOR].map(compressScripts));
  return { app: BROWSER_BUILD, floor: FLOOR };
}

const sizeOfBundle = (build: string) => {
  const folder = join(build, '_expo', 'static', 'js', 'android');
  const scripts = readdirSync(folder).filter(name => name.endsWith('.hbc'));
  return scripts.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
};

export const phoneBundles = () => ({ app: sizeOfBundle(PHONE_BUILD), floor: sizeOfBundle(FLOOR) });
