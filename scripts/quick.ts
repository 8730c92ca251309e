import { execFileSync } from 'node:child_process';
import { dirname } from 'node:path';

import { jest } from './checks/jest';
import { IMPORTING, runChecks, type Check } from './checks/runChecks';
import { runProgram } from './runProgram';

const git = (...args: string[]) =>
  execFileSync('git', args, { encoding: 'utf8' }).split('\n').filter(Boolean);

const changedSince = (commit: string) => git('diff', '--name-only', '--diff-filter=d', commit);

/** The uncommitted files or, if there are none, those that the last commit changed. */
function changedFiles(): string[] {
  const files = [...changedSince('HEAD'), ...git('ls-files', '--others', '--exclude-standard')];
  return files.length ? files : changedSince('HEAD~1');
}

const files = changedFiles();
const code = files.filter(file => /\.[jt]sx?$/.test(file));
const tested = code.filter(file => /^(src|contract|server|scripts)\//.test(file));

/** The tests next to a changed file. `npm test` runs the others. */
const nearby = [...new Set(tested.map(file => `${dirname(file)}/[^/]+$`))];

const checks: Record<string, Check | false> = {
  types: () =>
    runProgram('tsc', ['--noEmit', '--incremental', '--tsBuildInfoFile', '.local/types.json']),
  imports: () => runProgram('depcruise', IMPORTING),
  format:
    files.length > 0 &&
    (() =>
      runProgram('prettier', ['--check', '--ignore-unknown', '--log-level', 'warn', ...files])),
  lint: code.length > 0 && (() => runProgram('eslint', ['--max-warnings', '0', ...code])),
  tests:
    nearby.length > 0 && jest(...nearby, '--passWithNoTests', '--selectProjects', 'app', 'local'),
};

void runChecks([
  Object.fromEntries(
    Object.entries(checks).filter((entry): entry is [string, Check] => Boolean(entry[1])),
  ),
]);
