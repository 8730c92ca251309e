import { memo } from 'react';

import { useTranslation } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { Label } from '../text/Label';

interface StarsProps {
  /** 0 to 5. */
  rating?: number;
  onRating?: (rating: number) => void;
  withLabels?: boolean;
  inline?: InlineStyle;
}

export const Stars = memo(function Stars({ rating = 0, onRating, withLabels, inline }: StarsProps) {
  const t = useTranslation();
  return (
    <Column inline={inline}>
      <Row between role="radiogroup">
        {[1, 2, 3, 4, 5].map(star => (
          <ImageIcon
            key={star}
            icon={star - 1 < rating ? 'reviewIcon' : 'starIcon'}
            color={star - 1 < rating ? 'primaryColor' : 'disabled'}
            size={32}
            accessibilityLabel={t('accessibility.stars', { count: star })}
            accessibilityRole="radio"
            aria-checked={star === Math.ceil(rating)}
            onPress={() => onRating?.(star)}
          />
        ))}
      </Row>
      {withLabels ? (
        <Row between inline="mt:10 o:0.4">
          <Label caption2 tr="misc.review_very_bad" />
          <Label caption2 tr="misc.review_very_good" />
        </Row>
      ) : null}
    </Column>
  );
});
