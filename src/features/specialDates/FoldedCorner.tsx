import { Column } from '@/components';
import { Path, Svg } from '@/components/svg';
import { Colors } from '@/core/theme';

interface Props {
  size: number;
  topColor?: string;
  /** The colour behind the card, so that the corner looks cut off. */
  backgroundColor?: string;
  foldedOpacity?: string;
}

/** Makes the bottom right corner of its parent look folded. */
export const FoldedCorner = ({
  size,
  topColor = Colors.dark,
  backgroundColor = Colors.backgroundColor,
  foldedOpacity = '0.15',
}: Props) => (
  <Column
    inline="pos:absolute b:0 r:0 ov:hidden"
    style={{ width: size, height: size, borderTopLeftRadius: 4 }}
  >
    <Svg width={size} height={size} viewBox="0 0 1 1" aria-hidden>
      <Path d="M1 0V1H0Z" fill={backgroundColor} />
      <Path d="M0 0H1L0 1Z" fill={topColor} opacity={foldedOpacity} />
    </Svg>
  </Column>
);
