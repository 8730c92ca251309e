import { Column } from '@/components';
import { Path, Svg } from '@/components/svg';
import { Colors, type InlineStyle } from '@/core/theme';

interface Shape {
  width: number;
  height: number;
  d: string;
}

const decor = ({ width: viewWidth, height: viewHeight, d }: Shape) =>
  function Decor({ width, inline }: { width: number; inline?: InlineStyle }) {
    const height = (width * viewHeight) / viewWidth;
    return (
      <Column aria-hidden pointerEvents="none" inline={inline}>
        <Svg width={width} height={height} viewBox={`0 0 ${viewWidth} ${viewHeight}`}>
          <Path d={d} fill={Colors.light} fillOpacity={0.4} fillRule="evenodd" />
        </Svg>
      </Column>
    );
  };

/** Heart shapes at the edges of a challenge's card and screen. */
export const BackgroundDecor = {
  Top: decor({ width: 243, height: 48, d: 'M0 0H243C222 30 178 48 128 48C72 48 22 34 0 10Z' }),
  FullTop: decor({
    width: 488,
    height: 317,
    d: 'M0 0H488V96C488 218 379 317 244 317S0 218 0 96Z',
  }),
  Bottom: decor({ width: 226, height: 28, d: 'M0 28C36 10 82 0 130 0C168 0 202 6 226 17V28Z' }),
};
