const { spawnSync } = require('node:child_process');
const { readFileSync } = require('node:fs');
const { isDeepStrictEqual } = require('node:util');

const fail = message => {
  console.error(message);
  process.exit(1);
};

const readPackages = path => {
  try {
    return JSON.parse(readFileSync(path, 'utf8')).packages;
  } catch {
    return undefined;
  }
};

const wanted = ({ dependencies = {}, devDependencies = {} }) => ({ dependencies, devDependencies });

/** Packages for other systems are optional and missing on purpose. */
const isComplete = (locked, installed) =>
  Object.entries(locked).every(
    ([path, { version, optional }]) =>
      path === '' || optional || installed[path]?.version === version,
  );

/** Installs the packages unless node_modules already matches the lock file. */
exports.installMissing = () => {
  const locked = readPackages('package-lock.json');
  if (!locked?.[''])
    fail('package-lock.json is broken. Take it back: git checkout package-lock.json');
  if (!isDeepStrictEqual(wanted(locked['']), wanted(JSON.parse(readFileSync('package.json')))))
    fail('package.json and package-lock.json differ. Bring them together: npm install');
  // npm writes this file at the very end, so it is missing after an interrupted installation.
  const installed = readPackages('node_modules/.package-lock.json') ?? {};
  if (isComplete(locked, installed)) return;

  console.log('Installing packages…');
  const { status, stderr } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    stdio: ['ignore', 'ignore', 'pipe'],
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });
  if (status !== 0) fail(`${stderr}\nThe packages could not be installed; npm says why above.`);
};
