import { useCallback } from 'react';

import { logError } from '@/core/logging';
import {
  DeferredActionType,
  type DeferredState,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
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

/** What an invitation brought along, for the screens that pair. */
export function useDeferredData() {
  const dispatch = useAppDispatch();
  const deferredData = useAppSelector(state => state.deferred);
  const setDeferredData = useCallback(
    (payload: DeferredState) => void dispatch({ type: DeferredActionType.SetData, payload }),
    [dispatch],
  );
  return { deferredData, setDeferredData };
}
