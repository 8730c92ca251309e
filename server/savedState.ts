import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

const SAVE_AFTER_MS = 50;

export interface SavedState<T> {
  /** Change it in place, then call `save`. */
  readonly value: T;
  save(): void;
  /** Writes at once what is still waiting; call it before the process ends. */
  flush(): void;
}

const read = (path: string): unknown => {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    throw new Error(`${path} can't be read. Start afresh with: npm start -- --reset`);
  }
};

/**
 * A JSON value that an earlier run left in `path`, or `empty()`. Without a path it lives in memory
 * only. The file is replaced whole, so a crash never leaves half of it.
 */
export function savedState<T extends object>(
  path: string | undefined,
  empty: () => T,
): SavedState<T> {
  const value = path && existsSync(path) ? (read(path) as T) : empty();
  let timer: NodeJS.Timeout | undefined;

  const flush = () => {
    if (!timer || !path) return;
    clearTimeout(timer);
    timer = undefined;
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.new`, JSON.stringify(value), { mode: 0o600 });
    renameSync(`${path}.new`, path);
  };

  return {
    value,
    save: () => {
      if (path) timer ??= setTimeout(flush, SAVE_AFTER_MS);
    },
    flush,
  };
}
