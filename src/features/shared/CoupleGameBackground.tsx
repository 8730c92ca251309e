import type { PropsWithChildren } from 'react';

import { Column } from '@/components';
import { Path, Svg, type SvgProps } from '@/components/svg';
import { Colors, useViewport } from '@/core/theme';

const WIDTH = 335;
const HEIGHT = 321;
const TINY_WIDTH = 96;

/**
 * From back to front: the background, several strips that fan out from the top
 * edge, and a coloured area on the left.
 */
const ART = [
  { fill: Colors.highlight, d: 'M0 0H335V321H0Z' },
  { fill: '#F38F8C', d: 'M112 0C96 150 70 240 40 321H212C282 250 335 140 335 0Z' },
  { fill: Colors.vibrant, d: 'M146 0C130 140 126 236 178 246C246 258 323 146 323 0Z' },
  { fill: Colors.passion3, d: 'M172 0C158 110 156 186 196 193C248 201 303 112 303 0Z' },
  { fill: Colors.secondaryColor, d: 'M198 0C187 82 186 136 214 141C250 147 283 80 283 0Z' },
  { fill: Colors.tertiaryDark, d: 'M224 0C217 52 217 87 232 90C252 94 263 50 263 0Z' },
  { fill: Colors.tertiaryDark, d: 'M0 0H138C128 70 100 160 96 321H0Z' },
];

export const CoupleGameBackgroundSvg = ({
  width = WIDTH,
  height = (Number(width) * HEIGHT) / WIDTH,
  ...rest
}: SvgProps) => (
  <Svg aria-hidden viewBox={`0 0 ${WIDTH} ${HEIGHT}`} {...{ width, height }} {...rest}>
    {ART.map(shape => (
      <Path key={shape.d} {...shape} />
    ))}
  </Svg>
);

interface Props extends PropsWithChildren {
  /** As wide as the screen, for the top of a page. */
  full?: boolean;
  /** For small pictures in lists. */
  tiny?: boolean;
}

/** The background that couple games have everywhere. */
export function CoupleGameBackground({ full, tiny, children }: Props) {
  const viewport = useViewport();
  const width = full ? viewport.width : tiny ? TINY_WIDTH : WIDTH;
  return (
    <Column inline="fg:1 fs:1 ov:hidden bg:@tertiaryDark">
      <CoupleGameBackgroundSvg width={width} style={{ position: 'absolute', top: 0, right: 0 }} />
      {children}
    </Column>
  );
}
