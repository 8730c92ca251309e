import { useEffect, useCallback } from 'react';

import { useRefreshItem, type FetchedKind } from '@/content/items';
import { useDeferredData } from '@/core/invitation';
import { logError } from '@/core/logging';
import { setUrlHandler } from '@/core/messaging';
import { useProfile } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';
import { deeplinkParser, useDeeplinkHandler, type Destination } from '@/navigation/links';
import { linkReader } from '@/services/openedLinks';

const readLinks = linkReader();

function asksToPair(link: string) {
  try {
    return deeplinkParser(link).destination === 'pairing';
  } catch {
    return false;
  }
}

/**
 * Opens the screens of links and of messages inside the app. A link that came before the sign-in opens now,
 * unless it is an invitation that the onboarding has offered already.
 */
export function useAppDeeplinks() {
  const openLink = useDeeplinkHandler();
  const { wasOffered } = useDeferredData().deferredData;
  useEffect(() => {
    setUrlHandler(openLink);
  }, [openLink]);

  const isDone = useEffectEvent((link: string) => Boolean(wasOffered) && asksToPair(link));
  useEffect(() => {
    let hasWaited = true;
    const stop = readLinks(link => {
      if (!hasWaited || !isDone(link)) void openLink(link);
    });
    hasWaited = false;
    return stop;
  }, [openLink]);
}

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
      // Only questions and quizzes can be requested without an id, which means today's.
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
