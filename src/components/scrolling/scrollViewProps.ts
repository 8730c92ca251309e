import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps as PlatformProps } from 'react-native';

import type { InlineStyle } from '@/core/theme';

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
