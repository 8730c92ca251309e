import { useCallback } from 'react';

import { cacheKeys } from '@/content/cacheKeys';
import { useApiMutate } from '@/core/cache';
import { logError } from '@/core/logging';
import { useProfile } from '@/core/profile';
import { deeplinkParser, type DeeplinkTarget } from '@/navigation/links';

/** Where the cache holds what a link leads to. */
function keyOf({ destination, id }: DeeplinkTarget) {
  if (destination === 'daily_question') return cacheKeys.question(id);
  if (destination === 'quiz') return cacheKeys.quiz(id);
  if (id && destination === 'tip') return cacheKeys.exercise(id);
  if (id && destination === 'pack') return cacheKeys.questionPack(id);
  if (id && destination === 'game') return cacheKeys.coupleGame(id);
  return undefined;
}

/** Fetches again what a link leads to; the profile where that is nothing cached. */
export function useDeeplinkRefresh() {
  const mutate = useApiMutate();
  const { refreshProfile } = useProfile();
  return useCallback(
    async (link: string) => {
      const target = deeplinkParser(link);
      const key = keyOf(target);
      try {
        await (key ? mutate(key) : refreshProfile());
      } catch (error) {
        logError(error, `could not refresh ${target.destination}/${target.id}`);
      }
    },
    [mutate, refreshProfile],
  );
}
