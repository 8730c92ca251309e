import { memo, useMemo } from 'react';

import type { InlineStyle } from '@/core/theme';

import { Column } from '../layout/Column';
import { HtmlBlocks } from './HtmlBlock';
import { parseHtml } from './parseHtml';

export interface HtmlViewProps {
  content: string;
  inline?: InlineStyle;
}

/** A document of the content system in the app's typography. */
export const HtmlView = memo(function HtmlView({ content, inline }: HtmlViewProps) {
  const nodes = useMemo(() => parseHtml(content), [content]);
  return (
    <Column inline={inline}>
      <HtmlBlocks nodes={nodes} />
    </Column>
  );
});
