import type { ViewStyle } from 'react-native';

import { android } from '@/lib/config';

interface Shadow {
  color: string;
  x: number;
  y: number;
  radius: number;
  opacity?: number;
}

const iosShadow = ({ color, x, y, radius, opacity = 1 }: Shadow): ViewStyle => ({
  shadowColor: color,
  shadowOffset: { width: x, height: y },
  shadowRadius: radius,
  shadowOpacity: opacity,
});

const shadow = (elevation: number | undefined, ios: Shadow): ViewStyle => {
  if (!android()) return iosShadow(ios);
  return elevation === undefined ? {} : { elevation };
};

const noShadow: ViewStyle = android()
  ? { elevation: 0 }
  : { shadowOffset: { width: 0, height: 0 }, shadowRadius: 0, shadowOpacity: 0 };

const sheetShadow: ViewStyle = android()
  ? { elevation: 16 }
  : {
      ...iosShadow({ color: 'rgba(0, 0, 0, 1)', x: 0, y: -10, radius: 10, opacity: 0.2 }),
      backgroundColor: 'white',
    };

const styles = {
  column: { flexDirection: 'column' },
  row: { flexDirection: 'row', alignItems: 'center' },
  shadow: shadow(4, { color: 'rgba(0, 0, 0, 0.2)', x: 4, y: 10, radius: 10 }),
  mediumShadow: shadow(2, { color: 'rgba(0, 0, 0, 0.1)', x: 2, y: 6, radius: 6 }),
  cardShadow: shadow(3, { color: 'rgba(0, 0, 0, 0.08)', x: 0, y: 10, radius: 10 }),
  btnShadow: shadow(undefined, { color: 'rgba(0, 0, 0, 0.08)', x: 0, y: 10, radius: 10 }),
  lowShadow: shadow(1, { color: 'rgba(0, 0, 0, 0.06)', x: 0, y: 10, radius: 10 }),
  sheetShadow,
  noShadow,
  scrollShadow: iosShadow({ color: 'rgba(0, 0, 0, 0.1)', x: -1, y: -1, radius: 40 }),
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
} satisfies Record<string, ViewStyle>;

export const Styles: Readonly<Record<keyof typeof styles, ViewStyle>> = styles;

export const withElevation = (level: number): ViewStyle =>
  android()
    ? { elevation: level }
    : {
        shadowColor: 'rgb(0, 0, 0)',
        shadowOpacity: 0.0015 * level + 0.18,
        shadowRadius: 0.54 * level,
        shadowOffset: { width: 0, height: 0.6 * level },
      };
