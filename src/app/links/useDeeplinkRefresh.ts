import { useCallback } from 'react';

import { useRefreshItem, type FetchedKind } from '@/content/copies';
import { logError } from '@/core/logging';
import { useProfile } from '@/core/profile';
import { deeplinkParser, type Destination } from '@/navigation/links';

const KINDS: { [Where in Destination]?: FetchedKind } = {
  daily_question: 'question',
  quiz: 'quiz',
  tip: 'tip',
  pack: 'question_pack',
  game: 'game',
};

/** Fetches the item of a link again; the profile where the link has no item. */
export function useDeeplinkRefresh() {
  const refreshItem = useRefreshItem();
  const { refreshProfile } = useProfile();
  return useCallback(
    async (link: string) => {
      const { destination, id } = deeplinkParser(link);
      const kind = KINDS[destination];
      // Only questions and quizzes have one of the day.
      const isItem = kind && (id || kind === 'question' || kind === 'quiz');
      try {
        await (isItem ? refreshItem(kind, id) : refreshProfile());
      } catch (error) {
        logError(error, `could not refresh ${destination}/${id}`);
      }
    },
    [refreshItem, refreshProfile],
  );
}
