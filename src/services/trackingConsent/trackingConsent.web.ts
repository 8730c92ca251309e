import { TrackingConsent, type TrackingConsentService } from './consentStatus';

/** A browser has no such question. */
export const trackingConsent: TrackingConsentService = {
  getStatus: async () => TrackingConsent.Unavailable,
  ask: async () => false,
};
