import { memo, useMemo } from 'react';

import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';
import { inlineHtml } from './inlineHtml';
import { parseHtml } from './parseHtml';

export interface HtmlLabelProps extends Omit<LabelProps, 'children'> {
  children?: string;
  /** Of struck-through text only. */
  color?: string;
}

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
  const nodes = useMemo(() => parseHtml(html), [html]);
  return <Label {...label}>{inlineHtml(nodes, { strike: { color } })}</Label>;
});
