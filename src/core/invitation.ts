import { useCallback } from 'react';

import { logError } from '@/core/logging';
import {
  DeferredActionType,
  type DeferredState,
  useAppDispatch,
  useAppSelector,
  type AppDispatch,
} from '@/core/store';
import type { DeferredLink } from '@/services/attribution';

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

/** Data from an invitation link, for the screens that pair partners. */
export function useDeferredData() {
  const dispatch = useAppDispatch();
  const deferredData = useAppSelector(state => state.deferred);
  const setDeferredData = useCallback(
    (payload: DeferredState) => void dispatch({ type: DeferredActionType.SetData, payload }),
    [dispatch],
  );
  return { deferredData, setDeferredData };
}

/** Invitations carry the code after an "&". */
export const extractPairingCode = (link: string): string | undefined =>
  link
    .split('&')
    .find(piece => piece.startsWith('pairing_code'))
    ?.split('=')[1];

/** Stores the pairing code of a link; false if it has none. */
export function setPairingCodeFromLink(link: string, dispatch: AppDispatch) {
  const partnerPairingCode = extractPairingCode(link);
  if (partnerPairingCode) {
    dispatch({ type: DeferredActionType.SetData, payload: { partnerPairingCode } });
  }
  return Boolean(partnerPairingCode);
}
