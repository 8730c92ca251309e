import { LinearGradient } from 'expo-linear-gradient';
import type { LinearGradientProps } from 'expo-linear-gradient';
import { memo } from 'react';

import { Colors, Styles, parseInline, withAlpha } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { touches } from '../layout/touches';
import { gradientLine } from './gradientLine';

const shade = [withAlpha(Colors.dark, 0.4), withAlpha(Colors.dark, 0.7)] as const;

export interface GradientProps extends Omit<LinearGradientProps, 'colors'> {
  colors?: LinearGradientProps['colors'];
  /** Fills the parent. */
  overlay?: boolean;
  inline?: InlineStyle;
  /** Degrees in which the colours run, with `useAngle`; downwards without. */
  angle?: number;
  useAngle?: boolean;
}

export const Gradient = memo(function Gradient({
  colors = shade,
  overlay,
  style,
  inline,
  angle = 180,
  useAngle,
  children,
  ...rest
}: GradientProps) {
  // Without children there is nothing to touch, and what lies beneath stays usable.
  return (
    <LinearGradient
      {...(useAngle && gradientLine(angle))}
      {...rest}
      colors={colors}
      style={[
        children ? touches['box-none'] : touches.none,
        overlay && Styles.fill,
        style,
        parseInline(inline),
      ]}
    >
      {children}
    </LinearGradient>
  );
});
