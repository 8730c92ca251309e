import {
  Fragment,
  memo,
  useCallback,
  type ComponentType,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import {
  FlatList,
  Platform,
  RefreshControl,
  type ListRenderItemInfo,
  type FlatListProps,
} from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Colors, type InlineStyle } from '@/core/theme';

import { FloatingHeaders } from '../headers/FloatingHeaders';
import { ImageHeader, type ImageHeaderFields } from '../headers/ImageHeader';
import { Footer } from '../layout/spacing';
import { Loading } from '../loading/Loading';
import { AnimatedContainer } from '../motion/AnimatedContainer';
import { scrollStyles } from '../scrolling/ScrollView';
import { ListRow, useRowInView, type RenderRow } from './ListRow';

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
  /** A picture at the top of the content that moves away when the content scrolls. */
  imageHeader?: ImageHeaderFields;
  ListHeaderComponent?: ReactElement | ComponentType | null;
  /** Adds space for the system's bar at the end of the content. */
  footer?: boolean;
  /** A copy of the element at `stickyHeaderOffset` in the content, pinned once that has scrolled past. */
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
  loading?: boolean;
  /** Shows below the last row that more will follow. */
  loadingMore?: boolean;
  /** Rendered before the list. */
  children?: ReactNode;
  /** Lets the children follow the scrolling. */
  animateChildren?: boolean;
  /** Wraps the children and the list. */
  Wrapper?: ComponentType<{ children?: ReactNode }>;
  ref?: Ref<FlatList<Item>>;
}

// `Animated.FlatList` would come with everything that is animated, and also wraps each row in an animated view.
const AnimatedList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

function ScrollingList<Item>({
  renderItem,
  inline,
  style,
  contentContainerStyle,
  itemHeight,
  onRefresh,
  refreshing = false,
  header,
  imageHeader,
  ListHeaderComponent,
  footer,
  loadingMore = false,
  stickyHeader,
  stickyHeaderOffset,
  children,
  animateChildren,
  Wrapper = Fragment,
  initialNumToRender = 10,
  removeClippedSubviews = false,
  onScroll,
  ...list
}: ListProps<Item>) {
  const y = useSharedValue(0);
  const follow = useAnimatedScrollHandler(event => y.set(event.contentOffset.y));
  const isFollowed = Boolean(header || imageHeader) && !onScroll;
  const PlatformList = isFollowed ? AnimatedList : FlatList;

  const { rowInView, reports } = useRowInView();
  const renderRow = useCallback(
    (row: ListRenderItemInfo<Item>) => (
      <ListRow {...row} renderItem={renderItem} rowInView={rowInView} extraData={list.extraData} />
    ),
    [renderItem, rowInView, list.extraData],
  );

  return (
    <>
      <Wrapper>
        {animateChildren ? <AnimatedContainer y={y}>{children}</AnimatedContainer> : children}
        <PlatformList
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={initialNumToRender}
          maxToRenderPerBatch={initialNumToRender}
          windowSize={8}
          viewabilityConfigCallbackPairs={reports}
          {...list}
          {...scrollStyles({ inline, style, contentContainerStyle })}
          renderItem={renderRow}
          removeClippedSubviews={removeClippedSubviews || Platform.OS === 'android'}
          ListFooterComponent={
            loadingMore ? (
              <Loading transparent inline="pv:20" />
            ) : footer ? (
              <Footer extraMargin={0} />
            ) : (
              list.ListFooterComponent
            )
          }
          ListHeaderComponent={
            imageHeader ? (
              <ImageHeader {...imageHeader} y={y} Header={ListHeaderComponent} />
            ) : (
              ListHeaderComponent
            )
          }
          refreshControl={
            onRefresh && (
              <RefreshControl
                tintColor={Colors.dark}
                refreshing={refreshing}
                onRefresh={onRefresh}
              />
            )
          }
          getItemLayout={
            itemHeight
              ? (_, index) => ({ length: itemHeight, offset: itemHeight * index, index })
              : undefined
          }
          onScroll={isFollowed ? follow : onScroll}
          scrollEventThrottle={isFollowed ? 16 : list.scrollEventThrottle}
        />
      </Wrapper>
      <FloatingHeaders
        y={y}
        header={header}
        stickyHeader={isFollowed ? stickyHeader : undefined}
        stickyHeaderOffset={stickyHeaderOffset}
      />
    </>
  );
}

function LoadableList<Item>({ loading, ...list }: ListProps<Item>) {
  return loading ? <Loading contain /> : <ScrollingList {...list} />;
}

/** The vertical list of every feed. */
export const List = memo(LoadableList) as typeof LoadableList;
