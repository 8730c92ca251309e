import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';

import { runProgram } from '../runProgram';
import type { Check, Counts } from './runChecks';

interface Report {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
}

function countsIn(report: string, isGood: boolean): Counts {
  if (!existsSync(report)) return { passed: 0, failed: Number(!isGood) };
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites }: Report = JSON.parse(
    readFileSync(report, 'utf8'),
  );
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed: numPassedTests, failed: isGood ? failed : Math.max(1, failed) };
}

/** A run of Jest; each test counts as one check. */
export const jest =
  (...args: string[]): Check =>
  async () => {
    const report = join('.local', `tests-${args.join('-').replace(/\W+/g, '-').slice(0, 80)}.json`);
    rmSync(report, { force: true });
    const { isGood, output } = await runProgram('jest', [
      '--silent',
      '--json',
      `--outputFile=${report}`,
      ...args,
    ]);
    const interesting = output.replace(/^(PASS .*|\{"num.*)\n/gm, '');
    return { isGood, output: interesting, ...countsIn(report, isGood) };
  };
