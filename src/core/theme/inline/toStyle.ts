import { StyleSheet, type ViewStyle } from 'react-native';

import { dev } from '@/lib/config';

import { Styles } from '../styles';
import { shortKeys } from './shortKeys';

const { shadow, lowShadow, cardShadow, btnShadow, noShadow, mediumShadow, sheetShadow } = Styles;

const keywords: { readonly [keyword: string]: ViewStyle | undefined } = {
  abs: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  fill: Styles.fill,
  center: { justifyContent: 'center', alignItems: 'center' },
  transparent: { backgroundColor: 'transparent' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  shadow,
  lowShadow,
  cardShadow,
  btnShadow,
  noShadow,
  mediumShadow,
  sheetShadow,
  scrollShadow: Styles.scrollShadow,
  hair: { borderWidth: StyleSheet.hairlineWidth },
  bottomHair: { borderBottomWidth: StyleSheet.hairlineWidth },
};

export interface ColorTable {
  readonly [role: string]: string;
}
export type AlphaFunction = (color: string | undefined, alpha: number) => string;

const NUMBER = /^-?\d*\.?\d+$/;

const report = (message: string, inline: unknown) => {
  // eslint-disable-next-line no-console -- for developers, never for users
  if (dev()) console.error(message, inline);
};

/** Parses an inline text. An invalid token is ignored, the others still apply. */
export const toStyle = (
  text: string,
  inline: unknown,
  colors: ColorTable,
  withAlpha: AlphaFunction,
): object => {
  const style: Record<string, unknown> = {};

  const read = ({ value, isColor }: Token) => {
    if (!isColor) return NUMBER.test(value) ? Number(value) : value;
    if (value.indexOf('/', 1) === -1) return colors[value];
    const [role = '', percent] = value.split('/');
    return withAlpha(colors[role], Number(percent) / 100);
  };

  const applyKeyword = (keyword: string) => {
    const properties = keywords[keyword];
    if (properties) Object.assign(style, properties);
    else report(`No handler found for keyword ${keyword}`, text);
  };

  scan(text, token => {
    const { key, value, keyword, isKeyword } = token;
    if (isKeyword) return applyKeyword(keyword);
    if (!key) return report("A space was found but there's no key", text);
    if (!value) return report(`A space was found but there's no value for ${key}`, inline);
    const property = shortKeys[key];
    if (!property) return report(`No style mapping found for ${key}`, text);
    if (style[property]) {
      report(`Duplicated style ${key} - ${property}. Will be overwritten.`, text);
    }
    style[property] = read(token);
  });
  return style;
};

interface Token {
  key: string;
  /** Without the "@" that marks a colour role. */
  value: string;
  keyword: string;
  isKeyword: boolean;
  isColor: boolean;
}

const emptyToken = (): Token => ({
  key: '',
  value: '',
  keyword: '',
  isKeyword: false,
  isColor: false,
});

/** Cuts an inline text into its tokens. A stray space gives an empty token. */
const scan = (text: string, onToken: (token: Token) => void): void => {
  let token = emptyToken();
  let readingKey = true;
  let inParentheses = false;

  const endToken = () => {
    onToken(token);
    token = emptyToken();
    readingKey = true;
    inParentheses = false;
  };

  const readValue = (char: string) => {
    token.value += char;
    if (char === '(') inParentheses = true;
    if (char === ')') inParentheses = false;
  };

  const last = text.length - 1;
  for (let index = 0; index <= last; index++) {
    const char = text.charAt(index);
    if (index === last) {
      // The last character belongs to the value, even if there was no colon.
      if (char !== ' ' && char !== ':') token[token.isKeyword ? 'keyword' : 'value'] += char;
      endToken();
    } else if (char === ' ') {
      if (!inParentheses) endToken();
    } else if (char === '@') {
      if (readingKey) token.isKeyword = true;
      else token.isColor = true;
      readingKey = false;
    } else if (char === ':') readingKey = false;
    else if (readingKey) token.key += char;
    else if (token.isKeyword) token.keyword += char;
    else readValue(char);
  }
};
