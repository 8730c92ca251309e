import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { memo } from 'react';

import { Colors, type InlineStyle, parseInline, Styles, withAlpha } from '@/core/theme';

import { touches } from '../layout/boxes';

interface Line {
  start: { x: number; y: number };
  end: { x: number; y: number };
}

/** From edge to edge through the middle; 0 runs upwards, 90 to the right, 180 downwards. */
function gradientLine(degrees: number): Line {
  const radians = (degrees * Math.PI) / 180;
  const across = Math.sin(radians);
  const down = -Math.cos(radians);
  const half = (Math.abs(across) + Math.abs(down)) / 2;
  return {
    start: { x: 0.5 - across * half, y: 0.5 - down * half },
    end: { x: 0.5 + across * half, y: 0.5 + down * half },
  };
}

const shade = [withAlpha(Colors.dark, 0.4), withAlpha(Colors.dark, 0.7)] as const;

const veil = [withAlpha(Colors.backgroundColor, 0), Colors.backgroundColor] as const;

interface GradientProps extends Omit<LinearGradientProps, 'colors'> {
  colors?: LinearGradientProps['colors'];
  /** Fills the parent. */
  overlay?: boolean;
  inline?: InlineStyle;
  /** Direction in degrees, used with `useAngle`. By default the colours run downwards. */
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
  // Without children it lets touches through to what lies below.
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

/** Stands before a button over a list. The list fades out behind the button. */
export const FadeBelow = () => (
  <Gradient colors={veil} locations={[0, 0.5]} inline="pos:absolute t:-20 b:0 l:0 r:0" />
);
