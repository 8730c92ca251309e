import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { RefObject } from 'react';
import { Keyboard, type ScrollView } from 'react-native';

import type { ScrollOffset } from '@/components/scrolling/scrollOffset';
import { useEffectEvent } from '@/lib/hooks';
import { useParams, useSetParams } from '@/navigation/routes';
import { SegmentedControlTabs } from '@contract/content';

const { Answer, Chat } = SegmentedControlTabs;
const COLLAPSING_MS = 300;

interface Options {
  page: RefObject<ScrollView | null>;
  /** Scroll offset of the page. */
  y: ScrollOffset;
  /** The scroll offset at which the header is fully collapsed. */
  collapsedAt: number;
  /** The page can only scroll that far when its content is high enough. */
  pageHeight: number;
  initialTab?: SegmentedControlTabs;
  /** The tab in the route applies only to the visible page. */
  isVisible: boolean;
  /** The questions of a pack share one route, so it can't have the tab of each. */
  isInPack: boolean;
}

/**
 * The selected tab. The route can set it, and keeps it for a reload. The chat is placed below the collapsed header, so
 * the page scrolls there first and returns afterwards.
 */
export function useAnimatedTabs(options: Options) {
  const { page, y, collapsedAt, pageHeight, initialTab, isVisible, isInPack } = options;
  const params = useParams<'DailyQuestion'>();
  const setParams = useSetParams<'DailyQuestion'>();
  const { tab = params.source === 'chat_push' ? Chat : undefined } = params;
  const [firstTab] = useState(() => initialTab ?? ((isVisible && tab) || Answer));
  const [selectedTab, setSelectedTab] = useState(firstTab);
  // Mounted while the header collapses. Then it stays mounted, to preserve scroll position and input.
  const [hasChat, setHasChat] = useState(firstTab === Chat);
  const wantedTab = useRef(firstTab);
  const answerOffset = useRef(0);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(opening.current), []);

  // Both heights are known after the first layout only, and can change.
  useLayoutEffect(() => {
    if (selectedTab === Answer || y.get() >= collapsedAt) return;
    page.current?.scrollTo({ y: collapsedAt, animated: false });
  }, [selectedTab, collapsedAt, pageHeight, page, y]);

  const onSelectTab = (next: SegmentedControlTabs) => {
    if (next === wantedTab.current) return;
    wantedTab.current = next;
    clearTimeout(opening.current);
    Keyboard.dismiss();
    if (next === Answer) {
      setSelectedTab(Answer);
      if (answerOffset.current < collapsedAt) page.current?.scrollTo({ y: answerOffset.current });
      return;
    }
    setHasChat(true);
    answerOffset.current = y.get();
    if (answerOffset.current >= collapsedAt) return setSelectedTab(Chat);
    page.current?.scrollTo({ y: collapsedAt });
    opening.current = setTimeout(() => setSelectedTab(Chat), COLLAPSING_MS);
  };

  // Each link to this screen brings new parameters, even if their values are the same.
  const openedWith = useRef(params);
  const follow = useEffectEvent(() => {
    if (tab && isVisible) onSelectTab(tab);
  });
  useEffect(() => {
    if (openedWith.current === params) return;
    openedWith.current = params;
    follow();
  }, [params]);

  const select = (next: SegmentedControlTabs) => {
    onSelectTab(next);
    if (!isInPack) setParams({ tab: next });
  };
  return { selectedTab, hasChat, onSelectTab: select };
}
