import { dirname } from 'node:path';

import { changedFiles } from './checks/changedFiles';
import { IMPORTING } from './checks/folders';
import { jest } from './checks/jest';
import { runChecks, type Check } from './checks/runChecks';
import { runProgram } from './runProgram';

const files = changedFiles();
const code = files.filter(file => /\.[jt]sx?$/.test(file));
const tested = code.filter(file => /^(src|contract|server|scripts)\//.test(file));

/** The tests that stand beside a changed file. Those further away are left to `npm test`. */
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
