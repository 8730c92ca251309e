import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

const compress = promisify(brotliCompress);

/** Writes a compressed copy beside each script and the player of animations, as `docs/releasing.md` advises. */
export async function compressScripts(build: string) {
  const names = readdirSync(build, { recursive: true, encoding: 'utf8' });
  const scripts = names.filter(name => /\.(js|wasm)$/.test(name)).map(name => join(build, name));
  await Promise.all(
    scripts.map(async path => writeFileSync(`${path}.br`, await compress(readFileSync(path)))),
  );
}
