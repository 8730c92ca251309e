import { memo, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, Text, type TextProps } from 'react-native';

import { type TextKey, type TextOptions, useTranslation } from '@/core/texts';
import {
  Colors,
  Typographies,
  Typography,
  fixedTextSize,
  fontFamily,
  parseInline,
  type InlineStyle,
} from '@/core/theme';

import { usePseudolocalisation } from './usePseudolocalisation';

type PresetFlags = { [Preset in Typographies]?: boolean };

interface LabelLook extends PresetFlags {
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

/** Later entries win: flags over the preset, `inline` over flags, and `style` over everything. */
const labelStyle = (look: LabelLook): StyleProp<TextStyle> => [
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

export interface LabelProps extends Omit<TextProps, 'style' | 'children'>, LabelLook {
  /** Key of the text to show, with the values to fill in; `children` are shown without it. */
  tr?: TextKey;
  trOptions?: TextOptions;
  children?: ReactNode;
}

export const Label = memo(function Label(props: LabelProps) {
  const { tr, trOptions, children, inline: _inline, style: _style, ...rest } = props;
  const allowFontScaling = props.allowFontScaling ?? !props.largeTitle;
  const t = useTranslation();
  const pseudolocalise = usePseudolocalisation();

  const content = tr ? t(tr, trOptions) : children;
  const isText = typeof content === 'string';
  if (!isText && typeof content !== 'number' && !Array.isArray(content)) return null;

  return (
    <Text
      maxFontSizeMultiplier={1.3}
      {...rest}
      allowFontScaling={allowFontScaling}
      style={[!allowFontScaling && fixedTextSize, labelStyle(props)]}
    >
      {isText ? pseudolocalise(content) : content}
    </Text>
  );
});
