import { readFileSync } from 'node:fs';

const source = readFileSync('src/lib/config/buildSettings.ts', 'utf8');
const ALL = source.match(/(?<=EXPO_PUBLIC_)\w+/g)!;
const REQUIRED = ALL.filter(name =>
  /^(GCP_API|FIREBASE_API_KEY|REQUEST_CACHE_KEY|\w+_STORE_KEY)$/.test(name),
);

const makeUp = (name: string) =>
  /(API|URL|LINK_BASE)$/.test(name) ? 'https://example.com' : 'k'.repeat(32);

/** The settings of a build that uses every outside service, and of one with as few as possible. */
export const SETTINGS = [ALL, REQUIRED].map(names =>
  Object.fromEntries(names.map(name => [name, makeUp(name)])),
);
