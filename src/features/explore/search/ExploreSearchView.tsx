import { useRef } from 'react';
import type { View } from 'react-native';

import { ImageIcon, Label, Pressable } from '@/components';
import { useFeatures } from '@/core/toggles';

/** Scrolled up this far, the pill lies under the toolbar. */
const TOOLBAR = 44;

/** Opens the search; tells how far from the top of the screen it stands. */
export function ExploreSearchView({ onPress }: { onPress: (top: number) => void }) {
  const { hasSearch } = useFeatures();
  const pill = useRef<View>(null);
  if (!hasSearch) return null;

  const open = () =>
    pill.current?.measureInWindow((_x, top) => {
      if (top > TOOLBAR) onPress(top);
    });
  return (
    <Pressable
      ref={pill}
      onPress={open}
      inline="mt:20 h:40 br:20 ph:8 fd:row ai:center bg:@primaryColorLight"
    >
      <ImageIcon icon="exploreIcon" />
      <Label callout lightest numberOfLines={1} tr="explore.search_placeholder" inline="ml:8" />
    </Pressable>
  );
}
