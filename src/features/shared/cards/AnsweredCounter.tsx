import { memo } from 'react';

import { ImageIcon, Label, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { formatNumber } from '@/lib/utils';

/** A strip that sticks out from under the card. */
export const AnsweredCounter = memo(function AnsweredCounter({ count }: { count?: number }) {
  const t = useTranslation();
  if (!count) return null;
  return (
    <Row inline="bg:@primaryColorLight bblr:4 bbrr:4 z:-1 mt:-10 pt:20 ph:10 pb:10">
      <ImageIcon icon="answeredBubble" />
      <Label caption1 inline="ml:2">
        <Label caption1 bold>
          {t('conversations.people_answered_count', { count: formatNumber(count) })}
        </Label>{' '}
        {t('conversations.people_answered_text')}
      </Label>
    </Row>
  );
});
