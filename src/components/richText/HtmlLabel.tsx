import { memo, useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useTranslation, type TextKey, type TextOptions } from '@/core/texts';
import { Colors } from '@/core/theme';

import { Label, type LabelProps } from '../text/Label';
import { usePseudolocalisation } from '../text/usePseudolocalisation';
import { inlineHtml, type TagStyles } from './inlineHtml';
import { parseHtml, type HtmlNode } from './parseHtml';

interface HtmlLabelProps extends Omit<LabelProps, 'children'> {
  children?: string;
  /** Colour of struck-through text. */
  color?: string;
}

const eachText = (nodes: HtmlNode[], change: (text: string) => string): HtmlNode[] =>
  nodes.map(node =>
    typeof node === 'string'
      ? change(node)
      : { ...node, children: eachText(node.children, change) },
  );

/** A `Label` whose text may have tags, as in "Ends in <b>3 days</b>". */
export const HtmlLabel = memo(function HtmlLabel({
  tr,
  trOptions,
  children = '',
  color = Colors.textColorLightest,
  ...label
}: HtmlLabelProps) {
  const t = useTranslation();
  const html = tr ? t(tr, trOptions) : children;
  const pseudolocalise = usePseudolocalisation();
  const nodes = useMemo(() => eachText(parseHtml(html), pseudolocalise), [html, pseudolocalise]);
  return <Label {...label}>{inlineHtml(nodes, { strike: { color } })}</Label>;
});

interface HtmlTextProps {
  tr: TextKey;
  trOptions?: TextOptions;
  style?: StyleProp<TextStyle>;
  color?: string;
  htmlStyle?: TagStyles;
}

/** `HtmlLabel` in body typography, with styles for its tags. */
export const HtmlText = memo(function HtmlText({
  tr,
  trOptions,
  style,
  color,
  htmlStyle,
}: HtmlTextProps) {
  const t = useTranslation();
  const html = t(tr, trOptions);
  const nodes = useMemo(() => parseHtml(html), [html]);
  const styles = { strike: { color: color ?? Colors.textColorLightest }, ...htmlStyle };
  return (
    <Label body style={[style, color ? { color } : undefined]}>
      {inlineHtml(nodes, styles)}
    </Label>
  );
});
