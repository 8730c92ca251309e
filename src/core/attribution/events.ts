import { buildSettings } from '@/lib/config';
import { attributionService } from '@/services/attribution';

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
