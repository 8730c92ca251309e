import type { StyleProp, TextStyle } from 'react-native';

import { Colors, Typographies, Typography, fontFamily, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

type PresetFlags = { [Preset in Typographies]?: boolean };

export interface LabelLook extends PresetFlags {
  white?: boolean;
  lightest?: boolean;
  colorLight?: boolean;
  dark?: boolean;
  color?: string;
  underline?: boolean;
  strikethrough?: boolean;
  italic?: boolean;
  center?: boolean;
  right?: boolean;
  bold?: boolean;
  semibold?: boolean;
  weight?: Parameters<typeof fontFamily>[0];
  /** Figures of equal width. */
  number?: boolean;
  inline?: InlineStyle;
  style?: StyleProp<TextStyle>;
}

const typography = Typography(Colors);

/** The last preset that is set, in the order in which the caller gave the props. */
function presetName(look: LabelLook) {
  const isPreset = (name: string): name is Typographies => name in Typographies;
  const given = Object.keys(look).filter(isPreset);
  return given.findLast(name => look[name]) ?? Typographies.caption2;
}

/** Later entries win: the preset gives way to flags, these to `inline`, and all to `style`. */
export const labelStyle = (look: LabelLook): StyleProp<TextStyle> => [
  typography[presetName(look)],
  { flexShrink: 1, flexWrap: 'wrap' },
  look.white && { color: Colors.light },
  look.lightest && { color: Colors.textColorLightest },
  look.colorLight && { color: Colors.textColorLight },
  look.dark && { color: Colors.dark },
  look.color ? { color: look.color } : undefined,
  look.underline && { textDecorationLine: 'underline' },
  look.strikethrough && { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  look.italic && { fontStyle: 'italic' },
  look.center && { textAlign: 'center' },
  look.right && { textAlign: 'right' },
  look.bold && fontFamily('bold'),
  look.semibold && fontFamily('600'),
  look.weight && fontFamily(look.weight),
  look.number && { fontVariant: ['tabular-nums'] },
  parseInline(look.inline),
  look.style,
];
