import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

import type { TrackingConsentService } from './trackingConsent';

/** The library reports a restricted device as one whose user refused. */
const statuses = {
  undetermined: 'NotAsked',
  denied: 'Denied',
  granted: 'Authorized',
} as const;

export const trackingConsent: TrackingConsentService = {
  getStatus: async () => statuses[(await getTrackingPermissionsAsync()).status] ?? 'Unknown',
  ask: async () => (await requestTrackingPermissionsAsync()).granted,
};
