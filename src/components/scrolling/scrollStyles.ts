import { parseInline } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

import type { ScrollViewProps } from './scrollViewProps';

type Styles = Pick<ScrollViewProps, 'inline' | 'style' | 'contentContainerStyle'>;

/** Places the scroll view by one half of its style and pads the content by the other. */
export function scrollStyles({ inline, style, contentContainerStyle }: Styles) {
  const [outer, { flex, ...inner }] = extractContainerStyle(parseInline(inline, style));
  // As a flexible box the content could not grow beyond the view, and nothing would scroll.
  const growing = flex === undefined ? inner : { flexGrow: flex, ...inner };
  return { style: outer, contentContainerStyle: [growing, contentContainerStyle] };
}
