import type { ComponentType } from 'react';
import { Platform } from 'react-native';

import { lateIcon, loadLateIcons } from '@/core/lateIcons';
import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';
import firstIcons from '@assets/firstIcons.json';

import { Path } from '../svg';
import { BackIcon } from './BackIcon';
import { iconNames, type IconName } from './iconNames';
import {
  makeIconComponent,
  type IconFactory,
  type IconPath,
  type IconProps,
  SvgIcon,
} from './SvgIcon';

type Make = typeof makeIconComponent;

const colouredBy =
  (fillOf: (props: IconProps) => string): Make =>
  (paths, artwork) => {
    const Icon = makeIconComponent(paths, artwork)();
    const Coloured = (props: IconProps) => <Icon {...props} fill={fillOf(props)} />;
    return () => Coloured;
  };

const onlyInOneColour = colouredBy(({ fill }) => fill ?? 'none');
const neverInSeveral = colouredBy(({ fill, fills }) => fill ?? (fills ? 'none' : Colors.dark));

const oneColourPerPath: Make = (paths, artwork) => {
  const Icon = ({ icon: _name, fills, ...props }: IconProps) => (
    <SvgIcon {...artwork} {...props}>
      {paths.map((path, index) => {
        const attributes = typeof path === 'string' ? { d: path } : path;
        return <Path key={attributes.d} fill={fills?.[index] ?? props.fill} {...attributes} />;
      })}
    </SvgIcon>
  );
  return () => Icon;
};

/** Icons with their own rule for colours. The others draw every path in the given colour. */
const ownColourRules: Partial<Record<IconName, Make>> = {
  chatIcon: oneColourPerPath,
  playersIcon: onlyInOneColour,
  defeatIcon: onlyInOneColour,
  challengeBadgeDecor: onlyInOneColour,
  profile: onlyInOneColour,
  bulbIcon: neverInSeveral,
  pinIcon: neverInSeveral,
};

interface Artwork {
  /** Side of the box that the icon is drawn in; 24 by default. */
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

const artworkOf = (name: string) =>
  ((firstIcons as Record<string, object>)[name] ?? lateIcon(name)) as Artwork | undefined;

function draw(name: IconName): ComponentType<IconProps> | undefined {
  const artwork = artworkOf(name);
  if (!artwork) return undefined;
  const { size, paths, android } = artwork;
  const drawn = Platform.OS === 'android' && android ? android : paths;
  const make = ownColourRules[name] ?? makeIconComponent;
  return make(drawn, { ...(size && { size }), ...ownSize[name] })();
}

const Blank = makeIconComponent([])();

/** Only needed if an icon is shown before all of them have loaded. */
const drawLater = (name: IconName) =>
  lazyPart<IconProps>(async () => {
    await loadLateIcons();
    return draw(name) ?? Blank;
  }, Blank);

function iconOf(name: IconName): IconFactory {
  if (name === 'backIcon') return () => BackIcon;
  let Icon: ComponentType<IconProps> | undefined;
  return () => (Icon ??= draw(name) ?? drawLater(name));
}

export const ICONS = Object.fromEntries(iconNames.map(name => [name, iconOf(name)])) as Record<
  IconName,
  IconFactory
>;
