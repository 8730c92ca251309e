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
const BACK: IconName = 'backIcon';

/** Browsers show Today with these before they load the others. The build fails if one is missing here. */
const FIRST: readonly IconName[] = [
  'answeredBubble',
  'bookmarkIcon',
  'bookmarkedIcon',
  'caretIcon',
  'challengeBadgeDecor',
  'chatIcon',
  'closeIcon',
  'decksIcon',
  'doneIcon',
  'exploreIcon',
  'happiness5Icon',
  'heartIcon',
  'homeIcon',
  'hourglassIcon',
  'moreIcon',
  'packIcon',
  'partnerPairingIcon',
  'playersIcon',
  'preferencesIcon',
  'shareIcon',
  'shuffleIcon',
  'streakIcon',
  'thumbsUpMiniIcon',
  'unlockIcon',
  'updateIcon',
  'usIcon',
  'videoIcon',
  'watchIcon',
];

function write(file: string, names: readonly IconName[]) {
  const lines = names.map(name => `${JSON.stringify(name)}:${JSON.stringify(draw(name))}`);
  writeFileSync(file, `{\n${lines.join(',\n')}\n}\n`);
}

/** Writes the paths of every icon, and of no other glyph, into the app. */
export function drawIcons() {
  const others = iconNames.filter(name => name !== BACK && !FIRST.includes(name));
  write('assets/icons.json', others);
  write('assets/firstIcons.json', FIRST);
  writeFileSync(`assets/${BACK}.json`, `${JSON.stringify(draw(BACK))}\n`);
}
