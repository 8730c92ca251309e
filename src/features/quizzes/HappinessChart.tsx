import { memo, useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { withAlpha } from '@/core/theme';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const SIZE = 100;
const BAR = 10;
const RADIUS = (SIZE - BAR) / 2;
const SWEEP = 270;
const LENGTH = (2 * Math.PI * RADIUS * SWEEP) / 360;

/** Degrees run clockwise from the top. */
const pointAt = (degrees: number) => {
  const angle = ((degrees - 90) * Math.PI) / 180;
  return `${SIZE / 2 + RADIUS * Math.cos(angle)} ${SIZE / 2 + RADIUS * Math.sin(angle)}`;
};
/** Three quarters of a circle, open at the bottom. */
const ARC = `M${pointAt(226)} A${RADIUS} ${RADIUS} 0 1 1 ${pointAt(226 + SWEEP)}`;

export interface ChartProps {
  /** From 0 to 5. */
  value: number;
  color: string;
}

/** A gauge whose length and colour intensity grow with the value. */
export const HappinessChart = memo(
  function HappinessChart({ value, color }: ChartProps) {
    const share = useSharedValue(0);
    useEffect(() => {
      share.set(withTiming(value / 5, { duration: 1000 }));
    }, [share, value]);

    const fill = useAnimatedProps(() => ({
      strokeDashoffset: LENGTH * (1 - share.get()),
      // Hidden at 0, as its round ends would show as a dot.
      strokeOpacity: share.get() > 0 ? 0.2 + 0.8 * share.get() : 0,
    }));
    const line = { d: ARC, fill: 'none', strokeWidth: BAR, strokeLinecap: 'round' } as const;
    return (
      <Svg aria-hidden width={SIZE} height={SIZE}>
        <Path {...line} stroke={withAlpha(color, 0.12)} />
        <AnimatedPath
          {...line}
          stroke={color}
          strokeDasharray={[LENGTH, LENGTH * 2]}
          animatedProps={fill}
        />
      </Svg>
    );
  },
  (before, after) => before.value === after.value,
);
