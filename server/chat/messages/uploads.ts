import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';

/** The pictures and files that people send, under names that nobody can guess. */
export function uploadsIn(folder: string) {
  const pathOf = (name: string) => (/^[\w-]+(\.\w+)?$/.test(name) ? join(folder, name) : undefined);
  return {
    async add(file: File): Promise<string> {
      const [extension = ''] = extname(file.name).match(/^\.\w+$/) ?? [];
      const name = `${randomUUID()}${extension}`;
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, name), Buffer.from(await file.arrayBuffer()));
      return name;
    },

    read(name: string): Buffer | undefined {
      const path = pathOf(name);
      return path && existsSync(path) ? readFileSync(path) : undefined;
    },

    remove(name: string) {
      const path = pathOf(name);
      if (path) rmSync(path, { force: true });
    },
  };
}

export type Uploads = ReturnType<typeof uploadsIn>;
