import type { Outcome } from '../runProgram';

export interface Counts {
  passed: number;
  failed: number;
}

/** One that doesn't say how much it checked counts as a single check. */
export type Check = () => Promise<Outcome & Partial<Counts>>;

async function runCheck(name: string, check: Check): Promise<Counts> {
  const startedAt = Date.now();
  const { isGood, output, passed, failed } = await check();
  const seconds = Math.round((Date.now() - startedAt) / 1000);
  console.log(`${isGood ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (!isGood) console.log(`\n${output.trim()}\n`);
  return { passed: passed ?? Number(isGood), failed: failed ?? Number(!isGood) };
}

/** Runs each group's checks side by side, says how they went, and ends with the sum of it. */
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

/** All code whose imports follow rules. */
export const IMPORTING = ['src', 'contract', 'server', 'e2e', 'scripts', 'jest', 'index.ts'];
