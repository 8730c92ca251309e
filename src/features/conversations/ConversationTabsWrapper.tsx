import { useCallback, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';

import { AnimatedHeader, Column, KeyboardAvoidingView, ScrollProgress } from '@/components';
import { useFollowedScrolling } from '@/components/scrolling/scrollMotion';
import { useAppDimensions, useSafeDimensions, useViewport } from '@/core/theme';
import { ConversationType, SegmentedControlTabs, type ConversationItem } from '@contract/content';

import { CollapsingPage } from './CollapsingPage';
import { ConversationChat } from './ConversationChat';
import { CONVERSATION_TABS_HEIGHT, ConversationTabs, TabPage } from './ConversationTabs';
import { useAnimatedTabs } from './useAnimatedTabs';
import { useConversationChat } from './useConversationChat';

const PROGRESS_HEIGHT = 4;

export interface ConversationFrameHandle {
  /** `y` is a place inside of `children`. */
  scrollTo: (place: { y: number }) => void;
  scrollToEnd: () => void;
}

export interface ConversationTabsWrapperProps {
  item: ConversationItem;
  type: ConversationType;
  /**
   * Fills the available height and collapses as the page scrolls, until the toolbar has replaced it. Its
   * pictures and texts must not handle touches, or the page couldn't be scrolled there.
   */
  header: ReactNode;
  toolbar?: ReactNode;
  /** Shown below the page and above the keyboard. */
  footer?: ReactNode;
  /** The content of the Answer tab. */
  children: ReactNode;
  scrollViewProps?: {
    bounces?: boolean;
    /** With it, a bar shows how much has been read, up to this position inside `children`. */
    progressEndPosition?: number;
    /**
     * Called whenever the page scrolls, on the JS thread, with the position inside
     * `children` that is at the top edge.
     */
    onChangeY?: (y: number) => void;
  };
  /** Wins over the tab in the route. */
  initialTab?: SegmentedControlTabs;
  /** False for a page that is mounted next to the visible one. */
  isVisible?: boolean;
  onSetIsMainTabVisible?: (isVisible: boolean) => void;
  ref?: Ref<ConversationFrameHandle>;
}

/** The layout of every conversation: its item on one tab, its chat on the other. */
export function ConversationTabsWrapper({ ref, ...props }: ConversationTabsWrapperProps) {
  const { item, type, initialTab, isVisible = true, onSetIsMainTabVisible } = props;
  const { header, toolbar, footer, children, scrollViewProps = {} } = props;
  const { progressEndPosition, onChangeY, bounces } = scrollViewProps;
  const { top, headerHeight: toolbarHeight } = useSafeDimensions();
  const { conversationHeaderHeight } = useAppDimensions();
  const [pageHeight, setPageHeight] = useState(useViewport().height);
  const [headHeight, setHeadHeight] = useState(conversationHeaderHeight);
  const progressHeight = progressEndPosition === undefined ? 0 : PROGRESS_HEIGHT;
  const collapsedHeight = top + toolbarHeight + CONVERSATION_TABS_HEIGHT + progressHeight;
  const collapsedAt = Math.max(headHeight - collapsedHeight, 0);

  const page = useRef<ScrollView>(null);
  const report = useCallback(
    (offset: number) => onChangeY?.(offset - headHeight),
    [onChangeY, headHeight],
  );
  const { y, onScroll } = useFollowedScrolling(onChangeY && report);
  useImperativeHandle(ref, () => ({
    scrollTo: place => page.current?.scrollTo({ y: place.y + headHeight }),
    scrollToEnd: () => page.current?.scrollToEnd(),
  }));

  const chat = useConversationChat(item, type, isVisible);
  const isInPack = type === ConversationType.pack_question;
  const tabs = { page, y, collapsedAt, pageHeight, initialTab, isVisible, isInPack };
  const { selectedTab, hasChat, onSelectTab } = useAnimatedTabs(tabs);
  const isChat = selectedTab === SegmentedControlTabs.Chat;
  useLayoutEffect(() => {
    onSetIsMainTabVisible?.(!isChat);
  }, [isChat, onSetIsMainTabVisible]);

  const head = (
    <Column pointerEvents="box-none" style={{ minHeight: conversationHeaderHeight }}>
      <Column pointerEvents="box-none" inline="fg:1">
        {header}
      </Column>
      <ConversationTabs
        selectedTab={selectedTab}
        onTabSelected={onSelectTab}
        status={chat.status}
        isUnread={chat.isUnread}
      />
      {progressEndPosition === undefined ? null : (
        <ScrollProgress y={y} contentHeight={headHeight + progressEndPosition} />
      )}
    </Column>
  );

  return (
    <Column inline="f:1 ov:hidden bg:@backgroundColor">
      <KeyboardAvoidingView behavior="padding" enabled={!isChat} inline="f:1">
        <CollapsingPage
          ref={page}
          {...{ head, headHeight, collapsedAt, y, bounces }}
          onHeadLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
          onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
          onScroll={onScroll}
          scrollEventThrottle={1}
          scrollEnabled={!isChat}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          // High enough that even a short page can scroll until its header has collapsed.
          contentContainerStyle={{ minHeight: pageHeight + collapsedAt }}
        >
          <TabPage isShown={!isChat}>{children}</TabPage>
        </CollapsingPage>
        <TabPage isShown={!isChat}>{footer}</TabPage>
      </KeyboardAvoidingView>
      {hasChat ? (
        <TabPage
          isShown={isChat}
          pointerEvents="box-none"
          inline="@abs"
          style={{ paddingTop: headHeight - collapsedAt }}
        >
          <ConversationChat
            {...{ item, type, chat }}
            isShown={isChat && isVisible}
            top={headHeight - collapsedAt}
          />
        </TabPage>
      ) : null}
      {toolbar ? (
        <AnimatedHeader
          y={y}
          header={toolbar}
          height={top + toolbarHeight}
          startY={collapsedAt - toolbarHeight}
          endY={collapsedAt}
        />
      ) : null}
    </Column>
  );
}
