import { memo, useMemo } from 'react';
import type { ReactNode } from 'react';

import { useViewport } from '@/core/theme';

import { Column } from '../layout/Column';
import { scaling } from './scaling';

export const ScalingWrapper = memo(function ScalingWrapper({ children }: { children?: ReactNode }) {
  const { height, width } = useViewport();
  const style = useMemo(() => {
    const { scale, marginBottom } = scaling(height, width);
    return { transform: [{ scale }], marginBottom, zIndex: -1 };
  }, [height, width]);
  return <Column style={style}>{children}</Column>;
});
