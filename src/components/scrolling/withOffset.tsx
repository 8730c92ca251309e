import { useEffect } from 'react';
import type { ComponentType, RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

type View = RefObject<ScrollView | null>;

function useOffsetOf(scrollView: View) {
  const animatedRef = useAnimatedRef<ScrollView>();
  // Before the effect below it, which listens to the view that it finds here.
  useEffect(() => {
    if (scrollView.current) animatedRef(scrollView.current);
  }, [scrollView, animatedRef]);
  return useScrollOffset(animatedRef);
}

/** Gives a header the offset of the scroll view that it belongs to, without a redraw for each event. */
export const withOffset = <Props extends { y: SharedValue<number> }>(
  Header: ComponentType<Props>,
) =>
  function FollowingHeader({ scrollView, ...props }: Omit<Props, 'y'> & { scrollView: View }) {
    const y = useOffsetOf(scrollView);
    return <Header {...(props as unknown as Props)} y={y} />;
  };
