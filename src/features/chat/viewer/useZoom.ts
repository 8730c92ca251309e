import { useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const MAX_ZOOM = 4;
const DOUBLE_TAP = 2.5;
/** After a shorter drag the photo moves back. */
const CLOSES_AFTER = 100;

interface Options {
  width: number;
  height: number;
  /** How far the photo was dragged. The background fades accordingly. */
  pulled: SharedValue<number>;
  onZoom: (isZoomed: boolean) => void;
  onPulledAway: () => void;
}

/**
 * Two fingers or a double tap zoom, one finger moves the photo. If it isn't zoomed,
 * dragging it down or up closes the viewer.
 */
export function useZoom({ width, height, pulled, onZoom, onPulledAway }: Options) {
  const [isZoomed, setZoomed] = useState(false);
  const zoom = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const gesture = useMemo(() => {
    const changeZoomed = (next: boolean) => {
      setZoomed(next);
      onZoom(next);
    };
    const moveTo = (nextX: number, nextY: number) => {
      'worklet';
      const room = Math.max(0, zoom.get() - 1) / 2;
      x.set(Math.min(Math.max(nextX, -width * room), width * room));
      y.set(Math.min(Math.max(nextY, -height * room), height * room));
    };
    const settle = (next: number) => {
      'worklet';
      zoom.set(withTiming(next));
      if (next === 1) {
        x.set(withTiming(0));
        y.set(withTiming(0));
      }
      scheduleOnRN(changeZoomed, next > 1);
    };

    const pinch = Gesture.Pinch()
      .onChange(({ scaleChange }) => {
        zoom.set(Math.min(Math.max(zoom.get() * scaleChange, 0.8), MAX_ZOOM));
        moveTo(x.get(), y.get());
      })
      .onEnd(() => settle(Math.max(1, zoom.get())));
    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd((_, isDone) => {
        if (isDone) settle(zoom.get() > 1 ? 1 : DOUBLE_TAP);
      });
    const move = Gesture.Pan()
      .enabled(isZoomed)
      .onChange(({ changeX, changeY }) => moveTo(x.get() + changeX, y.get() + changeY));
    const pull = Gesture.Pan()
      .enabled(!isZoomed)
      .maxPointers(1)
      .activeOffsetY([-10, 10])
      .failOffsetX([-10, 10])
      .onUpdate(({ translationY }) => pulled.set(translationY))
      .onEnd(() => {
        if (Math.abs(pulled.get()) > CLOSES_AFTER) scheduleOnRN(onPulledAway);
        else pulled.set(withTiming(0));
      });
    return Gesture.Simultaneous(pinch, doubleTap, move, pull);
  }, [width, height, isZoomed, zoom, x, y, pulled, onZoom, onPulledAway]);

  const style = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() + pulled.get() },
      { scale: zoom.get() },
    ],
  }));
  return { gesture, style };
}
