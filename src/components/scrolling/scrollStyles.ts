import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps as PlatformProps } from 'react-native';

import { parseInline, type InlineStyle } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

import type { ImageHeaderFields } from '../headers/ImageHeader';

export interface ScrollViewProps extends PlatformProps {
  inline?: InlineStyle;
  ref?: Ref<ScrollView>;
  /** Fades in over the content once that has scrolled; normally a toolbar. */
  header?: ReactNode;
  /** A picture at the top of the content that gives way to it. */
  imageHeader?: ImageHeaderFields;
  /** A copy of what stands at `stickyHeaderOffset` in the content, pinned once that has passed. */
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
}

type Styles = Pick<ScrollViewProps, 'inline' | 'style' | 'contentContainerStyle'>;

/** Places the scroll view by one half of its style and pads the content by the other. */
export function scrollStyles({ inline, style, contentContainerStyle }: Styles) {
  const [outer, { flex, ...inner }] = extractContainerStyle(parseInline(inline, style));
  // As a flexible box the content could not grow beyond the view, and nothing would scroll.
  const growing = flex === undefined ? inner : { flexGrow: flex, ...inner };
  return { style: outer, contentContainerStyle: [growing, contentContainerStyle] };
}
