import { readFileSync } from 'node:fs';

import { screenNames } from '@/app/screens/screenNames';

// Read, not imported: the screens themselves need a phone or a browser.
const table = readFileSync('src/app/screens/screens.ts', 'utf8');
const shown = new Set([...table.matchAll(/^ {2}(\w+): /gm)].map(([, name]) => name));

/** Lists the routes that still show the placeholder. */
const missing = screenNames.filter(name => !shown.has(name));
console.log(missing.join('\n'));
console.log(`${missing.length} of ${screenNames.length} screens are missing.`);
