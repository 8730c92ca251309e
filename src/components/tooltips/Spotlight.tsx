import { useLayoutEffect, useRef } from 'react';
import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';

import { Column } from '../layout/Column';
import { OverlayMask } from './OverlayMask';
import type { OverlayMaskProps } from './OverlayMask';
import { useMeasure } from './useMeasure';

interface SpotlightProps extends Omit<OverlayMaskProps, 'anchor'> {
  visible?: boolean;
  /** What the light falls on: the children, or a view elsewhere. */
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
