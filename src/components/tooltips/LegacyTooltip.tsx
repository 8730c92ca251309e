import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import type { View } from 'react-native';

import { Colors, useViewport } from '@/core/theme';

import { Column } from '../layout/Column';
import { Pressable } from '../pressing/Pressable';
import { Modal } from '../sheets/Modal';
import { POINTER, popoverPlace } from './popoverPlace';
import { useMeasure } from './useMeasure';

interface LegacyTooltipProps {
  /** What a press opens it from. */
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
