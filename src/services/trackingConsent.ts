/** The answers of the system, under the names that analytics know. */
export type TrackingConsent =
  'Unavailable' | 'NotAsked' | 'Restricted' | 'Denied' | 'Authorized' | 'Unknown';

/** Whether the user lets the app follow them into other apps, which only some systems ask. */
export interface TrackingConsentService {
  getStatus(): Promise<TrackingConsent>;
  /** Shows the prompt of the system; true when the user allowed it. */
  ask(): Promise<boolean>;
}

/** A browser has no such question. */
export const trackingConsent: TrackingConsentService = {
  getStatus: async () => 'Unavailable',
  ask: async () => false,
};
