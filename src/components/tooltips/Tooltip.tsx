import { memo, type ReactNode, useEffect } from 'react';
import Animated from 'react-native-reanimated';

import type { TextKey, TextOptions } from '@/core/texts';
import { Colors, type InlineStyle, parseInline } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { Button } from '../buttons/Button';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useFullScreenTapHandler } from './FullScreenTapHandler';
import { useTooltipMotion } from './useTooltipMotion';

const turned = { transform: [{ rotate: '45deg' }] };

/** Its upper half looks out of the bubble. */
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
  /** In place of the text. */
  children?: ReactNode;
  /** Called when the user goes on; shows the button for it. */
  onPress?: () => void;
  ctaTr?: TextKey;
  /** Called after `onPress`, when the bubble has faded away. */
  onDismiss?: () => void;
  animated?: boolean;
  centerTriangle?: boolean;
  /** The next tap anywhere goes on. */
  closeOnAnyTap?: boolean;
  inline?: InlineStyle;
}

const bubble = parseInline(
  'pos:absolute t:0 l:0 r:0 mh:20 mt:20 bg:@primaryColorLighter pv:10 ph:16 br:4 @cardShadow',
);

/** Explains something below it. It never removes itself: its caller does, when told. */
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
  // A bubble that its caller places at another height only fades.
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
