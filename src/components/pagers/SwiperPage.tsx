import { cloneElement, isValidElement, useMemo, type ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { useHeadingFocus } from '@/core/hooks';

import { useHasArrived } from '../pressing/useHasArrived';
import { IsVisible } from '../system/IsVisible';
import type { PageProps } from './usePages';

/** Only the page that is shown can be reached by screen readers and the Tab key. */
export const inertUnless = (isShown: boolean) =>
  ({
    inert: !isShown,
    accessibilityElementsHidden: !isShown,
    importantForAccessibility: isShown ? 'auto' : 'no-hide-descendants',
  }) as const;

interface Props extends Pick<PageProps, 'isVisible' | 'isLast'> {
  page: ReactNode;
  id: string;
  index: number;
  width: number;
  height: number;
  ofPage: (id: string) => Pick<PageProps, 'next' | 'previous'>;
}

/** One page of the pager. Props that its element already has win over those from the pager. */
export function SwiperPage({ page, id, index, width, height, ofPage, isVisible, isLast }: Props) {
  const moves = useMemo(() => ofPage(id), [ofPage, id]);
  const hasArrived = useHasArrived(isVisible);
  const view = useHeadingFocus(isVisible);
  const pointerEvents = hasArrived ? undefined : 'none';
  if (!isValidElement<Partial<PageProps>>(page)) return null;

  const given: PageProps = { isVisible, isFirst: index === 0, isLast, ...moves };

  return (
    <View
      ref={view}
      {...inertUnless(isVisible)}
      style={[styles.page, { width, height, left: index * width, pointerEvents }]}
    >
      <IsVisible value={isVisible}>{cloneElement(page, { ...given, ...page.props })}</IsVisible>
      {/* In browsers, what is inside may take presses although the page takes none. */}
      {hasArrived ? null : <View style={styles.shield} />}
    </View>
  );
}

/** With `hidden`, browsers can still scroll the content, for example to a field that gets the focus. */
export const overflow = (Platform.OS === 'web' ? 'clip' : 'hidden') as ViewStyle['overflow'];

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, overflow },
  shield: { ...StyleSheet.absoluteFill, zIndex: 10, pointerEvents: 'auto' },
});
