import { memo } from 'react';

import { Column, Gradient, Image, StatusBar } from '@/components';
import { Colors, withAlpha } from '@/core/theme';
import type { ContentColor, ContentImage } from '@contract/content';

const shade = [withAlpha(Colors.dark, 0.7), withAlpha(Colors.dark, 0.725)] as const;

interface BackgroundProps {
  image?: ContentImage;
  /** Used if there is no picture. */
  color?: ContentColor;
}

/** Fills the header around it. White texts stay readable on any picture. */
export const DailyQuestionHeaderBackground = memo(function DailyQuestionHeaderBackground({
  image,
  color,
}: BackgroundProps) {
  return (
    <Column pointerEvents="none" aria-hidden inline="@abs ov:hidden bg:@dark">
      <StatusBar light />
      {image ? (
        <Image image={image} placeholder={false} inline="w:100% ar:0.8">
          <Gradient overlay colors={shade} />
        </Image>
      ) : (
        <Column style={{ flex: 1, backgroundColor: color?.hex }} />
      )}
    </Column>
  );
});
