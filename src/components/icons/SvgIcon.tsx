import { memo, type ReactNode, type ComponentType } from 'react';

import { Colors } from '@/core/theme';

import { G, Path, type PathProps, Svg, type SvgProps } from '../svg';

interface SvgIconProps extends Omit<SvgProps, 'width' | 'height' | 'opacity' | 'fill'> {
  width?: number;
  height?: number;
  /** Side of the square box that the icon is drawn in: its default view box, and the frame for rotation. */
  size?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  opacity?: number;
  /** Colour of all paths that don't set their own. */
  fill?: string;
  children?: ReactNode;
}

export const SvgIcon = memo(function SvgIcon({
  width = 24,
  height = 24,
  size = 24,
  viewBox = `0 0 ${size || width} ${size || height}`,
  rotate = 0,
  opacity = 1,
  fill = Colors.dark,
  children,
  ...rest
}: SvgIconProps) {
  return (
    <Svg aria-hidden {...rest} width={width} height={height} viewBox={viewBox} opacity={opacity}>
      <G
        fill={fill}
        fillRule="evenodd"
        transform={rotate ? `rotate(${rotate} ${size / 2} ${size / 2})` : undefined}
      >
        {children}
      </G>
    </Svg>
  );
});

/** The props that `ImageIcon` passes to every icon. */
export interface IconProps {
  width?: number;
  height?: number;
  opacity?: number;
  rotate?: number;
  /** The requested name. */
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
