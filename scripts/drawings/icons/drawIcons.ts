import { writeFileSync } from 'node:fs';

import { iconNames } from '@/components/icons/iconNames';
import type { IconName } from '@/components/icons/iconNames';

import { composed } from './composed';
import type { Painted } from './composed';
import { boxes, picks } from './picks';
import { piece, toBox } from './piece';

interface Artwork {
  size?: number;
  paths: (string | Painted)[];
  /** The paths for Android, if its users know another drawing. */
  android?: string[];
}

const platformPair: Partial<Record<IconName, { ios: string; android: string }>> = {
  backIcon: { ios: 'caret-left', android: 'arrow-left' },
  flattenShareIcon: { ios: 'export', android: 'share-network' },
};

function draw(name: IconName): Artwork {
  const size = boxes[name];
  const fit = (path: string | Painted) =>
    typeof path === 'string' ? toBox(path, size ?? 24) : { ...path, d: toBox(path.d, size ?? 24) };
  const pair = platformPair[name];
  if (pair) return { paths: [fit(piece(pair.ios))], android: [toBox(piece(pair.android), 24)] };
  const glyph = picks[name];
  const paths = composed[name] ?? (glyph ? [piece(glyph)] : undefined);
  if (!paths) throw new Error(`No drawing for ${name}`);
  return { ...(size && { size }), paths: paths.map(fit) };
}

/** Pages that are shown while the other icons load need this one. */
const FIRST: IconName = 'backIcon';

/** Writes the paths of every icon, and of no other glyph, into the app. */
export function drawIcons() {
  const lines = iconNames
    .filter(name => name !== FIRST)
    .map(name => `${JSON.stringify(name)}:${JSON.stringify(draw(name))}`);
  writeFileSync('assets/icons.json', `{\n${lines.join(',\n')}\n}\n`);
  writeFileSync(`assets/${FIRST}.json`, `${JSON.stringify(draw(FIRST))}\n`);
}
