import { memo, type ReactNode, useEffect, useCallback, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { TextKey, TextOptions } from '@/core/texts';
import { Colors, type InlineStyle, parseInline } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { Button } from '../buttons/Button';
import { Column, Row } from '../layout/boxes';
import { Label } from '../text/Label';
import { useFullScreenTapHandler } from './FullScreenTapHandler';

const turned = { transform: [{ rotate: '45deg' }] };

/** Its upper half sticks out of the bubble. */
const TooltipPointer = ({ isCentred }: { isCentred: boolean }) => (
  <Column
    inline={['pos:absolute t:-6 r:0 h:15', isCentred ? 'l:0 ai:center' : 'l:20 ai:flex-start']}
  >
    <Column inline="w:15 h:15 br:2 bg:@primaryColorLighter" style={turned} />
  </Column>
);

export interface TooltipProps {
  tr?: TextKey;
  trOptions?: TextOptions;
  /** Replaces the text. */
  children?: ReactNode;
  /** Called when the user continues. With it the bubble has a button. */
  onPress?: () => void;
  ctaTr?: TextKey;
  /** Called after `onPress`, when the bubble has faded away. */
  onDismiss?: () => void;
  animated?: boolean;
  centerTriangle?: boolean;
  /** The next tap anywhere continues. */
  closeOnAnyTap?: boolean;
  inline?: InlineStyle;
}

const bubble = parseInline(
  'pos:absolute t:0 l:0 r:0 mh:20 mt:20 bg:@primaryColorLighter pv:10 ph:16 br:4 @cardShadow',
);

/** Explains the element below it. It never removes itself: its caller does so in the callbacks. */
export const Tooltip = memo(function Tooltip({
  tr,
  trOptions,
  children,
  onPress,
  ctaTr = 'misc.continue',
  onDismiss,
  animated = false,
  centerTriangle = false,
  closeOnAnyTap = false,
  inline,
}: TooltipProps) {
  const { enableFullScreenTapHandler } = useFullScreenTapHandler();
  const placement = parseInline(inline);
  // If the caller sets another vertical position, the bubble only fades in.
  const rise = placement.top === undefined ? 30 : 0;
  const { style, hasEntered, leave } = useTooltipMotion(animated, rise);

  const goOn = () => {
    if (!animated) return onPress?.();
    leave(() => {
      onPress?.();
      onDismiss?.();
    });
  };
  const catchNextTap = useEffectEvent(() => enableFullScreenTapHandler(goOn));
  useEffect(() => {
    if (hasEntered && closeOnAnyTap) catchNextTap();
  }, [hasEntered, closeOnAnyTap]);

  return (
    <Animated.View accessibilityLiveRegion="polite" style={[bubble, style, placement]}>
      <TooltipPointer isCentred={centerTriangle} />
      {children ?? <Label caption1 tr={tr} trOptions={trOptions} />}
      {onPress ? (
        <Row inline="jc:center">
          <Button
            transparent
            short
            tr={ctaTr}
            textColor={Colors.primaryColor}
            onPress={goOn}
            inline="mt:10 bw:1 bc:@primaryColor h:32"
          />
        </Row>
      ) : null}
    </Animated.View>
  );
});

const entry = { duration: 300, easing: Easing.in(Easing.ease) };
const exit = { duration: 300, easing: Easing.out(Easing.ease) };

/** Animates the entrance once, rising by the given distance, and the exit on request. */
function useTooltipMotion(isAnimated: boolean, rise: number) {
  const progress = useSharedValue(0);
  const [hasEntered, setEntered] = useState(false);
  useEffect(() => {
    progress.set(
      withTiming(1, entry, finished => {
        if (finished) scheduleOnRN(setEntered, true);
      }),
    );
  }, [progress]);

  const style = useAnimatedStyle(() => {
    const shown = isAnimated ? progress.get() : 1;
    return { opacity: shown, transform: [{ translateY: rise * (1 - shown) }] };
  });

  const leave = useCallback(
    (onGone: () => void) => {
      progress.set(
        withTiming(0, exit, finished => {
          if (finished) scheduleOnRN(onGone);
        }),
      );
    },
    [progress],
  );
  return { style, hasEntered, leave };
}
