import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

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

/** The browser given by `CHROMIUM`, one installed under a usual name, or the one that Playwright has downloaded. */
export function findBrowser(): string | undefined {
  const chosen = process.env.CHROMIUM;
  if (chosen) return isProgram(chosen) ? chosen : undefined;
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const usual = NAMES.flatMap(name => folders.map(folder => join(folder, name)));
  return [...usual, MAC, chromium.executablePath()].find(isProgram);
}

const SYSTEM = '/etc/os-release';
const isDebian = () => existsSync(SYSTEM) && /^ID=debian$/m.test(readFileSync(SYSTEM, 'utf8'));

/** Debian has a package of its own, which comes with the libraries that it needs. Elsewhere, Playwright downloads one. */
function install() {
  console.log('Installing Chromium…');
  const isRoot = process.getuid?.() === 0;
  const command =
    isRoot && isDebian()
      ? 'apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium'
      : `npx playwright-core install --no-shell ${isRoot ? '--with-deps ' : ''}chromium`;
  spawnSync(command, {
    shell: true,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
}

export function findOrInstallBrowser(): string {
  if (!findBrowser() && !process.env.CHROMIUM) install();
  const browser = findBrowser();
  if (browser) return browser;
  console.error(
    process.env.CHROMIUM
      ? `CHROMIUM names no program: ${process.env.CHROMIUM}. Correct it, or leave it out to use the installed browser.`
      : 'There is no Chromium. Install it, or name it in the setting CHROMIUM.',
  );
  process.exit(1);
}
