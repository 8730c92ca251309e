import type { Outcome } from '../runProgram';

export interface Counts {
  passed: number;
  failed: number;
}

/** A check that returns no counts counts as one. */
export type Check = () => Promise<Outcome & Partial<Counts>>;

async function runCheck(name: string, check: Check): Promise<Counts> {
  const startedAt = Date.now();
  const { isGood, output, passed, failed } = await check();
  const seconds = Math.round((Date.now() - startedAt) / 1000);
  console.log(`${isGood ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (!isGood) console.log(`\n${output.trim()}\n`);
  return { passed: passed ?? Number(isGood), failed: failed ?? Number(!isGood) };
}

/** Runs the groups in turn, the checks of a group in parallel. Prints the results and ends the process. */
export async function runChecks(groups: Record<string, Check>[]): Promise<never> {
  const sum: Counts = { passed: 0, failed: 0 };
  for (const group of groups) {
    const checks = Object.entries(group).map(([name, check]) => runCheck(name, check));
    for (const { passed, failed } of await Promise.all(checks)) {
      sum.passed += passed;
      sum.failed += failed;
    }
  }
  console.log(`\n${sum.passed} passed, ${sum.failed} failed`);
  process.exit(sum.failed ? 1 : 0);
}

/** The folders whose imports have to follow the dependency rules. */
export const IMPORTING = ['src', 'contract', 'server', 'e2e', 'scripts', 'jest', 'index.ts'];
