import type { ReactNode } from 'react';
import { Text } from 'react-native';
import type { TextStyle } from 'react-native';

import { Colors, fontFamily } from '@/core/theme';

import { openLink } from '../links';
import { keyboardLink } from '../pressing/keyboardLink';
import type { HtmlElement, HtmlNode } from './parseHtml';

export type TagStyles = Record<string, TextStyle>;

const bold = fontFamily('bold');
const italic: TextStyle = { fontStyle: 'italic' };
const struckThrough: TextStyle = {
  textDecorationLine: 'line-through',
  textDecorationStyle: 'solid',
};

const usualStyles: TagStyles = {
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  s: struckThrough,
  strike: struckThrough,
  del: struckThrough,
  a: { textDecorationLine: 'underline', color: Colors.primaryColor },
};

/** Content comes from outside. Its links may open pages and other apps, but never run scripts. */
const isScript = (address: string) => /^\s*(javascript|data|vbscript):/i.test(address);

const linkProps = ({ tag, href }: HtmlElement) => {
  if (tag !== 'a' || !href || isScript(href)) return undefined;
  const open = () => void openLink(href);
  return { ...keyboardLink, role: 'link', onPress: open, onLongPress: open } as const;
};

/** The parts of a text, each with the style of its tag added to that of the text around it. */
export const inlineHtml = (nodes: HtmlNode[], styles: TagStyles = {}): ReactNode[] =>
  nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    if (node.tag === 'br') return '\n';
    return (
      <Text key={index} {...linkProps(node)} style={[usualStyles[node.tag], styles[node.tag]]}>
        {inlineHtml(node.children, styles)}
      </Text>
    );
  });
