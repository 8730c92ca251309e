import { Column, ImageIcon, Label } from '@/components';
import { Colors, parseInline, type InlineStyle } from '@/core/theme';

export type MeterStyle = 'small' | 'large';

interface AlertProps {
  meterStyle?: MeterStyle;
  /** Adds a ring in the background colour. */
  border?: boolean;
  inline?: InlineStyle;
}

/** The "!" of a low meter, in the top right corner of its parent. */
export function MeterAlert({ meterStyle = 'small', border = false, inline }: AlertProps) {
  const size = meterStyle === 'small' ? 16 : 20;
  return (
    <Column
      inline={['pos:absolute t:0 r:0 z:1 @center bw:2 bg:@fandango', inline]}
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderColor: border ? Colors.backgroundColor : Colors.fandango,
      }}
    >
      <Label
        tabBar={meterStyle === 'small'}
        caption2Semibold={meterStyle === 'large'}
        color={Colors.backgroundColor}
      >
        !
      </Label>
    </Column>
  );
}

interface HeartProps {
  color: string;
  inline?: InlineStyle;
  meterStyle?: MeterStyle;
  /** Overrides the sizes of `meterStyle`. */
  heartStyle?: { size?: number; padding?: number };
}

/** A heart in the colour of the partner whose meter it is. */
export function MeterHeart({
  color,
  inline,
  meterStyle = 'small',
  heartStyle: { size, padding } = {},
}: HeartProps) {
  const isSmall = meterStyle === 'small';
  const glyph = size || (isSmall ? 8 : 12);
  const disc = padding ? padding + glyph : isSmall ? 10 : 16;
  return (
    <Column
      inline="@center br:16"
      style={[{ width: disc, height: disc, backgroundColor: color }, parseInline(inline)]}
    >
      <ImageIcon icon="heartIcon" size={glyph} color={Colors.backgroundColor} />
    </Column>
  );
}
