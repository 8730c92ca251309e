import { Path } from 'react-native-svg';

import { Colors } from '@/core/theme';

import type { IconName } from './iconNames';
import { makeIconComponent } from './makeIconComponent';
import type { IconProps } from './makeIconComponent';
import { SvgIcon } from './SvgIcon';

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

/** Icons that take their colour by a rule of their own; the others draw every path in the one given. */
export const ownColourRules: Partial<Record<IconName, Make>> = {
  chatIcon: oneColourPerPath,
  playersIcon: onlyInOneColour,
  defeatIcon: onlyInOneColour,
  challengeBadgeDecor: onlyInOneColour,
  profile: onlyInOneColour,
  bulbIcon: neverInSeveral,
  pinIcon: neverInSeveral,
};
