import { useId } from 'react';

import { Circle, Defs, G, Path, RadialGradient, Rect, Stop, Svg } from '@/components/svg';
import { useProfile } from '@/core/profile';
import { Colors, useViewport } from '@/core/theme';
import { PhotoUploadBackground } from '@/features/accounts';

const HEART = 'M0 6C0-2-12-2-12 6-12 13-3 17 0 21 3 17 12 13 12 6 12-2 0-2 0 6Z';

const HEARTS = [
  { x: 40, y: 118, scale: 0.9, opacity: 0.5 },
  { x: 92, y: 196, scale: 0.6, opacity: 0.35 },
  { x: 70, y: 150, scale: 0.45, opacity: 0.7 },
  { x: 150, y: 112, scale: 0.5, opacity: 0.4 },
  { x: 236, y: 120, scale: 0.6, opacity: 0.6 },
  { x: 300, y: 108, scale: 0.8, opacity: 0.4 },
  { x: 338, y: 168, scale: 0.55, opacity: 0.7 },
  { x: 290, y: 204, scale: 0.5, opacity: 0.35 },
];

const GLOWS = [
  { x: 150, y: 160, r: 70 },
  { x: 236, y: 176, r: 56 },
];

/** Shown until there is a couple photo. */
export function ProfileDefaultBackground() {
  const { width } = useViewport();
  const glow = useId();
  return (
    <Svg
      width={width}
      height={width}
      viewBox="0 0 376 376"
      style={{ position: 'absolute', top: -90 }}
      aria-hidden
    >
      <Defs>
        <RadialGradient id={glow}>
          <Stop offset="0" stopColor={Colors.light} stopOpacity="1" />
          <Stop offset="1" stopColor={Colors.light} stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Rect width={376} height={376} fill={Colors.primaryColorLight} />
      {HEARTS.map(({ x, y, scale, opacity }) => (
        <G key={x} transform={`translate(${x} ${y}) scale(${scale})`}>
          <Path d={HEART} fill={Colors.light} opacity={opacity} />
        </G>
      ))}
      <Path d="M188 128a46 46 0 0 0-78 34c0 40 52 62 78 84Z" fill={Colors.light} opacity={0.6} />
      <Path d="M188 128a46 46 0 0 1 78 34c0 40-52 62-78 84Z" fill={Colors.light} opacity={0.4} />
      <Path
        d="M182 136a38 38 0 0 0-64 28c0 32 42 52 64 70Z"
        fill={Colors.primaryColor}
        opacity={0.25}
      />
      <Path
        d="M194 136a38 38 0 0 1 64 28c0 32-42 52-64 70Z"
        fill={Colors.highlight}
        opacity={0.25}
      />
      {GLOWS.map(({ x, y, r }) => (
        <Circle key={x} cx={x} cy={y} r={r} fill={`url(#${glow})`} opacity={0.5} />
      ))}
    </Svg>
  );
}

/** The couple's photo on the Us tab. A press lets the user change it. */
export const ProfileBackground = () => (
  <PhotoUploadBackground
    url={useProfile().profile.coupleImg?.url}
    fallback={<ProfileDefaultBackground />}
  />
);
