import { Platform } from 'react-native';

import artwork from '@assets/icons.json';

import { iconNames } from './iconNames';
import type { IconName } from './iconNames';
import { makeIconComponent } from './makeIconComponent';
import type { IconFactory, IconPath } from './makeIconComponent';
import { ownColourRules } from './ownColourRules';

interface Artwork {
  /** Side of the box it is drawn in, 24 unless given. */
  size?: number;
  paths: IconPath[];
  /** Drawn instead on Android, where people know another sign. */
  android?: IconPath[];
}

/** Only for drawing an icon without any size: `ImageIcon` always gives its own. */
const ownSize: Partial<Record<IconName, { width: number; height?: number }>> = {
  decksCardIcon: { width: 20, height: 24 },
  tipsIcon: { width: 25 },
};

function iconOf(name: IconName): IconFactory {
  const { size, paths, android } = (artwork as Record<IconName, Artwork>)[name];
  const drawn = Platform.OS === 'android' && android ? android : paths;
  const make = ownColourRules[name] ?? makeIconComponent;
  return make(drawn, { ...(size && { size }), ...ownSize[name] });
}

export const ICONS = Object.fromEntries(iconNames.map(name => [name, iconOf(name)])) as Record<
  IconName,
  IconFactory
>;
