import type { ComponentType } from 'react';
import { Path } from 'react-native-svg';
import type { PathProps } from 'react-native-svg';

import { SvgIcon } from './SvgIcon';

/** What `ImageIcon` hands to every icon, drawn by hand or made here. */
export interface IconProps {
  width?: number;
  height?: number;
  opacity?: number;
  rotate?: number;
  /** The name under which the icon was asked for. */
  icon?: string;
  /** One colour, or none: then the icon's own default shows. */
  fill?: string;
  /** One colour per path, for the icons that take several. */
  fills?: string[];
}

/** Yields the icon's component, the same one on every call. */
export type IconFactory = () => ComponentType<IconProps>;

/** Path data, or a record with the data under `d` and further path attributes. */
export type IconPath = string | (PathProps & { d: string });

interface Artwork {
  /** Side of the square box the paths are drawn in. */
  size?: number;
  width?: number;
  height?: number;
}

export function makeIconComponent(paths: IconPath[], artwork: Artwork = {}): IconFactory {
  const icon = ({ icon: _name, fills: _fills, ...props }: IconProps) => (
    <SvgIcon {...artwork} {...props}>
      {paths.map(path => {
        const attributes = typeof path === 'string' ? { d: path } : path;
        return <Path key={attributes.d} {...attributes} />;
      })}
    </SvgIcon>
  );
  return () => icon;
}
