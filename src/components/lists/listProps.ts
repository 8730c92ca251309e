import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

import type { InlineStyle } from '@/core/theme';

import type { ImageHeaderFields } from '../headers/ImageHeader';
import type { RenderRow } from './ListRow';

export interface ListProps<Item> extends Omit<
  FlatListProps<Item>,
  'renderItem' | 'ListHeaderComponent' | 'refreshing' | 'onRefresh'
> {
  renderItem: RenderRow<Item>;
  inline?: InlineStyle;
  /** The height of every row, which the list then needn't measure. */
  itemHeight?: number;
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Fades in over the list once that has scrolled; normally a toolbar. */
  header?: ReactNode;
  /** A picture at the top of the content that gives way to it. */
  imageHeader?: ImageHeaderFields;
  ListHeaderComponent?: ReactElement | ComponentType | null;
  /** Ends the content with the height of the system's bar. */
  footer?: boolean;
  /** A copy of what stands at `stickyHeaderOffset` in the content, pinned once that has passed. */
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
  loading?: boolean;
  /** Another page is on its way. */
  loadingMore?: boolean;
  /** Drawn before the list. */
  children?: ReactNode;
  /** Lets the children follow the scrolling. */
  animateChildren?: boolean;
  /** Around the children and the list. */
  Wrapper?: ComponentType<{ children?: ReactNode }>;
  ref?: Ref<FlatList<Item>>;
}
