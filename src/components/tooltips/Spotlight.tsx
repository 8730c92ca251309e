import { useLayoutEffect, useRef, type ReactNode, type RefObject } from 'react';
import { type View, StyleSheet } from 'react-native';

import { useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';

import { Column } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import { ModalLayer } from '../sheets/ModalLayer';
import { Defs, Mask, Rect, Svg } from '../svg';
import { Tooltip, type TooltipProps } from './Tooltip';
import { useMeasure, type Measurement } from './useMeasure';

interface SpotlightProps extends Omit<OverlayMaskProps, 'anchor'> {
  visible?: boolean;
  /** The highlighted element: the children, or the view of `targetRef`. */
  children?: ReactNode;
  targetRef?: RefObject<View | null>;
}

export function Spotlight({ visible, children, targetRef, ...mask }: SpotlightProps) {
  if (!children && !targetRef) {
    throw new Error(
      'Spotlight component needs a children or a component ref to be used as an anchor.',
    );
  }
  const { measurement, getMeasure } = useMeasure();
  const own = useRef<View>(null);
  useLayoutEffect(() => {
    if (visible && targetRef) getMeasure(targetRef.current);
  }, [visible, targetRef, getMeasure]);

  if (!visible) return children;
  return (
    <>
      {children ? (
        <Column ref={own} pointerEvents="none" onLayout={() => getMeasure(own.current)}>
          {children}
        </Column>
      ) : null}
      {measurement ? <OverlayMask {...mask} anchor={measurement} /> : null}
    </>
  );
}

interface OverlayMaskProps {
  anchor: Measurement;
  borderRadius?: number;
  paddingX?: number;
  paddingY?: number;
  tooltip?: TooltipProps & { position?: 'top' | 'bottom' };
  /** Called on a press inside the highlighted area. */
  onPress?: () => void;
}

const MASK = 'mask-id';

/** Dims the window but for a hole around the anchor. */
function OverlayMask({
  anchor: { w, h, x, y },
  borderRadius = 10,
  paddingX = 0,
  paddingY = 0,
  tooltip,
  onPress,
}: OverlayMaskProps) {
  const t = useTranslation();
  const { width, height } = useViewport();
  const hole = {
    x: x - paddingX,
    y: y - paddingY,
    width: w + 2 * paddingX,
    height: h + 2 * paddingY,
    rx: borderRadius,
  };
  const { position, ...bubble } = tooltip ?? {};
  const place = position === 'top' ? `t:auto b:${height - y + 20}` : `t:${y + h}`;

  return (
    <ModalLayer visible animationIn="fadeIn" backdropOpacity={0} style={{ margin: 0 }}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Defs>
          <Mask id={MASK}>
            <Rect width={width} height={height} fill="white" />
            <Rect {...hole} fill="black" />
          </Mask>
        </Defs>
        <Rect
          width={width}
          height={height}
          fill={Colors.black}
          fillOpacity={0.4}
          mask={`url(#${MASK})`}
        />
      </Svg>
      {onPress ? (
        <Pressable
          noFeedback
          accessibilityLabel={t('misc.continue')}
          onPress={onPress}
          style={{
            position: 'absolute',
            left: hole.x,
            top: hole.y,
            width: hole.width,
            height: hole.height,
          }}
        />
      ) : null}
      {tooltip ? <Tooltip {...bubble} inline={[place, bubble.inline]} /> : null}
    </ModalLayer>
  );
}
