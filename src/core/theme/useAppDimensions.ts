import { useMemo } from 'react';

import { appDimensions, type AppDimensions } from './appDimensions';
import { useSafeDimensions } from './useSafeDimensions';
import { useViewport } from './useViewport';

export const useAppDimensions = (): AppDimensions => {
  const { width } = useViewport();
  const { top } = useSafeDimensions();
  return useMemo(() => appDimensions(width, top), [width, top]);
};
