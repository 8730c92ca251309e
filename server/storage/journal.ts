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

/** A record as it is from now on, by collection and id; null when it is gone. */
export type Change = [collection: string, id: string, record: unknown];

/** Rewritten when it has grown to several times what its records need. */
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

/** A file's new name is safe only once its folder is. Windows opens no folders, and needs none of this. */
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
 * A file with one line for every change, however many records it touches: so a change lands whole or
 * not at all, and costs the same however much is stored. Without a path nothing is kept.
 */
export function openJournal(path: string | undefined, recordsNow: () => Iterable<Change>) {
  let file: number | undefined;
  let size = 0;
  let limit = 0;

  /** Writes what there is into a new file, which takes the old one's place at once. */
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

    /** Call it once `recordsNow` has the changes of earlier runs. */
    start: rewrite,

    /** When it returns, the change outlives a power cut; when it throws, nothing has changed. */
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
        // The change is stored, and the long file serves as well.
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
