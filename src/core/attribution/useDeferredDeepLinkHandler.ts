import { useCallback } from 'react';

import { logError } from '@/core/logging';
import { useAppDispatch } from '@/core/store';
import type { DeferredLink } from '@/services/attribution';

import { setPairingCodeFromLink } from './pairingCode';

/** Keeps the partner's code from the link that led to the install. */
export function useDeferredDeepLinkHandler() {
  const dispatch = useAppDispatch();
  return useCallback(
    ({ uri }: DeferredLink) => {
      try {
        setPairingCodeFromLink(decodeURIComponent(uri), dispatch);
      } catch (error) {
        logError(error, 'Could not parse deferred deep link');
      }
    },
    [dispatch],
  );
}
