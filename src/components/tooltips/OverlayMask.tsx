import { StyleSheet } from 'react-native';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';

import { useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';

import { Pressable } from '../pressing/Pressable';
import { ModalLayer } from '../sheets/ModalLayer';
import { Tooltip } from './Tooltip';
import type { TooltipProps } from './Tooltip';
import type { Measurement } from './useMeasure';

export interface OverlayMaskProps {
  anchor: Measurement;
  borderRadius?: number;
  paddingX?: number;
  paddingY?: number;
  tooltip?: TooltipProps & { position?: 'top' | 'bottom' };
  /** Called on a press on the hole. */
  onPress?: () => void;
}

const MASK = 'mask-id';

/** Dims the window but for a hole around the anchor. */
export function OverlayMask({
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
