import {
  appendFileSync,
  closeSync,
  existsSync,
  fsyncSync,
  ftruncateSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';

/** The new value of a record, by collection and id; null if it was deleted. */
export type Change = [collection: string, id: string, record: unknown];

/** The file is rewritten when it is this many times larger than its records need. */
const GROWTH = 4;
const SMALL = 16 * 1024 * 1024;

const isChange = (value: unknown): value is Change =>
  Array.isArray(value) &&
  value.length === 3 &&
  typeof value[0] === 'string' &&
  typeof value[1] === 'string';

function parse(line: string): Change[] | undefined {
  try {
    const changes: unknown = JSON.parse(line);
    return Array.isArray(changes) && changes.every(isChange) ? changes : undefined;
  } catch {
    return undefined;
  }
}

/**
 * After a file is renamed, its folder has to be flushed too. Windows can't
 * open folders and doesn't need this.
 */
function flushFolder(path: string) {
  if (process.platform === 'win32') return;
  const folder = openSync(path, 'r');
  fsyncSync(folder);
  closeSync(folder);
}

/** A killed process may leave half a line, of a change that was never confirmed. */
function read(path: string): Change[] {
  if (!existsSync(path)) return [];
  const lines = readFileSync(path, 'utf8').split('\n').filter(Boolean);
  const parsed = lines.map(parse);
  const unreadable = lines.filter((_, index) => !parsed[index]);
  if (unreadable.length) {
    const aside = `${path}.unreadable`;
    appendFileSync(aside, `${unreadable.join('\n')}\n`, { mode: 0o600 });
    console.warn(
      `${path}: ${unreadable.length} of ${lines.length} lines can't be read and are now in ${aside}. All others are in use.`,
    );
  }
  return parsed.flatMap(changes => changes ?? []);
}

/**
 * An append-only file with one line for each change, however many records that touches. So a
 * change is stored completely or not at all, and its cost doesn't depend on how much is
 * stored. Without a path nothing is kept.
 */
export function openJournal(path: string | undefined, recordsNow: () => Iterable<Change>) {
  let file: number | undefined;
  let size = 0;
  let limit = 0;

  /** Writes the current records to a new file, which then replaces the old one atomically. */
  function rewrite() {
    if (!path) return;
    mkdirSync(dirname(path), { recursive: true });
    const lines = Array.from(recordsNow(), change => `${JSON.stringify([change])}\n`).join('');
    writeFileSync(`${path}.new`, lines, { mode: 0o600, flush: true });
    renameSync(`${path}.new`, path);
    flushFolder(dirname(path));
    if (file !== undefined) closeSync(file);
    file = openSync(path, 'a');
    size = Buffer.byteLength(lines);
    limit = Math.max(SMALL, size * GROWTH);
  }

  return {
    /** What earlier runs have left, oldest first. */
    changes: path ? read(path) : [],

    /** Call it after the changes of earlier runs have been applied to what `recordsNow` returns. */
    start: rewrite,

    /** When it returns, the change is safe even from a power cut. When it throws, nothing was stored. */
    write(changes: Change[]) {
      if (file === undefined || !changes.length) return;
      const line = `${JSON.stringify(changes)}\n`;
      try {
        appendFileSync(file, line, { flush: true });
      } catch (failure) {
        ftruncateSync(file, size);
        throw failure;
      }
      size += Buffer.byteLength(line);
      if (size <= limit) return;
      try {
        rewrite();
      } catch (failure) {
        // Not fatal: the change is stored, the file just stays long.
        console.warn(`${path} can't be shortened: ${String(failure)}`);
        limit = size * 2;
      }
    },

    close() {
      if (file !== undefined) closeSync(file);
      file = undefined;
    },
  };
}
