import { useEffect } from 'react';

import { useOnChange } from '@/core/hooks';
import { useDeferredDeepLinkHandler } from '@/core/invitation';
import { useAppSelector } from '@/core/store';
import { android, buildSettings, ADJUST_TOKEN, dev } from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';
import {
  attributionService,
  type DeferredLink,
  type AttributionRecord,
} from '@/services/attribution';
import { linkReader } from '@/services/openedLinks';

/** Empty when the service doesn't answer. */
export const getAdId = () => promiseTimeout(attributionService.getDeviceId(), '', 'getAdId');

const readAdvertisingId = async (): Promise<{ androidId?: string; idfa?: string }> =>
  android()
    ? { androidId: await attributionService.getGoogleAdvertisingId() }
    : { idfa: await attributionService.getIdfa() };

export const getAdvertisingId = () =>
  promiseTimeout(readAdvertisingId(), { idfa: '', androidId: '' }, 'getAdvertisingId');

export const getAttribution = () => attributionService.getAttribution();

/** Removes a deleted account's data from what the service sends. */
export const deleteAdjustUser = () => attributionService.resetSessionParameters();

export const setPushToken = (token: string) => attributionService.setPushToken(token);

/** The tokens under which the attribution service knows the events. */
export const AdjustEvents = {
  TutorialCompleted: buildSettings.ADJUST_ONBOARDING_EVENT,
  'Signup Completed': buildSettings.ADJUST_SIGNUP_EVENT,
  pairing_complete: buildSettings.ADJUST_PAIRING_EVENT,
} as const;

const eventOf: { readonly [name: string]: string | undefined } = {
  onboarding_completed: AdjustEvents.TutorialCompleted,
  signup_completed: AdjustEvents['Signup Completed'],
};

/** A build without the event's token doesn't send it. */
export function trackAdjustEvent(token: string | undefined) {
  if (token) attributionService.sendEvent(token);
}

/** Passes on the analytics events that count for attribution. */
export const logEvent = (name: string) => trackAdjustEvent(eventOf[name]);

export const trackPairingComplete = () => trackAdjustEvent(AdjustEvents.pairing_complete);

/**
 * Reports a new partner, whoever of the two has entered the code. Users who have just signed in may have had their
 * partner for long.
 */
export function useTrackPairing() {
  const { userId, pairingCompleted } = useAppSelector(state => state.profile);
  useOnChange({ userId, pairingCompleted }, (now, before) => {
    if (now.userId && now.userId === before?.userId && now.pairingCompleted) trackPairingComplete();
  });
}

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
      onDeferredLink: deferredLinks.emit,
      onAttribution: attributions.emit,
    });
    const stopLinks = readLinks(link => attributionService.reportOpenedLink(link));
    return () => {
      stopLinks();
      attributionService.stop();
    };
  }, []);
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
    emit: (event: Event) => listeners.forEach(listener => listener(event)),
  };
};

const deferredLinks = listenersTo<DeferredLink>();
const attributions = listenersTo<AttributionRecord>();

/** Subscribes to changes of the attribution for as long as the app runs. */
export const addAttributionListener = (listener: Listener<AttributionRecord>): void =>
  void attributions.add(listener);
