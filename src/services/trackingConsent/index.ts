export { TrackingConsent } from './consentStatus';
export { trackingConsent } from './trackingConsent';
