import { memo } from 'react';

import { Filler } from '@/components';

export const TopGap = memo(function TopGap() {
  return <Filler above height={50} />;
});
