import { useMemo } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { withAlpha, Colors } from '../colors';
import { type AlphaFunction, type ColorTable, toStyle } from './toStyle';

/** Inline texts as keys. Those whose value is true are applied. */
interface ConditionMap {
  readonly [inline: string]: boolean | null | undefined;
}

/**
 * A short text such as "br:14 bg:@light @lowShadow", a map from such texts to conditions, or a list
 * of both. Absent entries of a list are left out, so a component can put its caller's value last.
 */
export type InlineStyle = string | ConditionMap | readonly InlineStyle[] | false | null | undefined;

const isList = (inline: object): inline is readonly InlineStyle[] => Array.isArray(inline);

export const toInlineString = (inline: InlineStyle): string | false | null | undefined => {
  if (typeof inline !== 'object' || inline === null) return inline;
  const texts = isList(inline)
    ? inline.filter(Boolean).map(element => toInlineString(element) || '')
    : Object.keys(inline).filter(text => inline[text]);
  return texts.map(text => text.trim()).join(' ');
};

/**
 * A simple LRU cache that keeps at least the `size` most recently used values. Used values are in the young
 * half. When that is full it becomes the old half, and the former old half is dropped.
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

// The text is a sufficient key, as there is only one palette.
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
