import { readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';

import { listen } from '../server/http/serve';

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
};

/** The names of files in these folders contain a hash, so their content never changes. */
const FOREVER = /^\/(_expo|assets)\//;

type Settings = NonNullable<typeof globalThis.buildSettings>;

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/**
 * Serves a build for browsers as `docs/releasing.md` asks of web servers, with the settings that say where its
 * services are. It sends the compressed copy of a file if there is one.
 */
export function serveBuild(folder: string, settings: Settings = {}) {
  const script = `<script>var buildSettings=${JSON.stringify(settings)}</script>`;
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace(
    '<head>',
    `<head>${script}`,
  );

  const server = createServer((request, response) => {
    const { pathname } = new URL(`http://local${request.url}`);
    const path = join(folder, pathname);
    // Every other path is a screen of the app, which the page itself shows.
    if (!isFile(path) || path.endsWith('index.html')) {
      const headers = {
        'content-type': TYPES['.html'],
        'cache-control': 'no-cache',
        'content-security-policy': "frame-ancestors 'none'",
      };
      response.writeHead(200, headers).end(page);
      return;
    }
    const compressed = `${path}.br`;
    const isCompressed = isFile(compressed);
    response.writeHead(200, {
      'content-type': TYPES[extname(path)] ?? 'application/octet-stream',
      ...(isCompressed && { 'content-encoding': 'br' }),
      ...(FOREVER.test(pathname) && { 'cache-control': 'max-age=31536000, immutable' }),
    });
    response.end(readFileSync(isCompressed ? compressed : path));
  });
  return listen(server);
}
