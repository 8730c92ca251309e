import { memo, useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useTranslation } from '@/core/texts';
import type { TextKey, TextOptions } from '@/core/texts';
import { Colors } from '@/core/theme';

import { Label } from '../text/Label';
import { inlineHtml } from './inlineHtml';
import type { TagStyles } from './inlineHtml';
import { parseHtml } from './parseHtml';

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
