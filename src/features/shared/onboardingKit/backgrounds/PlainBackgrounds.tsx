import { memo } from 'react';

import { Column, Gradient, Loading, RightShape } from '@/components';
import { Colors, withAlpha } from '@/core/theme';

const shade = [withAlpha(Colors.dark, 0.7), withAlpha(Colors.dark, 0.6)] as const;

/** Covers a page that is about to close. */
export const LoadingGradient = memo(function LoadingGradient() {
  return (
    <Gradient overlay colors={shade}>
      <Loading fill transparent color={Colors.light} />
    </Gradient>
  );
});

export const HeartBackground = () => (
  <RightShape fill="#fdf7ff" style={{ position: 'absolute', top: 122, right: 0 }} />
);

export const Placeholder = () => <Column inline="f:1 bg:@primaryColorLight" />;
