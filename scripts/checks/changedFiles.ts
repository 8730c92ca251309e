import { execFileSync } from 'node:child_process';

const git = (...args: string[]) =>
  execFileSync('git', args, { encoding: 'utf8' }).split('\n').filter(Boolean);

const changedSince = (commit: string) => git('diff', '--name-only', '--diff-filter=d', commit);

/** What isn't committed yet; where everything is, what the last commit changed. */
export function changedFiles(): string[] {
  const files = [...changedSince('HEAD'), ...git('ls-files', '--others', '--exclude-standard')];
  return files.length ? files : changedSince('HEAD~1');
}
