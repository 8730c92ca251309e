import { createHash, randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';

import type { SentFile } from '../../http/readBody';

/** Uploads are served with one of these types, so that browsers never treat them as web pages. */
const TYPES: Record<string, string> = {
  '.gif': 'image/gif',
  '.heic': 'image/heic',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.webp': 'image/webp',
};

/** An upload's name begins with a hash of its owner's id, so that only the owner can delete it. */
const markOf = (userId: string) => createHash('sha256').update(userId).digest('hex').slice(0, 16);

/** The pictures that people send, under names that can't be guessed. */
export function uploadsIn(folder: string) {
  const pathOf = (name: string) => (/^[\w-]+(\.\w+)?$/.test(name) ? join(folder, name) : undefined);
  return {
    add(userId: string, { name, content }: SentFile): string {
      const ending = extname(name).toLowerCase();
      const stored = `${markOf(userId)}-${randomUUID()}${ending in TYPES ? ending : ''}`;
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, stored), content);
      return stored;
    },

    read(name: string) {
      const path = pathOf(name);
      const type = TYPES[extname(name)] ?? 'application/octet-stream';
      return path && existsSync(path) ? { type, content: readFileSync(path) } : undefined;
    },

    remove(userId: string, name: string) {
      const path = name.startsWith(markOf(userId)) && pathOf(name);
      if (path) rmSync(path, { force: true });
    },
  };
}

export type Uploads = ReturnType<typeof uploadsIn>;
