import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

import { TrackingConsent, type TrackingConsentService } from './consentStatus';

/** The library reports a restricted device as one whose user refused. */
const statuses = {
  undetermined: TrackingConsent.NotAsked,
  denied: TrackingConsent.Denied,
  granted: TrackingConsent.Authorized,
};

export const trackingConsent: TrackingConsentService = {
  getStatus: async () => statuses[(await getTrackingPermissionsAsync()).status],
  ask: async () => (await requestTrackingPermissionsAsync()).granted,
};
