import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

import type { Size } from '@/services/photos';

import { centred, keepFilled, type Placement } from './cropping';

/** Lets the photo be moved and enlarged behind the frame: by fingers, or by a double tap of the mouse. */
export function useCropGesture(shown: Size, frame: Size) {
  const placement = useSharedValue(centred);
  const { width, height } = shown;

  const gesture = useMemo(() => {
    const place = (change: Partial<Placement>) => {
      'worklet';
      placement.set(keepFilled({ width, height }, frame, { ...placement.get(), ...change }));
    };
    const pan = Gesture.Pan().onChange(({ changeX, changeY }) => {
      const { x, y } = placement.get();
      place({ x: x + changeX, y: y + changeY });
    });
    const pinch = Gesture.Pinch().onChange(({ scaleChange }) =>
      place({ zoom: placement.get().zoom * scaleChange }),
    );
    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd(() => place({ zoom: placement.get().zoom > 1 ? 1 : 2 }));
    return Gesture.Simultaneous(pan, pinch, doubleTap);
  }, [width, height, frame, placement]);

  return { gesture, placement };
}
