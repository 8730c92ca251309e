import { Fragment, memo, useCallback } from 'react';
import { FlatList, Platform, RefreshControl, type ListRenderItemInfo } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Colors } from '@/core/theme';

import { FloatingHeaders } from '../headers/FloatingHeaders';
import { ImageHeader } from '../headers/ImageHeader';
import { Footer } from '../layout/Gap';
import { Loading } from '../loading/Loading';
import { AnimatedContainer } from '../motion/AnimatedContainer';
import { scrollStyles } from '../scrolling/scrollStyles';
import type { ListProps } from './listProps';
import { ListRow, useRowInView } from './ListRow';

// Reanimated types its list without the item that the platform's one has.
const AnimatedList = Animated.FlatList as unknown as typeof FlatList;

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
