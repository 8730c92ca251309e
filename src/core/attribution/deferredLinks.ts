import { useEffect, useCallback } from 'react';

import { logError } from '@/core/logging';
import {
  DeferredActionType,
  type DeferredState,
  useAppDispatch,
  useAppSelector,
  type AppDispatch,
} from '@/core/store';
import { ADJUST_TOKEN, dev } from '@/lib/config';
import {
  attributionService,
  type DeferredLink,
  type AttributionRecord,
} from '@/services/attribution';
import { linkReader } from '@/services/openedLinks';

const readLinks = linkReader();

/**
 * Runs the attribution service, which also gets every link that opens the app. The link that led to the
 * install comes early, most often before the sign-in.
 */
export function useAdjustGlobal() {
  const onDeferredLink = useDeferredDeepLinkHandler();
  useEffect(() => deferredLinks.add(onDeferredLink), [onDeferredLink]);

  useEffect(() => {
    attributionService.start({
      appToken: ADJUST_TOKEN ?? '',
      environment: dev() ? 'sandbox' : 'production',
      logLevel: dev() ? 'verbose' : 'suppress',
      onDeferredLink: deferredLinks.tell,
      onAttribution: tellAttribution,
    });
    const stopLinks = readLinks(link => attributionService.reportOpenedLink(link));
    return () => {
      stopLinks();
      attributionService.stop();
    };
  }, []);
}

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

/** Invitations carry the code after an "&". */
export const extractPairingCode = (link: string): string | undefined =>
  link
    .split('&')
    .find(piece => piece.startsWith('pairing_code'))
    ?.split('=')[1];

/** Keeps the code of the partner who sent the link; false when it has none. */
export function setPairingCodeFromLink(link: string, dispatch: AppDispatch) {
  const partnerPairingCode = extractPairingCode(link);
  if (partnerPairingCode) {
    dispatch({ type: DeferredActionType.SetData, payload: { partnerPairingCode } });
  }
  return Boolean(partnerPairingCode);
}

type Listener<Event> = (event: Event) => void;

const listenersTo = <Event>() => {
  const listeners = new Set<Listener<Event>>();
  return {
    /** Returns a function that unsubscribes. */
    add(listener: Listener<Event>) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell: (event: Event) => listeners.forEach(listener => listener(event)),
  };
};

const deferredLinks = listenersTo<DeferredLink>();
const attributions = listenersTo<AttributionRecord>();

const tellAttribution = attributions.tell;

/** For good: it hears of every change of where the install is said to come from. */
export const addAttributionListener = (listener: Listener<AttributionRecord>): void =>
  void attributions.add(listener);
