import { useCallback, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type SheetPlace = 'closed' | 'docked' | 'expanded';

const PLACES: SheetPlace[] = ['closed', 'docked', 'expanded'];

/** The greatest height that something has had so far. */
function useGrownHeight() {
  const [height, setHeight] = useState(0);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    setHeight(known => Math.max(known, nativeEvent.layout.height));
  }, []);
  return { height, onLayout };
}

/**
 * Moves a sheet along the lower edge of the screen, and tells at which place it has arrived. Only a change of place
 * is a movement: when the content grows, the sheet stays where it is.
 */
export function useSheetSlide(place: SheetPlace) {
  const header = useGrownHeight();
  const content = useGrownHeight();
  const [arrivedAt, setArrivedAt] = useState<SheetPlace>(place);
  const target = PLACES.indexOf(place);
  const position = useSharedValue(target);

  useEffect(() => {
    position.set(
      withTiming(target, undefined, finished => {
        if (finished) scheduleOnRN(setArrivedAt, place);
      }),
    );
  }, [position, target, place]);

  const below = [header.height + content.height, content.height, 0];
  const isMeasured = header.height > 0;
  const style = useAnimatedStyle(() => ({
    opacity: isMeasured ? 1 : 0,
    transform: [{ translateY: interpolate(position.get(), [0, 1, 2], below) }],
  }));
  return { header, content, arrivedAt, style };
}
