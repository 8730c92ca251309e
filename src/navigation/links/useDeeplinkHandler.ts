import { useCallback } from 'react';

import { logError } from '@/core/logging';

import { deeplinkParser } from './deeplinkParser';
import { openUrl } from './openUrl';
import { useDeeplinkNavigation } from './useDeeplinkNavigation';

/** Opens what a link from outside leads to, in the app or elsewhere; false when nothing opened. */
export function useDeeplinkHandler() {
  const navigate = useDeeplinkNavigation({ source: 'push' });
  return useCallback(
    async (link: string): Promise<boolean> => {
      try {
        const target = deeplinkParser(link);
        return await (target.destination === 'external' ? openUrl(link) : navigate(target));
      } catch (error) {
        logError(error, `Could not handle deeplink ${link}`);
        return false;
      }
    },
    [navigate],
  );
}
