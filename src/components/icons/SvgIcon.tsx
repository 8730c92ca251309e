import { memo } from 'react';
import type { ReactNode } from 'react';
import Svg, { G } from 'react-native-svg';
import type { SvgProps } from 'react-native-svg';

import { Colors } from '@/core/theme';

interface SvgIconProps extends Omit<SvgProps, 'width' | 'height' | 'opacity' | 'fill'> {
  width?: number;
  height?: number;
  /** Side of the artwork box: the default view box and the frame that rotation refers to. */
  size?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  opacity?: number;
  /** Colour of every path that sets none of its own. */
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
