import { memo } from 'react';

import { Gap, StatusBar } from '@/components';
import { useSafeDimensions } from '@/core/theme';

export const TAB_HEADER_OFFSET = 20;

/** The header of the main tabs. */
export const TabHeader = memo(function TabHeader() {
  const { top } = useSafeDimensions();
  return (
    <>
      <StatusBar dark />
      <Gap height={TAB_HEADER_OFFSET + top} />
    </>
  );
});
