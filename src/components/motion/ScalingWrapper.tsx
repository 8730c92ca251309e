import { memo, type ReactNode, useMemo } from 'react';

import { useViewport } from '@/core/theme';
import { roundToDecimal, STD_HEIGHT } from '@/lib/utils';

import { Column } from '../layout/boxes';

/** The pages were designed for one screen height and are scaled as a whole to the actual height. */
export function scaling(height: number, width: number) {
  const scale = height === STD_HEIGHT ? 1 : roundToDecimal(height / STD_HEIGHT);
  return { scale, marginBottom: height > STD_HEIGHT ? (width * (scale - 1)) / 2 : 0 };
}

export const ScalingWrapper = memo(function ScalingWrapper({ children }: { children?: ReactNode }) {
  const { height, width } = useViewport();
  const style = useMemo(() => {
    const { scale, marginBottom } = scaling(height, width);
    return { transform: [{ scale }], marginBottom, zIndex: -1 };
  }, [height, width]);
  return <Column style={style}>{children}</Column>;
});
