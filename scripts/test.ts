import { findOrInstallBrowser } from './browser';
import { buildForBrowsers, buildForPhones, makePhoneProjects } from './builds';
import { jest } from './checks/jest';
import { IMPORTING, runChecks } from './checks/runChecks';
import { runProgram } from './runProgram';

findOrInstallBrowser();

void runChecks([
  {
    types: () => runProgram('tsc', ['--noEmit']),
    lint: () => runProgram('eslint', ['.', '--max-warnings', '0']),
    format: () => runProgram('prettier', ['.', '--check', '--log-level', 'warn']),
    imports: () => runProgram('depcruise', IMPORTING),
    'phone projects': makePhoneProjects,
    'browser build': buildForBrowsers,
  },
  // These tests wait for real events, so nothing else may run beside them.
  { tests: jest('--selectProjects', 'app', 'local') },
  { flows: jest('--selectProjects', 'flows', '--maxWorkers=50%') },
  {
    'phone builds': buildForPhones,
    'phone flows': jest('--selectProjects', 'phones'),
  },
]);
