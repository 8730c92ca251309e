import { readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

import { BROWSER_BUILD } from '../scripts/builds';
import { listen } from '../server/http/serve';
import { startServices } from '../server/startServices';
import type { Addresses } from './addresses';

/** Serves the browser build together with newly started services. */
export async function startApp(): Promise<Addresses & { close: () => Promise<unknown> }> {
  const { accounts, chat, service, close } = await startServices();
  const app = await serveBuild(BROWSER_BUILD, {
    GCP_API: service.apiUrl,
    GRAPHCMS_URL: new URL('/content', service.apiUrl).href,
    FIREBASE_API_KEY: 'local',
    FIREBASE_PROJECT_ID: 'demo-twained',
    FIREBASE_EMULATOR_URL: accounts.url,
    STREAM_API_KEY: 'local',
    STREAM_BASE_URL: chat.url,
    AMPLITUDE_KEY: 'local',
    AMPLITUDE_EXPERIMENT_IOS_KEY: 'local',
    ATTRIBUTION_LINK_BASE: 'https://links.twained.example',
    IS_STEERABLE: 'true',
  });
  return {
    app: app.url,
    apiUrl: service.apiUrl,
    accounts: accounts.url,
    control: `http://127.0.0.1:${service.controlPort}`,
    chat: chat.url,
    close: () => Promise.all([app.close(), close()]),
  };
}

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
};

type Settings = NonNullable<typeof globalThis.buildSettings>;

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** Serves a build for browsers, with the settings that say where its services are. */
export function serveBuild(folder: string, settings: Settings = {}, port?: number) {
  const script = `<script>var buildSettings=${JSON.stringify(settings)}</script>`;
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace(
    '<head>',
    `<head>${script}`,
  );

  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://local');
    const path = join(folder, normalize(decodeURIComponent(pathname)));
    // Every other path is a screen of the app, which the page itself shows.
    if (!isFile(path) || path.endsWith('index.html')) {
      response.writeHead(200, { 'content-type': TYPES['.html'] }).end(page);
      return;
    }
    response.writeHead(200, {
      'content-type': TYPES[extname(path)] ?? 'application/octet-stream',
    });
    response.end(readFileSync(path));
  });
  return listen(server, port);
}
