import { memo } from 'react';

import { Gradient, Loading } from '@/components';
import { Colors, withAlpha } from '@/core/theme';

const shade = [withAlpha(Colors.dark, 0.7), withAlpha(Colors.dark, 0.6)] as const;

/** Lies over a page that is about to be left. */
export const LoadingGradient = memo(function LoadingGradient() {
  return (
    <Gradient overlay colors={shade}>
      <Loading fill transparent color={Colors.light} />
    </Gradient>
  );
});
