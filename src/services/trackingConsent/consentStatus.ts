/** The answers of the system. */
export const TrackingConsent = {
  Unavailable: -1,
  NotAsked: 0,
  Restricted: 1,
  Denied: 2,
  Authorized: 3,
} as const;
export type TrackingConsent = (typeof TrackingConsent)[keyof typeof TrackingConsent];

/** Whether the user lets the app follow them into other apps, which only some systems ask. */
export interface TrackingConsentService {
  getStatus(): Promise<TrackingConsent>;
  /** Shows the prompt of the system; true when the user allowed it. */
  ask(): Promise<boolean>;
}
