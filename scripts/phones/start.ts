/**
 * Starts the app as Android and iOS do, but in Node, where stand-ins replace everything native. So an error that
 * would leave users with a white screen shows before a release. Nothing is drawn.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';

import { buildPhoneScripts, PHONE_SCRIPTS } from '../builds';
import { makeNatives } from './natives';
import { SETTINGS } from './settings';

const ON_FIRST_SCREEN = 'Continue with Email';
const MAX_START_MS = 30_000;

interface App {
  RN$AppRegistry: { runApplication(name: string, options: object): void };
  ErrorUtils?: object;
  /** The bundler's function that loads a module. */
  __r(id: number): unknown;
}

function fail(error: unknown): never {
  console.error(error);
  process.exit(1);
}

/** Runs a script until the first screen is there. Then loads all modules, as other screens would. */
async function launch(file: string, buildSettings: object) {
  const code = readFileSync(file, 'utf8');
  const texts = new Set<string>();
  const natives = makeNatives(text => texts.add(text), fail);
  const app = createContext({ ...natives, buildSettings }) as App;
  runInContext(code, app, { filename: file });
  app.RN$AppRegistry.runApplication('main', { rootTag: 1, fabric: true });

  const startedAt = Date.now();
  while (!texts.has(ON_FIRST_SCREEN)) {
    if (Date.now() - startedAt > MAX_START_MS)
      fail(`"${ON_FIRST_SCREEN}" is missing on the first screen: ${[...texts].join(', ')}`);
    await sleep(50);
  }

  // Reading the globals loads their polyfills, which can't be loaded on their own.
  Object.values(app);
  const ids = [...code.matchAll(/^\},(\d+),\[/gm)].map(([, id]) => Number(id));
  if (!ids.length) fail(`Found no modules in ${file}`);
  // With it, modules wouldn't throw their errors, but pass them to the crash reports.
  app.ErrorUtils = undefined;
  ids.forEach(app.__r);
}

async function start() {
  const { isGood, output } = await buildPhoneScripts();
  if (!isGood) fail(output);
  for (const platform of ['android', 'ios']) {
    const folder = resolve(PHONE_SCRIPTS, '_expo', 'static', 'js', platform);
    for (const name of readdirSync(folder))
      for (const settings of SETTINGS) {
        console.log(`Starting on ${platform} with ${Object.keys(settings).length} settings`);
        await launch(join(folder, name), settings);
      }
  }
  process.exit();
}

void start();
