import { useId } from 'react';

import { Column, Gradient } from '@/components';
import { Defs, G, Path, RadialGradient, Rect, Stop, Svg } from '@/components/svg';
import { Colors, withAlpha } from '@/core/theme';

const DASHES = Array.from({ length: 24 }, (_, index) => ({
  angle: index * 15,
  // Alternately long and short.
  from: index % 2 ? 34 : 31,
  to: index % 2 ? 38 : 39,
}));

/** Rays around the winner's avatar. */
export const UserSparkle = ({ color }: { color: string }) => (
  <Svg aria-hidden width={100} height={100} viewBox="0 0 100 100" style={{ position: 'absolute' }}>
    {DASHES.map(({ angle, from, to }) => (
      <Path
        key={angle}
        d={`M50 ${50 - from}V${50 - to}`}
        stroke={color}
        strokeWidth={2.5}
        strokeLinecap="round"
        transform={`rotate(${angle} 50 50)`}
      />
    ))}
  </Svg>
);

/** Lies across the winner's podium and is wider than it. */
export const WinnerRibbon = ({ width = 158 }: { width?: number }) => (
  <Svg aria-hidden width={width} height={width / 3.59} viewBox="0 0 158 44">
    <G fill={Colors.passion3}>
      <Path d="M0 14H26V44H0L9 29Z" />
      <Path d="M158 14H132V44H158L149 29Z" />
    </G>
    <Path d="M0 14H26V44H0L9 29ZM158 14H132V44H158L149 29Z" fill={withAlpha(Colors.dark, 0.1)} />
    <Path d="M14 30H26V40ZM144 30H132V40Z" fill={withAlpha(Colors.dark, 0.4)} />
    <Path d="M14 0H144V30H14Z" fill={Colors.passion3} />
  </Svg>
);

const RAYS = Array.from({ length: 12 }, (_, index) => {
  const [from, to] = [index * 15, index * 15 + 7].map(degrees => {
    const angle = (Math.PI * degrees) / 180;
    return `${167.5 - 400 * Math.cos(angle)} ${218 - 400 * Math.sin(angle)}`;
  });
  return `M167.5 218L${from}L${to}Z`;
});

/** Rays of light behind the podiums. */
export function ResultsBackground() {
  const glow = useId();
  return (
    <Column aria-hidden inline="@top ar:1.537">
      <Svg width="100%" height="100%" viewBox="0 0 335 218" preserveAspectRatio="none">
        <Defs>
          <RadialGradient id={glow} cx="50%" cy="100%" r="70%">
            <Stop offset="0" stopColor={Colors.light} />
            <Stop offset="1" stopColor={Colors.light} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={335} height={218} fill={Colors.primaryColorLight} />
        <Path d={RAYS.join('')} fill={Colors.light} />
        <Rect width={335} height={218} fill={`url(#${glow})`} />
      </Svg>
      <Gradient overlay colors={[withAlpha(Colors.light, 0.5), withAlpha(Colors.light, 0.01)]} />
    </Column>
  );
}
