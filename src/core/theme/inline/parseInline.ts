import { useMemo } from 'react';
import {
  StyleSheet,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { withAlpha } from '../colorFunctions';
import { Colors } from '../colors';
import { RecentlyUsed } from './RecentlyUsed';
import { toInlineString, type InlineStyle } from './toInlineString';
import { toStyle, type AlphaFunction, type ColorTable } from './toStyle';

/** Fits views, texts and images alike. Shared between callers: never change one. */
export type FlatStyle = ViewStyle & TextStyle & ImageStyle;

type ExtraStyle = StyleProp<ViewStyle | TextStyle | ImageStyle>;

// By the text alone: there is one palette.
const parsed = new RecentlyUsed<FlatStyle>(280);
const nothing: FlatStyle = Object.freeze({});

const makeParseInline = (colors: ColorTable, alpha: AlphaFunction) => {
  const styleOf = (text: string, inline: InlineStyle): FlatStyle => {
    const known = parsed.get(text);
    if (known) return known;
    const style = Object.freeze(toStyle(text, inline, colors, alpha));
    parsed.set(text, style);
    return style;
  };
  return (inline: InlineStyle, ...extraStyles: ExtraStyle[]): FlatStyle => {
    const text = toInlineString(inline);
    const style = text ? styleOf(text, inline) : nothing;
    return extraStyles.some(Boolean)
      ? (StyleSheet.flatten([style, extraStyles]) as FlatStyle)
      : style;
  };
};

export const parseInline = makeParseInline(Colors, withAlpha);

export const useParseInline = (colors: ColorTable, alpha: AlphaFunction) =>
  useMemo(() => makeParseInline(colors, alpha), [colors, alpha]);
