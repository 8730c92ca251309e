import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { shareText } from '@/core/sharing';
import { useShowAlert } from '@/navigation/alerts';

/** What the event "share" tells. */
interface Shared {
  content_type: string;
  source: string;
  item_id?: string;
}

/** Lets the user send a text with another app. Cancelling is no failure. */
export function useShareText() {
  const analytics = useAnalytics();
  const showAlert = useShowAlert();
  return useCallback(
    async (text: { message: string; title?: string }, shared?: Shared) => {
      try {
        const outcome = await shareText({ title: '', ...text });
        if (outcome === 'copied') showAlert({ messageTr: 'misc.copied' });
        if (shared) analytics.track('share', shared);
      } catch (error) {
        logError(error, `error sharing ${shared?.content_type ?? 'a text'}`);
      }
    },
    [analytics, showAlert],
  );
}
