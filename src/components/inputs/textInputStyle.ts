import { StyleSheet } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import {
  Colors,
  fontFamily,
  fontSize,
  letterSpacing,
  lineHeight,
  parseInline,
  withAlpha,
} from '@/core/theme';
import type { InlineStyle } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

export interface TextInputLook {
  large?: boolean;
  small?: boolean;
  /** For dark backgrounds. */
  light?: boolean;
  dark?: boolean;
  style?: StyleProp<TextStyle>;
  inline?: InlineStyle;
}

const size = (
  font: number,
  line: number,
  spacing: number,
  weight: 'normal' | 'bold' = 'normal',
) => ({
  fontSize: fontSize(font),
  lineHeight: lineHeight(line),
  letterSpacing: letterSpacing(spacing),
  ...fontFamily(weight),
});

const sizes = {
  large: size(34, 41, 0.37, 'bold'),
  regular: { ...size(22, 28, 0.35), paddingBottom: 10 },
  small: size(16, 22, -0.38),
};

/** With both schemes set, only the text stays light. */
export function schemeColors({ light, dark }: TextInputLook) {
  const scheme = dark ? Colors.dark : light ? Colors.light : undefined;
  return {
    text: light ? Colors.light : Colors.dark,
    selection: scheme,
    placeholder: scheme && withAlpha(scheme, 0.75),
    separator: scheme ? withAlpha(scheme, 0.5) : withAlpha(Colors.dark, 0.4),
    icon: withAlpha(scheme ?? Colors.dark, 0.5),
  };
}

/** Styles for the field's position go to the column around it, the others to the text. */
export function textInputStyle(look: TextInputLook) {
  const given = StyleSheet.flatten([look.style, parseInline(look.inline)]);
  const [container, own] = extractContainerStyle(given);
  const preset = look.large ? sizes.large : look.small ? sizes.small : sizes.regular;
  return {
    container,
    text: StyleSheet.flatten([styles.input, preset, { color: schemeColors(look).text }, own]),
  };
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
