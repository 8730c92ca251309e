import { useMemo } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { withAlpha } from '../colorFunctions';
import { Colors } from '../colors';
import { type InlineStyle, toInlineString } from './toInlineString';
import { type AlphaFunction, type ColorTable, toStyle } from './toStyle';

/**
 * Keeps at least the `size` most recently used values, for the price of one look-up: what is used
 * lives in the young half; once that is full it becomes the old half, whose unused values go.
 */
class RecentlyUsed<Value> {
  private young = new Map<string, Value>();
  private old = new Map<string, Value>();

  constructor(private readonly size: number) {}

  get(key: string): Value | undefined {
    const value = this.young.get(key);
    if (value !== undefined) return value;
    const older = this.old.get(key);
    if (older !== undefined) this.set(key, older);
    return older;
  }

  set(key: string, value: Value): void {
    if (this.young.size >= this.size) {
      this.old = this.young;
      this.young = new Map();
    }
    this.young.set(key, value);
  }
}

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
