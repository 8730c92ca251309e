import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type SheetPlace = 'closed' | 'docked' | 'expanded';

/** Moves a sheet along the lower edge of the screen, and tells at which place it has arrived. */
export function useSheetSlide(place: SheetPlace, headerHeight: number, contentHeight: number) {
  const [arrivedAt, setArrivedAt] = useState<SheetPlace>('closed');
  const height = headerHeight + contentHeight;
  const below = { closed: height, docked: contentHeight, expanded: 0 }[place];

  const offset = useSharedValue(height);
  useEffect(() => {
    offset.set(
      withTiming(below, undefined, finished => {
        if (finished) scheduleOnRN(setArrivedAt, place);
      }),
    );
  }, [offset, below, place]);

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { arrivedAt, style };
}
