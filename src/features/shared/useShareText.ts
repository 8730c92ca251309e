import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { shareText } from '@/core/sharing';
import { useShowAlert } from '@/navigation/alerts';

/** The properties of the event "share". */
interface Shared {
  content_type: string;
  source: string;
  item_id?: string;
}

/** Shares a text with another app. It isn't an error if the user cancels. `what` names the text in the log. */
export function useShareText() {
  const analytics = useAnalytics();
  const showAlert = useShowAlert();
  return useCallback(
    async (
      text: { message: string; title?: string },
      shared?: Shared,
      what = shared?.content_type ?? 'a text',
    ) => {
      try {
        const outcome = await shareText({ title: '', ...text });
        if (outcome === 'copied') showAlert({ messageTr: 'misc.copied' });
        if (shared) analytics.track('share', shared);
      } catch (error) {
        logError(error, `error sharing ${what}`);
      }
    },
    [analytics, showAlert],
  );
}
