import { useCallback } from 'react';

import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { useShareText } from '@/features/shared';

interface Shared {
  id: string;
  question: string;
}

/** Lets the user send a question to friends, with an invitation to the app. */
export function useShareQuestion() {
  const t = useTranslation();
  const shareText = useShareText();
  return useCallback(
    ({ id, question }: Shared, source = 'daily_question') => {
      const lines = [
        `"${question}"`,
        t('daily-question.share_body2'),
        sharingLink('daily_question'),
      ];
      const message = `${lines.join('\n')}\n`;
      return shareText(
        { message, title: question },
        { content_type: 'question', item_id: id, source },
        'daily question',
      );
    },
    [t, shareText],
  );
}
