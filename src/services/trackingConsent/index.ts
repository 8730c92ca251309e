import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

/** The answers of the system. The library behind this reports a restricted device as a refusal. */
export const TrackingConsent = {
  Unavailable: -1,
  NotAsked: 0,
  Restricted: 1,
  Denied: 2,
  Authorized: 3,
} as const;
export type TrackingConsent = (typeof TrackingConsent)[keyof typeof TrackingConsent];

/** Whether the user lets the app follow them into other apps, which only some systems ask. */
export const trackingConsent = {
  async getStatus(): Promise<TrackingConsent> {
    if (!isAvailable()) return TrackingConsent.Unavailable;
    const { status } = await getTrackingPermissionsAsync();
    if (status === 'granted') return TrackingConsent.Authorized;
    if (status === 'undetermined') return TrackingConsent.NotAsked;
    return TrackingConsent.Denied;
  },
  /** Shows the prompt of the system; true when the user allowed it. */
  async ask(): Promise<boolean> {
    return (await requestTrackingPermissionsAsync()).granted;
  },
};
