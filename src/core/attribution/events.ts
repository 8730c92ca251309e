import { android, buildSettings } from '@/lib/config';
import { promiseTimeout } from '@/lib/utils';
import { attributionService } from '@/services/attribution';

/** Empty when the service doesn't answer. */
export const getAdId = () => promiseTimeout(attributionService.getDeviceId(), '', 'getAdId');

const readAdvertisingId = async (): Promise<{ androidId?: string; idfa?: string }> =>
  android()
    ? { androidId: await attributionService.getGoogleAdvertisingId() }
    : { idfa: await attributionService.getIdfa() };

export const getAdvertisingId = () =>
  promiseTimeout(readAdvertisingId(), { idfa: '', androidId: '' }, 'getAdvertisingId');

export const getAttribution = () => attributionService.getAttribution();

/** A deleted account leaves nothing behind in what the service sends along. */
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

/** Most events of the analytics mean nothing to attribution. */
export const logEvent = (name: string) => trackAdjustEvent(eventOf[name]);

export const trackPairingComplete = () => trackAdjustEvent(AdjustEvents.pairing_complete);
