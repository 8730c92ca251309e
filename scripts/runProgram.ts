import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { realpathSync } from 'node:fs';

export interface Outcome {
  isGood: boolean;
  output: string;
}

/** Runs a command of an installed package to its end. */
export async function runProgram(
  name: string,
  args: string[],
  { cwd, env, timeout }: { cwd?: string; env?: Record<string, string>; timeout?: number } = {},
): Promise<Outcome> {
  const child = spawn(process.execPath, [realpathSync(`node_modules/.bin/${name}`), ...args], {
    cwd,
    timeout,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  child.stdout.on('data', data => (output += data));
  child.stderr.on('data', data => (output += data));
  const [code] = (await once(child, 'close')) as [number | null];
  return { isGood: code === 0, output };
}
