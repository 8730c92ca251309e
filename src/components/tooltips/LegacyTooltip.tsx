import { useRef, useState, type ReactNode } from 'react';
import type { View } from 'react-native';

import { Colors, useViewport } from '@/core/theme';

import { Column } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import { Modal } from '../sheets/Modal';
import { useMeasure, type Measurement } from './useMeasure';

/** Half the diagonal of the pointer, a square that stands on its corner. */
const POINTER = 5 * Math.SQRT2;

const MARGIN = 26;

/** Places a popover below its anchor but inside the screen, once its width is known. */
export function popoverPlace(
  { x, w }: Pick<Measurement, 'x' | 'w'>,
  width: number,
  screen: number,
) {
  if (!width) return { left: MARGIN, maxWidth: screen - 2 * MARGIN, opacity: 0 };
  const centre = x + w / 2 - POINTER + 10 / 3;
  const left = centre - width / 2;
  if (centre < screen / 2) {
    const start = Math.max(left, MARGIN);
    return start + width > screen - MARGIN ? { left: start, right: MARGIN } : { left: start };
  }
  const end = Math.max(screen - left - width, MARGIN);
  return screen - end - width < MARGIN ? { left: MARGIN, right: end } : { right: end };
}

interface LegacyTooltipProps {
  /** The element that opens it. */
  children?: ReactNode;
  popover?: ReactNode;
  backgroundColor: keyof typeof Colors;
  withBackdrop?: boolean;
}

export function LegacyTooltip({
  children,
  popover,
  backgroundColor,
  withBackdrop = true,
}: LegacyTooltipProps) {
  const anchor = useRef<View>(null);
  const { measurement, getMeasure } = useMeasure();
  const screen = useViewport().width;
  const [isOpen, setOpen] = useState(false);
  const [width, setWidth] = useState(0);
  const color = { backgroundColor: Colors[backgroundColor] };

  return (
    <>
      <Pressable
        ref={anchor}
        onPress={() => {
          getMeasure(anchor.current);
          setOpen(true);
        }}
      >
        {children}
      </Pressable>
      <Modal
        visible={isOpen && measurement !== undefined}
        onDismiss={() => setOpen(false)}
        animationIn="fadeIn"
        animationOut="fadeOut"
        backdropOpacity={withBackdrop ? 0.2 : 0}
        inline="m:0"
      >
        {measurement ? (
          <>
            <Column
              inline="pos:absolute w:10 h:10 btlr:2"
              style={[
                color,
                {
                  left: measurement.x + measurement.w / 2 - POINTER - 10 / 6,
                  top: measurement.y + 20 + 10 / 6,
                  transform: [{ rotate: '45deg' }],
                },
              ]}
            />
            <Column
              inline="pos:absolute p:10 br:4"
              onLayout={({ nativeEvent }) => setWidth(width || nativeEvent.layout.width)}
              style={[
                color,
                { top: measurement.y, marginTop: 20 + POINTER },
                popoverPlace(measurement, width, screen),
              ]}
            >
              {popover}
            </Column>
          </>
        ) : null}
      </Modal>
    </>
  );
}
