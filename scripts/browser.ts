import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

const isProgram = (path: string) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser given by `CHROMIUM`, or one installed under a usual name. */
export function findBrowser(): string | undefined {
  const chosen = process.env.CHROMIUM;
  if (chosen) return isProgram(chosen) ? chosen : undefined;
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  return [...NAMES.flatMap(name => folders.map(folder => join(folder, name))), MAC].find(isProgram);
}

const canInstall = () => process.getuid?.() === 0 && existsSync('/etc/debian_version');

function install() {
  console.log('Installing Chromium…');
  const command =
    'apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium >/dev/null';
  spawnSync('sh', ['-c', command], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
}

export function findOrInstallBrowser(): string {
  if (!findBrowser() && !process.env.CHROMIUM && canInstall()) install();
  const browser = findBrowser();
  if (browser) return browser;
  console.error(
    process.env.CHROMIUM
      ? `CHROMIUM names no program: ${process.env.CHROMIUM}. Correct it, or leave it out to use the installed browser.`
      : 'There is no Chromium. Install it, or name it in the setting CHROMIUM.',
  );
  process.exit(1);
}
